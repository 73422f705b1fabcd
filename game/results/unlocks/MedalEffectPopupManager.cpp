#include "game/results/unlocks/MedalEffectPopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/unlock_animation.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/unlocks/celebration.h"
#include "game/results/unlocks/medals.h"
#include "game/visuals/sounds.h"

void MedalEffectPopupManager::initMedalEffectPopup(CHAR_ID charID, MEDAL_TYPE medalTypeOff,
                                                   MEDAL_TYPE medalTypeOn, int score,
                                                   Callback<> completeClose)
{
    closed = std::move(completeClose);
    const CharacterAniInfo& climber = hub().CharacterPath.at(hub().selectRandomCharID.value_or(charID));
    const Layout window =
        titledWindow(Layout(*this), {590, 880}, text("캐릭터 최고 기록!", "Character Best!"),
                     {.band = Kit::titleBandYellow, .at = {0, 30}, .closes = false});
    window.sprite(Kit::windowList, {0, 318}, {516, 110});
    window.sprite(climber.aniName.iconName(), {-110, 320}, {96, 96});
    window.label(grouped(score), {60, 322},
                 {.size = 66, .outline = Type::ink, .outlineWidth = 5, .room = {230, 90}});

    const Medal& won = medalOf(medalTypeOn);
    const Layout stage = layoutTheatre(window, {0, 55});
    medalOff = clipSprite(stage, medalOf(medalTypeOff).picture(), {0, 135}).object();
    medalOn = clipSprite(stage, won.picture(), {0, 135}).object();
    medalText = window.label(text(won.korean, won.english), {0, -205}, nameOfPrize).object();
    ok = okButton(window, {0, -335}, [this] { onSelectClose(); });
    for (const Ref<Object>& later : {medalOn, medalText, ok}) later->setActive(false);
    setBusy(true);
    run(&MedalEffectPopupManager::turnMedal);
}

Routine MedalEffectPopupManager::turnMedal()
{
    Tweens& tweens = world().tweens();
    co_await seconds(0.4f);
    float side = 1;
    for (const float halfTurn : {0.25f, 0.18f, 0.12f, 0.08f}) {
        side = -side;
        tweens.scale(*medalOff, {side, 1}, halfTurn, {.ease = Ease::InOut});
        co_await seconds(halfTurn);
    }

    medalOff->setActive(false);
    medalOn->setActive(true);
    medalOn->scale = {1.8f, 1.8f};
    tweens.scale(*medalOn, {1, 1}, 0.45f, {.ease = Ease::BounceOut});
    showUnlockGetAnimation(Layout(*this, *medalOn->parent()), medalOn->position);
    throwConfetti(Layout(*this), {0, 160}, 60);
    playSound("sound_medal_levelup");
    co_await seconds(0.45f);

    popIn(*medalText);
    co_await seconds(0.4f);
    popIn(*ok);
    setBusy(false);
}
