#include "game/episodes/fight/art.h"

namespace fight {
namespace {

// clang-format off
art::Landscape trainingHills()
{
    using namespace art::shape;
    return {.sky = {0xffd898, 0xf09878, 0x8c6ca8},
            .ground = {{sun, 110, 120, 34, 0xfff0b8, 0xffffff, 10}, {peaks, 0, 60, 60, 0x8c6c9c, 0xf8e0d8, 110},
                       {pagoda, 176, 50, 70, 0xb85050, 0x50486c, 50}, {bamboo, 20, 44, 130, 0x58905c, 0x88b868, 20},
                       {meadow, 0, 48, 0, 0x6c9858, 0xf0d078, 0}},
            .strewn = {{birds, 0.6f, 0.9f, 50, 14, 0x584868, 0x584868, 40}}};
}

// Rows of spectators who fade into the dark under the roof.
Image paintStands(int width, int height, int frontRow)
{
    constexpr std::string_view looks[] = {"red,dark,peach", "blue,blond,fair", "gold,raven,tan", "green,ginger,peach", "lilac,brown,dusk"};
    constexpr Color night = rgb(0x1c1834);
    std::vector<Image> fans;
    for (const std::string_view colors : looks)
        fans.push_back(art::pictureOf({.recipe = "o 0 11 7 7 a; o 0 0 5 5 c; &R -6 -6 12 4 b; |R 2 0 1 2 ink; R -1 3 2 1 crimson", .colors = colors}).image);
    Image stands(width, height);
    stands.fillRect(0, 0, width, height, night);
    for (int row = 7; row >= 0; --row) {
        const int y = frontRow - 15 * row;
        for (int seat = 0; seat * 16 < width + 16; ++seat)
            stands.draw(fans[static_cast<std::size_t>(seat * seat + 3 * row + seat * row) % fans.size()], seat * 16 - row % 2 * 8 - 4, y + (seat + row) % 3);
    }
    for (int y = 0; y < std::min(height, frontRow + 24); ++y) {
        const int light = std::clamp(130 - (frontRow - y) / 8 * 9, 0, 130);
        const auto dimmed = [light](int tone, int dark) { return static_cast<std::uint8_t>(dark + (tone - dark) * light / 256); };
        for (int x = 0; x < width; ++x) {
            const Color tone = stands.at(x, y);
            stands.set(x, y, {dimmed(tone.r, night.r), dimmed(tone.g, night.g), dimmed(tone.b, night.b), 255});
        }
    }
    return stands;
}

// About the middle of the screen.
Image paintRing()
{
    return art::pictureOf({.recipe =
        "R -160 -26 320 30 navy-; R -160 -26 320 2 steel; R -160 4 320 80 navy=;"
        "p silver -104 4 104 4 150 62 -150 62; &E 0 36 92 21 white; &E 0 36 50 13 sky; &E 0 36 44 10 white; &P red -104 4 -84 4 -110 11; &P blue 104 4 84 4 110 11;"
        "r -150 62 300 22 crimson; R -150 62 300 2 gold; s 0 74 6 gold; |s 44 74 4 white; |s 88 74 4 white;"
        "l -104 -38 104 -38 2.4 red; l -104 -25 104 -25 2.4 white; l -104 -12 104 -12 2.4 blue;"
        "|l 104 -38 150 10 2.4 red; |l 104 -25 150 26 2.4 white; |l 104 -12 150 42 2.4 blue; b -109 -45 10 52 red; b 99 -45 10 52 blue",
        .size = {320, 180}, .outline = false}).image;
}

// The nearest spectators, from behind and against the light of the ring.
void paintRingside(Image& arena, int top)
{
    constexpr std::string_view looks[] = {"navy,dark", "purple,raven", "forest,brown", "crimson,coal"};
    constexpr std::string_view fan = "o 0 22 15 14 a-; o 0 0 10 10 b-; |e 10 2 2 3 dusk-;", arms = "|l 13 15 19 -6 5 a-; |e 19 -9 3.4 3.4 dusk-";
    std::vector<Image> fans;
    for (const std::string_view colors : looks) {
        const std::string recipe = std::string(fan).append(fans.size() % 2 ? arms : "");
        fans.push_back(art::pictureOf({.recipe = recipe, .colors = colors, .size = {50, 76}}).image);
    }
    for (int row = 0, y = top; y < arena.height(); ++row, y += 26)
        for (int seat = 0; seat * 36 < arena.width() + 36; ++seat)
            arena.draw(fans[static_cast<std::size_t>((seat * seat + seat) / 2 + row) % fans.size()], seat * 36 - row % 2 * 18 - 22, y + seat % 2 * 3);
}

template <int width, int height, int ringY> Image paintArena(int)
{
    Image arena = paintStands(width, height, ringY - 42);
    arena.draw(paintRing(), (width - 320) / 2, ringY - 90);
    paintRingside(arena, ringY + 62);
    return arena;
}

template <bool isRed> Image paintVersusBand(int frame)
{
    Image band(320, 116);
    band.fillRect(0, 0, 320, 116, rgb(0xfff0c8));
    band.fillRect(0, 3, 320, 110, rgb(isRed ? 0xc83840 : 0x3860c8));
    for (int line = 0; line < 18; ++line)
        band.fillRect((line * 97 + frame * (isRed ? 80 : 240)) % 320 - 30, 6 + line * 6, 40 + line % 4 * 18, 2, rgb(isRed ? 0xf07860 : 0x70a8f0));
    return band;
}

#define FIST "r -6 6 12 6 white; o 0 -1 10 8 a; e -6.5 -5 2.8 4.5 a; e -2 -6 2.8 4.5 a; e 2.5 -6 2.8 4.5 a; e 7 -5 2.8 4.5 a; l -8 3 0 3 5 a; E -6 -7 1 1 white"
#define STRAW_HEAD "|l 8 2 13 5 1.5 yellow; o 0 0 10 9 khaki; f -2 1 4 angry; r -10 -6 20 3 red; p wood -14 -6 -5 -10 0 -17 5 -10 14 -6;"
#define ROOT_HEAD "l 0 -11 0 -19 2 green; |e 7 -18 6 3 green; e 0 -22 3 3 red; o 0 0 12 13 khaki; *; r -12 -8 24 3 blue; f -2 0 5 angry; L 3 9 8 8 1 wood;"

constexpr ArtRow pictureRows[] = {
    // The arena
    {.name = "ui_fight_bg", .paint = paintArena<320, 540, 270>, .outline = false},
    {.name = "ui_fight_flashes", .recipe = "@1 t -90 8 4; @1 t 40 -18 3; @2 t 100 14 4; @3 t -30 -10 4; @3 t 70 -4 3; @4 t -105 -16 3; @5 t 8 12 4; @6 t -62 -20 3",
     .size = {240, 60}, .outline = false, .frames = 6, .seconds = 1.2f},
    {.name = "ui_fight_shadow", .recipe = "E 0 0 14 3 ink", .outline = false},
    {.name = "ui_fight_seat", .recipe = "b -15 -4 30 9 crimson; R -14 -4 28 2 gold"},
    {.name = "ui_fight_podium", .recipe = "r -36 -8 72 22 gold; b -40 -14 80 8 cream; s 0 4 6 red"},
    {.name = "ui_fight_belt", .recipe = "b -40 -8 80 16 crimson; |b 20 -7 11 14 gold; |E 25.5 0 2 2 sky; |E 36 0 1 1 gold; o 0 0 17 16 gold; *; E 0 0 11 11 gold-; s 0 0 9 red", .motion = art::Glint},
    {.name = "ui_fight_check_off", .recipe = "e 0 0 10 10 steel; E 0 0 7.5 7.5 coal"},
    {.name = "ui_fight_check_on", .recipe = "e 0 0 10 10 gold; L -5 0 -1 4 3 crimson; L -1 4 5 -4 3 crimson"},
    {.name = "ui_fight_icon_training", .recipe = "r -8 -1.5 16 3 silver; |b 4 -6 4 12 coal; |b 8 -4 3 8 coal"},
    {.name = "ui_fight_training_button_hp", .recipe = "h 0 0 15 red; *"},

    // Fighters who aren't characters of the game
    {.name = "darkboxer", .person = "as=fighterboxer skin=lilac face=angry hair=spiky:white hat=headband:purple top=gi:black:purple legs=long:black tool=glove:purple tool2=glove:purple"},
    {.name = "event_fight_character_scarecrow", .as = art::Creature,
     .recipe = "r -2 20 4 12 wood; b -9 30 18 4 brown; l -17 12 17 12 3 wood; |p yellow 2 22 9 28 8 20; o 0 16 9 8 teal; E 0 17 4 4 white; E 0 17 2 2 red; |e 18 11 4.5 4.5 blue;" STRAW_HEAD},
    {.name = "event_fight_character_ginseng", .as = art::Creature,
     .recipe = "|l 5 9 9 22 6 khaki; |l 9 22 14 24 2 khaki; l 10 4 17 9 4 khaki; e 18 7 4.5 4.5 blue;" ROOT_HEAD "l -10 6 -17 2 4 khaki; e -19 -1 5 5 blue"},
    {.name = "ui_fight_icon_scarecrow", .recipe = STRAW_HEAD},
    {.name = "ui_fight_icon_ginseng", .recipe = ROOT_HEAD},

    // The bout
    {.name = "ui_fight_versus_red", .paint = paintVersusBand<true>, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "ui_fight_versus_blue", .paint = paintVersusBand<false>, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "ui_fight_icon_attack1", .recipe = "e 0 0 16 16 white; E 0 0 14.5 14.5 red;" FIST, .colors = "peach"},
    {.name = "ui_fight_icon_attack2", .recipe = "e 0 0 16 16 white; E 0 0 14.5 14.5 blue; p peach -1 -8 8 -8 9 8 -10 8 -11 4 -2 0; r -2 -11 11 5 white; L -8 5 -8 7 1 tan; L -5 5 -5 7 1 tan"},
    {.name = "event_fight_success", .recipe = "s 0 0 13 yellow; *; t 11 -10 3; t -12 8 2"},
    {.name = "event_fight_failed", .recipe = "|l -10 -10 10 10 6 red"},
    {.name = "event_fight_effect_damage", .recipe = "p yellow 0 -15 4 -6 13 -10 8 -1 15 4 6 6 7 14 0 8 -8 14 -7 5 -15 2 -7 -2 -11 -11 -3 -6; S 0 0 6 white", .motion = art::Burst},

    // Fists
    {.name = "event_fight_fist", .as = art::StairItem, .recipe = FIST, .colors = "orange", .stairOffset = -0.4f},
    {.name = "ui_fight_icon_fist", .recipe = FIST, .colors = "orange"},
    {.name = "ui_fight_icon_fist_small", .recipe = FIST, .colors = "orange", .zoom = 0.75f},
    {.name = "ui_fight_big_fist", .recipe = FIST, .colors = "orange", .zoom = 2.5f, .motion = art::Breathe},
    {.name = "ui_fight_result", .paint = paintArena<180, 100, 74>, .size = {180, 100}, .corners = 5},

    // The opening
    {.name = "fight_opening_ring", .paint = paintArena<220, 220, 146>, .outline = false},
    {.name = "fight_opening_hills", .landscape = trainingHills, .size = {220, 220}, .outline = false},
    {.name = "fight_opening_snacks", .recipe = "r 10 -14 12 24 red; R 10 -6 12 4 white; l 17 -14 20 -22 1.5 white; o -6 7 13 4 wood; b -20 1 28 4 brown; b -20 -1 28 3 lime; o -6 -5 13 6 orange; *"},
    {.name = "fight_opening_drill", .film = "character_boxer_attack_1 character_boxer_attack_2 character_boxer_3 character_boxer_attack_2", .seconds = 0.55f, .repeat = art::Loop},
};
#undef FIST
#undef STRAW_HEAD
#undef ROOT_HEAD

constexpr SoundRow soundRows[] = {
    {"sound_fight_start eventfight/fight_opening2_6", "bell 0 0.4 a5; bell 0.18 0.8 a5"},
    {"sound_fight_ready", "square 0 0.2 a4; bell 1 0.3 a5; bell 1.15 0.7 a5"},
    {"sound_fight_versus", "noise 0 0.25 500 5 0.6; sine 0.2 0.5 110 0.4; saw 0.2 0.6 a2"},
    {"sound_fight_kick", "noise 0 0.09 700 0.5; sine 0 0.1 170 0.5"},
    {"sound_fight_punch", "noise 0 0.06 1800 0.5; sine 0 0.08 290 0.5"},
    {.name = "sound_fight_attack eventfight/fight_opening1_3 eventfight/fight_opening2_3 eventfight/fight_opening2_4", .like = "hit"},
    {.name = "sound_fight_fail", .like = "miss"},
    {.name = "sound_fight_win eventfight/fight_opening1_1", .like = "win"},
    {"sound_fight_lose eventfight/fight_opening2_1", "triangle 0 0.3 e4; triangle 0.3 0.3 d4; triangle 0.6 0.3 c4; triangle 0.9 0.7 a3"},
    {.name = "sound_fight_check eventfight/fight_opening2_5", .like = "unlock"},
    {.name = "eventfight/fight_opening1_2", .like = "thunder"},
    {"eventfight/fight_opening1_4", "saw 0 0.14 170 0.8; saw 0.2 0.14 150 0.8; saw 0.4 0.35 130 0.7"},
    {"eventfight/fight_opening2_2", "bell 0 1.4 a3; sine 0 1.2 110"},
    {"eventfight/sound_fight_fighterboxer", "saw 0 0.08 260 1.4; saw 0.08 0.14 360 0.7"},
    {"eventfight/sound_fight_darkboxer", "saw 0 0.3 130 0.6; square 0 0.3 98 0.6"},
    {"eventfight/sound_fight_fighterplumber", "square 0 0.2 200 0.7; bell 0.05 0.2 e5"},
    {"eventfight/sound_fight_fightertennis", "wood 0 0.06 700; triangle 0.05 0.2 620 0.7"},
    {"eventfight/sound_fight_ginseng", "sine 0 0.1 700 1.6; sine 0.1 0.14 1100 0.6"},
    {"eventfight/sound_fight_master", "saw 0 0.1 190 1.2; saw 0.14 0.25 280 0.6"},
    {"eventfight/sound_fight_scarecrow", "wood 0 0.08 320; wood 0.09 0.1 240; noise 0 0.2 2500 0.6 0.4"},
};
// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
