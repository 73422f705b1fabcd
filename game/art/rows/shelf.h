#pragma once
#include "game/art/feature_art.h"

#include <span>
#include <string>
#include <unordered_map>
#include <vector>

namespace art {
// Rows of art and sound, found by the names of the pictures, clips and sounds that they make.
class Shelf
{
public:
    void add(std::span<const ArtRow> rows);
    void add(std::span<const SoundRow> rows);

    bool sprite(std::string_view name, Picture& result) const;
    bool clip(std::string_view name, Clip& result) const;
    bool sound(std::string_view name, Samples& result) const;

    const ArtRow* find(std::string_view name) const;
    const std::vector<std::string>& namesGivenTwice() const { return twice; }

private:
    // One of a row's clips.
    struct Act
    {
        const ArtRow* row = nullptr;
        Motion motion = Still;
        bool taken = false; // of a stair item
    };
    Act findAct(std::string_view clip) const;

    std::unordered_map<std::string, const ArtRow*> pictures;
    std::unordered_map<std::string, const SoundRow*> sounds;
    std::vector<const ArtRow*> families;
    std::vector<std::string> twice;
};

// The rows of all features, listed when the first name is asked for. The kit, which knows the features,
// defines it.
const Shelf& shelf();

// What belongs to no feature: rewards, tickets, what is paid with.
std::span<const ArtRow> commonRows();

// The names of all clips that a row makes under one of its names.
std::vector<std::string> clipsOf(const ArtRow& row, std::string_view name);

std::vector<std::string> examplesOf(const ArtRow& family);

Samples soundOf(const SoundRow& row);
}
