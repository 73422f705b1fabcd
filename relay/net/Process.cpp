#include "relay/net/Process.h"

#include "relay/core/Link.h"

#include <csignal>
#include <fcntl.h>
#include <fstream>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>

namespace relay {
namespace {

namespace fs = std::filesystem;

fs::path programFolder() { return fs::read_symlink("/proc/self/exe").parent_path(); }

fs::path firstExisting(std::initializer_list<fs::path> places)
{
    std::error_code ignored;
    for (const fs::path& place : places)
        if (fs::exists(place, ignored)) return place;
    throw std::runtime_error(places.begin()->filename().string() + " is missing; ./play sees to it.");
}

std::vector<char*> pointersTo(const std::vector<std::string>& texts)
{
    std::vector<char*> pointers;
    for (const std::string& text : texts) pointers.push_back(const_cast<char*>(text.c_str()));
    pointers.push_back(nullptr);
    return pointers;
}

}

fs::path relayProgram() { return firstExisting({programFolder() / "vantrel-relay"}); }

fs::path serverProgram()
{
    return firstExisting({programFolder().parent_path() / "nats/usr/sbin/nats-server",
                          "/usr/sbin/nats-server", "/usr/local/bin/nats-server", "/usr/bin/nats-server"});
}

fs::path serverConfiguration(const std::string& name)
{
    return firstExisting({programFolder() / "relay-config" / name});
}

Process::Process(const Command& command)
{
    std::vector<std::string> variables;
    for (const auto& [name, value] : command.environment) variables.push_back(name + '=' + value);
    const std::vector<char*> words = pointersTo(command.words);
    const std::vector<char*> environment = pointersTo(variables);
    const pid_t parent = getpid();

    pid = fork();
    if (pid < 0) throw std::runtime_error(command.words[0] + " can't be started.");
    if (pid > 0) return;

    // Other threads may have held locks: nothing but system calls from here on.
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    if (getppid() != parent || chdir(command.folder.c_str()) != 0) _exit(127);
    dup2(open("/dev/null", O_RDONLY), STDIN_FILENO);
    dup2(open("log", O_WRONLY | O_CREAT | O_APPEND, 0600), STDOUT_FILENO);
    dup2(STDOUT_FILENO, STDERR_FILENO);
    closefrom(STDERR_FILENO + 1);
    execve(words[0], words.data(), environment.data());
    _exit(127);
}

Process::~Process()
{
    signal(SIGKILL);
    reap(0);
}

void Process::signal(int number)
{
    if (!hasEnded) kill(pid, number);
}

bool Process::isRunning()
{
    reap(WNOHANG);
    return !hasEnded;
}

bool Process::succeeds()
{
    reap(0);
    return status == 0;
}

void Process::reap(int options)
{
    while (!hasEnded) {
        const pid_t ended = waitpid(pid, &status, options);
        if (ended == 0) return;
        hasEnded = ended == pid || errno != EINTR;
    }
}

int portOf(Process& server, const fs::path& folder, const std::string& purpose)
{
    // It holds one line: {"nats":["nats://127.0.0.1:4222"],"cluster":[…]}
    const fs::path file = folder / ("nats-server_" + std::to_string(server.id()) + ".ports");
    for (const double end = secondsNow() + 20; server.isRunning() && secondsNow() < end;) {
        std::string line;
        std::getline(std::ifstream(file), line);
        const size_t listEnd = line.find("\"]", line.find('"' + purpose + '"'));
        if (listEnd != line.npos) return std::stoi(line.substr(line.rfind(':', listEnd) + 1));
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
    }
    throw std::runtime_error("nats-server doesn't start; see " + (folder / "log").string());
}

std::string drawPassword()
{
    std::string password;
    for (const std::byte byte : drawSecret()) {
        const int number = std::to_integer<int>(byte);
        password += {static_cast<char>('a' + number / 16), static_cast<char>('a' + number % 16)};
    }
    return password;
}

}
