#pragma once
#include "engine/object.h"

// Offers elevators before a run to whoever has climbed high enough. The panel goes with the first step.
class DuzazideModeManager : public Component
{
public:
    void created() override;
    void updateDuzazideMode(); // each time a run is readied

private:
    void showOffers(bool isVideoLoaded);

    Ref<Object> offers;
};
