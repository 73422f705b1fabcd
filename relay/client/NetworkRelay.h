// The real relay, as a game sees it.
#pragma once

#include "relay/client/Line.h"
#include "relay/net/login.h"

#include <filesystem>

namespace relay {

class LocalFolder;

class NetworkRelay : public Relay
{
public:
    struct Settings
    {
        Login login; // without an address, the first line starts a private relay on this machine
        std::filesystem::path localFolder;              // of that one; the usual place unless told
        std::function<void(const std::string&)> report; // hears why a line has failed; never a password
    };

    // From now on the private relay counts this game, and stays for it.
    explicit NetworkRelay(Settings settings);
    ~NetworkRelay() override;

    std::unique_ptr<Line> newLine() override;

private:
    Settings settings;
    std::unique_ptr<LocalFolder> presence;
};

}
