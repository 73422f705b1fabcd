#include "game/platform/settings.h"

#include "engine/log.h"
#include "engine/preferences.h"
#include "engine/world.h"

#include <cstdlib>
#include <random>

std::string setting(std::string_view name)
{
    std::string variable = "VANTREL_" + std::string(name);
    for (char& letter : variable)
        if (letter >= 'a' && letter <= 'z') letter = static_cast<char>(letter - 'a' + 'A');
    const char* value = std::getenv(variable.c_str());
    return value ? value : "";
}

std::string secretSetting(std::string_view name, std::string_view letters, std::size_t length)
{
    std::string secret = setting(name);
    if (secret.size() == length) return secret;
    if (!secret.empty())
        logOnce("Another value is used for " + std::string(name) + ": it needs " + std::to_string(length) +
                " characters.");
    secret = World::current().preferences().text(name);
    if (secret.size() == length) return secret;
    std::random_device device; // the game's own numbers can be repeated from their seed
    secret.clear();
    while (secret.size() < length)
        secret += letters[std::uniform_int_distribution<std::size_t>(0, letters.size() - 1)(device)];
    World::current().preferences().set(name, secret);
    return secret;
}

std::string deviceIdentifier() { return secretSetting("device_id", "0123456789abcdef", 32); }
