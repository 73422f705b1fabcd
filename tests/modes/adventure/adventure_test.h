#pragma once
#include "game/modes/adventure/lobby/maps.h"
#include "game/modes/adventure/rules/stages.h"
#include "game/run/GameMgr.h"
#include "tests/support/game_test.h"

namespace adventure {

class AdventureTest : public GameTest
{
protected:
    AdventureTest()
    {
        hub().contentsSetnum = 0;
        ProfileNumber(ONOFF_ID::IS_SHOW_ADVENTURE_MAP_GUIDE).set(true);
    }

    static AdventureStageInfo& stage() { return hub().adventureStageInfo; }
    bool setOut() { return open("adventure") && open("play") && awaitRun(); }
    // Skips adverts and what is told until this button can be touched.
    bool readOnTo(std::string_view button)
    {
        return waitFor([&] {
            for (const char* inTheWay : {"advert/close", "skip"})
                if (canTap(inTheWay)) tap(inTheWay);
            return canTap(button);
        });
    }
    bool giveUp()
    {
        pressRight();
        pressWrong();
        return open("giveUp") && readOnTo("home");
    }
};

}
