/*
 * Builds the window that asks before leaving, with one button that saves and quits and another
 * that only closes it.
 */
#include "game/platform/ExitManager.h"

#include "engine/app.h"
#include "game/kit/look.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/SaveData.h"

void ExitManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {600, 380}, text("게임 종료", "Leave"));
    window.label(LanguageMgr::Instance()->getExitTitleText(), {0, 40}, within(Type::heading, {520, 120}));
    buttonRow(
        window, {0, -100}, 500,
        {{text("종료", "Quit"), [this] { onSelectYesButton(); }, Kit::buttonGrey, {}, "quit"},
         {text("계속 오르기", "Keep climbing"), [this] { onSelectClose(); }, Kit::buttonGreen, {}, "stay"}});
}

void ExitManager::onSelectYesButton()
{
    // Saving comes before quitting, so that the latest progress is handed over before the program
    // is asked to end.
    SaveData::Instance()->updateSaveData();
    quit();
}
