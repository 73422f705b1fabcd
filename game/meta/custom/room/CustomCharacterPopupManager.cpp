#include "game/core/GameData.h"
#include "game/kit/new_day.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/custom/room/DressingRoom.h"
#include "game/meta/custom/rules/boxes.h"
#include "game/meta/custom/shop/CustomBoxManager.h"
#include "game/meta/custom/widgets/showcase.h"
#include "game/profile/UserData.h"

namespace custom {
namespace {

constexpr CUSTOM_ID characterTabs[] = {
    CUSTOM_ID::hair,      CUSTOM_ID::face,       CUSTOM_ID::top,  CUSTOM_ID::pants, CUSTOM_ID::shoes,
    CUSTOM_ID::accessory, CUSTOM_ID::accessory2, CUSTOM_ID::wing, CUSTOM_ID::best,  CUSTOM_ID::effect};

// Older saves missed the whiskers when accessories moved to the second slot.
void repairWhiskers()
{
    constexpr auto former = static_cast<std::uint8_t>(CUSTOM_ACCESSORY_ID::whiskers);
    constexpr auto moved = static_cast<std::uint8_t>(CUSTOM_ACCESSORY2_ID::whiskers);
    if (user().existCustomCharacter(CUSTOM_ID::accessory, former) &&
        !user().existCustomCharacter(CUSTOM_ID::accessory2, moved))
        user().setUnlockCustomCharacter(CUSTOM_ID::accessory2, moved, 1, true);
}

}

void CustomCharacterPopupManager::initCustomCharacterPopup(int favoriteIndex,
                                                           const CharacterOutfit& customDic)
{
    const Layout room = furnish({.favoriteIndex = favoriteIndex,
                                 .title = text("커스텀 캐릭터", "Dressing Room"),
                                 .band = Kit::titleBand,
                                 .room = "custom_room",
                                 .tabs = characterTabs,
                                 .shopCaption = text("커스텀 상점", "Shop")});
    room.group(stage, "stage", standingPlace);
    const auto showBonus = [this] {
        const Layout sign = renewedGroup(Layout(*this, shopButton->object()), bonus, "bonus");
        if (isHiddenDay()) bonusSign(sign, {-40, 52});
    };
    showBonus();
    onNewDay(object(), showBonus);
    repairWhiskers();
    reportPartMilestones();
    begin(customDic);
}

void CustomCharacterPopupManager::showOutfit()
{
    const Layout ui = renewedGroup(Layout(*this, *stage), customCharacter, "customCharacter");
    showcase(ui, PlayerCustomMove(_selectCustomDic), *_customID, _selectCustomDic.at(*_customID));
}

void CustomCharacterPopupManager::storeOutfit()
{
    user().setCustomFavorite(_selectFavoriteIndex, _selectCustomDic, true);
}

bool CustomCharacterPopupManager::hasShopNotice() const { return hub().getIsNewCustomShop(); }

void CustomCharacterPopupManager::openShop(Callback<> closeShop)
{
    openTemplate(customBoxPath, {.closed = std::move(closeShop)});
}

}
