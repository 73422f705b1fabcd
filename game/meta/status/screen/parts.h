#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/kit/StatusData.h"
#include "game/kit/look.h"

// What the status screen, its popups and the room all show.
namespace status {

MODE_ID modeOf(STATUS_TYPE type); // NORMAL for what is no mode's record
std::string nameOf(STATUS_TYPE type);
std::string iconOf(STATUS_TYPE type);
std::string trophyOf(STATUS_TYPE type); // in the metal that the player has earned

int ownTier(); // from 1
std::string tierIcon(int tier);
std::string tierTitle(int tier);

// The player's medals from silver up, side by side. Unless they are kept apart, the two best count as one.
void medalCounts(const Layout& ui, Vec2 at, float spacing, bool keepsBestApart = false);

enum class STATUS_BEST_TYPE { BEST, TOTAL };
struct Place
{
    CHAR_ID charID;
    int score;
};
std::vector<Place> ranking(STATUS_BEST_TYPE type); // those with a score, the highest first
void characterIcon(const Layout& ui, CHAR_ID charID, Vec2 at, float side);

}
