#include "game/events/chuseok2022/EventChuseokMission2022PopupManager.h"

#include "game/events/chuseok2022/court.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/visuals/sounds.h"

namespace chuseok2022 {
namespace {
constexpr std::string_view restingCapsule = "ui_event_chuseok2022_mission_reward_idle";
}

void EventChuseokMission2022PopupManager::layout(Layout& ui)
{
    const Layout inside = titledWindow(ui, {660, 1100}, text("한가위 미션", "Chuseok Missions"),
                                       {.band = Kit::titleBandRed, .paper = Kit::windowDark});
    window = inside.root();
    const Layout scene = inside.group("scene", {0, 322});
    scene.sprite("ui_event_chuseok2022_yard", {});
    const Layout reaperPlace = scene.group("reaper", {-232, -145});
    reaperPlace.root().scale.x = -1; // towards the capsule
    characterFigure(reaperPlace, CHAR_ID::CHAR_KOREAREAPER, 0, {}, 1.4f);
    capsule = clipSprite(scene, restingCapsule, {-12, -8});
    currencyBar(scene, {290, 124}, {jars});
    refresh();
}

void EventChuseokMission2022PopupManager::refresh()
{
    const Layout ui = renewedGroup(Layout(*this, *window), contents, "contents");
    Button& open = ui.button(Kit::buttonYellow, {195, 240}, [this] { onSelectRewardButton(); },
                             {.size = {200, 130}, .name = "capsule"});
    const Layout face(*this, open.object());
    face.label(text("열기", "Open"), {0, 36}, Type::number);
    amount(face, jars.icon(), capsulePrice.amount, {0, -18});
    open.setUsable(isAffordable(capsulePrice));

    grid(ui, capsules.prizes, capsules.prizes, {87, 0}, {0, 102}, [](const Layout& cell, int index) {
        rewardCell(cell, specialRewards(index).front(), {},
                   index < capsules.taken.get() ? RewardState::Taken : RewardState::Waiting, 104);
        cell.root().scale = {0.8f, 0.8f};
    });
    float y = -26;
    for (const Chuseok2022MissionInfo& mission : missionInfos) {
        missionCell(ui.group(enumName(mission.type), {0, y}), mission);
        y -= 140;
    }
}

void EventChuseokMission2022PopupManager::missionCell(const Layout& cell,
                                                      const Chuseok2022MissionInfo& mission)
{
    const bool isLocked = isMissionLocked(mission), isDue = isMissionDue(mission);
    cell.sprite(isLocked ? Kit::windowCellOff : isDue ? Kit::windowCellOn : Kit::windowCell, {}, {606, 132});
    cell.label(said(mission.words), {-85, 28}, within({.size = 28, .color = Type::ink}, {390, 40}));
    if (isLocked) {
        cell.label(text("아홉 재판을 모두 마치면 열려요", "Opens after all nine trials"), {-85, -22},
                   within(Type::words, {390, 36}));
        cell.sprite(Kit::lock, {205, 0});
        return;
    }
    CountGauge& gauge = countGauge(cell, {-85, -22}, 380);
    gauge.isCapped = false;
    gauge.set(missionProgress(mission.type), mission.mission_target);
    const auto GetRewardButton = [this, &mission] {
        if (!claimMission(mission)) return;
        playSound("sound_reward");
        refresh();
    };
    cell.button(Kit::buttonGreen, {205, 0}, GetRewardButton,
                {.size = {164, 96},
                 .caption = std::to_string(mission.mission_reward_item),
                 .icon = jars.icon(),
                 .name = "claim"})
        .setUsable(isDue);
}

void EventChuseokMission2022PopupManager::onSelectRewardButton()
{
    if (isBusy() || !isAffordable(capsulePrice)) return;
    setBusy(true);
    capsule->play("ui_event_chuseok2022_mission_reward_on", {this, [this] { _completeRewardAnimation(); }});
    playSound("event_chuseok2022_capsule");
}

void EventChuseokMission2022PopupManager::_completeRewardAnimation()
{
    setBusy(false);
    capsule->play(restingCapsule);
    openCapsule();
    refresh();
}

}
