#include "game/events/summer2021/sword_run.h"

#include "game/core/GameData.h"
#include "game/events/summer2021/pieces.h"
#include "game/hud/counted_items.h"
#include "game/kit/figures.h"
#include "game/run/GameMgr.h"

namespace summer2021 {
namespace {

constexpr std::string_view _itemAniName = "event_summer2021_item_icon";

void takeSword(StageMgr&, int)
{
    ++hub().limitedItemCount;
    if (auto* hud = runningHud<EventSummer2021GameUIManager>()) hud->playItemEffect();
}

constexpr StairItemKind swordKinds[] = {
    {.name = "event_summer2021_item", .sound = "sound_pick", .offset = {0, -0.2f}}};

constexpr BankedResultRow swordResult{
    .item = swords, .video = VIDEO_TYPE::event_summer2021_double, .again = &towerRun, .band = Kit::titleBand};

}

// Forging everything takes more than forty thousand.
constexpr StairItemRow stairItems[] = {{.lastDraw = 799, .kinds = swordKinds, .reward = takeSword}};

void EventSummer2021GameUIManager::layout(Layout& ui)
{
    const Layout sign = counterSign(ui);
    itemIcon = sign.sprite(_itemAniName, {}).object().add<ClipPlayer>();
    itemEffect = sign.group("itemEffect").root().add<CharacterEffectManager>();
}

void EventSummer2021GameUIManager::playItemEffect()
{
    itemEffect->playOnce("event_summer2021_item_plus");
    itemIcon->play(_itemAniName);
}

void EventSummer2021ResultUIManager::initEventSummer2021ResultUI()
{
    const Layout scene = bank(swordResult, hub().limitedItemCount);
    scene.sprite(picture("result"), {});
    characterFigure(scene, warrior(), {-190, -125}, 1.3f);
    clipSprite(scene, picture("sword_rock"), {-65, -30});
}

}
