#pragma once
#include "game/core/ids/catalogue.h"

#include <string>

// Names of pictures that are built from identifiers.
class FileNameMgr
{
public:
    static std::string getDungeonLevel(DUNGEON_LEVEL dungeonLevel); // its button

    // What a character leaves behind when turning, when climbing on, and when fast.
    static std::string getCharTurnEffect(CHAR_ID charID);
    static std::string getCharMoveEffect(CHAR_ID charID);
    static std::string getCharSppedEffect(CHAR_ID charID);
};
