#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/meta/attendance/AttendPopupManager.h"
#include "game/meta/attendance/art.h"
#include "game/meta/attendance/calendar.h"
#include "game/meta/attendance/popups.h"
#include "game/profile/UserData.h"

namespace attendance {
namespace {

constexpr std::string_view popupPath = "AttendPopupPrefab";

// Nobody hears of its closing: it is the last popup of a start, and the weekly mission waits for the next.
void showAttendPopup(Object& object, const Opening&) { object.add<AttendPopupManager>().updateAttendPopup(); }

template <int set, int count> void sampleCalendar()
{
    user().attendSetCount = set;
    user().attendCount = count;
    user().attendDate = 0;
}

void previewReward()
{
    instantiate<AttendRewardPopupManager>("AttendRewardPopupPrefab")
        .initAttendRewardPopup(MONEY_TYPE::GOLD, 500);
}

void previewThanks()
{
    instantiate<AttendCompletePopupManager>("attendCompletePopupPrefab").initAttendCompletePopup({});
}

constexpr TemplateRow templates[] = {
    {.name = "attendance",
     .path = popupPath,
     .open = showAttendPopup,
     .sample = sampleCalendar<0, 5>,
     .staysOnBack = true,
     .changesDaily = true},
    {.name = "attendance-last-day",
     .open = showAttendPopup,
     .sample = sampleCalendar<12, 20>,
     .staysOnBack = true},
    {.name = "attendance-reward", .preview = previewReward, .staysOnBack = true},
    {.name = "attendance-complete", .preview = previewThanks, .staysOnBack = true},
};

constexpr MenuRow menus[] = {{.entry = Entry::attendance,
                              .isShown = [] { return !isAttendanceOver(); },
                              .isNotice = _getIsActiveAttend,
                              .path = popupPath}};

constexpr StartUpPopupRow startUpPopups[] = {{.order = 20, .isDue = _getIsActiveAttend, .path = popupPath}};

}

extern constinit const Feature record{.name = "attendance",
                                      .templates = templates,
                                      .menus = menus,
                                      .startUpPopups = startUpPopups,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
