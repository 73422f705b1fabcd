/*
 * Holds the episode's opening story as plain data: seven cuts in playing order, from the evening
 * street through the flight at night to the cellar. A cut names its backdrop, its caption in
 * Korean and English, and the actors with their places and movements; sound and screen effect are
 * optional. Neighbouring cuts repeat a backdrop to stay in the same scene. Nothing is played here:
 * the table is handed out as a span called opening.
 */
#include "game/episodes/zombie_city/opening.h"

namespace zombie_city {
namespace {

// The same character twice: plain for the story itself, and in costume 7 for the closing cut. That
// is also the costume he wears on runs from the main and left rooms, and the one the radio's
// repair gives.
constexpr StoryFigure clerk{CHAR_ID::CHAR_SALESMAN}, survivor{CHAR_ID::CHAR_SALESMAN, 7};

// clang-format off
constexpr Cut cuts[] = {
    {.backdrop = "zombiecity_opening_evening", .korean = "야근을 마친 어느 저녁,\n거리가 이상하게 조용했다.",
     .english = "After a long day at the office,\nthe street was oddly quiet.", .sound = "eventzombie/zombiecity_opening1_1",
     .actors = {{.figure = clerk, .at = {380, -230}, .by = {-340, 0}, .seconds = 2}}},
    {.backdrop = "zombiecity_opening_evening", .korean = "\"부장님? 안색이 안 좋으신데요…\"",
     .english = "\"Boss? You look a little green…\"", .sound = "eventzombie/zombiecity_opening1_2",
     .actors = {{.figure = clerk, .at = {130, -230}},
                {.figure = "event_zombie_1", .at = {-400, -230}, .by = {270, 0}, .mirrored = true, .seconds = 2}}},
    {.backdrop = "zombiecity_opening_night", .korean = "온 도시가 좀비가 되어 있었다!",
     .english = "The whole city had turned\ninto zombies!", .sound = "eventzombie/zombiecity_opening1_3", .effect = Cut::Flash,
     .actors = {{.figure = "event_zombie_2", .at = {-260, -210}, .by = {60, 0}, .mirrored = true},
                {.figure = "event_zombie_3", .at = {260, -210}, .by = {-60, 0}},
                {.figure = "event_zombie_1", .at = {0, -520}, .by = {0, 170}, .size = 4, .seconds = 0.4f}}},
    {.backdrop = "zombiecity_opening_night", .korean = "뛰어! 계단이라면 자신 있다!",
     .english = "Run! Nobody beats him on the stairs!", .sound = "eventzombie/zombiecity_opening1_4", .effect = Cut::Shake,
     .actors = {{.figure = "zombiecity_opening_fleeing", .at = {150, -235}, .by = {-420, 0}, .seconds = 2.6f},
                {.figure = "event_zombie_3", .at = {430, -215}, .by = {-400, 0}, .seconds = 2.6f},
                {.figure = "event_zombie_2", .at = {590, -250}, .by = {-380, 0}, .seconds = 2.6f}}},
    {.backdrop = "zombiecity_opening_cellar", .korean = "쿵! 떨어진 곳은 버려진 지하실.",
     .english = "Crash! He fell into a forgotten cellar.", .sound = "eventzombie/zombiecity_opening2_1", .effect = Cut::Shake,
     .actors = {{.figure = "zombiecity_opening_fallen", .at = {-60, 340}, .by = {0, -580}, .seconds = 0.5f}}},
    {.backdrop = "zombiecity_opening_cellar", .korean = "부서진 문 너머에서 들리는 소리…\n\"거기 누구 없어요?\"",
     .english = "A voice from behind a broken door:\n\"Is anybody there?\"", .lateSound = "eventzombie/zombiecity_opening2_2",
     .actors = {{.figure = clerk, .at = {120, -240}, .by = {-140, 0}}}},
    {.backdrop = "zombiecity_opening_cellar", .korean = "은신처를 고치고 모두를 구하자.\n우선 나무부터!",
     .english = "Mend the shelter and save them all.\nFirst he needs wood!", .effect = Cut::Flash,
     .actors = {{.figure = survivor, .at = {30, -270}, .size = 3}, {.figure = "ui_zombiecity_big_wood", .at = {-190, 120}, .delay = 0.6f}}},
};
// clang-format on

}

// A constexpr variable would be private to this source by default. The extern declaration in the
// header gives it external linkage, so that include has to stay. The span owns nothing, but the
// array behind it lasts as long as the program.
constexpr std::span<const Cut> opening = cuts;

}
