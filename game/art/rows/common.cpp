/*
 * Lists the pictures that many parts of the game share, as rows of one table that commonRows hands
 * out. Some rows describe their picture with a recipe or pixels, some borrow another picture by
 * name, and others point to a function that paints it. The family functions read the rest of the
 * name after their prefix, compose the picture from panels, icons, pets or a recipe, and return
 * false for a name they don't know. Everything but commonRows is private to this code.
 */
#include "game/art/figures/figure.h"
#include "game/art/figures/figures.h"
#include "game/art/figures/sketch.h"
#include "game/art/interface/brush.h"
#include "game/art/interface/icons.h"
#include "game/art/interface/ornaments.h"
#include "game/art/interface/panels.h"
#include "game/art/rows/light.h"
#include "game/art/rows/shelf.h"
#include "game/art/rows/showrooms.h"

namespace art {
namespace {
// How the time gauge works, in sixteen pictures: it drains, a press fills it again.
bool paintGaugeGuide(std::string_view name, Picture& result)
{
    // The literal's size counts its closing zero, hence the minus one: the number starts at
    // character 14. Names count from 1 and frames from 0, so "ui_gauge_guide3" is frame 2. A name
    // shorter than the prefix would make substr throw.
    const int frame = static_cast<int>(toFloat(name.substr(std::size("ui_gauge_guide") - 1))) - 1;
    if (frame < 0 || frame >= 16) return false;
    Picture part;
    Image image(120, 84);
    paintPanel("gauge_frame", part);
    image.draw(stretched(part, 110, 18), 5, 4);
    // Frames 0 to 9 drain the gauge from 100 to 28 in steps of 8. From frame 10 it gains 14 a
    // frame: 42, 56, 70, 84, 98, and then 100, where the sum of 112 is capped. Below 45 it is red,
    // which is the case in frames 7 to 10.
    const int filled = frame < 10 ? 100 - frame * 8 : std::min(100, 28 + (frame - 9) * 14);
    paintPanel(filled < 45 ? "gauge_fill_red" : "gauge_fill", part);
    // The bar is stretched to its full 110 pixels and then cut off by a narrower image, so its
    // drawing isn't squeezed as it drains. At 28 the cut is 33 pixels wide, at 100 it is 105.
    Image fill(5 + filled, 18);
    fill.draw(stretched(part, 110, 18), 0, 0);
    image.draw(fill, 5, 4);
    // Frames 10, 12 and 14 show a press and the odd ones between them a release. The arrow sinks
    // by 3 pixels with the button while the hand moves up by 6 to meet it.
    const bool pressed = frame >= 10 && frame % 2 == 0;
    paintPanel(pressed ? "round_orange_pressed" : "round_orange", part);
    image.draw(part.image, 42, 34);
    paintIcon("arrow_up", part);
    // Half the icon's width is taken off 60, the middle of the 120 pixel image, so an arrow of
    // another width stays centred.
    image.draw(part.image, 60 - part.image.width() / 2, pressed ? 49 : 46);
    paintOrnament("hand", part);
    image.draw(part.image, 62, pressed ? 58 : 64);
    result.image = std::move(image);
    return true;
}

// A step of a pet's growth, by the look that it leads to: "ui_evo_dog2_on", and in grey with "_off".
bool paintEvolution(std::string_view name, Picture& result)
{
    // Names on the left appear in the pictures' names but differ from the pet's name in PET_ID.
    // Without this step the search below would not find "sushis", and "tiger" would not lead to
    // the white tiger.
    constexpr std::pair<std::string_view, std::string_view> otherNames[] = {{"tiger", "whitetiger"},
                                                                            {"sushis", "sushi"}};
    const bool isOn = name.ends_with("_on");
    // In "ui_evo_dog2_on" start is 7 and end is 11, the last underscore. The key is what lies
    // between them without its final digit, here "dog".
    const std::size_t start = std::size("ui_evo_") - 1, end = name.rfind('_');
    // At least one letter and the digit must fit between prefix and ending. A name without an
    // ending, such as "ui_evo_dog2", also stops here, because its last underscore is the one in
    // the prefix.
    if (end < start + 2) return false;
    std::string key(name.substr(start, end - start - 1));
    for (const auto& [own, pet] : otherNames)
        if (key == own) key = pet;
    // PET_MAX stands for "not found" until a pet matches.
    PET_ID pet = PET_ID::PET_MAX;
    // The first four characters of the enumerator's name, "PET_", are skipped and the rest is
    // lowered before the comparison. The key isn't lowered, so a capital letter in the picture's
    // name never matches.
    for (const PET_ID id : enumValues<PET_ID>())
        if (std::ranges::equal(enumName(id).substr(4), key,
                               [](char a, char b) { return std::tolower(a) == b; }))
            pet = id;
    if (pet == PET_ID::PET_MAX) return false;
    // The digit names the step and the icon shows the level after it, so "dog2" asks for level 3.
    // It is read as a single character, which leaves no room for steps of two digits.
    const std::string level = std::to_string(name[end - 1] - '0' + 1);
    return paintPet((isOn ? "ui_icon_pet_" : "ui_icon_pet_off_") + assetKey(pet) + level, result);
}

// A ticket in the colour of its kind, with a picture of what it buys.
bool paintTicket(std::string_view name, Picture& result)
{
    // The colour "a" is the one that the kind passes in .colors, so one paper serves all tickets.
    // The closing semicolon has to stay, since the kind's sign is appended directly behind it.
    constexpr std::string_view paper = "b -19 -12 39 25 a; |E 20 0 3.6 3.6 clear; B -14 -9 21 19 a+; R 10 "
                                       "-10 1 3 a=; R 10 -4 1 3 a=; R 10 2 1 3 a=;"
                                       "R 10 8 1 3 a=; S 14.5 -6 2.6 white+; S 14.5 7 2.6 white+;";
    struct Kind
    {
        std::string_view name, color, sign;
    };
    // A new kind needs a row here and its ending in the examples of the "ui_item_ticket" row
    // further down.
    constexpr Kind kinds[] = {
        {"_skin", "sky", "i -3 0 icon_shirt"},
        {"_rizudo", "lime", "b -6 -7 12 6 orange; b -9 -2 12 6 orange; b -12 3 12 6 orange"},
        {"_button", "gold", "e -4 1 8 8 red; *; P white+ -4 -4 0 1 -2 1 -2 5 -6 5 -6 1 -8 1"},
        {"_emoticon", "pink", "i -3 0 icon_emoticon"},
        {"_custom", "mint",
         "l -9 6 1 -5 3 wood; e 2 -5 3.6 4 magenta; E -9 -4 2.4 2.4 blue; E 2 6 2.4 2.4 orange"},
        {"_videopass", "purple", "i -3 0 icon_video"},
    };
    for (const Kind& kind : kinds) {
        // The whole rest of the name must be equal, underscore included: "ui_item_ticket_skin"
        // leaves "_skin" and matches, while "_skin2" would go through all kinds and end in false.
        if (name.substr(std::size("ui_item_ticket") - 1) != kind.name) continue;
        // The joined recipe is a temporary that lives until the end of this statement, long enough
        // for the call to paint from it.
        result = pictureOf({.recipe = std::string(paper) + std::string(kind.sign), .colors = kind.color});
        return true;
    }
    return false;
}

// A cone of light that fades upwards, in steps.
Image paintSpotlight(int)
{
    Image light(124, 136);
    for (int y = 0; y < light.height(); ++y) {
        // Half the width of the cone grows from 26 in the top row to 61 in the bottom one. There
        // the light covers x from 1 to 122, just inside the 124 pixels of the image.
        const int half = 26 + y * 36 / light.height();
        // The whole-number division comes first, and that makes the steps: rows 0 to 11 have
        // strength 4, rows 12 to 23 have 11, and the last rows have 81. Multiplying first would
        // give a finer gradient. A taller image must still keep the result within 255.
        const auto strength = static_cast<std::uint8_t>(4 + y / 12 * 7);
        light.fillRect(62 - half, y, 2 * half, 1, {255, 240, 200, strength});
    }
    return light;
}

// The pivot is a fraction of the picture's size, so it follows when the showroom's height or
// podium changes. The cast has to come before the division, or two whole numbers with the smaller
// on top would give 0.
constexpr Vec2 onPodium{0.5f, 1 - static_cast<float>(showroom::podium) / showroom::height};

// clang-format off
Landscape nightYard()
{
    using namespace shape;
    return {.sky = {0x8c6cac, 0x4c4488, 0x24245c},
            .ground = {{crescent, 26, 80, 11, 0xfff1cf, 0xffffff, 0}, {hills, 0, 30, 16, 0x403c78, 0x403c78, 70},
                       {bareTree, 168, 18, 64, 0x241c44, 0x241c44, 20}, {fence, 0, 18, 14, 0x443c64, 0x443c64, 20},
                       {meadow, 0, 20, 0, 0x3c6060, 0x88d8d0, 0}},
            .strewn = {{stars, 0.5f, 1, 12, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

// A name field may hold several names with spaces between them, which then share one row. For a
// family it is the prefix, and the examples are endings to put behind it. The family painters
// repeat their prefix as a literal to find where the rest begins, so renaming such a row means
// changing that literal too. The designated fields must stay in the order in which ArtRow declares
// them, or the table doesn't compile.
constexpr ArtRow common[] = {
    {.name = "ui_event_complete",
     .recipe = "|p red 2 8 13 6 17 21 11 18 7 22; e 0 -2 16 16 gold; E 0 -2 12 12 green; L -6 -2 -2 3 4 white; L -2 3 6 -7 4 white"},
    {.name = "counter_plate", .recipe = "E 0 0 18 18 cream; E 0 0 16.5 16.5 ink"},
    // Where the spooky events put their tombs and pumpkins.
    {.name = "night_yard", .landscape = nightYard, .size = {180, 100}, .corners = 5},

    {.name = "ui_gauge_guide", .family = paintGaugeGuide, .examples = "3 12"},
    {.name = "showcase_", .family = paintShowcase, .examples = "teal_90_60_1"},
    {.name = "ui_evo_", .family = paintEvolution, .examples = "dog1_on tiger3_on sushis2_off"},
    {.name = "ui_item_ticket", .family = paintTicket, .examples = "_skin _rizudo _button _emoticon _custom _videopass"},
    {.name = "ui_button_bonus_up ui_button_up ui_button_up1 ui_button_up4", .from = "run_climb"},
    {.name = "ui_button_up2 ui_button_up3", .from = "run_climb_pressed"},
    {.name = "ui_button_turn ui_button_turn1 ui_button_turn4", .from = "run_turn"},
    {.name = "ui_button_turn2 ui_button_turn3", .from = "run_turn_pressed"},
    {.name = "button_effect_wood", .recipe = "|l 8 -4 15 -9 3 wood; |l 9 5 16 8 2 khaki; l 0 -8 1 -15 2 wood", .motion = art::Burst},

    // Rewards and what is paid with.
    {.name = "effect_get_gem", .recipe =
         "@1 t 0 0 12; @2 |i 10 -8 icon_gem; @2 t 0 -16 7; @3 |i 20 -18 icon_gem; @3 i 0 -26 icon_gem;"
         "@4 |i 27 -20 icon_gem; @4 i 0 -36 icon_gem; @4 |t 14 -4 5; @5 |t 30 -14 7; @5 t 0 -40 8; @6 |t 32 -8 4; @6 t 0 -42 4",
     .size = {84, 104}, .outline = false, .frames = 6, .seconds = 0.7f, .repeat = art::Once},
    {.name = "effect_get_coin", .recipe =
         "@1 t 0 0 12; @2 |i 10 -8 icon_coin; @2 t 0 -16 7; @3 |i 20 -18 icon_coin; @3 i 0 -26 icon_coin;"
         "@4 |i 27 -20 icon_coin; @4 i 0 -36 icon_coin; @4 |t 14 -4 5; @5 |t 30 -14 7; @5 t 0 -40 8; @6 |t 32 -8 4; @6 t 0 -42 4",
     .size = {84, 104}, .outline = false, .frames = 6, .seconds = 0.7f, .repeat = art::Once},
    {.name = "badge_double", .pixels = ".......YYYY.\n......YY..YY\nYY.YY.....YY\n.YYY.....YY.\n..Y.....YY..\n.yyy...yy...\nyy.yy.yyyyyy"},
    {.name = "ui_popup_coindouble",
     .recipe = "e 5 -4 10 10 gold; e -4 1 11 11 yellow; A -4 1 7.5 0 360 1.2 yellow-; R -5 -3 3 9 yellow-; t -13 -10 3;"
               "b 1 5 18 13 red; i 10 11 badge_double"},
    {.name = "ui_popup_petdouble",
     .recipe = "e -12 -3 3.4 4.2 pink; e -6 -10 3.4 4.4 pink; e 3 -10 3.4 4.4 pink; e 9 -3 3.4 4.2 pink; o -2 4 8.4 7 pink; *;"
               "t 13 -12 3; b 1 5 18 13 red; i 10 11 badge_double"},
    {.name = "ui_custompoint", .recipe = "l 3 7 10 8 1.6 magenta; e 0 0 8.4 8.4 magenta; &A 8 -8 8 0 360 1 magenta=; &A 8 -8 12 0 360 1 magenta=; &L -8 0 -3 8 1 pink"},
    {.name = "ui_adventure_diamond",
     .recipe = "p sky -5 -7 5 -7 9 -2 0 8 -9 -2; &P ice -4 -7 4 -7 4 -2 -4 -2; &P ice+ -3 -1 3 -1 0 7; &R -9 -2 19 1 sky-; R -4 -5 2 2 white+"},
    {.name = "ui_event_popup_item_1", // a hairpin
     .recipe = "l -14 14 6 -6 3 gold; e 3 -11 4 4 mint; e 11 -3 4 4 mint; e 11 -11 4.4 4.4 mint; e 7 -7 4.4 4.4 red; *;"
               "l 12 1 12 8 1 gold; e 12 10 2 2.6 pink; t -8 -6 3"},
    {.name = "ui_event_popup_item_2", // a royal seal
     .recipe = "b -12 2 25 12 mint; &R -12 11 25 3 red; e 2 -3 9 6 gold; &R -1 -8 1 9 gold=; &R 5 -8 1 9 gold=; e -8 -7 4.4 4 gold;"
               "R -10 -8 1 2 ink; l 11 0 15 7 2 red; t 10 -12 3"},
    {.name = "ui_event_popup_item_3", // a golden toad
     .recipe = "|e 11 7 5 5 gold; |e 6 -8 4.4 4.4 gold; o 0 2 12 9.4 gold; &E 0 8 8 4 cream; |E 6 -8 1.6 2 ink; A 0 -8 9 140 220 1.2 gold=;"
               "|e 6 11 3.4 2 gold; t 15 -10 3"},
    {.name = "ui_event_boardgame2023_book",
     .recipe = "b -10 -12 24 29 cream; b -13 -15 24 29 blue; &R -13 -15 4 29 navy; B -6 -12 14 5 yellow; R -6 7 5 4 white+; R -2 3 5 4 white+;"
               "R 2 -1 5 4 white+; S -3 -2 3.4 yellow"},

    // What the catalogue shops share.
    {.name = "shop_podium",
     .recipe = "e 0 10 62 13 navy; r -62 0 125 10 navy; &R -62 5 125 2 gold; e 0 0 62 13 lilac; E 0 0 54 10 lilac+; E 0 1 40 7 cream;"
               "|S 46 13 2.6 yellow; |S 24 17 2.6 yellow; S 0 18 2.6 yellow"},
    {.name = "shop_stairs", .recipe = "b 0 -9 11 6 pink; b -5 -3 11 6 yellow; b -10 3 11 6 mint"},
    {.name = "shop_theatre", .paint = showroom::theatre, .outline = false, .pivot = onPodium},
    {.name = "shop_garden", .paint = showroom::garden, .outline = false, .pivot = onPodium},
    {.name = "shop_arcade", .paint = showroom::arcade, .outline = false, .pivot = onPodium},
    {.name = "shop_spotlight", .paint = paintSpotlight, .outline = false},
    {.name = "ui_character_sale20 ui_character_sale40 ui_character_sale60",
     .recipe = "|e 4.3 -13.3 3.6 3.6 a; |e 11.3 -8.2 3.6 3.6 a; |e 14 0 3.6 3.6 a; |e 11.3 8.2 3.6 3.6 a; |e 4.3 13.3 3.6 3.6 a; e 0 0 14 14 a;"
               "@2 t -11 -12 3; @3 t 12 -11 3; @4 t 12 11 3; @5 t -11 12 3", .colors = "red", .frames = 5},
    {.name = "ui_shop_event_sale ui_shop_event_sale20 ui_shop_event_sale40 ui_shop_event_sale60",
     .recipe = "|e 4.3 -13.3 3.6 3.6 a; |e 11.3 -8.2 3.6 3.6 a; |e 14 0 3.6 3.6 a; |e 11.3 8.2 3.6 3.6 a; |e 4.3 13.3 3.6 3.6 a; e 0 0 14 14 a;"
               "@2 t -11 -12 3; @3 t 12 -11 3; @4 t 12 11 3", .colors = "magenta", .frames = 4},
    {.name = "ui_shop_top_thief", .recipe = "o 0 0 8 8 peach; &R -9 -9 19 5 coal; &R -9 -2 19 4 ink; |R 2 -1 3 2 white; R -2 5 5 1 crimson"},
    {.name = "ui_shop_event_mark_newyear", .recipe = "e 0 -1 9 9 lava; *; p teal -13 10 -5 1 1 7 6 3 13 10", .motion = art::Sparkle},
    {.name = "ui_shop_event_mark_seollal", .recipe = "p red -6 -11 6 -11 3 -4 -3 -4; o 0 3 10 8 red; *; r -5 -6 11 2 gold; E 0 4 3 3 gold", .motion = art::Sparkle},
    {.name = "ui_shop_event_mark_school", .recipe = "a 0 -7 4 270 450 2 brown; o 0 1 10 10 gold; b -6 2 13 7 orange; R -1 3 3 2 white", .motion = art::Sparkle},
    {.name = "ui_shop_event_mark_children", .recipe = "|l 5 0 0 12 1 white; e -5 -4 6 7 red; *; e 5 -3 6 7 sky; *", .motion = art::Sparkle},
    {.name = "ui_shop_event_mark_summer", .recipe = "p green -12 5 0 11 12 5 0 -10; p red -9 3 0 7 9 3 0 -11; |R 2 0 1 2 ink; R 0 -4 1 2 ink", .motion = art::Sparkle},
    {.name = "ui_shop_event_mark_chuseok", .recipe = "e 1 -1 10 10 yellow; E 4 -4 2 2 gold; E -2 0 2 2 gold; o -6 7 7 3 white", .motion = art::Sparkle},
    {.name = "ui_shop_event_mark_halloween", .recipe = "r -1 -11 3 5 green; o 0 1 11 9 orange; |P ink 2 0 5 -4 7 0; R -5 4 11 2 ink", .motion = art::Sparkle},
    {.name = "ui_shop_event_mark_christmas", .recipe = "r -2 7 5 4 brown; p green 0 -3 11 8 -11 8; p green 0 -10 8 1 -8 1; S 0 -10 3 yellow; |E 4 5 1.4 1.4 red", .motion = art::Sparkle},

    // Icons of what is no character or pet.
    {.name = "ui_icon_random_1", .from = "ui_icon_random1"},
    {.name = "ui_icon_random_2", .from = "ui_icon_random2"},
    {.name = "ui_icon_random_3", .from = "ui_icon_random3"},
    {.name = "ui_icon_random_4", .from = "ui_icon_random4"},
    {.name = "ui_icon_off_random_1", .from = "ui_icon_off_random1"},
    {.name = "ui_icon_off_random_2", .from = "ui_icon_off_random2"},
    {.name = "ui_icon_off_random_3", .from = "ui_icon_off_random3"},
    {.name = "ui_icon_off_random_4", .from = "ui_icon_off_random4"},
    {.name = "ui_icon_pet_empty", .from = "icon_pet", .recipe = "a 0 0 13 0 360 3 grey; l -9 9 9 -9 3 grey", .grey = true},
};
// clang-format on
}

// The span refers to the table without copying it, and the table exists for the whole run, so
// callers may keep it. Being constexpr, the rows are ready even for code that runs during the
// start-up of other globals.
std::span<const ArtRow> commonRows() { return common; }
}
