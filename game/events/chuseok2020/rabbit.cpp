#include "game/events/chuseok2020/rabbit.h"

#include "game/core/GameData.h"
#include "game/events/chuseok2020/event.h"
#include "game/kit/AdManager.h"
#include "game/kit/showcase.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace chuseok2020 {
namespace {
constexpr Vec2 nightAt{0, 62}, rabbitAt{0, 30};

std::string batches(int count) { return "x" + std::to_string(count * EVENT_CHUSEOK2020_REWARD_COUNT); }
}

void EventChuseok2020RabbitManager::layout(Layout& ui)
{
    ui.sprite("ui_event_chuseok2020_night", nightAt);
    clipSprite(ui, "ui_event_chuseok2020_rabbit", rabbitAt);
    const bool isComplete = hub().getIsCompleteRewardEventChuseok2020();
    ui.label(isComplete ? text("모든 보상을 받았어요!\n즐거운 한가위 보내세요.",
                               "You have every reward!\nHappy Chuseok.")
                        : text("절구를 가져오면\n송편을 빚어 줄게요!",
                               "Bring me mortars,\nand I'll make you rice cakes!"),
             {0, -286}, within(Type::heading, {590, 100}));

    makeButton =
        spendButton(ui, Kit::buttonGreen, {0, -440}, makingPrice, [this] { onSelectMakeButton(); },
                    {.size = {520, 124}, .caption = text("송편 만들기", "Make rice cakes"), .name = "make"});
    _updateMakeButton();
}

void EventChuseok2020RabbitManager::_updateMakeButton()
{
    isMaking = false;
    makeButton->setUsable(isAffordable(makingPrice));
}

void EventChuseok2020RabbitManager::onSelectMakeButton()
{
    if (isMaking || !makeRiceCakes()) return;
    isMaking = true;
    const auto showMade = [this] {
        openTemplate(madePath, {.id = EVENT_CHUSEOK2020_REWARD_COUNT,
                                .closed = {this, [this] { _updateMakeButton(); }}});
    };
    openTemplate(makingPath, {.closed = {this, showMade}});
}

void EventChuseok2020RewardAnimationManager::layout(Layout& ui)
{
    // It lies exactly over the tab's picture: he pounds where he stood, and only the words bounce in.
    ui.shade(0.5f);
    ui.sprite("ui_event_chuseok2020_night", nightAt);
    ui.root()
        .addChild("rabbit", rabbitAt)
        .add<ClipPlayer>()
        .play("event_chuseok2020_rabbit", {this, [this] { Popup::onSelectClose(); }});
    ui.group("window", {-110, 270}).label(text("쿵덕! 쿵덕!", "Thump! Thump!"), {}, Type::title);
    playSound("event_chuseok2020_rabbit");
}

void EventChuseok2020RewardPopupManager::initEventChuseok2020RewardPopup(int made)
{
    const Layout window = titledWindow(Layout(*this), {620, 680}, text("송편 완성!", "Fresh Rice Cakes!"),
                                       {.band = Kit::titleBandPurple, .closes = false});
    showcase(window, {0, 108}, {540, 318});
    clipSprite(window, "ui_event_chuseok2020_ricecakes", {0, 108});
    window.label(countLabel, batches(1), {0, -105}, {.size = 72, .outline = Type::ink, .outlineWidth = 6});
    window.button(closeButton, Kit::buttonGreen, {0, -236}, [this] { onSelectClose(); },
                  {.size = {250, 110}, .caption = text("받기", "Get"), .name = "ok", .main = true});

    const auto doubled = [popup = Ref<EventChuseok2020RewardPopupManager>(*this), made] {
        riceCakes.add(made);
        flushSave();
        if (!popup) return;
        popup->countLabel->setText(batches(2));
        popup->_showVideoButton(false);
    };
    constexpr VIDEO_TYPE video = VIDEO_TYPE::event_chuseok2020;
    offerVideo(window, {135, -236},
               {.video = video, .caption = text("2배 받기", "Get x2"), .size = {270, 110}},
               {&user(), doubled});
    AdManager::getInstance()->isLoadedVideoAd(video,
                                              {this, [this](bool isLoaded) { _showVideoButton(isLoaded); }});
}

void EventChuseok2020RewardPopupManager::_showVideoButton(bool isShown)
{
    closeButton->object().position.x = isShown ? -145 : 0;
}

}
