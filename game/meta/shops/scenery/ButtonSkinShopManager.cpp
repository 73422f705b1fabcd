#include "game/meta/shops/scenery/ButtonSkinShopManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/shops/scenery/GoodsCollection.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace {
const ButtonSkinInfo& shownButtonSkin() { return hub().ButtonSkinPath.at(hub().SelectButtonSkin); }

// Without a skin, a character's own buttons.
std::string previewOf(const ButtonSkinInfo& skin, bool turns)
{
    const std::string role = turns ? "_turn" : "_up";
    if (skin.buttonSkinID != BUTTON_SKIN_ID::DEFAULT) return "ui_button_skin_" + skin.name + role + "_01";
    const CharacterAniInfo& character = hub().CharacterPath.at(hub().SelectCharacter);
    if (character.specialType != CHAR_SPECIAL_TYPE::BUTTON) return "ui_button" + role;
    return "ui_button_" + character.look(character.selectedSkinIndex).name + role + "_01";
}
}

void ButtonSkinShopManager::initButtonSkinShop()
{
    buildShop({.title = text("버튼 스킨", "Button Skins"),
               .room = "shop_arcade",
               .tapOnlyCloses = false,
               .greysTooDear = true,
               .knowsDribble = false,
               .crystalTab = CASH_SHOP_TYPE::gem});
    selectedButtonSkin(user().selectedButtonSkinID);
}

// What isn't owned is grey on the podium, so the card shows its colours.
void ButtonSkinShopManager::selectedButtonSkin(BUTTON_SKIN_ID buttonSkinID)
{
    hub().SelectButtonSkin = buttonSkinID;
    const ButtonSkinInfo& skin = shownButtonSkin();
    const Page page = showPage(skin.getNameText());
    const bool isOwned = offer().state == Offer::State::Owned;
    const std::string sound = !isOwned                 ? "sound_button"
                              : skin.soundName.empty() ? "snd_eft28"
                                                       : "buttonskin/sound_ui_" + skin.soundName;
    for (const bool isLeft : {true, false}) {
        const std::string picture = previewOf(skin, isLeft != user().bSwap);
        const float side = isLeft ? -1 : 1;
        page.stage
            .button(picture, {114 * side, 110}, [] {},
                    {.size = {210, 165}, .sound = sound, .name = isLeft ? "buttonLeft" : "buttonRight"})
            .get<Sprite>()
            ->grey = !isOwned;
        if (!isOwned) page.details.sprite(picture, {78 * side, 10}, {140, 110});
    }
    if (isOwned)
        page.details.label(text("버튼을 눌러 소리를 들어 보세요", "Press the buttons to hear them"), {0, 20},
                           within(Type::words, {600, 44}));
}

Offer ButtonSkinShopManager::offer() const
{
    const ButtonSkinInfo& skin = shownButtonSkin();
    if (skin.buttonSkinID == BUTTON_SKIN_ID::DEFAULT || hub().getIsUnlockButtonSkin(skin.buttonSkinID))
        return Offer::owned();
    Offer made = Offer::forSale(skin.moneyType, skin.getSalePrice(), TICKET_ID::BUTTON_SKIN);
    made.sale = skin.sale;
    made.formerPrice = skin.price;
    return made;
}

UNLOCK_ANIMATION_TYPE ButtonSkinShopManager::overlayOf(const Offer& paid, bool) const
{
    return unlockAnimationOf(paid.money);
}

void ButtonSkinShopManager::page(int way)
{
    selectedButtonSkin(nextOnOffer(hub().ButtonSkinPath, hub().SelectButtonSkin, way));
}

void ButtonSkinShopManager::select()
{
    user().selectedButtonSkinID = hub().SelectButtonSkin;
    if (hub().Sound) hub().soundName = "button/sound_button_" + shownButtonSkin().name;
    user().store(SAVE_DATA::SELECTED_BUTTON_SKIN, true);
}

void ButtonSkinShopManager::unlock() { user().updateButtonSkinUnlock(hub().SelectButtonSkin, false); }

void ButtonSkinShopManager::completeBuy()
{
    hub().GameManager->playBuySound();
    AnalyticsEventManager::getInstance()->sendBuyCount(ANALYTICS_BUY_TYPE::button_skin);
    AnalyticsEventManager::getInstance()->sendBuyButtonSkin(hub().SelectButtonSkin);
    selectedButtonSkin(hub().SelectButtonSkin);
}

void ButtonSkinShopManager::openCollection()
{
    std::vector<GoodsCollection::Cell> cells;
    for (const auto& [skinID, skin] : hub().ButtonSkinPath)
        if (skin.isActive)
            cells.push_back({number(skinID), skin.name,
                             skinID == BUTTON_SKIN_ID::DEFAULT ? "" : "ui_button_skin_icon_" + skin.name,
                             hub().getIsUnlockButtonSkin(skinID), skin.sale > 0});
    instantiate<GoodsCollection>("UI/buttonSkinCollectionUIPrefab")
        .initCollection(text("버튼 스킨 도감", "Button Collection"), 4, std::move(cells),
                        {this, [this](int id) { selectedButtonSkin(static_cast<BUTTON_SKIN_ID>(id)); }});
}
