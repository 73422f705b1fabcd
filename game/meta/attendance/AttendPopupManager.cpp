#include "game/meta/attendance/AttendPopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/boxes.h"
#include "game/kit/figures.h"
#include "game/kit/menus.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/meta/attendance/calendar.h"
#include "game/meta/attendance/popups.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace attendance {
namespace {

constexpr int cellCount = MAX_ATTEND_DATE - 1, cellColumns = 5;
constexpr Vec2 cellSpacing{122, 146}, firstRow{0, 424}, cellSize{116, 138};
constexpr Vec2 maxRewardPlace{0, -226}, stampOffset{14, -24};

bool isToday(int day) { return day == checkIns() && _getIsActiveAttend(); }

Vec2 stampPlace(int day)
{
    if (day >= cellCount) return maxRewardPlace + Vec2{-170, 0};
    return gridCell(day, cellColumns, cellSpacing, firstRow) + stampOffset;
}

std::string_view cellPicture(AttendRewardType type)
{
    constexpr std::pair<AttendRewardType, std::string_view> cellPictures[] = {
        {AttendRewardType::GOLD, "heap_coin1_small"},
        {AttendRewardType::GEM, "heap_gem1_small"},
        {AttendRewardType::MYSTERYBOX, "ui_attend_mysterybox"},
        {AttendRewardType::WEEKLY_MYSTERYBOX, "ui_attend_weeklybox"},
        {AttendRewardType::CUSTOM_BOX, "ui_attend_custombox"}};
    return std::ranges::find(cellPictures, type, [](const auto& row) { return row.first; })->second;
}

void updateAttendCell(const Layout& cell, int day)
{
    const AttendRewardInfo reward = rewardOfDay(day);
    const bool isStamped = day < checkIns(), endsWeek = day % 7 == 6;
    const char* leaf = isStamped      ? "attend_leaf_off"
                       : isToday(day) ? "attend_leaf_on"
                       : endsWeek     ? "attend_leaf_week"
                                      : "attend_leaf";
    cell.sprite(leaf, {}, cellSize);
    cell.label(std::to_string(day + 1), {0, 47}, {.size = 24, .outline = Type::ink});
    const bool isMoney = reward.count > 0;
    Sprite& picture = fittedSprite(cell, cellPicture(reward.type), {0, isMoney ? -3.0f : -15.0f},
                                   {96, isMoney ? 60.0f : 84.0f});

    if (isStamped) {
        picture.grey = true;
        cell.sprite("attend_stamp", stampOffset);
        return;
    }
    if (isMoney) cell.label(grouped(reward.count), {0, -43}, Type::onPicture);
    if (endsWeek) clipSprite(cell, "ui_attendance_effect", {0, -12});
    if (isToday(day)) clipSprite(cell, "attend_today", {});
}

void layoutMaxReward(const Layout& cell)
{
    const Reward prize = maxReward();
    const bool isPet = prize.type == MYSTERY_ITEM_TYPE::PET;
    clipSprite(cell, "attend_prize_stage", {});
    constexpr Vec2 podium{-170, -78};
    if (isPet)
        petFigure(cell, prize.petID, podium, 1.5f);
    else
        characterFigure(cell, prize.charID, 0, podium, 1.4f);

    cell.label(text("21일째 보상", "DAY 21"), {110, 70},
               {.size = 34, .color = rgb(0xffe060), .outline = Type::ink, .outlineWidth = 4});
    cell.label(rewardText(prize), {110, 10}, within(Type::title, {350, 56}));
    cell.sprite(Kit::panelNumber, {110, -58}, {330, 51});
    cell.label(isPet ? text("변신 펫", "Transforming pet") : text("변신 캐릭터", "Transforming character"),
               {110, -58}, within(Type::onPicture, {300, 40}));
    if (isToday(cellCount)) clipSprite(cell, "attend_today_big", {});
    if (checkIns() < MAX_ATTEND_DATE) return;
    cell.plate({42, 27, 46, 110}, {}, {600, 228});
    cell.sprite("attend_stamp_big", stampPlace(cellCount) - maxRewardPlace);
}

}

void AttendPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {670, 1140}, text("출석 체크", "Daily Check-in"),
                                       {.band = Kit::titleBandRed, .at = {0, -20}, .closes = false});
    window.group(attendPopup, "calendar");
    character = window.root().addChild("salesman", {-220, -540}).add<ClipPlayer>();
    attendCheckAnimation = window.root().addChild("stamp").add<ClipPlayer>();

    constexpr Vec2 buttonAt{80, -456}, buttonSize{400, 120};
    getButton = window
                    .button(Kit::buttonYellow, buttonAt, [this] { onGetButtonTouch(); },
                            {.size = buttonSize,
                             .caption = text("출석하기", "Check in"),
                             .captionSize = 42,
                             .name = "get",
                             .main = true})
                    .object();
    okButton = window
                   .button(Kit::buttonGreen, buttonAt, [this] { onOkButtonTouch(); },
                           {.size = buttonSize,
                            .caption = text("확인", "OK"),
                            .captionSize = 42,
                            .name = "ok",
                            .main = true})
                   .object();
    for (Object* later :
         {getButton.get(), okButton.get(), &character->object(), &attendCheckAnimation->object()})
        later->setActive(false);
}

void AttendPopupManager::updateAttendPopup()
{
    if (_checkAllClearAttend()) return onSelectClosePopup();
    showDays();
}

void AttendPopupManager::showDays()
{
    const Layout ui = renewedGroup(Layout(*this, *attendPopup), days, "days");
    grid(ui, cellCount, cellColumns, cellSpacing, firstRow, updateAttendCell);
    layoutMaxReward(ui.group("maxReward", maxRewardPlace));
}

void AttendPopupManager::completeOpenPopup()
{
    character->object().setActive(true);
    character->play("ui_attendance_salesman_on", {this, [this] {
                                                      character->play("ui_attendance_salesman_idle");
                                                      showButton();
                                                  }});
}

void AttendPopupManager::showButton()
{
    getButton->setActive(_getIsActiveAttend());
    okButton->setActive(!_getIsActiveAttend());
}

void AttendPopupManager::onGetButtonTouch()
{
    if (isBusy()) return;
    setBusy(true);
    attendCheckAnimation->object().position = stampPlace(checkIns());
    attendCheckAnimation->object().setActive(true);
    attendCheckAnimation->onEvent = {this, [](int) { playSound("sound_attend_stamp"); }};
    attendCheckAnimation->play(checkIns() == cellCount ? "attend_check_big" : "attend_check",
                               {this, [this] { completeCheckAnimation(); }});
}

void AttendPopupManager::completeCheckAnimation()
{
    setBusy(false);
    after(0.1f, {this, [this] { attendCheckAnimation->object().setActive(false); }});
    if (checkIn()) character->play("ui_attendance_salesman_get");
    showDays();
    showButton();
    refreshMenus();
}

void AttendPopupManager::onOkButtonTouch()
{
    if (!isAttendanceOver()) return onSelectClosePopup();
    instantiate<AttendCompletePopupManager>("attendCompletePopupPrefab")
        .initAttendCompletePopup({this, [this] { onSelectClosePopup(); }});
}

void AttendPopupManager::onSelectClose()
{
    if (okButton->isActive()) onOkButtonTouch();
}

void AttendPopupManager::onSelectClosePopup() { Popup::onSelectClose(); }

}
