#include "game/events/christmas2022/EventChristmas2022PopupManager.h"

#include "game/events/christmas2022/event.h"
#include "game/events/christmas2022/level_data.h"
#include "game/kit/prize_cells.h"
#include "game/kit/snowfall.h"
#include "game/kit/spend_button.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace christmas2022 {

void EventChristmas2022PopupManager::layout(Layout& ui)
{
    ui.shade();
    const Layout window = titledWindow(ui, {650, 1000}, text("눈사람을 구해줘!", "Save the Snowmen!"),
                                       {.band = Kit::titleBandRed, .at = {0, 80}});
    const Layout scene = window.group("scene", {0, -62});
    scene.sprite("ui_event_christmas2022_village", {});
    clipSprite(scene, "ui_event_christmas2022_small_snowman", {-216, -170});
    clipSprite(scene, "ui_event_christmas2022_small_snowgirl", {222, -158});
    snowman = clipSprite(scene, "ui_event_christmas2022_reward_idle", {0, -42});
    snowfall(scene, {}, {600, 540}, 14);
    scene.sprite(Kit::panelLight, {0, 212}, {520, 92});
    scene.label(text("날이 더워져서 눈이 녹고 있어...\n눈사람 친구들을 도와줘!",
                     "It's hot and the snow is melting\nhelp the snowman friends!"),
                {0, 212}, within(Type::words, {490, 76}));
    currencyBar(window, {-86, -408}, {snow});
    window.group(rewardPanel, "rewardPanel");

    playBar(
        ui, -516, [this] { onSelectClose(); }, plays, [this] { onSelectPlayButton(); });
}

void EventChristmas2022PopupManager::initEventChristmas2022Popup()
{
    if (!wasOpened.get()) {
        wasOpened.set(true);
        flushSave();
    }
    _updateRewardList();
}

// The prizes and the price of the next try. The tenth cell stands for all that comes after them.
void EventChristmas2022PopupManager::_updateRewardList()
{
    const Layout ui = renewedGroup(Layout(*this, *rewardPanel), rewards, "rewards");
    std::vector<Reward> cells(prizes().begin(), prizes().end());
    cells.push_back({MYSTERY_ITEM_TYPE::HIDDEN});
    prizeCells(ui, {0, 330}, cells, std::min(track.taken.get(), track.prizes), 5);

    const Price price = snowmanPrice();
    spendButton(ui, Kit::buttonYellow, {112, -408}, price, [this] { onSelectRewardButton(); },
                {.size = {370, 110}, .caption = text("눈 주기", "Give"), .name = "giveSnow"})
        .setUsable(isAffordable(price));
}

void EventChristmas2022PopupManager::_runSnowmanIdleAnimation()
{
    setBusy(false);
    snowman->play("ui_event_christmas2022_reward_idle");
}

void EventChristmas2022PopupManager::onSelectRewardButton()
{
    if (isBusy() || !isAffordable(snowmanPrice())) return;
    setBusy(true);
    playSound("sound_christmas2022_reward");
    snowman->play("ui_event_christmas2022_reward_get", {this, [this] { _completeRewardAnimation(); }});
}

void EventChristmas2022PopupManager::_completeRewardAnimation()
{
    paySnowman({this, [this] { _updateRewardList(); }});
    _runSnowmanIdleAnimation();
}

void EventChristmas2022PopupManager::onSelectPlayButton()
{
    if (!isBusy() && startBorrowedRun(villageRun)) object().destroy();
}

void EventChristmas2022PopupManager::onSelectClose()
{
    if (!isBusy()) Popup::onSelectClose();
}

void EventChristmas2022PopupManager::HandleOnHttpRequestLevelData(int, const std::string& answer)
{
    const std::optional<LevelData> data = readLevelData(answer);
    if (!data) return;
    EventChristmas2022GameData::Instance()->setLevelData(*data);
    playSound("sound_pvp_match");
}

}
