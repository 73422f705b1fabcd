#pragma once
#include "engine/object.h"

class Label;

// The lobby: the climber at the foot of the stairs, and everything that one can do before a run.
class MainUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void initMainUI(); // whenever the lobby is shown

private:
    Ref<Label> MainUICoin, MainUIGem;
};
