#pragma once
#include "engine/object.h"
#include "game/core/ids/modes.h"

#include <string_view>

class ClipPlayer;
class GameMgr;

// Climbs by itself before a run: a cabin takes climber and pets in, some hundred stairs pass with all that
// lies on them, and the cabin lets them out again. A character who can dash runs instead.
class ElevatorRide : public Component
{
public:
    bool mayStart() const;
    void start(ELEVATOR_TYPE type);
    void stop(); // another run is set up

private:
    Routine rideUp(ELEVATOR_TYPE type);
    Routine dashUp(ELEVATOR_TYPE type);
    void moveCabin(ELEVATOR_TYPE type, std::string_view move);
    void showClimber(bool isVisible);
    void endClimb();

    Ref<ClipPlayer> cabin;
    Running ride;
};
