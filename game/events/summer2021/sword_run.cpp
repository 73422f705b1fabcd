#include "game/events/summer2021/sword_run.h"

#include "game/core/GameData.h"
#include "game/events/summer2021/pieces.h"
#include "game/hud/ModeHud.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/figures.h"
#include "game/kit/stair_items.h"
#include "game/kit/templates.h"
#include "game/run/GameMgr.h"
#include "game/run/run_pieces.h"

namespace summer2021 {
namespace {

class EventSummer2021GameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override
    {
        itemIcon = ui.sprite(_itemAniName, {-170, -216}).object().add<ClipPlayer>();
        itemEffect = ui.group("itemEffect", {-226, -196}).root().add<CharacterEffectManager>();
    }

    void playItemEffect()
    {
        itemEffect->playOnce("event_summer2021_item_plus");
        itemIcon->play(_itemAniName);
    }

private:
    static constexpr std::string_view _itemAniName = "event_summer2021_item_icon";
    Ref<ClipPlayer> itemIcon;
    Ref<CharacterEffectManager> itemEffect;
};

void takeSword(StageMgr&, int)
{
    ++hub().limitedItemCount;
    if (auto* hud = runningHud<EventSummer2021GameUIManager>()) hud->playItemEffect();
}

void showSwordResult(Object& parent)
{
    instantiate<EventSummer2021ResultUIManager>("summer2021Result", parent).initEventSummer2021ResultUI();
}

constexpr StairItemKind swordKinds[] = {{.name = "event_summer2021_item", .offset = {0, -0.2f}}};
constexpr StairItemRow swordItems[] = {{.kinds = swordKinds, .reward = takeSword}};
constexpr RunPieces swordRun{.map = towerRun.map,
                             .character = towerRun.character,
                             .items = swordItems,
                             .rules = {.hud = makeHud<EventSummer2021GameUIManager>,
                                       .counter = Counter::Items,
                                       .result = {.show = showSwordResult, .sound = ResultSound::First}}};

constexpr BankedResultRow swordResult{
    .item = swords, .video = VIDEO_TYPE::event_summer2021_double, .again = &towerRun, .band = Kit::titleBand};

}

void showSwordRun()
{
    BorrowedSelection::Instance()->borrowFigure(warriorFigure());
    showRunPieces(swordRun);
}

void EventSummer2021ResultUIManager::initEventSummer2021ResultUI()
{
    const Layout scene = bank(swordResult, hub().limitedItemCount);
    scene.sprite(picture("result"), {});
    characterFigure(scene, warrior(), {-190, -125}, 1.3f);
    clipSprite(scene, picture("sword_rock"), {-65, -30});
}

}
