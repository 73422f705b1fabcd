#pragma once
#include "game/art/feature_art.h"
#include "game/visuals/sounds.h"

#include <span>

namespace board_game {

extern const std::span<const ArtRow> pictures;
extern const std::span<const SoundRow> sounds;

inline std::string picture(std::string_view name) { return "ui_event_boardgame2023_" + std::string(name); }
inline void soundCilp(const std::string& name)
{
    playSound("event/eventboardgame2023/sound_boardgame2023_" + name);
}

}
