#include "game/modes/time_attack/TimeModeUIManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"

namespace time_attack {

void TimeModeUIManager::layout(Layout& ui)
{
    ui.sprite("time_attack_display", {44, -64}, {312, 90});
    ui.label(timeModeLabel, "", {-52, -62}, {.size = 56, .color = rgb(0xffe45c), .align = Align::Left});
    const Layout watch = ui.group("watch", {-116, -72});
    watch.sprite("time_attack_watch", {});
    hand = watch.sprite("time_attack_hand", {}).object();

    const Layout hint = overButtons().group(tutorialTimeMode, "timeAttackHint", {0, 80});
    hint.sprite(Kit::panelLight, {}, {560, 78});
    hint.sprite("icon_flag", {-236, 2});
    hint.label("200계단을 최대한 빨리 오르세요!", {26, 2}, within(Type::heading, {450, 50}));
}

void TimeModeUIManager::ready()
{
    hub().timeModeStartTime = 0;
    updateTimeMode();
    tutorialTimeMode->setActive(isKorean());
}

void TimeModeUIManager::begun() { tutorialTimeMode->setActive(false); }

void TimeModeUIManager::runFrame(float seconds)
{
    hub().timeModeStartTime += seconds;
    if (ticks(seconds)) updateTimeMode();
}

void TimeModeUIManager::goalReached()
{
    updateTimeMode();
    timeModeLabel->object().scale = {1.15f, 1.15f};
    world().tweens().scale(timeModeLabel->object(), {1, 1}, 0.6f, {.ease = Ease::ElasticOut});
}

void TimeModeUIManager::updateTimeMode()
{
    constexpr int longest = 59'999; // 9:59.99
    const float seconds = hub().timeModeStartTime;
    timeModeLabel->setText(raceTimeText(std::min(static_cast<int>(seconds * 100), longest)));
    hand->rotation = -std::fmod(seconds, 4.0f) * 90;
}

}
