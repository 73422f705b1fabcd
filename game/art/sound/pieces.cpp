#include "game/art/sound/score.h"

namespace art {
// Keys, scales, chords and instruments give each map and event its place; without a written melody, the name
// makes one.
// clang-format off
namespace {
constexpr std::string_view mainTheme =
    "351'-535-"
    "6-1'653--"
    "461'-6-46"
    "5-7-2'-75"
    "351'-5351'"
    "3'-2'1'6-1'-"
    "6-546-54"
    "2-5-7-5-"
    "1'-6-4-61'"
    "2'-7-5-72'"
    "3'-2'75-7-"
    "1'-71'6---"
    "61'4'-3'-1'6"
    "572'-4'-3'2'"
    "3'-1'-5-3-"
    "5-567-2'-";

constexpr Piece all[] = {
    // name, tempo, key, scale, chords, lead, chime, bass, drums, beats in a bar, melody
    {"main",           148, 60, "major",      "1645 1645 4536 4515", "chip",     "pluck",    "bass",      "pop",     4, mainTheme},
    {"hard",           168, 57, "harmonic",   "1161 1165 4415 6755", "brass",    "chip",     "synthbass", "rock",    4},
    {"china",          140, 62, "china",      "1565 1561 6523 5651", "koto",     "koto",     "bass",      "bounce",  4},
    {"korea",          132, 60, "korea",      "1455 1451 4154 1551", "flute",    "koto",     "bass",      "tribal",  4},
    {"folkpainting",   124, 65, "korea",      "1514 1551 4415 4551", "koto",     "harp",     "bass",      "soft",    4},
    {"winter",         144, 67, "major",      "1645 1451 4163 4251", "musicbox", "bells",    "bass",      "sleigh",  4},
    {"snowvillage",    136, 65, "major",      "1425 1451 6341 4551", "bells",    "musicbox", "bass",      "sleigh",  4},
    {"france",         168, 60, "major",      "1155 5511 4411 2551", "reed",     "reed",     "tuba",      "waltz",   3},
    {"usa",            156, 64, "mixolydian", "1171 1175 4471 4751", "brass",    "pluck",    "bass",      "rock",    4},
    {"stoneage",       138, 57, "blues",      "1111 4411 5411 1451", "marimba",  "marimba",  "bass",      "tribal",  4},
    {"pirate",         200, 62, "dorian",     "1717 1751 3747 1751", "reed",     "pluck",    "tuba",      "jig",     3},
    {"treasureisland", 142, 60, "major",      "1451 1451 6425 1451", "marimba",  "pluck",    "bass",      "calypso", 4},
    {"cooking",        152, 65, "major",      "1625 1625 4162 2551", "flute",    "marimba",  "tuba",      "bounce",  4},
    {"secretgarden",   120, 62, "dorian",     "1417 1471 3471 4751", "flute",    "harp",     "bass",      "soft",    4},
    {"dreamland",      126, 65, "lydian",     "1212 1261 6253 4251", "musicbox", "harp",     "bass",      "soft",    4},
    {"darkforest",     128, 57, "minor",      "1614 1651 4673 4551", "flute",    "harp",     "bass",      "spooky",  4},
    {"magic",          138, 59, "harmonic",   "1451 1651 4136 4551", "bells",    "harp",     "bass",      "soft",    4},
    {"seabed",         118, 63, "lydian",     "1512 1521 6325 4251", "harp",     "musicbox", "bass",      "soft",    4},
    {"ghost",          132, 57, "harmonic",   "1161 1451 6451 4551", "ghost",    "marimba",  "bass",      "spooky",  4},
    {"pumpkinvillage", 144, 60, "harmonic",   "1515 1451 4165 4551", "reed",     "marimba",  "tuba",      "bounce",  4},
    {"collapsedcity",  146, 55, "minor",      "1637 1675 4163 6751", "chip",     "chip",     "synthbass", "rock",    4},
    {"starwar",        150, 57, "minor",      "1667 1675 4637 6755", "brass",    "chip",     "synthbass", "march",   4},
    {"dance",          128, 57, "minor",      "1637 1637 4163 6755", "chip",     "chip",     "synthbass", "dance",   4},
    {"zombie",         134, 55, "blues",      "1171 1175 4171 6551", "ghost",    "organ",    "synthbass", "rock",    4},
    {"fight",          164, 57, "minor",      "1177 6755 4167 4755", "brass",    "chip",     "synthbass", "rock",    4},
    {"battle",         160, 59, "minor",      "1675 1675 4163 4551", "brass",    "chip",     "synthbass", "march",   4},
    {"school",         150, 60, "major",      "1545 1451 6345 2551", "flute",    "pluck",    "bass",      "march",   4},
    {"hiddencatch",    130, 62, "dorian",     "1414 1471 3747 1471", "marimba",  "pluck",    "bass",      "bounce",  4},
    {"fairy",          122, 67, "major",      "1345 1451 6345 4551", "musicbox", "harp",     "bass",      "soft",    4},
};
}
// clang-format on

std::span<const Piece> pieces() { return all; }
}
