#include "game/stage/TimeFinishManager.h"

#include "engine/clip_player.h"
#include "game/run/rules.h"
#include "game/visuals/sounds.h"

void TimeFinishManager::created()
{
    anim = object().add<ClipPlayer>();
    anim->onEvent = {this, [this](int number) {
                         if (chimes && (number == 1 || number == 2)) playSound("sound_chime");
                     }};
    play(currentRules().finish() + "_idle");
}

void TimeFinishManager::playFinishAni(bool isGoal)
{
    const RunRules& rules = currentRules();
    if (isGoal) playSound("sound_goal");
    chimes = !isGoal && rules.finishReached.empty();
    anim->play(rules.finishReached.empty() ? rules.finish() : std::string(rules.finishReached));
}

void TimeFinishManager::play(std::string_view clip)
{
    chimes = false;
    anim->play(clip);
}
