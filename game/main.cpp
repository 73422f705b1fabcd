#include "engine/app.h"
#include "engine/preferences.h"
#include "game/game.h"

#include <algorithm>
#include <charconv>
#include <iostream>
#include <span>
#include <string_view>

namespace {
constexpr std::string_view usage = R"(Vantrel
  --profile DIR     another folder for everything that is saved
  --language CODE   ko, en, ja, zh_CN, zh_TW, de, fr, es, pt, ru …; the machine's unless told
  --size WxH        of the window, such as 540x960
  --fullscreen
  --mute
)";

// What is written after an option; nothing when it isn't there.
std::string_view valueOf(std::span<const char* const> arguments, std::string_view option)
{
    for (std::size_t i = 1; i + 1 < arguments.size(); ++i)
        if (arguments[i] == option) return arguments[i + 1];
    return {};
}

bool has(std::span<const char* const> arguments, std::string_view option)
{
    return std::ranges::any_of(arguments, [&](std::string_view each) { return each == option; });
}
}

int main(int count, char** given)
{
    const std::span<const char* const> arguments(given, static_cast<std::size_t>(count));
    if (has(arguments, "--help")) {
        std::cout << usage;
        return 0;
    }
    WindowOptions window{.fullscreen = has(arguments, "--fullscreen"), .muted = has(arguments, "--mute")};
    if (const std::string_view size = valueOf(arguments, "--size"); !size.empty()) {
        const char* const end = size.data() + size.size();
        const char* const next = std::from_chars(size.data(), end, window.width).ptr;
        if (next != end) std::from_chars(next + 1, end, window.height);
    }
    Game game({.profile = profileFolder(arguments).string(),
               .language = std::string(valueOf(arguments, "--language")),
               .sound = !window.muted});
    return runWindow(game.world(), window);
}
