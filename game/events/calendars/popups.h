#pragma once
#include "game/events/calendars/Calendar.h"
#include "game/kit/Popup.h"

class ClipPlayer;

namespace calendars {

// A scene, a page of seven days, and the button that takes today's reward.
class CalendarPopup : public Popup
{
protected:
    explicit CalendarPopup(const Calendar& calendar) : calendar(calendar) {}

    // Closes the popup when the server doesn't tell its day.
    void ReceiveDate(std::function<void()> received);
    Layout layoutWindow(std::string_view title, std::string_view band); // returns the scene's place
    void showPage(int page);
    void showCompleteMark(const Layout& scene);
    virtual void onSelectRewardButton() = 0;

    const Calendar& calendar;

private:
    Ref<Object> paper, days;
};

class EventSummerAttend2022PopupManager : public CalendarPopup
{
public:
    EventSummerAttend2022PopupManager() : CalendarPopup(summer) {}
    void InitEventSummerAttend2022Popup();

private:
    void CompleteReceiveData();
    void UpdateRewardUI();
    void onSelectRewardButton() override;

    Ref<Object> beach, weekCharacter;
};

class EventWinterAttend2022PopupManager : public CalendarPopup
{
public:
    EventWinterAttend2022PopupManager() : CalendarPopup(winter) {}
    void initEventWinterAttend2022Popup();
    void onSelectClose() override;

private:
    void onSelectRewardButton() override;
    void _completeRewardAnimation();
    void _closeRewardPopup();

    int page = 0; // it isn't turned while the popup is open
    Ref<ClipPlayer> rudolph;
};

}
