#include "game/art/maps/blocks.h"

#include "game/art/maps/maps.h"
#include "game/art/maps/scenery.h"

Image paintBlock(const BlockLook& look)
{
    constexpr int w = blockWidth, h = blockHeight, step = 6; // rows of the top
    const Color ink = rgb(0x2a1b2e), top = rgb(look.top), front = rgb(look.front);
    const Color dark = shaded(front, 90), bright = lit(front, 80);
    Image image(w, h);
    image.fillRect(0, 1, w, h - 2, ink), image.fillRect(1, 0, w - 2, h, ink);
    image.fillRect(1, 1, w - 2, step, top);
    image.fillRect(1, 1, w - 2, 1, lit(top, 180));
    image.fillRect(1, step, w - 2, 1, shaded(top, 60));
    image.fillRect(1, step + 1, w - 2, h - step - 2, front);

    const int y0 = step + 1, y1 = h - 1;
    if (look.pattern == Front::Bricks)
        for (int row = 0, y = y0; y < y1; y += 4, ++row) {
            for (int x = 1 + (row % 2 ? -5 : 0); x < w - 1; x += 10) {
                for (int i = std::max(x, 1); i < std::min(x + 9, w - 1); ++i) {
                    image.set(i, y, bright);
                    if (y + 3 < y1) image.set(i, y + 3, dark);
                }
                for (int k = 0; k < 4 && y + k < y1; ++k)
                    if (x + 9 < w - 1 && x + 9 > 0) image.set(x + 9, y + k, dark);
            }
        }
    image.fillRect(w - 2, y0, 1, h - y0 - 1, dark);
    image.fillRect(1, h - 2, w - 2, 1, dark);
    return image;
}

Image withoutColor(Image block)
{
    for (int i = 0; i < block.width() * block.height(); ++i) {
        Color& c = block.data()[i];
        const auto grey = static_cast<std::uint8_t>((c.r * 77 + c.g * 150 + c.b * 29) / 256);
        c = {grey, grey, grey, c.a};
    }
    return block;
}

bool paintStair(std::string_view name, Image& result)
{
    if (!name.starts_with("Staircase_")) return false;
    result = paintBlock({0xfff0c8, 0xe8794a, Front::Bricks});
    return true;
}
