/*
 * Ties the custom pet's outfits to the stage, the editor and the saved choice. The panel keeps the
 * marked index, and its callback plays the outfit on stagePet, which showStage has to place
 * beforehand. The editor opens on the marked slot; when it closes, the row, the preview and the
 * badge are renewed. An outfit is worn only when select() calls wearMarkedFavorite.
 */
#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/pets/shop/PetShopCustomUIManager.h"
#include "game/meta/pets/shop/PetShopManager.h"
#include "game/profile/UserData.h"
#include "game/screens/launchers.h"

// The custom pet's page: its favourite outfits and the way to its editor, or to where it is sold.
namespace pets {

void PetShopManager::showCustomPanel(const Page& shown)
{
    // The badge is kept before updateCustomBadge runs, which works on it.
    petCustombuttonNewEffect =
        cornerButton(shown.stage, "ui_petcustom_button_custom", text("꾸미기", "Dress up"), "customize",
                     [this] { onSelectPetCustomButton(); });
    updateCustomBadge();
    // On the first visit the outfit worn now becomes favourite 0, before the panel draws the row.
    // The flag keeps later visits from overwriting what the player has put in that slot.
    if (!user().getOnOff(ONOFF_ID::IS_NEW_FAVORITE_PET_CUTSOM)) {
        user().setPetCustomFavorite(0, wornOutfit<PET_CUSTOM_ID>(), false);
        user().updateOnOff(ONOFF_ID::IS_NEW_FAVORITE_PET_CUTSOM, true, false);
    }
    petCustomPanel = shown.details.root().add<PetShopCustomUIManager>();
    petCustomPanel->initPetShopCustomUI(
        [this](const PetOutfit& outfit) { stagePet->play(PetCustomMove(outfit).clip("_idle")); });
}

// One state wins, in this order: the mark for a new button until the editor has been used once,
// then the notice when the count reaches PET_CUSTOM_BOX_COUNT, then nothing.
void PetShopManager::updateCustomBadge()
{
    if (!user().getOnOff(ONOFF_ID::IS_NEW_PET_CUSTOM_BUTTON))
        petCustombuttonNewEffect->showNewAnimation();
    else if (user().getPetInfo(PET_ID::PET_CUSTOM).count >= GameData::PET_CUSTOM_BOX_COUNT)
        petCustombuttonNewEffect->showNoticeAnimation();
    else
        petCustombuttonNewEffect->hideAnimation();
}

void PetShopManager::showCustomLock(const Layout& details)
{
    stagePet->play(PetCustomMove(knownOutfit<PET_CUSTOM_ID>({})).clip("_idle"));
    details.label(text("모험모드 어둠의 숲 상점에서 \n100 다이아로 구매 가능.",
                       "Adventure Mode Dark Forest Shop \nCan be purchased for 100 diamonds."),
                  {-96, 6}, {.size = 23, .color = Type::words.color, .room = {440, 96}});
    details.button(Kit::buttonBlue, {222, 6}, [this] { _onSelectAdventureModeButton(); },
                   {.size = {180, 92},
                    .caption = text("모험하기", "Adventure"),
                    .captionSize = 26,
                    .name = "adventure"});
}

// The last favourite is drawn anew, so that it is a surprise each time.
void PetShopManager::wearMarkedFavorite()
{
    wearOutfit(favoriteOutfit<PET_CUSTOM_ID>(petCustomPanel->selectIndex()));
    // The index is stored, not the outfit, so that storedFavorite() can mark the same cell next
    // time and restoreChoice() can dress the pet again.
    user().setIntegerCount(INTEGER_ID::PET_CUSTOM_FAVORITE_SELECT, petCustomPanel->selectIndex(), false);
}

void PetShopManager::onSelectPetCustomButton()
{
    // The marked slot goes along as the id, and the panel is refreshed only after the editor has
    // closed.
    openTemplate("Custom/PetCustomPopupPrefab",
                 {.id = petCustomPanel->selectIndex(), .closed = {this, [this] { _updatePetCustom(); }}});
}

void PetShopManager::_updatePetCustom()
{
    if (!user().getOnOff(ONOFF_ID::IS_NEW_PET_CUSTOM_BUTTON))
        user().updateOnOff(ONOFF_ID::IS_NEW_PET_CUSTOM_BUTTON, true, true);
    if (!petCustomPanel) return; // the phone has shown another pet meanwhile
    // Selecting the same index again redraws the cells and replays the stage with the edited
    // outfit.
    petCustomPanel->_selectFavoritePetCustom(petCustomPanel->selectIndex());
    updateCustomBadge();
}

void PetShopManager::_onSelectAdventureModeButton()
{
    onSelectClose();
    onSelectAdventureMenuButton();
    AnalyticsEventManager::getInstance()->sendAdventureTouch(ANALYTICS_ADVENTURE_TYPE::main_menu);
    flushSave();
}

}
