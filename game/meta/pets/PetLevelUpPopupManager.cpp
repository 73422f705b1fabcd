#include "game/meta/pets/PetLevelUpPopupManager.h"

#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/figures.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/unlocks/celebration.h"

namespace pets {

void PetLevelUpPopupManager::initPetLevelUpPopup(PET_ID petID, int nextLevel, Callback<> completeClosePopup)
{
    closed = std::move(completeClosePopup);
    const PetAniInfo& pet = hub().PetPath.at(petID);
    const Layout ui(*this);
    const Layout window = titledWindow(ui, {590, 760}, text("펫 레벨 업!", "Pet Level Up!"),
                                       {.band = Kit::titleBandYellow, .at = {0, 40}, .closes = false});
    const Layout podium = layoutTheatre(window, {0, 120});
    idleClip = pet.getAniIdle(nextLevel);
    petAnimation = petFigure(podium, petID, {}, 2.5f);
    petAnimation->play(idleClip);
    petEffectAnimation = podium.group("effect", {0, 90}).root().add<ClipPlayer>();
    petEffectAnimation->object().setActive(false);
    window.label(pet.getNameText(), {0, -124}, nameOfPrize);
    window.label("Lv." + std::to_string(nextLevel), {0, -182}, Type::heading);
    closeButton = okButton(window, {0, -280}, [this] { onSelectClose(); }).getBelow<Button>();
    closeButton->setUsable(false);
    throwConfetti(ui, {0, 160}, 60);
    unlockOpenSound();
    run(&PetLevelUpPopupManager::effectAnimationDelay);
}

Routine PetLevelUpPopupManager::effectAnimationDelay()
{
    co_await seconds(1);
    petEffectAnimation->object().setActive(true);
    petEffectAnimation->onEvent = {this, [this](int) { petAnimation->play(idleClip); }};
    petEffectAnimation->play("pet_levelup", {this, [this] { completeAnimation(); }});
}

void PetLevelUpPopupManager::completeAnimation()
{
    _isCompleteLevelUp = true;
    petEffectAnimation->object().setActive(false);
    closeButton->setUsable(true);
}

void PetLevelUpPopupManager::onSelectClose()
{
    if (_isCompleteLevelUp) Popup::onSelectClose();
}

}
