#include "game/core/GameData.h"
#include "game/events/summer2020/EventSummer2020PopupManager.h"
#include "game/events/summer2020/art.h"
#include "game/kit/feature.h"
#include "game/run/run_pieces.h"

namespace summer2020 {
namespace {

// It counts for the run alone: no result adds it to the day's clams.
constexpr StairItemKind clamKinds[] = {
    {.name = "event_summer_item", .sound = "sound_summer2020_clam", .offset = {0, -0.2f}}};
constexpr StairItemRow clamItems[] = {
    {.kinds = clamKinds, .reward = [](StageMgr&, int) { ++hub().limitedItemCount; }}};
constexpr RunPieces clamRun{.items = clamItems, .rules = {.counter = Counter::Items}};

constexpr auto openPopup = openBy<&EventSummer2020PopupManager::initEventSummer2020Popup>;

void openLastDay(Object& object, const Opening& with)
{
    openPopup(object, with);
    object.get<EventSummer2020PopupManager>()->selectDayCell(daysOfWeek);
}

void openKingClam(Object& object, const Opening& with)
{
    object.add<EventSummer2020KingClamManager>().initKingClam(with.closed);
}

template <int day, int found, bool isSmallTaken> void sampleVisit()
{
    rewardDay.set(day);
    clams.set(found);
    smallGoal.taken.set(isSmallTaken);
}

constexpr TemplateRow templates[] = {
    {.name = "summer2020", .open = openPopup, .sample = sampleVisit<3, 26, false>},
    {.name = "summer2020-reward", .open = openPopup, .sample = sampleVisit<14, 40, true>},
    {.name = "summer2020-later", .open = openLastDay, .sample = sampleVisit<16, 5, false>},
    {.name = "summer2020-king-clam", .path = kingClamPath, .open = openKingClam, .staysOnBack = true},
    {.name = "summer2020-run", .preview = [] { showRunPieces(clamRun); }},
};

}

extern constinit const Feature record{
    .name = "summer2020", .templates = templates, .art = pictures, .sounds = sounds};

}
