/*
 * Supplies the event's run with the candies on the stairs, the icon beside the play screen's count
 * and the result screen. The result takes its count from hub().limitedItemCount and goes through
 * candyResult, which ties it to the candies currency, a video for a factor of 2 to 5, and the ways
 * on to another run or back to the popup.
 */
#include "game/events/halloween2023/candy_run.h"

#include "game/core/GameData.h"
#include "game/events/halloween2023/event.h"
#include "game/kit/widgets.h"

namespace halloween2023 {
namespace {

constexpr Vec2 onStair{0, -0.38f};
constexpr StairItemKind candyKinds[] = {
    {.name = "event_halloween2023_candy1", .sound = "event_halloween2023_get1", .offset = onStair},
    {.name = "event_halloween2023_candy2", .sound = "event_halloween2023_get2", .offset = onStair},
    {.name = "event_halloween2023_candy3", .sound = "event_halloween2023_get3", .offset = onStair},
};
constexpr StairItemRow candyRows[] = {countedItems<180, 210>(candyKinds)};

constexpr std::string_view iconanim = "ui_event_halloween2023_item_candy";

constexpr BankedResultRow candyResult{.item = candies,
                                      .video = VIDEO_TYPE::event_halloween2023_multiple,
                                      .leastFactor = 2,
                                      .mostFactor = 5,
                                      .again = &candyRun,
                                      .home = popupPath};

}

// The header's earlier extern declaration gives this external linkage; a constexpr on its own
// would stay private to one translation unit.
constexpr std::span<const StairItemRow> stairItems = candyRows;

void EventHalloween2023GameUIManager::layout(Layout& ui) { showIcon(ui, iconanim); }

void EventHalloween2023ResultUIManager::initEventHalloween2023Result()
{
    // bank() comes first because the picture and the candy are placed in the layout it returns.
    const Layout scene = bank(candyResult, hub().limitedItemCount);
    scene.sprite("ui_event_halloween2023_result", {});
    clipSprite(scene, iconanim, {-125, -10}).object().scale = {2, 2};
}

}
