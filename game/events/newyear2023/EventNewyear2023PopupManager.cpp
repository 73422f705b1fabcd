/*
 * Builds the gift popup once in layout and fills it from the saved counters each time showPopup
 * runs. layout has to come first, since it sets the references that the other methods use. The
 * date, the gauge and the scroll position all follow shownDay, so they agree on one day. A claim
 * goes through onSelectRewardButton, which refreshes the gauge and menus at once and leaves the
 * cards to the callback.
 */
#include "game/events/newyear2023/EventNewyear2023PopupManager.h"

#include "game/events/newyear2023/event.h"
#include "game/kit/goods_preview.h"
#include "game/kit/menus.h"
#include "game/localisation/text.h"

namespace newyear2023 {
namespace {

// State of a card. It depends on the days taken and on whether today's gift is gone, not on the
// stairs, so an active card may still lack stairs.
enum class EVENT_NEWYEAR2023_CELL_TYPE { active, complete, off };

// Cards are 280 wide and spaced 300 apart, which leaves a gap of 20.
constexpr Vec2 strip{610, 390}, card{280, 370};
constexpr float cardSpacing = 300;

std::string dayName(int day) { return replaced(text("*일차", "Day *"), '*', std::to_string(day + 1)); }

EVENT_NEWYEAR2023_CELL_TYPE cellType(int day)
{
    using enum EVENT_NEWYEAR2023_CELL_TYPE;
    // With two days taken, days 0 and 1 are complete and day 2 is active, or off if today's gift
    // is already taken.
    if (day < daysTaken()) return complete;
    return day == daysTaken() && !isGetRewardItem() ? active : off;
}

void layCell(const Layout& cell, int day)
{
    using enum EVENT_NEWYEAR2023_CELL_TYPE;
    const auto type = cellType(day);
    cell.sprite(type == active ? Kit::windowCellOn
                : type == off  ? Kit::windowCellOff
                               : Kit::windowCell,
                {}, card);
    cell.label(dayName(day), {0, 148}, Type::heading);
    cell.sprite("ui_event_newyear2023_alcove", {0, 12}).grey = type == off;

    const Layout reward = cell.group("rewardAnimation");
    goodsPreview(reward, rewardOf(day), {0, 18}, {170, 170});
    reward.root().getBelow<Sprite>()->grey = type == off;
    cell.label(goodsName(rewardOf(day)), {0, -136}, within(Type::words, {250, 68}));

    if (type != complete) return;
    const Layout stamp = cell.group("complete", {0, -62});
    stamp.sprite(Kit::titleBandRed, {}, {250, 72});
    stamp.label(text("획득 완료", "Received"), {0, 6}, Type::onPicture);
}

}

void EventNewyear2023PopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {650, 1120}, text("새해 해맞이 선물", "New Year Gifts"),
                                       {.band = Kit::titleBandRed});
    const Layout scene = window.group("scene", {0, 340});
    clipSprite(scene, "ui_event_newyear2023_sunrise", {});
    clipSprite(scene, "ui_event_newyear2023_rabbit", {-170, -132});
    clipSprite(scene, "ui_event_newyear2023_crane", {170, 70});
    scene.label(date, "", {150, -105}, Type::title);
    window.label(text("무한모드에서 계단을 오르고 보상을 받으세요!",
                      "Climb the stairs in infinite mode and get rewards!"),
                 {0, 146}, within(Type::words, {610, 36}));
    window.scroll(scrollView, {0, -90}, strip, false);
    // Half a strip is left on either side of the outer card centres: 610 + 11 * 300 = 3910, and
    // the last card sits at 305 + 3300 = 3605, which is 305 from the end.
    scrollView->setLength(strip.x + (EVENT_NEWYEAR2023_MAX_REWARD - 1) * cardSpacing);
    window.sprite("icon_newyear2023_stairs", {-262, -335});
    guageBar = countGauge(window, {34, -335}, 510, Kit::progressFill);
    window.button(rewardButton, Kit::buttonYellow, {0, -452}, [this] { onSelectRewardButton(); },
                  {.size = {440, 120},
                   .caption = text("보상 받기", "Get reward"),
                   .icon = Kit::gift,
                   .captionSize = 38,
                   .name = "claim"});
}

void EventNewyear2023PopupManager::showPopup()
{
    date->setText(dayName(shownDay()));
    _updateGuage();
    _updateRewardCellList();
}

void EventNewyear2023PopupManager::_updateGuage()
{
    // A negative count is shown as zero.
    guageBar->set(std::max(rizudoCount.get(), 0), getNeedRizudoCount(shownDay()));
    rewardButton->setUsable(getIsActiveReward());
}

void EventNewyear2023PopupManager::_updateRewardCellList()
{
    const Layout cells = renewedGroup(Layout(*this, scrollView->content()), cellPanel, "cellPanel");
    for (int day = 0; day < EVENT_NEWYEAR2023_MAX_REWARD; ++day) {
        // Day 2 is centred at 305 + 600 = 905, and the scroll offset of 600 below brings that
        // point to the middle of the strip.
        const Vec2 at{strip.x / 2 + static_cast<float>(day) * cardSpacing, 0};
        layCell(cells.group("day" + std::to_string(day + 1), at), day);
    }
    scrollView->scrollTo(static_cast<float>(shownDay()) * cardSpacing);
}

void EventNewyear2023PopupManager::onSelectRewardButton()
{
    // The callback rebuilds the whole popup, while the lines below already lock the button and
    // update the menu notice.
    if (!claimDay({this, [this] { showPopup(); }})) return;
    _updateGuage();
    refreshMenus();
}

}
