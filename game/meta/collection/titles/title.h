#pragma once
#include "game/core/records/characters.h"
#include "game/kit/price.h"

#include <optional>
#include <string>

// What titles ask for and pay, without a screen.
namespace collection {

// One title of one character, as the player has it.
struct Title
{
    CHAR_ID charID{};
    std::string key;

    bool exists() const; // a save may name any
    const CharacterTitleConditionInfo& record() const;
    std::string name() const;
    int progress() const;
    bool isComplete() const { return progress() >= record().condition3; }
    bool isEarned() const; // its reward was taken
    bool isReady() const { return isComplete() && !isEarned(); }

    friend bool operator==(const Title&, const Title&) = default;
};

std::vector<Title> titlesOf(CHAR_ID charID);
std::string earnedTitlesText(); // of all characters: "12/567"

// Pays a ready title, marks it as earned and puts it on, in one write. The altar pays in gems, whatever the
// title's own currency.
bool claimTitle(const Title& title, MONEY_TYPE money, const std::optional<MoneyReport>& report = {});

// What a condition is about.
enum class Subject { None, Mode, Map, Pet };
Subject subjectOf(CHARACTER_TITLE_CONDITION_TYPE kind);
bool isAboutOneRun(CHARACTER_TITLE_CONDITION_TYPE kind); // a score to reach or to hit
bool isTimeLimit(const CharacterTitleConditionInfo& record);

// The altar's mission, and the blessings that make it easier for a while.
constexpr ProfileNumber missionCharacter = INTEGER_ID::CAHR_TITLE_MISSITON_ID;
constexpr ProfileNumber blessings = INTEGER_ID::CAHR_TITLE_MISSITON_BUFF;
constexpr int mostBlessings = 3, percentPerBlessing = 15;

Title currentMission();
int blessingCount();
std::optional<int> blessingSecondsLeft(); // nothing once it has run out
void restartBlessingTime();

// The score, or the time limit, that one run needs with so many blessings.
int easedTarget(const CharacterTitleConditionInfo& record, int blessed);

}
