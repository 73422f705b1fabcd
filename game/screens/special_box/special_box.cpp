#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/Popup.h"
#include "game/kit/claims.h"
#include "game/kit/draws.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

// Once a day, a box with a special character in it is on sale.
namespace special_box {

constexpr std::string_view popupPath = "UI/specialBoxUIPrefab";
constexpr Price _salePrice{MONEY_TYPE::GOLD, 2000};

// With nobody left to win, the box holds gems.
Reward drawContents()
{
    std::vector<CHAR_ID> candidates;
    for (const auto& [charID, character] : hub().CharacterPath)
        if (!hub().getIsInvisibleCharacter(charID) && !hub().getIsUnlockCharacter(charID) &&
            hub().getIsMysteryBoxCharacter(charID, character.specialType, character.unlockType) &&
            !hub().getIsBanCharacter(charID))
            candidates.push_back(charID);
    return candidates.empty() ? Reward::gems(100) : Reward::character(drawAny(candidates));
}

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
        window.sprite(Kit::shine, {0, 70}, {330, 330});
        clipSprite(window, "ui_specialbox_idle", {0, 60});
        const Layout tag = window.group("sale", {180, 160});
        clipSprite(tag, "specialbox_sale", {});
        tag.label("60%", {0, -2}, Type::number);
        window.label(text("스페셜 캐릭터 하나가 들어 있어요.\n하루에 한 번만 살 수 있어요!",
                          "A special character is inside.\nOnly once a day!"),
                     {0, -155}, within(Type::words, {520, 100}));
        priceButton(
            window, _salePrice, {0, -280}, [this] { onSelectBuyButton(); }, "buyBox");
    }

private:
    void onSelectBuyButton()
    {
        showBuyPopup(text("스페셜 상자", "Special Box"), "ui_specialbox_push_icon", _salePrice,
                     {this, [this] { onSelectBuyOn(); }});
    }

    void onSelectBuyOn()
    {
        if (!isAffordable(_salePrice)) return hub().showCoinShop();
        onSelectClose();
        const auto markBought = [] {
            user().setIntegerCount(INTEGER_ID::SPECIALBOX_DATE, hub().getNowWeeklyMissionDay(), false);
            user().addIntegerCount(INTEGER_ID::BUY_COUNT_SPECIALBOX, 1, false);
            hub().isActiveSpecialBox = false;
        };
        if (claim(hub().isActiveSpecialBox && pay(_salePrice), markBought, {drawContents()}))
            hub().checkConversionEventBuySpecialbox(user().getIntegerCount(INTEGER_ID::BUY_COUNT_SPECIALBOX));
    }
};

// Slides in from the left, every third time that it is asked to.
class SpecialBoxIconManager : public Component
{
public:
    void layout(Layout& ui) override
    {
        object().anchor = {-1, 0};
        Button& button = ui.button("menu_rail", {}, [this] { onSelectSpecialBox(); },
                                   {.size = {150, 140}, .name = "specialBox"});
        const Layout on(*this, button.object());
        clipSprite(on, "ui_specialbox_push_icon", {0, 16});
        on.label(text("스페셜 상자", "Special Box"), {0, -44}, {.size = 22, .outline = Type::ink});
    }

    void initSpecialBoxIcon()
    {
        constexpr int mostOwned = 89;
        const bool isTurn = hub().specialBoxIconSequence++ % 3 == 0;
        if (isTurn && hub().isActiveSpecialBox && user().getHaveSpecialButtonCharacterAmount() <= mostOwned)
            run(&SpecialBoxIconManager::slideIn);
        else
            object().destroy();
    }

private:
    Routine slideIn()
    {
        constexpr float positionList[] = {-500, -450, -410, -380, -355, -335, -345};
        constexpr float edge = -428;
        object().position.x = -600 - edge;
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

constexpr std::string_view box = "r -9 -1 19 12 purple; b -11 -6 23 6 lilac; R -2 -6 5 17 gold; |e 5 -9 4.4 "
                                 "2.6 gold; s 0 -7 3.4 yellow; |S 6 6 2.4 lilac+";

constexpr ArtRow pictures[] = {
    {.name = "ui_specialbox_push_icon", .recipe = box, .motion = art::Sway},
    {.name = "ui_specialbox_idle", .recipe = box, .zoom = 3.2f, .motion = art::Breathe},
    {.name = "specialbox_sale",
     .recipe = "p red -15 -15 15 -15 15 15 -15 15; P red 0 -21 21 0 0 21 -21 0",
     .motion = art::Pulse},
};

constexpr TemplateRow templates[] = {
    {.name = "special-box", .path = popupPath, .open = addTemplate<SpecialBoxManager>},
    {.name = "special-box-icon",
     .path = "UI/specialBoxIconPrefab",
     .open = [](Object& object,
                const Opening&) { object.add<SpecialBoxIconManager>().initSpecialBoxIcon(); }},
};

extern constinit const Feature record{.name = "special_box", .templates = templates, .art = pictures};

}
