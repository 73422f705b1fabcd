#include "game/events/stone_age/stage_map.h"

#include "game/events/stone_age/event.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace stone_age {
namespace {

Vec2 spotOf(int stage) { return stoneAgeStageInfo(stage).areaPosition * 1.5f + Vec2{0, -40}; }

void layTrail(const Layout& map, Vec2 from, Vec2 to)
{
    const int steps = static_cast<int>(length(to - from) / 24);
    for (int step = 1; step < steps; ++step)
        map.sprite("ui_event_summer2022_stage_step",
                   mix(from, to, static_cast<float>(step) / static_cast<float>(steps)));
}

void laySpots(const Layout& map)
{
    const int now = StageLevel(), first = now - currentStage().areaShadow + 1;
    int last = now;
    while (last <= MaxLevel && stoneAgeStageInfo(last + 1).areaID == currentStage().areaID) ++last;

    for (int stage = first; stage < last; ++stage) layTrail(map, spotOf(stage), spotOf(stage + 1));
    for (int stage = first; stage <= last; ++stage) {
        const Vec2 at = spotOf(stage);
        map.sprite("ui_event_summer2022_stage_camp", at + Vec2{0, 18});
        if (stage < now) clipSprite(map, "ui_event_summer2022_stage_clear", at + Vec2{28, 50});
        if (stage > now) clipSprite(map, "ui_event_summer2022_stage_shadow", at + Vec2{0, 8});
    }
    clipSprite(map, "ui_event_summer2022_stage_select", spotOf(now) + Vec2{0, 66});
}

void showArmy(const Layout& window, float x, std::string_view name, std::string_view picture, int count)
{
    const Layout cell = window.group(name, {x, -190});
    cell.sprite(Kit::windowCell, {}, {190, 200});
    fittedSprite(cell, picture, {0, -38}, {160, 120}); // it stands on its feet
    cell.label(grouped(count), {0, -64}, within(Type::heading, {170, 44}));
}

}

std::string areaName()
{
    constexpr const char* names[][2] = {{"초원", "Grassland"},
                                        {"사막", "Desert"},
                                        {"정글", "Jungle"},
                                        {"화산", "Volcano"},
                                        {"숨겨진 골짜기", "Hidden Valley"}};
    const auto& name = names[number(currentStage().areaID)];
    return text(name[0], name[1]);
}

void InitStagePopup(const Layout& ui, std::function<void()> fight, std::function<void()> closed)
{
    const StoneAgeStageInfo& stage = currentStage();
    const Layout window =
        titledWindow(ui, {650, 1000}, areaName(), {.band = Kit::titleBandGreen, .closed = std::move(closed)});
    const Layout map = window.group("map", {0, 195});
    map.sprite("ui_event_summer2022_stage_bg_" + std::string(enumName(stage.areaID)), {});
    laySpots(map);
    window.label(replaced(text("스테이지 *", "Stage *"), '*', std::to_string(StageLevel())), {0, -68},
                 Type::heading);

    const Battle battle = nextBattle();
    showArmy(window, -200, "stagePlayerLabel", "ui_event_summer2022_battle_player", battle.player);
    showArmy(window, 200, "stageEnemyLabel", "ui_event_summer2022_battle_" + std::string(stage.enemyKey),
             battle.enemy);
    window.label(text("승리 보상", "Win to get"), {0, -116}, Type::small);
    rewardCell(window, stage.reward.value_or(Reward{MYSTERY_ITEM_TYPE::HIDDEN}), {0, -208});

    window
        .button(
            Kit::buttonRed, {0, -390}, std::move(fight),
            {.size = {440, 120}, .caption = text("전투!", "Battle!"), .captionSize = 42, .name = "battle"})
        .setUsable(battle.player > 0);
}

}
