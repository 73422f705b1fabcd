#pragma once
#include "game/hud/ModeHud.h"
#include "game/stage/StairWalker.h"

#include <vector>

// A race against the clock, among other runners, in which nobody may move while a watcher looks. The time
// that is left is timeModeStartTime of the hub.
class WatchedRace : public ModeHud
{
public:
    virtual bool isDanger() const = 0; // the watcher looks
    static bool isWatched();           // the same of whichever race is run: a guide's `mustWait`

    // The clock stands still while the watcher looks. When it has run out, the climber falls.
    void runFrame(float seconds) override;

protected:
    virtual void showClock() = 0; // and whatever else follows it
    virtual void showTimeover() = 0;

    void showWarning(std::string_view words, std::string_view picture); // in place of the one before
    void hideWarning();

    static std::vector<int> drawLevels(std::size_t runners); // 0, 1, 2 … in a random order

    // The runners wait in a row beside the climber.
    template <class Walker> static Walker& addRunner(int place, CHAR_ID charID, int skinIndex = 0)
    {
        Walker& walker = addActor("runner").add<Walker>();
        walker.dress(charID, skinIndex);
        walker.standAtFoot(2.16f + static_cast<float>(place));
        return walker;
    }

private:
    Ref<Object> warning;
};
