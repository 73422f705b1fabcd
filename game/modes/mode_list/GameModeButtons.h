#pragma once
#include "engine/object.h"

class Sprite;

namespace mode_list {

// "Normal" and "Hard", of which the profile's game mode is lit. Either puts the staircase back to its start;
// only the first stores its mode. No screen has them at present.
class GameModeButtons : public Component
{
public:
    void layout(Layout& ui) override;

private:
    void onNormalButtonTouch();
    void onHardButtonTouch();
    void updateGameModeButton();
    void resetStaircase();

    Ref<Sprite> normalFace, hardFace;
};

}
