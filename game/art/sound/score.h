#pragma once
#include <array>
#include <cstdint>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace art {
// A piece of music as data: what a composer would write down.
struct Piece
{
    std::string_view name;
    float tempo = 148; // beats a minute, when climbing
    int key = 60;      // the note of the scale's first degree
    std::string_view scale = "major";
    std::string_view chords = "1645 1451 4163 4251"; // a degree for each bar, four lines of four
    std::string_view lead = "flute", chime = "pluck", bass = "bass", drums = "pop";
    int beats = 4;                // in a bar
    std::string_view melody = {}; // see writeMelody(); empty: it is composed from the name
};
std::span<const Piece> pieces();

// One note for each half beat: a degree of the scale, counted from 0 and on into the octaves above and below.
constexpr int held = -100, rest = -101;
using Line = std::vector<int>;

// "1" to "7" with "'" for the octave above and "," for the one below, "-" goes on, "." is silent.
Line writeMelody(std::string_view text);
// Four phrases of four bars, the second and the last like the first, from a few figures that the chords carry
// along.
Line composeMelody(const Piece& piece, std::uint32_t seed);

const std::array<int, 7>& scaleSteps(std::string_view scale);
inline int noteOf(const Piece& piece, int degree)
{
    const int octave = degree >= 0 ? degree / 7 : -((6 - degree) / 7);
    return piece.key + 12 * octave + scaleSteps(piece.scale)[static_cast<std::size_t>(degree - 7 * octave)];
}
}
