#include "game/core/GameData.h"
#include "game/events/christmas2020/EventChristmas2020PopupManager.h"
#include "game/events/christmas2020/EventChristmas2020RewardManager.h"
#include "game/events/christmas2020/art.h"
#include "game/events/christmas2020/mission_run.h"
#include "game/kit/feature.h"
#include "game/run/rules.h"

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

// They lie over a run that is made up, so that a box taken there isn't saved.
void previewBoxes()
{
    previewChristmasRun(0);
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
    {.name = "christmas2020", .path = popupPath, .open = openPopup, .sample = sampleVisit<2, 7>},
    {.name = "christmas2020-complete", .open = openPopup, .sample = sampleVisit<12, 0>},
    {.name = "christmas2020-hint", .open = openHint},
    {.name = "christmas2020-mission",
     .path = missionPath,
     .open = openMission,
     .preview = [] { previewChristmasRun(80); },
     .staysOnBack = true},
    {.name = "christmas2020-boxes",
     .path = rewardPath,
     .open = openBy<&EventChristmas2020RewardManager::initEventChristmas2020Reward>,
     .preview = previewBoxes,
     .staysOnBack = true},
    {.name = "christmas2020-result", .path = resultPath, .open = openResult, .sample = sampleWin},
    {.name = "christmas2020-failed", .open = openResult},
};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::EVENT_MODE,
     .event = "christmas2020",
     .lastBlock = [] { return missionScore() > 0 ? missionScore() : -1; },
     .finish = "christmas2020_finish",
     .commonItems = false,
     .buffs = false,
     .gaugeFlash = false,
     .hud = makeHud<EventChristmas2020GameUIManager>,
     .counter = Counter::StairsLeft,
     .result = {.show = showTemplate<resultPath>, .sound = ResultSound::First},
     .guide = {.buttons = "newsMenu,christmas2020,play", .prepare = [] { playCount.set(1); }}},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2020, 12),
                              .name = "christmas2020",
                              .picture = "menu_christmas2020",
                              .korean = "산타의 선물",
                              .english = "Santa's Gifts",
                              .isNew = [] { return !wasOpened.get(); },
                              .path = popupPath}};

constexpr DailyCounterRow daily[] = {
    {EVENT_ID::EVENT_CHRISTMAS2020_UPDATE_DATE, EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_COIN_COUNT},
    {EVENT_ID::EVENT_CHRISTMAS2020_UPDATE_DATE, EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_GEM_COUNT},
    {EVENT_ID::EVENT_CHRISTMAS2020_UPDATE_DATE, EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_CRYSTAL_COUNT},
    {EVENT_ID::EVENT_CHRISTMAS2020_UPDATE_DATE, EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_CUSTOMPOINT_COUNT},
    {EVENT_ID::EVENT_CHRISTMAS2020_UPDATE_DATE, EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_GOLDBOX_COUNT},
};

}

extern constinit const Feature record{.name = "christmas2020",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
