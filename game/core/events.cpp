/*
 * Decides for each event whether it is over, by comparing today's day number, the reward counters
 * of the profile and the owned characters and pets with fixed limits. Day limits are on the scale
 * of getNowDay, where day 270 of 2020 is 1730, and can't be compared with getCurrentTime. The
 * Chuseok event of 2020 has a whole list of rewards, which is checked row by row; the others need
 * a line or two. Some events end by day alone, some by rewards alone and some by whichever comes
 * first.
 */
#include "game/core/GameData.h"
#include "game/core/records/modes.h"
#include "game/profile/UserData.h"

// Whether dated events are over: by their day, or because the player has everything they give.

std::vector<EventChuseok2020RewardInfo> GameData::getChuseok2020RewardList() const
{
    using enum EVENT_CHUSEOK2020_PIG_REWARD_TYPE;
    // The second value of a row is the condition handed to getIsCompleteReward: the number of the
    // pet or part. It is 0 for gems, crystals and custom points, which are judged by how often
    // they were bought. A row of a new type needs a case there too, or the list can't be
    // completed.
    return {
        {gem, 0, 50, 20},
        {crystal, 0, 30, 30},
        {custompoint, 0, 30, 50},
        {pet, number(PET_ID::PET_MOON), 0, 200},
        {customhair, number(CUSTOM_HAIR_ID::rabbit), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::rabbit), 0, 100},
        {customhair, number(CUSTOM_HAIR_ID::scholar), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::scholar), 0, 100},
        {customshoes, number(CUSTOM_SHOES_ID::scholar), 0, 50},
        {customhair, number(CUSTOM_HAIR_ID::gisaeng), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::gisaeng), 0, 100},
        {customshoes, number(CUSTOM_SHOES_ID::gisaeng), 0, 50},
        {customhair, number(CUSTOM_HAIR_ID::farmhand), 0, 150},
        {customtop, number(CUSTOM_TOP_ID::farmhand), 0, 100},
        {customshoes, number(CUSTOM_SHOES_ID::straw), 0, 50},
        {customwing, number(CUSTOM_WING_ID::farmhand), 0, 150},
        {customface, number(CUSTOM_FACE_ID::farmhand), 0, 50},
    };
}

// Tells whether one reward is used up. Purchases are compared with their maximum count and ignore
// condition; for a pet or a part, condition says which one has to be owned.
bool GameData::getIsCompleteReward(EVENT_CHUSEOK2020_PIG_REWARD_TYPE rewardType, int condition) const
{
    const auto bought = [](EVENT_BYTE_ID counter) { return user().getEventByteData(counter); };
    const auto hasPart = [&](CUSTOM_ID slot) {
        // Part numbers are narrowed to one byte, so those in the reward list have to stay below
        // 256.
        return user().getIsUnlockCustomCharacter(slot, static_cast<std::uint8_t>(condition));
    };
    using enum EVENT_CHUSEOK2020_PIG_REWARD_TYPE;
    switch (rewardType) {
    case gem:
        return bought(EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_GEM_COUNT) >= EVENT_CHUSEOK2020_MAX_GEM_COUNT;
    case crystal:
        return bought(EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_CRYSTAL_COUNT) >=
               EVENT_CHUSEOK2020_MAX_CRYSTAL_COUNT;
    case custompoint:
        return bought(EVENT_BYTE_ID::EVENT_CHUSEOK2020_BUY_CUSTOMPOINT_COUNT) >=
               EVENT_CHUSEOK2020_MAX_CUSTOMPOINT_COUNT;
    case pet:
        return getIsUnlockPet(static_cast<PET_ID>(condition));
    case customhair:
        return hasPart(CUSTOM_ID::hair);
    case customtop:
        return hasPart(CUSTOM_ID::top);
    case customshoes:
        return hasPart(CUSTOM_ID::shoes);
    case customwing:
        return hasPart(CUSTOM_ID::wing);
    case customface:
        return hasPart(CUSTOM_ID::face);
    }
    // A type without a case counts as not complete, which keeps the whole list incomplete.
    return false;
}

bool GameData::getIsCompleteRewardEventChuseok2020() const
{
    // Stops at the first reward still to be had. The list is built anew on each call.
    return std::ranges::all_of(getChuseok2020RewardList(), [&](const EventChuseok2020RewardInfo& reward) {
        return getIsCompleteReward(reward.rewardType, reward.condition);
    });
}

bool GameData::getIsPassedDateEventChuseok2020() const
{
    // The complete day itself already counts as passed.
    return getNowDay() >= EVENT_CHUSEOK2020_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventChuseok2020() const
{
    // The day is asked first, so once it has passed the rewards needn't be looked through.
    return getIsPassedDateEventChuseok2020() || getIsCompleteRewardEventChuseok2020();
}

bool GameData::getIsCompleteEventSummer2020() const
{
    // The reward day has to go beyond its limit, so a value equal to it leaves the event open. The
    // day limit closes the event on the day itself.
    return user().getEventByteData(EVENT_BYTE_ID::EVENT_SUMMER2020_REWARD_DAY) >
               EVENT_SUMMER2020_COMPLETE_REWARD_DAY ||
           getNowDay() >= EVENT_SUMMER2020_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventChildren2020() const
{
    // No day is checked: this one ends only when the rewards have been taken.
    return user().getEventByteData(EVENT_BYTE_ID::EVENT_CHILDREN2020_REWARD_COUNT) >=
           EVENT_CHILDREN2020_MAX_REWARD;
}

bool GameData::getIsCompleteEventChristmas2020() const
{
    // Ends by day alone, whatever the player has collected.
    return getNowDay() >= EVENT_CHRISTMAS2020_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventNewyear2021() const { return getNowDay() >= EVENT_NEWYEAR2021_COMPLETE_DAY; }

bool GameData::getIsCompleteEventNewschool2021() const
{
    return getNowDay() >= EVENT_NEWSCHOOL2021_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventChildren2021() const
{
    // Owning the character ends the event early for that player.
    return getNowDay() >= EVENT_CHILDREN2021_COMPLETE_DAY ||
           getIsUnlockCharacter(CHAR_ID::CHAR_LIZARDVILLAIN);
}

bool GameData::getIsCompleteEventSummer2021() const { return getNowDay() >= EVENT_SUMMER2021_COMPLETE_DAY; }

bool GameData::getIsCompleteEventChuseok2021() const
{
    // Outside Korean the event counts as over from the start, before any level or day is looked
    // at.
    return !isKorean() ||
           user().getEventByteData(EVENT_BYTE_ID::EVENT_CHUSEOK2021_REWARD_LEVEL) >=
               EVENT_CHUSEOK2021_REWARD_MAX_LEVEL ||
           getNowDay() >= EVENT_CHUSEOK2021_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventChristmas2021() const
{
    // Whichever comes first ends it: the last reward taken or the day reached.
    return user().getEventByteData(EVENT_BYTE_ID::EVENT_CHRISTMAS2021_REWARD_COUNT) >=
               EVENT_CHRISTMAS2021_MAX_REWARD ||
           getNowDay() >= EVENT_CHRISTMAS2021_COMPLETE_DAY;
}

// Unlike the others this one is still open on its last day.
bool GameData::getIsCompleteEventNewyear2022() const
{
    // The reward count can still end the event before or on that last day.
    return user().getEventByteData(EVENT_BYTE_ID::EVENT_NEWYEAR2022_REWARD_COUNT) >=
               EVENT_NEWYEAR2022_MAX_REWARD ||
           getNowDay() > EVENT_NEWYEAR2022_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventHalloween2022() const
{
    return getNowDay() >= EVENT_HALLOWEEN2022_COMPLETE_DAY;
}

bool GameData::getIsCompleteNewyearEvent() const
{
    // Both rewards are needed and no day is checked, so this tells only that nothing is left to
    // win.
    return getIsUnlockCharacter(CHAR_ID::CHAR_JANGGEUM) && getIsUnlockPet(PET_ID::PET_KITE);
}

bool GameData::checkIsAllClearChuseokEvent() const { return getIsUnlockCharacter(CHAR_ID::CHAR_NEWBRIDE); }

bool GameData::isAllSoldOutVacationEvent() const
{
    // All four have to hold: the coin and gem counters at their limits, and the pet and the
    // character owned. One missing reward keeps the event from being sold out.
    return user().getIntegerCount(INTEGER_ID::EVENT_ITEM_COIN) >= COIN_REWARD_AMOUNT &&
           user().getIntegerCount(INTEGER_ID::EVENT_ITEM_GEM) >= GEM_REWARD_AMOUNT &&
           getIsUnlockPet(PET_ID::PET_CATERPILLAR) && getIsUnlockCharacter(CHAR_ID::CHAR_INSECTCOLLECTOR);
}
