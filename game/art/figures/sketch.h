#pragma once
#include "engine/image.h"
#include "engine/vec2.h"
#include "game/art/palette.h"

#include <array>
#include <cstdint>
#include <string_view>
#include <vector>

// Where a part is attached, and how much it is stretched; a negative x mirrors it.
struct Place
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

// Paints a figure from short recipes. Shapes are shaded with light from the top left and get a dark line
// where they lie over others; the outline comes last. A recipe is a list of shapes, separated by ";":
//
//     e x y rx ry paint        ellipse           o x y rx ry paint   rounder in its corners
//     r x y w h paint          rectangle         b x y w h paint     without its corner pixels
//     l x y x y width paint    stroke            p paint x y x y …   polygon
//     g x y row/row/row        pixels: "." clear, "#" ink, "w" white, "a" to "d", "s", "h" paints (capital:
//     light),
//                              "1" to "4" the dark tone of a to d, "t" of the skin, "u" of the hair
//
// A capital letter makes a flat detail without light, shade and line. "&" before it keeps it on the shape
// painted last, whose light and shade it takes over. A paint is a letter of Paints or a name of the palette;
// "+", "-" and "=" after it choose the light, dark or line tone. Coordinates count from the place where the
// part is attached.
class Sketch
{
public:
    Sketch(int width, int height);

    void paint(std::string_view recipe, const Place& place, const Paints& paints);
    // A limb: a shaded stroke in screen coordinates.
    void limb(Vec2 from, Vec2 to, float width, const Ramp& ramp);
    // Everything so far turned by some degrees about a point.
    void turn(float degrees, Vec2 about);
    // Makes everything so far see-through.
    void fade(std::uint8_t alpha);
    // The picture with its outline.
    Image finish(Color outline = ink) const;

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

    void shape(char op, bool onLast, std::vector<std::string_view>& words, const Place& place,
               const Paints& paints);
    void pixels(std::string_view rows, int x, int y, int step, const Paints& paints);
    void fill(const Mask& mask, const Paint& paint, bool flat, bool onLast);
    Paint paintOf(std::string_view word, const Paints& paints) const;

    template <class Inside> Mask maskOf(Vec2 from, Vec2 to, Inside inside) const;
    Mask stroke(Vec2 from, Vec2 to, float width) const;
    Mask polygon(const std::vector<Vec2>& corners) const;
    bool covers(const Mask& mask, int x, int y) const
    {
        return x >= 0 && y >= 0 && x < w && y < h && mask.pixels[static_cast<std::size_t>(y * w + x)];
    }

    int w, h;
    Image image;
    std::vector<std::uint8_t> tones;
    Mask last;
};
