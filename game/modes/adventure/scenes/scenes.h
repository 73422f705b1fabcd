#pragma once
#include "game/art/feature_art.h"
#include "game/core/ids/adventure.h"

#include <span>
#include <string>

namespace adventure {

// The picture of an event, of an ending ("gameclear2"), or of the page's ground ("bg").
std::string sceneName(ADVENTURE_TYPE map, std::string_view scene);
std::string outcomeSceneName(ADVENTURE_TYPE map, EVENT_TYPE event, int number, bool isSuccess);

// An event is its place and the thing that it is about; an outcome adds what was found or met, and the
// weather.
bool scenePicture(std::string_view name, Picture& result);

extern const std::span<const ArtRow> talePictures;
extern const std::span<const SoundRow> taleSounds;

}
