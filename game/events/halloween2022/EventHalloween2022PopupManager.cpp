#include "game/events/halloween2022/EventHalloween2022PopupManager.h"

#include "game/events/halloween2022/event.h"
#include "game/kit/figures.h"
#include "game/kit/prize_cells.h"
#include "game/kit/spend_button.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace halloween2022 {

void EventHalloween2022PopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {650, 1090}, text("할로윈 사탕 교환소", "Candy Cauldron"),
                                       {.band = Kit::titleBandPurple, .paper = Kit::windowDark});
    paper = window.root();
    const Layout scene = window.group("scene", {0, 235});
    scene.sprite("event_halloween2022_yard", {});
    characterFigure(scene, CHAR_ID::CHAR_PLAGUEDOCTOR, 0, {200, -185}, 1.5f);
    petFigure(scene, PET_ID::PET_PUMPKIN, {-225, -190}, 1.5f);
    clipSprite(scene, "event_halloween2022_cauldron", {-20, -205});
    aniRewardEffect = scene.group("objRewardPanel", {-20, 30}).root().add<ClipPlayer>();
    aniRewardEffect->object().setActive(false);
    currencyBar(scene, {280, 190}, {candies});
    window.label(text("할로윈 사탕을 모아 보상을 획득하세요.", "Collect Halloween Candies to get rewards."),
                 {0, -36}, within(Type::onPicture, {580, 44}));
}

void EventHalloween2022PopupManager::InitEventHalloween2022Popup()
{
    UpdateRewardItem();
    if (wasOpened.get()) return;
    wasOpened.set(true);
    flushSave();
}

void EventHalloween2022PopupManager::UpdateRewardItem()
{
    const Layout ui = renewedGroup(Layout(*this, *paper), rewards, "rewards");
    prizeCells(ui, {0, -198}, specialRewards, track.taken.get(), 5, 108);

    const Price price = rewardValue();
    spendButton(ui, Kit::buttonOrange, {0, -425}, price, [this] { onSelectRewardButton(); },
                {.size = {460, 124}, .caption = text("교환하기", "Exchange"), .name = "exchange"})
        .setUsable(isAffordable(price));
}

// Nothing is paid before the brew is done, so closing meanwhile costs nothing.
void EventHalloween2022PopupManager::onSelectRewardButton()
{
    if (aniRewardEffect->object().isActive() || !isAffordable(rewardValue())) return;
    aniRewardEffect->object().setActive(true);
    aniRewardEffect->play("event_halloween2022_reward", {this, [this] { _completeRewardAnimation(); }});
    playSound("sound_halloween2022_reward");
}

void EventHalloween2022PopupManager::_completeRewardAnimation()
{
    aniRewardEffect->object().setActive(false);
    exchange();
    UpdateRewardItem();
}

}
