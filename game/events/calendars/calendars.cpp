/*
 * Registers both check-ins with the game: the popups that can be opened, their entries in the news
 * menu, and their pictures and sounds. A menu entry and its popup template carry the same path
 * constant, so a path is changed in one place for both. The record at the end gathers the tables.
 */
#include "game/events/calendars/art.h"
#include "game/events/calendars/popups.h"
#include "game/kit/feature.h"

// The check-ins of summer and Christmas 2022, which go by the server's day.
namespace calendars {
namespace {

constexpr std::string_view summerPath = "Event/EventSummerAttend2022/EventSummerAttendPopupPrefab";
constexpr std::string_view winterPath = "Event/EventWinterAttend2022/EventWinterAttend2022PopupPrefab";

constexpr auto openSummer = openBy<&EventSummerAttend2022PopupManager::InitEventSummerAttend2022Popup>;
constexpr auto openWinter = openBy<&EventWinterAttend2022PopupManager::initEventWinterAttend2022Popup>;

// 21 and 14 are the lengths of the two reward lists, so these samples show the finished state and
// have to change with the lists. Those two rows have no path, and no menu entry here leads to
// them.
constexpr TemplateRow templates[] = {
    {.name = "summer-calendar",
     .path = summerPath,
     .open = openSummer,
     .sample = [] { summer.taken.set(2); },
     .changesDaily = true},
    {.name = "summer-calendar-complete", .open = openSummer, .sample = [] { summer.taken.set(21); }},
    {.name = "christmas-calendar",
     .path = winterPath,
     .open = openWinter,
     .sample = [] { winter.taken.set(3); },
     .changesDaily = true},
    {.name = "christmas-calendar-complete", .open = openWinter, .sample = [] { winter.taken.set(14); }},
};

// An entry counts as new until its popup has called markOpened().
constexpr MenuRow menus[] = {
    {.menu = Menu::NewsMenu,
     .order = since(2022, 7),
     .name = "summerCalendar",
     .picture = "menu_summer_calendar",
     .korean = "여름 출석",
     .english = "Summer Gifts",
     .isNew = [] { return !summer.wasOpened.get(); },
     .path = summerPath},
    {.menu = Menu::NewsMenu,
     .order = since(2022, 12),
     .name = "christmasCalendar",
     .picture = "menu_christmas_calendar",
     .korean = "크리스마스 출석",
     .english = "Xmas Gifts",
     .isNew = [] { return !winter.wasOpened.get(); },
     .path = winterPath},
};

}

extern constinit const Feature record{
    .name = "calendars", .templates = templates, .menus = menus, .art = &pictures, .sounds = &sounds};

}
