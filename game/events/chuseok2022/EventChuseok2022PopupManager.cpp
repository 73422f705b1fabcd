#include "game/events/chuseok2022/EventChuseok2022PopupManager.h"

#include "game/events/chuseok2022/EventChuseokMission2022PopupManager.h"
#include "game/events/chuseok2022/StagePanel.h"
#include "game/events/chuseok2022/court.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"

namespace chuseok2022 {

void EventChuseok2022PopupManager::layout(Layout& ui)
{
    ui.shade(); // night falls on the lobby
    const Layout window = titledWindow(ui, {660, 860}, text("한가위 저승 재판", "Full Moon Court"),
                                       {.band = Kit::titleBandRed, .paper = Kit::windowDark, .at = {0, 70}});
    window.group(storyPanel, "storyPanel");
    window.button(
        Kit::buttonBlue, {180, -330}, [this] { onMissionButton(); },
        {.size = {240, 116}, .caption = text("미션", "Missions"), .icon = jars.icon(), .name = "missions"});
    missionBadge = badge(window, {286, -280});

    playBar(
        ui, -470, [this] { onSelectClose(); }, plays, [this] { onSelectPlayButton(); });
}

void EventChuseok2022PopupManager::InitEventChuseok2022Popup()
{
    _updateCharacter();
    updateMissionNotice();
    enterEventMode(MODE_ID::EVENT_MODE);
}

void EventChuseok2022PopupManager::_updateCharacter()
{
    const Layout ui = renewedGroup(Layout(*this, *storyPanel), story, "progress");
    showCourt(ui.group("scene", {0, 140}), currentStory().figure);
    currencyBar(ui, {290, 326}, {lights});

    const int level = levelCount.get();
    grid(ui, MAX_LEVEL, MAX_LEVEL, {68, 0}, {0, -136}, [level](const Layout& cell, int index) {
        using enum RewardState;
        rewardCell(cell, storyRewards(index).front(), {},
                   index < level    ? Taken
                   : index == level ? Due
                                    : Waiting,
                   104);
        cell.root().scale = {0.63f, 0.63f};
    });

    if (areStoriesOver()) {
        ui.label(text("모든 재판이 끝났어요!", "Everybody has gone home!"), {0, -220},
                 within(Type::number, {580, 50}));
        ui.label(text("즐거운 한가위\n보내세요!", "Happy\nChuseok!"), {-125, -326},
                 within(Type::number, {330, 96}));
        return;
    }
    ui.label(std::to_string(level + 1) + ". " + said(currentStory().name), {0, -220},
             within(Type::number, {580, 50}));
    ui.button(Kit::buttonOrange, {-125, -330}, [this] { onStageButton(); },
              {.size = {350, 116},
               .caption = text("재판 받기", "Stand trial"),
               .captionSize = 38,
               .name = "story"});
}

void EventChuseok2022PopupManager::updateMissionNotice()
{
    if (checkCompleteMission())
        missionBadge->showNoticeAnimation();
    else
        missionBadge->hideAnimation();
}

void EventChuseok2022PopupManager::onStageButton()
{
    if (object().getBelow<StagePanel>()) return;
    auto& panel = instantiate<StagePanel>("stagePanel", object());
    panel.left = {this, [this] { onSelectClose(); }};
    panel.closed = {this, [this] {
                        _updateCharacter();
                        updateMissionNotice();
                    }};
    panel.InitStagePopup();
}

void EventChuseok2022PopupManager::onMissionButton()
{
    if (object().getBelow<EventChuseokMission2022PopupManager>()) return;
    openTemplate(missionPath, {.closed = {this, [this] { updateMissionNotice(); }}}, object());
}

void EventChuseok2022PopupManager::onSelectPlayButton()
{
    if (!object().isDying() && startBorrowedRun(reaperRun)) object().destroy();
}

void EventChuseok2022PopupManager::onSelectClose()
{
    if (object().isDying()) return;
    leaveEventMode();
    Popup::onSelectClose();
}

}
