#pragma once
#include "game/kit/Popup.h"

namespace five_days {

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
