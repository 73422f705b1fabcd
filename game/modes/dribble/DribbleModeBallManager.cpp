#include "game/modes/dribble/DribbleModeBallManager.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace dribble {

void DribbleModeBallManager::created() { anim = object().add<ClipPlayer>(); }

std::string DribbleModeBallManager::clip(std::string_view state) const
{
    return "dribble_ball" + std::to_string(_dribbleBallLevel) + std::string(state);
}

void DribbleModeBallManager::updatePosition(int rizudoCount)
{
    _nowRizudoCount = _dashRizudoCount = rizudoCount;
    anim->play(clip("_idle"));
    place(0);
}

void DribbleModeBallManager::kickBall(int rizudoCount)
{
    _dashRizudoCount = _nowRizudoCount + rizudoCount;
    playSound("sound_dribble_ball");
}

void DribbleModeBallManager::frame()
{
    constexpr float _maxTime = 0.03f; // for each stair
    if (_nowRizudoCount >= _dashRizudoCount) return;
    if (_nowTime >= _maxTime) {
        _nowTime = 0;
        ++_nowRizudoCount;
        anim->play(clip("_move"), {this, [this] { anim->play(clip("_idle")); }});
        place(2 * _maxTime);
    }
    _nowTime += world().time.delta;
}

void DribbleModeBallManager::place(float seconds)
{
    StageMgr& stage = *hub().GameManager->stageManager;
    anim->sprite().setEnabled(stage.isBuilt(_nowRizudoCount));
    if (!stage.isBuilt(_nowRizudoCount)) return;
    const BlockInfo& stair = stage.block(_nowRizudoCount);
    const Vec2 onTop = stair.position + Vec2{0, 0.62f};
    object().scale.x = stair.isLeft ? 1.0f : -1.0f;
    if (seconds > 0)
        world().tweens().move(object(), onTop, seconds);
    else
        object().position = onTop;
}

}
