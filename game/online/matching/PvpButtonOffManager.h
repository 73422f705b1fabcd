#pragma once
#include "engine/layout.h"

namespace online {

// Lies over an online button, and blocks it with a count-down after a match was lost to the connection.
class PvpButtonOffManager : public Component
{
public:
    void layout(Layout& ui) override;
    void frame() override;

private:
    Ref<Button> cover;
    Ref<Label> timeLabel;
};

void showPvpOff();       // on all of them
void _disconnectMatch(); // that, and the end of the match with its message

}
