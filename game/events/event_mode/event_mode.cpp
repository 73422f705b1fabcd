#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/events/event_mode/wisps.h"
#include "game/kit/feature.h"
#include "game/run/rules.h"

namespace event_mode {
namespace {

constexpr auto openPopup = openBy<&EventModePopupManager::initEventModePopup>;
constexpr auto openResult = openBy<&EventModeResultManager::initEventModeResult>;

constexpr TemplateRow templates[] = {
    {.name = "event-mode", .path = popupPath, .open = openPopup},
    {.name = "event-mode-complete",
     .open = openPopup,
     .sample = [] { cleared.set(GameData::EVENT_MODE_COMPLETE); }},
    {.name = "event-mode-run", .preview = [] { previewRun(wispRun); }},
    {.name = "event-mode-result",
     .path = resultPath,
     .open = openResult,
     .sample = [] { hub().virginghostInfo.isCatch = true; }},
    {.name = "event-mode-failed", .open = openResult},
};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::EVENT_MODE,
     .event = wispRun.event,
     .keepsLoan = true,
     .commonItems = false,
     .buffs = false,
     .gaugeFlash = false,
     .hud = makeHud<EventModeUIManager>,
     .counter = Counter::None,
     .result = {.show = showTemplate<resultPath>, .sound = ResultSound::First},
     .guide = {.buttons = "newsMenu,wisps,start", .isWon = [] { return hub().virginghostInfo.isCatch; }}},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2019, 7),
                              .name = "wisps",
                              .picture = "menu_wisps",
                              .korean = "도깨비불",
                              .english = "Wisps",
                              .isShown = hasMoreToWin,
                              .path = popupPath}};

// clang-format off
constexpr std::string_view wisp =
    "@13 p sky -17 2 -15 -16 -8 -10 1 -32 8 -13 14 -20 17 2; @24 p sky -17 2 -14 -21 -7 -12 -2 -30 9 -11 16 -15 17 2;"
    "e 0 6 18 17 sky; P sky -15 2 0 -18 15 2; E 0 8 13 12 ice; P ice -9 2 0 -12 9 2; f 0 8 6 cute;"
    "@12 e -25 -14 3 4 sky; @34 e -25 -19 2.4 3 sky; @12 e 24 -24 2.4 3 sky; @34 e 24 -18 3 4 sky";

constexpr ArtRow pictureRows[] = {
    {.name = "ui_eventmode_cemetery", .from = "night_yard",
     .recipe = "|o 34 32 6 9 grey; |R 31 30 6 1 steel-; |R 31 33 6 1 steel-; |r 26 38 16 4 stone; r 68 18 4 24 grey; r 62 24 16 4 grey; r 63 40 14 4 stone",
     .size = {180, 100}},
    {.name = "ui_eventmode_wisp_ani",
     .recipe = wisp, .frames = 4, .seconds = 0.6f},
    {.name = "menu_wisps", .recipe = wisp, .zoom = 0.55f},
    {.name = "eventmode_caught", .recipe = wisp, .zoom = 0.7f, .motion = art::Burst, .seconds = 0.6f},
    {.name = "ui_eventmode_count_ani", .recipe = "s 0 0 16 ice; t -20 -12 4; t 20 10 4", .motion = art::Burst, .seconds = 0.4f},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {
    {"sound_eventmode_caught", "sine 0 0.5 900 0.4 0.4; bell 0.2 0.2 e6; bell 0.3 0.2 g6; bell 0.4 0.5 c7"},
};
constexpr std::span<const SoundRow> sounds = soundRows;
// clang-format on

}

extern constinit const Feature record{.name = "event_mode",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
