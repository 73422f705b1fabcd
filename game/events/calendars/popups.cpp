/*
 * Shows the two check-in popups, which share a window, a page of seven day cells and a claim
 * button. Summer asks for the server's day first and builds its window on the answer; winter
 * builds at once and draws the page again when the day arrives. layoutWindow() has to run before
 * showPage(), which draws on the paper kept there. A press leads to Calendar::claim(), directly in
 * summer and after the sleigh's clip in winter, and the page is renewed once the reward panel has
 * closed.
 */
#include "game/events/calendars/popups.h"

#include "game/kit/figures.h"
#include "game/kit/snowfall.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/server_day.h"
#include "game/visuals/sounds.h"

namespace calendars {

void CalendarPopup::ReceiveDate(std::function<void()> received)
{
    // Closing goes through the virtual onSelectClose(), so winter also changes the music back.
    askServerDay({this, [this, received = std::move(received)](std::optional<int> day) {
                      day ? received() : onSelectClose();
                  }});
}

Layout CalendarPopup::layoutWindow(std::string_view title, std::string_view band)
{
    const Layout window = titledWindow(Layout(*this), {650, 1090}, title, {.band = band});
    paper = window.root();
    return window.group("scene", {0, 235});
}

void CalendarPopup::showPage(int page)
{
    const Layout ui = renewedGroup(Layout(*this, *paper), days, "days");
    const int taken = calendar.taken.get();
    for (int index = 0; index < daysInAPage; ++index) {
        // On page 1, index 0 is day 7 and reads "Day 8". A page takes seven rewards without a
        // check, so the length of a list has to be a multiple of seven, as 21 and 14 are.
        const int day = page * daysInAPage + index;
        // Four cells fill the upper row; index 4 starts the lower row of three at its first
        // column.
        const Layout cell = ui.group("day" + std::to_string(day + 1),
                                     index < 4 ? gridCell(index, 4, {146, 0}, {0, -110})
                                               : gridCell(index - 4, 3, {146, 0}, {0, -282}));
        // Only the cell at the count can be due. Right after a claim the count has moved on but
        // today is used up, so the next cell waits.
        const RewardState state = day < taken                        ? RewardState::Taken
                                  : day == taken && calendar.isDue() ? RewardState::Due
                                                                     : RewardState::Waiting;
        rewardCell(cell, calendar.rewards[static_cast<std::size_t>(day)], {}, state);
        cell.label(replaced(text("*일차", "Day *"), '*', std::to_string(day + 1)), {0, 82}, Type::small);
    }
    ui.button(Kit::buttonGreen, {0, -440}, [this] { onSelectRewardButton(); },
              {.size = {420, 116},
               .caption = text("보상 받기", "Get reward"),
               .icon = Kit::gift,
               .captionSize = 38,
               .name = "claim",
               .main = true})
        .setUsable(calendar.isDue());
}

void CalendarPopup::showCompleteMark(const Layout& scene)
{
    const Layout mark = scene.group("rewardComplete", {0, -185});
    mark.sprite(Kit::titleBandYellow, {}, {540, 72});
    mark.label(text("보상을 모두 받았어요!", "All rewards collected!"), {0, 5},
               within(Type::number, {420, 48}));
}

// --- Summer

void EventSummerAttend2022PopupManager::InitEventSummerAttend2022Popup()
{
    ReceiveDate([this] { CompleteReceiveData(); });
}

void EventSummerAttend2022PopupManager::CompleteReceiveData()
{
    const Layout scene = layoutWindow(text("여름 출석 이벤트", "Summer Check-in"), Kit::titleBand);
    // Kept before UpdateRewardUI(), which draws on it.
    beach = scene.root();
    scene.sprite("ui_summer2022_attend_beach", {});
    clipSprite(scene, "ui_summer2022_attend_surf", {0, -52});
    clipSprite(scene, "ui_summer2022_attend_sandcastle", {-170, -125});
    clipSprite(scene, "ui_summer2022_attend_ball", {225, -160});
    UpdateRewardUI();
    calendar.markOpened();
}

// Whoever is won on the week's last day waits on the beach.
void EventSummerAttend2022PopupManager::UpdateRewardUI()
{
    // Week 0 shows entry 6, week 1 entry 13 and week 2 entry 20. The seventh claim makes the count
    // 7 and the page 1, so the next week appears as soon as the reward panel closes.
    const int week = calendar.page();
    const Reward& prize = calendar.rewards[static_cast<std::size_t>((week + 1) * daysInAPage - 1)];
    const Layout ui = renewedGroup(Layout(*this, *beach), weekCharacter, "weekCharacter");
    characterFigure(ui, prize.charID, prize.skinIndex, {50, -180}, 2);
    ui.sprite(Kit::panelNumber, {-190, 190}, {170, 54});
    ui.label(replaced(text("*주차", "Week *"), '*', std::to_string(week + 1)), {-190, 190},
             within(Type::onPicture, {150, 40}));
    // The mark lies in the renewed group, so drawing again doesn't stack a second one.
    if (calendar.isComplete()) showCompleteMark(ui);
    showPage(week);
}

void EventSummerAttend2022PopupManager::onSelectRewardButton()
{
    calendar.claim({this, [this] { UpdateRewardUI(); }});
}

// --- Christmas

void EventWinterAttend2022PopupManager::initEventWinterAttend2022Popup()
{
    playBGM("snowvillage_bgm_calm");
    calendar.markOpened();
    const Layout scene =
        layoutWindow(text("크리스마스 출석 이벤트", "Christmas Check-in"), Kit::titleBandRed);
    scene.sprite("ui_event_christmas2022_attend_village", {});
    rudolph = clipSprite(scene, "ui_event_christmas2022_attend_rudolph", {0, -50});
    snowfall(scene, {}, {570, 450});
    scene.label(text("14일간의 선물", "14 days of gifts"), {0, 196}, within(Type::number, {520, 46}));
    if (const std::string_view description = text("매일매일 출석하고\n커스텀 캐릭터 스킨을 받으세요!", "");
        !description.empty())
        scene.label(description, {0, 134}, within(Type::onPicture, {540, 72}));

    // The day may still be unknown here, and then the next cell waits until the answer draws the
    // page again. A finished calendar needs no day.
    page = calendar.page();
    showPage(page);
    if (calendar.isComplete())
        showCompleteMark(scene);
    else
        ReceiveDate([this] { showPage(page); });
}

void EventWinterAttend2022PopupManager::onSelectRewardButton()
{
    // The claim comes only at the end of the clip. Until then, and until the panel closes, being
    // busy keeps a second press from starting over and onSelectClose() from closing the popup
    // before the gift is given.
    if (isBusy() || !calendar.isDue()) return;
    setBusy(true);
    rudolph->play("ui_event_christmas2022_attend_reward", {this, [this] { _completeRewardAnimation(); }});
    playSound("sound_christmas2022_attend_reward");
}

void EventWinterAttend2022PopupManager::_completeRewardAnimation()
{
    // claim() checks the day and the count again. If nothing is due any more, its callback won't
    // come, so the popup has to be freed here.
    if (!calendar.claim({this, [this] { _closeRewardPopup(); }})) _closeRewardPopup();
}

void EventWinterAttend2022PopupManager::_closeRewardPopup()
{
    setBusy(false);
    rudolph->play("ui_event_christmas2022_attend_rudolph");
    // Still the page from the opening: after the seventh gift it shows seven taken cells, and the
    // next opening shows page 1.
    showPage(page);
}

void EventWinterAttend2022PopupManager::onSelectClose()
{
    if (isBusy()) return;
    stopBGM(); // or the hub would take the calendar's music for the lobby's own
    playBGM();
    Popup::onSelectClose();
}

}
