#include "game/modes/world/balance.h"

#include "game/core/GameData.h"

#include <algorithm>

namespace world {
namespace {

// clang-format off
// Stairs to climb: a line for each stage, in it Korea, France and the USA, each easy, normal and hard.
constexpr int goals[maxStage][3][3] = {
    {{ 50, 100, 100}, { 70, 100, 100}, { 70, 100, 100}},
    {{ 70, 150, 150}, {100, 150, 150}, {100, 150, 150}},
    {{100, 200, 200}, {150, 200, 200}, {150, 200, 200}},
    {{ 70, 150, 150}, {100, 150, 150}, {100, 150, 150}},
    {{100, 150, 200}, {100, 150, 200}, {150, 200, 250}}, // 5, boss
    {{ 50, 100, 100}, { 70, 100, 100}, { 70, 100, 100}},
    {{100, 200, 200}, {150, 200, 200}, {150, 200, 200}},
    {{ 70, 150, 150}, {100, 150, 150}, {100, 150, 150}},
    {{100, 200, 200}, {150, 200, 200}, {150, 200, 200}},
    {{100, 200, 250}, {100, 200, 250}, {150, 250, 300}}, // 10, boss
    {{ 50, 100, 100}, { 70, 100, 100}, { 70, 100, 100}},
    {{100, 150, 150}, {150, 150, 150}, {150, 150, 150}},
    {{150, 200, 200}, {200, 250, 250}, {200, 250, 250}},
    {{100, 150, 150}, {150, 150, 150}, {150, 150, 150}},
    {{150, 250, 300}, {150, 250, 300}, {200, 300, 350}}, // 15, boss
    {{ 50, 100, 100}, { 70, 100, 100}, { 70, 100, 100}},
    {{ 70, 150, 150}, {100, 150, 150}, {100, 150, 150}},
    {{100, 200, 200}, {150, 250, 250}, {150, 250, 250}},
    {{150, 150, 150}, {200, 150, 150}, {200, 150, 150}},
    {{100, 200, 250}, {100, 200, 250}, {150, 250, 300}}, // 20, boss
    {{ 70, 150, 150}, {100, 200, 200}, {100, 200, 200}},
    {{100, 200, 200}, {150, 100, 100}, {150, 100, 100}},
    {{150, 250, 250}, {200, 300, 300}, {200, 300, 300}},
    {{100, 150, 150}, {150, 150, 150}, {150, 150, 150}},
    {{150, 250, 350}, {150, 250, 350}, {200, 300, 400}}, // 25, boss
    {{ 70, 150, 150}, {100, 150, 150}, {100, 150, 150}},
    {{100, 200, 200}, {150, 200, 200}, {150, 200, 200}},
    {{ 70, 100, 100}, {100, 100, 100}, {100, 100, 100}},
    {{150, 150, 150}, {200, 200, 200}, {200, 200, 200}},
    {{100, 200, 300}, {100, 200, 300}, {150, 250, 300}}, // 30, boss
    {{ 70, 150, 150}, {100, 150, 150}, {100, 150, 150}},
    {{150, 200, 200}, {200, 200, 200}, {200, 200, 200}},
    {{100, 250, 250}, {150, 300, 300}, {150, 300, 300}},
    {{150, 150, 150}, {200, 150, 150}, {200, 150, 150}},
    {{150, 250, 350}, {150, 250, 350}, {200, 300, 400}}, // 35, boss
    {{100, 150, 150}, {150, 150, 150}, {150, 150, 150}},
    {{150, 250, 250}, {200, 300, 300}, {200, 300, 300}},
    {{100, 150, 150}, {150, 150, 150}, {150, 150, 150}},
    {{150, 250, 250}, {250, 250, 250}, {200, 250, 250}},
    {{200, 300, 400}, {200, 300, 400}, {250, 350, 450}}, // 40, boss
};

constexpr float startSpeeds[3][3] = {{0.12f, 0.26f, 0.40f}, {0.20f, 0.30f, 0.46f}, {0.25f, 0.35f, 0.48f}};

struct BossRow
{
    Gap pause[3];
    int marks, glassStairs;
    Gap trapGap;
};
constexpr BossRow bossLevels[] = {
    {{{60, 75}, {60, 75}, {60, 90}}, 1, 20, {3, 6}}, // 1
    {{{56, 72}, {50, 70}, {60, 90}}, 2, 20, {2, 5}},
    {{{56, 72}, {50, 70}, {60, 85}}, 2, 20, {2, 5}},
    {{{52, 70}, {48, 66}, {58, 84}}, 2, 20, {2, 5}},
    {{{52, 70}, {48, 66}, {58, 84}}, 2, 20, {2, 6}},
    {{{50, 68}, {46, 62}, {58, 84}}, 2, 22, {2, 6}},
    {{{50, 68}, {46, 62}, {58, 84}}, 2, 22, {2, 6}},
    {{{48, 66}, {44, 60}, {58, 84}}, 3, 22, {2, 5}},
    {{{48, 66}, {44, 60}, {56, 83}}, 3, 22, {2, 5}}, // 9
    {{{46, 64}, {42, 58}, {56, 83}}, 3, 22, {2, 5}},
    {{{46, 64}, {42, 58}, {56, 83}}, 3, 24, {2, 5}},
    {{{44, 62}, {40, 56}, {56, 83}}, 3, 24, {2, 6}},
    {{{44, 62}, {40, 56}, {56, 83}}, 3, 24, {2, 6}},
    {{{42, 60}, {38, 54}, {54, 82}}, 3, 24, {2, 6}},
    {{{42, 60}, {38, 54}, {54, 82}}, 3, 24, {2, 6}},
    {{{40, 58}, {36, 52}, {54, 82}}, 4, 26, {1, 5}},
    {{{40, 58}, {36, 52}, {54, 82}}, 4, 26, {1, 5}}, // 17
    {{{38, 56}, {34, 48}, {54, 82}}, 4, 26, {1, 5}},
    {{{38, 56}, {34, 48}, {52, 81}}, 4, 26, {1, 5}},
    {{{36, 54}, {32, 46}, {52, 81}}, 4, 28, {2, 6}},
    {{{36, 54}, {32, 46}, {52, 81}}, 4, 28, {2, 6}},
    {{{34, 52}, {30, 44}, {52, 81}}, 4, 28, {2, 6}},
    {{{34, 52}, {30, 44}, {52, 81}}, 4, 28, {2, 6}},
    {{{30, 50}, {28, 40}, {50, 80}}, 5, 30, {1, 5}},
};
// clang-format on

}

const Country& countryOf(WORLD_COUNTRY_ID countryID)
{
    const auto found = std::ranges::find(countries, countryID, &Country::id);
    return found == std::end(countries) ? countries[0] : *found;
}

int placeInTour(WORLD_COUNTRY_ID countryID) { return static_cast<int>(&countryOf(countryID) - countries); }

bool isTodaysBonus(WORLD_COUNTRY_ID countryID)
{
    return hub().contentsSetnum == number(countryOf(countryID).today);
}

WorldStageInfo getWorldStageInfo(const Tour& tour, int stageIndex)
{
    const int country = placeInTour(tour.country), level = number(tour.level), stage = stageIndex + 1;
    const int goal = goals[stageIndex][country][level];
    const bool isBoss = isBossStage(stage);
    WorldStageInfo info;
    info.setStageInfo(tour.country, isBoss ? WORLD_STAGE_TYPE::boss : WORLD_STAGE_TYPE::normal, tour.level,
                      stageIndex, isTodaysBonus(tour.country) ? goal / 2 : goal, startSpeeds[country][level],
                      isBoss ? (stage + maxStage * level) / bossInterval : 1);
    return info;
}

BossSkill bossSkillOf(WORLD_COUNTRY_ID countryID, int bossLevel)
{
    const BossRow& row = bossLevels[std::clamp<int>(bossLevel, 1, std::size(bossLevels)) - 1];
    return {.pause = row.pause[placeInTour(countryID)],
            .count = countryID == WORLD_COUNTRY_ID::usa ? row.glassStairs : row.marks,
            .spacing = countryID == WORLD_COUNTRY_ID::france ? row.trapGap : Gap{2, 6}};
}

}
