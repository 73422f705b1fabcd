/*
 * Holds the chapter's pictures and sounds as constant tables that other code reaches through two
 * spans. A picture row names a landscape, a recipe, a person or another row, and may add colours,
 * motion, size or zoom; a sound row gives a tune, a string of tones or the name of another sound.
 * Rows are known by name, and some names are joined together at run time, such as starwar_marker_
 * with a hero's name, so a rename here must be matched there. The road on the stage map is drawn
 * by code instead, so that it follows stagePlaces.
 */
#include "game/episodes/star_war/art.h"

#include "game/episodes/star_war/places.h"

namespace star_war {
namespace {

// clang-format off
// The stepping stones from each stage to the next.
Image paintRoad(int)
{
    // The canvas has the size of wholeScreen, which the row using this painter asks for. At three
    // units to a pixel it covers 960 by 1620 units around the middle of the map. The present
    // places put stones within x 74 to 237 and y 150 to 436; a place moved much further out could
    // put them off the canvas.
    Image road(320, 540);
    // Starts at 1 because each stretch joins a place to the one before it: twelve places make
    // eleven stretches. A place added to stagePlaces lengthens the road without a change here, and
    // reordering the places reroutes it.
    for (std::size_t i = 1; i < std::size(stagePlaces); ++i) {
        // One stone for every full 22 units, so stones in a stretch are at least that far apart.
        // The first stretch, from (230, -495) to (30, -495), is 200 units long: 200 / 22 = 9.09,
        // cut to 9 stones about 22.2 units apart. Two places closer than 22 units get no stones,
        // and the loop below, with its division by stones, is then skipped.
        const int stones = static_cast<int>(length(stagePlaces[i] - stagePlaces[i - 1]) / 22);
        // Stops short of the second place, which is where the next stretch lays its first stone,
        // so no stone is painted twice at a joint. The very last place therefore has none of its
        // own.
        for (int stone = 0; stone < stones; ++stone) {
            // Without the casts, stone / stones would be a whole-number division giving 0 each
            // time, and the stones would pile up on the first place. Stone 1 of the 9 in the first
            // stretch lies a ninth of the way along, at about (207.8, -495).
            const Vec2 at = mix(stagePlaces[i - 1], stagePlaces[i], static_cast<float>(stone) / static_cast<float>(stones));
            // A stone is 4 by 4 pixels: pixel % 4 is its column and pixel / 4 its row. Places are
            // measured from the middle with y upwards, the image from a corner with y downwards,
            // hence the minus; 158 and 268 are the middle, 160 and 270, less half a stone. The
            // place (230, -495) gives x = 158 + 76 = 234 and y = 268 + 165 = 433. Pixels 0 to 11
            // make three light rows, and 12 to 15 a dark edge below them.
            for (int pixel = 0; pixel < 16; ++pixel)
                road.set(158 + static_cast<int>(at.x / 3) + pixel % 4, 268 - static_cast<int>(at.y / 3) + pixel / 4,
                         rgb(pixel < 12 ? 0xffe8a0 : 0x2a1b2e));
        }
    }
    // Just the stones have been set here. The row that names this painter names a landscape too,
    // so the ground is not this function's concern.
    return road;
}

// wholeScreen has to agree with the canvas in paintRoad, which repeats its numbers. cutPicture
// keeps the four cut scenes the same square size, so one can take another's place without a change
// of layout.
constexpr art::Size wholeScreen{320, 540}, cutPicture{220, 220};

// The Lunatic: things from the moon that swallow, catch or put out light.
constexpr std::string_view pebble =
    "|e 9 15 5 3 a-; o 0 2 18 14 a; &E 10 -4 4 3 a-; &E 12 7 2.5 2 a-; &E -11 -6 2 1.5 a-; *;"
    "f -4 0 6 angry; s -15 10 6 yellow; e -9 12 3 3 a";
// Drawn for two rows, starwar_monster2 on the stairs and starwar_battle_enemy2 in battle, so an
// edit shows in both. Size and colour belong to the rows: both say teal, but the stairs use a zoom
// of 0.6.
constexpr std::string_view moth =
    "|e 15 -6 12 10 a; |&E 18 -8 5 4 cream; |E 18 -8 2 2 navy; |e 11 9 8 7 a-; e 0 8 6 12 cream; &R -6 10 12 2 khaki; &R -6 14 12 2 khaki;"
    "|l 3 -12 8 -22 2 gold; o 0 -5 10 9 cream; f -1 -4 4.5 evil; |E 8 -22 2 2 yellow";
// Shared in the same way by starwar_monster3 and starwar_battle_enemy3. Details added for the
// battle must still read at the 0.6 zoom of the stairs.
constexpr std::string_view snuffer =
    "|l 6 12 8 21 3 coal; |e 9 22 5 2.5 coal; l 6 -10 24 -20 3 wood; p a 0 -24 16 12 -16 12; &R -12 -8 24 3 gold; *;"
    "e 0 12 17 4 gold; e 0 -24 3.5 3.5 gold; f -1 3 5 angry; e -20 -4 3 3 silver; e -23 -11 2 2 silver";
// From here the numbers in the names part ways: this is starwar_monster4 on the stairs but
// starwar_battle_middleboss1 in battle. Its stair zoom is 0.5, less than the 0.6 of the three
// recipes before it.
constexpr std::string_view crater =
    "|b 5 16 14 14 a-; |e 27 6 9 13 a; |e 29 18 8 7 a-; o 0 -2 24 24 a; &E 13 -6 5 4 a-; &E -14 10 4 3 a-; &R -24 14 48 5 navy; *;"
    "p a -15 -18 -10 -32 10 -32 15 -18; e 0 -32 11 4 a-; E 0 -32 8 2 yellow; s 0 16 5 gold; f -3 -4 8 angry; t -8 -39 3; t 7 -42 2";
// Serves starwar_monster5 and starwar_battle_middleboss2, again at a stair zoom of 0.5. Unlike the
// moth's battle row, its battle row asks for no motion.
constexpr std::string_view owl =
    "e 0 -14 29 29 gold; e 3 -16 26 26 navy; |e 22 8 9 18 a-; |e 8 29 6 3 gold; o 0 4 21 25 a; &E 0 16 12 12 lilac;"
    "|p a 6 -18 19 -30 19 -10; |e 9 -6 8 8 cream; |E 8 -6 4 4 orange; |E 8 -6 2 2 ink; |L 2 -11 16 -15 2 ink; p gold -3 -1 3 -1 0 7; s 0 18 4 yellow";

// A name field may hold two names with a space between them, as for the luna and walter effects,
// so that one picture answers to both; names themselves must therefore be free of spaces. Recipes
// can mention other rows by name: starwar_victory places six of starwar_stone, and four of the
// stage buttons stand on starwar_stage_plinth. The named row may come later in the table, as
// starwar_stone does, so rows can be grouped by where they are seen. Renaming a row means
// searching these strings as well as the code.
constexpr ArtRow pictureRows[] = {
    {.name = "starwar_camp_dark", .landscape = views::campDark, .size = wholeScreen},
    {.name = "starwar_camp_night", .landscape = views::campNight, .size = wholeScreen},
    {.name = "starwar_camp_dawn", .landscape = views::campDawn, .size = wholeScreen},
    {.name = "ui_episode_starwar_battle_bg_city", .landscape = views::city, .size = wholeScreen},
    {.name = "ui_episode_starwar_battle_bg_junkyard", .landscape = views::junkyard, .size = wholeScreen},
    {.name = "ui_episode_starwar_battle_bg_forest", .landscape = views::forest, .size = wholeScreen},
    {.name = "ui_episode_starwar_battle_bg_space", .landscape = views::space, .size = wholeScreen},
    {.name = "ui_episode_starwar_battle_bg_hidden", .landscape = views::beyond, .size = wholeScreen},
    {.name = "ui_episode_starwar_stage_bg", .landscape = views::route, .paint = paintRoad, .size = wholeScreen},
    {.name = "starwar_night_view", .landscape = views::nightView, .size = {190, 106}, .corners = 5},
    {.name = "starwar_result", .landscape = views::nightView, .size = {180, 100}, .corners = 5},
    {.name = "starwar_victory", .landscape = views::feastView,
     .recipe = "i -66 46 starwar_stone; i -22 48 starwar_stone; i -54 52 starwar_stone; i -36 54 starwar_stone; i 20 56 starwar_stone; i 70 50 starwar_stone",
     .size = {202, 146}, .corners = 5},
    {.name = "starwar_defeat", .landscape = views::dawnView, .size = {202, 146}, .corners = 5},
    {.name = "starwar_cut_bright", .landscape = views::brightTown, .size = cutPicture},
    {.name = "starwar_cut_dark", .landscape = views::darkTown, .size = cutPicture},
    {.name = "starwar_cut_morning", .landscape = views::morningTown, .size = cutPicture},
    {.name = "starwar_cut_moon", .landscape = views::moonPlain, .size = cutPicture},

    // The camp
    {.name = "starwar_moon", .recipe = "e 0 0 30 30 lilac; &E 14 -14 6 5 lilac-; &E -16 14 5 4 lilac-; &E 15 15 3 3 lilac-; *; f -5 0 10 evil",
     .motion = art::Bob, .seconds = 3},
    {.name = "starwar_moon_lit", .recipe = "e 0 0 30 30 yellow; &E 14 -14 6 5 gold; &E -16 14 5 4 gold; *; f -5 0 10 happy",
     .motion = art::Sparkle},
    {.name = "starwar_sky_star_off", .recipe = "s 0 0 5 grey"},
    {.name = "starwar_sky_star", .recipe = "s 0 0 7 yellow; *", .motion = art::Flash},
    {.name = "starwar_sky_star_large", .recipe = "s 0 0 11 orange; s 0 0 6 yellow; *", .motion = art::Sparkle},
    {.name = "starwar_beacon", .recipe =
        "|l 6 -22 18 0 3 wood; l 0 -22 0 -2 3 wood; b -13 -27 26 6 gold; o 0 -44 16 18 ice; *; b -9 -65 18 6 gold; a 0 -66 6 -90 90 2 gold;"
        "@1 s 0 -44 11 yellow; @2 s 0 -45 12 yellow; @3 s 0 -46 11 yellow; @1 t -20 -60 3; @2 t 22 -50 3; @3 t -22 -34 3",
     .frames = 3, .seconds = 0.8f, .pivot = art::feet},
    {.name = "starwar_star_jar", .recipe =
        "o 0 4 28 30 ice; s -12 18 11 gold; s 12 17 11 gold; s 0 0 15 yellow; f 0 1 4 happy; b -17 -32 34 9 wood; t -17 -10 3", .motion = art::Sparkle},
    {.name = "ui_episode_starwar_item_star", .recipe = "s 0 0 11 yellow; *; t 8 -8 2"},
    {.name = "starwar_stone", .recipe = "p magenta 0 -9 8 -3 5 8 -5 8 -8 -3; *; S 0 0 4 white"},
    {.name = "starwar_stone_large", .recipe = "p magenta 0 -9 8 -3 5 8 -5 8 -8 -3; &P magenta- 0 0 8 -3 5 8 -5 8; *; s 0 0 4 cream", .zoom = 3.2f,
     .motion = art::Glint},
    {.name = "starwar_upgrade_sign", .recipe = "p lime 0 -20 15 -3 6 -3 6 14 -6 14 -6 -3 -15 -3; *; i 14 9 starwar_stone", .zoom = 1.7f, .motion = art::Bob},
    {.name = "starwar_upgrade_effect", .recipe = "A 0 0 30 0 360 3 yellow; s 0 -32 7 yellow; |s 28 -14 6 pink; |s 24 22 6 sky", .motion = art::Burst,
     .seconds = 0.7f},
    {.name = "starwar_citizen", .person = "face=smile hair=short:ginger top=apron:white:red tool=bread"},
    {.name = "starwar_dealer", .person = "size=big face=angry hair=messy:dark extra=beard:dark hat=headband:orange top=apron:brown:khaki legs=long:olive"},

    // The map
    {.name = "starwar_stage_plinth", .recipe = "e 0 8 18 10 steel; e 0 4 18 9 silver"},
    {.name = "starwar_moon_sign", .recipe = "e 0 0 9 9 lilac; &E 4 -5 2 2 lilac-; f -1 1 4 evil"},
    {.name = "ui_episode_starwar_stage_button_lock", .recipe = "e 0 8 18 10 coal; e 0 4 18 9 grey; i 0 -4 icon_lock", .size = {40, 44}},
    {.name = "ui_episode_starwar_stage_button_clear", .recipe = "i 0 6 starwar_stage_plinth; s 0 -6 13 yellow; *", .size = {40, 44}},
    {.name = "ui_episode_starwar_stage_button_enemy", .recipe = "i 0 6 starwar_stage_plinth; o 0 -5 13 11 lilac; *; f -1 -4 5 angry", .size = {40, 44}},
    {.name = "ui_episode_starwar_stage_button_boss", .recipe =
        "i 0 6 starwar_stage_plinth; |p cream 5 -13 14 -21 13 -7; o 0 -5 14 12 crimson; *; f -1 -4 5 evil", .size = {40, 44}},
    {.name = "ui_episode_starwar_stage_button_special", .recipe =
        "i 0 6 starwar_stage_plinth; p ice -9 -18 9 -18 0 -6; p magenta 0 -7 9 4 -9 4; b -12 -21 24 4 gold; b -12 3 24 4 gold", .size = {40, 44}},
    {.name = "starwar_stage_marker", .recipe = "p lime -9 -4 -4 -4 -4 -11 4 -11 4 -4 9 -4 0 7; *", .motion = art::Bob, .seconds = 0.7f},

    // On the stairs
    {.name = "starwar_monster1", .as = art::StairItem, .recipe = pebble, .colors = "lilac", .zoom = 0.6f, .stairOffset = -0.4f},
    {.name = "starwar_monster2", .as = art::StairItem, .recipe = moth, .colors = "teal", .zoom = 0.6f, .stairOffset = -0.4f},
    {.name = "starwar_monster3", .as = art::StairItem, .recipe = snuffer, .colors = "crimson", .zoom = 0.6f, .stairOffset = -0.4f},
    {.name = "starwar_monster4", .as = art::StairItem, .recipe = crater, .colors = "stone", .zoom = 0.5f, .stairOffset = -0.4f},
    {.name = "starwar_monster5", .as = art::StairItem, .recipe = owl, .colors = "purple", .zoom = 0.5f, .stairOffset = -0.4f},

    // The battle
    {.name = "starwar_battle_enemy1", .as = art::Creature, .recipe = pebble, .colors = "lilac", .zoom = 1.1f},
    {.name = "starwar_battle_enemy2", .as = art::Creature, .recipe = moth, .colors = "teal", .motion = art::Bob},
    {.name = "starwar_battle_enemy3", .as = art::Creature, .recipe = snuffer, .colors = "crimson"},
    {.name = "starwar_battle_middleboss1", .as = art::Creature, .recipe = crater, .colors = "stone"},
    {.name = "starwar_battle_middleboss2", .as = art::Creature, .recipe = owl, .colors = "purple"},
    {.name = "starwar_battle_hidden", .as = art::Creature, .recipe =
        "|p navy 20 -10 62 -44 56 -18 66 -10 52 4 58 16 24 20; |l 29 -44 29 44 5 gold; p lilac -24 -44 24 -44 22 -20 4 0 22 22 24 44 -24 44 -22 22 -4 0 -22 -20;"
        "&P magenta -22 -16 22 -16 0 2; &P magenta 0 22 24 44 -24 44; &R -1 0 2 26 magenta; *; b -35 -52 70 9 coal; b -35 43 70 9 coal;"
        "|p gold 8 -52 20 -66 26 -52; p gold -8 -52 0 -70 8 -52; f 0 -29 11 evil; |e 46 30 8 8 coal; s 0 36 5 yellow", .motion = art::Bob},
    {.name = "starwar_hourglass", .recipe =
        "|l 29 -44 29 44 5 gold; p ice -24 -44 24 -44 22 -20 4 0 22 22 24 44 -24 44 -22 22 -4 0 -22 -20;"
        "&P yellow -22 -20 22 -20 0 2; &P yellow 0 22 24 44 -24 44; &R -1 0 2 26 yellow; *; b -35 -52 70 9 coal; b -35 43 70 9 coal",
     .motion = art::Sparkle},
    {.name = "starwar_shadow", .recipe = "E 0 0 17 4 navy=", .outline = false},
    {.name = "starwar_thrown_case", .recipe = "a 0 -7 4 -90 90 2 gold; b -11 -7 22 15 purple; S 0 0 5 yellow", .motion = art::Turn, .seconds = 0.3f},
    {.name = "starwar_battle_character_salesman_effect", .recipe = "s 0 0 26 yellow; s 0 0 13 white", .motion = art::Burst},
    {.name = "starwar_battle_character_cheerleader_effect", .recipe = "h 0 0 18 pink; *; |s 24 -14 7 yellow; |s 20 18 5 white", .motion = art::Burst},
    {.name = "starwar_battle_character_sheriff_effect", .recipe = "a 0 0 22 0 360 3 sky; l -30 0 30 0 2 sky; l 0 -30 0 30 2 sky; s 0 0 13 white", .motion = art::Burst},
    {.name = "starwar_battle_character_boxer_effect", .recipe = "s 0 0 32 orange; o 0 -2 15 13 purple; *; e -12 6 6 7 purple; b -9 10 18 8 yellow", .motion = art::Burst},
    {.name = "starwar_battle_character_luna_effect starwar_battle_luna_effect", .recipe = "a 0 0 20 150 390 8 cream; s 6 0 8 lilac", .motion = art::Burst},
    {.name = "starwar_battle_character_walter_effect starwar_battle_walter_effect", .recipe =
        "e 0 0 21 21 gold; e 0 0 17 17 cream; L 0 0 0 -13 2 ink; L 0 0 9 5 2 ink", .motion = art::Burst},
    {.name = "starwar_battle_character_cheerleader_heal", .recipe = "h 0 -22 10 lime; |h 34 -14 7 lime; |h 62 -22 6 mint", .motion = art::Burst},
    {.name = "starwar_battle_enemy1_effect starwar_battle_middleboss1_effect", .recipe = "s 0 0 22 lilac; e -8 -4 8 7 stone; e 9 6 6 5 stone", .motion = art::Burst},
    {.name = "starwar_battle_enemy2_effect starwar_battle_middleboss2_effect", .recipe = "l -4 -20 -20 16 4 mint; l 8 -20 -8 20 4 white; l 20 -16 4 20 4 mint", .motion = art::Burst},
    {.name = "starwar_battle_enemy3_effect", .recipe = "|e 12 4 12 10 grey; e 0 -6 14 13 silver", .motion = art::Burst},
    {.name = "starwar_battle_boxer_effect", .from = "starwar_battle_character_boxer_effect"},
    {.name = "starwar_battle_nemesis_effect starwar_battle_hidden_effect", .recipe = "s 0 0 34 crimson; e 0 0 16 16 black; A 0 0 11 0 360 2 magenta", .motion = art::Burst},

    // Each hero has a sign as well as a colour. A marker is as wide as it can be hit.
    {.name = "starwar_sign_salesman", .recipe = "a 0 -4 3 -90 90 2 cream; b -7 -4 14 10 wood; R -1 -1 2 3 yellow"},
    {.name = "starwar_sign_cheerleader", .recipe = "h 0 0 7 pink; *"},
    {.name = "starwar_sign_sheriff", .recipe = "s 0 0 8 ice; E 0 0 1.5 1.5 blue"},
    {.name = "starwar_sign_boxer", .recipe = "o 0 -2 7 6 red; *; e -6 2 3 3 red; b -4 4 9 4 white"},
    {.name = "starwar_marker_salesman", .recipe = "b -10 -11 20 22 yellow; &R -4 -11 8 22 cream; i 0 0 starwar_sign_salesman"},
    {.name = "starwar_marker_cheerleader", .recipe = "b -10 -11 20 22 red; &R -4 -11 8 22 pink; i 0 0 starwar_sign_cheerleader"},
    {.name = "starwar_marker_sheriff", .recipe = "b -10 -11 20 22 blue; &R -4 -11 8 22 sky; i 0 0 starwar_sign_sheriff"},
    {.name = "starwar_timing_bar", .recipe = "b -114 -11 228 22 steel; R -111 -8 222 16 navy=; R -111 5 222 3 navy-; |R 52 -4 1 8 navy; |R 103 -4 1 8 navy; R 0 -4 1 8 navy"},
    {.name = "starwar_timing_cursor", .recipe = "R -1 -13 2 26 white; p white -5 -17 5 -17 0 -10; p white -5 17 5 17 0 10"},
    {.name = "starwar_count", .recipe = "e 0 0 5 5 silver; *"},
    {.name = "starwar_count_bonus", .recipe = "e 0 0 5 5 sky; R -3 -1 6 2 white; R -1 -3 2 6 white"},
    {.name = "starwar_count_success", .recipe = "s 0 0 7 yellow"},
    {.name = "starwar_count_fail", .recipe = "|l -4 -4 4 4 3 red"},
};

// The tunes stand at namespace scope because soundRows stores their addresses. A constexpr table
// can hold a pointer only to something with static storage, so a tune moved into a function as an
// ordinary local would no longer compile there.
constexpr art::Piece battleTune{"starlight battle", 152, 57, "dorian", "1174 1175 4637 4751", "chip", "pluck", "synthbass", "march"};
// The values are given by position, and seven of the nine are strings, so two of those swapped by
// mistake would still compile. Compare a new tune with its neighbours field by field.
constexpr art::Piece bossTune{"starlight boss", 164, 55, "minor", "1166 1177 4163 6755", "brass", "chip", "synthbass", "rock"};
constexpr art::Piece lastTune{"starlight last", 172, 59, "harmonic", "1161 4415 6451 4655", "organ", "bells", "synthbass", "rock"};
// Kept apart from lastTune because the hidden stage has a battle of its own after the last one,
// against the hourglass.
constexpr art::Piece hiddenTune{"starlight hourglass", 180, 54, "harmonic", "1515 1616 4141 6455", "ghost", "musicbox", "synthbass", "dance"};

// A row takes its sound from one of several sources: music points to a tune above, like names
// another sound, sometimes with a changed pitch, and the short rows without field names give a
// string of tones as their second value. The five sound_starwar_monster rows give both tones and
// like. Names starting with eventstarwar/sound_starwar_ can be reached through playBattleSound,
// which adds that beginning itself: battle_point becomes eventstarwar/sound_starwar_battle_point.
// The monster rows lack the folder and so cannot be played that way. As with pictures, a space
// separates two names for one sound.
constexpr SoundRow soundRows[] = {
    {.name = "eventstarwar/sound_starwar_battle_bgm", .music = &battleTune},
    {.name = "eventstarwar/sound_starwar_bossbattle_bgm", .music = &bossTune},
    {.name = "eventstarwar/sound_starwar_lastbattle_bgm", .music = &lastTune},
    {.name = "eventstarwar/sound_starwar_hidden_bgm", .music = &hiddenTune},
    {"eventstarwar/sound_starwar_opening", "bell 0 0.6 e6; bell 0.4 0.6 a6; bell 0.8 0.6 g6; bell 1.2 1.2 c7; triangle 0 2.4 a3 1 0.4 0.5"},
    {"eventstarwar/sound_starwar_ending", "bell 0 0.5 c6; bell 0.3 0.5 e6; bell 0.6 0.5 g6; bell 0.9 1.4 c7; triangle 0 2.4 c4 1 0.4 0.5"},
    {"eventstarwar/sound_starwar_upgrade", "triangle 0 0.5 c5 2 0.5; bell 0.4 0.15 g6; bell 0.52 0.4 c7"},
    {"eventstarwar/sound_starwar_stage_select", "bell 0 0.1 g5; bell 0.06 0.2 d6"},
    {.name = "eventstarwar/sound_starwar_battle_start", .like = "start"},
    {"eventstarwar/sound_starwar_battle_point", "wood 0 0.05 g5; wood 0.07 0.05 c6"},
    {"eventstarwar/sound_starwar_battle_timing_success", "bell 0 0.08 e6; bell 0.04 0.25 a6"},
    {"eventstarwar/sound_starwar_battle_timing_fail", "square 0 0.16 170 0.6 0.5"},
    {.name = "eventstarwar/sound_starwar_battle_victory", .like = "win"},
    {"eventstarwar/sound_starwar_battle_defeat", "triangle 0 0.25 e5; triangle 0.25 0.25 d5; triangle 0.5 0.25 c5; triangle 0.75 0.6 a4"},
    {"eventstarwar/sound_starwar_battle_attack_salesman", "noise 0 0.35 900 2.5 0.3 0.2; wood 0.4 0.12 160 0.6; noise 0.4 0.12 600 0.5"},
    {"eventstarwar/sound_starwar_battle_attack_cheerleader", "bell 0 0.1 c6; bell 0.07 0.1 e6; bell 0.14 0.25 a6"},
    {.name = "eventstarwar/sound_starwar_battle_attack_sheriff", .like = "laser"},
    {.name = "eventstarwar/sound_starwar_battle_attack_boxer", .like = "hit", .pitch = 0.8f},
    {"eventstarwar/sound_starwar_battle_attack_luna", "sine 0 0.3 a6 0.5; bell 0.1 0.3 e7"},
    {"eventstarwar/sound_starwar_battle_attack_walter", "wood 0 0.05 c6; wood 0.1 0.05 g5; bell 0.2 0.4 c5"},
    {.name = "eventstarwar/sound_starwar_battle_attack_lala", .like = "bubble"},
    {"eventstarwar/sound_starwar_battle_attack_enemy1", "wood 0 0.12 220 0.6; noise 0 0.1 500 0.5 0.5"},
    {"eventstarwar/sound_starwar_battle_attack_enemy2 eventstarwar/sound_starwar_battle_attack_middleboss2", "noise 0 0.1 2400 0.5; noise 0.1 0.14 2000 0.4"},
    {.name = "eventstarwar/sound_starwar_battle_attack_enemy3", .like = "fire"},
    {.name = "eventstarwar/sound_starwar_battle_attack_middleboss1", .like = "land", .pitch = 0.6f},
    {.name = "eventstarwar/sound_starwar_battle_attack_nemesis eventstarwar/sound_starwar_battle_attack_hidden", .like = "thunder"},
    {.name = "sound_starwar_monster1", .tones = "sine 0 0.1 c5 1.5", .like = "coin"},
    {.name = "sound_starwar_monster2", .tones = "sine 0 0.1 e5 1.5", .like = "coin"},
    {.name = "sound_starwar_monster3", .tones = "sine 0 0.1 g5 1.5; bell 0.1 0.2 c7", .like = "coin"},
    {.name = "sound_starwar_monster4", .tones = "wood 0 0.1 g3; bell 0.1 0.2 d7", .like = "coin"},
    {.name = "sound_starwar_monster5", .tones = "sine 0 0.15 a5 0.8; bell 0.1 0.15 c7; bell 0.2 0.3 e7", .like = "coin"},
};
// clang-format on

}

// A constexpr variable is normally private to its source file; the extern declaration in art.h is
// what lets others link to this one, so that include must stay. The span owns nothing, but the
// table behind it lasts for the whole run.
constexpr std::span<const ArtRow> pictures = pictureRows;
// The length is taken from the array, so a new row needs no count changed. Being constexpr, both
// spans are ready before any start-up code runs and can be read from other static initialisers.
constexpr std::span<const SoundRow> sounds = soundRows;

}
