#include "engine/device.h"

#include <SDL.h>
#include <cstdlib>

std::string deviceLanguage()
{
    for (const char* setting : {"LC_ALL", "LC_MESSAGES", "LANG"})
        if (const char* language = std::getenv(setting); language && *language) {
            const std::string letters = std::string(language).substr(0, 2);
            return letters == "C" || letters == "C." || letters == "PO" ? "en" : letters;
        }
    return "en";
}

void openPage(const std::string& address)
{
    if (address.starts_with("https://")) SDL_OpenURL(address.c_str());
}
