/*
 * Holds a locale override in memory that outranks the device's language until emptied.
 */
#include "game/localisation/device_locale.h"

#include "engine/device.h"

static std::string startedWith;

std::string deviceLocale() { return startedWith.empty() ? deviceLanguage() : startedWith; }
void setDeviceLocale(std::string locale) { startedWith = std::move(locale); }
