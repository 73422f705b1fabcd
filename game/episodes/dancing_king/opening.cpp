/*
 * Tells the contest's opening story as a constant table of seven cuts, each joining a backdrop, a
 * sound and a caption in two languages with the figures that appear in it. Nothing runs here: the
 * table is private to its file, and the span at the end is the way to reach it. The cuts stand in
 * the order of the story, so a new one belongs at its place in the array.
 */
#include "game/episodes/dancing_king/opening.h"

namespace dancing_king {
namespace {

// Both are the same character. The star adds the 6 that `costume` in rounds.h also carries, so the
// story shows the skin that the last round wins; the number is written twice, and a new prize
// needs a change in both places.
constexpr StoryFigure clerk = CHAR_ID::CHAR_SALESMAN, star{CHAR_ID::CHAR_SALESMAN, 6};

// clang-format off
constexpr Cut cuts[] = {
    {.backdrop = "dance_opening_street", .korean = "오늘도 야근. 집에 가는 길은 멀기만 하다.", .english = "Overtime again. The way home has never felt longer.",
     .sound = "eventdancingking/dance_opening1_1",
     .actors = {{.figure = clerk, .at = {400, -250}, .by = {-330, 0}, .seconds = 2.4f}}},
    {.backdrop = "dance_opening_street", .korean = "그때, 바람에 날려온 전단지 한 장. “댄싱킹을 찾습니다!”", .english = "Then the wind brings a flyer: \"Dancing King wanted!\"",
     .sound = "eventdancingking/dance_opening1_2",
     .actors = {{.figure = clerk, .at = {130, -250}}, {.figure = "dance_opening_flyer", .at = {-400, 260}, .by = {300, -290}, .size = 1.5f}}},
    {.backdrop = "dance_opening_street", .korean = "어라? 발이 멋대로 움직인다!", .english = "What's this? His feet start without him!",
     .sound = "eventdancingking/dance_opening1_3", .effect = Cut::Shake,
     .actors = {{.figure = "dance_opening_clerk", .at = {0, -370}, .size = 2.4f},
                {.figure = "bg_dance_gauge_icon", .at = {-150, -120}, .by = {-60, 200}, .size = 1.5f},
                {.figure = "bg_dance_gauge_icon", .at = {150, -140}, .by = {70, 260}, .size = 1.5f, .delay = 0.5f}}},
    {.backdrop = "dance_opening_club", .korean = "“넥타이 맨 댄서라고? 구경이나 해 보자.”", .english = "\"A dancer in a necktie? This we have to see.\"",
     .sound = "eventdancingking/dance_opening1_4",
     .actors = {{.figure = "bg_dance_judged_rapper_bad", .at = {-200, -230}}, {.figure = "bg_dance_judged_maleidol_bad", .at = {0, -230}, .delay = 0.3f},
                {.figure = "bg_dance_judged_idol_bad", .at = {200, -230}, .delay = 0.6f}}},
    {.backdrop = "dance_opening_street", .korean = "연습실은 없다. 하지만 계단이라면 얼마든지 있다!", .english = "He has no studio. But he has all the stairs in the world!",
     .sound = "eventdancingking/dance_opening2_1",
     .actors = {{.figure = "dance_opening_steps", .at = {-40, -150}, .size = 1},
                {.figure = "dance_opening_clerk", .at = {200, -330}, .by = {-380, 230}, .size = 1.6f, .seconds = 2.4f}}},
    {.backdrop = "dance_opening_club", .korean = "서류 가방은 내려놓고, 황금 재킷을 걸치고!", .english = "Down goes the briefcase, on goes the golden jacket!",
     .sound = "eventdancingking/dance_opening2_2", .effect = Cut::Flash,
     .actors = {{.figure = "shine", .at = {0, -60}, .size = 1.5f}, {.figure = star, .at = {0, -260}, .size = 3}}},
    {.backdrop = "dance_opening_club", .korean = "열다섯 라운드, 세 명의 심사위원. 왕관은 하나뿐!", .english = "Fifteen rounds. Three judges. One crown!",
     .sound = "eventdancingking/dance_opening2_3",
     .actors = {{.figure = "dance_opening_star", .at = {0, -330}, .size = 2.4f}, {.figure = "icon_crown", .at = {0, 380}, .by = {0, -190}},
                {.figure = "dancingking_fan4", .at = {0, -280}, .size = 1}}},
};
// clang-format on

}

// The extern declaration in the header gives this external linkage; a constexpr at namespace scope
// would otherwise be private to the file. The span only points at `cuts`, which lives as long as
// the program, so copies of it stay valid.
constexpr std::span<const Cut> opening = cuts;

}
