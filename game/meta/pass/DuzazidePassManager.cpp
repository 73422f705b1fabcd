#include "game/meta/pass/DuzazidePassManager.h"

#include "game/kit/claims.h"
#include "game/platform/json/JsonFields.h"
#include "game/profile/UserData.h"
#include "game/profile/save_format.h"

namespace pass {
namespace {

constexpr EVENT_STRING_ID recordsKey = EVENT_STRING_ID::DUZAZIDEPASS_MISSON;

// These repeat along the track.
constexpr Reward rewardTypes[] = {Reward::videoPasses(2), Reward::gems(100), Reward::crystals(50),
                                  Reward::customPoints(50)};

constexpr Reward passrewardTypes[max_reward] = {
    Reward::skin(CHAR_ID::CHAR_SALESMAN, 14),
    Reward::videoPasses(10),
    Reward::gems(1000),
    Reward::videoPasses(10),
    Reward::crystals(300),
    Reward::videoPasses(10),
    Reward::customPoints(300),
    Reward::customTickets(10),
    Reward::gems(1000),
    Reward::videoPasses(10),
    Reward::crystals(300),
    Reward::videoPasses(10),
    Reward::customPoints(300),
    Reward::videoPasses(10),
    Reward::crystals(1000),
};

std::string recordText(int step, bool isGetReward, bool isGetPassReward)
{
    const auto flag = [](bool value) { return value ? "true" : "false"; };
    return "{\"step\":" + std::to_string(step) + ",\"isgetreward\":" + flag(isGetReward) +
           ",\"isgetpassreward\":" + flag(isGetPassReward) + "}";
}

}

const Reward& rewardOf(int step, BUTTON_TYPE side)
{
    return side == BUTTON_TYPE::PASS ? passrewardTypes[step] : rewardTypes[step % std::ssize(rewardTypes)];
}

int rewardStep() { return std::clamp(passTotal.get() / step_total, 0, max_reward - 1); }

// A record that is damaged costs only itself.
void DuzazidePassManager::loadData()
{
    std::vector<std::string> texts;
    decodeCollection(user().getEventStringData(recordsKey), texts);
    texts.resize(max_reward);

    bool isWhole = true;
    for (int step = 0; step < max_reward; ++step) {
        const JsonFields fields(texts[step]);
        const auto free = fields.flag("isgetreward"), bought = fields.flag("isgetpassreward");
        const bool isSound = fields.integer("step") == step && free.has_value() && bought.has_value();
        records[step] = isSound ? DuzazidePassMissionData{*free, *bought} : DuzazidePassMissionData{};
        isWhole = isWhole && isSound;
    }
    if (isWhole) return;
    store();
    flushSave();
}

void DuzazidePassManager::store() const
{
    std::vector<std::string> texts;
    for (int step = 0; step < max_reward; ++step)
        texts.push_back(recordText(step, records[step].isGetReward, records[step].isGetPassReward));
    user().setEventStringData(recordsKey, encodeCollection(texts));
}

bool DuzazidePassManager::isCollected(int step, BUTTON_TYPE side) const
{
    return side == BUTTON_TYPE::PASS ? records[step].isGetPassReward : records[step].isGetReward;
}

bool DuzazidePassManager::isWaiting(int step, BUTTON_TYPE side) const
{
    return step <= rewardStep() && !isCollected(step, side) && (side == BUTTON_TYPE::FREE || isBought.get());
}

int DuzazidePassManager::firstWaitingStep() const
{
    int step = 0;
    while (step < max_reward && !isWaiting(step, BUTTON_TYPE::FREE) && !isWaiting(step, BUTTON_TYPE::PASS))
        ++step;
    return step;
}

bool DuzazidePassManager::collect(int step, BUTTON_TYPE side)
{
    loadData();
    const auto mark = [&] {
        (side == BUTTON_TYPE::PASS ? records[step].isGetPassReward : records[step].isGetReward) = true;
        store();
    };
    return claim(isWaiting(step, side), mark, {rewardOf(step, side)});
}

}
