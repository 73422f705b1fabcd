#include "game/episodes/ghost_house/opening.h"

namespace ghost_house {
namespace {

constexpr StoryFigure visitor{CHAR_ID::CHAR_SALESMAN}, priest{CHAR_ID::CHAR_SALESMAN, 8};
constexpr StoryFigure spook{"episode_ghosthouse_room_ghost_idle"},
    king{"episode_ghosthouse_room_ghostking_idle"};
constexpr std::string_view outside = "ghosthouse_opening_outside", inside = "ghosthouse_opening_inside";

// clang-format off
constexpr Cut cuts[] = {
    {.backdrop = outside, .korean = "드디어 내 집 마련!\n그런데 왜 이렇게 쌌을까?", .english = "A house of his own at last!\nBut why was it so cheap?",
     .sound = "eventghosthouse/ghosthouse_opening1_1", .actors = {{.figure = visitor, .at = {400, -300}, .by = {-220, 0}, .size = 1.5f}}},
    {.backdrop = outside, .korean = "우르릉 쾅!", .english = "Ka-boom!", .sound = "eventghosthouse/ghosthouse_opening1_2", .effect = Cut::Flash, .seconds = 1.4f,
     .actors = {{.figure = "episode_ghosthouse_bg_thunder", .at = {-230, 170}, .size = 1}, {.figure = visitor, .at = {180, -300}, .by = {-170, 60}, .size = 1.5f}}},
    {.backdrop = inside, .korean = "\"먼지만 좀 털면 되겠는데?\"", .english = "\"A little dusting, and it will do.\"",
     .sound = "eventghosthouse/ghosthouse_opening1_3", .actors = {{.figure = visitor, .at = {360, -270}, .by = {-220, 0}}}},
    {.backdrop = inside, .korean = "그날 밤, 물건들이 움직이기 시작했다.", .english = "That night his things began to move.",
     .sound = "eventghosthouse/ghosthouse_opening1_4", .lateSound = "eventghosthouse/ghosthouse_opening1_5",
     .actors = {{.figure = visitor, .at = {140, -270}}, {.figure = "episode_ghosthouse_room_teddybear_on", .at = {-200, -200}, .by = {20, 260}, .size = 1},
                {.figure = "episode_ghosthouse_room_jug_on", .at = {-40, -180}, .by = {60, 360}, .size = 1, .seconds = 2}}},
    {.backdrop = inside, .korean = "\"여긴 우리 집이야아아!\"", .english = "\"This is ooour hooouse!\"", .sound = "eventghosthouse/ghosthouse_opening1_6",
     .effect = Cut::Shake, .seconds = 2,
     .actors = {{.figure = spook, .at = {-90, -300}, .by = {0, 360}, .size = 1.5f, .mirrored = true, .seconds = 0.3f},
                {.figure = visitor, .at = {140, -270}, .by = {320, 0}, .mirrored = true, .seconds = 1.6f}}},
    {.backdrop = outside, .korean = "유령은 모두 열하나.\n대출은 삼십 년.", .english = "Eleven ghosts.\nThirty years of mortgage.",
     .sound = "eventghosthouse/ghosthouse_opening2_1",
     .actors = {{.figure = king, .at = {-150, 60}, .by = {0, 90}, .size = 1, .mirrored = true}, {.figure = visitor, .at = {180, -300}, .size = 1.5f}}},
    {.backdrop = outside, .korean = "\"…절대 못 나가!\"", .english = "\"…I am NOT moving out!\"", .sound = "eventghosthouse/ghosthouse_opening2_2",
     .effect = Cut::Shake, .seconds = 1.8f, .actors = {{.figure = visitor, .at = {0, -380}, .size = 4}}},
    {.backdrop = outside, .korean = "주말 퇴마 강좌, 수료 완료.", .english = "One weekend course in exorcism later.",
     .sound = "eventghosthouse/ghosthouse_opening2_3", .effect = Cut::Flash, .actors = {{.figure = priest, .at = {0, -380}, .size = 4}}},
    {.backdrop = inside, .korean = "물건 뒤에 숨은 유령을 찾아내고…", .english = "Find them behind their things…",
     .sound = "eventghosthouse/ghosthouse_opening2_4", .lateSound = "eventghosthouse/ghosthouse_opening2_5",
     .actors = {{.figure = spook, .at = {-150, -120}, .by = {0, 220}, .size = 1, .mirrored = true, .delay = 1.2f, .seconds = 0.4f},
                {.figure = "episode_ghosthouse_room_teddybear_on", .at = {-150, -200}, .size = 1}, {.figure = priest, .at = {150, -270}}}},
    {.backdrop = inside, .korean = "계단 끝까지 쫓아가자!", .english = "…and chase them up the stairs!", .sound = "eventghosthouse/ghosthouse_opening2_6",
     .actors = {{.figure = "episode_ghosthouse_room_ghost_damage", .at = {60, -40}, .by = {-230, 140}, .size = 1, .seconds = 2},
                {.figure = priest, .at = {380, -270}, .by = {-260, 0}, .seconds = 2}}},
};
// clang-format on

}

constexpr std::span<const Cut> opening = cuts;

}
