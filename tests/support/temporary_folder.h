#pragma once
#include <cstdlib>
#include <filesystem>
#include <string>
#include <unistd.h>

// A folder of its own for a test; in memory where there is such a place, because many tests sync what they
// write.
class TemporaryFolder
{
public:
    TemporaryFolder()
    {
        const std::filesystem::path memory = "/dev/shm";
        const bool inMemory = access(memory.c_str(), W_OK) == 0;
        std::string name = (inMemory ? memory : std::filesystem::temp_directory_path()) / "vantrel-XXXXXX";
        path = mkdtemp(name.data());
    }
    ~TemporaryFolder() { std::filesystem::remove_all(path); }
    std::filesystem::path path;
};
