#pragma once
#include "game/core/singleton.h"

#include <optional>
#include <string>

// The faces of the popup that tells how a restore goes: the `id` of its template.
enum class RestoreFace { Restoring, Complete, NoData, RestartNeeded, Saving };
void showRestoreStatus(RestoreFace face);

// The copy of the save in the cloud. A restored save counts from the next start on.
class GPGSGameSave : public Singleton<GPGSGameSave>
{
public:
    static GPGSGameSave* getInstance() { return Instance(); }

    // Both sign in first where that is needed. Loading asks the player once more.
    void startSave();
    void startLoad();

    void initSaveGame(); // opens the copy, and goes on with what is pending
    void loadGameData();
    void deleteSaveGame();

    // Puts a text in the save's place and says so. One that isn't a save is refused with a message.
    void restoreFrom(const std::string& text);

private:
    void OnSavedGameOpened(bool isOpen);
    void OnSavedGameWritten(bool isWritten);
    void OnSavedGameDataRead(const std::optional<std::string>& bytes);
    void _hideConnectPanel();
};
