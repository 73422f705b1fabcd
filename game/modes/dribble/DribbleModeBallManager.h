#pragma once
#include "engine/object.h"

class ClipPlayer;

namespace dribble {

// The ball. It lies on a stair until it is kicked, and is out of sight where the staircase isn't built yet.
class DribbleModeBallManager : public Component
{
public:
    void created() override;
    void frame() override;

    void updatePosition(int rizudoCount);                              // lies there at once
    void kickBall(int rizudoCount);                                    // so many stairs further
    void setDribbleBallLevel(int level) { _dribbleBallLevel = level; } // its look, from its next clip on
    int nowRizudoCount() const { return _nowRizudoCount; }

private:
    void place(float seconds);
    std::string clip(std::string_view state) const;

    Ref<ClipPlayer> anim;
    int _nowRizudoCount = 0, _dashRizudoCount = 0, _dribbleBallLevel = 1;
    float _nowTime = 0;
};

}
