#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/events/five_days/AttendanceEventPopupManager.h"
#include "game/events/five_days/missions.h"
#include "game/kit/feature.h"

// All that the event adds to the game.
namespace five_days {
namespace {

constexpr std::string_view popupPath = "UI/EventPopupPrefab";
constexpr auto openMissions = openBy<&AttendanceEventPopupManager::initDaily>;

template <int day, int done> void sampleDay()
{
    lastDayBegun.set(hub().getNowDay());
    missionDay.set(day);
    takenMissionDay.set(day - (done < 1500));
    ProfileNumber(hub().getMissionEventID(day)).set(done);
}

constexpr TemplateRow templates[] = {
    {.name = "event-missions",
     .path = popupPath,
     .open = openMissions,
     .sample = sampleDay<3, 900>,
     .changesDaily = true},
    {.name = "event-missions-taken", .open = openMissions, .sample = sampleDay<3, 1500>},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2019, 9),
                              .name = "fiveDays",
                              .picture = "menu_five_days",
                              .korean = "출석 미션",
                              .english = "Five Missions",
                              .isShown = [] { return !hub().checkIsAllClearChuseokEvent(); },
                              .isNotice = isMissionDue,
                              .path = popupPath}};

void goOn()
{
    if (lastDayBegun.get() != 0) beginDay();
}

constexpr HookRow hooks[] = {{Moment::RunCounted, 0, countMissions}, {Moment::NewDay, 0, goOn}};

// clang-format off
art::Landscape weddingGarden()
{
    using namespace art::shape;
    return {.sky = {0xffe8f0, 0xc8e4fc, 0x8cc8f4},
            .ground = {{cloud, 60, 76, 22, 0xffffff, 0xdcecff, 20}, {hills, 0, 20, 20, 0x8cc8a0, 0x8cc8a0, 90},
                       {chapel, 36, 18, 52, 0xfff4e8, 0xe87890, 20}, {tree, 184, 18, 48, 0xf8a8c8, 0x8c6450, 10},
                       {meadow, 0, 20, 0, 0x78c060, 0xffffff, 0}, {flower, 10, 6, 8, 0xff88a8, 0xffe060, 0, 26}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "menu_five_days", .recipe = "b -14 -11 28 25 white; R -12 -9 24 6 pink; |l 7 -14 7 -8 2.4 steel; h 0 5 8 red; *"},
    {.name = "event_bride", .person = "as=newbride"},
    {.name = "event_wedding", .landscape = weddingGarden,
     .recipe = "a 20 2 30 270 450 5 white; l -10 2 -10 36 5 white; l 50 2 50 36 5 white; e -9 -4 4 4 pink; e -2 -19 4 4 red;"
               "e 20 -28 5 5 pink; e 42 -19 4 4 red; e 49 -4 4 4 pink; i 20 18 event_bride; h 4 -8 3 red; h 37 -4 4 pink",
     .size = {202, 94}, .corners = 5},
    {.name = "ui_event_icon_total", .recipe = "b -18 7 18 10 orange; b -9 -3 18 10 orange; b 0 -13 18 10 orange; t -10 -10 5"},
    {.name = "ui_event_icon_turn", .recipe = "a 2 0 11 0 180 6 sky; l 2 11 -8 11 6 sky; l 2 -11 -4 -11 6 sky; p sky -17 -11 -4 -20 -4 -2"},
    {.name = "ui_event_icon_bigcoin", .recipe = "e 0 0 16 16 gold; A 0 0 12 0 360 1 gold-; s 0 1 8 yellow; *"},
    {.name = "ui_event_icon_goldpig",
     .recipe = "|p gold 6 -10 16 -17 15 -4; o 0 0 17 14 gold; *; f 0 -3 8 happy; e 0 5 7 5 orange; |R 2 4 1 3 ink"},
    {.name = "ui_event_icon_dog",
     .recipe = "o 0 0 14 13 khaki; |e 14 -1 5 10 brown; E 0 6 8 6 cream; f 0 -2 6 cute; E 0 2 2.4 1.6 ink"},
    {.name = "ui_event_icon_bonus", .recipe = "b -16 -16 32 32 magenta; *; s 0 1 12 yellow"},
    {.name = "ui_event_icon_gemduck",
     .recipe = "p pink 10 4 20 -4 17 10; o 3 8 15 9 pink; e -5 -7 10 10 pink; *; e -16 -4 6 3 orange; E -8 -9 1.5 2 ink; e 6 8 7 4 magenta"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{
    .name = "five_days", .templates = templates, .menus = menus, .hooks = hooks, .art = &pictures};

}
