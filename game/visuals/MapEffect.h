#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"

#include <array>

class AnimationManager;

// Bubbles that rise beside the stairs on the seabed map, behind everything else on the screen.
class MapEffect : public Component
{
public:
    void layout(Layout& ui) override;
    void setMap(MAP_ID mapID);
    void riseInPopup();         // over a popup's own seabed, whatever the map and the mode
    void onClearMapEffect();    // none is left; new ones come
    void stop() { setMap({}); } // none comes until the backdrop is built again
    void frame() override;

private:
    void showBubble(AnimationManager& bubble);

    std::array<Ref<AnimationManager>, 5> bubbles;
    MAP_ID map{};
    bool isInPopup = false;
    int lastPlace = 0;
    float wait = 0; // until the next one
};
