#include "game/core/GameData.h"
#include "game/hud/ModeHud.h"
#include "game/kit/templates.h"
#include "game/results/RevivePopupManager.h"
#include "game/results/revive_offers.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/share/RecordShare.h"

namespace {

bool infiniteMode()
{
    const int stairs = hub().isGlobalVersion ? 50 : 100;
    return hub().SelectMap != MAP_ID::MAP_BONUS && hub().StaircaseCount >= stairs;
}

bool isStillOpen() { return !hub().isClearStage; }

bool worldTour() { return !hub().isClearStage && hub().worldStageInfo.stageType == WORLD_STAGE_TYPE::normal; }

template <adventure::ADVENTURE_TYPE type> bool adventureHeart()
{
    return hub().adventureInfo.adventureID == type && isStillOpen() &&
           hub().adventureStageInfo.reviveCount >= 1;
}

using enum REVIVE_TYPE;
using Video = VIDEO_TYPE;
using Report = REWARDED_VIDEO_TYPE;

constexpr ReviveOffer offers[] = {
    {.mode = MODE_ID::NORMAL,
     .type = NORMAL,
     .mayRevive = infiniteMode,
     .money = MONEY_TYPE::GEM,
     .price = GameData::REVIVE_GEM,
     .video = Video::revive,
     .reportedAs = Report::revive},
    {.mode = MODE_ID::RELAY,
     .type = RELAY,
     .mayRevive = [] { return hub().relayModeCount >= 3; },
     .again = true,
     .money = MONEY_TYPE::GOLD,
     .price = GameData::REVIVE_COIN},
    {.mode = MODE_ID::BATTLE,
     .type = BATTLE,
     .stairs = 50,
     .mayRevive = isStillOpen,
     .money = MONEY_TYPE::GEM,
     .price = GameData::REVIVE_GEM,
     .video = Video::battle_revive,
     .reportedAs = Report::battle_revive,
     .showsScore = false},
    {.mode = MODE_ID::TIME_ATTACK,
     .type = TIME_ATTACK,
     .stairs = 100,
     .mayRevive = [] { return hub().timeModeCount >= 1; },
     .video = Video::timeattack_revive,
     .reportedAs = Report::timeattack_revive,
     .showsScore = false},
    {.mode = MODE_ID::WAVE,
     .type = WAVE,
     .stairs = 200,
     .video = Video::wave_revive,
     .reportedAs = Report::wave_revive},
    {.mode = MODE_ID::HARD,
     .type = HARD,
     .stairs = 50,
     .video = Video::hard_revive,
     .reportedAs = Report::hard_revive},
    {.mode = MODE_ID::DRAGON, .type = DRAGON, .stairs = 50, .showsScore = false},
    {.mode = MODE_ID::TORCH,
     .type = TORCH,
     .stairs = 50,
     .video = Video::night_revive,
     .reportedAs = Report::night_revive},
    {.mode = MODE_ID::TEAM,
     .type = TEAM,
     .stairs = 50,
     .video = Video::team_revive,
     .reportedAs = Report::team_revive},
    {.mode = MODE_ID::GLASS,
     .type = GLASS,
     .stairs = 150,
     .video = Video::glass_revive,
     .reportedAs = Report::glass_revive},
    {.mode = MODE_ID::DRIBBLE,
     .type = DRIBBLE,
     .stairs = 50,
     .video = Video::dribble_revive,
     .reportedAs = Report::dribble_revive},
    {.mode = MODE_ID::DUNGEON_SOILEDCITY, .type = DUNGEON_SOLIEDCITY, .stairs = 51, .showsScore = false},
    {.mode = MODE_ID::DUNGEON_HELLCITY, .type = DUNGEON_HELLCITY, .stairs = 51, .showsScore = false},
    {.mode = MODE_ID::DUNGEON_SPACECITY, .type = DUNGEON_SPACECITY, .showsScore = false},
    {.mode = MODE_ID::LIMITED_MODE,
     .type = LIMITED,
     .stairs = 30,
     .mayRevive = [] { return hub().episodeID == EPISODE_ID::DRAGONTOWER; },
     .showsScore = false},
    {.mode = MODE_ID::WORLD, .type = WORLD, .stairs = 20, .mayRevive = worldTour, .showsScore = false},
    {.mode = MODE_ID::ADVENTURE_MODE,
     .type = ADVENTURE,
     .stairs = 1,
     .mayRevive = adventureHeart<adventure::ADVENTURE_TYPE::darkforest>,
     .again = true,
     .video = Video::darkforest_revive,
     .reportedAs = Report::darkforest_revive,
     .showsScore = false},
    {.mode = MODE_ID::ADVENTURE_MODE,
     .type = ADVENTURE,
     .stairs = 1,
     .mayRevive = adventureHeart<adventure::ADVENTURE_TYPE::magic>,
     .again = true,
     .video = Video::magic_revive,
     .reportedAs = Report::magic_revive,
     .showsScore = false},
};

bool isMade(const ReviveOffer& offer)
{
    if (offer.mode != hub().SelectMode || hub().StaircaseCount < offer.stairs) return false;
    return (offer.again || !hub().isUseRevive) && (!offer.mayRevive || offer.mayRevive());
}
}

const ReviveOffer& reviveOfferOf(REVIVE_TYPE type)
{
    return *std::ranges::find(offers, type, &ReviveOffer::type);
}

const ReviveOffer* currentReviveOffer()
{
    const auto offer = std::ranges::find_if(offers, isMade);
    if (offer == std::end(offers)) return nullptr;
    ModeHud* mode = hub().GameManager->modeHud();
    return mode && !mode->mayRevive() ? nullptr : &*offer;
}

// The fall is over: a second chance where there is one, otherwise the result.
void GameData::showRevivePopup()
{
    if (currentReviveOffer())
        showContinuePopup();
    else
        showResultPopup();
}

void GameData::showContinuePopup()
{
    const ReviveOffer* offer = currentReviveOffer();
    if (!offer || RevivePopupManager::current()) return;
    reviveType = offer->type;
    constexpr REVIVE_TYPE ownSection[] = {RELAY, DUNGEON_SOLIEDCITY, DUNGEON_HELLCITY, DUNGEON_SPACECITY};
    if (std::ranges::count(ownSection, reviveType)) reviveSection = ANALYTICS_REVIVE_SECTION::REVIVE;
    showUI(UI_TYPE::REVIVE, uiRoot());
}

void GameData::showResultPopup()
{
    if (std::exchange(isShareScreenShot, false)) return RecordShare::ofRun().openSharePopup();
    GamePlay = false;
    changeScreen(UI_SCENE::UI_OVER);
}
