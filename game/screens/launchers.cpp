#include "game/screens/launchers.h"

#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/episodes/episodes.h"
#include "game/screens/lobby/MainUIManager.h"

namespace {
constexpr int worldLevelUnit = 10; // an opening's id is the country + 1 and so many times the level + 1
}

std::string_view episodePath(EPISODE_ID episodeID) { return episodeDef(episodeID).hubPath; }

void showEpisode(EPISODE_ID episodeID)
{
    const EpisodeDef& episode = episodeDef(episodeID);
    if (openTemplate(episode.hubPath) && episode.touch)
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
