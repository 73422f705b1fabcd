#include "game/meta/attendance/art.h"

namespace attendance {
namespace {

// clang-format off
art::Landscape prizeNight()
{
    using namespace art::shape;
    return {.sky = {0xd8689c, 0x8848a8, 0x48348c, 0x282060},
            .ground = {{moon, 46, 46, 27, 0xffe9a8, 0xffffff, 0}, {peaks, 0, 12, 20, 0x4c3484, 0x4c3484, 60},
                       {meadow, 0, 9, 0, 0x38306c, 0x8878d8, 0}},
            .strewn = {{stars, 0.35f, 1, 9, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape festival()
{
    using namespace art::shape;
    return {.sky = {0xf09868, 0xb0589c, 0x583c94, 0x282060},
            .ground = {{firework, 36, 80, 20, 0xffe060, 0xffffff, 0}, {firework, 160, 84, 17, 0xff80b0, 0xffffff, 0},
                       {firework, 100, 96, 12, 0x80e0ff, 0xffffff, 0}, {hills, 0, 24, 18, 0x48347c, 0x48347c, 70},
                       {paving, 0, 16, 0, 0x7868a8, 0x584888, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// A leaf of the calendar; its number stands on the coloured head.
constexpr std::string_view leaf =
    "B -19 -22 38 44 b-; B -19 -22 38 42 b; R -19 -21 38 12 a; R -18 -22 36 2 a+; R -19 -10 38 1 a-;"
    "|E 13 -17 1.6 1.6 a=";

constexpr std::string_view stampMark =
    "e 0 0 11.5 11.5 green; A 0 0 9.5 0 360 1 lime; L -5 0 -2 4 3.2 white; L -2 4 5 -4 3.2 white";

constexpr std::string_view stampTool =
    "l 0 -26 0 -10 7 wood; e 0 -31 9 8 red; *; b -15 -10 30 9 wood; r -14 -2 28 4 forest";

// The stamp comes down, rests and leaves its mark.
Image paintStamping(int frame, float zoom)
{
    constexpr int heights[] = {30, 34, 35, 18, 0, -2, 0, 12, 26};
    const art::Size room{static_cast<int>(44 * zoom), static_cast<int>(150 * zoom)};
    Image image(room.width, room.height);
    if (frame >= 4) image.draw(art::pictureOf({.recipe = stampMark, .zoom = zoom, .size = room}).image, 0, 0);
    image.draw(art::pictureOf({.recipe = stampTool, .zoom = zoom, .size = room}).image, 0,
               static_cast<int>(static_cast<float>(8 - heights[frame]) * zoom));
    return image;
}

// Running lights around today's reward.
Image paintLights(int width, int height, int frame)
{
    Image image(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const int fromSide = std::min(x, width - 1 - x), fromEnd = std::min(y, height - 1 - y);
            const int depth = std::min(fromSide, fromEnd);
            if (depth > 2 || fromSide + fromEnd < 2) continue;
            const bool isLit = (x + y + 2 * frame) % 8 < 3;
            image.set(x, y, rgb(depth == 0 ? 0x2a1b2e : isLit ? 0xffffff : 0xffc02c));
        }
    return image;
}

constexpr ArtRow pictureRows[] = {
    {.name = "attend_leaf", .recipe = leaf, .colors = "sky,white", .borders = {9, 9, 15, 6}},
    {.name = "attend_leaf_week", .recipe = leaf, .colors = "red,cream", .borders = {9, 9, 15, 6}},
    {.name = "attend_leaf_on", .recipe = leaf, .colors = "orange,yellow", .borders = {9, 9, 15, 6}},
    {.name = "attend_leaf_off", .recipe = leaf, .colors = "grey,silver", .borders = {9, 9, 15, 6}},
    {.name = "attend_today", .paint = [](int frame) { return paintLights(43, 50, frame); }, .outline = false,
     .frames = 4, .seconds = 0.5f},
    {.name = "attend_today_big", .paint = [](int frame) { return paintLights(207, 83, frame); }, .outline = false,
     .frames = 4, .seconds = 0.5f},
    {.name = "ui_attend_mysterybox", .from = "box_mystery"},
    {.name = "ui_attend_weeklybox", .from = "box_weekly"},
    {.name = "ui_attend_custombox", .from = "custom_box"},
    {.name = "ui_attendance_effect",
     .recipe = "@1 t -12 -8 3; @2 t -12 -8 5; @2 t 13 8 2; @3 t 13 8 5; @3 t 11 -10 2; @4 t 11 -10 4; @4 t -12 9 3",
     .size = {40, 40}, .outline = false, .frames = 4, .seconds = 0.4f},
    {.name = "ui_attendance_reward",
     .recipe = "@1 t -28 -18 4; @2 t -28 -18 7; @2 t 30 12 3; @3 t 30 12 6; @3 t 20 -28 3; @4 t 20 -28 7; @4 t -30 16 4",
     .size = {84, 84}, .outline = false, .frames = 4, .seconds = 0.6f},

    {.name = "attend_stamp", .recipe = stampMark},
    {.name = "attend_stamp_big", .recipe = stampMark, .zoom = 2},
    {.name = "attend_check", .paint = [](int frame) { return paintStamping(frame, 1); }, .outline = false,
     .frames = 9, .seconds = 0.7f, .repeat = art::Once, .events = {{4, 1}}},
    {.name = "attend_check_big", .paint = [](int frame) { return paintStamping(frame, 2); }, .outline = false,
     .frames = 9, .seconds = 0.9f, .repeat = art::Once, .events = {{4, 1}}},

    {.name = "attend_prize_stage", .landscape = prizeNight,
     .recipe = "b -81 29 48 9 gold; &R -81 34 48 1 gold-; e -57 28 25 4 yellow;"
               "@1 t -88 -20 4; @1 t -26 6 3; @2 t -28 -26 4; @2 t -90 8 3",
     .size = {203, 79}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "attend_finale", .landscape = festival, .recipe = "@1 t -40 -44 4; @1 t 36 -20 3; @2 t 30 -46 4; @2 t -34 -14 3",
     .size = {196, 110}, .corners = 5, .frames = 2, .seconds = 0.8f},

    {.name = "attend_host", .person = "as=salesman"},
    {.name = "attend_glad_host", .person = "as=salesman hands=cheer face=happy"},
    {.name = "ui_attendance_salesman_on", .from = "attend_host", .motion = art::Appear, .seconds = 0.9f,
     .pivot = art::feet, .units = 4.5f},
    {.name = "ui_attendance_salesman_idle", .from = "attend_host", .motion = art::Breathe, .pivot = art::feet, .units = 4.5f},
    {.name = "ui_attendance_salesman_get", .from = "attend_glad_host", .motion = art::Hop, .pivot = art::feet, .units = 4.5f},
};

constexpr SoundRow soundRows[] = {
    {"sound_attend_stamp", "wood 0 0.12 130 0.6; noise 0 0.07 500 0.5 0.6; bell 0.1 0.2 e6; bell 0.18 0.3 a6"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
