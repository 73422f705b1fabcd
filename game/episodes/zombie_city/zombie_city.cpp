#include "game/core/GameData.h"
#include "game/episodes/zombie_city/EventZombieManager.h"
#include "game/episodes/zombie_city/art.h"
#include "game/episodes/zombie_city/opening.h"
#include "game/episodes/zombie_city/rules.h"
#include "game/episodes/zombie_city/zombie_run.h"
#include "game/kit/feature.h"

// All that the episode adds to the game.
namespace zombie_city {
namespace {

using Room = EVENT_ZOMBIE_ROOM_ID;

constexpr auto openHub = openBy<&EventZombieManager::initEventZombie>;
void previewRunOfRoom() { previewEpisodeRun(EPISODE_ID::ZOMBIE, costumeOf(hub().eventZombieRoomID)); }

template <int repairs, Room room = Room::MAIN> void sampleShelter()
{
    openAllEpisodes();
    hub().eventZombieRoomID = room;
    repairLevel.set(repairs);
    for (const Currency& material : {wood, food, pills}) material.set(240);
    if (repairs > 6) grantReward(pigeon);
    if (repairs > 9) grantReward(nurse.reward);
}

void sampleBoy()
{
    sampleShelter<8, Room::LEFT>();
    nurse.level.set(2);
    nurse.exp.set(200);
    boy.level.set(1);
    boy.exp.set(37);
    food.set(66);
}

void sampleComplete()
{
    sampleShelter<10>();
    grantRewards({Reward::skin(CHAR_ID::CHAR_SALESMAN, 7), bodybuilder.reward, dog.reward});
}

void sampleResult()
{
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::ZOMBIECITY);
    hub().limitedItemCount = 17;
}

constexpr TemplateRow templates[] = {
    {.name = "zombie-city",
     .path = "EventZombie/EventZombiePrefab",
     .open = openHub,
     .sample = sampleShelter<0>},
    {.name = "zombie-city-pigeon", .open = openHub, .sample = sampleShelter<6>},
    {.name = "zombie-city-radio", .open = openHub, .sample = sampleShelter<8>},
    {.name = "zombie-city-left", .open = openHub, .sample = sampleShelter<7, Room::LEFT>},
    {.name = "zombie-city-boy", .open = openHub, .sample = sampleBoy},
    {.name = "zombie-city-right", .open = openHub, .sample = sampleShelter<10, Room::RIGHT>},
    {.name = "zombie-city-complete", .open = openHub, .sample = sampleComplete},
    {.name = "zombie-city-opening",
     .open = [](Object& object, const Opening&) { showCutScene(object, opening, {}); },
     .staysOnBack = true},
    {.name = "zombie-city-run",
     .preview = previewRunOfRoom,
     .sample = sampleShelter<7, Room::LEFT>,
     .staysOnBack = true},
    {.name = "zombie-city-result",
     .path = "EventZombie/EventZombieResultUIPrefab",
     .open = openBy<&EventZombieResultUIManager::initZombieResultUI>,
     .sample = sampleResult},
};

constexpr RunRules runs[] = {
    episodeRun(EPISODE_ID::ZOMBIE,
               {.items = stairItems, .hud = makeHud<EventZombieGameUIManager>, .counter = Counter::Items})};

constexpr DailyCounterRow daily[] = {
    {EPISODE_DATA_ID::ZOMBIE_UPDATE_DATE, EPISODE_BYTE_DATA_ID::ZOMBIE_CHALLENGE_COUNT}};

}

extern constinit const Feature record{.name = "zombie_city",
                                      .templates = templates,
                                      .runs = runs,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
