#pragma once
#include "engine/layout.h"
#include "game/events/chuseok2022/event.h"
#include "game/localisation/text.h"

// What the event's screens share.
namespace chuseok2022 {

inline const char* said(const Line& line) { return text(line.korean, line.english); }

// The judge at his desk, and who stands before him: 618 × 450 units. Returns the latter.
Object& showCourt(const Layout& scene, const StoryFigure& accused);

}
