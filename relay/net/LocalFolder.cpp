#include "relay/net/LocalFolder.h"

#include <fcntl.h>
#include <fstream>
#include <sys/stat.h>
#include <unistd.h>

namespace relay {
namespace {

constexpr int relayByte = 0;
constexpr int publishedByte = 1; // without it, the address is that of a relay that was killed
constexpr int firstGameByte = 2;
constexpr int mostGames = 64;

struct flock lockOn(int byte)
{
    return {.l_type = F_WRLCK, .l_whence = SEEK_SET, .l_start = byte, .l_len = 1};
}

}

std::filesystem::path LocalFolder::usualPlace()
{
    constexpr std::pair<const char*, const char*> places[] = {{"XDG_RUNTIME_DIR", "vantrel-relay"},
                                                              {"XDG_CACHE_HOME", "vantrel-relay"},
                                                              {"HOME", ".cache/vantrel-relay"}};
    for (const auto& [variable, below] : places) {
        const char* base = std::getenv(variable);
        struct stat facts;
        // After su, they may be somebody else's.
        const bool isForeign = base && stat(base, &facts) == 0 && facts.st_uid != geteuid();
        if (base && base[0] == '/' && !isForeign) return std::filesystem::path(base) / below;
    }
    return "/tmp/vantrel-relay-" + std::to_string(geteuid());
}

LocalFolder::LocalFolder(const std::filesystem::path& path) : folder(std::filesystem::absolute(path))
{
    std::error_code ignored;
    std::filesystem::create_directories(folder.parent_path(), ignored);
    mkdir(folder.c_str(), 0700);
    struct stat facts;
    const bool isOwn = lstat(folder.c_str(), &facts) == 0 && S_ISDIR(facts.st_mode) &&
                       facts.st_uid == geteuid() && (facts.st_mode & (S_IWGRP | S_IWOTH)) == 0;
    locks = isOwn ? open((folder / "locks").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600) : -1;
    if (locks < 0)
        throw std::runtime_error("The local relay needs " + folder.string() + " as a private folder.");
}

LocalFolder::~LocalFolder() { close(locks); }

void LocalFolder::claimAsGame()
{
    for (int game = 0; game < mostGames; ++game)
        if (claim(firstGameByte + game)) return;
    throw std::runtime_error("The local relay has no place for another game.");
}

bool LocalFolder::claimAsRelay() { return claim(relayByte); }

void LocalFolder::publish(const Login& login)
{
    const std::filesystem::path draft = folder / "address.new";
    std::ofstream file(draft);
    std::filesystem::permissions(draft,
                                 std::filesystem::perms::owner_read | std::filesystem::perms::owner_write);
    file << login.address << ' ' << login.user << ' ' << login.password << std::endl;
    if (!file) throw std::runtime_error(draft.string() + " can't be written.");
    std::filesystem::rename(draft, folder / "address");
    claim(publishedByte);
}

int LocalFolder::gameCount() const
{
    int count = 0;
    for (int game = 0; game < mostGames; ++game) count += isClaimed(firstGameByte + game);
    return count;
}

bool LocalFolder::hasRelay() const { return isClaimed(relayByte); }

std::optional<Login> LocalFolder::published() const
{
    if (!isClaimed(publishedByte)) return {};
    Login login;
    std::ifstream file(folder / "address");
    if (!(file >> login.address >> login.user >> login.password)) return {};
    return login;
}

bool LocalFolder::claim(int byte)
{
    struct flock lock = lockOn(byte);
    return fcntl(locks, F_OFD_SETLK, &lock) == 0;
}

bool LocalFolder::isClaimed(int byte) const
{
    struct flock lock = lockOn(byte);
    return fcntl(locks, F_OFD_GETLK, &lock) == 0 && lock.l_type != F_UNLCK;
}

}
