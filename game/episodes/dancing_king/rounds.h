#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"
#include "game/screens/episodes/episodes.h"

#include <array>
#include <optional>

// The fifteen rounds of the contest: what each needs, whom it pleases and what it wins.
namespace dancing_king {

constexpr EpisodeCostume costume{CHAR_ID::CHAR_SALESMAN, 6};
constexpr ProfileNumber roundLevel = EPISODE_BYTE_DATA_ID::DANCINGKING_ROUND_LEVEL; // rounds judged
constexpr Currency danceItems{EPISODE_DATA_ID::DANCINGKING_ITEM_COUNT, "bg_dance_gauge_icon_small"};

// What can be changed about the hub's stage. Of lights and effects, 0 is none.
enum class DANCINGKING_SETTING_TYPE { STAGE, LIGHT, EFFECT };
struct Setting
{
    DANCINGKING_SETTING_TYPE type{};
    int id = 0;

    bool isUnlocked() const;
    std::string icon() const;
};
ProfileNumber selection(DANCINGKING_SETTING_TYPE type);

constexpr int judgeCount = 3;
using DancingkingStatus = std::array<int, judgeCount>; // rap, dance, sing
constexpr int DANCINGKING_STATUS_MAX = 9;

struct Judge
{
    std::string_view name; // in those of the pictures
    const char *korean, *english;
    MONEY_TYPE money;
    VIRTUAL_CURRENCY_NAME reportedAs;
    int pays[DANCINGKING_STATUS_MAX]; // by the number of earlier rounds that pleased this judge

    std::string clip(std::string_view mood) const;
};
extern const Judge judges[judgeCount];

struct Round
{
    int itemsNeeded;
    DancingkingStatus pleases;
    std::optional<Setting> setting; // it wins this,
    std::optional<Reward> reward;   // or this
};
const Round& roundAt(int level);                   // the last one for a finished contest
DancingkingStatus getDancingkingStatus(int level); // how many of the rounds below it pleased each judge

bool isContestOver();
bool canBeJudged();

// Spends the items, pays, advances the round and grants its reward in one write. Answers what each judge has
// paid, 0 where not pleased; nothing when the round can't be judged yet.
std::optional<DancingkingStatus> judgeRound();

}
