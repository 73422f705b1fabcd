#pragma once
#include "game/art/feature_art.h"
#include "game/art/interface/brush.h"

// clang-format off
namespace team_mode {

// A stand full of people, every other of whom jumps, behind a running track.
inline Image paintStadium(int frame)
{
    constexpr int width = 210, roof = 34, fence = 92;
    constexpr std::uint32_t shirts[] = {0xe88890, 0xf0d080, 0x88b0e8, 0x90d0a8, 0xc0a0e0}, skins[] = {0xf0d0b8, 0xd8b098, 0xb89080};
    Image image(width, 130, rgb(0x7880b8));
    for (int y = 0; y < roof; ++y) image.fillRect(0, y, width, 1, art::lit(rgb(0x58a4ec), y / 6 * 24));
    for (int y = roof + 9; y < fence - 6; y += 11) {
        for (int x = y % 2 * 4; x < width; x += 8) {
            const int top = y - (art::scatter(x, y, 0, 9) + frame) % 2;
            image.fillRect(x, top + 4, 6, 6, rgb(shirts[art::scatter(y, x, 0, 4)]));
            image.fillRect(x + 1, top, 4, 4, rgb(skins[art::scatter(x + 1, y, 0, 2)]));
            image.fillRect(x + 1, top - 1, 4, 2, rgb(0x605880));
        }
        image.fillRect(0, y + 8, width, 2, rgb(0x98a0d0));
    }
    for (int x = 0; x < width; x += 10) {
        const Color stripe = rgb(x % 20 ? 0xfff4e8 : 0xec6870);
        image.fillRect(x, roof - 5, 10, 7, stripe);
        art::fillDisc(image, static_cast<float>(x + 5), roof + 1, 5, stripe);
        image.fillRect(x, fence, 10, 9, rgb(x % 60 < 30 ? 0xfff4e8 : 0xf8d060));
    }
    image.fillRect(0, fence + 9, width, 7, rgb(0x84c868));
    image.fillRect(0, fence + 16, width, 22, rgb(0xd88068));
    for (const int lane : {16, 22, 30}) image.fillRect(0, fence + lane, width, 1, rgb(0xfff4e8));
    return image;
}

constexpr ArtRow pictureRows[] = {
    {.name = "ui_team_arena", .paint = paintStadium,
     .recipe = "|l 88 -50 88 -37 2 steel; |b 78 -59 20 10 steel; |E 83 -54 2.5 2.5 yellow; |E 92 -54 2.5 2.5 yellow;"
               "|l 46 -56 46 -37 1.2 silver; l 0 -59 0 -37 1.2 silver; @1 |p gold 47 -56 60 -53 47 -48; @2 |p gold 47 -56 59 -50 47 -48;"
               "@1 p red 1 -59 14 -53 1 -51; @2 p red 1 -59 14 -56 1 -51",
     .size = {210, 130}, .corners = 5, .frames = 2, .seconds = 0.6f, .repeat = art::Loop},
    {.name = "ui_team_step1", .recipe = "r -30 0 60 22 red; |S 19 13 4.5 yellow; b -32 -2 64 6 cream; &R -32 3 64 1 gold"},
    {.name = "ui_team_step2", .recipe =
        "r -30 0 60 37 blue; |S 19 13 4.5 yellow; &R -30 25 60 3 white; &R -30 30 60 2 sky; b -32 -2 64 6 cream; &R -32 3 64 1 gold"},
    {.name = "ui_team_step3", .recipe =
        "r -30 0 60 52 purple; |S 19 13 4.5 yellow; &R -30 40 60 3 white; &R -30 45 60 2 lilac; &R -30 35 60 2 lilac; b -32 -2 64 6 cream; &R -32 3 64 1 gold"},
    {.name = "ui_team_select_ani", .recipe = "e 0 0 14 14 green; *; R -8 -2 16 4 white; R -2 -8 4 16 white", .motion = art::Pulse},
    {.name = "team_change",
     .recipe = "@1 s 0 0 14 white; @2 A 0 0 15 0 360 5 yellow; @2 s 0 0 8 white; @3 A 0 0 24 0 360 3 yellow;"
               "@3 |s 17 -17 6 gold; @3 |s 17 17 6 gold; @4 A 0 0 30 0 360 1.5 cream; @4 |s 24 -24 5 gold;"
               "@4 |s 24 24 5 gold; @5 |t 29 -29 4; @5 |t 29 29 4",
     .outline = false, .frames = 5, .seconds = 0.4f, .repeat = art::Once},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {{"sound_team_change", "triangle 0 0.08 g5; triangle 0.07 0.08 c6; bell 0.14 0.3 g6"}};
constexpr std::span<const SoundRow> sounds = soundRows;

}
// clang-format on
