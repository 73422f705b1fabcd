#pragma once
#include "game/art/feature_art.h"

#include <string>

// The families of pictures that art.cpp lists.
namespace status {

constexpr float roomUnits = 4; // of the screen, for each pixel of the room

// "wall_jungle_on" is the piece "jungle", lit. A recipe tells the two apart as the frames 1 and 2.
struct PieceName
{
    explicit PieceName(std::string_view name)
        : word(name.substr(name.find('_') + 1)), frame(word.ends_with("_on") ? 2 : 1)
    {
        if (frame == 2) word.remove_suffix(3);
    }
    std::string_view word;
    int frame;
};

template <class Row, std::size_t count> const Row* rowCalled(const Row (&rows)[count], std::string_view word)
{
    for (const Row& row : rows)
        if (row.word == word) return &row;
    return nullptr;
}

// Something that stands on the floor, with its shadow. Its recipe has 0, 0 between its feet.
Picture standing(const std::string& recipe, std::string_view colors, int frame = 1);

bool paintWall(std::string_view name, Picture& result);
bool paintFrame(std::string_view name, Picture& result);
bool paintFloor(std::string_view name, Picture& result);
bool paintTable(std::string_view name, Picture& result);
bool paintShelf(std::string_view name, Picture& result);
bool paintBed(std::string_view name, Picture& result);
bool paintDeco(std::string_view name, Picture& result);

bool paintStatusIcon(std::string_view name, Picture& result);
bool paintTrophy(std::string_view name, Picture& result);
bool paintTier(std::string_view name, Picture& result);

}
