#include "game/platform/services/GPGSGameSave.h"

#include "game/core/records/player_info.h"
#include "game/kit/popups/ConnectPopupManager.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/profile/SaveData.h"

namespace {
constexpr char savedGameName[] = "vantrel_savedata";

Ref<Object> restoreStatus;

void closeRestoreStatus()
{
    if (restoreStatus) restoreStatus->destroy();
}

void tellOfCloud(TRANSLATE_MESSAGE_TYPE message)
{
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithLanguage(currentLanguage(), message);
}

void tellLoadFailed()
{
    closeRestoreStatus();
    tellOfCloud(TRANSLATE_MESSAGE_TYPE::LOAD_FAILED);
}

void startCloud(NEXT_EXCUTE next)
{
    if (!SaveData::Instance()->isOpen()) // what is played isn't the player's save
        return tellOfCloud(next == NEXT_EXCUTE::SAVE ? TRANSLATE_MESSAGE_TYPE::SAVE_FAILED
                                                     : TRANSLATE_MESSAGE_TYPE::LOAD_FAILED);
    GPGSAccount& account = *GPGSAccount::Instance();
    if (!account.isLoginGPGS) return account.tryGameServiceLogin(next);
    if (next == NEXT_EXCUTE::LOAD && localPlayer().userID.empty()) return;
    showConnectPopup(CONNECT_TYPE::CONNECT);
    account.nextExecute = next;
    GPGSGameSave::getInstance()->initSaveGame();
}
}

// One face takes the place of the other: the first would be left to end the game.
void showRestoreStatus(RestoreFace face)
{
    closeRestoreStatus();
    restoreStatus = openTemplate("UI/restoreCompletePopupUIPrefab", {.id = static_cast<int>(face)});
}

void GPGSGameSave::startSave() { startCloud(NEXT_EXCUTE::SAVE); }
void GPGSGameSave::startLoad() { startCloud(NEXT_EXCUTE::LOAD); }

void GPGSGameSave::initSaveGame()
{
    GamesServices::Instance()->openSavedGame(savedGameName,
                                             {this, [this](bool isOpen) { OnSavedGameOpened(isOpen); }});
}

void GPGSGameSave::OnSavedGameOpened(bool isOpen)
{
    const std::optional<NEXT_EXCUTE> next = GPGSAccount::Instance()->nextExecute;
    if (isOpen && next == NEXT_EXCUTE::SAVE)
        return GamesServices::Instance()->commitSavedGame(
            savedGameName, SaveData::Instance()->getSaveData(),
            {this, [this](bool isWritten) { OnSavedGameWritten(isWritten); }});
    if (isOpen && next == NEXT_EXCUTE::DELETE) return deleteSaveGame();
    _hideConnectPanel();
    if (!isOpen)
        AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(
            text("저장 중 에러가 발생했습니다. ", "Save File Open Error"));
    else if (next == NEXT_EXCUTE::LOAD)
        openTemplate("UI/loadPopupUIPrefab");
}

void GPGSGameSave::OnSavedGameWritten(bool isWritten)
{
    _hideConnectPanel();
    tellOfCloud(isWritten ? TRANSLATE_MESSAGE_TYPE::SAVE_COMPLETE : TRANSLATE_MESSAGE_TYPE::SAVE_FAILED);
}

void GPGSGameSave::loadGameData()
{
    showRestoreStatus(RestoreFace::Restoring);
    GamesServices::Instance()->readSavedGame(
        savedGameName,
        {this, [this](const std::optional<std::string>& bytes) { OnSavedGameDataRead(bytes); }});
}

void GPGSGameSave::OnSavedGameDataRead(const std::optional<std::string>& bytes)
{
    if (!bytes) return tellLoadFailed();
    if (bytes->empty()) return showRestoreStatus(RestoreFace::NoData);
    restoreFrom(*bytes);
}

void GPGSGameSave::restoreFrom(const std::string& text)
{
    if (!SaveData::Instance()->replaceSaveData(text)) return tellLoadFailed();
    showRestoreStatus(RestoreFace::Complete);
}

void GPGSGameSave::deleteSaveGame()
{
    GamesServices::Instance()->commitSavedGame(savedGameName, {}, {});
    _hideConnectPanel();
}

void GPGSGameSave::_hideConnectPanel()
{
    hideConnectPopup();
    GPGSAccount::Instance()->nextExecute = NEXT_EXCUTE::LEADERBOARD;
}
