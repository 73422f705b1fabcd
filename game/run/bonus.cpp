#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

void GameMgr::onBonusButtonTouch()
{
    UserData& user = *UserData::Instance();
    for (auto& [letter, isHeld] : user.bonusDictionary) isHeld = false;
    user.store(SAVE_DATA::BONUS_ITEM, true);

    BorrowedSelection::Instance()->borrowPlace(MODE_ID::NORMAL, MAP_ID::MAP_BONUS);
    GameData::Instance()->bonusInfo.coinCount = 0;
    initGameManager();
    setGauge(1);
    _onReadyGamePlay(false);
}

void GameMgr::onBonusUpButtonTouch() { step(false); }
