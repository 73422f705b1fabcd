#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/claims.h"
#include "game/kit/price.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/run/DuzazideModeManager.h"
#include "game/run/ElevatorRide.h"
#include "game/run/GameMgr.h"

namespace {
// Takes the price and stores what is left; without enough money the shop opens instead, after which more
// offers may be within reach.
bool payFor(GAME_ITEM item)
{
    GameMgr& run = *hub().GameManager;
    const GameItemInfo& cost = hub().gameItemInfoDic.at(item);
    if (!pay({cost.moneyType, cost.price})) {
        showShopFor(cost.moneyType,
                    {&run, [&run] { run.gameItemBg->get<DuzazideModeManager>()->updateDuzazideMode(); }});
        return false;
    }
    SaveData::Instance()->updateSaveData();
    return true;
}

void report(REWARDED_VIDEO_STATE state)
{
    AnalyticsEventManager::getInstance()->sendRewardedVideoData(state, REWARDED_VIDEO_TYPE::elevator);
}
}

void GameMgr::onDashButtonTouch()
{
    if (!elevator->mayStart()) return;
    UserData& user = *UserData::Instance();
    if (user.getOnOff(ONOFF_ID::NEXT_ELEVATOR)) {
        user.updateOnOff(ONOFF_ID::NEXT_ELEVATOR, false, true);
        elevator->start(ELEVATOR_TYPE::low);
        return;
    }
    if (hub().isActiveElevatorVideoAd) {
        report(REWARDED_VIDEO_STATE::rewarded_opt_in);
        AdManager::getInstance()->showVideoAd(
            VIDEO_TYPE::elevator, {this, [this](bool isComplete) {
                                       report(isComplete ? REWARDED_VIDEO_STATE::rewarded_completed
                                                         : REWARDED_VIDEO_STATE::rewarded_failed);
                                       if (isComplete) elevator->start(ELEVATOR_TYPE::low);
                                   }});
        return;
    }
    if (payFor(GAME_ITEM::ELEVATOR)) elevator->start(ELEVATOR_TYPE::low);
}

void GameMgr::onDashHighButtonTouch()
{
    if (elevator->mayStart() && payFor(GAME_ITEM::ELEVATOR_HIGH)) elevator->start(ELEVATOR_TYPE::high);
}

void GameMgr::onDashVeryhighButtonTouch()
{
    if (elevator->mayStart() && payFor(GAME_ITEM::ELEVATOR_VERYHIGH))
        elevator->start(ELEVATOR_TYPE::veryhigh);
}

void GameMgr::onDashVeryhighVideoButtonTouch()
{
    if (!elevator->mayStart()) return;
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::veryhigh_elevetor,
                                          {this, [this](bool isComplete) {
                                               if (isComplete) elevator->start(ELEVATOR_TYPE::veryhigh);
                                           }});
}
