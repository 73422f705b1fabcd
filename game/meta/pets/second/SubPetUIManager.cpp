/*
 * Draws the second pet's button in the shop and decides where a click leads. The flag
 * IS_UNLOCK_SUBPET governs both the lock picture and the click: an open slot leads to the list of
 * pets, a closed one to the popup that opens it. initSubPetUI has to run first, since it creates
 * the lock and the badge that the other methods use.
 */
#include "game/meta/pets/second/SubPetUIManager.h"

#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/pets/looks.h"
#include "game/meta/pets/second/PetCollectionManager.h"
#include "game/meta/pets/second/SubPetShopPopupManager.h"
#include "game/profile/UserData.h"

namespace pets {

void SubPetUIManager::initSubPetUI(PET_ID shown, std::function<void()> clicked, Callback<PET_ID> changeSubPet)
{
    _changeSubPet = std::move(changeSubPet);
    Button& button =
        Layout(*this).button(Kit::buttonBlue, {}, std::move(clicked), {.size = {124, 114}, .name = "subPet"});
    const Layout face(*this, button.object());
    // PET_EMPTY gets a placeholder picture and skips the look-up of a look and its icon.
    if (shown == PET_ID::PET_EMPTY)
        face.sprite("ui_addpet_icon_none", {0, 20});
    else
        fittedSprite(face, lookIcon(hub().PetPath.at(shown), lookOf(shown)), {0, 26}, {94, 80});
    face.label(text("펫 추가", "2nd pet"), {0, -26}, {.size = 22, .outline = Type::ink, .room = {112, 30}});
    lock = face.sprite(Kit::lock, {-48, 44}, {39, 42}).object();
    buttonNewEffect = badge(face, {48, 48});
    if (!user().getOnOff(ONOFF_ID::IS_NEW_SUBPET_INFO)) buttonNewEffect->showNoticeAnimation();
    // Comes last because it needs the lock made above.
    _updateSubPetUI();
}

// Runs when the button is built and again when the popup closes, so a slot opened there loses its
// lock without a new page.
void SubPetUIManager::_updateSubPetUI() { lock->setActive(!user().getOnOff(ONOFF_ID::IS_UNLOCK_SUBPET)); }

void SubPetUIManager::onSelectIcon()
{
    if (user().getOnOff(ONOFF_ID::IS_UNLOCK_SUBPET))
        instantiate<PetCollectionManager>(subPetListPath).initPetCollection(_changeSubPet);
    else
        openTemplate(subPetShopPath, {.closed = {this, [this] { _updateSubPetUI(); }}});
    // The first click, whether the slot is open or not, ends the notice for good; later clicks
    // leave here and write nothing.
    if (user().getOnOff(ONOFF_ID::IS_NEW_SUBPET_INFO)) return;
    buttonNewEffect->hideAnimation();
    user().updateOnOff(ONOFF_ID::IS_NEW_SUBPET_INFO, true, true);
}

}
