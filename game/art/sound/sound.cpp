#include "game/art/sound/sound.h"

#include <cctype>

namespace art {
bool makeSound(std::string_view name, Samples& result)
{
    std::string plain;
    for (const char c : name) plain += static_cast<char>(std::tolower(static_cast<unsigned char>(c)));
    if (plain.starts_with("sound/")) plain.erase(0, 6);
    if (const std::size_t start = plain.find("sound_"); start != std::string::npos) plain.erase(start, 6);
    return makeMusic(plain, result) || makeEffect(plain, result);
}
}
