/*
 * Builds the event's main popup and the hint popup that a hidden box opens. In both, layout makes
 * the panels and the init method then fills them, so layout has to run first. The main popup draws
 * its reward cells from what is owned at that moment, and its init opens the reward popup when a
 * box is still owed. Once that closes, the main popup is replaced by a new one. Both popups look a
 * hint up by its reward in one table.
 */
#include "game/events/christmas2020/EventChristmas2020PopupManager.h"

#include "game/core/GameData.h"
#include "game/events/christmas2020/EventChristmas2020RewardManager.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/buttons.h"
#include "game/kit/snowfall.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace christmas2020 {
namespace {

struct Hint
{
    REWARD_ID reward;
    // The last part of a sprite name: "desert" shows ui_event_christmas2020_hint_desert.
    std::string_view picture;
    const char *korean, *english;
};

// A hidden reward without a row here would open a hint popup with neither picture nor words.
constexpr Hint hints[] = {
    {REWARD_ID::mummy, "desert", "사막맵에서 미션을 도전해보면 어때?",
     "How about challenging the mission on the desert map?"},
    {REWARD_ID::sandman, "beach", "지난 여름은 해변에서 모래찜질도 하고 재밌었지!",
     "Last summer was fun doing sand bathing on the beach!"},
    {REWARD_ID::bodyghost, "cemetery", "공동묘지에는 초대 산타가 묻혀있다고 해..",
     "The first Santa is buried in the communal cemetery.."},
    {REWARD_ID::santasalesman, "salesman", "겨울밤에도 열심히 일하는 친구가 있다고 들었어.",
     "I heard you have a friend\nwho works hard even in winter nights."},
    {REWARD_ID::rudolph, "rudolph", "바쁜데 이놈은 어딜간거야!", "I'm busy, but where he's gone!"},
    {REWARD_ID::christmaself, "giftbag", "???", "???"},
};

// The hint's picture; nothing for a reward that isn't hidden.
const Hint* _runHiddenHintAnimation(const Layout& ui, REWARD_ID id)
{
    const Hint* found = std::ranges::find(hints, id, &Hint::reward);
    if (found == std::end(hints)) return nullptr;
    clipSprite(ui, "ui_event_christmas2020_hint_" + std::string(found->picture), {});
    return found;
}

// Both lines hang from y: with -66 the title sits at -32 and the description at -70.
void rowHeading(const Layout& ui, float y, std::string_view title, std::string_view description)
{
    ui.label(title, {0, y + 34}, within(Type::heading, {580, 42}));
    ui.label(description, {0, y - 4}, within(Type::small, {590, 32}));
}

}

void EventChristmas2020PopupManager::layout(Layout& ui)
{
    ui.shade();
    const Layout window = titledWindow(ui, {660, 980}, text("산타의 선물", "Santa's Gifts"),
                                       {.band = Kit::titleBandRed, .at = {0, 80}});
    const Layout scene = window.group(scenePanel, "scene", {0, 212});
    scene.sprite("ui_event_christmas2020_night", {});
    clipSprite(scene, "ui_event_christmas2020_sleigh", {0, 44});
    snowfall(scene, {}, {606, 420});
    if (ownsAllRewards()) {
        const Layout completePanel = scene.group("completePanel", {0, -150});
        completePanel.sprite(Kit::titleBandYellow, {}, {460, 78});
        completePanel.label(text("모두 모았어요!", "COMPLETE!"), {0, 8}, within(Type::title, {330, 52}));
    }

    rowHeading(window, -66, text("크리스마스 상자", "Christmas boxes"),
               text("크리스마스 미션을 성공하고 선물상자를 받으세요.",
                    "Complete the Christmas mission and get a gift box"));
    rowHeading(window, -290, text("비밀상자", "Hidden boxes"),
               text("비밀상자를 눌러 획득 조건을 확인하세요!", "Touch the hidden box to check the hint!"));
    // The index is the reward's id, so the cells follow the order of the enum's values. The row
    // step of 228 leaves room for the second heading.
    for (int index = 0; index < 2 * rewardsInRow; ++index)
        addCell(window, REWARD_ID{index}, gridCell(index, rewardsInRow, {101, 228}, {0, -150}));
    window.group(playPanel, "playPanel", {0, -586});
}

void EventChristmas2020PopupManager::initEventChristmas2020Popup()
{
    // _getNormalReward reads this flag: once the first row is taken, the amounts in ordinary boxes
    // fall after fewer of them.
    if (christmasRewardsTaken.get() >= rewardsInRow) hub().isCompleteChristmas2020Box = true;
    if (!wasOpened.get()) {
        wasOpened.set(true);
        flushSave();
    }
    dailyPlayButton(Layout(*this, *playPanel), {}, plays(), [this] { onSelectPlayButton(); },
                    {.size = {440, 120}});
    // The cells were drawn before the box was opened and would still show its reward as wrapped,
    // so a new popup reads again what is owned.
    const auto showAnew = [this] {
        object().destroy();
        openTemplate(popupPath);
    };
    // The debt is kept in the preferences, so a box left unopened when the game was closed is
    // offered here.
    if (isBoxDue()) openTemplate(rewardPath, {.closed = {this, showAnew}});
}

// Ownership is checked first, since a hidden reward that is owned must show itself and no longer
// offer its hint.
void EventChristmas2020PopupManager::addCell(const Layout& ui, REWARD_ID id, Vec2 at)
{
    constexpr float side = 96;
    if (isUnlockReward(id)) {
        rewardCell(ui, rewardOf(id), at, RewardState::Due, side).sprite(Kit::checkOn, {32, 34}, {36, 36});
    } else if (isHiddenReward(id)) {
        Button& cell =
            ui.button(Kit::windowCell, at, [this, id] { _onSelectCell(id); },
                      {.size = {side, side}, .icon = "ui_event_christmas2020_hidden", .name = enumName(id)});
        badge(Layout(*this, cell.object()), {32, 36}).showNoticeAnimation();
    } else {
        ui.sprite(Kit::windowCell, at, {side, side});
        ui.sprite("ui_event_christmas2020_reward", at + Vec2{0, 3});
    }
}

void EventChristmas2020PopupManager::_onSelectCell(REWARD_ID id)
{
    instantiate<EventChristmas2020HintPopupManager>(
        "Event/EventChristmas2020/EventChristmas2020HintPopupPrefab", object())
        .initEventChristmas2020HintPopup(id);
}

// Reads _selectHiddenRewardID, which has to be set before the call.
void EventChristmas2020PopupManager::_completeTextBgAnimation()
{
    _runHiddenHintAnimation(renewedGroup(Layout(*this, *scenePanel), hint, "hint"), _selectHiddenRewardID);
}

// When no run starts, the popup stays open.
void EventChristmas2020PopupManager::onSelectPlayButton()
{
    if (startChristmasRun(true)) object().destroy();
}

void EventChristmas2020HintPopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {620, 800}, text("산타의 힌트", "Santa's Hint"), {.band = Kit::titleBandGreen});
    window.group(hint, "hint", {0, 170});
    clipSprite(window, "ui_event_christmas2020_hint_bg", {0, -148});
    // Empty until the init method finds the reward's hint.
    window.label(descriptionLabel, "", {0, -156}, within(Type::words, {526, 80}));
    clipSprite(window, "ui_event_christmas2020_santa", {-196, 36});
    confirmButton(window, {0, -304}, {280, 100}, [this] { onSelectClose(); });
}

void EventChristmas2020HintPopupManager::initEventChristmas2020HintPopup(REWARD_ID id)
{
    if (const Hint* found = _runHiddenHintAnimation(Layout(*this, *hint), id))
        descriptionLabel->setText(text(found->korean, found->english));
}

}
