#pragma once
#include "engine/image.h"
#include "engine/vec2.h"
#include "game/art/figures/weaves.h"
#include "game/art/palette.h"

#include <array>
#include <cstdint>
#include <string_view>
#include <vector>

namespace art {
// Where a part is attached, and how much it is stretched; a negative x mirrors it.
struct Anchor
{
    Vec2 at;
    Vec2 scale{1, 1};
};

// The colours that a recipe calls by a letter: a to d, s for the skin and h for the hair.
struct Paints
{
    std::array<Ramp, 4> own{};
    Ramp skin{}, hair{};
};

// Paints of up to four names of the palette, separated by ",".
Paints paintsOf(std::string_view names);

std::vector<std::string_view> split(std::string_view text, char separator);
float toFloat(std::string_view word);
void addTwinkle(Image& image, int x, int y, int size);

// Paints a figure from short recipes, whose language game/art/feature_art.h explains. Shapes are shaded with
// light from the top left and get a dark line where they lie over others; the outline comes last.
class Sketch
{
public:
    Sketch(int width, int height);

    // Steps that name frames are painted only in those; frames count from 1.
    void paint(std::string_view recipe, const Anchor& place, const Paints& paints, int frame = 1);
    // A finished picture, with its middle at the place.
    void stamp(const Image& picture, Vec2 middle, bool mirrored = false);
    // A limb: a shaded stroke in screen coordinates.
    void limb(Vec2 from, Vec2 to, float width, const Ramp& ramp);
    // Shapes in the fabric's ground colour get its pattern, from now on.
    void weave(const Fabric& next) { fabric = next; }
    // Everything so far turned by some degrees about a point.
    void turn(float degrees, Vec2 about);
    // Makes everything so far see-through.
    void fade(std::uint8_t alpha);
    // The picture with its outline.
    Image finish(Color outline = ink) const;

    // How far from its anchor a recipe paints at most, in any frame.
    static Vec2 reach(std::string_view recipe);

private:
    enum Tone : std::uint8_t { Light, Base, Dark };
    struct Paint
    {
        Ramp ramp;
        int tone = -1; // -1: as the light falls
    };
    // The pixels of a shape, all of them within a box.
    struct Mask
    {
        std::vector<std::uint8_t> pixels;
        int left = 0, top = 0, right = -1, bottom = -1;
    };

    void shape(char op, bool onLast, std::vector<std::string_view>& words, const Anchor& place,
               const Paints& paints);
    void face(Vec2 at, float apart, std::string_view mood);
    void gloss();
    void pixels(std::string_view rows, int x, int y, int step, const Paints& paints);
    void fill(const Mask& mask, const Paint& paint, bool flat, bool onLast);
    Paint paintOf(std::string_view word, const Paints& paints) const;

    template <class Inside> Mask maskOf(Vec2 from, Vec2 to, Inside inside) const;
    Mask stroke(Vec2 from, Vec2 to, float width) const;
    Mask arc(Vec2 middle, float radius, float from, float to, float width, bool mirrored) const;
    Mask oval(Vec2 middle, Vec2 radius, bool isPlump) const;
    Mask box(Vec2 from, Vec2 to, bool isBlunt) const;
    Mask heart(Vec2 middle, float radius) const;
    Mask polygon(const std::vector<Vec2>& corners) const;
    bool covers(const Mask& mask, int x, int y) const
    {
        return x >= 0 && y >= 0 && x < w && y < h && mask.pixels[static_cast<std::size_t>(y * w + x)];
    }

    int w, h;
    Image image;
    Image finished; // pixels that need no outline: those of stamps and twinkles
    std::vector<std::uint8_t> tones;
    Mask last;
    Fabric fabric;
};
}
