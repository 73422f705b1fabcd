/*
 * Holds the Korean and English texts for what the next stage brings and for how an adventure ends.
 * lineOf() in lines.cpp takes a row by the enumerator's value less one, so a row's place is its
 * key: a new enumerator needs its row at the same place, and a row moved alone gives another
 * kind's text. The night and fog texts stand twice among the effects because two values each lead
 * to them. The closing texts are chosen by map, difficulty and outcome.
 */
#pragma once
#include "game/modes/adventure/rules/records.h"

namespace adventure {

// clang-format off
// What the next stage holds, in the order of each enumeration, without `empty`.
constexpr Words stageEffectLines[] = {
    {"다음 스테이지에 밤 효과", "Night effect in next stage."},
    {"다음 스테이지에 안개 효과", "Fog effect in next stage."},
    {"다음 스테이지에 포자가루 효과", "Pollen effect in next stage."},
    {"다음 스테이지에 거미 효과", "Spider effect in next stage."},
    {"다음 스테이지에 밤 효과", "Night effect in next stage."},
    {"다음 스테이지에 안개 효과", "Fog effect in next stage."},
    {"다음 스테이지에 불 효과", "Fire effect in next stage."},
};
// Looked up with the stage's adventureTrapID: value 1 gives the thorns and value 7 the stem. Value
// 0, or one past the last row, gives an empty text.
constexpr Words trapLines[] = {
    {"다음 스테이지에 가시 방해", "Thorns obstacle in next stage."},
    {"다음 스테이지에 식충식물 방해", "Plant obstacle in next stage."},
    {"다음 스테이지에 가고일 방해", "Gargoyle obstacle in next stage."},
    {"다음 스테이지에 불 방해", "Fire obstacle in next stage."},
    {"다음 스테이지에 도끼 방해", "Axe obstacle in next stage."},
    {"다음 스테이지에 갑옷기사 방해", "Armor knight obstacle in next stage."},
    {"다음 스테이지에 줄기 방해", "Stem obstacle in next stage."},
};
// Looked up with adventureSkillID. Fire is the seventh row here but the fourth among the traps, so
// a place in one table says nothing about another.
constexpr Words skillLines[] = {
    {"다음 스테이지에 열매 공격", "Fruit attack in next stage."},
    {"다음 스테이지에 거미 공격", "Spider attack in next stage."},
    {"다음 스테이지에 뱀 공격", "Snake attack in next stage."},
    {"다음 스테이지에 산적 공격", "Bandit attack in next stage."},
    {"다음 스테이지에 낙석 공격", "Rockfall attack in next stage."},
    {"다음 스테이지에 위습 공격", "Wisp attack in next stage."},
    {"다음 스테이지에 불 공격", "Fire attack in next stage."},
    {"다음 스테이지에 슬라임 공격", "Slime attack in next stage."},
    {"다음 스테이지에 줄기 공격", "Stem attack in next stage."},
};
// Looked up with adventureMonsterID, for monsters that appear in the stage; the opponents of a
// battle have their own table below.
constexpr Words monsterLines[] = {
    {"다음 스테이지 고치 출현", "cocoon in the next stage."},
    {"다음 스테이지 뱀 출현", "Snake in next stage."},
    {"다음 스테이지 거미 출현", "Spider in next stage."},
    {"다음 스테이지에 골렘 출현", "Golem in next stage."},
    {"다음 스테이지에 임프 출현", "Imp in next stage."},
    {"다음 스테이지에 위습 출현", "Wisp in next stage."},
    {"다음 스테이지에 갑옷기사 출현", "Armor knight in next stage."},
    {"다음 스테이지에 슬라임 출현", "Slime in next stage."},
};
// Chosen by the last entry of the stage's petList, not by a field of its own. With an empty list
// the table isn't used, and the effect's own line is told instead.
constexpr Words foundPetLines[] = {
    {"닭을 발견했다!", "Found a chicken!"},
    {"약초를 발견했다!", "Found herbs!"},
    {"광석을 발견했다!", "Found ore!"},
    {"물약을 발견했다!", "Found a potion!"},
    {"마법책을 발견했다!", "Found magicbooks!"},
    {"드워프를 발견했다!", "Found dwarf!"},
    {"만드라고라를 발견했다!", "Found mandragora!"},
};
// Looked up with pveMonsterID, the value that SucceseReward() stores together with the stage's
// type.
constexpr Words battleLines[] = {
    {"다음 스테이지에 학생과 전투", "Battle with Student in next stage."},
    {"다음 스테이지에 수호석과 전투", "Battle with Guardian stone in next stage."},
    {"다음 스테이지에 어둠의 마법사와 전투", "Battle with Dark wizard in next stage."},
};

// Both endings of one adventure; _OverrewardText() tells one of them, depending on whether it was
// cleared.
struct Closing
{
    // The cleared texts up to hard spell out the bonus of 20, 40 or 60. _OverrewardText() computes
    // it from bonusPerDifficulty, so a change there must be made in these texts too, in both
    // languages.
    Words cleared, failed;
};

// By map, and by difficulty up to hard.
constexpr Closing closings[2][3] = {
    {
        {{"저기 출구가 보인다~!\n생각보다 별거 아닌데…?\n싱거운 모험이었어…\n* 클리어 보상 EXP + 20, 다이아 + 20 *",
          "There's the exit over there!\nIt's not as exciting as I thought... \nIt was a short and easy adventure.\n* Clear reward EXP + 20, Diamond + 20 *"},
         {"발을 헛디뎌 굴러 떨어졌다.\n결국 모험을 끝내지 못했어….",
          "I stumbled and fell,\nunable to complete the adventure in the end…"}},
        {{"어두운 숲 너머로 밝은 빛이 보인다.\n드디어 숲이 끝났어!\n휴… 힘든 여행이었다…\n* 클리어 보상 EXP + 40, 다이아 + 40 *",
          "Beyond the dark forest, a bright light shines.\nFinally, the forest is over!\nPhew... It was a challenging journey.\n* Clear reward EXP + 40, Diamond + 40 *"},
         {"몸이 견디지 못하고 정신을 잃었다.\n마을 사람들에게 구조되었어…\n잘 할 수 있었는데…",
          "My body couldn't handle it, and I lost consciousness.\nI was rescued by the villagers...\nI could have done better…"}},
        {{"헉헉… 마을이 보인다!\n겨우 빠져나갈 수 있었어…\n굉장한 경험을 한 것 같아!\n* 클리어 보상 EXP + 60, 다이아 + 60 *",
          "Phew... I can see the village!\nI managed to escape at last...\nIt feels like I had an incredible experience!\n* Clear reward EXP + 60, Diamond + 60 *"},
         {"온 몸이 녹초가 되버렸어…\n내가 이렇게 약했던가…?\n조금만 더 하면 모험을 끝낼 수 있을텐데…!",
          "My whole body became a mess...\nWas I really this weak?\nJust a little more,\nand I could have finished the adventure!"}},
    },
    {
        {{"무사히 한 학기를 마쳤다…!\n이제 나도 2학년으로 진급하는 걸까?!\n*클리어 보상 EXP + 20, 다이아 + 20 *",
          "I successfully completed the semester...!\nAm I promoted to the 2nd grade now?\n*Clear reward EXP + 20, Diamond + 20 *"},
         {"머리는 우수하나, 주의가 산만합니다.\n*낙제*",
          "Strong intellect but lacks focus.\n-Failed-"}},
        {{"쉽지 않은 학기였어…\n그래도 조금 더 성숙해 진 것 같아!\n*클리어 보상 EXP + 40, 다이아 + 40 *",
          "It was not an easy semester...\nBut I feel like I've grown a bit!\n*Clear reward EXP + 40, Diamond + 40 *"},
         {"우수한 학생이나, 재수강이 필요합니다.\n*시험 불합격*",
          "Talented student, but requires retaking the exam.\n-Exam failure-"}},
        {{"겨우 학기를 마칠 수 있었어…\n많은 일들이 있었던 것 같아.\n*클리어 보상 EXP + 60, 다이아 + 60 *",
          "I barely made it through the semester...\nIt feels like there were so many things going on.\n*Clear reward EXP + 60, Diamond + 60*"},
         {"유능한 인재지만, 기준에는 미치지 못합니다.\n*학년 유급*",
          "Skilled individual but falls short of the criteria.\n-Grade retention-"}},
    },
};
// Stands for every difficulty above hard, on both maps, as the table above has three columns and
// must not be indexed further. It names no bonus, and its text is the same in both languages.
constexpr Closing closingOfHell{{"헬 난이도 클리어!!!", "헬 난이도 클리어!!!"}, {"헬 난이도 실패 ㅠㅠ", "헬 난이도 실패 ㅠㅠ"}};
// clang-format on

}
