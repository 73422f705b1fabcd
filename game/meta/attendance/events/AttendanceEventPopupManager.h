#pragma once
#include "game/kit/Popup.h"
#include "game/profile/profile_number.h"

namespace attendance_events {

constexpr ProfileNumber missionDay = EVENT_ID::MISSION_DATE; // from 0
constexpr ProfileNumber takenMissionDay = EVENT_ID::COMPLETE_MISSION_DATE;

// Five days with a mission and a reward each. It shows and pays by the counters that it finds.
class AttendanceEventPopupManager : public Popup
{
public:
    void initDaily();

private:
    void _updateDaily();
    void onSelectDailyGet();

    Ref<Object> window, page;
};

}
