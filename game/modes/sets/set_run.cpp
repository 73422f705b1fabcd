#include "game/modes/sets/set_run.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/run/GameMgr.h"

namespace sets {
namespace {

constexpr StairItemKind pirateKinds[] = {
    {.name = "setcollection_item_pirate_silver", .sound = "sound_setcollection_silver", .offset = {0, -0.2f}},
    {.name = "setcollection_item_pirate_barrel", .sound = "sound_setcollection_barrel", .offset = {0, -0.2f}},
    {.name = "setcollection_item_pirate_map", .sound = "sound_setcollection_map", .offset = {0, -0.2f}},
};
constexpr StairItemKind cookingKinds[] = {
    {.name = "setcollection_item_cooking_steak", .sound = "sound_setcollection_steak", .offset = {0, -0.2f}},
    {.name = "setcollection_item_cooking_mushroom",
     .sound = "sound_setcollection_mushroom",
     .offset = {0, -0.2f}},
    {.name = "setcollection_item_cooking_broccoli",
     .sound = "sound_setcollection_broccoli",
     .offset = {0, -0.2f}},
};

int chooseLoot(StageMgr&, const NewStair& stair) { return stair.draw <= 15 ? 2 : stair.draw <= 75 ? 1 : 0; }
int chooseFood(StageMgr&, const NewStair& stair) { return stair.draw <= 20 ? 0 : stair.draw <= 80 ? 1 : 2; }

void takeItem(StageMgr&, int kind)
{
    if (auto* hud = runningHud<SetCollectionGameUIManager>()) hud->collect(static_cast<std::size_t>(kind));
}

}

constexpr StairItemRow pirateItems[] = {{.from = 10,
                                         .lastDraw = 165,
                                         .atMost = 20,
                                         .choose = chooseLoot,
                                         .kinds = pirateKinds,
                                         .reward = takeItem}};
constexpr StairItemRow cookingItems[] = {{.from = 10,
                                          .lastDraw = 200,
                                          .atMost = 20,
                                          .choose = chooseFood,
                                          .kinds = cookingKinds,
                                          .reward = takeItem}};

void SetCollectionGameUIManager::ready()
{
    hub().setCollectionItemCountInfo = {};
    // Beside the coins, so that the stairs ahead stay in sight.
    const Layout ui = renewedGroup(Layout(*this), panel, "finds", {52, -130});
    for (std::size_t item = 0; item < itemKinds; ++item) {
        const Layout cell =
            ui.group("find" + std::to_string(item), gridCell(static_cast<int>(item), 3, {116, 0}));
        cell.sprite(Kit::panelNumber, {10, 0}, {96, 46});
        cell.group(icons[item], "icon", {-30, 2}).sprite(currentTheme().items[item].icon(), {});
        cell.label(labels[item], "0", {26, 0}, within(Type::number, {54, 40}));
    }
}

void SetCollectionGameUIManager::collect(std::size_t item)
{
    labels.at(item)->setText(++foundInRun(item));
    icons[item]->scale = {1.6f, 1.6f};
    world().tweens().scale(*icons[item], {1, 1}, 0.5f, {.ease = Ease::ElasticOut});
}

}
