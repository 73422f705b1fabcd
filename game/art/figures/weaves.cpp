/*
 * Keeps the patterns of cloth and hair as small tiles of letters and tells which colours a pattern
 * has at a pixel. findWeave gives a Fabric its tile, and Fabric::at then reads one letter of it
 * and answers with a whole ramp, not a single colour, so shading remains possible on top of the
 * pattern.
 */
#include "game/art/figures/weaves.h"

#include "engine/log.h"

#include <algorithm>
#include <string>

namespace art {
// A tile that repeats: rows of one length, separated by "/". "." is the ground, "x" the thread, "-" the
// ground's shade, and other letters are dyes.
struct Weave
{
    std::string_view name, tile;
    bool isStretched = false; // once over the whole height of a shape
};

namespace {
constexpr Weave weaves[] = {
    {"bands", "././x/x"},
    {"lines", "./x"},
    {"pinstripes", ".x."},
    {"check", ".x../xxxx/.x../.x.."},
    {"dots", "..../.x../..../...x"},
    {"spots", "....../.xx.../.xx.../....../....xx/....x."},
    {"lattice", "x.../.x.x/..x./.x.x"},
    {"scales", "..../x..x/.xx./..../.xx./x..x"},
    {"knit", "..../..../x.x./.x.x/..../.x.."},
    {"swirl", "xx.../x...x/...xx/..xx./.xx.."},
    {"camo", "xx....x./x...xxx./...xx.../.x....../xxx...xx/.x...xx."},
    {"stars", "......./..x..../.xxx.../..x..../......./.....x./......."},
    {"glitter", "x..../...x./.x.../....x/..x.."},
    {"print", "....../.xx.xx/....../.x.xxx"},
    {"ribs", ".-"},
    {"quilt", "././-"},
    {"wound", "--..../..--../....--"},
    {"glass", "ww...../w.....w/.....ww/....ww./...ww../..ww.../.ww...."},
    {"galaxy", "..pp...../.pp...w../pp......p/p.w....pp/......pmp/...y..pp./.....bb../....bb..."},
    {"prism", "rroyygssp"},
    {"fade", "../../../.x/x./xx/xx/xx", true},
    {"rainbow", "r/o/y/g/s/p", true},
    {"pastel", "k/k/c/t/i/l", true},
    {"aurora", "tt/tt/ts/ss/sl/ll/lk/kk", true},
    {"rasta", "r/y/.", true},
};

struct Dye
{
    char letter;
    Ramp ramp;
};
constexpr Dye dyes[] = {
    {'r', color("red")},    {'o', color("orange")},
    {'y', color("yellow")}, {'g', color("green")},
    {'s', color("sky")},    {'b', color("blue")},
    {'p', color("purple")}, {'m', color("magenta")},
    {'k', color("pink")},   {'l', color("lilac")},
    {'t', color("mint")},   {'i', color("ice")},
    {'c', color("cream")},  {'w', ramp(0xffffff, 0xffffff, 0xedf0f7, 0x75779f)},
};
}

// The pointer leads into the constant table, so nobody has to free it. After an unknown name it is
// null, which a Fabric takes as plain.
const Weave* findWeave(std::string_view name)
{
    const auto found = std::ranges::find(weaves, name, &Weave::name);
    if (found != std::end(weaves)) return found;
    logError("nothing is woven " + std::string(name));
    return nullptr;
}

// Needs a weave, x and y from 0 up, and for a stretched weave a y below the height.
Ramp Fabric::at(int x, int y, int height) const
{
    // A tile without "/" is a single row. For "check", 19 characters with rows of 4 give (19 + 1)
    // / (4 + 1) = 4 rows.
    const int columns = static_cast<int>(std::min(weave->tile.find('/'), weave->tile.size()));
    const int rows = static_cast<int>(weave->tile.size() + 1) / (columns + 1);
    // Stretched "rasta" has 3 rows, so at height 30 the second one starts at y = 10.
    const int row = weave->isStretched ? y * rows / height : y % rows;
    const char letter = weave->tile[static_cast<std::size_t>(row * (columns + 1) + x % columns)];
    if (letter == 'x') return thread;
    if (letter == '-') return {ground.base, ground.dark, ground.dark, ground.line};
    const auto dye = std::ranges::find(dyes, letter, &Dye::letter);
    // The ground's "." is found here too, simply because it is no dye.
    return dye == std::end(dyes) ? ground : dye->ramp;
}
}
