#include "game/modes/dungeons/dungeon.h"

#include "engine/clock.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"

namespace dungeons {
namespace {

constexpr Dungeon allDungeons[] = {{MODE_ID::DUNGEON_SOILEDCITY, MAP_ID::MAP_SOILEDCITY, "zombie"},
                                   {MODE_ID::DUNGEON_HELLCITY, MAP_ID::MAP_HELLCITY, "demon"},
                                   {MODE_ID::DUNGEON_SPACECITY, MAP_ID::MAP_UFOCITY, "ufo"}};

struct Loot
{
    int coins, gems, crystals;
};
constexpr Loot lootByLevel[] = {{200, 20, 10}, {300, 30, 15}, {400, 50, 25}, {500, 70, 40}, {700, 100, 60}};

int weekday() { return World::current().clock().local().dayOfWeek; }

}

const Dungeon& dungeonOf(DUNGEON_ID dungeonID) { return allDungeons[number(dungeonID)]; }

bool isOpenToday(DUNGEON_ID dungeonID)
{
    constexpr int sunday = 0, saturday = 6;
    return weekday() == sunday || weekday() == saturday || weekday() == hub().getDungeonWeek(dungeonID);
}

int mostClearsToday() { return hub().getMaxDungeonCompletion(weekday()); }

bool hasClearsLeft(DUNGEON_ID dungeonID)
{
    return user().getDungeonCompletion(dungeonID) < mostClearsToday();
}

DUNGEON_ID firstShownDungeon()
{
    const DUNGEON_ID todays = hub().getWeekDungeon(weekday());
    return hasClearsLeft(todays) ? todays : DUNGEON_ID::SOILEDCITY;
}

int levelIndex()
{
    return std::clamp(number(hub().dungeonInfo.dungeonLevel), 0, number(DUNGEON_LEVEL::VERYHARD));
}

bool startDungeon(DUNGEON_ID dungeonID)
{
    hub().dungeonInfo.dungeonID = dungeonID;
    return startBorrowedRun({.mode = dungeonOf(dungeonID).mode, .map = dungeonOf(dungeonID).map});
}

void countClear()
{
    DungeonInfo& run = hub().dungeonInfo;
    user().addDungeonCompletion(run.dungeonID, false);
    user().addIntegerCount(INTEGER_ID::DUNGEON_COMPLETION, 1, false);

    const Loot& loot = lootByLevel[levelIndex()];
    run.rewardList = {
        {MONEY_TYPE::GOLD, loot.coins}, {MONEY_TYPE::GEM, loot.gems}, {MONEY_TYPE::CRYSTAL, loot.crystals}};
    std::vector<Reward> rewards;
    for (const GameItemInfo& item : run.rewardList)
        rewards.push_back(Reward::money(item.moneyType, item.price));
    grantRewards(rewards);
}

void spendLife()
{
    lives.add(-1);
    flushSave();
}

void layoutBanner(const Layout& ui, DUNGEON_ID dungeonID, bool isBeaten)
{
    constexpr LabelLook name{.size = 40, .color = rgb(0xffe36b), .outline = Type::ink, .outlineWidth = 5};
    const std::string pictures = "ui_dungeon_" + std::string(dungeonOf(dungeonID).boss);
    ui.sprite(pictures + "_bg", {});
    clipSprite(ui, pictures + (isBeaten ? "_beaten" : "_boss"), {0, 12});
    ui.label(LanguageMgr::Instance()->getDungeonName(dungeonID), {0, -120}, within(name, {540, 54}));
}

}
