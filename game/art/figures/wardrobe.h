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

// What somebody with a title wears over the usual clothes.
std::span<const Outfit> titleOutfits();

// What a character or one of its skins looks like, by its asset key ("salesman"); empty when nobody is called
// so.
std::string lookOf(std::string_view key);

// The same for a key that may have a title before it ("junglesalesman").
std::string lookWithTitle(std::string_view key);
