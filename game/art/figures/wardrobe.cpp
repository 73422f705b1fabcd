#include "game/art/figures/wardrobe.h"

#include <unordered_map>

namespace {
struct Outfit
{
    std::string_view key, look;
};

constexpr Outfit characters[] = {
    {"salesman", "face=boy hair=short:brown top=suit legs=long:navy shoes=flat tool=briefcase"},
};
}

std::string_view lookOf(std::string_view key)
{
    static const auto looks = [] {
        std::unordered_map<std::string_view, std::string_view> all;
        for (const Outfit& outfit : characters) all.emplace(outfit.key, outfit.look);
        return all;
    }();
    const auto found = looks.find(key);
    return found == looks.end() ? std::string_view{} : found->second;
}
