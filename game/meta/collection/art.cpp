#include "game/meta/collection/art.h"

#include "game/art/maps/halls.h"
#include "game/catalogues/asset_keys.h"
#include "game/catalogues/lower_name.h"
#include "game/catalogues/titles.h"
#include "game/core/ids/modes.h"
#include "game/meta/collection/titles/title.h"

namespace collection {
namespace {

// The face of somebody in the clothes of a title.
Image portraitOf(const std::string& figure)
{
    constexpr int side = 26;
    Image portrait(side, side);
    portrait.draw(art::pictureCalled("character_" + figure + "_idle_1").image, -17, -15);
    return portrait;
}

// A title with a look of its own shows that; any other shows what it asks for.
bool paintTitleIcon(std::string_view name, Picture& result)
{
    name.remove_prefix(std::size("ui_chartitle_icon_") - 1);
    for (const TitleRow& row : titleRows()) {
        if (!name.ends_with(row.key)) continue;
        const std::string character = assetKey(row.charID);
        if (name != character + "_" + std::string(row.key)) continue;
        result.image =
            row.look.empty()
                ? art::pictureOf({.recipe = "i 0 0 " + emblemOf(row.kind, row.subject.value)}).image
                : portraitOf(std::string(row.look) + character);
        return true;
    }
    return false;
}

// clang-format off

art::Landscape sanctuary()
{
    using namespace art::shape;
    return {.sky = {0xf0a890, 0xa868b0, 0x5c48a0, 0x302c74, 0x1c1c4c},
            .ground = {{moon, 46, 124, 11, 0xfff1cf, 0xffffff, 10}, {peaks, 0, 58, 40, 0x54489c, 0xc8c0f0, 90},
                       {hills, 0, 48, 14, 0x403878, 0x403878, 50}},
            .strewn = {{stars, 0.45f, 1, 9, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

constexpr std::string_view temple =
    // A ring of runes behind the altar
    "a 0 -4 52 0 360 6 stone; A 0 -4 52 0 360 1 stone=; @1 |S 37 -41 3 ice; @2 |S 37 -41 3 sky; @1 |S 52 -4 3 sky; @2 |S 52 -4 3 ice;"
    "p gold 0 -66 7 -56 0 -46 -7 -56; P sky 0 -62 4 -56 0 -50 -4 -56;"
    // Floor and steps
    "r -104 50 208 40 coal; &R -104 60 208 1 coal=; &R -104 73 208 1 coal=;"
    "b -74 47 148 6 stone; b -60 41 120 7 stone; i 0 38 ui_altar_plinth;"
    // Columns with their fires
    "|r 76 -4 16 52 silver; |&R 80 -4 1 52 silver-; |&R 84 -4 1 52 silver-; |&R 88 -4 1 52 silver-; |b 72 46 24 6 stone; |b 73 -8 22 5 stone;"
    "|p purple 78 -3 90 -3 90 24 84 19 78 24; |S 84 8 4 gold;"
    "@1 |p lava 76 -14 78 -23 81 -19 85 -31 88 -20 91 -23 92 -14; @2 |p lava 76 -14 77 -21 80 -20 83 -30 87 -21 90 -26 92 -14;"
    "|E 84 -16 3 4 yellow+; |p gold 73 -15 95 -15 90 -8 78 -8";

art::Landscape summit()
{
    using namespace art::shape;
    using namespace art::hall;
    return {.sky = {0xffd0a0, 0xffd0a0, 0xffd0a0, 0xffc098, 0xe078b0, 0x8050b8, 0x383088},
            .ground = {{moon, 250, 460, 14, 0xfff1cf, 0xffffff, 10}, {peaks, 0, 250, 90, 0x8868c0, 0xffe8f0, 80},
                       {cloud, 30, 262, 26, 0xfff0f0, 0xffffff, 20, 52}, {glow, 160, 310, 96, 0xfff4c0, 0, 0},
                       {tiles, 0, 246, 0, 0xc8b0e8, 0xa088d0, 0}, {carpet, 160, 220, 40, 0x7848c0, 0xffc83c, 0},
                       {column, 14, 238, 110, 0xe0d8f8, 0xffc83c, 30}, {column, 306, 238, 110, 0xe0d8f8, 0xffc83c, 30},
                       {column, 62, 222, 126, 0xf0e8fc, 0xffc83c, 0}, {column, 258, 222, 126, 0xf0e8fc, 0xffc83c, 0},
                       {glow, 62, 364, 30, 0xffe090, 0, 0}, {glow, 258, 364, 30, 0xffe090, 0, 0},
                       {dais, 160, 232, 54, 0xe8e0f8, 0xffc83c, 0}},
            .strewn = {{stars, 0.7f, 1, 10, 10, 0xfff3c4, 0xcfe4ff, 10}}};
}

constexpr ArtRow pictureRows[] = {
    // --- The altar
    {.name = "ui_altar_brazier",
     .recipe = "p lava -10 0 -11 -11 -6 -17 -4 -12 1 -27 6 -13 10 -18 11 0; E 0 -6 6 8 yellow; E 0 -3 3 4 white+; p gold -15 -1 15 -1 8 9 -8 9; E 0 4 2.4 2.4 sky"},
    {.name = "ui_altar_pennon", .recipe = "p purple -8 0 8 0 8 44 0 36 -8 44; |&R 5 0 1 44 gold; S 0 16 4.6 gold; l -9 0 9 0 2 gold"},
    {.name = "ui_altar_summit", .landscape = summit, .recipe = "|i 98 -96 ui_altar_brazier; |i 98 -38 ui_altar_pennon", .size = {320, 540},
     .outline = false},
    {.name = "ui_altar_plinth", .recipe = "b -40 0 80 9 purple; &R -40 3 80 2 gold; b -45 -6 90 6 silver; p gold 0 -1 5 4 0 9 -5 4; P sky 0 1 3 4 0 7 -3 4"},
    {.name = "ui_altar_temple", .landscape = sanctuary, .recipe = temple, .size = {204, 172}, .corners = 5, .frames = 2, .seconds = 0.5f},
    {.name = "ui_altar_effect",
     .recipe = "@1 |t 30 34 2; @2 |t 32 22 3; @3 |t 34 10 3; @4 |t 35 -2 2; @1 t -24 -14 3; @2 t -25 -24 2; @3 t 22 -16 2; @4 t 24 -26 3;"
               "@3 |t 40 38 2; @4 |t 42 28 3; @1 |t 43 16 3; @2 |t 44 4 2",
     .size = {110, 100}, .outline = false, .frames = 4, .seconds = 0.6f},
    {.name = "ui_altar_comingsoon",
     .recipe = "p purple -20 32 -14 -2 14 -2 20 32; e 0 -10 18 18 purple; E -1 -8 12 12 black; |E 5 -9 2 3 ice; |l 14 8 4 16 7 purple; e 0 18 7 7 sky; *",
     .motion = art::Bob, .seconds = 0.6f},
    {.name = "ui_altar_candle_off", .recipe = "L 0 -5 0 -2 1 ink; b -3 -2 7 10 grey; p steel -8 7 9 7 5 11 -4 11", .size = {20, 28}},
    {.name = "ui_altar_candle",
     .recipe = "@1 p lava 0 -13 4 -6 0 -2 -3 -6; @2 p lava 2 -12 4 -5 0 -2 -3 -7; E 0.5 -5 1.4 2 yellow+; b -3 -2 7 10 cream; p gold -8 7 9 7 5 11 -4 11",
     .size = {20, 28}, .frames = 2, .seconds = 0.4f},
    {.name = "ui_altar_unlock_title",
     .recipe = "|p white 12 4 24 -10 42 -14 38 -6 32 -4 35 0 27 3 28 7 14 10; p gold -15 12 -18 -9 -8 0 0 -15 8 0 18 -9 15 12; &R -16 8 32 2 gold+;"
               "|e 18 -10 2.4 2.4 red; e 0 -15 2.6 2.6 sky; e 0 3 3 3.4 red",
     .motion = art::Appear, .seconds = 0.9f},

    // --- The titles of a character
    {.name = "ui_chartitle_hall",
     .recipe = "R -102 -48 204 96 navy-; E 0 0 62 60 navy; E 0 2 42 44 navy+; E 0 4 26 30 sky; R -102 22 204 26 black; R -102 22 204 1 gold;"
               "e 0 23 24 4 gold; |p crimson 102 -48 52 -48 64 -26 88 -6 90 22 102 22; |&L 70 -46 92 -8 1 crimson=; |&L 86 -46 96 -8 1 crimson=;"
               "|l 87 -5 100 -3 3 gold; |e 12 -48 14 7 crimson; |e 38 -48 14 7 crimson; i -56 9 ui_chartitle_seal; t 40 -14 3; t -34 -24 2; t 52 8 2",
     .size = {204, 96}, .corners = 5},
    {.name = "ui_chartitle_seal",
     .recipe = "|p red 1 3 7 1 11 14 6 12 3 15; e 0 -3 10 10 gold; E 0 -3 7 7 gold-; s 0 -3 6 yellow", .motion = art::Glint},
    {.name = "ui_chartitle_glow", .recipe = "@1 t -10 -8 3; @1 t 10 7 2; @2 t 10 -8 3; @2 t -10 7 2", .size = {30, 26}, .outline = false, .frames = 2, .seconds = 0.5f},
    {.name = "ui_chartitle_effect",
     .recipe = "@1 A 0 0 10 0 360 3 white; @2 A 0 0 20 0 360 3 yellow+; @3 A 0 0 27 0 360 1 yellow; @34 |t 26 -16 4; @34 |t 30 10 3; @4 t 0 -32 4",
     .size = {76, 76}, .outline = false, .frames = 4, .seconds = 0.4f, .repeat = art::Once},
    {.name = "ui_chartitle_icon_", .family = paintTitleIcon, .examples = "salesman_n1 salesman_n3 salesman_s1 boxer_s2 zeus_h1"},

    // --- What titles ask for
    {.name = "title_emblem_normal", .recipe = "b 1 -10 10 7 red; b -5 -3 10 7 orange; b -11 4 10 7 yellow"},
    {.name = "title_emblem_time_attack", .recipe = "b -2 -11 5 4 red; e 0 2 9.5 9.5 silver; E 0 2 7 7 white+; L 0 2 0 -3 1.4 ink; L 0 2 4 4 1.4 red"},
    {.name = "title_emblem_wave", .recipe = "p blue -11 10 -10 0 -4 -9 4 -10 10 -5 4 -4 2 2 11 6 11 10; &P white -7 -6 -4 -10 4 -11 11 -5 4 -3 0 -6; &L -8 6 4 7 1 sky"},
    {.name = "title_emblem_thief", .recipe = "e 0 1 10 10 peach; &R -11 -10 22 6 black; &R -11 -2 22 5 coal; |E 4 0.5 2 1.4 white; L -2 6 3 5 1 ink"},
    {.name = "title_emblem_megavolt", .recipe = "p yellow -2 -11 8 -11 3 -3 9 -3 -5 12 -1 2 -8 2"},
    {.name = "title_emblem_hard", .recipe = "|p red 5 -6 11 -11 9 -1; o 0 -1 8.5 8 cream; b -5 5 10 5 cream; |E 3.6 0 2.4 2.6 crimson; |R 1 7 1 3 ink"},
    {.name = "title_emblem_relay", .recipe = "l -7 7 7 -7 7 red; &L -4 -2 2 4 4 white; t -7 -7 3; t 8 7 2"},
    {.name = "title_emblem_torch", .recipe = "l 0 2 0 10 4 wood; p lava -6 0 -6 -7 -3 -5 0 -12 3 -6 6 -8 6 0; E 0 -2 2.4 3 yellow+; b -6 0 12 4 steel"},
    {.name = "title_emblem_glass", .recipe = "b -10 -9 20 18 ice; &L -7 0 0 -7 2 white; L 9 -4 2 1 1 sky=; L 2 1 4 8 1 sky=; L 2 1 -4 4 1 sky="},
    {.name = "title_emblem_city", .recipe = "r 1 -4 10 15 orange; r -10 -11 12 22 blue; G -8 -8 w.w.w.w/......./w.w.w.w/......./w.w.w.w/......./w.w.w.w/......./w.w.w.w; G 4 -1 w.w.w/...../w.w.w/...../w.w.w"},
    {.name = "title_emblem_jungle", .recipe = "l 1 10 0 -4 3.4 wood; |p green 0 -5 6 -8 11 0 5 -3; |p lime 0 -5 2 -11 9 -10; |e 2.4 -2 2 2 brown"},
    {.name = "title_emblem_spacecity", .recipe = "e 0 0 8 8 purple; *; l -10 5 10 -3 2.4 gold; t 8 -9 2"},
    {.name = "title_emblem_tower", .recipe = "r -6 -3 12 14 stone; p red -9 -3 0 -12 9 -3; E 0 2 1.6 2.4 yellow; R -2 7 4 4 brown"},
    {.name = "title_emblem_tree", .recipe = "r -2 0 5 11 brown; |e 5 -1 6 5 green; e 0 -5 7 6 green; E -4 -2 1.4 1.4 red; E 4 -5 1.4 1.4 red"},
    {.name = "title_emblem_desert", .recipe = "e 6 -6 4.4 4.4 orange; p gold -12 10 -1 -8 11 10; &P gold- -1 -8 11 10 2 10; &R -12 3 24 1 gold="},
    {.name = "title_emblem_winter", .recipe = "e 0 5 8 6 white; e 0 -5 6 5.5 white; b -6 -1 12 3 red; |R 2 -7 1 2 ink; P orange -1 -5 -1 -3 -7 -3"},
    {.name = "title_emblem_candy", .recipe = "l 2 2 8 10 2.4 cream; e -2 -3 8.5 8.5 pink; A -2 -3 5 0 270 2 white; E -2 -3 1.6 1.6 white"},
    {.name = "title_emblem_china", .recipe = "l 0 -11 0 11 2 gold; e 0 -1 10 7.5 red; |&L 4 -8 4 6 1 red=; b -4 -10 9 3 gold; b -4 5 9 3 gold"},
    {.name = "title_emblem_cemetery", .recipe = "p stone -8 8 -8 -6 -4 -11 4 -11 8 -6 8 8; R -1 -7 2 10 stone=; R -4 -4 8 2 stone=; b -11 7 22 4 moss"},
    {.name = "title_emblem_beach", .recipe = "e 0 9 10 2.4 khaki; l 0 -2 1 8 2 wood; p red -11 0 -7 -8 0 -11 7 -8 11 0; &P white 0 -11 4 0 -4 0"},
    {.name = "title_emblem_park", .recipe = "|l 0 -2 6 10 2 steel; a 0 -2 8 0 360 2 white; L -8 -2 8 -2 1 white; L 0 -10 0 6 1 white; |e 8 -2 3 3 sky; e 0 -9 3 3 red; e 0 6 3 3 yellow"},
    {.name = "title_emblem_goldpig", .recipe = "|p gold 3 -7 10 -10 9 -1; e 0 1 10 9 gold; e 0 4 4.4 3 orange; |R 1 3 1 2 ink; |R 4 -3 2 2 ink"},
    {.name = "title_emblem_gemduck", .recipe = "e 2 5 9 6 sky; e -3 -4 6 6 sky; e -9 -2 3.4 2 orange; R -5 -6 2 2 ink; e 4 5 4 2.6 ice"},
    {.name = "title_emblem_pvp", .recipe = "|l -8 -9 5 5 3 silver; |l 2 8 8 2 2.4 gold; |l 6 6 9 9 3 brown"},
    {.name = "title_emblem_bonus", .recipe = "i -4 3 icon_coin; s 5 -4 7 pink"},

    // --- The book
    {.name = "ui_collection_book", .recipe = "b -12 -7 24 16 crimson; |p cream 0 -6 4 -9 11 -8 11 6 4 5 0 7; |L 3 -4 8 -4 1 cream=; |L 3 -1 8 -1 1 cream=; R 5 2 2 9 blue"},
    {.name = "ui_chartitlelist_icon_bg_off", .recipe = "B -9 -9 18 18 coal; S 0 0.5 5 coal-"},
    {.name = "ui_chartitlelist_icon_bg_normal", .recipe = "b -9 -9 18 18 cream"},
    {.name = "ui_chartitlelist_icon_bg_special", .recipe = "b -9 -9 18 18 green"},
    {.name = "ui_chartitlelist_icon_bg_hidden", .recipe = "b -9 -9 18 18 purple"},
    {.name = "ui_chartitlelist_max",
     .recipe = "b -11 -4 23 9 red; G -8 -2 w...w..ww..w...w/ww.ww.w..w..w.w./w.w.w.wwww...w../w...w.w..w..w.w./w...w.w..w.w...w"},
};

// clang-format on

}

constexpr std::span<const ArtRow> pictures = pictureRows;

std::string emblemOf(CHARACTER_TITLE_CONDITION_TYPE kind, int subject)
{
    using enum CHARACTER_TITLE_CONDITION_TYPE;
    const std::string emblem = "title_emblem_";
    if (subjectOf(kind) == Subject::Mode) return emblem + lowerName(static_cast<MODE_ID>(subject));
    if (subjectOf(kind) == Subject::Map) return emblem + lowerName(static_cast<MAP_ID>(subject), "MAP_");
    if (subjectOf(kind) == Subject::Pet) return "ui_icon_pet_" + assetKey(static_cast<PET_ID>(subject));
    if (kind == ITEM) return emblem + lowerName(static_cast<CHARACTER_TITLE_CONDITION_ITEM>(subject));
    if (kind == ELEVATOR) return "icon_elevator";
    return emblem + (kind == PVP_WIN ? "pvp" : kind == BONUS ? "bonus" : kind == DUNGEON ? "hard" : "normal");
}

}
