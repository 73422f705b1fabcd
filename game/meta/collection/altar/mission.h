#pragma once
#include "game/meta/collection/titles/title.h"

// The rules of the altar: one special title at a time is the player's mission.
namespace collection {

constexpr ProfileNumber wasAltarOpened = ONOFF_ID::IS_NEW_TITLE_BUFF;
constexpr ProfileNumber freeChangeDay = INTEGER_ID::CAHR_TITLE_UPDATE_DATE;

bool isOpenMission(const Title& mission); // there is one, and its reward wasn't taken
bool hasAltarNotice();
bool hasFreeChange();

// The titles that could be drawn, character by character.
std::vector<std::vector<Title>> missionCandidates();
bool hasChoiceOfMissions();

// Each of these writes the profile.
void drawMission(); // another one if there is any; without a candidate there is no mission
bool changeMissionForFree();
void addBlessing();
void endBlessing();

// A run that counts for a mission, and what may be missing for it.
struct ModeLock
{
    bool isBest = false; // otherwise the total score is too low
    int have = 0, needed = 0;
};
std::optional<ModeLock> lockOf(MODE_ID mode);
bool canPlayFor(const Title& mission);
void playFor(const Title& mission);
void openShopFor(const Title& mission); // of its map or pet
void chooseCharacter(CHAR_ID charID);   // in its first look, which shows titles

}
