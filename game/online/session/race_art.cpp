#include "game/online/session/race_art.h"

#include "game/art/interface/brush.h"

namespace online {
namespace {
constexpr int stageWidth = 224, stageHeight = 134, standsTop = 58, floorTop = 106;
constexpr Color fanColors[] = {rgb(0xf2695c), rgb(0xffd45e), rgb(0x62b8f0),
                               rgb(0x7ed37a), rgb(0xf59ac4), rgb(0xf4ecdc)};
constexpr Color dusk = rgb(0x3a2f6e);

// The rows further back lie deeper in the dusk.
void paintStands(Image& image, int frame)
{
    for (int row = 0; row < 4; ++row) {
        const int y = standsTop + 10 * row;
        const float haze = 0.68f - 0.08f * static_cast<float>(row);
        image.fillRect(0, y + 4, stageWidth, 10, art::mix(rgb(0x6a58a8), dusk, haze));
        for (int x = row % 2 * 4 - 2; x < stageWidth; x += 8) {
            const int seat = (x + 2) * (x + 5) / 7 + row * 5;
            const int top = y - (seat / 3 + frame) % 2;
            art::fillRounded(image, x, top + 4, 7, 7, 2, art::mix(fanColors[seat % 6], dusk, haze));
            art::fillRounded(image, x + 1, top, 5, 5, 1, art::mix(rgb(0xf6c9a0), dusk, haze));
            image.fillRect(x + 2, top, 3, 1, art::mix(seat % 4 ? art::ink : fanColors[1], dusk, haze));
        }
    }
    for (int x = 0; x < stageWidth; x += 14)
        image.fillRect(x, floorTop - 7, 14, 7, x / 14 % 2 ? rgb(0xd9d0e8) : rgb(0xc8505c));
}

void paintPennants(Image& image)
{
    const auto sag = [](int x) { return 40 + (x % 112) * (112 - x % 112) / 400; };
    for (int x = 0; x < stageWidth; ++x) image.set(x, sag(x), rgb(0xd9d0e8));
    for (int x = 3; x < stageWidth; x += 10)
        for (int row = 0; row < 7; ++row)
            image.fillRect(x + row / 2, sag(x + 3) + 1 + row, 7 - row / 2 * 2, 1, fanColors[x / 10 % 5]);
}
}

Image paintRaceStage(int frame)
{
    Image image(stageWidth, stageHeight, dusk);
    for (int band = 0; band < 8; ++band)
        image.fillRect(0, 8 * band, stageWidth, 8,
                       art::mix(rgb(0x262050), rgb(0x9a5a9c), static_cast<float>(band) / 7));
    for (int star = 1; star < 26; ++star)
        image.set(star * star * 13 % stageWidth, star * 11 % 38, rgb(0xfff3c4));
    paintStands(image, frame);
    paintPennants(image);

    image.fillRect(0, floorTop, stageWidth, stageHeight - floorTop, rgb(0xc98a52));
    image.fillRect(0, floorTop, stageWidth, 2, rgb(0x8a5638));
    for (int y = floorTop + 7; y < stageHeight; y += 7) image.fillRect(0, y, stageWidth, 1, rgb(0xb07446));
    for (int y = 0; y < stageHeight - 6; ++y)
        for (int across = -4 - y / 4; across <= 4 + y / 4; ++across) {
            const int x = 8 + y * 2 / 5 + across;
            for (const int lit : {x, stageWidth - 1 - x}) image.blend(lit, y, {255, 244, 200, 38});
        }
    return image;
}

}
