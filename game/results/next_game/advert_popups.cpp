#include "game/results/next_game/advert_popups.h"

#include "engine/world.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/unlocks/celebration.h"

namespace {
std::string waitingText() { return text("광고 요청 중", "Please wait"); }
}

void VideoRewardPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {590, 760}, text("고마워요!", "Thank You!"),
                                       {.band = Kit::titleBandYellow, .closes = false});
    layoutTheatre(window, {0, 120}).sprite("ui_next_gem", {0, 75});
    window.label(text("젬 20개", "20 Gems"), {0, -145}, nameOfPrize);
    okButton(window, {0, -275}, [this] { onSelectClose(); });
}

void WaitPopupManager::layout(Layout& ui)
{
    ui.shade();
    clipSprite(ui, "wait_ads", {0, 70});
    ui.label(waitText, waitingText(), {0, -70}, Type::title);
}

void WaitPopupManager::showWaitPopup(Callback<> showPopupAd, Callback<> completeWaitPopup)
{
    object().setActive(true);
    _isActiveWaitPopup = true;
    _showPopupAd = std::move(showPopupAd);
    _completeWaitPopup = std::move(completeWaitPopup);
    _nowTime = _textAniTime = 0;
    _textAniIndex = 0;
}

void WaitPopupManager::completeShowWaitPopup()
{
    _isActiveWaitPopup = false;
    object().setActive(false);
    _completeWaitPopup.answer();
}

void WaitPopupManager::frame()
{
    if (!_isActiveWaitPopup) return;
    if (_nowTime >= 1.2f) return completeShowWaitPopup();
    if (_nowTime >= 0.8f) _showPopupAd.answer();
    if (_textAniTime >= 0.1f) {
        constexpr const char* dots[] = {"", ".", "..", "...", "..."};
        _textAniIndex = (_textAniIndex + 1) % std::size(dots);
        waitText->setText(waitingText() + dots[_textAniIndex]);
        _textAniTime = 0;
    }
    _nowTime += world().time.delta;
    _textAniTime += world().time.delta;
}
