#include "game/core/GameData.h"
#include "game/events/stone_age/EventStoneAge2022PopupManager.h"
#include "game/events/stone_age/art.h"
#include "game/events/stone_age/event.h"
#include "game/hud/counted_items.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/results/banked/BankedResult.h"

namespace stone_age {
namespace {

class EventStoneAge2022GameUIManager : public CountedItemHud
{
public:
    void layout(Layout& ui) override { showIcon(ui, "event_summer2022_item_icon"); }
};

class EventStoneAge2022ResultUIManager : public BankedResult
{
public:
    void initEventStoneAge2022ResultUI()
    {
        const Layout scene = bank({.item = tribesmen,
                                   .video = VIDEO_TYPE::event_stoneage2022_double,
                                   .again = &tribeRun,
                                   .band = Kit::titleBandGreen},
                                  hub().limitedItemCount);
        scene.sprite("ui_event_summer2022_result", {});
        for (const Vec2 at : {Vec2{-200, -95}, {-70, -95}, {-135, -125}})
            clipSprite(scene, "ui_event_summer2022_battle_player", at);
    }
};

// Both kinds count as one tribesman.
void freePrisoner(StageMgr& staircase, int) { takeCountedItem(staircase, 0); }

constexpr auto openResult = openBy<&EventStoneAge2022ResultUIManager::initEventStoneAge2022ResultUI>;

constexpr StairItemKind prisonerKinds[] = {
    {.name = "event_prisoner_item", .sound = "sound_pick", .offset = {0, -0.2f}},
    {.name = "event_prisoner2_item", .sound = "sound_pick", .offset = {0, -0.2f}}};
constexpr StairItemRow prisoners[] = {
    {.lastDraw = 399,
     .choose = [](StageMgr&, const NewStair& stair) { return stair.draw % 2; },
     .kinds = prisonerKinds,
     .reward = freePrisoner}};

using Village = EventStoneAge2022PopupManager;

template <void (Village::*panel)() = nullptr> void openVillage(Object& object, const Opening& with)
{
    auto& popup = object.add<Village>();
    popup.closed = with.closed;
    popup.InitEventStoneAge2022Popup();
    if constexpr (panel != nullptr) (popup.*panel)();
}

template <int stage, int men> void sampleCampaign()
{
    stagesCleared.set(stage - 1);
    tribesmen.set(men);
}

constexpr auto openMap = openVillage<&Village::onStageButton>;
constexpr auto openBattle = openVillage<&Village::onResultButton>;

constexpr TemplateRow templates[] = {
    {.name = "stone-age", .path = popupPath, .open = openVillage<>, .sample = sampleCampaign<1, 120>},
    {.name = "stone-age-full", .open = openVillage<>, .sample = sampleCampaign<43, 860>},
    {.name = "stone-age-map", .open = openMap, .sample = sampleCampaign<12, 240>},
    {.name = "stone-age-map-volcano", .open = openMap, .sample = sampleCampaign<41, 0>},
    {.name = "stone-age-battle", .open = openBattle, .sample = sampleCampaign<36, 1400>},
    {.name = "stone-age-beast", .open = openBattle, .sample = sampleCampaign<28, 300>},
    {.name = "stone-age-defeat", .open = openBattle, .sample = sampleCampaign<4, 1>},
    {.name = "stone-age-run", .preview = [] { previewRun(tribeRun); }},
    {.name = "stone-age-result",
     .path = resultPath,
     .open = openResult,
     .sample = [] { hub().limitedItemCount = 12; }},
};

constexpr RunRules runs[] = {collectingRun(tribeRun, prisoners, makeHud<EventStoneAge2022GameUIManager>,
                                           showTemplate<resultPath>, {.buttons = "newsMenu,stoneAge,play"})};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 6),
                              .name = "stoneAge",
                              .picture = "menu_stone_age",
                              .korean = "석기시대",
                              .english = "Stone Age",
                              .isNew = [] { return !wasOpened.get(); },
                              .path = popupPath}};

}

extern constinit const Feature record{.name = "stone_age",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
