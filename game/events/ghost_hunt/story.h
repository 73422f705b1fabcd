#pragma once
#include "game/kit/story/DialogueBox.h"

namespace ghost_hunt {

using Script = std::span<const DialogueLine>;

Script firstMeeting();
Script beforeBattle(int stage);
Script afterClear(int stage); // empty for most stages

}
