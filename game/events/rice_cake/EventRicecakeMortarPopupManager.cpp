#include "game/events/rice_cake/EventRicecakeMortarPopupManager.h"

#include "game/events/rice_cake/event.h"
#include "game/kit/video_offer.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace rice_cake {
namespace {

constexpr Vec2 mortarAt(std::size_t index) { return {180 * (static_cast<float>(index) - 1), -80}; }

// The rabbit stands right of a mortar, and left of the last.
constexpr Vec2 rabbitAt[] = {{-120, -32}, {60, -32}, {114, -32}};

}

void EventRicecakeMortarPopupManager::initRicecakeMortarPopup(Callback<> closeMortarPanel)
{
    closed = std::move(closeMortarPanel);
    const Layout ui = titledWindow(
        Layout(*this), {660, 690}, text("달토끼의 절구", "The Mortars"),
        {.band = Kit::titleBandYellow, .paper = Kit::windowDark, .at = {0, 60}, .closes = false});
    window = ui.root();
    ui.sprite("ricecake_night", {0, 20});
    waitingRabbit = clipSprite(ui, "ricecake_rabbit_idle", {90, 0}).object();
    moonRabbit = window->addChild("moonRabbit").add<ClipPlayer>();
    moonRabbit->object().setActive(false);
    for (std::size_t index = 0; index < giftList.size(); ++index)
        ui.button("ricecake_mortar", mortarAt(index) - Vec2{0, 50}, [this, index] { onSelectGift(index); },
                  {.name = "mortar" + std::to_string(index + 1), .main = true});
    ui.label(descriptionLabel, text("절구를 하나 고르세요!", "Pick a mortar!"), {0, -274}, Type::title);
    askForPick();
}

void EventRicecakeMortarPopupManager::askForPick()
{
    isSelectMortar = true;
    descriptionLabel->object().setActive(true);
    if (buttons) buttons->destroy();
}

void EventRicecakeMortarPopupManager::onSelectGift(std::size_t index)
{
    if (!std::exchange(isSelectMortar, false)) return;
    descriptionLabel->object().setActive(false);
    playSound("sound_ricecake_mortar");
    Object& rabbit = moonRabbit->object();
    rabbit.position = rabbitAt[index];
    rabbit.scale.x = index == 2 ? -1 : 1;
    rabbit.setActive(true);
    waitingRabbit->setActive(false);
    moonRabbit->play("event_moonrabbit", {this, [this, index] { _completeMoonRabbitAnimation(index); }});
}

void EventRicecakeMortarPopupManager::_completeMoonRabbitAnimation(std::size_t index)
{
    moonRabbit->object().setActive(false);
    waitingRabbit->setActive(true);
    const bool isFirst = rewardCount++ == 0;
    const std::optional<Reward> gift = drawGift(isFirst);
    if (gift) showRewards({*gift}, {this, [this, index, gift] { showOpened(index, *gift); }});
    showButtons(gift && isFirst && pieces.get() < piecesNeeded());
}

void EventRicecakeMortarPopupManager::showOpened(std::size_t index, const Reward& gift)
{
    const Layout ui =
        renewedGroup(Layout(*this, *window), giftList[index], "gift", mortarAt(index) + Vec2{0, 40});
    ui.sprite(Kit::shine, {}, {190, 190});
    fittedSprite(ui, rewardPicture(gift), {}, {96, 96});
    if (gift.type != MYSTERY_ITEM_TYPE::EVENT_PIECE && gift.type != MYSTERY_ITEM_TYPE::SKIN_TICKET)
        ui.label(std::to_string(gift.count), {0, -96}, Type::number);
}

void EventRicecakeMortarPopupManager::showButtons(bool offersVideo)
{
    const Layout ui = renewedGroup(Layout(*this, *window), buttons, "buttons", {0, -274});
    ui.button(Kit::buttonBlue, {}, [this] { Popup::onSelectClose(); },
              {.size = {300, 90}, .caption = text("닫기", "Close"), .name = "close", .main = true});
    if (offersVideo)
        offerVideo(ui, {0, -145},
                   {.video = VIDEO_TYPE::event_ricecake,
                    .caption = text("한 번 더", "Pick again"),
                    .size = {360, 104}},
                   {this, [this] { askForPick(); }});
}

}
