/*
 * Supplies the parts of the run that belong to this event: the pearls on the stairs, the sea drawn
 * during play and the result screen. That screen banks the hub's limitedItemCount as the event's
 * pearls, the currency that the creatures are fed with.
 */
#include "game/events/summer2023/pearl_run.h"

#include "game/core/GameData.h"
#include "game/events/summer2023/event.h"
#include "game/events/summer2023/fish.h"
#include "game/kit/widgets.h"

namespace summer2023 {
namespace {

constexpr std::string_view iconanim = "ui_event_summer2023_icon_pearl";

// Each is worth one more than the one before.
constexpr StairItemKind pearlKinds[] = {
    {.name = "event_summer2023_pearl1", .sound = "sound_summer2023_pearl1", .offset = {0, -0.2f}},
    {.name = "event_summer2023_pearl2", .sound = "sound_summer2023_pearl2", .offset = {0, -0.2f}},
    {.name = "event_summer2023_pearl3", .sound = "sound_summer2023_pearl3", .offset = {0, -0.2f}}};
constexpr StairItemRow pearlRows[] = {countedItems<150, 200>(pearlKinds, 100)};

constexpr BankedResultRow pearlResult{.item = pearls,
                                      .video = VIDEO_TYPE::event_summer2023_multiple,
                                      .leastFactor = 2,
                                      .mostFactor = 5,
                                      .again = &seabedRun,
                                      .band = Kit::titleBand,
                                      .separator = " / "};

}

// The extern declaration in the header gives this constant external linkage; without it, a
// constexpr here would be visible in this file alone.
constexpr std::span<const StairItemRow> stairItems = pearlRows;

void EventSummer2023GameUIManager::layout(Layout& ui)
{
    showIcon(ui, iconanim);

    // Without the advert's strip there is more room below.
    const Layout sea = behindButtons().group("sea", {0, hub().bRemoveAd ? -100.0f : 0});
    clipSprite(sea, "ui_event_summer2023_effect_light", {0, 430});
    // Three heights lie above the middle and three below, which keeps the band between -370 and
    // 250 free of fish.
    sea.root().add<PassingFish>().onCreateFish({450, 350, 250, -370, -470, -500});
}

void EventSummer2023ResultUIManager::initEventSummer2023Result()
{
    // This comes first because it returns the scene on which the pictures are placed.
    const Layout scene = bank(pearlResult, hub().limitedItemCount);
    scene.sprite("ui_event_summer2023_result", {});
    clipSprite(scene, "ui_event_summer2023_result_pearl", {-135, -5});
}

}
