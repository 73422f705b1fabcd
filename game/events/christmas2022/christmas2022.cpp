#include "game/core/GameData.h"
#include "game/events/christmas2022/EventChristmas2022PopupManager.h"
#include "game/events/christmas2022/art.h"
#include "game/events/christmas2022/event.h"
#include "game/events/christmas2022/snow_run.h"
#include "game/kit/feature.h"
#include "game/run/rules.h"

namespace christmas2022 {
namespace {

constexpr auto openPopup = openBy<&EventChristmas2022PopupManager::initEventChristmas2022Popup>;

template <int taken, int playsUsed> void sampleVisit()
{
    snow.set(140);
    track.taken.set(taken);
    paidAfterPrizes.set(7);
    plays.counter.set(playsUsed);
}

constexpr TemplateRow templates[] = {
    {.name = "christmas2022", .path = popupPath, .open = openPopup, .sample = sampleVisit<2, 3>},
    {.name = "christmas2022-complete", .open = openPopup, .sample = sampleVisit<9, 10>},
    {.name = "christmas2022-run", .preview = [] { previewRun(villageRun); }},
    {.name = "christmas2022-result",
     .path = resultPath,
     .open = openBy<&EventChristmas2022ResultUIManager::initEventChristmas2022ResultUI>,
     .sample = [] { hub().limitedItemCount = 21; }},
};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::EVENT_MODE,
     .event = villageRun.event,
     .keepsLoan = true,
     .items = stairItems,
     .commonItems = false,
     .buffs = false,
     .gauge = Gauge::None,
     .hud = makeHud<EventChristmas2022GameUIManager>,
     .counter = Counter::Items,
     .result = {.show = showTemplate<resultPath>, .sound = ResultSound::First},
     .guide = {.buttons = "newsMenu,christmas2022,play"}},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 12),
                              .name = "christmas2022",
                              .picture = "menu_christmas2022",
                              .korean = "눈사람",
                              .english = "Snowman",
                              .isNew = [] { return !wasOpened.get(); },
                              .path = popupPath}};

constexpr DailyCounterRow daily[] = {{EVENT_ID::EVENT_CHRISTMAS2022_UPDATE_DATE, plays.counter}};

}

extern constinit const Feature record{.name = "christmas2022",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
