#include "engine/button.h"
#include "engine/clip_player.h"
#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/platform/settings.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/promotion/AdUIManager.h"
#include "game/screens/promotion/CrossPromotionManager.h"

namespace promotion {

// There is one crossing at most, and it belongs to the lobby's title.
static void createPromotionPanel(Object& object, const Opening&)
{
    Object* const title = hub().spriteMgr->MainUI->object().child("title");
    if (!title || title->getBelow<CrossPromotionManager>()) return object.destroy();
    object.setParent(*title);
    object.add<CrossPromotionManager>();
}

// A plane waits above the title until it is touched.
static void createMainPromotionPanel(Object& object, const Opening&)
{
    constexpr std::string_view clip = "title_cross_brasklet";
    object.setParent(*hub().spriteMgr->MainUI->object().child("title"));
    object.position = {-170, 100};
    ClipPlayer& plane = object.add<ClipPlayer>();
    plane.play(clip);
    object.add<Button>().onClick = {&plane, [&object] {
                                        openTemplate("UI/promotionPopupPrefab");
                                        object.destroy();
                                    }};
}

constexpr TemplateRow templates[] = {
    {.name = "title-plane", .path = "mainPromotionPrefab", .open = createMainPromotionPanel},
    {.name = "title-crossing",
     .path = "UI/crossPromotionPrefab",
     .open = createPromotionPanel,
     .staysOnBack = true},
    {.name = "other-game",
     .path = "UI/promotionPopupPrefab",
     .open = addTemplate<CrossPromotionPopupManager>},
};

// The banner lies behind the screens, so that the next one covers it while it lingers. Without a store it
// would lead nowhere.
static void addBanner()
{
    AdUIManager& banner = instantiate<AdUIManager>("adUIManager");
    banner.object().setOrder(-1);
    banner.setEnabled(!setting("store_address").empty());
}

constexpr HookRow hooks[] = {{.moment = Moment::Start, .run = addBanner}};

// clang-format off
static art::Landscape deepSpace()
{
    using namespace art::shape;
    return {.sky = {0x68409c, 0x302868, 0x141438},
            .ground = {{nebula, 60, 40, 40, 0xa050b0, 0x5060c0, 120}, {ringedPlanet, 160, 84, 12, 0xf0a060, 0xffe0b0, 60}},
            .strewn = {{stars, 0, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "title_gorvale_cross",
     .recipe = "r -11 -11 4 7 coal; l -11 0 4 0 10 red; *; &R -6 -6 2 12 gold; b 3 -10 12 15 blue; R 6 -7 6 5 ice; b 1 -12 16 3 navy;"
               "p gold -14 4 -19 9 -11 9; e -7 7 3.5 3.5 coal; e 1 7 3.5 3.5 coal; e 10 6 4.5 4.5 coal; E -15 -1 1.5 2 yellow;"
               "@13 L -7 6 10 5 1 silver; @24 L -7 8 10 7 1 silver;"
               "@1 e -9 -14 2 2 white; @2 e -7 -16 3 2.5 white; @3 e -3 -18 4 3 white; @4 e 2 -19 3 2 white",
     .frames = 4, .seconds = 0.8f, .pivot = {0.5f, 0.35f}},
    {.name = "title_sembrin_cross",
     .recipe = "@1256 l -3 8 -6 13 4 stone; @1256 l 3 8 6 12 4 stone; @3478 l -2 8 -1 13 4 stone; @3478 l 3 8 2 13 4 stone;"
               "b -9 -10 18 19 gold; *; &R -9 4 18 2 teal; p teal -10 -9 -6 -16 0 -12 6 -16 10 -9; f -2 -2 4 wide",
     .frames = 8, .seconds = 1.2f},
    {.name = "ui_promotion_space", .landscape = deepSpace, .size = {190, 128}, .corners = 5},
    {.name = "ui_promotion_boss",
     .recipe = "|p crimson 12 -10 38 -24 34 6 16 12; |l 24 8 27 23 6 steel; |e 27 26 3 3 lava; |p silver 8 -16 16 -30 18 -12;"
               "o 0 0 23 19 steel; *; &R -24 9 48 4 crimson; e 0 -2 12 11 coal; e 0 -2 8 8 red; E 0 -2 2 6 yellow; p coal -8 17 8 17 0 25",
     .motion = art::Bob},
    {.name = "title_cross_brasklet",
     .recipe = "@1357 p orange 17 -2 29 1 17 4; @2468 p yellow 17 -2 25 1 17 4; p blue 8 -1 17 -12 19 -1; e 0 1 20 6 white; *;"
               "&R -20 -6 7 14 red; e -4 -4 6 4 sky; p blue -4 2 10 2 14 12 8 12; L -26 0 -31 -2 2 yellow; L -38 -4 -43 -6 2 yellow",
     .frames = 8, .seconds = 0.8f},
    {.name = "ui_banner_varuzevurered_button",
     .recipe = "b -40 -4 80 8 purple; R -37 -3 3 3 red; R -34 -3 3 3 yellow; R -37 0 3 3 sky; R -34 0 3 3 lime"},
    {.name = "ui_banner_marrowfield_button",
     .recipe = "b -40 -4 80 8 green; &R -40 2 80 2 brown; R -34 -4 1 2 forest; E -33 0 4 3 orange"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

extern constinit const Feature record{
    .name = "promotion", .templates = templates, .hooks = hooks, .art = &pictures};

}
