#pragma once
#include <array>
#include <cstdint>
#include <string_view>

// Prices, thresholds, limits and event days. They are reached as members of the hub, but a file that needs
// nothing else of it includes this one.
struct HubConstants
{
    static constexpr std::string_view VERSION = "v1.2.45";

    // Modes
    static constexpr int MODE_HARD_UNLOCK_COUNT = 400; // best score
    static constexpr int DRAGON_UNLOCK_CHARACTER = 50; // owned characters
    static constexpr int TEAM_UNLOCK_CHARACTER = 20;
    static constexpr int GACHA_UNLOCK_CHARACTER = 70;
    static constexpr int MODE_UNLOCK_COUNT = 5000, MAP_UNLOCK_COUNT = 6000; // stairs in all
    static constexpr int RELAY_MAX_COUNT = 40;      // lead at which a relay rival gets away, in stairs
    static constexpr int RELAY_ENEMY_DISTANCE = 15; // where the next rival starts
    static constexpr int MAX_HARDMODE_UPGRADE = 16;
    static constexpr int EVENT_MODE_COMPLETE = 100;
    static constexpr int DUNGEON_MAX_LIFE = 10;
    static constexpr int DUNGEON_LIFE_CHARGE_PRICE = 50;
    static constexpr int PVP_COIN = 500; // stake of a coin race

    // Coin price of each upgrade of the hard mode.
    static constexpr std::array upgradePriceList{
        500,   1000,  1500,  2000,  2500,  3000,  4000,  5000,  6000,  7000,  8000,  9500, 11000,
        12500, 14000, 15500, 16000, 18000, 20000, 22000, 24000, 27000, 30000, 33000, 36000};
    static constexpr int upgradePrice(int level)
    {
        return level >= 0 && level < static_cast<int>(upgradePriceList.size()) ? upgradePriceList[level] : -1;
    }
    // The hard mode's gauge by upgrade level.
    static constexpr std::array abillityList{1.0f, 1.2f, 1.4f, 1.6f, 1.8f, 2.0f, 2.2f, 2.4f,
                                             2.6f, 2.8f, 3.0f, 3.2f, 3.4f, 3.6f, 3.8f, 4.0f};
    // Experience that a team member needs to leave each level.
    static constexpr std::array teamModeExpList{600,  800,  1200, 1800, 2600, 3600,
                                                4800, 6200, 7800, 9600, 10000};

    // Elevators: stairs climbed and the best score that they need.
    static constexpr int ELEVATOR_MAX_COUNT = 250, ELEVATOR_MIN_CONDITION = 400;
    static constexpr int ELEVATOR_HIGH_MAX_COUNT = 400, ELEVATOR_HIGH_MIN_CONDITION = 500;
    static constexpr int ELEVATOR_VERYHIGH_MAX_COUNT = 700, ELEVATOR_VERYHIGH_MIN_CONDITION = 1000;

    // Revive and adverts
    static constexpr int REVIVE_GEM = 50;
    static constexpr int REVIVE_COIN = 1000;
    static constexpr bool IS_USE_REWARDED_MEDIATION = true;
    static constexpr float FIRST_MIN_ADS_TIME = 30; // seconds before the first interstitial advert
    static constexpr float MIN_ADS_TIME = 50;       // and between two
    static constexpr int FIRST_ADS_COUNT = 5;       // runs before the first
    static constexpr int DEFAULT_ADS_COUNT = 5;     // and between two
    static constexpr int GEM_SHOP_VIDEO_MAX_TIME = 180;

    // Missions, rewards and buffs
    static constexpr int WEEKLY_MISSION_MAX = 1;
    static constexpr int UNLOCK_CHARMISSION_SCORE = 300;
    static constexpr int MAX_ATTEND_SET = 13;
    static constexpr int REWARD_SLOT_MAX_COUNT = 10;
    static constexpr int TITLE_BUFF_TIME = 1800;      // seconds
    static constexpr int CUSTOM_BOX_GIFT_DAY = 14;    // gifts of a beginner's first two weeks
    static constexpr int PET_CUSTOM_BOX_COUNT = 5000; // stairs with the custom pet for one of its parts
    static constexpr int EVENT_SUMMERVACATION_MAX_WEEK = 4;
    static constexpr std::uint8_t CUSTOM_EMPTY = 255; // a part slot that holds none

    // Amounts of the gem and coin products
    static constexpr int MAX_PACKAGE_COUNT = 3; // of a kind that can be bought
    static constexpr int SHOP_GEM_1 = 420, SHOP_GEM_2 = 1000, SHOP_GEM_3 = 2100, SHOP_GEM_4 = 4000,
                         SHOP_GEM_5 = 10000;
    static constexpr int ITEM_COIN_1 = 1000, ITEM_COIN_2 = 5000, ITEM_COIN_3 = 10000;
    static constexpr int ITEM_COIN_BONUS_1 = 0, ITEM_COIN_BONUS_2 = 20, ITEM_COIN_BONUS_3 = 40; // percent

    // Keys of the character titles
    static constexpr std::string_view CHAR_TITLE_NORMAL1 = "n1", CHAR_TITLE_NORMAL2 = "n2",
                                      CHAR_TITLE_NORMAL3 = "n3", CHAR_TITLE_NORMAL4 = "n4",
                                      CHAR_TITLE_NORMAL5 = "n5";
    static constexpr std::string_view CHAR_TITLE_SPECIAL1 = "s1", CHAR_TITLE_SPECIAL2 = "s2",
                                      CHAR_TITLE_SPECIAL3 = "s3", CHAR_TITLE_SPECIAL4 = "s4";
    static constexpr std::string_view CHAR_TITLE_HIDDEN1 = "h1", CHAR_TITLE_HIDDEN2 = "h2",
                                      CHAR_TITLE_HIDDEN3 = "h3", CHAR_TITLE_HIDDEN4 = "h4";

    // Where episodes and the rewards of events end
    static constexpr int MAX_EVENT_ISLAND_SHELTER_LEVEL = 6;
    static constexpr int MAX_DANCINGKING_LEVEL = 15;
    static constexpr int EVENT_FIGHT_MAX_ROUND = 10;
    static constexpr int EVENT_GHOSTHOUSE_MAX_LEVEL = 11;
    static constexpr int EVENT_CHUSEOK2020_MAX_GEM_COUNT = 40, EVENT_CHUSEOK2020_MAX_CRYSTAL_COUNT = 20,
                         EVENT_CHUSEOK2020_MAX_CUSTOMPOINT_COUNT = 20;
    static constexpr int EVENT_CHILDREN2020_MAX_REWARD = 8;
    static constexpr int EVENT_CHUSEOK2021_REWARD_MAX_LEVEL = 5;
    static constexpr int EVENT_CHRISTMAS2021_MAX_REWARD = 9;
    static constexpr int EVENT_NEWYEAR2022_MAX_REWARD = 6;
    static constexpr int COIN_REWARD_AMOUNT = 20, GEM_REWARD_AMOUNT = 10; // of the vacation's exchange

    // Day numbers on which events end
    static constexpr int EVENT_SUMMER2020_COMPLETE_DAY = 1725;
    static constexpr int EVENT_SUMMER2020_COMPLETE_REWARD_DAY = 21; // rewards taken, not a date
    static constexpr int EVENT_CHUSEOK2020_COMPLETE_DAY = 1760;
    static constexpr int EVENT_CHRISTMAS2020_COMPLETE_DAY = 1843;
    static constexpr int EVENT_NEWYEAR2021_COMPLETE_DAY = 1892;
    static constexpr int EVENT_NEWSCHOOL2021_COMPLETE_DAY = 1941;
    static constexpr int EVENT_CHILDREN2021_COMPLETE_DAY = 1997;
    static constexpr int EVENT_SUMMER2021_COMPLETE_DAY = 2083;
    static constexpr int EVENT_CHUSEOK2021_COMPLETE_DAY = 2116;
    static constexpr int EVENT_CHRISTMAS2021_COMPLETE_DAY = 2206;
    static constexpr int EVENT_NEWYEAR2022_COMPLETE_DAY = 2241;
    static constexpr int EVENT_CHUSEOK2022_COMPLETE_DAY = 2493;
    static constexpr int EVENT_HALLOWEEN2022_COMPLETE_DAY = 2521;
    static constexpr int EVENT_CHUSEOK2023_COMPLETE_DAY = 2859;
    static constexpr int EVENT_HALLOWEEN2023_COMPLETE_DAY = 2892;
};
