#pragma once
#include "game/art/feature_art.h"

#include <span>

namespace drawing_quiz {

extern const std::span<const ArtRow> pictures;
extern const std::span<const SoundRow> sounds;

// What the word of a quiz really means.
inline std::string meaningPicture(std::string_view quiz)
{
    return "ui_event_catchmind_meaning_" + std::string(quiz);
}
bool paintMeaning(std::string_view name, Picture& result);

}
