#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/collection/groups.h"
#include "game/kit/look.h"

#include <array>
#include <map>
#include <string>
#include <vector>

// Who is in the team, who may join it, and how they grow.
namespace team_mode {

constexpr std::array slots{TEAM_SLOT_ID::slot1, TEAM_SLOT_ID::slot2, TEAM_SLOT_ID::slot3};

bool isInTeam(CHAR_ID charID);
bool isTeamComplete();
std::map<CollectionGroup, std::vector<CHAR_ID>> candidates(); // those who are owned, by their heading

int wornSkin(CHAR_ID charID);
std::string portrait(CHAR_ID charID); // in the skin that is worn

constexpr LabelLook topLevelMark{.size = 26, .color = rgb(0xffd84c), .outline = Type::ink};
bool isAtTopLevel(CHAR_ID charID);
float hpFactor(CHAR_ID charID); // 1 at the first level, 2 at the top
void levelUp(CHAR_ID charID);   // turns experience into levels, and stores them

}
