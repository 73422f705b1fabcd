#pragma once
#include <SDL_ttf.h>

#include <cstdint>
#include <unordered_map>
#include <vector>

// One letter as coverage, 0…255 for each pixel, with its place relative to the pen on the base line.
struct Glyph
{
    int left = 0, top = 0; // of the first pixel; up is positive
    int width = 0, height = 0;
    std::vector<std::uint8_t> cover;
};

// Korean, Japanese and Chinese share many characters, and write some of them differently.
enum class HanForms { Korean, Japanese, Simplified, Traditional };

// The game's font: Noto Sans CJK in bold, or the file that VANTREL_FONT names. Without one, letters have a
// width but no shape, so that the rules of the game still run.
class Font
{
public:
    static Font& shared();
    static void setHanForms(HanForms forms); // what is drawn already stays as it is

    bool found() const { return face != nullptr; }
    // Width of a letter as a part of the font's size.
    float advance(char32_t letter);
    // The letter at a size in pixels; with an outline, the shape that lies behind it.
    const Glyph& glyph(char32_t letter, int size, float outline = 0);

private:
    Font();
    void open();
    void setSize(int pixels);
    Glyph render(char32_t letter, int size);

    static inline HanForms wantedForms = HanForms::Korean;

    HanForms forms{};
    TTF_Font* face = nullptr;
    int faceSize = 0;
    std::unordered_map<char32_t, float> advances;
    std::unordered_map<std::uint64_t, Glyph> glyphs;
};
