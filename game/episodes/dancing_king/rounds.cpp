/*
 * Keeps the rules of the contest: tables of rounds and judges, and the functions that read
 * progress from them and move it on. Progress is one saved number, the count of rounds judged,
 * which is also the index of the round being played. How often each judge was pleased is recounted
 * from it, not stored, so editing the rounds changes the pay of contests already under way.
 * judgeRound is where a round is paid and passed.
 */
#include "game/episodes/dancing_king/rounds.h"

#include "game/core/GameData.h"
#include "game/profile/UserData.h"

namespace dancing_king {
namespace {

using enum DANCINGKING_SETTING_TYPE;

// Each column of ones adds up to nine, the length of `pays`: the ninth pleasing round reads index
// 8, and a tenth would read past the end. The last row must win a reward, because isContestOver
// dereferences it.
constexpr Round rounds[] = {
    {100, {0, 0, 0}, Setting{LIGHT, 1}, {}},
    {110, {1, 0, 0}, {}, Reward{MYSTERY_ITEM_TYPE::EMOTICON_TICKET}},
    {120, {0, 0, 1}, Setting{EFFECT, 1}, {}},
    {130, {0, 1, 0}, {}, Reward::skin(CHAR_ID::CHAR_MISCHIEVOUSBOY, 4)},
    {140, {1, 1, 0}, Setting{STAGE, 1}, {}},
    {150, {0, 1, 1}, {}, Reward{MYSTERY_ITEM_TYPE::RIZUDO_TICKET}},
    {170, {1, 0, 1}, Setting{LIGHT, 2}, {}},
    {190, {1, 1, 0}, {}, Reward::skin(CHAR_ID::CHAR_SALESWOMAN, 3)},
    {210, {0, 1, 1}, Setting{EFFECT, 2}, {}},
    {230, {1, 0, 1}, {}, Reward{MYSTERY_ITEM_TYPE::SKIN_TICKET}},
    {260, {0, 1, 1}, Setting{LIGHT, 3}, {}},
    {290, {1, 0, 1}, {}, Reward::pet(PET_ID::PET_DJCAT)},
    {320, {1, 1, 0}, Setting{EFFECT, 3}, {}},
    {350, {1, 1, 1}, Setting{STAGE, 2}, {}},
    {400, {1, 1, 1}, {}, Reward::skin(*costume.character, costume.skinIndex)},
};
// Indices are bounded by this constant, not by the table's size, so the two have to agree.
static_assert(std::size(rounds) == GameData::MAX_DANCINGKING_LEVEL);

void payJudge(const Judge& judge, int amount)
{
    ProfileNumber(judge.money).add(amount);
    AnalyticsEventManager::getInstance()->earnVirtualCurrencyData(
        judge.reportedAs, VIRTUAL_CURRENCY_MENU::episode_dancingking_reward,
        VIRTUAL_CURRENCY_PLACEMENT::episode_dancingking, VIRTUAL_CURRENCY_SOURCE::free, amount);
}

}

// clang-format off
constexpr Judge judges[judgeCount] = {
    {"rapper", "랩", "Rap", MONEY_TYPE::GOLD, VIRTUAL_CURRENCY_NAME::coin, {100, 100, 200, 200, 300, 300, 400, 400, 500}},
    {"maleidol", "댄스", "Dance", MONEY_TYPE::GEM, VIRTUAL_CURRENCY_NAME::gem, {20, 20, 30, 30, 40, 40, 50, 50, 60}},
    {"idol", "노래", "Song", MONEY_TYPE::CRYSTAL, VIRTUAL_CURRENCY_NAME::crystal, {10, 10, 20, 20, 30, 30, 40, 40, 50}},
};
// clang-format on

std::string Judge::clip(std::string_view mood) const
{
    return std::string("bg_dance_judged_").append(name).append("_").append(mood);
}

ProfileNumber selection(DANCINGKING_SETTING_TYPE type)
{
    return type == STAGE   ? EPISODE_BYTE_DATA_ID::DANCINGKING_SETTING_STAGE_SELECT
           : type == LIGHT ? EPISODE_BYTE_DATA_ID::DANCINGKING_SETTING_LIGHT_SELECT
                           : EPISODE_BYTE_DATA_ID::DANCINGKING_SETTING_EFFECT_SELECT;
}

// The first of each kind is there from the start; the others once the round that wins them is judged.
bool Setting::isUnlocked() const
{
    const auto winsIt = [this](const Round& round) {
        return round.setting && round.setting->type == type && round.setting->id == id;
    };
    // Only rows below the level have been won. With three rounds judged, rows 0 to 2 are searched:
    // light 1 and effect 1 are open, stage 1 in row 4 is not.
    const int judged = std::min(roundLevel.get(), GameData::MAX_DANCINGKING_LEVEL);
    return id == 0 || std::any_of(rounds, rounds + judged, winsIt);
}

std::string Setting::icon() const
{
    const std::string kind = type == STAGE ? "stage" : type == LIGHT ? "light" : "effect";
    // Ids count from 0 and the pictures from 1: light 2 has the icon ending in "light3".
    return "ui_dance_setting_icon_" + kind + std::to_string(id + 1);
}

const Round& roundAt(int level) { return rounds[std::clamp(level, 0, GameData::MAX_DANCINGKING_LEVEL - 1)]; }

DancingkingStatus getDancingkingStatus(int level)
{
    // Level 5 adds up rows 0 to 4 and gives {2, 2, 1}; level 0 leaves the zeros.
    DancingkingStatus status{};
    for (int below = 0; below < std::min(level, GameData::MAX_DANCINGKING_LEVEL); ++below)
        for (std::size_t judge = 0; judge < judgeCount; ++judge)
            status[judge] += rounds[below].pleases[judge];
    return status;
}

bool isContestOver()
{
    return hub().getIsCompleteEventDancingking() || isOwned(*std::rbegin(rounds)->reward);
}

// The contest has to be checked first, since roundAt answers the last round again for a finished
// one.
bool canBeJudged() { return !isContestOver() && danceItems.get() >= roundAt(roundLevel.get()).itemsNeeded; }

std::optional<DancingkingStatus> judgeRound()
{
    if (!canBeJudged()) return {};
    const Round& round = roundAt(roundLevel.get());
    // Counted before the level moves on, because it indexes `pays` by earlier rounds. At level 4
    // it is {1, 1, 1} and the round pleases {1, 1, 0}, so `paid` becomes {100, 20, 0}.
    const DancingkingStatus status = getDancingkingStatus(roundLevel.get());
    DancingkingStatus paid{};
    for (std::size_t judge = 0; judge < judgeCount; ++judge) {
        if (!round.pleases[judge]) continue;
        paid[judge] = judges[judge].pays[status[judge]];
        payJudge(judges[judge], paid[judge]);
    }
    roundLevel.add(1);
    danceItems.add(-round.itemsNeeded);
    if (round.setting) selection(round.setting->type).set(round.setting->id);
    // Comes last so that the save takes in the pay, the level, the items and the setting together.
    round.reward ? grantReward(*round.reward) : flushSave();
    return paid;
}

}
