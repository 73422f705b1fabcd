#include "game/screens/share/SharePopupManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/platform/share.h"
#include "game/visuals/sounds.h"

void SharePopupManager::initSharePopup(Image texture, Callback<> showResult)
{
    _texture = std::move(texture);
    _showResult = std::move(showResult);
    const Layout window = titledWindow(Layout(*this), {640, 850}, text("기록 자랑하기", "Show It Off"),
                                       {.band = Kit::titleBandYellow, .closes = false});
    const Layout photo = window.group("photo", {0, 70});
    photo.sprite(Kit::windowCell, {0, -4}, {570, 580});
    photoSprite(photo, _texture, {}, {540, 540});
    buttonRow(
        window, {0, -315}, 560,
        {{.caption = text("닫기", "Close"), .clicked = [this] { onClose(); }, .name = "close", .main = true},
         {.caption = text("공유하기", "Share"),
          .clicked = [this] { onShareButton(); },
          .picture = Kit::buttonBlue,
          .icon = Kit::share,
          .name = "sharePicture"}});

    const Layout badge = window.group(shareNewRecord, "newRecord", {218, -130});
    badge.sprite("share_newrecord", {});
    badge.label(text("신기록!", "NEW\nRECORD"), {0, 14}, within(Type::onPicture, {104, 76}));
    shareNewRecord->rotation = -12;
    shareNewRecord->setActive(false);
    after(0.35f, {this, [this] { _runNewRecordAnimation(); }});
}

// It is stamped onto the picture.
void SharePopupManager::_runNewRecordAnimation()
{
    shareNewRecord->setActive(true);
    shareNewRecord->scale = {2.5f, 2.5f};
    world().tweens().scale(*shareNewRecord, {1, 1}, 0.2f, {.ease = Ease::In},
                           {this, [] { playSound("sound_share_stamp"); }});
}

void SharePopupManager::onShareButton()
{
    if (object().isDying() || isBusy()) return;
    setBusy(true);
    sharePicture(_texture, ownStoreLink());
    run(&SharePopupManager::closeWhenRead);
}

// The result begins with shows that nobody would see behind the message.
Routine SharePopupManager::closeWhenRead()
{
    while (isCovered()) co_await nextFrame();
    onClose();
}

void SharePopupManager::onClose()
{
    object().destroy();
    _showResult.answer();
}
