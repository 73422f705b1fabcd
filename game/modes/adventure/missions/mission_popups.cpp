#include "game/modes/adventure/missions/mission_popups.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/widgets.h"
#include "game/modes/adventure/lobby/maps.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {

// clang-format off
constexpr Words missionHints[] = {
    {"미션에 필요한 아이템및 몬스터들은 어둠의 숲에서 등장합니다.\n*펫형 아이템은 모험을 성공해야 획득됩니다.*",
     "Items and monsters for the mission appear in the Dark Forest.\n*Pet items can only be obtained when the adventure is successful.*"},
    {"미션에 필요한 아이템및 몬스터들은 마법학교에서 등장합니다.\n*펫형 아이템은 모험을 성공해야 획득됩니다.*",
     "Items and monsters for the mission appear in the Magic School.\n*Pet items can only be obtained when the adventure is successful.*"}};

// In the order of DAILY_MISSION_TYPE.
constexpr Words merchantWishes[] = {
    {"-펫 데려오기-\n어둠의 숲에서 닭,약초,광석\n 뭐라도 좋으니 가져와 줘. 좋은 값에 쳐줄게.",
     "Bring a pet-\nChickens, herbs, ores from the dark forest\n Bring me anything you like.\nI'll pay you a good price"},
    {"-몬스터 사냥-\n어둠의 숲에서 몬스터 좀 치워줘.\n뱀, 거미, 거미 고치, 골렘 뭐라도 상관없어.",
     "Monster hunting-\nGet rid of the monsters in the dark forest.\nSnakes, spiders, spider cocoons, golems \nit doesn't matter."},
    {"-펫 데려오기-\n마법학교에서 책, 드워프, 만드라고라, 물약\n 뭐라도 좋으니 가져와줘. 좋은 값에 쳐줄게.",
     "Bring a pet-\nBooks, dwarves, potions, \nMandragora from the magic school\n Bring anything you like.\nI'll pay you a good price"},
    {"-몬스터 사냥-\n마법학교에서 몬스터 좀 치워줘.\n기사, 임프, 슬라임, 위습 뭐라도 상관없어.",
     "Monster hunting-\nGet rid of the monsters at the magic school.\nIt doesn't matter if it's a\nknight, imp, slime, or wisp."}};
constexpr Words merchantThanks{"고마워! 오늘 일은 끝났어.\n내일 다시 보자구.", "thank you! Today's work is over.\nSee you tomorrow."};
// clang-format on

bool isOfPets(const CollectionMission& mission) { return mission.info.maxCount == 1; }

// The pet or the monster as it is met on the stairs.
std::string figureOf(const CollectionMission& mission)
{
    return "adventure_" + std::string(enumName(mission.map)) + (isOfPets(mission) ? "_" : "_monster_") +
           std::string(mission.info.text) + "_idle";
}

Button& rewardButton(const Layout& ui, Vec2 at, Vec2 size, int count, bool isDue,
                     std::function<void()> clicked)
{
    const std::string caption = std::to_string(count);
    Button& button = ui.button(Kit::buttonYellow, at, std::move(clicked),
                               {.size = size, .caption = caption, .icon = diamonds.icon(), .name = "claim"});
    button.setUsable(isDue);
    return button;
}

}

void AdventureMissionPopupManager::layout(Layout& ui)
{
    const AdventureMap& map = currentMap();
    const std::string title = replaced(text("* 미션", "* Missions"), '*', map.name.told());
    const Layout window = titledWindow(ui, {670, 1100}, title, {.band = Kit::titleBandGreen});
    currencyBar(window, {300, 456}, {diamonds});
    const auto missions = missionsOf(map.id);
    cells = scrollGrid(window, {0, 14}, {.view = {616, 800}, .spacing = {596, 226}},
                       static_cast<int>(missions.size()), [this, missions](const Layout& cell, int index) {
                           initCell(cell, *missions[static_cast<std::size_t>(index)]);
                       });
    window.label(missionHints[number(map.id)].told(), {0, -456}, within(Type::small, {600, 120}));
}

void AdventureMissionPopupManager::initCell(const Layout& cell, const CollectionMission& mission)
{
    const std::string_view words = mission.words.told();
    const std::size_t titleEnd = words.find('\n');

    cell.sprite(mission.isDue() ? Kit::windowCellOn : Kit::windowCell, {}, {590, 216});
    cell.sprite(Kit::windowList, {-206, 0}, {150, 180});
    clipSprite(cell, figureOf(mission), {-206, -56}).object().scale = {4 / 3.0f, 4 / 3.0f};
    cell.label(words.substr(0, titleEnd), {78, 76}, within(Type::heading, {394, 40}, Align::Left));
    cell.label(words.substr(titleEnd + 1), {78, 14}, within(Type::small, {394, 54}, Align::Left));
    CountGauge& gauge = countGauge(cell, {2, -62}, 240);
    gauge.isCapped = false;
    gauge.set(mission.count(), mission.goal());

    constexpr Vec2 buttonAt{206, -62};
    const Object& row = cell.root();
    rewardButton(
        cell, buttonAt, {146, 72}, mission.info.rewardItem, mission.isDue(),
        [this, &mission, &row, buttonAt] { onSelectReward(mission, row.worldPosition() + buttonAt); });
}

void AdventureMissionPopupManager::onSelectReward(const CollectionMission& mission, Vec2 place)
{
    if (!mission.exchange()) return;
    cells->refresh();
    ClipPlayer& effect = object().addChild("rewardEffect").add<ClipPlayer>();
    effect.object().setWorldPosition(place);
    effect.play("ui_adventure_mission_reward_effect", {&effect, [&effect] { effect.object().destroy(); }});
    playSound("adventure/sound_adventure_mission_reward");
}

void AdventureDailyMissionPopupManager::layout(Layout& ui)
{
    const Layout paper = titledWindow(ui, {660, 940}, text("일일 미션", "Daily Mission"));
    window = paper.root();
    const Layout scene = paper.group("scene", {0, 260});
    scene.sprite(
        currentMap().id == ADVENTURE_TYPE::magic ? "ui_adventure_shop_magic_bg" : "ui_adventure_shop_bg", {});
    clipSprite(scene, "ui_adventure_shop_merchant", {-196, -110});

    // Those that count.
    const bool wantsPets = dailyMissionOf(currentMap().id).text == "pet";
    float x = wantsPets && currentMap().id == ADVENTURE_TYPE::darkforest ? 10 : -56;
    for (const CollectionMission* mission : missionsOf(currentMap().id))
        if (isOfPets(*mission) == wantsPets)
            clipSprite(scene, figureOf(*mission), {std::exchange(x, x + 100), -104});
    onCheckClear();
}

void AdventureDailyMissionPopupManager::onCheckClear()
{
    const dailyMissionSaveInfo& daily = dailyMissionOf(currentMap().id);
    const Layout ui = renewedGroup(Layout(*this, *window), state, "state");
    ui.sprite(Kit::windowCell, {0, -10}, {600, 250});
    ui.label((daily.isClear ? merchantThanks : merchantWishes[static_cast<int>(daily.missionItem)]).told(),
             {0, -8}, within({.size = isKorean() ? 28.0f : 24.0f, .color = Type::words.color}, {560, 210}));
    countGauge(ui, {0, -200}, 520).set(daily.nowCount, daily.maxCount);
    rewardButton(ui, {0, -340}, {320, 112}, daily.rewardItem, isDailyRewardDue(daily),
                 [this] { onSelectRewardButtton(); });
    if (daily.isClear) ui.sprite("mission_stamp", {190, -320}).object().name = "isClear";
}

void AdventureDailyMissionPopupManager::onSelectRewardButtton()
{
    dailyMissionSaveInfo& daily = dailyMissionOf(currentMap().id);
    const auto markTaken = [&daily] {
        daily.isClear = true;
        ruleBook().saveDailyMissionData(false);
    };
    claim(isDailyRewardDue(daily), markTaken, {diamondReward(daily.rewardItem)},
          {this, [this] { onCheckClear(); }});
}

}
