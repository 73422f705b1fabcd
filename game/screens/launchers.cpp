#include "game/screens/launchers.h"

#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/screen_effects.h"

namespace {
struct EpisodeHub
{
    std::string_view path;
    std::optional<ANALYTICS_EVENT_TOUCH_ID> touch = {};
};

// In the order of EPISODE_ID.
constexpr EpisodeHub episodeHubs[] = {
    {"EventIsland/EventIslandPrefab", ANALYTICS_EVENT_TOUCH_ID::episode_island},
    {"EventDragontower/EventDragontowerPrefab", ANALYTICS_EVENT_TOUCH_ID::episode_dragontower},
    {"EventDancingking/EventDancingkingPrefab", ANALYTICS_EVENT_TOUCH_ID::episode_dancingking},
    {"EventZombie/EventZombiePrefab", ANALYTICS_EVENT_TOUCH_ID::episode_zombie},
    {"EventFight/EventFightPrefab", ANALYTICS_EVENT_TOUCH_ID::episode_fight},
    {"EventGhosthouse/EventGhosthousePrefab"},
    {"EventStarWar/EventStarWarPopupPrefab"},
};

constexpr int worldLevelUnit = 10; // an opening's id is the country + 1 and so many times the level + 1
}

std::string_view episodePath(EPISODE_ID episodeID) { return episodeHubs[number(episodeID)].path; }

// The lobby only goes when there is something to take its place.
void showEpisode(EPISODE_ID episodeID)
{
    const EpisodeHub& episode = episodeHubs[number(episodeID)];
    if (hasTemplate(episode.path)) {
        hideOverObject();
        hub().spriteMgr->MainUI->object().setActive(false);
        hub().isInEpisode = true;
    }
    if (openTemplate(episode.path) && episode.touch)
        AnalyticsEventManager::getInstance()->sendTouch(*episode.touch);
}

void onSelectAdventureMenuButton()
{
    const Object* open = uiRoot().child(adventurePath);
    if (open && !open->isDying()) return;
    if (!openTemplate(adventurePath)) return;
    // It stands in the lobby's place, also where a shop or a result was on its way there.
    hub().spriteMgr->MainUI->object().setActive(false);
    hub().ChangeUI = false;
    World::current().input().enabled = true;
}

void showWorldPopup(WorldOpening where)
{
    const int country = where.countryID ? number(*where.countryID) + 1 : 0;
    const int level = where.levelID ? number(*where.levelID) + 1 : 0;
    openTemplate(worldPath, {.id = country + worldLevelUnit * level});
}

WorldOpening worldOpeningOf(int id)
{
    WorldOpening where;
    if (id % worldLevelUnit) where.countryID = static_cast<WORLD_COUNTRY_ID>(id % worldLevelUnit - 1);
    if (id / worldLevelUnit) where.levelID = static_cast<WORLD_LEVEL_ID>(id / worldLevelUnit - 1);
    return where;
}
