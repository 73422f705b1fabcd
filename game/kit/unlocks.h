#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/named_enum.h"

#include <optional>
#include <string>

struct CharacterAniInfo;

// The popups lie in game/results/unlocks.

NAMED_ENUM(UNLOCK_REWARD_TYPE, MODE, CHARACTER, PET, SKIN, MISSION, MAP, RIZUDO, BUTTON);

// Announces something that the player has earned: granted and stored at once, shown in all its glory then. An
// achievement first shows what was achieved, behind a lock to break. `unlockRewardCondition` is the index of
// a skin. When the popup closes, whatever else is pending follows.
void showUnlockRewardPopup(UNLOCK_REWARD_TYPE unlockRewardType, int unlockRewardID,
                           int unlockRewardCondition = 0, bool isAchievement = true);

// Announces the first thing that was earned and not shown yet; closing its popup calls this again.
void UnLookCharacterShow();

void showUnlockDragonPopup(); // the egg of the dragon mode hatches; nothing follows its popup
void unlockOpenSound();       // a fanfare, in place of the sounds of the result
void showMedalInfoUI();       // explains the medals, unless that is open already

// A title was reached: a banner tells Korean players, once in each start of the game. Banners wait for one
// another.
void showUnlockCharacterTitlePopup(CHAR_ID charID, const std::string& key, const std::string& titleName);
void showTitleMessage(const std::string& title, const std::string& description, bool isSpecialColor);

// What has won it, in words: "BEST SCORE 100". Empty for what is bought or given.
std::string unlockConditionText(CHAR_ID charID);
std::string skinConditionText(CHAR_ID charID, int skinIndex);
std::string petConditionText(PET_ID petID);

// What wins a character, as something to do, and how far the player is.
struct UnlockGoal
{
    std::string words;
    int current = 0, goal = 0;
    std::string progress; // "12 / 100"
};
std::optional<UnlockGoal> unlockGoal(const CharacterAniInfo& character); // nothing: climbing can't win it
