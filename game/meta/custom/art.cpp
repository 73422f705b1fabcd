/*
 * Holds pictures and sounds as text recipes and lists them in two tables, which the spans at the
 * end hand out. A recipe is a row of steps parted by semicolons and drawn in order, so later steps
 * cover earlier ones. Coordinates start at the centre, with y growing downwards: a room of 204 by
 * 130 begins at -102 -65. The letters a to d stand for the colours that a table row lists, in that
 * order, which lets one recipe serve several rows. A row can also build on another picture,
 * through from or an i step.
 */
#include "game/meta/custom/art.h"

namespace custom {
namespace {

// clang-format off

// --- Boxes

constexpr art::Size boxRoom{110, 110};

// The base and its lid are separate pictures with the same centre, so laying one over the other
// closes the box. This base starts at -1 and the lid ends at -16 + 17 = 1, an overlap of 2 that
// leaves no slit. Keep the two edges in step.
constexpr std::string_view hatBoxBase =
    "b -38 -1 76 43 a; |&R 26 0 6 42 c; |&R 12 0 6 42 c; &R -3 0 6 42 c; &R -38 -1 76 4 a-; b -40 38 80 6 b;"
    "e 0 20 17 15 b; e 0 20 14 12 cream; p d -4 11 0 14 4 11 11 16 8 20 6 19 6 28 -6 28 -6 19 -8 20 -11 16";
// The rim is 86 wide on a base of 76, so it stands out by 5 at each side. The lid uses all four
// colour letters, so its rows have to list four colours.
constexpr std::string_view hatBoxLid =
    "|p d 2 -17 22 -17 29 -10 19 -12; |p d 0 -18 11 -35 22 -38 27 -29 20 -18; |E 15 -26 4.4 3 d=; b -43 -16 86 17 a; *;"
    "&R -43 -4 86 5 b; |&E 32 -10 1.6 1.6 c; |&E 20 -10 1.6 1.6 c; r -7 -16 14 17 d; e 0 -20 7 6 d; *";

// Ends at 39 + 5 = 44, as the hat box and the kennel do with 38 + 6, so the boxes stand on the
// same line. Its colours are named outright, so its row lists none.
constexpr std::string_view basketBase =
    "p wood -42 0 42 0 34 42 -34 42; &R -44 12 88 1 wood=; &R -44 22 88 1 wood=; &R -44 32 88 1 wood=;"
    "|&R 8 2 1 10 wood=; |&R 26 2 1 10 wood=; &R 0 12 1 10 wood=; |&R 17 12 1 10 wood=; |&R 8 22 1 10 wood=; |&R 26 22 1 10 wood=;"
    "&R 0 32 1 10 wood=; |&R 17 32 1 10 wood=; b -45 -1 90 8 brown; b -36 39 72 5 brown; p cream -17 0 17 0 17 14 0 27 -17 14; h 0 11 6 magenta";
// The balls at the sides reach down to 3, past the rim. The clear step cuts off what lies below 0
// before the rim is drawn from -6 to 1; at the end of the recipe it would cut the rim too.
constexpr std::string_view basketLid =
    "l 14 -14 33 -42 2.4 silver; e 34 -43 3 3 gold; l 6 -14 16 -46 2.4 silver; e 16 -47 3 3 gold;"
    "e -24 -12 15 15 sky; &A -38 -24 16 0 360 1 sky=; &A -38 -24 22 0 360 1 sky=; e 24 -12 15 15 gold; &A 38 -24 16 0 360 1 gold=;"
    "&A 38 -24 22 0 360 1 gold=; e 0 -18 18 18 magenta; &A 16 -34 16 0 360 1 magenta=; &A 16 -34 22 0 360 1 magenta=;"
    "&A 16 -34 28 0 360 1 magenta=; *; R -50 0 100 30 clear; b -45 -6 90 7 brown";

// The doorway reaches 27 + 19 = 46, below the wall's end at 42. The clear strip from 42 trims it,
// and the board from 38 to 44 goes on last to cover the cut.
constexpr std::string_view kennelBase =
    "b -34 -1 68 43 cream; &R -34 10 68 1 cream-; &R -34 21 68 1 cream-; &R -34 32 68 1 cream-; o 0 27 17 19 wood; O 0 28 13 16 ink;"
    "R -20 42 40 10 clear; |E 5 26 2.4 3 yellow+; b -39 38 78 6 wood";
// The roof ends at 1 and the kennel's wall starts at -1, the same overlap of 2 as on the other
// boxes.
constexpr std::string_view kennelLid =
    "p cream -36 1 0 -32 36 1; |p red 0 -44 48 -3 41 3 0 -31; |&L 14 -32 11 -23 1 red=; |&L 29 -19 25 -11 1 red=;"
    "E 0 -7 6 4.6 orange; |E 3 -15 2.2 2.6 orange; |E 8 -11 2.2 2.4 orange; e 0 -43 4 4 gold";

// --- Rooms, 204 × 130 pixels

constexpr art::Size roomSize{204, 130};

// Striped paper over boards.
constexpr std::string_view walls =
    "R -102 -65 204 130 a+; |R 6 -65 10 100 a; |R 28 -65 10 100 a; |R 50 -65 10 100 a; |R 72 -65 10 100 a; |R 94 -65 10 100 a;"
    "R -102 16 204 20 cream; R -102 16 204 2 cream=; R -102 33 204 3 cream-; |R 20 21 1 9 cream-; |R 60 21 1 9 cream-;"
    "R -102 36 204 30 wood; R -102 36 204 1 wood=; R -102 44 204 1 wood-; R -102 54 204 1 wood-;"
    "|R 36 37 1 7 wood-; |R 70 45 1 9 wood-; |R 48 55 1 10 wood-";

// Has no background of its own: its row takes custom_wall_pink through from. The beads are placed
// singly on the mirror's frame, the top one at -58, midway between the gold edge at -60 and the
// glass at -56, so they have to move with the mirror.
constexpr std::string_view mirrorRoom =
    "o 20 -8 39 52 gold; o 20 -8 35 48 ice; &L -8 -20 12 -50 4 white; &L -8 -8 20 -50 1.6 white;"
    "e 20 -58 3 3 white; e -6 -50 3 3 white; e 46 -50 3 3 white; e -17 -26 3 3 white; e 57 -26 3 3 white; e -17 4 3 3 white; e 57 4 3 3 white;"
    "e 20 50 44 9 crimson; r -24 45 88 5 crimson; e 20 45 44 8 red; E 20 45 37 5.4 red+;"
    "l 84 -34 84 44 3 brown; e 84 45 11 3 brown; l 73 -22 95 -22 2.4 brown; e 84 -35 13 3 purple; b 77 -47 14 12 purple; &R 77 -39 14 3 gold;"
    "p sky 77 -20 84 -17 91 -20 99 -12 95 -7 92 -9 92 8 76 8 76 -9 73 -7 69 -12; &R 70 -4 30 3 white; &R 70 2 30 3 white";

// The pane is the window frame drawn in by 4 on each side: -22 -54 84 66 becomes -18 -50 76 58.
// The sill and the curtains come after the view so that they lie in front of it.
constexpr std::string_view petRoom =
    "b -22 -54 84 66 white; r -18 -50 76 58 sky; &E 42 -36 8 8 yellow+; &E -2 -32 12 4 white; &E 0 12 34 14 lime; &E 50 12 28 18 green;"
    "b -27 9 94 5 white; p pink -26 -57 -6 -57 -12 -30 -20 -14 -19 4 -26 4; p pink 66 -57 46 -57 52 -30 60 -14 59 4 66 4;"
    "l -29 -57 69 -57 2.4 brown; e 20 47 42 12 blue; e 20 44 35 8 sky; E 20 44 28 5 sky+;"
    "e 82 44 11 4 brown; p red 70 44 94 44 97 54 67 54; &E 82 50 3 2 white; e -62 46 8 8 yellow; &L -70 44 -54 49 2.4 red; *;"
    "b -88 -22 40 34 wood; r -85 -19 34 28 cream; E -68 0 6 4.6 orange; E -71 -9 2.2 2.6 orange; E -65 -9 2.2 2.6 orange;"
    "E -76 -4 2.2 2.4 orange; E -60 -4 2.2 2.4 orange";

// The glow reaches 4 + 56 = 60 and so spills over the floor, which begins at 36; the boards are
// therefore drawn again right after it. In the awning, red and white scallops alternate every 17,
// and a white one is centred under its white stripe: 1 + 16 / 2 = 9.
constexpr std::string_view boutique =
    "E 0 4 58 56 yellow+; R -102 36 204 30 wood; R -102 36 204 1 wood=; R -102 44 204 1 wood-; R -102 54 204 1 wood-;"
    "|r 64 4 38 4 brown; b 68 -8 16 12 sky; &R 74 -8 4 12 white; b 86 -14 14 18 orange; &R 86 -8 14 3 cream;"
    "e -88 2 11 2.4 red; b -94 -8 12 10 red; &R -94 -2 12 2 gold; b -76 -10 9 14 lime; r -78 -11 13 2 wood; r -78 2 13 2 wood;"
    "e 0 47 56 9 purple; r -56 41 112 6 purple; e 0 41 56 8 lilac;"
    "R -102 -65 204 8 red; |e 26 -58 9 6 red; |e 60 -58 9 6 red; |e 94 -58 9 6 red; |e 9 -58 8 6 white; |e 43 -58 8 6 white; |e 77 -58 8 6 white;"
    "|R 1 -65 16 7 white; |R 35 -65 16 7 white; |R 69 -65 16 7 white";

// The jars stand on the shelf, as their lower bands end at its top, -10 + 2 = -8. The i steps
// fetch ui_custompoint by name, and it has no row in the table below, so this recipe depends on
// that name staying the same.
constexpr std::string_view workshop =
    "r -98 -8 46 4 brown; b -93 -22 9 13 red; r -95 -23 13 2 wood; r -95 -10 13 2 wood; b -78 -22 9 13 sky; r -80 -23 13 2 wood;"
    "r -80 -10 13 2 wood; b -63 -22 8 13 lime; r -65 -23 12 2 wood; r -65 -10 12 2 wood;"
    "i -84 44 ui_custompoint; i -68 48 ui_custompoint; i -77 33 ui_custompoint";

// Paints its whole background itself, so its row has no from. The wide beam comes before the
// narrow one that lies within it, and both end at 48, where the floor drawn from 42 hides their
// lower edges.
constexpr std::string_view shopWindow =
    "R -102 -65 204 130 navy; P purple- -12 -65 12 -65 56 48 -56 48; P purple -6 -65 6 -65 36 48 -36 48; R -102 42 204 24 navy-;"
    "R -102 42 204 1 navy=; |S 52 -34 2.4 yellow+; |S 62 6 2 lilac+; |E 40 -46 1 1 white+; |E 68 -16 1 1 white+;"
    "|p crimson 102 -65 76 -65 82 -28 94 6 90 50 102 50; |&L 86 -63 96 2 1 crimson=; |l 93 6 102 8 3 gold;"
    "e 0 50 38 7 gold; r -38 45 76 5 gold; e 0 45 38 7 yellow; E 0 45 32 4.6 yellow+; p coal -8 -66 8 -66 11 -58 -11 -58; E 0 -58 9 2 yellow+";

// Also a complete background. The outer glow extends 74 up and down from the centre while the room
// has only 65, so it runs off at top and bottom. The two thin rings share the centre 0 6 and have
// to be moved together.
constexpr std::string_view circle =
    "R -102 -65 204 130 navy; E 0 0 84 74 purple-; E 0 4 56 54 purple; A 0 6 50 0 360 1 lilac; A 0 6 45 0 360 1 lilac-;"
    "|S 84 8 2.4 yellow+; |S 90 48 2 lilac+; |E 76 28 1 1 white+; |E 34 -56 1 1 white+";

// --- Machines

// A part falls into the funnel, and its yarn is wound up at the right.
constexpr std::string_view machine =
    "|b 18 26 12 7 coal; p silver -24 -28 24 -28 12 -10 -12 -10; b -26 -31 52 5 steel; L 34 8 52 12 1.4 magenta;"
    "b -34 -12 68 40 teal; *; &R -34 20 68 3 teal=; b -26 -5 34 22 cream; f -9 5 7 happy;"
    "e 21 5 9 9 gold; @1 l 14 5 28 5 2.4 orange; @2 l 16 0 26 10 2.4 orange; @3 l 21 -2 21 12 2.4 orange; @4 l 26 0 16 10 2.4 orange;"
    "@12 e -29 -15 3 3 red; @34 e -29 -15 3 3 yellow; r 54 12 3 18 brown; b 46 29 19 4 brown; i 55 10 ui_custompoint";

// Uses only the letters a and b, so two colours make a new parcel. The rows for the large images
// set zoom to 2.6, which makes the 26 wide body about 68 wide; the button rows leave zoom out.
constexpr std::string_view giftParcel =
    "b -13 -3 26 18 a; &R -3 -3 6 18 b; |p b 0 -9 6 -17 12 -15 10 -9; b -15 -9 30 7 a; *; r -3 -9 6 7 b; e 0 -11 3 2.6 b";

// Names link the rows, so renaming one means changing each from and i step that uses it.
// custom_box_idle comes from custom_box, which lays custom_box_lid over custom_box_base, so an
// edit to the hat box reaches all of them. Both dismantle machines share one recipe of four
// frames: its spoke turns by 45 degrees a frame about 21 5, and a half turn looks like the start,
// so the loop has no jump.
constexpr ArtRow rows[] = {
    {.name = "custom_box_base", .recipe = hatBoxBase, .colors = "teal,gold,mint,red", .size = boxRoom},
    {.name = "custom_box_lid", .recipe = hatBoxLid, .colors = "teal,gold,mint,red", .size = boxRoom},
    {.name = "custom_ticketbox_base", .recipe = hatBoxBase, .colors = "pink,gold,white,blue", .size = boxRoom},
    {.name = "custom_ticketbox_lid", .recipe = hatBoxLid, .colors = "pink,gold,white,blue", .size = boxRoom},
    {.name = "custom_hiddenbox_base", .recipe = hatBoxBase, .colors = "black,gold,purple,gold", .size = boxRoom},
    {.name = "custom_hiddenbox_lid", .recipe = hatBoxLid, .colors = "black,gold,purple,gold", .size = boxRoom},
    {.name = "custom_pointbox_base", .recipe = basketBase, .size = boxRoom},
    {.name = "custom_pointbox_lid", .recipe = basketLid, .size = boxRoom},
    {.name = "petcustom_box_base", .recipe = kennelBase, .size = boxRoom},
    {.name = "petcustom_box_lid", .recipe = kennelLid, .size = boxRoom},
    {.name = "custom_box", .recipe = "i 0 0 custom_box_base; i 0 0 custom_box_lid", .outline = false},
    {.name = "custom_pointbox", .recipe = "i 0 0 custom_pointbox_base; i 0 0 custom_pointbox_lid", .outline = false},
    {.name = "petcustom_box", .recipe = "i 0 0 petcustom_box_base; i 0 0 petcustom_box_lid", .outline = false},
    {.name = "custom_box_idle", .from = "custom_box", .motion = art::Breathe},
    {.name = "petcustom_box_idle", .from = "petcustom_box", .motion = art::Breathe},
    {.name = "custom_box_get_exp", .recipe = "s 0 0 11 yellow; *", .motion = art::Burst},
    {.name = "custom_pointbox_icon",
     .recipe = "e -6 -4 5.4 5.4 sky; e 6 -4 5.4 5.4 gold; e 0 -6 6 6 magenta; *; p wood -12 0 12 0 10 11 -10 11; &R -12 6 24 1 wood=;"
               "b -13 -1 26 4 brown"},

    {.name = "custom_wall_pink", .recipe = walls, .colors = "pink", .size = roomSize, .outline = false},
    {.name = "custom_wall_mint", .recipe = walls, .colors = "mint", .size = roomSize, .outline = false},
    {.name = "custom_wall_gold", .recipe = walls, .colors = "gold", .size = roomSize, .outline = false},
    {.name = "custom_wall_blue", .recipe = walls, .colors = "sky", .size = roomSize, .outline = false},
    {.name = "custom_room", .from = "custom_wall_pink", .recipe = mirrorRoom, .size = roomSize, .corners = 5},
    {.name = "petcustom_room", .from = "custom_wall_mint", .recipe = petRoom, .size = roomSize, .corners = 5},
    {.name = "custom_boutique", .from = "custom_wall_gold", .recipe = boutique, .size = roomSize, .corners = 5},
    {.name = "custom_workshop", .from = "custom_wall_blue", .recipe = workshop, .size = roomSize, .corners = 5},
    {.name = "petcustom_shop", .from = "custom_wall_mint",
     .recipe = "e -58 47 34 10 blue; e -58 44 28 7 sky; E -58 44 22 4 sky+; E 40 46 48 7 wood-; L -102 -58 0 -52 1 ink; L 0 -52 102 -58 1 ink;"
               "|P red 6 -52 20 -53 13 -41; |P gold 28 -53 42 -54 35 -42; |P blue 50 -55 64 -56 57 -44; |P pink 72 -56 86 -57 79 -45",
     .size = roomSize, .corners = 5},
    {.name = "custom_shop_window", .recipe = shopWindow, .size = roomSize, .corners = 5},
    {.name = "petcustom_circle", .recipe = circle, .size = roomSize, .corners = 5},

    {.name = "ui_custom_dismantle_idle", .recipe = machine, .frames = 4, .seconds = 0.6f},
    {.name = "ui_custom_dismantle_play", .recipe = machine, .motion = art::Shake, .frames = 4, .seconds = 0.3f},
    {.name = "ui_custom_dismantle_icon_selectall",
     .recipe = "b -16 7 32 8 blue; b -14 0 29 8 red; &R -14 3 29 2 white; b -15 -7 28 8 lime; e 0 -8 12 2.6 purple; b -6 -17 12 9 purple;"
               "&R -6 -11 12 2 gold"},
    {.name = "ui_custom_dismantle_bonus", .recipe = "s 0 0 22 red; e 0 1 16 14 red; *", .motion = art::Pulse, .seconds = 0.6f},
    {.name = "ui_custom_dismantle_effect1", .recipe = "E 0 0 21 21 white+", .outline = false, .motion = art::Sparkle, .seconds = 0.6f},
    {.name = "ui_custom_dismantle_effect3", .recipe = "S 0 0 28 lilac; E 0 0 21 21 lilac+", .outline = false, .motion = art::Sparkle, .seconds = 0.6f},
    {.name = "ui_custom_dismantle_effect2", .recipe = "S 0 0 30 gold; E 0 0 22 22 yellow+", .outline = false, .motion = art::Sparkle, .seconds = 0.6f},

    {.name = "petcustom_socket", .recipe = "e 0 0 22 22 gold; E 0 0 18.6 18.6 navy-; R -5 -1 10 2 purple; R -1 -5 2 10 purple"},
    {.name = "ui_petcustom_dismantle_cell_select", .recipe = "E 0 0 18.6 18.6 yellow+", .outline = false, .motion = art::Sparkle, .seconds = 0.6f},
    {.name = "ui_petcustom_dismantle_cell_effect", .recipe = "A 0 0 20 0 360 3 white+", .outline = false, .motion = art::Burst, .seconds = 0.6f},
    {.name = "petcustom_line", .recipe = "R -30 -2 60 4 gold; R -30 -1 60 2 white+", .outline = false, .motion = art::Flash, .seconds = 0.6f},
    {.name = "petcustom_orb", .recipe = "e 0 0 13 13 sky; *; E 0 3 4.6 3.6 white+; |E 2.4 -4 1.6 2 white+; |E 6 -1 1.6 1.8 white+"},
    {.name = "ui_petcustom_dismantle_effect", .from = "petcustom_orb", .motion = art::Flash, .seconds = 0.3f},
    {.name = "ui_petcustom_dismantle_effect_normal", .recipe = "s 0 0 30 sky; *", .motion = art::Burst, .seconds = 0.6f},
    {.name = "ui_petcustom_dismantle_effect_special", .recipe = "s 0 0 38 gold; *", .motion = art::Burst, .seconds = 0.6f},

    {.name = "ui_custom_rewardbox_image", .recipe = giftParcel, .colors = "red,gold", .zoom = 2.6f, .motion = art::Sparkle},
    {.name = "ui_custom_rewardbox_image2", .recipe = giftParcel, .colors = "purple,mint", .zoom = 2.6f, .motion = art::Sparkle},
    {.name = "ui_custom_rewardbox_button", .recipe = giftParcel, .colors = "red,gold", .motion = art::Sway, .seconds = 0.6f},
    {.name = "ui_custom_rewardbox2_button", .recipe = giftParcel, .colors = "purple,mint", .motion = art::Sway, .seconds = 0.6f},

    {.name = "custom_bonus_sign", .recipe = "p red -33 -6 33 -6 30 0 33 7 -33 7 -30 0"},

    // The signs of the slots.
    {.name = "ui_custom_icon_empty", .recipe = "a 0 0 11 0 360 3.4 grey; l -7 7 7 -7 3.4 grey"},
    {.name = "custom_slot_body", .recipe = "o 0 5 8 4 peach; e 0 -3 6 6 peach"},
    {.name = "custom_slot_hair", .recipe = "e 0 2 7 6.4 peach; p ginger -9 4 -8 -5 -2 -9 6 -8 9 -2 9 4 5 -2 1 0 -2 -3 -6 0; *"},
    {.name = "custom_slot_face", .recipe = "e 0 0 8.4 8 peach; f 0 0 4 happy"},
    {.name = "custom_slot_top", .recipe = "p red -4 -8 0 -5 4 -8 11 -3 8 1 6 0 6 8 -6 8 -6 0 -8 1 -11 -3; &R -6 2 12 2 white"},
    {.name = "custom_slot_pants", .recipe = "p blue -6 -8 6 -8 8 8 2 8 0 -1 -2 8 -8 8; &R -7 -8 14 2 brown"},
    {.name = "custom_slot_shoes", .recipe = "p orange 1 -7 9 -7 9 4 -10 4 -9 0 -1 -2; &L -3 -1 1 -4 1 white; b -10 3 20 4 white"},
    {.name = "custom_slot_accessory", .recipe = "|l 8 -2 12 -4 1.6 gold; l -2 -1 2 -1 1.6 gold; |e 6 0 5 5 gold; |E 6 0 3.2 3.2 sky; |E 5 -1 1 1 white+"},
    {.name = "custom_slot_accessory2", .recipe = "|p magenta 0 0 9 -7 11 0 9 7; e 0 0 3 3.4 pink"},
    {.name = "custom_slot_wing", .recipe = "|p white 1 2 4 -5 12 -8 11 -1 9 0 9 4 6 4 4 7; |&L 4 1 9 -3 1 sky"},
    {.name = "custom_slot_best", .recipe = "l -6 -8 -6 8 2 wood; p lime -5 -8 10 -3 -5 3"},
    {.name = "custom_slot_effect", .recipe = "l -9 6 0 0 2 sky; l -10 0 -2 -3 2 pink; s 3 -1 8 yellow"},
};

constexpr SoundRow soundRows[] = {
    {"sound_custom_dismantle", "noise 0 0.06 3000; noise 0.15 0.06 2600; noise 0.3 0.06 3000; noise 0.45 0.06 2600;"
                               "saw 0.3 0.7 110 2.2 0.3; bell 1.05 0.3 g6"},
    {"petcustom/sound_petcustom_select", "sine 0 0.1 e5 1.5"},
    {"petcustom/sound_petcustom_deselect", "sine 0 0.1 a5 0.6"},
    {"petcustom/sound_petcustom_dismantle", "triangle 0 1.1 c4 4 0.5 0.3; bell 0.2 0.2 c5; bell 0.45 0.2 e5; bell 0.7 0.2 g5; bell 0.9 0.3 c6"},
    {"petcustom/sound_petcustom_get_normal", "bell 0 0.2 e6; bell 0.1 0.4 g6"},
    {"petcustom/sound_petcustom_get_special", "bell 0 0.2 c6; bell 0.08 0.2 e6; bell 0.16 0.2 g6; bell 0.24 0.2 a6; bell 0.32 0.6 c7"},
};

// clang-format on

}

// The array has static storage, so the span stays valid, and its length follows the table when
// rows are added.
constexpr std::span<const ArtRow> pictures = rows;
constexpr std::span<const SoundRow> sounds = soundRows;

}
