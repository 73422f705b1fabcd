#pragma once
#include "game/core/records/run.h"
#include "game/modes/adventure/rules/records.h"

namespace adventure {

// What an adventure gathers, in the order of its counters.
struct Gathering
{
    EVENT_ON_TYPE kind;
    std::string_view key; // of its icon
    int AdventureStageInfo::*total;
    int ResultItem::*gain;
    Words name;
};

constexpr Gathering gatherings[] = {
    {EVENT_ON_TYPE::EXP,
     "exp",
     &AdventureStageInfo::adventureEXP,
     &ResultItem::adventureEXP,
     {"경험치 = ", " Experience points = "}},
    {EVENT_ON_TYPE::DIAMOND,
     "diamond",
     &AdventureStageInfo::adventureDiamond,
     &ResultItem::adventureDiamond,
     {"다이아몬드 = ", "Diamonds = "}},
    {EVENT_ON_TYPE::COIN,
     "coin",
     &AdventureStageInfo::adventureCoin,
     &ResultItem::adventureCoin,
     {"코인 = ", "Coins = "}},
    {EVENT_ON_TYPE::GEM,
     "gem",
     &AdventureStageInfo::adventureGem,
     &ResultItem::adventureGem,
     {"젬 = ", "Gems = "}},
};

inline std::string lineIcon(std::string_view key)
{
    return std::string("ui_adventure_event_reward_icon_").append(key);
}

// What an effect is called; for some kinds that depends on what the next stage holds.
const char* effectLine(const eventEffectInfo& info, const AdventureStageInfo& stage);

}
