#include "game/meta/custom/shop/popups.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/buttons.h"
#include "game/kit/claims.h"
#include "game/kit/rays.h"
#include "game/kit/showcase.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/custom/rules/boxes.h"
#include "game/profile/UserData.h"

namespace custom {
namespace {

constexpr float pointButtonRow = -250, pointButtonsApart = 128;

RewardState stateOfGift(int day)
{
    if (day > giftDayReached.get()) return RewardState::Waiting;
    return day == giftDayReached.get() && isGiftWaiting() ? RewardState::Due : RewardState::Taken;
}

}

void CustomBoxGiftPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {640, 920}, text("매일매일 선물 상자", "Daily Gifts"),
                                       {.band = Kit::titleBandRed, .closes = !isGiftWaiting()});
    showcase(window, {0, 260}, {564, 282}, "teal");
    clipSprite(window, isSecondGiftWeek() ? "ui_custom_rewardbox_image2" : "ui_custom_rewardbox_image",
               {0, 256});

    for (int dayOfWeek = 1; dayOfWeek <= giftsInWeek; ++dayOfWeek) {
        constexpr Vec2 spacing{144, 0};
        const Vec2 at = dayOfWeek <= 4 ? gridCell(dayOfWeek - 1, 4, spacing, {0, -4})
                                       : gridCell(dayOfWeek - 5, 3, spacing, {0, -196});
        const int day = dayOfWeek + (isSecondGiftWeek() ? giftsInWeek : 0);
        const Layout cell = window.group("day" + std::to_string(dayOfWeek), at);
        rewardCell(cell, giftOf(day), {}, stateOfGift(day), 136);
        cell.label(replaced(text("*일차", "Day *"), '*', std::to_string(dayOfWeek)), {0, 90}, Type::words);
    }
    confirmButton(window, {0, -360}, {300, 108}, [this] { onSelectOkButton(); });
}

void CustomBoxGiftPopupManager::onSelectOkButton()
{
    if (!isGiftWaiting()) return onSelectClose();
    const int day = giftDayReached.get();
    isTaken = true;
    claim(true, [day] { giftDayTaken.set(day); }, {giftOf(day)}, {this, [this] { Popup::onSelectClose(); }});
}

void CustomBoxGiftPopupManager::onSelectClose()
{
    if (!isGiftWaiting() && !isTaken) Popup::onSelectClose();
}

void CustomBoxDismantlePopupManager::initCustomBoxDismantlePopup(int count)
{
    const Layout ui = titledWindow(Layout(*this), {560, 680}, text("실타래 획득!", "Skeins!"),
                                   {.band = Kit::titleBandYellow, .closes = false});
    window = ui.root();
    ui.sprite("reward_stage", {0, 90});
    Object& popupBg = addRays(ui, {0, 80}, 320);
    popupBg.scale = {0.4f, 0.4f};
    world().tweens().scale(popupBg, {1, 1}, 0.5f, {.ease = Ease::BackOut, .real = true});
    ui.sprite("reward_podium", {0, -50});
    ui.sprite(heapPicture(Reward::customPoints(count), count < 100 ? 1 : 2, true), {0, 60});
    LabelLook large = Type::number;
    large.size = 56;
    ui.group("points", {0, -140}).label(countLabel, "x" + grouped(count), {}, large);
    ui.button(closeButton, Kit::buttonGreen, {0, pointButtonRow}, [this] { onSelectClose(); },
              {.size = {240, 104}, .caption = text("받기", "Get"), .name = "close", .main = true});
}

void CustomBoxGetPointPopupManager::initCustomGetPointPopup(int count, Callback<> completeClosePopup)
{
    closed = std::move(completeClosePopup);
    initCustomBoxDismantlePopup(count);
    const auto _completeShowVideo = [count, label = countLabel] {
        grantReward(Reward::customPoints(count));
        if (label) label->setText("x" + grouped(2 * count));
    };
    videoButton = offerVideo(Layout(*this, *window), {pointButtonsApart, pointButtonRow},
                             {.video = VIDEO_TYPE::custom_point,
                              .reportedAs = REWARDED_VIDEO_TYPE::custom_point_double,
                              .caption = text("2배 받기", "Get x2"),
                              .size = {240, 104},
                              .name = "double"},
                             {UserData::Instance(), _completeShowVideo})
                      .object();
}

void CustomBoxGetPointPopupManager::lateFrame()
{
    closeButton->object().position.x = videoButton->isActive() ? -pointButtonsApart : 0;
}

}
