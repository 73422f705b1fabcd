/*
 * Starts runs under a temporary selection and restores the player's own afterwards.
 * startBorrowedRun() borrows first, then has the game manager set up the scene and start play; the
 * leave functions give the selection back before they return to the infinite mode.
 */
#include "game/run/borrowed_run.h"

#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/daily_plays.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

bool isRunStarting() { return hub().ChangeUI && hub().UIScene == UI_SCENE::UI_GAMEING; }

bool startBorrowedRun(const BorrowedRun& run)
{
    if (isRunStarting()) return false;
    // Tested after isRunStarting() and before anything is borrowed, so a refused start uses up no
    // play and leaves the selection alone.
    if (run.plays && !run.plays->use()) return false;

    BorrowedSelection& selection = *BorrowedSelection::Instance();
    selection.borrowPlace(run.mode, run.map.value_or(hub().SelectMap), run.event);
    if (run.character) selection.borrowCharacter(*run.character, run.skinIndex);
    if (run.figure) selection.borrowFigure(run.figure());
    if (run.pet) selection.borrowPets(*run.pet);

    playBGM();
    GameMgr& game = *hub().GameManager;
    game.initGameManager();
    if (game.gameUIManager) game.gameUIManager->updateCoinBuffUI();
    game.onPlayButtonTouch();
    flushSave();
    return true;
}

void previewRun(BorrowedRun run)
{
    // run is a copy, so the caller's own plays stay set.
    run.plays = nullptr;
    startBorrowedRun(run);
}

void leaveBorrowedRun()
{
    BorrowedSelection::Instance()->giveBack();
    hub().setSelectMode(MODE_ID::NORMAL);
    hub().GameManager->onHomeButtonTouch(false);
}

void enterEventMode(MODE_ID mode)
{
    hub().setSelectMode(mode);
    playBGM();
}

void leaveEventMode()
{
    BorrowedSelection::Instance()->giveBackPlace();
    hub().setSelectMode(MODE_ID::NORMAL);
    hub().GameManager->updateGameManager();
    playBGM();
}
