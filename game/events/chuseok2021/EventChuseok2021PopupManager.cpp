#include "game/events/chuseok2021/EventChuseok2021PopupManager.h"

#include "game/events/chuseok2021/EventChuseok2021SelectScrollManager.h"
#include "game/kit/prize_cells.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace chuseok2021 {
namespace {
constexpr Vec2 studyAt{0, 45}, paperAt{0, 60};
}

void EventChuseok2021PopupManager::initEventChuseok2021Popup()
{
    if (!wasOpened.get()) {
        wasOpened.set(true);
        flushSave();
    }
    const Layout ui = titledWindow(Layout(*this), {660, 1090}, text("한가위 화첩", "Chuseok Paintings"),
                                   {.band = Kit::titleBandGreen});
    window = ui.root();
    std::vector<Reward> prizes;
    for (const Painting& each : pictureTable) prizes.push_back(each.reward);
    prizeCells(ui, {0, 420}, prizes, rewardLevel.get(), std::ssize(pictureTable), 112);
    clipSprite(ui, "ui_event_chuseok2021_study", studyAt);

    const std::string picture = "ui_event_chuseok2021_picture_" + std::string(currentPicture().name);
    Sprite& sketch = ui.sprite(picture, paperAt);
    sketch.grey = true;
    sketch.object().alpha = 0.16f;
    ui.sprite(itemPicture, picture, paperAt).fillFrom = Sprite::FillFrom::Top;
    currencyBar(ui, {96, -222}, {inkstones});
    _updateItemPicture();
}

void EventChuseok2021PopupManager::_updateItemPicture()
{
    const Painting& picture = currentPicture();
    _itemRewardRate = isFinished() ? picture.needs : paintings.get();
    itemPicture->setFill(
        std::min(1.0f, static_cast<float>(_itemRewardRate) / static_cast<float>(picture.needs)));

    const Layout ui = renewedGroup(Layout(*this, *window), state, "state");
    if (_itemRewardRate >= picture.needs) clipSprite(ui, "ui_event_chuseok2021_picture_complete", paperAt);
    if (isFinished()) {
        ui.label(text("다섯 폭을 모두 그렸어요!\n즐거운 한가위 보내세요.",
                      "All five pictures are painted!\nHappy Chuseok."),
                 {0, -390}, within(Type::heading, {580, 120}));
        return;
    }
    ui.label(text(picture.korean, picture.english), {-190, -312}, within(Type::heading, {210, 46}));
    countGauge(ui, {110, -312}, 360).set(_itemRewardRate, picture.needs);

    constexpr Vec2 at{0, -434}, size{480, 124};
    const auto pressed = [this] { onSelectRewardButton(); };
    if (isPictureDue()) {
        ui.button(Kit::buttonYellow, at, pressed,
                  {.size = size,
                   .caption = text("보상 받기", "Get reward"),
                   .icon = Kit::gift,
                   .captionSize = 38,
                   .name = "claim"});
        return;
    }
    spendButton(ui, Kit::buttonGreen, at, pickPrice, pressed,
                {.size = size, .caption = text("족자 열기", "Open a scroll"), .name = "scrolls"})
        .setUsable(isAffordable(pickPrice));
}

void EventChuseok2021PopupManager::onSelectRewardButton()
{
    if (isBusy() || object().isDying() || object().getBelow<EventChuseok2021SelectScrollManager>()) return;
    if (isPictureDue()) {
        onSelectClose();
        claimPicture();
    } else if (!isFinished() && isAffordable(pickPrice)) {
        openTemplate(scrollPickPath, {.closed = {this, [this] { _completeClosePopup(); }}}, object());
    }
}

void EventChuseok2021PopupManager::_completeClosePopup()
{
    if (paintings.get() > _itemRewardRate)
        _runItemPictureAnimation();
    else
        _updateItemPicture();
}

void EventChuseok2021PopupManager::_runItemPictureAnimation()
{
    setBusy(true);
    state->addChild("brush", paperAt)
        .add<ClipPlayer>()
        .play("ui_event_chuseok2021_picture_on", {this, [this] {
                                                      _updateItemPicture();
                                                      setBusy(false);
                                                  }});
    playSound("event_chuseok2021_brush");
}

}
