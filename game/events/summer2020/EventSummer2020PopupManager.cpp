#include "game/events/summer2020/EventSummer2020PopupManager.h"

#include "game/kit/goods_preview.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace summer2020 {
namespace {

constexpr Vec2 lagoonAt{0, 22};

std::string beachPicture(std::string_view name) { return "ui_event_summer2020_" + std::string(name); }

std::string withNumber(std::string_view words, int value)
{
    return replaced(words, '*', std::to_string(value));
}

}

void EventSummer2020PopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 1100}, text("황금 조개 이벤트", "Golden Clams"),
                                       {.band = Kit::titleBandYellow});
    const Layout banner = window.group("banner", {0, 388});
    banner.sprite(beachPicture("beach"), {});
    banner.label(withNumber(text("*주차", "Week *"), nowWeek()), {0, 50}, Type::title);
    banner.label(isOver()
                     ? text("황금 조개 이벤트가\n끝났어요.", "The golden clams\nare all gone.")
                     : text("황금 조개를 모으고\n보상을 받으세요.", "Get the golden clams\nto earn rewards."),
                 {0, -26}, within(Type::onPicture, {360, 80}));
    window.sprite(beachPicture("lagoon"), lagoonAt);
    window.group(dayUIPanel, "dayUIPanel");
}

void EventSummer2020PopupManager::initEventSummer2020Popup()
{
    if (!wasOpened.get() || rewardDay.get() == 0) {
        wasOpened.set(true);
        beginFirstDay();
        flushSave();
    }
    selectDayCell(nowDay());
}

void EventSummer2020PopupManager::selectDayCell(int day)
{
    if (day < nowDay()) return;
    selectedDay = day;
    showDay();
}

void EventSummer2020PopupManager::showDay()
{
    const Layout ui = renewedGroup(Layout(*this, *dayUIPanel), dayPage, "dayPage");
    for (int day = 1; day <= daysOfWeek; ++day) showDayCell(ui, day);
    showClams(ui);
    showRewardCard(ui.group("small", {-156, -358}), smallGoal, smallReward,
                   [this] { onSelectSmallReward(); });
    showRewardCard(ui.group("big", {156, -358}), bigGoal, bigReward(selectedDay),
                   [this] { onSelectBigReward(); });
}

void EventSummer2020PopupManager::showDayCell(const Layout& ui, int day)
{
    const Vec2 at{static_cast<float>(day - 4) * 85, 232};
    const std::string name = "day" + std::to_string(day);
    const std::string_view paper = day == nowDay()  ? Kit::buttonYellow
                                   : day < nowDay() ? Kit::buttonGrey
                                                    : Kit::buttonBlue;
    Button& button =
        ui.button(paper, at, [this, day] { selectDayCell(day); }, {.size = {82, 96}, .name = name});
    const Layout cell(*this, button.object());
    cell.label(std::to_string(day), {0, isKorean() ? 20.0f : -8.0f}, Type::number);
    cell.label(text("일차", "Day"), {0, isKorean() ? -14.0f : 24.0f}, {.size = 22, .outline = Type::ink});
    if (day < nowDay()) cell.sprite(Kit::checkOn, {24, 42}, {36, 36});
    if (day == selectedDay) cell.sprite(beachPicture("day_select"), {});
}

// The small clam lies over the middle of the gauge, and the king clam at its end.
void EventSummer2020PopupManager::showClams(const Layout& ui)
{
    const Layout lagoon = ui.group("lagoon", lagoonAt);
    const auto clam = [](std::string_view name, bool isOpen) {
        return beachPicture(name) + (isOpen ? "_complete" : "");
    };
    clipSprite(lagoon, clam("gauge_clam", smallGoal.taken.get()), {-156, -52});
    clipSprite(lagoon, clam("gauge_kingclam", isToday() && bigGoal.taken.get()), {140, 4});
    if (!isToday()) {
        const Layout lock = lagoon.group("lockPanel");
        lock.plate({20, 24, 60, 140}, {}, {606, 288});
        lock.sprite(Kit::lock, {0, 30}).object().scale = {2, 2};
        lock.label(withNumber(text("*일차에 열려요", "Opens on day *"), selectedDay), {0, -70}, Type::number);
    }

    const int count = isToday() ? clams.get() : 0;
    const Layout gauge = ui.group("guageBar", {0, -164});
    progressBar(gauge, {}, 600, std::min(1.0f, static_cast<float>(count) / EVENT_SUMMER2020_BIG_REWARD_COUNT),
                {}, Kit::progressFill);
    gauge.plate(Type::ink, {}, {3, 30});
    const Layout purse = lagoon.group("clamCount", {-206, 104});
    purse.sprite(Kit::panelNumber, {}, {170, 56});
    amount(purse, "icon_summer2020_clam", count, {});
}

void EventSummer2020PopupManager::showRewardCard(const Layout& card, const Goal& goal, const Reward& reward,
                                                 std::function<void()> take)
{
    const bool isDue = isToday() && goal.isDue(), isTaken = isToday() && goal.taken.get();
    card.sprite(isDue ? Kit::windowCellOn : isTaken ? Kit::windowCellOff : Kit::windowCell, {}, {296, 316});
    if (reward.type == MYSTERY_ITEM_TYPE::CUSTOM_CHARACTER)
        fittedSprite(card, rewardPicture(reward), {0, 70}, {130, 130}); // on a figure it would be tiny
    else
        goodsPreview(card, reward, {0, 70}, isAmount(reward) ? Vec2{120, 104} : Vec2{200, 136});
    card.label(isAmount(reward) ? rewardText(reward) : goodsName(reward), {0, -24},
               within({.size = 28, .color = Type::ink}, {264, 40}));
    if (isTaken) {
        const Layout complete = card.group("complete", {0, -96});
        complete.sprite(Kit::checkOn, {-80, 0});
        complete.label(text("획득 완료", "Collected"), {30, 0}, Type::onPicture);
        return;
    }
    const std::string caption =
        isDue ? text("받기", "Collect") : withNumber(text("*개 모으기", "Find *"), goal.clamCount);
    card.button(Kit::buttonGreen, {0, -96}, std::move(take),
                {.size = {260, 88},
                 .caption = caption,
                 .icon = "icon_summer2020_clam",
                 .captionSize = 28,
                 .name = "take"})
        .setUsable(isDue);
}

void EventSummer2020PopupManager::onSelectSmallReward()
{
    claimSmallReward({this, [this] { showDay(); }});
}

// It is the player's before the clam opens, so that nothing is lost if the game ends meanwhile.
void EventSummer2020PopupManager::onSelectBigReward()
{
    if (!claimBigReward()) return;
    instantiate<EventSummer2020KingClamManager>(kingClamPath, object())
        .initKingClam({this, [this] {
                           showRewards({bigReward(nowDay())}, {this, [this] { showDay(); }});
                       }});
}

void EventSummer2020KingClamManager::initKingClam(Callback<> completeAnimation)
{
    closed = std::move(completeAnimation);
    const Layout ui(*this);
    ui.shade(0.85f);
    const Layout window = ui.group("window");
    window.sprite(Kit::shine, {}, {700, 700});
    window.root()
        .addChild("kingClam")
        .add<ClipPlayer>()
        .play("event_summer_open_kingclam", {this, [this] { Popup::onSelectClose(); }});
    playSound("sound_summer2020_kingclam");
}

}
