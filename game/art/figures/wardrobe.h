#pragma once
#include <span>
#include <string>
#include <string_view>

namespace art {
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

// A look with its `as=` replaced by what that figure wears.
std::string spelledOut(std::string_view look);

// The look of a key that may have a title before it ("junglesalesman").
std::string lookWithTitle(std::string_view key);

// Nobody has dressed this key: it is a known figure with a title that has no clothes of its own.
bool isLookGuessed(std::string_view key);
}
