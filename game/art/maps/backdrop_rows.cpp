/*
 * Lists for each map which pictures its backdrop stacks and where it repeats, and spells out the
 * short form of these lists. The rows are constant data, handed out as a view by backdropRows.
 * backdropNames picks a row by the map's number, cuts its text at the blanks and expands ranges
 * into single names. The order of the rows therefore carries meaning and has to follow the numbers
 * of MAP_ID.
 */
#include "game/art/maps/backdrop_rows.h"

#include <charconv>

namespace art {
namespace {

// A row's position must equal the number of its map, because it is found by index and its `map`
// member is not compared. The third value is the loop's start, counted from 0 in the expanded
// names: 27 for MAP_TREE means bg5_a_28, and 1 for MAP_DRAGONTOWER means bg_dragontower_b_1. Texts
// over several lines are joined by the compiler, so each piece but the last needs its closing
// blank, or two names would run together. A name may stand in several places and in several maps.
constexpr BackdropRow rows[] = {
    {MAP_ID::MAP_CITY, "Prefab/SpriteBG_Prefab", 33,
     "bg_a_1..8 bg_b_1..4 bg_c_1..3 bg_d_1..4 bg_e_1 bg_e_2 bg_d_1..4 bg_f_1 bg_f_2 bg_d_1..4 bg_g_1 bg_g_2 "
     "bg_d_1..4"},
    {MAP_ID::MAP_JUNGLE, "Prefab/SpriteBG_Prefab2", 41,
     "bg2_a_1..21 bg2_b_1 bg2_b_2 bg2_c_1 bg2_c_2 bg2_b_1 bg2_b_2 bg2_b_1 bg2_b_2 bg2_d_1..3 bg2_b_1 bg2_b_2 "
     "bg2_e_1..3 bg2_b_1 bg2_b_2 bg2_f_1 bg2_f_2 bg2_b_1 bg2_b_2 bg2_d_1..3"},
    {MAP_ID::MAP_SPACECITY, "Prefab/SpriteBG_Prefab3", 37,
     "bg3_a_1..23 bg2_b_1 bg2_b_2 bg2_b_1 bg3_b_1 bg3_b_2 bg2_b_1 bg2_b_2 bg3_c_1 bg3_c_2 bg2_b_1 bg2_b_2 "
     "bg3_d_1 bg3_d_2 bg2_b_1 bg2_b_2 bg3_e_1 bg3_e_2 bg2_b_1 bg2_b_2 bg3_f_1 bg3_f_2"},
    {MAP_ID::MAP_TOWER, "Prefab/SpriteBG_Prefab", 23,
     "bg4_a_1..3 bg4_b_1 bg4_b_2 bg4_d_1 bg4_d_2 bg4_c_1 bg4_c_2 bg4_e_1 bg4_e_2 bg4_b_1 bg4_b_2 bg4_f_1 "
     "bg4_f_2 bg4_c_1 bg4_c_2 bg4_g_1 bg4_g_2 bg4_b_1 bg4_b_2 bg4_h_1 bg4_h_2 bg4_c_1 bg4_c_2 bg4_i_1 "
     "bg4_i_2 bg4_b_1 bg4_b_2 bg4_j_1 bg4_j_2 bg4_c_1 bg4_c_2"},
    {MAP_ID::MAP_TREE, "Prefab/SpriteBG_Prefab5", 27, "bg5_a_1..30 bg5_b_1..3"},
    {MAP_ID::MAP_CANDY, "Prefab/SpriteBG_Prefab6", 18, "bg7_a_1..17 bg7_b_1..8"},
    {MAP_ID::MAP_CEMETERY, "Prefab/SpriteBG_Prefab7", 17,
     "bg8_a_1..13 bg8_b_1 bg8_b_2 bg8_c_1 bg8_c_2 bg8_d_1 bg8_d_2 bg8_e_1 bg8_e_2 bg8_h_1 bg8_h_2"},
    {MAP_ID::MAP_CHINA, "Prefab/SpriteBG_Prefab9", 17,
     "bg9_a_1..17 bg9_b_1 bg9_b_2 bg9_c_1..3 bg9_b_1 bg9_b_2 bg9_d_1 bg9_d_2 bg9_b_1 bg9_b_2 bg9_e_1 bg9_e_2 "
     "bg9_b_1 bg9_b_2 bg9_f_1..4 bg9_b_1 bg9_b_2 bg9_g_1"},
    {MAP_ID::MAP_ARCADE, "Prefab/SpriteBG_Prefab10", 20,
     "bg10_a_1..14 bg10_b_1 bg10_b_2 bg10_c_1 bg10_c_2 bg10_d_1 bg10_d_2 bg10_e_1 bg10_e_2 bg10_f_1 bg10_f_2 "
     "bg10_g_1 bg10_g_2 bg10_h_1 bg10_h_2"},
    {MAP_ID::MAP_WINTER, "Prefab/SpriteBG_Prefab8", 12,
     "bg11_a_1..12 bg11_b_1 bg11_b_2 bg11_c_1 bg11_c_2 bg11_d_1 bg11_d_2 bg11_e_1 bg11_e_2 bg11_f_1 bg11_f_2 "
     "bg11_g_1 bg11_g_2"},
    {MAP_ID::MAP_DESERT, "Prefab/SpriteBG_Prefab10", 20,
     "bg12_a_1..20 bg12_b_1 bg12_b_2 bg12_c_1 bg12_c_2 bg12_d_1 bg12_d_2"},
    {MAP_ID::MAP_PARK, "Prefab/SpriteBG_Prefab6", 20, "bg13_a_1..20 bg13_b_1..8"},
    {MAP_ID::MAP_BEACH, "Prefab/SpriteBG_Prefab7", 15, "bg14_a_1..15 bg14_b_1..12"},
    {MAP_ID::MAP_SCHOOL, "Prefab/SpriteBG_Prefab4", 20, "bg15_a_1..20 bg15_b_1..12"},
    {MAP_ID::MAP_ROBOTBASE, "Prefab/SpriteBG_Prefab13", 20, "bg16_a_1..21 bg16_b_1..11"},
    {MAP_ID::MAP_CLASSROOM, "Prefab/SpriteBG_Prefab14", 17, "bg17_a_1..17 bg17_b_1..15"},
    {MAP_ID::MAP_GLASSCASTLE, "Prefab/SpriteBG_Prefab16", 15, "bg18_a_1..15 bg18_b_1..12"},
    {MAP_ID::MAP_KOREA, "Prefab/SpriteBG_Prefab19", 13, "bg_korea_a_1..13 bg_korea_b_1..12"},
    {MAP_ID::MAP_FRANCE, "Prefab/SpriteBG_Prefab19", 12, "bg_france_a_1..12 bg_france_b_1..9"},
    {MAP_ID::MAP_TOYFACTROY, "Prefab/SpriteBG_Prefab21", 6, "bg19_a_1..6 bg19_b_1..18"},
    {MAP_ID::MAP_NIGHT, "Prefab/SpriteBG_Prefab22", 15, "bg20_a_1..15 bg20_b_1..10"},
    {MAP_ID::MAP_STONEAGE, "Prefab/SpriteBG_Prefab23", 17, "bg21_a_1..17 bg21_b_1..11"},
    {MAP_ID::MAP_FOLKPAINTING, "Prefab/SpriteBG_Prefab24", 20, "bg22_a_1..20 bg22_b_1..9"},
    {MAP_ID::MAP_PIRATE, "Prefab/SpriteBG_Prefab25", 17, "bg23_a_1..17 bg23_b_1..11"},
    {MAP_ID::MAP_SNOWVILLAGE, "Prefab/SpriteBG_Prefab21", 15, "bg24_a_1..15 bg24_b_1..13"},
    {MAP_ID::MAP_COOKING, "Prefab/SpriteBG_Prefab22", 9, "bg25_a_1..9 bg25_b_1..19"},
    {MAP_ID::MAP_SECRETGARDEN, "Prefab/SpriteBG_Prefab26", 7, "bg26_a_1..7 bg26_b_1..24"},
    {MAP_ID::MAP_USA, "Prefab/SpriteBG_Prefab20", 13, "bg_usa_a_1..13 bg_usa_b_1..14"},
    {MAP_ID::MAP_DREAMLAND, "Prefab/SpriteBG_Prefab27", 5, "bg28_a_1..5 bg28_b_1..28"},
    {MAP_ID::MAP_DARKFOREST, "Prefab/SpriteBG_Prefab28", 5, "bg27_a_1..5 bg27_b_1..26"},
    {MAP_ID::MAP_MAGIC, "Prefab/SpriteBG_Prefab29", 6, "bg29_a_1..6 bg29_b_1..23"},
    {MAP_ID::MAP_SEABED, "Prefab/SpriteBG_Prefab30", 4, "bg30_a_1..4 bg30_b_1..29"},
    {MAP_ID::MAP_GHOSTVILLAGE, "Prefab/SpriteBG_Prefab31", 7, "bg31_a_1..7 bg31_b_1..26"},
    {MAP_ID::MAP_TREASUREISLAND, "Prefab/SpriteBG_Prefab32", 9, "bg32_a_1..9 bg32_b_1..9"},
    {MAP_ID::MAP_PUMPKINVILLAGE, "Prefab/SpriteBG_Prefab33", 15, "bg33_a_1..15 bg33_b_1..10"},
    {MAP_ID::MAP_COLLAPSEDCITY, "Prefab/SpriteBG_Prefab34", 6, "bg34_a_1..6 bg34_b_1..27"},
    {MAP_ID::MAP_REDLIGHT, "Prefab/SpriteBG_Prefab20", 10, "bg_redlight_a_1..10 bg_redlight_b_1..6"},
    {MAP_ID::MAP_SOILEDCITY, "Prefab/SpriteBG_Prefab11", 22,
     "bg_mode1_a1_3_ani1 bg_mode1_a2_3_ani1 bg_mode1_a3..22 bg_mode1_b1 bg_mode1_b2 bg_mode1_c1 bg_mode1_c2 "
     "bg_mode1_d1 bg_mode1_d2 bg_mode1_e1 bg_mode1_e2"},
    {MAP_ID::MAP_HELLCITY, "Prefab/SpriteBG_Prefab12", 19,
     "bg_hell_a_1_ani1 bg_hell_a_2_ani1 bg_hell_a_3..19 bg_hell_b_1 bg_hell_b_2 bg_hell_c_1 bg_hell_c_2 "
     "bg_hell_d_1 bg_hell_d_2 bg_hell_e_1 bg_hell_e_2"},
    {MAP_ID::MAP_UFOCITY, "Prefab/SpriteBG_Prefab12", 13,
     "bg_space_a_1_ani1 bg_space_a_2_ani1 bg_space_a_3..12 bg_space_b_1..9"},
    {MAP_ID::MAP_BONUS, "Prefab/SpriteBG_Prefab8", 6, "bg6_a_1..6 bg6_b_1 bg6_b_2"},
    {MAP_ID::MAP_ISLAND, "Prefab/SpriteBG_Prefab15", 7, "bg_island_a_1..7 bg_island_b_1..19"},
    {MAP_ID::MAP_DRAGONTOWER, "Prefab/SpriteBG_Prefab16", 1, "bg_dragontower_a_1 bg_dragontower_b_1..19"},
    {MAP_ID::MAP_DANCINGKING, "Prefab/SpriteBG_Prefab17", 5, "bg_dance_a_1..4 bg_dance_b_1..12"},
    {MAP_ID::MAP_FIGHT, "Prefab/SpriteBG_Prefab18", 6, "bg_fight_a_1..6 bg_fight_b_1..20"},
    {MAP_ID::MAP_GHOSTHOUSE, "Prefab/SpriteBG_Prefab14", 15, "bg_ghosthouse_a_1..15 bg_ghosthouse_b_1..10"},
};

} // namespace

// The span points at the constant array, so it and the views in its rows stay valid for the whole
// run.
std::span<const BackdropRow> backdropRows() { return rows; }

// Parses the row anew on each call and returns a list of its own. Names come in the order of the
// text, with repeated ones repeated, so that indexes such as loopStart fit the result.
std::vector<std::string> backdropNames(MAP_ID map)
{
    std::vector<std::string> names;
    // Numbers outside the range of maps give an empty list and never reach the array. Callers that
    // take the first name must know that their map has a row.
    if (number(map) < 0 || map >= MAP_ID::MAP_MAX) return names;
    std::string_view rest = rows[number(map)].names;
    while (!rest.empty()) {
        // find() returns npos for the last word, which the minimum turns into the end of the text.
        // Words are parted by exactly one blank; two in a row would add an empty name.
        const std::size_t end = std::min(rest.find(' '), rest.size());
        const std::string_view word = rest.substr(0, end);
        // Drops the word and its blank. After the last word there is no blank, and removing more
        // than is left would be undefined.
        rest.remove_prefix(std::min(end + 1, rest.size()));

        const std::size_t dots = word.find("..");
        // A word without dots is a complete name, whatever digits it contains.
        if (dots == word.npos) {
            names.emplace_back(word);
            continue;
        }
        // Searches backwards from the dots for the start of the first number, so digits earlier in
        // the name stay part of it. In "bg_mode1_a3..22" the last character that is no digit is
        // the "a" at 9, so the number starts at 10 and the base is "bg_mode1_a".
        const std::size_t digits = word.find_last_not_of("0123456789", dots - 1) + 1;
        const std::string_view base = word.substr(0, digits);
        int first = 0, last = 0;
        // from_chars reads straight from the text without a copy and leaves the value at 0 if it
        // finds no number.
        std::from_chars(word.data() + digits, word.data() + dots, first);
        std::from_chars(word.data() + dots + 2, word.data() + word.size(), last);
        // Both ends belong to the range: 3 to 22 gives 20 names, "bg_mode1_a3" to "bg_mode1_a22".
        // Numbers are written without leading zeros, and a range that runs backwards gives no
        // names.
        for (int i = first; i <= last; ++i) names.push_back(std::string(base) + std::to_string(i));
    }
    return names;
}
}
