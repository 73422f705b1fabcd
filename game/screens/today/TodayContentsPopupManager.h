#pragma once
#include "game/core/GameData.h"
#include "game/kit/Popup.h"

// What is featured today, its bonus, and the way straight into it.
class TodayContentsPopupManager : public Popup
{
public:
    void InitTodayContentsPopup(int contentsSetnum);

private:
    void onSelectContents();

    TODAYCONTENTS_LIST myList{};
    const int day = hub().getNowDay();
};
