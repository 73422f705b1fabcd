/*
 * Puts the event's counted item on the stairs, beside the run's count and on the result screen.
 * The result passes hub().limitedItemCount to bank() together with lightResult, whose item is
 * lights, and draws on the layout that comes back.
 */
#include "game/events/chuseok2022/light_run.h"

#include "game/core/GameData.h"
#include "game/events/chuseok2022/event.h"
#include "game/kit/widgets.h"

namespace chuseok2022 {
namespace {

constexpr StairItemKind lightKinds[] = {
    {.name = "event_chuseok2022_item", .sound = "sound_pick", .offset = {0, -0.2f}}};

constexpr BankedResultRow lightResult{.item = lights,
                                      .video = VIDEO_TYPE::event_chuseok2022_double,
                                      .again = &reaperRun,
                                      .band = Kit::titleBandRed};

}

// The extern declaration in the header gives this array external linkage and fixes its length at
// 1, so a second row needs that number changed too.
constexpr StairItemRow stairItems[] = {{.lastDraw = 399, .kinds = lightKinds, .reward = takeCountedItem}};

void EventChuseok2022GameUIManager::layout(Layout& ui) { showIcon(ui, "event_chuseok2022_item_icon"); }

void EventChuseok2022ResultUIManager::initEventChuseok2022ResultUI()
{
    const Layout scene = bank(lightResult, hub().limitedItemCount);
    scene.sprite("ui_event_chuseok2022_result", {});
    clipSprite(scene, "chuseok2022_big_light", {-125, 0});
}

}
