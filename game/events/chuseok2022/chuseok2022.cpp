#include "game/core/GameData.h"
#include "game/events/chuseok2022/EventChuseok2022PopupManager.h"
#include "game/events/chuseok2022/EventChuseokMission2022PopupManager.h"
#include "game/events/chuseok2022/StagePanel.h"
#include "game/events/chuseok2022/art.h"
#include "game/events/chuseok2022/light_run.h"
#include "game/events/chuseok2022/missions.h"
#include "game/hud/counted_items.h"
#include "game/kit/feature.h"

// All that the event adds to the game. The notice leads to it too, until its last day.
namespace chuseok2022 {
namespace {

constexpr auto openPopup = openBy<&EventChuseok2022PopupManager::InitEventChuseok2022Popup>;

// With the judge's line spoken.
void previewStory()
{
    Object& popup = *openTemplate(popupPath);
    Object* story = popup.child("story");
    if (!story) return;
    story->get<Button>()->click();
    popup.getBelow<TypedText>()->finish();
}

template <int level, int stage> void sampleVisit()
{
    lights.set(740);
    jars.set(150);
    levelCount.set(level);
    stageCount.set(stage);
    capsules.taken.set(2);
    updateChildren2022TeamModeMission(620);
}

constexpr TemplateRow templates[] = {
    {.name = "chuseok2022", .path = popupPath, .open = openPopup, .sample = sampleVisit<3, 0>},
    {.name = "chuseok2022-over", .open = openPopup, .sample = sampleVisit<MAX_LEVEL, 0>},
    {.name = "chuseok2022-story", .preview = previewStory, .sample = sampleVisit<farmhand, 0>},
    {.name = "chuseok2022-verdict", .preview = previewStory, .sample = sampleVisit<alewife, MAX_STAGE>},
    {.name = "chuseok2022-missions",
     .path = missionPath,
     .open = addTemplate<EventChuseokMission2022PopupManager>,
     .sample = sampleVisit<3, 0>},
    {.name = "chuseok2022-run", .preview = [] { previewRun(reaperRun); }},
    {.name = "chuseok2022-result",
     .path = resultPath,
     .open = openBy<&EventChuseok2022ResultUIManager::initEventChuseok2022ResultUI>,
     .sample = [] { hub().limitedItemCount = 42; }},
};

constexpr RunRules runs[] = {collectingRun(reaperRun, stairItems, makeHud<EventChuseok2022GameUIManager>,
                                           showTemplate<resultPath>,
                                           {.buttons = "newsMenu,chuseok2022,play"})};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 9),
                              .name = "chuseok2022",
                              .picture = "menu_chuseok2022",
                              .korean = "저승 재판",
                              .english = "Moon Court",
                              .isNotice = checkCompleteMission,
                              .path = popupPath}};

constexpr HookRow hooks[] = {{.moment = Moment::RunCounted, .run = updateChuseok2022ModeMission}};

}

extern constinit const Feature record{.name = "chuseok2022",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .hooks = hooks,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
