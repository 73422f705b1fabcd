#pragma once
#include "game/events/summer2020/event.h"
#include "game/kit/Popup.h"

#include <functional>

namespace summer2020 {

constexpr std::string_view kingClamPath = "Event/EventSummer2020/EventSummer2020KingClamPrefab";

// The week's days, and for the chosen one its clams and its two rewards. A later day is only looked at.
class EventSummer2020PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventSummer2020Popup();
    void selectDayCell(int day);

private:
    void showDay();
    void showDayCell(const Layout& ui, int day);
    void showClams(const Layout& ui);
    void showRewardCard(const Layout& card, const Goal& goal, const Reward& reward,
                        std::function<void()> take);
    bool isToday() const { return selectedDay == nowDay(); }

    void onSelectSmallReward();
    void onSelectBigReward();

    int selectedDay = 1;
    Ref<Object> dayUIPanel, dayPage;
};

// The king clam opens, and goes by itself; nothing closes it before.
class EventSummer2020KingClamManager : public Popup
{
public:
    void initKingClam(Callback<> completeAnimation);
    void onSelectClose() override {}
};

}
