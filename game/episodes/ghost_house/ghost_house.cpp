#include "game/core/GameData.h"
#include "game/episodes/ghost_house/EventGhosthouseManager.h"
#include "game/episodes/ghost_house/EventGhosthouseRoomManager.h"
#include "game/episodes/ghost_house/art.h"
#include "game/episodes/ghost_house/chase.h"
#include "game/episodes/ghost_house/opening.h"
#include "game/episodes/ghost_house/rules.h"
#include "game/kit/feature.h"
#include "game/screens/episodes/episode_run.h"

// All that the episode adds to the game.
namespace ghost_house {
namespace {

constexpr auto openRoom = openBy<&EventGhosthouseRoomManager::initEventGhosthouseRoom>;

// From a result the way leads straight back into the room.
void openHub(Object& object, const Opening& with)
{
    if (std::exchange(hub().isActiveGhosthouseRoom, false)) return openRoom(object, with);
    object.add<EventGhosthouseManager>().initEventGhosthouse();
}

template <int gone> void sampleHouse()
{
    openAllEpisodes();
    for (int ghost = 1; ghost <= gone; ++ghost) {
        findGhost(static_cast<EVENT_GHOSTHOUSE_ROOM_ITEM_ID>(ghost));
        damage.set(fullHp());
        while (takeReward()) {
        }
    }
}

template <int ghost, int hits> void sampleGhost()
{
    sampleHouse<ghost - 1>();
    findGhost(static_cast<EVENT_GHOSTHOUSE_ROOM_ITEM_ID>(ghost));
    damage.set(hits);
}

void sampleChain()
{
    sampleGhost<11, 64>();
    chainLevel.set(4);
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::GHOSTHOUSE);
}

// One catch beats it.
void prepareLastChase()
{
    sampleGhost<1, 39>();
    takeReward();
}

constexpr TemplateRow templates[] = {
    {.name = "ghost-house",
     .path = "EventGhosthouse/EventGhosthousePrefab",
     .open = openHub,
     .sample = sampleHouse<4>},
    {.name = "ghost-house-complete", .open = openHub, .sample = sampleHouse<11>},
    {.name = "ghost-house-search", .path = roomPath, .open = openRoom, .sample = sampleHouse<0>},
    {.name = "ghost-house-ghost", .open = openRoom, .sample = sampleGhost<1, 12>},
    {.name = "ghost-house-reward", .open = openRoom, .sample = sampleGhost<3, 45>},
    {.name = "ghost-house-opening",
     .open = [](Object& object, const Opening&) { showCutScene(object, opening, {}); },
     .staysOnBack = true},
    {.name = "ghost-house-run",
     .preview = [] { previewEpisodeRun(EPISODE_ID::GHOSTHOUSE, costume); },
     .sample = sampleChain,
     .staysOnBack = true},
    {.name = "ghost-house-result",
     .path = "EventGhosthouse/EventGhosthouseResultUIPrefab",
     .open = openBy<&EventGhosthouseResultUIManager::initEventGhosthouseResultUI>,
     .sample = sampleChain},
};

constexpr RunRules runs[] = {
    episodeRun(EPISODE_ID::GHOSTHOUSE, {.gauge = Gauge::None,
                                        .hud = makeHud<EventGhosthouseGameUIManager>,
                                        .counter = Counter::None,
                                        .guide = {.buttons = "specialMenu,episodes,GHOSTHOUSE,room,play",
                                                  .prepare = prepareLastChase,
                                                  .isWon = [] { return hub().ghostInfo.isCatch; }}})};

// A coupon weakens the ghost, but leaves the last blow to the player.
void weakenGhost(int by)
{
    const int last = fullHp() - 1;
    if (damage.get() < last) damage.set(std::min(damage.get() + by, last));
}

constexpr GrantRow grants[] = {{1003, weakenGhost}};

constexpr DailyCounterRow daily[] = {
    {EPISODE_DATA_ID::GHOSTHOUSE_UPDATE_DATE, EPISODE_BYTE_DATA_ID::GHOSTHOUSE_CHALLENGE_COUNT}};

}

extern constinit const Feature record{.name = "ghost_house",
                                      .templates = templates,
                                      .runs = runs,
                                      .daily = daily,
                                      .grants = grants,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
