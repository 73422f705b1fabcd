#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/languages.h"

#include <string>
#include <string_view>

// Texts, and names of pictures with text, that no screen shows at present. Without a language: in the
// player's.

std::string storeLine(); // where the game can be had
std::string getPromotionText();
std::string getStatusTitleText();

std::string getGiftTitle();
std::string getPvpResultRematch();
std::string getPvpResultRematchOff();
std::string LanguageExitText(LANGUAGE_TYPE language);
std::string LanguageUnLockString();
inline std::string LanguageBunnerString(LANGUAGE_TYPE) { return "en_Banner"; }

// Pictures of names. Only the older maps and pets have a key of their own.
std::string LanguageName(std::string_view selectName);
std::string MapLanguageName(MAP_ID mapID);
std::string PetLanguageName(PET_ID petID);
