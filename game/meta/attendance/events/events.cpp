/*
 * Registers three events with the game as one Feature record, which joins their popups, pictures
 * and sounds. A template row can tie a prefab path to the function that opens it, and can add a
 * preview that shows it and a sample that first fills the profile with fitting counters.
 */
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/meta/attendance/events/AttendanceEventPopupManager.h"
#include "game/meta/attendance/events/art.h"
#include "game/meta/attendance/events/egg.h"
#include "game/meta/attendance/events/egg_popups.h"
#include "game/meta/attendance/events/star_slot.h"

// Three events whose time is over. No button leads to them, and nothing counts for them or turns their days.
namespace attendance_events {
namespace {

constexpr std::string_view eggPath = "UI/EventEggPopupPrefab";

void onSelectEventButton() { hub().showUI(UI_TYPE::EVENT, uiRoot()); }
void onSelectStarButton() { hub().showUI(UI_TYPE::DAILY_SLOT, uiRoot()); }

constexpr auto openMissions = openBy<&AttendanceEventPopupManager::initDaily>;
constexpr auto openEggs = openBy<&EventEggPopupManager::initEventEggPopup>;

void sampleMissions()
{
    // Day 3 is reached and day 2 was the last one taken, so the popup has a day in progress to
    // show, with 900 on its mission counter.
    missionDay.set(3);
    takenMissionDay.set(2);
    ProfileNumber(hub().getMissionEventID(3)).set(900);
}

void sampleEggs()
{
    // Weeks count from 0 and days from 1, so this is the third day of the second week. Its melon
    // is unopened, has taken 11 hits, and 24 fists are left.
    eggWeek.set(1);
    eggDay.set(3);
    openedEggDay.set(2);
    eggHits.set(11);
    fists.set(24);
}

constexpr TemplateRow templates[] = {
    {.name = "event-missions",
     .path = "UI/EventPopupPrefab",
     .open = openMissions,
     .preview = onSelectEventButton,
     .sample = sampleMissions},
    {.name = "event-missions-taken", .open = openMissions},
    {.name = "star-slot",
     .path = "UI/dailySlotUIPrefab",
     .open = addTemplate<DailyStarSlotPopupManager>,
     .preview = onSelectStarButton},
    {.name = "star-slot-reel",
     .preview = [] { instantiate<StarSlotManager>("starSlotPrefab").initStarSlot(true); }},
    {.name = "melons", .path = eggPath, .open = openEggs, .sample = sampleEggs},
    {.name = "melons-complete", .open = openEggs},
    {.name = "melons-smash",
     .preview = [] { openTemplate(eggPath)->get<EventEggPopupManager>()->onSelectBrokenEggButton(); },
     .sample = sampleEggs},
};

}

// Without extern a const would be private to this file. constinit makes the compiler refuse an
// initialiser that needs code to run at startup.
extern constinit const Feature record{
    .name = "attendance_events", .templates = templates, .art = pictures, .sounds = sounds};

}
