#include "game/art/feature_art.h"
#include "game/kit/Popup.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

// The game's merchandise, and the way to its shop on the maker's site.
namespace goods {
namespace {

constexpr std::string_view popupPath = "UI/goodsPopupPrefab";

void onSelectMovePage()
{
    AndroidPluginManager::GetInstance()->AndroidPluginMoveWebPage(setting("web_address") + "/goods");
}

class GoodsPopupManager : public Popup
{
public:
    void initGoodsPopup()
    {
        const Layout window = titledWindow(Layout(*this), {640, 800}, text("공식 굿즈", "Official Goods"),
                                           {.band = Kit::titleBandRed});
        clipSprite(window, "ui_goods_idle", {0, 110});
        window.label(text("계단 친구들을 내 방으로!\n티셔츠, 머그컵, 인형을 만나 보세요.",
                          "Take the climbers home!\nShirts, mugs and cuddly toys."),
                     {0, -170}, within(Type::heading, {560, 100}));
        buttonRow(window, {0, -300}, 420,
                  {{text("구경하러 가기", "Visit the shop"), onSelectMovePage, Kit::buttonOrange, Kit::shop,
                    "page"}});
        if (!user().getOnOff(ONOFF_ID::IS_NEW_GOODS_RENEWAL))
            user().updateOnOff(ONOFF_ID::IS_NEW_GOODS_RENEWAL, true, true);
    }
};

constexpr TemplateRow templates[] = {
    {.name = "goods", .path = popupPath, .open = openBy<&GoodsPopupManager::initGoodsPopup>}};

constexpr MenuRow menus[] = {{.entry = Entry::goods, .isLively = [] { return true; }, .path = popupPath}};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "ui_goods_idle",
     .recipe = "R -93 -70 186 140 mint; |R 16 -70 14 140 mint+; |R 62 -70 14 140 mint+; r -95 48 190 24 wood; &R -95 54 190 1 wood=;"
               "r 18 -4 70 4 wood; |e 11 -68 12 11 red; |e 34 -68 12 11 white; |e 57 -68 12 11 red; |e 80 -68 12 11 white;"
               // A shirt on its hanger
               "L -42 -56 -42 -40 1.4 steel; p blue -52 -42 -42 -37 -32 -42 -8 -30 -14 -14 -21 -17 -21 18 -63 18 -63 -17 -70 -14 -76 -30;"
               "A -42 -44 9 110 250 2.4 white; P yellow -56 8 -56 1 -47 1 -47 -6 -38 -6 -38 -13 -29 -13 -29 8; S -49 -16 5 white;"
               // Mug and key ring on the shelf
               "a 49 -17 6 0 180 3 white; b 24 -29 24 25 white; H 36 -17 6 red; @13 L 32 -33 34 -41 1.4 white; @24 L 39 -33 37 -42 1.4 white;"
               "a 72 -38 5 0 360 1.6 steel; s 72 -19 13 gold; f 72 -18 4 happy;"
               // A cushion, a parcel and a cuddly toy on the counter
               "b -84 26 40 24 pink; f -64 37 6 asleep; b -34 28 28 22 yellow; R -22 28 5 22 red; e -25 25 5 3 red; e -15 25 5 3 red;"
               "e 28 9 6 6 brown; e 56 9 6 6 brown; o 42 38 15 13 brown; e 26 46 7 5 brown; e 58 46 7 5 brown; o 42 19 17 13 brown;"
               "E 42 40 8 7 cream; @123 f 42 19 7 cute; @4 f 42 19 7 happy; @1 t -80 -44 4; @2 t 0 -44 4; @3 t 78 20 4; @4 t 4 14 4",
     .size = {186, 140}, .corners = 5, .frames = 4, .seconds = 1.6f}};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{
    .name = "goods", .templates = templates, .menus = menus, .art = &pictures};

}
