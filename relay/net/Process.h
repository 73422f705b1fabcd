// Other programs: where they lie, and one that runs as a child.
#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <sys/types.h>
#include <vector>

namespace relay {

// Found from the running program's place, wherever it was built. Each throws when there is none.
std::filesystem::path relayProgram();
std::filesystem::path serverProgram();
std::filesystem::path serverConfiguration(const std::string& name);

struct Command
{
    std::vector<std::string> words; // the first is the program's path
    // The whole environment. Passwords go here, where only the user can look.
    std::map<std::string, std::string> environment;
    std::filesystem::path folder; // it runs there, and writes what it says to the file "log"
};

// It is killed with this object, and with the thread that has started it.
class Process
{
public:
    explicit Process(const Command& command);
    Process(const Process&) = delete;
    ~Process();

    pid_t id() const { return pid; }
    void signal(int number);
    bool isRunning();
    // Waits for its end; true when all went well.
    bool succeeds();

private:
    void reap(int options);

    pid_t pid;
    int status = 0;
    bool hasEnded = false;
};

// Of a server that was started with "--ports_file_dir .": waits until it listens, and tells the port for
// "nats" (clients) or "cluster". Throws when it never does.
int portOf(Process& server, const std::filesystem::path& folder, const std::string& purpose = "nats");

// Letters only: the server's configuration would read a leading digit as a number.
std::string drawPassword();

}
