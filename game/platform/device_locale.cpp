#include "game/platform/device_locale.h"

#include "engine/device.h"

static std::string chosen;

const std::string& deviceLocale()
{
    static const std::string own = deviceLanguage();
    return chosen.empty() ? own : chosen;
}

void setDeviceLocale(std::string locale) { chosen = std::move(locale); }
