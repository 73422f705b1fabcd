#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/profile/profile_number.h"

#include <string_view>

class Layout;

// When a dungeon may be entered, and what a run of it costs and brings.
namespace dungeons {

struct Dungeon
{
    MODE_ID mode;
    MAP_ID map;
    std::string_view boss; // in the names of its pictures
};
const Dungeon& dungeonOf(DUNGEON_ID dungeonID);

constexpr ProfileNumber lives = INTEGER_ID::DUNGEON_LIFE; // a lost run costs one

bool isOpenToday(DUNGEON_ID dungeonID);
int mostClearsToday();
bool hasClearsLeft(DUNGEON_ID dungeonID);
DUNGEON_ID firstShownDungeon();

int levelIndex(); // of the run that is prepared or played: a row of every table by level
bool startDungeon(DUNGEON_ID dungeonID);

// Both store at once. A clear also pays the level's rewards, and leaves them in the hub's dungeonInfo.
void countClear();
void spendLife();

// The boss before his scenery, 600 units wide and 300 high.
void layoutBanner(const Layout& ui, DUNGEON_ID dungeonID, bool isBeaten);

}
