// Where the games of one user on one machine find their private relay. Who lives is told by locks on the
// bytes of one file, which the system takes back from a process however it ends.
#pragma once

#include "relay/net/login.h"

#include <filesystem>
#include <optional>

namespace relay {

class LocalFolder
{
public:
    // Below XDG_RUNTIME_DIR, else in the cache folder. Not in the profile: two players have two of those.
    static std::filesystem::path usualPlace();

    // Makes the folder. Throws when it can't, or when others could write there.
    explicit LocalFolder(const std::filesystem::path& path);
    LocalFolder(const LocalFolder&) = delete;
    // Gives up whatever was claimed.
    ~LocalFolder();

    const std::filesystem::path& path() const { return folder; }

    void claimAsGame();
    // False when another relay lives.
    bool claimAsRelay();
    void publish(const Login& login);

    // These tell of the claims of others only.
    int gameCount() const;
    bool hasRelay() const;
    std::optional<Login> published() const;

private:
    bool claim(int byte);
    bool isClaimed(int byte) const;

    std::filesystem::path folder;
    int locks;
};

}
