#pragma once
#include "game/core/singleton.h"
#include "game/kit/daily_plays.h"
#include "game/kit/rewards.h"

// Spot the difference, in five difficulties of which each opens the next.
namespace hidden_catch {

constexpr std::string_view menuPath = "EventHiddenCatch/hiddenCatchMenuUIPrefab";
constexpr std::string_view gamePath = "EventHiddenCatch/hiddenCatchUIPrefab";

constexpr int HIDDENCATCH_MAX_PLAY_COUNT = 5;
constexpr float nTimeLimit = 50, timeBonus = 10; // seconds of a round; given back for a difference
constexpr int nLife = 3;                         // for the whole game

constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_HIDDENCATCH2022;
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_HIDDENCATCH_CHALLENGE_COUNT,
                                  .most = HIDDENCATCH_MAX_PLAY_COUNT,
                                  .video = VIDEO_TYPE::hiddencatch_charge};

enum class HIDDEN_CATCH_MODE { none, veryeasy, easy, normal, hard, veryhard };

struct HiddenCatchInfo
{
    HIDDEN_CATCH_MODE mode;
    std::string_view strLevel;
    const char *korean, *english;
    int nRound, nCorretCount;
    ProfileNumber completed;
    Reward firstReward;
};

std::span<const HiddenCatchInfo> difficulties();
const HiddenCatchInfo& infoOf(HIDDEN_CATCH_MODE mode); // not of `none`
bool isUnlocked(HIDDEN_CATCH_MODE mode);
Reward rewardOf(const HiddenCatchInfo& info);              // of the next completion
Reward _getHiddenCatchReward(const HiddenCatchInfo& info); // granted and stored; nothing is shown

// The choice lasts for as long as the game is open.
class EventHiddenCatchManager : public Singleton<EventHiddenCatchManager>
{
public:
    HIDDEN_CATCH_MODE SelectMode = HIDDEN_CATCH_MODE::none;
};

}
