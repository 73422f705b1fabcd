#include "game/events/christmas2022/snow_run.h"

#include "game/core/GameData.h"
#include "game/events/christmas2022/event.h"
#include "game/events/christmas2022/level_data.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/counted_items.h"
#include "game/kit/snowfall.h"
#include "game/kit/widgets.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace christmas2022 {
namespace {

// The drain grows a little every few stairs, and by a jump at some of them.
constexpr float firstSpeed = 0.14f, addGaugeSpeed = 0.001f;
constexpr int stairsPerRaise = 20;
constexpr std::pair<int, float> speedJumps[] = {{100, 0.06f}, {200, 0.04f}, {300, 0.03f},
                                                {500, 0.03f}, {700, 0.03f}, {1000, 0.02f}};

constexpr std::string_view itemIconClip = "ui_event_christmas2022_item_icon";

int& snowmanLevel() { return EventChristmas2022GameData::Instance()->snowmanLevel; }
std::string faceClip() { return "ui_event_christmas2022_gauge_icon" + std::to_string(snowmanLevel()); }

constexpr StairItemKind snowKinds[] = {
    {.name = "event_christmas2022_item", .sound = "", .offset = {0, -0.2f}},
    {.name = "event_christmas2022_bigitem", .sound = "", .offset = {0, -0.2f}}};

// Some twenty stairs apart, so that the gauge lasts from one to the next while the climber is fast enough.
int chooseSnow(StageMgr&, const NewStair& stair)
{
    EventChristmas2022GameData& data = *EventChristmas2022GameData::Instance();
    if (!stair.reaches(data.nextItemRizudoCount)) return StairItemRow::nothing;
    data.setNextItemRizudoCount();
    const bool isBig = stair.draw % 3 == 0;
    return number(isBig ? EVENT_CHRISTMAS2022_ITEM_ID::big : EVENT_CHRISTMAS2022_ITEM_ID::normal);
}

// Snow that waits on the stairs melts as the snowman does.
std::string snowClip(int kind, std::string_view state)
{
    const std::string level = state == "_turn" ? std::to_string(snowmanLevel()) : "";
    return std::string(snowKinds[kind].name).append(level).append(state);
}

void takeSnow(StageMgr&, int kind)
{
    constexpr int worth[] = {1, 3};
    hub().limitedItemCount += worth[kind];
    if (auto* hud = getEventChristmas2022GameUI()) hud->setFullGuage(EVENT_CHRISTMAS2022_ITEM_ID{kind});
}

constexpr BankedResultRow snowResult{.item = snow,
                                     .video = VIDEO_TYPE::event_christmas2022_multiple,
                                     .leastFactor = 2,
                                     .mostFactor = 5,
                                     .again = &villageRun,
                                     .band = Kit::titleBandRed};

}

constexpr StairItemRow stairItems[] = {
    {.choose = chooseSnow, .kinds = snowKinds, .reward = takeSnow, .clip = snowClip}};

EventChristmas2022GameUIManager* getEventChristmas2022GameUI()
{
    return runningHud<EventChristmas2022GameUIManager>();
}

void EventChristmas2022GameUIManager::layout(Layout& ui)
{
    const Layout gauge = ui.group("snowGauge", {-14, -66});
    gauge.sprite("ui_event_christmas2022_gauge_bg", {});
    gauge.sprite(guageBgEffect, "ui_event_christmas2022_gauge_bg_effect", {});
    gauge.sprite(guageBar, "ui_event_christmas2022_gauge_bar", {});
    gauge.sprite(guageBarEffect, "ui_event_christmas2022_gauge_bar_effect", {});
    clipSprite(gauge, "ui_event_christmas2022_top_effect", {0, 27});
    guageIcon = gauge.group("face", {-266, -12}).root().add<ClipPlayer>();
    itemIcon = counterSign(ui).sprite(itemIconClip, {}).object().add<ClipPlayer>();
}

void EventChristmas2022GameUIManager::ready()
{
    runMgr().gameUIManager->GameUICoinBg->position.y -= 24; // below the snowman's face
}

void EventChristmas2022GameUIManager::initEventChristmas2022GameUI()
{
    EventChristmas2022GameData& data = *EventChristmas2022GameData::Instance();
    data.initGameData();
    data.setNextItemRizudoCount();
    _nowGauge = 1;
    _gaugeSpeed = firstSpeed;
    guageIcon->play(faceClip());
    showStepEffect(false);
}

void EventChristmas2022GameUIManager::updateGauge(float seconds)
{
    _nowGauge -= _gaugeSpeed * seconds;
    showStepEffect(false);
    showGauge();
    climber().GetGuage(std::max(0.0f, _nowGauge));
}

void EventChristmas2022GameUIManager::revived()
{
    _nowGauge = 1;
    showGauge();
}

void EventChristmas2022GameUIManager::showGauge()
{
    _updateSnowmanLevel();
    guageBar->setFill(std::max(0.0f, _nowGauge));
    guageBarEffect->setFill(guageBar->fill());
}

void EventChristmas2022GameUIManager::showStepEffect(bool isOn)
{
    guageBgEffect->setEnabled(isOn);
    guageBarEffect->setEnabled(isOn);
}

void EventChristmas2022GameUIManager::_updateSnowmanLevel()
{
    const int level = _nowGauge >= 0.75f ? 1 : _nowGauge >= 0.5f ? 2 : _nowGauge >= 0.25f ? 3 : 4;
    if (std::exchange(snowmanLevel(), level) == level) return;
    guageIcon->play(faceClip());
    staircase().redrawItems(stairItems[0]);
}

void EventChristmas2022GameUIManager::setGuageEffect()
{
    showStepEffect(true);
    const int stairs = hub().StaircaseCount;
    if (stairs == 0 || stairs % stairsPerRaise != 0) return;
    _gaugeSpeed += addGaugeSpeed;
    for (const auto& [stair, jump] : speedJumps)
        if (stair == stairs) _gaugeSpeed += jump;
}

void EventChristmas2022GameUIManager::setFullGuage(EVENT_CHRISTMAS2022_ITEM_ID itemID)
{
    _nowGauge = 1;
    itemIcon->play(itemIconClip);
    playSound(itemID == EVENT_CHRISTMAS2022_ITEM_ID::big ? "sound_christmas2022_bigitem"
                                                         : "sound_christmas2022_item");
}

void EventChristmas2022ResultUIManager::initEventChristmas2022ResultUI()
{
    const Layout scene = bank(snowResult, hub().limitedItemCount);
    scene.sprite("ui_event_christmas2022_result", {});
    clipSprite(scene, "ui_event_christmas2022_small_snowman", {-200, -60});
    clipSprite(scene, "ui_event_christmas2022_snow_heap", {-80, -50});
    snowfall(scene, {}, {540, 300}, 16);
}

}
