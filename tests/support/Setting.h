#pragma once
#include <cstdlib>
#include <string>

// What the environment tells the game, for as long as this lives.
class Setting
{
public:
    Setting(std::string name, const std::string& value) : name(std::move(name))
    {
        setenv(this->name.c_str(), value.c_str(), 1);
    }
    ~Setting() { unsetenv(name.c_str()); }
    Setting(const Setting&) = delete;

private:
    std::string name;
};
