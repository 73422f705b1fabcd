#pragma once
#include "engine/layout.h"

namespace online {

enum class Outcome { win, lose, draw, finish };

// What stands over the stairs before and after a race. While it is shown, nobody can step.
class RealTimeGamePopup : public Component
{
public:
    void shown() override;
    void hidden() override;

    void playReadyAnimation(Callback<> completeReadyAnimation);
    void showGamePopup(Outcome outcome, Callback<> ended);
    void stopGamePopup() { object().setActive(false); }

private:
    Routine countDown(Callback<> ended);
    Routine linger(float length, Callback<> ended);

    Ref<Object> content;
};

}
