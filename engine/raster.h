#pragma once
#include "engine/output.h"

#include <cstdint>
#include <vector>

// Draws without a GPU, into pixels of the form 0x..RRGGBB. The screen is cut into small tiles. One whose
// stamps are those of the last frame stays as it is, and in the others nothing is drawn that a solid stamp
// hides.
class Raster : public Output
{
public:
    // The next frame is drawn in full. Nobody else may write there; `pitch` counts pixels.
    void drawInto(void* pixels, int width, int height, int pitch);

    std::unique_ptr<Bitmap> bitmapOf(FoldedImage image) override;
    void begin() override;
    void stamp(const Stamp& stamp) override;
    void finish() override;

private:
    using Tiles = std::uint64_t; // of one band, a bit for each
    struct Laid
    {
        Stamp stamp;
        PixelBox bounds;
        std::uint64_t mark; // differs when it looks different
    };
    struct Band // a row of tiles
    {
        std::vector<std::size_t> stamps;
        std::vector<std::uint64_t> marks; // of what each tile shows
        std::uint64_t mark = 0;           // of all its stamps, the hidden ones too
    };

    void drawBand(Band& band, const PixelBox& box);
    void draw(const Stamp& stamp, const PixelBox& box);

    std::uint32_t* pixels = nullptr;
    PixelBox screen;
    int pitch = 0, tileWidth = 1;
    std::uint64_t bitmapsMade = 0;
    std::vector<Laid> laid;
    std::vector<Band> bands;
    std::vector<std::pair<const Laid*, Tiles>> seen; // in one band, the topmost first
    std::vector<std::uint32_t> spareRow;
};
