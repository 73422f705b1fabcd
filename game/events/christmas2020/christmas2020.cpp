#include "game/core/GameData.h"
#include "game/events/christmas2020/EventChristmas2020PopupManager.h"
#include "game/events/christmas2020/EventChristmas2020RewardManager.h"
#include "game/events/christmas2020/art.h"
#include "game/events/christmas2020/mission_run.h"
#include "game/kit/feature.h"

// No button leads to this event, and no run sets its mission; `--open` shows it.
namespace christmas2020 {
namespace {

constexpr auto openPopup = openBy<&EventChristmas2020PopupManager::initEventChristmas2020Popup>;

void openHint(Object& object, const Opening&)
{
    object.add<EventChristmas2020HintPopupManager>().initEventChristmas2020HintPopup(
        REWARD_ID::santasalesman);
}

void openMission(Object& object, const Opening& with)
{
    object.add<EventChristmas2020MissionManager>().initEventChristmas2020Mission(with.id);
}

constexpr auto openResult = openBy<&EventChristmas2020ResultUIManager::initEventChristmas2020ResultUI>;

// Banner and boxes lie over a run that is made up, so that a box taken there isn't saved.
void previewMission()
{
    showRunPieces(missionRun);
    showEventChristmas2020MissionEffect(150);
}

void previewBoxes()
{
    showRunPieces(missionRun);
    showEventChristmas2020RewardPopup();
}

template <int owned, int playsLeft> void sampleVisit()
{
    for (int index = 0; index < owned; ++index) grantReward(rewardOf(REWARD_ID{index}));
    christmasRewardsTaken.set(std::min(owned, rewardsInRow));
    playCount.set(playsLeft);
}

void sampleWin()
{
    playCount.set(7);
    hub().isClearStage = true;
    hub().eventChristmas2020RewardInfo = rewardInfoOf({BOX_ID::red, Reward::coins(300)});
}

constexpr TemplateRow templates[] = {
    {.name = "christmas2020", .open = openPopup, .sample = sampleVisit<2, 7>},
    {.name = "christmas2020-complete", .open = openPopup, .sample = sampleVisit<12, 0>},
    {.name = "christmas2020-hint", .open = openHint},
    {.name = "christmas2020-mission",
     .path = missionPath,
     .open = openMission,
     .preview = previewMission,
     .staysOnBack = true},
    {.name = "christmas2020-boxes",
     .path = rewardPath,
     .open = openBy<&EventChristmas2020RewardManager::initEventChristmas2020Reward>,
     .preview = previewBoxes,
     .staysOnBack = true},
    {.name = "christmas2020-result", .open = openResult, .sample = sampleWin},
    {.name = "christmas2020-failed", .open = openResult},
};

constexpr HookRow hooks[] = {{.moment = Moment::RunReadied, .run = dressReadiedRun}};

}

extern constinit const Feature record{
    .name = "christmas2020", .templates = templates, .hooks = hooks, .art = pictures, .sounds = sounds};

}
