#pragma once
#include "game/kit/story/DialogueBox.h"

namespace board_game {

// 0 is told at the board's first opening, 1 to 5 after the book rewards.
std::span<const DialogueLine> boardStory(int chapter);

// Before the first run of a level of the comic-book mission, and after its reward.
std::span<const DialogueLine> requestStory(int level);
std::span<const DialogueLine> thanksStory(int level);

}
