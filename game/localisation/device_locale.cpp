#include "game/localisation/device_locale.h"

#include "engine/device.h"
#include "engine/preferences.h"
#include "engine/world.h"

static std::string startedWith;

std::string deviceLocale()
{
    if (!startedWith.empty()) return startedWith;
    const std::string& chosen = World::current().preferences().text("language");
    return chosen.empty() ? deviceLanguage() : chosen;
}

void setDeviceLocale(std::string locale) { startedWith = std::move(locale); }

void chooseLocale(const std::string& locale)
{
    startedWith.clear();
    World::current().preferences().set("language", locale);
    World::current().preferences().save();
}
