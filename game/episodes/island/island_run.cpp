/*
 * Chooses what lies on the stairs of an island run and brings it home. chooseFood and chooseFruit
 * turn a stair's draw into a kind, takeFruit counts picked fruits in the hub, and the result
 * screen moves those counts into the profile. The hub's dictionary is the link between run and
 * result: ready() empties it at the start and bankFruits() at the end.
 */
#include "game/episodes/island/island_run.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/episodes/island/rules.h"
#include "game/kit/widgets.h"

namespace island {
namespace {

constexpr int above = ItemChance::above;
// The second number is compared with the draw, so meat grows rarer with the stairs: draws below
// 100 bring it at first, draws below 20 in the end. These numbers must stay under firstFruitDraw,
// or one draw could bring both food and a fruit.
constexpr ItemChance meatChances[] = {{300, 100}, {500, 80}, {700, 50}, {1000, 30}, {above, 20}};
constexpr ItemChance branchChances[] = {{150, 60}, {300, 40}, {500, 30}, {700, 20}, {1000, 15}, {above, 10}};

// A fruit comes at the draws from 500 to these.
constexpr int firstFruitDraw = 500;
// Both ends count: 540 leaves 41 whole draws, from 500 to 540, and 504 leaves five. The fourth row
// is generous again on purpose of no rule elsewhere, so the numbers need not fall in order.
constexpr ItemChance fruitBounds[] = {{300, 540}, {500, 520}, {700, 508}, {1000, 540}, {above, 504}};

constexpr StairItemKind onStair(std::string_view name)
{
    return {.name = name, .sound = "sound_coin", .offset = episodeItemOffset};
}

// The values are places in foodKinds, so both must keep the same order.
enum EVENT_ISLAND_FOOD_ID { meat, branch };
constexpr StairItemKind foodKinds[] = {onStair("event_island_item_food"),
                                       onStair("event_island_item_branch")};
// In the order of EVENT_ISLAND_ITEM_ID.
constexpr StairItemKind fruitKinds[] = {
    onStair("event_island_item_bluefruit"), onStair("event_island_item_redfruit"),
    onStair("event_island_item_yellowfruit"), onStair("event_island_item_greenfruit")};

// A finished island has no use for either food, so its stairs carry fruits alone.
int chooseFood(StageMgr&, const NewStair& stair)
{
    if (hub().getIsCompleteEventIsland()) return StairItemRow::nothing;
    if (isShelterPhase())
        return stair.draw < chanceAt(branchChances, stair.count) ? branch : StairItemRow::nothing;
    return stair.draw < chanceAt(meatChances, stair.count) ? meat : StairItemRow::nothing;
}

EVENT_ISLAND_ITEM_ID drawFruit()
{
    using enum EVENT_ISLAND_ITEM_ID;
    const int draw = World::current().random.range(0, 100);
    // Once all green tickets are made the green share goes to the others: a draw of 95 turns from
    // greenfruit to bluefruit, and one of 80 from bluefruit to redfruit.
    if (recipeOf(greenfruit).isUsedUp()) return draw < 55 ? yellowfruit : draw < 85 ? redfruit : bluefruit;
    return draw < 50 ? yellowfruit : draw < 75 ? redfruit : draw < 90 ? bluefruit : greenfruit;
}

int chooseFruit(StageMgr&, const NewStair& stair)
{
    // Only the upper bound is tested here; the lower one is the row's firstDraw.
    return stair.draw <= chanceAt(fruitBounds, stair.count) ? number(drawFruit()) : StairItemRow::nothing;
}

void takeFruit(StageMgr&, int kind) { ++hub().eventIslandItemDic[static_cast<EVENT_ISLAND_ITEM_ID>(kind)]; }

constexpr StairItemRow itemRows[] = {
    {.from = firstItemStair, .choose = chooseFood, .kinds = foodKinds, .reward = takeEpisodeItem},
    {.from = firstItemStair,
     .firstDraw = firstFruitDraw,
     .choose = chooseFruit,
     .kinds = fruitKinds,
     .reward = takeFruit}};

}

constexpr std::span<const StairItemRow> stairItems = itemRows;

void EventIslandGameUIManager::ready()
{
    EpisodeHud::ready();
    // Fruits of a run that never came to its result would otherwise be added to this one.
    hub().eventIslandItemDic.clear();
}

std::string EventIslandGameUIManager::icon() const
{
    return isShelterPhase() ? "ui_island_big_branch" : "ui_island_big_meat";
}

void LimitedResultUIManager::initLimitedResultUI(int itemCount)
{
    picture().sprite("ui_island_result", {});
    if (episode.isComplete()) {
        clipSprite(picture(), "event_island_adriftgirl3", {-135, -95}).object().scale = {0.75f, 0.75f};
        showComplete();
    } else {
        clipSprite(picture(), isShelterPhase() ? "ui_island_big_branch" : "ui_island_big_meat", {-125, 10})
            .object()
            .scale = {2, 2};
        // The finished island skips this, as there is nothing left to feed or build, but its
        // fruits are still banked below.
        bank({stock(), VIDEO_TYPE::island_item, REWARDED_VIDEO_TYPE::episode_island_item_double}, itemCount);
    }
    bankFruits();
    hub().limitedItemCount = 0;
}

// Neither the featured day nor the video doubles them.
void LimitedResultUIManager::bankFruits()
{
    float x = -195;
    // The exchange empties the hub before the first fruit is added, so a second call would bank
    // nothing.
    for (const auto& [fruit, count] : std::exchange(hub().eventIslandItemDic, {})) {
        const Currency& fruits = recipeOf(fruit).fruits;
        fruits.add(count);
        amount(picture(), fruits.icon(), count, {x, -112});
        // Four kinds stand at -195, -65, 65 and 195, even about the middle; fewer fill the row
        // from the left.
        x += 130;
    }
}

}
