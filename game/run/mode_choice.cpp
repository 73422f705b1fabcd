#include "game/run/mode_choice.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/borrowed_selection.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

void onSelectMode(MODE_ID modeID)
{
    BorrowedSelection::Instance()->giveBackPlace(); // or the next reset would undo the choice
    hub().setSelectMode(modeID);
    hub().isShowModeEffect = true;
    if (modeID == MODE_ID::HARD) playBGM();
    hub().GameManager->updateGameManager();
    hub().GameManager->onPlayButtonTouch();
}

ModeCondition conditionOf(MODE_ID modeID)
{
    const ModeInfo& mode = hub().ModePath.at(modeID);
    if (mode.modeUnlockID == MODE_UNLOCK_ID::CHARACTER)
        return {user().getHaveCharacterAmount(), mode.conditionCount, true};
    if (mode.modeUnlockID == MODE_UNLOCK_ID::BEST) return {user().BestScore, mode.conditionCount};
    return {};
}

void meetCondition(MODE_ID modeID)
{
    const ModeCondition condition = conditionOf(modeID);
    if (!condition.countsCharacters) user().BestScore = std::max(user().BestScore, condition.needed);
    for (const auto& [charID, character] : hub().CharacterPath)
        if (!conditionOf(modeID).isMet() && !hub().getIsInvisibleCharacter(charID))
            user().updateCharUnlock(charID, false);
}
