#pragma once
#include <span>
#include <string>
#include <string_view>

struct Outfit
{
    std::string_view key, look;
};

std::span<const Outfit> characterOutfits();
std::span<const Outfit> skinOutfits();

// What a character or one of its skins looks like, by its asset key ("salesman"); empty when nobody is called
// so.
const std::string& lookOf(std::string_view key);
