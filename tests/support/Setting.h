#pragma once
#include <cstdlib>
#include <optional>
#include <string>

// What the environment tells the game, for as long as this lives.
class Setting
{
public:
    Setting(std::string name, const std::string& value) : name(std::move(name))
    {
        if (const char* before = std::getenv(this->name.c_str())) former = before;
        setenv(this->name.c_str(), value.c_str(), 1);
    }
    ~Setting() { former ? setenv(name.c_str(), former->c_str(), 1) : unsetenv(name.c_str()); }
    Setting(const Setting&) = delete;

private:
    std::string name;
    std::optional<std::string> former;
};
