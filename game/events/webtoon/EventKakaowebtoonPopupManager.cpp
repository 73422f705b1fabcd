/*
 * Runs the challenge window: one cell for each target, with a button that follows from the
 * target's saved flags, and the coupon request that comes before the first try at the coupon
 * target. Playing leaves the target's level in the hub, closes the popup and starts a borrowed
 * run. While a request is out the popup is busy; the answer ends that, stores the coupon and
 * starts the run.
 */
#include "game/events/webtoon/EventKakaowebtoonPopupManager.h"

#include "engine/device.h"
#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/ConnectPanel.h"
#include "game/platform/RequestServer.h"
#include "game/platform/json/JsonFields.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

namespace webtoon {
namespace {

enum EVENT_KAKAOWEBTOON_ERROR_ID { error_network = -5, error_date = -4, error_empty = -3, complete = 0 };

constexpr auto couponKey = EVENT_STRING_ID::EVENT_KAKAOWEBTOON_COUPON_TEXT;
std::string couponText() { return user().getEventStringData(couponKey); }

void _showTextPopup(const char* words)
{
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(words);
}

// Other codes fall through to the network words, and so does an answer of 0 that brings no coupon
// name.
const char* errorText(int error)
{
    if (error == error_date) return text("이벤트 기간이\n아닙니다.", "The event is\nnot on now.");
    if (error == error_empty) return text("쿠폰이 모두\n소진되었습니다.", "All coupons\nare gone.");
    return text("네트워크 연결을\n확인해주세요.", "Please check your\nnetwork connection.");
}

void onSelectCopyButton()
{
    _showTextPopup(text("코드를 복사했습니다.", "The code was copied."));
    setClipboard(couponText());
}

void onSelectMovePageKakaowebtoon()
{
    AndroidPluginManager::GetInstance()->AndroidPluginMoveReviewPage(setting("webtoon_package"));
}

}

void EventKakaowebtoonPopupManager::initEventKakaowebtoonPopup()
{
    const Layout window = titledWindow(Layout(*this), {650, 1040}, text("웹툰 챌린지", "Webtoon Challenge"),
                                       {.band = Kit::titleBandYellow});
    const Layout scene = window.group("scene", {0, 296});
    scene.sprite("webtoon_town", {});
    clipSprite(scene, "webtoon_phone", {-120, 0});
    clipSprite(scene, "webtoon_coupon", {120, 10}).object().rotation = 10;
    // updateCells() hangs its group on this panel, so the panel has to exist before the call.
    window.group(cellPanel, "cellPanel", {0, 60});
    updateCells();
    buttonRow(window, {0, -430}, 420,
              {{text("웹툰 보러 가기", "Read webtoons"),
                onSelectMovePageKakaowebtoon,
                Kit::buttonBlue,
                {},
                "page"}});

    // The request may take a while, but nothing can close this popup meanwhile.
    RequestServer::Instance()->OnHttpRequestKakaowebtoon.add(
        {this, [this](int, const std::string& answer) { HandleOnHttpRequestKakaowebtoon(answer); }});
}

void EventKakaowebtoonPopupManager::updateCells()
{
    const Layout ui = renewedGroup(Layout(*this, *cellPanel), cells, "cells");
    float y = 0;
    for (const Target& target : targets) {
        _updateCell(ui.group(target.name, {0, y}), target);
        // The cells sit at 0, -164 and -328; each is 152 high, which leaves a gap of 12.
        y -= 164;
    }
}

void EventKakaowebtoonPopupManager::_updateCell(const Layout& cell, const Target& target)
{
    const bool isDone = target.isDone.get();
    cell.sprite(isDone ? Kit::windowCellOn : Kit::windowCell, {}, {570, 152});
    fittedSprite(cell, target.picture(), {-210, 0}, {104, 104});
    cell.label(replaced(text("*계단 오르기", "Climb * stairs"), '*', grouped(target.stairs)), {-20, 26},
               within(Type::heading, {226, 46}));
    // The coupon target shows a general name until it is done, and from then on the code itself.
    const std::string prize = target.reward ? rewardText(*target.reward)
                              : isDone      ? couponText()
                                            : text("웹툰 캐시 쿠폰", "Webtoon coupon");
    cell.label(prize, {-20, -26}, within(Type::words, {226, 44}));

    // The handlers below keep a reference to `target` after this method returns. That holds
    // because the targets are constants with static lifetime; a local copy would dangle.
    const auto button = [&](const RowButton& look) { buttonRow(cell, {188, 0}, 156, {look}); };
    // The coupon case is tested before `isTaken`, so its cell keeps the copy button however often
    // the code is copied.
    if (!isDone)
        button({text("도전", "Play"),
                [this, &target] { onSelectPlayButton(target); },
                Kit::buttonGreen,
                {},
                "play"});
    else if (!target.reward)
        button({text("복사", "Copy"), onSelectCopyButton, Kit::buttonBlue, {}, "copy"});
    else if (!target.isTaken.get())
        button({text("받기", "Get"),
                [this, &target] { onSelectRewardButton(target); },
                Kit::buttonRed,
                {},
                "reward"});
    else
        cell.label(text("완료", "Done"), {188, 0}, Type::heading);
}

void EventKakaowebtoonPopupManager::onSelectPlayButton(const Target& target)
{
    // Only the coupon target needs the server, so the others start without a connection.
    if (target.reward) return _playEventKakaowebtoon(target);
    if (!AndroidPluginManager::GetInstance()->isNetworkReachable())
        return _showTextPopup(errorText(error_network));
    // One that couldn't be kept isn't taken.
    if (!couponText().empty() || !SaveData::Instance()->isOpen()) return _playEventKakaowebtoon(target);
    // Set before the request goes out, because the handler drops an answer that finds the popup
    // not busy.
    setBusy(true);
    showConnectPanel();
    RequestServer::Instance()->requestCouponKakaowebtoon("kakaowebtoonevent");
}

void EventKakaowebtoonPopupManager::HandleOnHttpRequestKakaowebtoon(const std::string& answer)
{
    if (!isBusy()) return;
    setBusy(false);
    hideConnectPanel();
    const JsonFields fields(answer);
    // An answer without a usable `error` counts as a network error, not as 0, which would mean
    // success.
    const int error = fields.integer("error").value_or(error_network);
    const std::string coupon = fields.text("couponname");
    if (error != complete || coupon.empty()) return _showTextPopup(errorText(error));
    user().setEventStringData(couponKey, coupon);
    SaveData::Instance()->updateBothCopies(); // the server gives none twice
    // The first row is the one target without a reward, and only such a target gets as far as the
    // request.
    _playEventKakaowebtoon(targets[0]);
}

void EventKakaowebtoonPopupManager::_playEventKakaowebtoon(const Target& target)
{
    // Keeps a second tap from changing the level of a run that is already starting.
    if (isRunStarting()) return;
    // The result screen finds its target by this level, so it is set before the run starts.
    hub().kakaowebtoonLevelID = target.level;
    onSelectClose();
    startBorrowedRun(targetRun);
}

void EventKakaowebtoonPopupManager::onSelectRewardButton(const Target& target)
{
    // The reward can be read without a test because only cells whose target has one get this
    // button. The condition is worked out again at the tap, and claiming sets `isTaken`.
    claim(target.isDone.get() && !target.isTaken.get(), [&target] { target.isTaken.set(true); },
          {*target.reward});
    updateCells();
}

}
