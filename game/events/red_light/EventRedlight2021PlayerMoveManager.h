#pragma once
#include "game/stage/StairWalker.h"

#include <array>

namespace red_light {

// A rival. He starts fast and tires twice, is slow off the mark at each green light, and is never caught.
class EventRedlight2021PlayerMoveManager : public StairWalker
{
public:
    void initEventRedlight2021PopupMove(int level);
    void setDelay();
    void frame() override;

private:
    float updateTime() const;

    float upRizudoTime = 0, delayTime = 0;
    std::array<int, 2> boosterRizudoList{}; // the stairs at which he tires
    std::array<float, 3> boosterSpeedList{};
};

}
