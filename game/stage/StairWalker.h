#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"

#include <string>
#include <string_view>

class ClipPlayer;

// Somebody else on the run's stairs: a rival, a runner, a boss. He climbs by a clock of his own while the run
// is under way, never errs, and is out of sight where the staircase isn't built yet.
//
//     runner = addActor("runner").add<StairWalker>();
//     runner->dress(CHAR_ID::CHAR_BOXER);
//     runner->standOn(2);
//     runner->interval = 0.21f;
//     runner->stepped = {this, [this] { runner->interval = nextInterval(); }};
class StairWalker : public Component
{
public:
    // The pictures of `idle` hang like those of a standing character, the others like those of a stepping one
    // (game/core/geometry.h). Event 1 of a clip plays `stepSound`; at event 2 of a fall the stair is gone.
    struct Clips
    {
        std::string idle, left, right, drop;
    };

    void created() override;
    void frame() override;

    // A look. Changed on the way, it shows from the next step on.
    void dress(const std::string& name); // name + "_idle", "_left", "_right", "_drop"
    void dress(CHAR_ID charID, int skinIndex = 0);
    Clips clips;
    std::string stepSound, dropSound = "sound_drop";
    ClipPlayer& anim() const { return *player; }

    void standOn(int number);             // waits there, facing the way up
    void standAtFoot(float right = 2.3f); // on the ground, so far right of the climber; his pet makes room
    void step();                          // one stair, now
    int stair() const { return rizudoCount; }
    int lead() const; // stairs ahead of the climber

    float interval = 0;  // seconds for each stair, one a frame at most; 0: he waits
    int waitsAtLead = 0; // so far ahead he lets his turn pass; 0: never
    Callback<> stepped;  // after each stair

    // He stops for good, plays a fall (unset: `clips.drop`) where he is, and sinks. After so many seconds he
    // is hidden and `ended` is answered. Asking again while he falls does nothing.
    void fallAway(float seconds, Callback<> ended = {}, std::string_view clip = {});
    bool isFalling() const { return falls; }

private:
    virtual void turnComes() {} // his time for a stair is over, whether or not he then waits
    void place();
    void AniEventTrigger(int number);
    Routine sink(float length, Callback<> ended);

    Ref<ClipPlayer> player;
    int rizudoCount = 0;
    float nowTime = 0; // since the last stair
    bool isStanding = false, isPlaced = true, walking = false;
    bool falls = false, bDrop = false;
};
