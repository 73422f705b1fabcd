#include "game/results/mode_records.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/clock_text.h"
#include "game/profile/UserData.h"

namespace {

int score() { return hub().StaircaseCount; }

// Where stages are cleared one by one, a cleared one raises the record.
int thiefStage() { return user().ThiefScore + (hub().isCatchThief ? 1 : 0); }
int battleStage() { return user().BattleScore + (hub().isClearStage ? 1 : 0); }
int spurtStage() { return user().SpurtScore + (hub().isClearStage ? 1 : 0); }

int authoredStage()
{
    return std::clamp(number(user().selectedStageLevel) + 1, 1, number(STAGE_MODE_ID::STAGE_MAX));
}

int nothing() { return 0; }

int time() // 0 as long as the goal isn't reached
{
    return hub().timeModeCount < 1 ? static_cast<int>(hub().timeModeStartTime * 100) : 0;
}

template <int from> bool atLeast(int reached) { return reached >= from; }
bool everyFifthStage(int reached) { return reached >= 1 && (reached - 1) % 5 == 0; }
bool inFortyTwoSeconds(int reached) { return reached <= 4200; }

using enum SAVE_DATA;
constexpr ModeRecord records[] = {
    {MODE_ID::NORMAL, &UserData::BestScore, BEST_SCORE, {}, score, false, atLeast<100>},
    {MODE_ID::TIME_ATTACK, &UserData::TimeScore, TIME_SCORE, {}, time, true, inFortyTwoSeconds},
    {MODE_ID::WAVE, &UserData::WaveScore, WAVE_SCORE, {}, score, false, atLeast<100>},
    {MODE_ID::THIEF,
     &UserData::ThiefScore,
     THIEF_SCORE,
     {},
     thiefStage,
     false,
     everyFifthStage,
     [] { return user().ThiefScore; }},
    {MODE_ID::MEGAVOLT, &UserData::VoltScore, VOLT_SCORE, {}, score, false, atLeast<100>},
    {MODE_ID::HARD, &UserData::HardScore, HARD_SCORE, {}, score},
    {MODE_ID::RELAY, &UserData::relayBest, RELAY_BEST, {}, [] { return hub().relayModeCount; }},
    {MODE_ID::BATTLE,
     &UserData::BattleScore,
     BATTLE_SCORE,
     {},
     battleStage,
     false,
     nullptr,
     [] { return user().BattleScore + 1; }},
    // These two know stars and eggs, but no record.
    {MODE_ID::STAGE, &UserData::StageScore, STAGE_SCORE, {}, nothing, false, nullptr, authoredStage},
    {MODE_ID::DRAGON, &UserData::dragonEgg, DRAGON_EGG, {}, nothing},
    {MODE_ID::TORCH, &UserData::TorchScore, TORCH_SCORE, {}, score},
    {MODE_ID::TEAM, &UserData::TeamScore, TEAM_SCORE, {}, score},
    {MODE_ID::GLASS, &UserData::GlassScore, GLASS_SCORE, {}, score, false, atLeast<100>},
    {MODE_ID::SPURT,
     &UserData::SpurtScore,
     SPURT_SCORE,
     {},
     spurtStage,
     false,
     everyFifthStage,
     [] { return user().SpurtScore + 1; }},
    {MODE_ID::TIME_SECOND,
     &UserData::TimeSecondScore,
     {},
     INTEGER_ID::TIME_SECOND_SCORE,
     score,
     false,
     atLeast<50>},
    {MODE_ID::DRIBBLE,
     &UserData::DribbleScore,
     {},
     INTEGER_ID::DRIBBLE_SCORE,
     [] { return hub().dribbleScore; },
     false,
     atLeast<1>},
};
}

const ModeRecord& recordOf(MODE_ID mode)
{
    const auto row = std::ranges::find(records, mode, &ModeRecord::mode);
    return row == std::end(records) ? records[0] : *row;
}

const ModeRecord& currentRecord() { return recordOf(hub().SelectMode); }

bool isNewRecord(const ModeRecord& record)
{
    const int reached = record.reached(), best = user().*record.best;
    return record.isTime ? reached > 0 && (best == 0 || reached < best) : reached > best;
}

void storeRecord(const ModeRecord& record)
{
    const int reached = record.reached();
    user().*record.best = reached;
    if (record.counter)
        user().setIntegerCount(*record.counter, reached, false);
    else
        user().store(record.key);
    if (record.mode != MODE_ID::TEAM) return;
    // Who climbed; later teams don't change it.
    user().teamBestDictionary.clear();
    for (const auto& [slot, charID] : user().teamSlotDictionary) user().teamBestDictionary.set(slot, charID);
}

// A time and a stage count only when they were cleared.
bool hasBoardScore(const ModeRecord& record, bool isCleared)
{
    return record.reached != nothing && (isCleared || !(record.isTime || record.stage));
}

std::string scoreText(const ModeRecord& record, int score)
{
    return record.isTime ? raceTimeText(score) : grouped(score);
}

bool getIsBestScore()
{
    constexpr int newcomer = 10; // runs
    hub().Score = hub().StaircaseCount;
    const ModeRecord& record = currentRecord();
    if (user().PlayCount < newcomer || record.mode != hub().SelectMode || !record.isGreat) return false;

    // Ladders go by the stage that is stored; three modes are measured against the infinite mode's record.
    const bool beatsInfinite = hub().Score > user().BestScore;
    switch (record.mode) {
    case MODE_ID::THIEF:
        return hub().isCatchThief && record.isGreat(user().ThiefScore);
    case MODE_ID::SPURT:
        return beatsInfinite && record.isGreat(user().SpurtScore);
    case MODE_ID::TIME_SECOND:
    case MODE_ID::DRIBBLE:
        return beatsInfinite && record.isGreat(record.reached());
    default:
        return isNewRecord(record) && record.isGreat(record.reached());
    }
}
