/*
 * Adds what a run achieved to the titles of the selected character and shows a popup for those
 * that are ready. For each title gainOf first checks that the mode, map or pet matches, then turns
 * the result into a gain: 1 or 0 for a goal, or an amount for totals and counts. The blessings are
 * read once and ease the targets of all those titles.
 */
#include "game/core/GameData.h"
#include "game/kit/unlocks.h"
#include "game/localisation/text.h"
#include "game/meta/collection/titles/title.h"
#include "game/profile/UserData.h"

#include <limits>

// What a run adds to the titles of its character.
namespace collection {
namespace {

// They ease every title of the mission's character, not only the mission.
int blessingsFor(CHAR_ID charID)
{
    const Title mission = currentMission();
    // An earned mission no longer blesses, and neither does one whose time has run out.
    const bool isBlessed =
        mission.charID == charID && !mission.key.empty() && !mission.isEarned() && blessingSecondsLeft();
    return isBlessed ? blessingCount() : 0;
}

bool wasAlong(Subject subject, int id)
{
    if (subject == Subject::Mode) return id == number(hub().SelectMode);
    if (subject == Subject::Map) return id == number(hub().SelectMap);
    // Either the main or the second pet will do, but with isEmptyPet set neither counts.
    if (subject == Subject::Pet)
        return !hub().gameScore.isEmptyPet &&
               (id == number(hub().SelectPet) || id == number(user().selectedSubPetID));
    return true;
}

bool reachesModeBest(const CharacterTitleConditionInfo& record, int target)
{
    // The time must be strictly below the limit, compared in hundredths: 45.5 becomes 4550, which
    // meets 4600 but not 4550.
    if (isTimeLimit(record))
        return hub().timeModeCount == 0 && static_cast<int>(hub().timeModeStartTime * 100) < target;
    return (hub().SelectMode == MODE_ID::RELAY ? hub().relayModeCount : hub().gameScore.score) >= target;
}

int itemsTaken(CHARACTER_TITLE_CONDITION_ITEM item)
{
    using enum CHARACTER_TITLE_CONDITION_ITEM;
    const GameScoreInfo& run = hub().gameScore;
    return item == GOLDPIG ? run.getGoldPig : item == GEMDUCK ? run.getGemDuck : run.getTorch;
}

bool clearedDungeon(const CharacterTitleConditionInfo& record)
{
    const MODE_ID mode = hub().SelectMode;
    const DungeonInfo& dungeon = hub().dungeonInfo;
    const bool isDungeon = mode == MODE_ID::DUNGEON_SOILEDCITY || mode == MODE_ID::DUNGEON_HELLCITY ||
                           mode == MODE_ID::DUNGEON_SPACECITY;
    return isDungeon && dungeon.isSuccess && record.condition1 == number(dungeon.dungeonID) &&
           record.condition2 == number(dungeon.dungeonLevel);
}

int gainOf(const CharacterTitleConditionInfo& record, int blessed)
{
    using enum CHARACTER_TITLE_CONDITION_TYPE;
    if (!wasAlong(subjectOf(record.conditionType), record.condition1)) return 0;
    GameScoreInfo& run = hub().gameScore;
    const int target = easedTarget(record, blessed);
    switch (record.conditionType) {
    case MODE_BEST:
        return reachesModeBest(record, target);
    case MAP_BEST:
    case PET_BEST:
        return run.score >= target;
    case MODE_SCORE:
    case MAP_SCORE:
    case PET_SCORE:
        // The score must match exactly, and blessings move the score to hit: 1000 becomes 700 with
        // two of them.
        return run.score == target;
    case TOTAL:
    case MODE_TOTAL:
    case MAP_TOTAL:
    case PET_TOTAL:
        return run.score;
    case PVP_WIN:
        // Reading the win also clears it, so one win is not counted again.
        return std::exchange(run.isWinPvp, false);
    case ITEM:
        return itemsTaken(static_cast<CHARACTER_TITLE_CONDITION_ITEM>(record.condition1));
    case BONUS:
        return run.isBonusPlay;
    case ELEVATOR:
        return run.elevator;
    case DUNGEON:
        return clearedDungeon(record);
    }
    return 0;
}

}
}

void GameData::updateCharacterTitleCondition()
{
    if (!isKorean()) return;
    const int blessed = collection::blessingsFor(SelectCharacter);
    for (const collection::Title& title : collection::titlesOf(SelectCharacter)) {
        // Caps the gain so that the stored sum can't overflow: at 2147483600 only 47 more fit.
        // Negative progress is taken as 0, since subtracting it would itself overflow.
        const int room = std::numeric_limits<int>::max() - std::max(title.progress(), 0);
        const int gain = std::min(collection::gainOf(title.record(), blessed), room);
        if (gain > 0) user().addCharTitleCondition(title.charID, title.key, gain, false);
        // Progress is read again here, so a gain just added counts. A ready title whose reward
        // hasn't been taken is shown even when the gain was 0.
        if (title.isReady()) showUnlockCharacterTitlePopup(title.charID, title.key, title.name());
    }
}
