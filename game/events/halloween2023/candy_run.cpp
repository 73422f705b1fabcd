#include "game/events/halloween2023/candy_run.h"

#include "game/core/GameData.h"
#include "game/events/halloween2023/event.h"
#include "game/kit/widgets.h"
#include "game/run/GameMgr.h"

namespace halloween2023 {
namespace {

// Each is worth one more than the one before.
enum EVENT_HALLOWEEN_ITEM_ID { candy1, candy2, candy3 };

constexpr Vec2 onStair{0, -0.38f};
constexpr StairItemKind candyKinds[] = {
    {.name = "event_halloween2023_candy1", .sound = "event_halloween2023_get1", .offset = onStair},
    {.name = "event_halloween2023_candy2", .sound = "event_halloween2023_get2", .offset = onStair},
    {.name = "event_halloween2023_candy3", .sound = "event_halloween2023_get3", .offset = onStair},
};

int chooseCandy(StageMgr&, const NewStair& stair)
{
    if (stair.draw < 180) return candy3;
    return stair.draw < 210 ? candy2 : candy1;
}

void takeCandy(StageMgr&, int kind)
{
    hub().limitedItemCount += kind + 1;
    if (auto* hud = dynamic_cast<EventHalloween2023GameUIManager*>(hub().GameManager->modeHud()))
        hud->getIconAnimation();
}

constexpr std::string_view iconanim = "ui_event_halloween2023_item_candy";

constexpr BankedResultRow candyResult{.item = candies,
                                      .video = VIDEO_TYPE::event_halloween2023_multiple,
                                      .leastFactor = 2,
                                      .mostFactor = 5,
                                      .again = &candyRun,
                                      .home = popupPath};

}

constexpr StairItemRow stairItems[] = {{.from = 21,
                                        .firstDraw = 160,
                                        .lastDraw = 250,
                                        .atMost = 5,
                                        .choose = chooseCandy,
                                        .kinds = candyKinds,
                                        .reward = takeCandy}};

void EventHalloween2023GameUIManager::layout(Layout& ui)
{
    itemIcon = ui.sprite(iconanim, {-170, -216}).object().add<ClipPlayer>();
}

void EventHalloween2023GameUIManager::getIconAnimation() { itemIcon->play(iconanim); }

void EventHalloween2023ResultUIManager::initEventHalloween2023Result()
{
    const Layout scene = bank(candyResult, hub().limitedItemCount);
    scene.sprite("ui_event_halloween2023_result", {});
    clipSprite(scene, iconanim, {-125, -10}).object().scale = {2, 2};
}

}
