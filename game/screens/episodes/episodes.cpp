#include "game/screens/episodes/episodes.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"

namespace {
constexpr DailyPlays tenADay(ProfileNumber used, VIDEO_TYPE video, REWARDED_VIDEO_TYPE reportedAs)
{
    return {.counter = used,
            .most = EPISODE_CHALLENGE_MAX_COUNT,
            .video = video,
            .reportedAs = reportedAs,
            .recharged = 5};
}

// In the order of EPISODE_ID.
// clang-format off
constexpr EpisodeDef episodeDefs[] = {
    {.id = EPISODE_ID::ISLAND, .korean = "무인도 생존기", .english = "Desert Island",
     .hubPath = "EventIsland/EventIslandPrefab", .resultPath = "UI/limitedResultUIPrefab",
     .map = MAP_ID::MAP_ISLAND,
     .plays = tenADay(EVENT_ID::LIMITED_CHALLENGE_COUNT, VIDEO_TYPE::island_charge,
                      REWARDED_VIDEO_TYPE::episode_island_charge),
     .completeTest = &GameData::getIsCompleteEventIsland, .seen = ONOFF_ID::IS_NEW_ISLAND_INFO,
     .featuredAs = TODAYCONTENTS_LIST::DESERTISLAND, .touch = ANALYTICS_EVENT_TOUCH_ID::episode_island,
     .photographer = PHOTOGRAPHER_ID::EPISODE_ISLAND, .band = Kit::titleBandGreen},

    {.id = EPISODE_ID::DRAGONTOWER, .korean = "드래곤 타워", .english = "Dragon Tower",
     .hubPath = "EventDragontower/EventDragontowerPrefab",
     .resultPath = "EventDragontower/EventDragontowerResultUIPrefab", .map = MAP_ID::MAP_DRAGONTOWER,
     .plays = tenADay(EPISODE_DATA_ID::DRAGONTOWER_CHALLENGE_COUNT, VIDEO_TYPE::dragontower_charge,
                      REWARDED_VIDEO_TYPE::episode_dragontower_charge),
     .completeTest = &GameData::getIsCompleteEventDragontower, .seen = ONOFF_ID::IS_NEW_DRAGONTOWER_INFO,
     .featuredAs = TODAYCONTENTS_LIST::DRAGONTOWER, .touch = ANALYTICS_EVENT_TOUCH_ID::episode_dragontower,
     .photographer = PHOTOGRAPHER_ID::EPISODE_DRAGONTOWER, .band = Kit::titleBandRed},

    {.id = EPISODE_ID::DANCINGKING, .korean = "댄싱킹", .english = "Dancing King",
     .hubPath = "EventDancingking/EventDancingkingPrefab",
     .resultPath = "EventDancingking/EventDancingkingResultUIPrefab", .map = MAP_ID::MAP_DANCINGKING,
     .plays = tenADay(EPISODE_BYTE_DATA_ID::DANCINGKING_CHALLENGE_COUNT, VIDEO_TYPE::dancingking_charge,
                      REWARDED_VIDEO_TYPE::episode_dancingking_charge),
     .completeTest = &GameData::getIsCompleteEventDancingking, .seen = ONOFF_ID::IS_NEW_DANCINGKING_INFO,
     .featuredAs = TODAYCONTENTS_LIST::DANCINGKING, .lockedBelow = 10'000,
     .touch = ANALYTICS_EVENT_TOUCH_ID::episode_dancingking,
     .photographer = PHOTOGRAPHER_ID::EPISODE_DANCINGKING, .band = Kit::titleBandPurple},

    {.id = EPISODE_ID::ZOMBIE, .korean = "좀비 시티", .english = "Zombie City",
     .hubPath = "EventZombie/EventZombiePrefab", .resultPath = "EventZombie/EventZombieResultUIPrefab",
     .map = MAP_ID::MAP_SOILEDCITY,
     .plays = tenADay(EPISODE_BYTE_DATA_ID::ZOMBIE_CHALLENGE_COUNT, VIDEO_TYPE::zombie_charge,
                      REWARDED_VIDEO_TYPE::episode_zombie_charge),
     .completeTest = &GameData::getIsCompleteEventZombie, .seen = ONOFF_ID::IS_NEW_ZOMBIE_INFO,
     .featuredAs = TODAYCONTENTS_LIST::ZOMBIECITY, .lockedBelow = 30'000,
     .touch = ANALYTICS_EVENT_TOUCH_ID::episode_zombie,
     .photographer = PHOTOGRAPHER_ID::EPISODE_ZOMBIE, .band = Kit::titleBandGreen},

    {.id = EPISODE_ID::FIGHT, .korean = "격투 대회", .english = "The Big Fight",
     .hubPath = "EventFight/EventFightPrefab", .resultPath = "EventFight/EventFightResultUIPrefab",
     .map = MAP_ID::MAP_FIGHT,
     .plays = tenADay(EPISODE_BYTE_DATA_ID::FIGHT_CHALLENGE_COUNT, VIDEO_TYPE::fight_charge,
                      REWARDED_VIDEO_TYPE::episode_fight_charge),
     .completeTest = &GameData::getIsCompleteEventFight, .seen = ONOFF_ID::IS_NEW_FIGHT_INFO,
     .featuredAs = TODAYCONTENTS_LIST::FIGHT, .lockedBelow = 50'000,
     .touch = ANALYTICS_EVENT_TOUCH_ID::episode_fight,
     .photographer = PHOTOGRAPHER_ID::EPISODE_FIGHT, .band = Kit::titleBandRed},

    {.id = EPISODE_ID::GHOSTHOUSE, .korean = "유령의 집", .english = "Ghost House",
     .hubPath = "EventGhosthouse/EventGhosthousePrefab",
     .resultPath = "EventGhosthouse/EventGhosthouseResultUIPrefab", .map = MAP_ID::MAP_GHOSTHOUSE,
     .plays = tenADay(EPISODE_BYTE_DATA_ID::GHOSTHOUSE_CHALLENGE_COUNT, VIDEO_TYPE::ghosthouse_charge,
                      REWARDED_VIDEO_TYPE::episode_ghost_charge),
     .paysAtStart = true,
     .completeTest = &GameData::getIsCompleteGhosthouse, .seen = ONOFF_ID::IS_NEW_GHOSTHOUSE_INFO,
     .featuredAs = TODAYCONTENTS_LIST::GHOSTHOUSE,
     .photographer = PHOTOGRAPHER_ID::EPISODE_GHOSTHOUSE, .band = Kit::titleBandPurple},

    {.id = EPISODE_ID::STARWAR, .korean = "별빛 전쟁", .english = "Starlight War",
     .hubPath = "EventStarWar/EventStarWarPopupPrefab", .resultPath = "EventStarWar/EventStarWarResultUIPrefab",
     .map = MAP_ID::MAP_COLLAPSEDCITY,
     .plays = tenADay(EPISODE_BYTE_DATA_ID::STARWAR_CHALLENGE_COUNT, VIDEO_TYPE::starwar_charge,
                      REWARDED_VIDEO_TYPE::episode_starwar_charge),
     .paysAtStart = true,
     .completeTest = &GameData::getIsCompleteStarWar, .seen = ONOFF_ID::IS_NEW_STARWAR_INFO,
     .band = Kit::titleBand},
};
// clang-format on
}

const EpisodeDef& episodeDef(EPISODE_ID id) { return episodeDefs[number(id)]; }
const EpisodeDef& currentEpisode() { return episodeDef(hub().episodeID); }

const char* EpisodeDef::title() const { return text(korean, english); }
bool EpisodeDef::isComplete() const { return (hub().*completeTest)(); }
bool EpisodeDef::isFeatured() const { return featuredAs && hub().contentsSetnum == number(*featuredAs); }
bool EpisodeDef::isLocked() const { return user().TotalScore < lockedBelow; }

bool startEpisodeRun(EPISODE_ID id, const EpisodeCostume& costume)
{
    const EpisodeDef& episode = episodeDef(id);
    if (isRunStarting() || (episode.paysAtStart && !episode.plays.use())) return false;
    hub().episodeID = id;
    hub().isInEpisode = hub().isLimitedChallenge = true;
    return startBorrowedRun({.mode = MODE_ID::LIMITED_MODE,
                             .map = episode.map,
                             .character = costume.character,
                             .skinIndex = costume.skinIndex,
                             .pet = costume.pet});
}
