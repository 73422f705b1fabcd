/*
 * Drives the gauge of a stage run through its phases. The hub holds the progress:
 * nowStageModeLevel counts the stars lost and nowStageModeTime the seconds spent in the present
 * phase. ready clears both, runFrame advances them, and the result later reads the level to count
 * the stars won.
 */
#include "game/modes/stage_mode/StageModeUIManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/modes/stage_mode/stages.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/visuals/sounds.h"

namespace stage_mode {

// Each star sits where the gauge will be when it is lost.
void StageModeUIManager::layout(Layout& ui)
{
    float x = 32;
    // exchange hands over the old x and then steps 172 to the left, giving 32, -140 and -312: the
    // rightmost star comes first in the array and is lost first.
    for (Ref<Sprite>& star : stars) ui.sprite(star, "stage_star", {std::exchange(x, x - 172), -58});
    ui.sprite(Kit::titleBandGreen, {0, -206}, {330, 72});
    ui.label(levelLabel, "", {0, -199}, within(Type::number, {220, 46}));
}

void StageModeUIManager::ready()
{
    hub().stageModeSpeedList = user().getStageSpeed(user().selectedStageLevel);
    hub().nowStageModeLevel = 0;
    hub().nowStageModeTime = 0;
    levelLabel->setText(text("스테이지 ", "STAGE ") + std::to_string(selectedStage() + 1));
    runMgr().GuageBar->setSprite(Kit::gaugeFillGreen);
}

void StageModeUIManager::runFrame(float seconds)
{
    int& phase = hub().nowStageModeLevel;
    // With all the stars gone there is no limit left to look up, and the drop is not asked for
    // again.
    if (phase >= mostStars) return;
    const auto index = static_cast<std::size_t>(phase);
    hub().nowStageModeTime += seconds;
    const float part = hub().nowStageModeTime / hub().stageModeSpeedList[index];
    // A phase takes 0.333 of the gauge: halfway through the second one it shows 1 - 0.333 * 1.5,
    // about 0.5.
    if (part < 1) return runMgr().setGauge(1 - 0.333f * (part + static_cast<float>(phase)));

    loseStar(*stars[index]);
    // Time beyond the limit is not carried over, so the next phase starts at zero.
    hub().nowStageModeTime = 0;
    // phase refers to the hub's value, so the increment is also what the result sees.
    runMgr().GuageBar->setSprite(++phase == 1 ? Kit::gaugeFill : Kit::gaugeFillRed);
    if (phase == mostStars) climber().playDropHpAction();
}

void StageModeUIManager::loseStar(Sprite& star)
{
    star.setSprite("stage_star_off");
    star.object().scale = {1.6f, 1.6f};
    world().tweens().scale(star.object(), {0.8f, 0.8f}, 0.3f);
    playSound("sound_stage_star_lost");
}

}
