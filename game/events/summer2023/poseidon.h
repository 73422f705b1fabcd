#pragma once
#include "game/events/summer2023/event.h"
#include "game/kit/story/DialogueBox.h"

// What Poseidon says.
namespace summer2023 {

extern const std::span<const DialogueLine> openingLines;

// About a form, in the player's language: two lines at least.
std::vector<std::string_view> talkLines(const Form& form);

}
