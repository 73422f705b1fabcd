/*
 * Spends the held letters on a bonus run and maps that run's only button to a step without a turn.
 */
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

void GameMgr::onBonusButtonTouch()
{
    UserData& user = *UserData::Instance();
    const auto isHeld = [](const auto& letter) { return letter.second; };
    if (!std::ranges::all_of(user.bonusDictionary, isHeld)) return; // a second press
    for (auto& letter : user.bonusDictionary) letter.second = false;
    user.store(SAVE_DATA::BONUS_ITEM, true);

    // Borrowed before initGameManager(), which sets the scene up for the selected mode and map.
    BorrowedSelection::Instance()->borrowPlace(MODE_ID::NORMAL, MAP_ID::MAP_BONUS);
    hub().bonusInfo.coinCount = 0;
    initGameManager();
    onReadyGamePlay();
}

void GameMgr::onBonusUpButtonTouch() { step(false); }
