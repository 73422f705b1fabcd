/*
 * Tells the story of the opening as a table of ten cuts, with no logic of its own. Each cut names
 * a backdrop, a line in Korean and English and the figures on stage, and may add sounds, an effect
 * or a length. The order of the rows is the order of the story: the ring, where the shadow takes
 * the belt, then the hills, where the boxer trains, and the ring again for the challenge. Fields
 * that a row leaves out keep the defaults of their type.
 */
#include "game/episodes/fight/opening.h"

namespace fight {
namespace {

// The boxer wears his plain looks until the ninth cut, where the challenger takes his place in the
// costume. That 5 is the same skin as in fight::costume, which is also the last round's reward,
// but it is written out here, so the two have to be changed together. The shadow uses the same
// figure name as the opponent of the last round. For moving figures, at and by add up to the
// resting place: the shadow rises from {150, -620} by {0, 390} to {150, -230}, level with the
// boxer.
constexpr StoryFigure boxer = CHAR_ID::CHAR_BOXER, challenger{CHAR_ID::CHAR_BOXER, 5},
                      shadow = StoryFigure::person("darkboxer");

// clang-format off
constexpr Cut cuts[] = {
    {.backdrop = "fight_opening_ring", .korean = "무패의 챔피언, 복서. 적수가 없었다.", .english = "The Boxer, unbeaten champion. Nobody came close.",
     .sound = "eventfight/fight_opening1_1",
     .actors = {{.figure = boxer, .at = {0, -230}, .size = 2.4f}, {.figure = "ui_fight_belt", .at = {0, 400}, .by = {0, -210}, .size = 1}}},
    {.backdrop = "fight_opening_ring", .korean = "그래서 훈련은 내일로, 또 내일로 미뤘다.", .english = "So he put off his training. And put it off again.", .seconds = 2.2f,
     .actors = {{.figure = boxer, .at = {-90, -230}, .mirrored = true}, {.figure = "fight_opening_snacks", .at = {130, -190}, .size = 1.5f}}},
    {.backdrop = "fight_opening_ring", .korean = "어느 밤, 심심해진 그의 그림자가 일어섰다.", .english = "One night his own shadow got bored, and stood up.",
     .sound = "eventfight/fight_opening1_2", .effect = Cut::Flash,
     .actors = {{.figure = boxer, .at = {-160, -230}, .mirrored = true}, {.figure = shadow, .at = {150, -620}, .by = {0, 390}, .size = 2.4f}}},
    {.backdrop = "fight_opening_ring", .korean = "단 한 방이었다.", .english = "It took a single punch.",
     .sound = "eventfight/fight_opening1_3", .effect = Cut::Shake, .seconds = 1.8f,
     .actors = {{.figure = shadow, .at = {100, -375}, .by = {-160, 0}, .size = 2.4f, .seconds = 0.2f, .plays = "darkboxer_attack"},
                {.figure = boxer, .at = {-40, -300}, .by = {-110, 260}, .mirrored = true, .plays = "boxer_drop"},
                {.figure = "event_fight_effect_damage", .at = {-80, -60}}}},
    {.backdrop = "fight_opening_ring", .korean = "“벨트는 내가 맡지. 찾고 싶으면 올라와.”", .english = "\"I'll keep the belt. Climb up and get it.\"",
     .sound = "eventfight/fight_opening1_4",
     .actors = {{.figure = shadow, .at = {0, -270}, .size = 3}, {.figure = "ui_fight_belt", .at = {0, 220}, .size = 1}}},
    {.backdrop = "fight_opening_hills", .korean = "그림자도 벨트도 잃은 복서는 산으로 갔다.", .english = "With no belt and no shadow, he took to the hills.",
     .sound = "eventfight/fight_opening2_1",
     .actors = {{.figure = boxer, .at = {-400, -250}, .by = {340, 0}, .mirrored = true, .seconds = 2.4f}}},
    {.backdrop = "fight_opening_hills", .korean = "“주먹은 다리에서 나온다. 계단부터 올라라!”", .english = "\"A punch begins in the legs. Go and climb stairs!\"",
     .sound = "eventfight/fight_opening2_2",
     .actors = {{.figure = boxer, .at = {-150, -250}, .mirrored = true}, {.figure = CHAR_ID::CHAR_MASTER, .at = {400, -250}, .by = {-250, 0}, .seconds = 0.5f}}},
    {.backdrop = "fight_opening_hills", .korean = "오르고, 치고, 또 올랐다.", .english = "He climbed, he punched, he climbed again.",
     .sound = "eventfight/fight_opening2_3", .lateSound = "eventfight/fight_opening2_4", .effect = Cut::Shake, .seconds = 2.2f,
     .actors = {{.figure = "event_fight_character_scarecrow_idle", .at = {110, -250}}, {.figure = "fight_opening_drill", .at = {-80, -350}, .mirrored = true}}},
    {.backdrop = "fight_opening_hills", .korean = "마침내 황금 머리띠를 두를 날이 왔다.", .english = "At last he had earned the golden headband.",
     .sound = "eventfight/fight_opening2_5", .effect = Cut::Flash, .seconds = 2.2f,
     .actors = {{.figure = "shine", .at = {0, -60}, .size = 1.5f}, {.figure = challenger, .at = {0, -270}, .size = 3}}},
    {.backdrop = "fight_opening_ring", .korean = "열 번의 라운드 끝에 그림자가 기다린다!", .english = "Ten rounds, and his shadow waits in the last!",
     .sound = "eventfight/fight_opening2_6",
     .actors = {{.figure = challenger, .at = {-400, -230}, .by = {250, 0}, .mirrored = true, .seconds = 0.4f},
                {.figure = shadow, .at = {400, -230}, .by = {-250, 0}, .seconds = 0.4f}, {.figure = "ui_fight_belt", .at = {0, 190}, .size = 1}}},
};
// clang-format on

}

// The span only points at the table, which is sound because cuts lives as long as the program. It
// takes its length from the array, so a cut can be added or removed without touching anything
// else. The extern declaration in the header is what makes this constant visible outside the file;
// without it, a constexpr at namespace scope would stay private.
constexpr std::span<const Cut> opening = cuts;

}
