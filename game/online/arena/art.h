#pragma once
#include "game/art/feature_art.h"

#include <span>

// The pictures and sounds of the match lobby and the team fight.
namespace online {

extern const std::span<const ArtRow> arenaPictures;
extern const std::span<const SoundRow> arenaSounds;

// Families; each gets a whole name.
bool paintMonsterIcon(std::string_view name, Picture& result);
bool paintSkillIcon(std::string_view name, Picture& result);
bool paintLevelBadge(std::string_view name, Picture& result);
bool paintTrophyIcon(std::string_view name, Picture& result);

Image paintTrophy(int tier, float zoom);

}
