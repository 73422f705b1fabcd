#include "game/events/christmas2021/EventChristmas2021PopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/prize_cells.h"
#include "game/kit/spend_button.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace christmas2021 {
namespace {

using BG_ID = EVENT_CHRISTMAS2021_BG_ID;

constexpr float maxPositionX = 390; // how far the room is dragged to either side
constexpr Vec2 roomView{612, 690}, roomAt{0, -48};
constexpr float roomWidth = roomView.x + 2 * maxPositionX;
constexpr float wallWidth = roomWidth / 8;

// From the back to the front.
constexpr EventChristmas2021BgData roomObjects[] = {
    {BG_ID::deer, {-444, 186}}, {BG_ID::fireplace, {108, -12}}, {BG_ID::socks, {108, 216}},
    {BG_ID::tree, {-186, 36}},  {BG_ID::window, {480, 168}},    {BG_ID::clock, {-606, 18}},
    {BG_ID::table, {480, -96}}, {BG_ID::chair, {-435, -84}}};

// A hammer with an arrow that beckons to one side, -1 or 1.
Object& signpost(const Layout& ui, float side, std::string_view name)
{
    const Layout sign = ui.group(name, {side * 200, -474});
    clipSprite(sign, "ui_event_christmas2021_select", {side * -50, 0});
    Object& arrow =
        fittedSprite(sign, side < 0 ? Kit::arrowLeft : Kit::arrowRight, {side * 44, 0}, {84, 84}).object();
    arrow.world().tweens().move(arrow, {side * 64, 0}, 0.4f, {.ease = Ease::InOut, .repeats = -1});
    sign.root().setActive(false);
    return sign.root();
}

// He melts as the room gets warmer.
int snowmanLevel()
{
    const int taken = rewardCount.get();
    return taken == 0 ? 1 : taken <= 3 ? 2 : taken <= 7 ? 3 : taken == 8 ? 4 : 5;
}

const char* _getSnowmanText(int level)
{
    constexpr const char* lines[][2] = {
        {"막대사탕을 가져오면 \n 방을 고쳐줄게.", "I'll  repair the room \n if you bring the lollipop."},
        {"방이 따듯해졌네... \n 사탕이 조금 더 필요할 거 같아..",
         "The room got warmer... \n I think we need more candy.."},
        {"기운이 없어... \n 사탕이 더 많이 필요해...", "I am beat down... \n I need more candy..."},
        {"이제 내가 없어도 될 거 같아...", "I think I don't need to be here anymore."},
        {"네 덕분에 저주에서 풀려났어! \n 고마워!",
         "Thanks to you, I was released from the curse! \n Thank you!"}};
    return text(lines[level - 1][0], lines[level - 1][1]);
}

}

void EventChristmas2021PopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 1130}, text("눈사람의 방", "The Snowman's Room"),
                                       {.band = Kit::titleBandRed, .at = {0, -10}});
    layoutRoom(window);
    snowman = window.group("snowman", {-222, -282}).root().add<ClipPlayer>();
    window.sprite(Kit::panelLight, {80, -324}, {430, 112});
    window.label(snowmanLabel, "", {80, -324}, within({.size = 26, .color = Type::words.color}, {414, 96}));
    window.group(eventPanel, "eventPanel");
    moreLeft = signpost(window, -1, "moreLeft");
    moreRight = signpost(window, 1, "moreRight");
}

// The popup can't be left before something is chosen, and all of that may be out of sight.
void EventChristmas2021PopupManager::frame()
{
    const auto isAnyBeyond = [this](float side) {
        return std::ranges::any_of(_bgObjList, [&](const auto& thing) {
            const float x = thing->object().position.x + maxPositionX - bg->offset();
            return thing->isMarked() && side * x > roomView.x / 2;
        });
    };
    moreLeft->setActive(isAnyBeyond(-1));
    moreRight->setActive(isAnyBeyond(1));
}

void EventChristmas2021PopupManager::layoutRoom(const Layout& window)
{
    window.plate(Type::ink, roomAt, roomView + Vec2{12, 12});
    const Layout room = window.scroll(bg, roomAt, roomView, false).group("room", {roomWidth / 2, 0});
    bg->setLength(roomWidth);
    bg->scrollTo(maxPositionX);
    for (float x = (wallWidth - roomWidth) / 2; x < roomWidth / 2; x += wallWidth)
        room.sprite("ui_event_christmas2021_wall", {x, 0});
    room.sprite("ui_event_christmas2021_rug", {108, -216});
    room.group(completeBg, "completeBg");

    Object& things = room.group("things").root();
    bgOff = room.plate({16, 14, 56, 150}, {}, {roomWidth, roomView.y}).object();
    Object& marks = room.group("marks").root();
    for (const EventChristmas2021BgData& data : roomObjects) {
        auto& thing = things.addChild("thing", data.position).add<EventChristmas2021BgManager>();
        thing.initEventChristmas2021Bg(data, marks, {this, [this, &thing] { _selectBgObj(thing); }});
        _bgObjList.emplace_back(thing);
    }
}

void EventChristmas2021PopupManager::initEventChrismas2021Popup()
{
    if (hub().Music) {
        stopBGM();
        hub().bgmType = BGM_TYPE::WINTER;
        playBGM("winter_bgm_calm");
    }
    _updateEvent();
}

void EventChristmas2021PopupManager::_updateEvent()
{
    bgOff->setActive(rewardCount.get() == 0);
    for (const auto& thing : _bgObjList) thing->setActiveBg(isRepaired(thing->bgID));
    _updateSnowmanAnimation();
    const Layout ui = renewedGroup(Layout(*this, *eventPanel), eventUI, "eventUI");
    if (isComplete())
        showCompletePanel(ui);
    else
        showProgress(ui);
}

void EventChristmas2021PopupManager::_updateSnowmanAnimation()
{
    snowman->playIfOther("ui_event_christmas2021_snowman" + std::to_string(snowmanLevel()));
    snowmanLabel->setText(_getSnowmanText(snowmanLevel()));
}

void EventChristmas2021PopupManager::showProgress(const Layout& ui)
{
    prizeCells(ui, {0, 404}, rewards(), rewardCount.get(), 5, 90);
    const Layout bar = ui.group(controls, "controls", {0, -474});
    currencyBar(bar, {-86, 0}, {lollipops});
    spendButton(bar, Kit::buttonGreen, {112, 0}, repairPrice(), [this] { onSelectRepairButton(); },
                {.size = {370, 110}, .caption = text("수리하기", "Repair"), .name = "repair"})
        .setUsable(canRepair());
    if (!isLastRewardDue()) return;
    constexpr std::string_view present = "ui_event_christmas2021_button_reward";
    ui.button(snowmanRewardButton, present, {-216, -170}, [this] { onSelectShowmanRewardButton(); },
              {.name = "lastReward"});
    snowmanRewardButton->object().add<ClipPlayer>().play(present);
}

void EventChristmas2021PopupManager::showCompletePanel(const Layout& ui)
{
    clipSprite(ui, "ui_event_christmas2021_wreath", {0, 404});
    ui.sprite(Kit::titleBandGreen, {0, -478}, {560, 96});
    ui.label(text("메리 크리스마스!", "Merry Christmas!"), {0, -468}, within(Type::title, {420, 60}));
    for (float x = (wallWidth - roomWidth) / 2; x < roomWidth / 2; x += wallWidth)
        clipSprite(Layout(*this, *completeBg), "ui_event_christmas2021_bg_complete", {x, 312});
}

void EventChristmas2021PopupManager::onSelectRepairButton()
{
    if (_isShowAnimation || !canRepair()) return;
    _isShowAnimation = true;
    controls->setActive(false);
    for (const auto& thing : _bgObjList) thing->showRepairAnimation(isChoosable(thing->bgID));
    snowmanLabel->setText(text("좌 우로 드래그해서 \n  수리할 곳을 선택해줘",
                               "Drag left or right, \n Choose the object to repair."));
}

void EventChristmas2021PopupManager::_selectBgObj(EventChristmas2021BgManager& chosen)
{
    playSound("sound_christmas2021_repair");
    for (const auto& thing : _bgObjList) thing->showRepairAnimation(false);
    chosen.runEffectAnimation({this, [this, id = chosen.bgID] { _getReward(id); }});
}

void EventChristmas2021PopupManager::_getReward(EVENT_CHRISTMAS2021_BG_ID id)
{
    _isShowAnimation = false;
    controls->setActive(true);
    if (!repair(id, {this, [this] { _updateEvent(); }})) _updateEvent();
}

void EventChristmas2021PopupManager::onSelectShowmanRewardButton()
{
    snowmanRewardButton->object().setActive(false);
    playSound("sound_christmas2021_complete");
    ClipPlayer& effect = snowman->object().addChild("completeEffect").add<ClipPlayer>();
    effect.play("ui_event_christmas2021_effect_complete",
                {this, [this, &effect] {
                     effect.object().destroy();
                     claimLastReward({this, [this] { _updateEvent(); }});
                 }});
}

void EventChristmas2021PopupManager::onSelectClose()
{
    if (_isShowAnimation) return;
    playBGM();
    Popup::onSelectClose();
}

}
