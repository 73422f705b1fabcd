#include "game/results/unlocks/UnlockDragonManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/unlock_animation.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/results/unlocks/celebration.h"
#include "game/visuals/sounds.h"

void UnlockDragonManager::initUnlockDragonPopup(CHAR_ID dragonCharID)
{
    _unlockDragonCharID = dragonCharID;
    playSound("sound_unlock_rumble");
    const Layout window = titledWindow(Layout(*this), {590, 760}, text("드래곤 부화!", "It's Hatching!"),
                                       {.band = Kit::titleBandRed, .at = {0, 40}, .closes = false});
    window.sprite("unlock_lair", {0, 120});
    const Layout nest = window.group(podium, "podium", {0, -10});
    nest.group(dragonEgg, "dragonEgg") // it rocks on its foot
        .sprite("ui_dragon_egg_big_" + hub().CharacterPath.at(dragonCharID).name, {0, 96});
    nest.sprite("unlock_nest", {0, -14}).object().setOrder(1);
    window.label(LanguageMgr::Instance()->getCharacterName(dragonCharID, 0), {0, -145}, nameOfPrize);
    closeButton = okButton(window, {0, -275}, [this] { Popup::onSelectClose(); });
    closeButton->setActive(false);
    setBusy(true);
}

void UnlockDragonManager::completeOpenPopup()
{
    dragonEgg->rotation = -6;
    world().tweens().rotate(*dragonEgg, 6, 0.14f, {.ease = Ease::InOut, .repeats = -1});
    dragonEgg->addChild("eggAnimation", {0, 96}).add<ClipPlayer>().play("dragon_egg", {this, [this] {
                                                                                           hatch();
                                                                                       }});
}

void UnlockDragonManager::hatch()
{
    const Layout nest(*this, *podium);
    dragonEgg->setActive(false);
    characterFigure(nest, _unlockDragonCharID, 0, {0, 4});
    showUnlockGetAnimation(nest, {0, 100});
    throwConfetti(Layout(*this), {0, 160}, 60);
    unlockOpenSound();
    popIn(*closeButton);
    setBusy(false);
}
