#include "engine/device.h"

#include <SDL.h>
#include <cstdlib>
#include <cstring>
#include <memory>

std::string deviceLanguage()
{
    for (const char* setting : {"LC_ALL", "LC_MESSAGES", "LANG"})
        if (const char* language = std::getenv(setting); language && *language) {
            const std::string locale(language, std::strcspn(language, ".@"));
            return locale == "C" || locale == "POSIX" ? "en" : locale;
        }
    return "en";
}

void openPage(const std::string& address)
{
    if (address.starts_with("https://")) SDL_OpenURL(address.c_str());
}

static std::string ownClipboard;

void setClipboard(const std::string& text)
{
    ownClipboard = text;
    if (SDL_WasInit(SDL_INIT_VIDEO)) SDL_SetClipboardText(text.c_str());
}

std::string clipboard()
{
    if (!SDL_WasInit(SDL_INIT_VIDEO)) return ownClipboard;
    const std::unique_ptr<char, void (*)(void*)> text(SDL_GetClipboardText(), SDL_free);
    return text ? text.get() : "";
}
