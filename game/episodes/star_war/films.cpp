/*
 * Holds the opening and the ending as constant tables of cuts, and hands them out as two spans.
 * Each cut pairs a backdrop with a Korean and an English caption and the actors on it; some add a
 * sound, an effect or a length. Figures taken from cast change here too when the cast does. The
 * fields have to stay in the order in which Cut declares them, or the designated initialisers do
 * not compile, and a field left out keeps its default. Both captions of a cut break into the same
 * number of lines.
 */
#include "game/episodes/star_war/films.h"

#include "game/episodes/star_war/cast.h"

namespace star_war {
namespace {
// clang-format off
constexpr Cut openingCuts[] = {
    {.backdrop = "starwar_cut_bright", .korean = "밤에도 별빛이 가득하던 도시.", .english = "Once, this city shone all night long.",
     .sound = "eventstarwar/sound_starwar_opening",
     .actors = {{.figure = cast::people.figure, .at = {-170, -250}, .mirrored = true},
                {.figure = CHAR_ID::CHAR_SALESMAN, .at = {380, -260}, .by = {-260, 0}}}},
    {.backdrop = "starwar_cut_dark", .korean = "그러던 어느 날, 달에서 루나틱이 내려와\n빛이란 빛은 모조리 가져갔다.",
     .english = "Then the Lunatic came down\nfrom the moon and took every light.", .sound = "sound_thunder",
     .effect = Cut::Shake, .seconds = 3.4f,
     .actors = {{.figure = "starwar_battle_middleboss1_idle", .at = {120, 340}, .by = {0, -590}, .size = 1.4f},
                {.figure = "starwar_battle_enemy2_idle", .at = {100, 200}, .by = {-280, -160}, .size = 1.2f, .delay = 0.4f},
                {.figure = "starwar_battle_enemy1_idle", .at = {60, 300}, .by = {-220, -570}, .size = 1.2f, .delay = 0.8f}}},
    {.backdrop = "starwar_cut_moon", .korean = "훔친 빛은 모래가 되어 흐른다.\n모래가 다하면, 아침은 오지 않는다.",
     .english = "The stolen light runs away as sand.\nWhen it is gone, so is the morning.", .seconds = 3.4f,
     .actors = {{.figure = "starwar_hourglass", .at = {110, -50}, .size = 1.3f},
                {.figure = cast::nemesis.figure, .at = {-400, -280}, .by = {230, 0}, .mirrored = true}}},
    {.backdrop = "starwar_cut_dark", .korean = "그때, 마지막 별 하나가\n퇴근길의 소년에게 떨어졌다.",
     .english = "But one last star fell\non a boy walking home from work.", .sound = "sound_unlock", .effect = Cut::Flash,
     .actors = {{.figure = cast::salesman.figure, .at = {-70, -270}, .size = 2.4f, .mirrored = true},
                {.figure = cast::lala.figure, .at = {300, 300}, .by = {-170, -440}}}},
};

// The three stars of the first cut name no starting place and so share the default one; delays of
// none, 0.4 and 0.8 set them apart. The last cut gives no length and takes the default.
constexpr Cut endingCuts[] = {
    {.backdrop = "starwar_cut_moon", .korean = "모래시계가 멈추고,\n갇혀 있던 빛이 쏟아져 나왔다.",
     .english = "The hourglass stood still,\nand all its light came pouring out.", .sound = "eventstarwar/sound_starwar_ending",
     .effect = Cut::Flash, .seconds = 3.2f,
     .actors = {{.figure = "starwar_hourglass", .at = {0, -60}, .by = {0, -30}, .size = 1},
                {.figure = "starwar_sky_star_large", .by = {-240, 220}}, {.figure = "starwar_sky_star_large", .by = {230, 250}, .delay = 0.4f},
                {.figure = "starwar_sky_star", .by = {-60, 280}, .delay = 0.8f}}},
    {.backdrop = "starwar_cut_moon", .korean = "달에는 작은 등불 하나를 남겼다.\n이번에는 선물로.",
     .english = "One lantern stayed on the moon.\nThis time, it was a gift.", .seconds = 3.2f,
     .actors = {{.figure = "starwar_beacon", .at = {-150, -260}, .size = 1.4f}, {.figure = cast::walter.figure, .at = {220, -260}},
                {.figure = cast::luna.figure, .at = {130, -280}, .by = {-90, 0}}}},
    {.backdrop = "starwar_cut_morning", .korean = "그리고 아침이 왔다.\n모두, 출근 시간에 딱 맞춰서.",
     .english = "And morning came,\njust in time for work.", .sound = "sound_win",
     .actors = {{.figure = cast::boxer.figure, .at = {-230, -250}, .size = 1.6f, .mirrored = true},
                {.figure = cast::sheriff.figure, .at = {230, -250}, .size = 1.6f},
                {.figure = cast::cheerleader.figure, .at = {90, -280}, .size = 1.6f},
                {.figure = cast::salesman.figure, .at = {-80, -280}, .size = 1.6f, .mirrored = true},
                {.figure = cast::lala.figure, .at = {0, 340}, .by = {0, -340}, .size = 1.6f}}},
};
// clang-format on
}

// A constexpr variable would normally be private to its file; the extern declaration in films.h,
// seen first, makes these two visible elsewhere. The spans take their length from the arrays, so a
// new cut needs no other change.
constexpr std::span<const Cut> openingFilm = openingCuts, endingFilm = endingCuts;

}
