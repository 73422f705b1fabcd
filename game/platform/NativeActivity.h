#pragma once
#include "engine/object.h"

#include <string>
#include <string_view>
#include <variant>
#include <vector>

using NativeArgument = std::variant<std::string, int, bool>;

// The phone's own part of the game. It is called by the names of its methods, and answers later by the names
// of Setup's.
class NativeActivity : public Component
{
public:
    virtual void call(std::string_view method, const std::vector<NativeArgument>& arguments) = 0;
    virtual int installedVersion() const = 0;
    virtual bool isNetworkReachable() const = 0;
    virtual bool isInFront() const { return false; } // the store's own screen waits for the player
};
