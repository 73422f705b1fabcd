#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/profile.h"
#include "game/kit/feature.h"
#include "game/platform/services/GameCenter.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/mode_records.h"
#include "game/results/random_mission/random_mission.h"
#include "game/results/random_play.h"
#include "game/screens/random_selection.h"

// What the profile learns of a run. Everything is changed in memory first and written by one flush, so that a
// game that is killed keeps either all of it or nothing.

namespace {

bool isInfiniteRun() { return hub().SelectMode == MODE_ID::NORMAL && hub().SelectMap != MAP_ID::MAP_BONUS; }

void addPetExp(PET_ID petID)
{
    if (petID == PET_ID::PET_EMPTY || petID == PET_ID::PET_RANDOMPET || !hub().PetPath.contains(petID))
        return;
    const int gain =
        petID == PET_ID::PET_CUSTOM ? hub().gameScore.score : static_cast<int>(hub().gameScore.petExp);
    user().updatePetCount(petID, user().getPetInfo(petID).count + gain, false);
    hub().gameScore.isEmptyPet = false;
}

void addTotals()
{
    const int score = hub().Score;
    user().TotalScore += score;
    user().charTotalDictionary.add(hub().SelectCharacter, score);
    user().store(SAVE_DATA::TOTAL_SCORE);
}

// A team shares the stairs among those who climbed them.
void addTeamTotals()
{
    user().TotalScore += hub().Score;
    user().store(SAVE_DATA::TOTAL_SCORE);
    for (const auto& [charID, stairs] : hub().teamTotalDic) {
        user().charTotalDictionary.add(charID, stairs);
        user().addTeamExp(charID, stairs, false);
    }
    hub().teamTotalDic.clear();
}

// Each character has a best of its own, and a medal for it; one above bronze is announced.
void learnCharacterBest()
{
    const int score = hub().Score, former = user().charBestDictionary.get(hub().SelectCharacter);
    if (isInfiniteRun() && former < score) {
        const MEDAL_TYPE before = hub().getMedalType(former), now = hub().getMedalType(score);
        if (now < before) hub().medalEffectInfo = {.isOnEffect = true, .medalOn = now, .medalOff = before};
        user().charBestDictionary.set(hub().SelectCharacter, score);
    }
    if (user().tutorialCount >= 0 && score >= 20) {
        user().tutorialCount = -1;
        user().store(SAVE_DATA::TUTORIAL_COUNT);
    }
    if (user().minScoreCount <= 9) {
        user().minScoreCount = score < 10 ? user().minScoreCount + 1 : 10;
        user().store(SAVE_DATA::MIN_SCORE_COUNT);
    }
}

void learnPets()
{
    hub().gameScore.score = hub().Score;
    addPetExp(hub().SelectPet); // of the random pet, whoever stood in for it
    addPetExp(user().selectedSubPetID);
}

void learnPlays()
{
    hub().isCheckRandomMission = false;
    if (hub().SelectMode != MODE_ID::NORMAL) {
        user().addIntegerCount(INTEGER_ID::PLAY_COUNT_MODE, 1, false);
        hub().checkConversionEventMode(user().getIntegerCount(INTEGER_ID::PLAY_COUNT_MODE));
        return;
    }
    learnRandomMission();
    if (!isInfiniteRun()) return;
    user().addIntegerCount(INTEGER_ID::PLAY_COUNT_DUZAZIDEMODE, 1, false);
    hub().checkConversionEventDuzazideMode(user().getIntegerCount(INTEGER_ID::PLAY_COUNT_DUZAZIDEMODE));
}

// The first maps win their characters by the stairs climbed on them.
void updateMapRizudoCount()
{
    constexpr int enough = 50'000;
    for (const FirstMap& map : firstMaps())
        if (map.map == hub().SelectMap)
            user().conditionDictionary.set(
                map.counter, std::min(enough, user().conditionDictionary.get(map.counter) + hub().Score));
}

// After a great record, the first and the third time, the player is asked to rate the game where there is a
// store; no advert comes between.
void askForReview(const ModeRecord& record, int reached)
{
    constexpr int newcomer = 10; // runs
    if (!record.isGreat || !record.isGreat(reached) || user().PlayCount < newcomer) return;
    if (hub().nGameCount >= hub().adsMaxCount) hub().nGameCount = hub().adsMaxCount - 1;
    const int records = user().conditionDictionary.get(CHAR_CONDITION::CONDITION_BEST);
    user().conditionDictionary.set(CHAR_CONDITION::CONDITION_BEST, records + 1);
    if (user().iconDictionary.get(ICON_ID::REVIEW_POPUP) || setting("store_address").empty()) return;
    if (records == 0) hub().reviewType = ANALYTICS_REVIEW::first_best;
    if (records == 2) hub().reviewType = ANALYTICS_REVIEW::second_best;
}

void learnScore(const RunScore& run)
{
    const ModeRecord& record = *run.record;
    if (const auto learn = scorePanelOf(hub().SelectMode).learn) learn(run);
    if (run.isNewRecord) {
        hub().isBestScore = record.mode == MODE_ID::NORMAL;
        storeRecord(record);
        askForReview(record, run.score);
    }
    if (hasBoardScore(record, run.isCleared)) GameCenter::ReportScore(run.score);
}
}

void countRandomPlay()
{
    if (hub().isSelectRandomCharacter) {
        user().randomTotalCount += hub().Score;
        user().store(SAVE_DATA::RANDOM_TOTAL_COUNT);
    }
    if (!hub().isSelectRandomPet) return;
    user().randomPetTotalCount += hub().Score;
    user().setIntegerCount(INTEGER_ID::RANDOM_PET_TOTAL_COUNT, user().randomPetTotalCount, false);
}

void ResultPopupManager::learnRun(const RunScore& run)
{
    const int score = hub().Score;
    hub().checkMissionCustom(false);
    if (hub().SelectMode == MODE_ID::NORMAL) learnCharacterBest();
    user().updateDailyMissionCount(hub().SelectCharacter, hub().StaircaseCount, false);
    user().updateMissionCount(hub().SelectCharacter, hub().SelectMode, hub().StaircaseCount, false);

    if (hub().SelectMap == MAP_ID::MAP_BONUS) {
        hub().gameScore.isBonusPlay = true;
        user().addStatus(STATUS_ID::BONUS_PLAY, 1);
    } else
        learnScore(run);

    if (user().selectedPetID != PET_ID::PET_EMPTY) user().addStatus(STATUS_ID::PET_TOTAL, score);
    if (hub().SelectMode == MODE_ID::TEAM)
        addTeamTotals();
    else
        addTotals();
    user().conditionDictionary.add(CHAR_CONDITION::CONDITION_SPECIAL, 1);
    GameCenter::CheckAchievement();
    updateMapRizudoCount();
    hub().selectRandomCharID.reset();
    if (hub().isSelectRandomCharacter) hub().selectRandomCharID = hub().SelectCharacter;
    countRandomPlay();
    learnPets();
    learnPlays();
    runHooks(Moment::RunCounted);
    hub().updateCharacterTitleCondition();
    user().iconDictionary.set(ICON_ID::IS_UPLOAD_SCORE, true);
    if (hub().SelectMode == MODE_ID::NORMAL && score > 99 &&
        !user().getOnOff(ONOFF_ID::IS_NEW_CUSTOM_CHARACTER)) {
        user().setIsNewCharacter(CHAR_ID::CHAR_CUSTOM, true, false);
        user().updateOnOff(ONOFF_ID::IS_NEW_CUSTOM_CHARACTER, true, false);
    }
    hub().checkConversionEventTotalScore(user().TotalScore);
    user().addIntegerCount(INTEGER_ID::GET_COIN, hub().gameScore.coin, false);
    user().addIntegerCount(INTEGER_ID::GET_GEM, hub().gameScore.gem, false);

    using enum SAVE_DATA;
    user().store({COIN_COUNT, GEM_COUNT, CRYSTAL_COUNT, BONUS_ITEM, MISSION_WEEKLY_ITEM_COUNT, DRAGON_EGG,
                  EVENT_ITEM_COUNT, STATUS},
                 true);
}

// Runs of special modes count for the totals, not for records. The tutorial counts for nothing.
void ResultPopupManager::learnSpecialRun()
{
    const bool isTutorial = hub().SelectMode == MODE_ID::TUTORIAL;
    if (!isTutorial) {
        user().updateDailyMissionCount(hub().SelectCharacter, hub().StaircaseCount, false);
        user().updateMissionCount(hub().SelectCharacter, hub().SelectMode, hub().StaircaseCount, false);
        addTotals();
        user().addIntegerCount(INTEGER_ID::PASS_TOTAL_SCORE, hub().Score, false);
        hub().checkConversionEventTotalScore(user().TotalScore);
    }
    countRandomPlay();
    if (hub().SelectMode != MODE_ID::PETAWAKEN_MODE) learnPets();
    if (!isTutorial) {
        hub().gameScore.score = hub().Score;
        runHooks(Moment::RunCounted);
        hub().updateCharacterTitleCondition();
    }
    user().store({SAVE_DATA::COIN_COUNT, SAVE_DATA::GEM_COUNT, SAVE_DATA::CRYSTAL_COUNT}, true);
    changeRandomSelection();
}
