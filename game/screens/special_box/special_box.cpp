#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/kit/boxes.h"
#include "game/kit/claims.h"
#include "game/kit/feature.h"
#include "game/kit/showcase.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/score_panel.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"

#include <array>

// Once a day, a box with a special character in it is on sale.
namespace special_box {

constexpr std::string_view popupPath = "UI/specialBoxUIPrefab", iconPath = "UI/specialBoxIconPrefab";
constexpr Price _salePrice{MONEY_TYPE::GOLD, 2000};

class SpecialBoxManager : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window =
            titledWindow(ui, {600, 760}, text("스페셜 상자", "Special Box"), {.band = Kit::titleBandPurple});
        Button& coins = window.button("menu_clear", {0, 270}, [] { hub().showCoinShop(); },
                                      {.size = {196, 64}, .name = "boxCoins"});
        currencyBar(Layout(*this, coins.object()), {88, 0}, {MONEY_TYPE::GOLD});
        showcase(window, {0, 66}, {522, 324}, "teal");
        clipSprite(window, "box_special_idle", {0, 60});
        const Layout tag = window.group("sale", {180, 150});
        clipSprite(tag, "specialbox_sale", {});
        tag.label("-60%", {0, -2}, Type::number);
        window.label(text("스페셜 캐릭터 하나가 들어 있어요.\n하루에 한 번만 살 수 있어요!",
                          "A special character is inside.\nOnly once a day!"),
                     {0, -155}, within(Type::words, {520, 100}));
        priceButton(
            window, _salePrice, {0, -280}, [this] { onSelectBuyButton(); }, "buyBox");
    }

private:
    void onSelectBuyButton()
    {
        if (!isAffordable(_salePrice)) return hub().showCoinShop();
        showBuyPopup(text("스페셜 상자", "Special Box"), "ui_specialbox_push_icon", _salePrice,
                     {this, [this] { onSelectBuyOn(); }});
    }

    void onSelectBuyOn()
    {
        onSelectClose();
        if (!hub().isActiveSpecialBox || !pay(_salePrice)) return;
        hub().isActiveSpecialBox = false;
        user().setIntegerCount(INTEGER_ID::SPECIALBOX_DATE, hub().getNowWeeklyMissionDay(), false);
        user().addIntegerCount(INTEGER_ID::BUY_COUNT_SPECIALBOX, 1, false);
        showCharacterBox(Box::special, boxCharacters());
        hub().checkConversionEventBuySpecialbox(user().getIntegerCount(INTEGER_ID::BUY_COUNT_SPECIALBOX));
    }
};

// Slides into the lobby from the left.
class SpecialBoxIconManager : public Component
{
public:
    bool isSeen = false;

    void layout(Layout& ui) override
    {
        object().anchor = {-1, 0};
        object().position.x = outside;
        Button& button = ui.button("menu_rail", {}, [this] { onSelectSpecialBox(); },
                                   {.size = {150, 140}, .name = "specialBox"});
        const Layout on(*this, button.object());
        clipSprite(on, "ui_specialbox_push_icon", {0, 16});
        on.label(text("스페셜 상자", "Special Box"), {0, -44}, {.size = 22, .outline = Type::ink});
    }

    void started() override
    {
        isSeen = true;
        run(&SpecialBoxIconManager::slideIn);
    }
    void hidden() override { object().position.x = positionList.back() - edge; } // however far it came

private:
    // It comes to rest beside the lobby's rail.
    static constexpr std::array<float, 7> positionList{-500, -450, -410, -380, -355, -335, -345};
    static constexpr float edge = -550, outside = -100;

    Routine slideIn()
    {
        for (const float x : positionList) {
            co_await seconds(0.035f);
            object().position.x = x - edge;
        }
    }

    void onSelectSpecialBox()
    {
        object().destroy();
        openTemplate(popupPath);
    }
};

constexpr ArtRow pictureRows[] = {
    {.name = "ui_specialbox_push_icon", .from = "box_special", .motion = art::Sway, .units = 1},
    {.name = "specialbox_sale",
     .recipe = "p red -15 -15 15 -15 15 15 -15 15; P red 0 -21 21 0 0 21 -21 0",
     .motion = art::Pulse},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr TemplateRow templates[] = {
    {.name = "special-box", .path = popupPath, .open = addTemplate<SpecialBoxManager>},
    {.name = "special-box-icon", .path = iconPath, .open = addTemplate<SpecialBoxIconManager>},
};

// Every result is a turn of the set sale and then one of the box; the icon comes at every third of all.
// It waits until the player has been to the lobby, and goes with the next turn.
void initSpecialBoxIcon(const Layout&)
{
    constexpr int mostOwned = 89;
    const bool isTurn = hub().specialBoxIconSequence++ % 3 == 0;
    Object& lobby = hub().spriteMgr->MainUI->object();
    if (auto* icon = lobby.getBelow<SpecialBoxIconManager>()) {
        if (!icon->isSeen) return;
        icon->object().destroy();
    }
    if (isTurn && hub().isActiveSpecialBox && user().getHaveSpecialButtonCharacterAmount() <= mostOwned)
        openTemplate(iconPath, {}, lobby);
}

constexpr ResultOfferRow offers[] = {{30, initSpecialBoxIcon}};

extern constinit const Feature record{
    .name = "special_box", .templates = templates, .offers = offers, .art = &pictures};

}
