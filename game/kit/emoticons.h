#pragma once
#include "engine/clip_player.h"
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"

#include <string>

// The pictures of emoticons, 156 units square. One that this game doesn't know looks like `update`.

std::string emoticonIcon(EMOTICON_ID emoticonID); // with "_off" it is grey, with "_play" see-through
std::string emoticonClip(EMOTICON_ID emoticonID); // plays once, for 0.8 seconds

ClipPlayer& loopedEmoticon(const Layout& ui, EMOTICON_ID emoticonID, Vec2 at);
