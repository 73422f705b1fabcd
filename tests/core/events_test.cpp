#include "tests/support/hub_fixture.h"

class Events : public HubTest
{};

TEST_F(Events, DatedEventsEndOnTheirDay)
{
    const struct
    {
        bool (GameData::*isOver)() const;
        int year;
        unsigned month, day; // the first day on which it is over
    } events[] = {{&GameData::getIsCompleteEventSummer2020, 2020, 9, 21},
                  {&GameData::getIsCompleteEventChuseok2020, 2020, 10, 26},
                  {&GameData::getIsCompleteEventChristmas2020, 2021, 1, 18},
                  {&GameData::getIsCompleteEventNewyear2021, 2021, 3, 8},
                  {&GameData::getIsCompleteEventNewschool2021, 2021, 4, 26},
                  {&GameData::getIsCompleteEventChildren2021, 2021, 6, 21},
                  {&GameData::getIsCompleteEventSummer2021, 2021, 9, 15},
                  {&GameData::getIsCompleteEventChristmas2021, 2022, 1, 16},
                  {&GameData::getIsCompleteEventNewyear2022, 2022, 2, 21},
                  {&GameData::getIsCompleteEventHalloween2022, 2022, 11, 27}};
    for (const auto& event : events) {
        setDate(event.year, event.month, event.day, 0);
        EXPECT_TRUE((hub().*event.isOver)()) << event.year << '-' << event.month;
        clock->advance(-1);
        EXPECT_FALSE((hub().*event.isOver)()) << event.year << '-' << event.month;
    }
}

TEST_F(Events, TheChuseokExchangeIsOverOnceEverythingIsBought)
{
    setDate(2020, 10, 1);
    using enum EVENT_BYTE_ID;
    user().setEventByteData(EVENT_CHUSEOK2020_BUY_GEM_COUNT, 39);
    EXPECT_FALSE(hub().getIsCompleteReward(EVENT_CHUSEOK2020_PIG_REWARD_TYPE::gem, 0));
    user().setEventByteData(EVENT_CHUSEOK2020_BUY_GEM_COUNT, 40);
    EXPECT_TRUE(hub().getIsCompleteReward(EVENT_CHUSEOK2020_PIG_REWARD_TYPE::gem, 0));
    user().setEventByteData(EVENT_CHUSEOK2020_BUY_CRYSTAL_COUNT, 20);
    user().setEventByteData(EVENT_CHUSEOK2020_BUY_CUSTOMPOINT_COUNT, 20);

    using enum EVENT_CHUSEOK2020_PIG_REWARD_TYPE;
    for (const auto& reward : hub().getChuseok2020RewardList()) {
        EXPECT_FALSE(hub().getIsCompleteEventChuseok2020());
        const auto part = static_cast<std::uint8_t>(reward.condition);
        if (reward.rewardType == pet) user().petDictionary[PET_ID::PET_MOON] = "1/0";
        if (reward.rewardType == customhair) user().addUnlockCustomCharacter(CUSTOM_ID::hair, part, false);
        if (reward.rewardType == customtop) user().addUnlockCustomCharacter(CUSTOM_ID::top, part, false);
        if (reward.rewardType == customshoes) user().addUnlockCustomCharacter(CUSTOM_ID::shoes, part, false);
        if (reward.rewardType == customwing) user().addUnlockCustomCharacter(CUSTOM_ID::wing, part, false);
        if (reward.rewardType == customface) user().addUnlockCustomCharacter(CUSTOM_ID::face, part, false);
    }
    EXPECT_TRUE(hub().getIsCompleteEventChuseok2020());
}

TEST_F(Events, EpisodesReportTheStepThatTheyHaveReached)
{
    const auto tower = [&](int floor) {
        user().setEpisodeData(EPISODE_DATA_ID::DRAGONTOWER_FLOOR, floor);
        const auto step = hub().getEpisodeDragontowerAchievement();
        return step ? number(*step) : 0;
    };
    for (const auto& [floor, step] : {std::pair(49, 0), {50, 1}, {99, 1}, {1049, 20}, {1050, 0}})
        EXPECT_EQ(tower(floor), step) << floor;

    const auto fight = [&](std::uint8_t level) {
        user().setEpisodeByteData(EPISODE_BYTE_DATA_ID::FIGHT_ENEMY_LEVEL, level);
        const auto step = hub().getEpisodeFightAchievement();
        return step ? enumName(*step) : "";
    };
    EXPECT_EQ(fight(0), "");
    EXPECT_EQ(fight(8), "achievement_80");
    EXPECT_EQ(fight(9), "achievement_100");
    EXPECT_EQ(fight(10), "");
}

TEST_F(Events, EachItemOfASetIsRememberedApart)
{
    using enum DRAGONTOWER_WEAPON_ID;
    hub().setIsOnWeapon(KNIGHT, true, false);
    hub().setIsOnWeapon(THIEF, true, false);
    EXPECT_EQ(user().getEpisodeData(EPISODE_DATA_ID::DRAGONTOWER_WEAPON), 5);
    hub().setIsOnWeapon(KNIGHT, false, false);
    EXPECT_TRUE(hub().getIsOnWeapon(THIEF));
    EXPECT_FALSE(hub().getIsOnWeapon(KNIGHT));
    EXPECT_FALSE(hub().getIsOnWeapon(HEALER));
}

TEST_F(Events, BonusesOfTheDancingKingStayInTheirRange)
{
    for (const auto& [level, base] : {std::pair(9, 500), {12, 600}}) {
        user().setEpisodeByteData(EPISODE_BYTE_DATA_ID::DANCINGKING_BONUS_LEVEL,
                                  static_cast<std::uint8_t>(level));
        for (int draw = 0; draw < 500; ++draw) {
            const int bonus = hub().getDancingkingBonusCount();
            ASSERT_GE(bonus, base);
            ASSERT_LT(bonus, base + 200);
        }
    }
}
