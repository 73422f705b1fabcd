#pragma once
#include "engine/assets.h"

#include <charconv>
#include <string>
#include <string_view>

namespace art {
// Splits "coin_turn_3" into the clip's name and its frame, from 0; -1: no number at the end.
inline int takeFrame(std::string_view& name)
{
    const std::size_t end = name.find_last_of('_');
    int frame = 0;
    if (end == std::string_view::npos || end + 1 == name.size()) return -1;
    const auto [rest, error] = std::from_chars(name.data() + end + 1, name.data() + name.size(), frame);
    if (error != std::errc() || rest != name.data() + name.size()) return -1;
    name = name.substr(0, end);
    return frame - 1;
}

inline Clip filmOf(std::string_view name, int frames, float frameTime, bool loops)
{
    Clip clip;
    for (int i = 1; i <= frames; ++i) clip.frames.push_back(std::string(name) + "_" + std::to_string(i));
    clip.frameTime = frameTime;
    clip.loops = loops;
    return clip;
}
}
