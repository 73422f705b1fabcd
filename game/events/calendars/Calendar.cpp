/*
 * Decides when the summer and winter check-ins have a gift to give, and gives it. Two constant
 * tables hold the gifts in order, and each Calendar ties one of them to numbers in the player's
 * profile: the count taken, the day of the last claim and the opened mark. The count is also the
 * index of the next gift, so claim() reads the table only after isDue() has ruled out a finished
 * calendar.
 */
#include "game/events/calendars/Calendar.h"

#include "game/core/GameData.h"
#include "game/profile/UserData.h"

namespace calendars {
namespace {

// Shared by all three summer weeks. The seventh entry of each week has to be a skin or a
// character, since the summer popup draws it on the beach.
constexpr Reward gems = Reward::gems(300), crystals = Reward::crystals(100),
                 points = Reward::customPoints(200);

// clang-format off
constexpr Reward summerRewards[] = {
    Reward::pet(PET_ID::PET_BELUGA), gems, Reward::stairs(RIZUDO_ID::SURFBOARD), crystals,
    Reward::emoticon(EMOTICON_ID::huladance), points, Reward::skin(CHAR_ID::CHAR_BALLERINA, 6),

    Reward::pet(PET_ID::PET_GOAT), gems, Reward::stairs(RIZUDO_ID::BEER), crystals,
    Reward::emoticon(EMOTICON_ID::teenidoljuice), points, Reward::character(CHAR_ID::CHAR_POLTERGEIST),

    Reward::pet(PET_ID::PET_SQUID), gems, Reward::stairs(RIZUDO_ID::SNORKELING), crystals,
    Reward::emoticon(EMOTICON_ID::sheriffwatergun), points, Reward::skin(CHAR_ID::CHAR_RAPPER, 7)};

constexpr Reward part(CUSTOM_HAIR_ID id) { return Reward::customPart(CUSTOM_ID::hair, id); }
constexpr Reward part(CUSTOM_TOP_ID id) { return Reward::customPart(CUSTOM_ID::top, id); }
constexpr Reward part(CUSTOM_SHOES_ID id) { return Reward::customPart(CUSTOM_ID::shoes, id); }
constexpr Reward part(CUSTOM_PANTS_ID id) { return Reward::customPart(CUSTOM_ID::pants, id); }

constexpr Reward winterRewards[] = {
    part(CUSTOM_HAIR_ID::snowboard), part(CUSTOM_TOP_ID::snowboard), part(CUSTOM_SHOES_ID::snowboard), part(CUSTOM_PANTS_ID::snowboard),
    part(CUSTOM_HAIR_ID::santaelf), part(CUSTOM_TOP_ID::santaelf), part(CUSTOM_SHOES_ID::santaelf), part(CUSTOM_PANTS_ID::santaelf),
    part(CUSTOM_HAIR_ID::eskimo), part(CUSTOM_TOP_ID::eskimo), part(CUSTOM_SHOES_ID::eskimo), part(CUSTOM_PANTS_ID::eskimo),
    part(CUSTOM_HAIR_ID::giftbox), part(CUSTOM_TOP_ID::giftbox)};
// clang-format on

}

constexpr Calendar summer{.rewards = summerRewards,
                          .taken = EVENT_BYTE_ID::EVENT_SUMMER2022_ATTEND_REWARD_COUNT,
                          .lastDay = EVENT_ID::EVENT_SUMMER2022_ATTEND_DATE,
                          .wasOpened = ONOFF_ID::IS_NEW_SUMMERATTEND2022,
                          .acceptsEarlierDay = true};

constexpr Calendar winter{.rewards = winterRewards,
                          .taken = EVENT_BYTE_ID::EVENT_WINTER_ATTEND2022_REWARD_COUNT,
                          .lastDay = EVENT_ID::EVENT_WINTER_ATTEND2022_UPDATE_DATE,
                          .wasOpened = ONOFF_ID::IS_NEW_EVENT_WINTER_ATTEND2022};

bool Calendar::isDue() const
{
    const int today = hub().nowServerDay;
    if (today == 0 || isComplete()) return false;
    // With 100 saved and a server day of 99, summer is due and winter isn't.
    return acceptsEarlierDay ? today != lastDay.get() : today > lastDay.get();
}

int Calendar::page() const
{
    // Held at the last reward, so a full summer count of 21 gives 20 / 7, which is page 2, and not
    // a page past the end.
    return std::min(taken.get(), static_cast<int>(rewards.size()) - 1) / daysInAPage;
}

bool Calendar::claim(Callback<> closed) const
{
    if (!isDue()) return false;
    // Read before the count goes up, or the player would get the next day's gift and the last
    // claim would read past the end.
    const Reward reward = rewards[static_cast<std::size_t>(taken.get())];
    taken.add(1);
    lastDay.set(hub().nowServerDay);
    showRewardPanel(reward, std::move(closed));
    return true;
}

void Calendar::markOpened() const
{
    // Only the first opening has to write the save.
    if (wasOpened.get()) return;
    wasOpened.set(true);
    flushSave();
}

}
