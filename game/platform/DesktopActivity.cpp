/*
 * Plays the phone's part inside the game's own process. `call` compares the method's name with
 * those it can serve, then acts, answers or returns quietly; other names are noted in the log.
 * Answers go to Setup::invoke, either directly by `tell` or by `tellLater` once the game's call
 * has returned. startGame remembers the day in toldDay, and `frame` uses it to repeat the daily
 * messages when the date changes.
 */
#include "game/platform/DesktopActivity.h"

#include "engine/device.h"
#include "game/core/GameData.h"
#include "game/kit/popups/MessagePopupManager.h"
#include "game/kit/templates.h"
#include "game/localisation/device_locale.h"
#include "game/localisation/text.h"
#include "game/platform/AppVersionManager.h"
#include "game/platform/Setup.h"
#include "game/platform/message_texts.h"
#include "game/platform/settings.h"
#include "game/platform/test_advert.h"
#include "game/platform/version.h"

#include <charconv>

namespace {
// Gives an empty text both for an index past the end and for an argument that holds an int or a
// bool, as get_if yields null for another type.
std::string textAt(const std::vector<NativeArgument>& arguments, std::size_t index)
{
    const std::string* text =
        index < arguments.size() ? std::get_if<std::string>(&arguments[index]) : nullptr;
    return text ? *text : "";
}

// Parses decimal text: "3" gives 3. A missing argument, an int in the variant or a text such as
// "abc" leaves -1, since from_chars doesn't touch the value when it fails.
int numberAt(const std::vector<NativeArgument>& arguments, std::size_t index)
{
    const std::string text = textAt(arguments, index);
    int value = -1;
    std::from_chars(text.data(), text.data() + text.size(), value);
    return value;
}

const char* truthText(bool value) { return value ? "true" : "false"; }
}

int DesktopActivity::installedVersion() const { return versionCode; }

void DesktopActivity::call(std::string_view method, const std::vector<NativeArgument>& arguments)
{
    if (method == "InitGameScene") return startGame();
    if (method == "AndroidMessageBoxWithText") return showMessage(textAt(arguments, 0));
    if (method == "AndroidMessageBox")
        return showMessage(messageText(static_cast<MESSAGE_TYPE>(numberAt(arguments, 0))));
    if (method == "AndroidMessageBoxWithLanguage")
        return showMessage(messageText(static_cast<TRANSLATE_MESSAGE_TYPE>(numberAt(arguments, 1))));
    if (method == "AndroidGetIsLoadedVideoAd")
        return tellLater("SetIsLoadedVideo", truthText(isTestVideoLoaded()));
    if (method == "AndroidShowVideoAd")
        return showTestVideo(
            {this, [this](bool isWatched) { tell("CompleteRewardVideo", truthText(isWatched)); }});
    if (method == "AndroidShowInterstitial") {
        // With no advert loaded, nothing is shown and closeInterstitial isn't told either.
        if (isTestVideoLoaded()) showTestInterstitial({this, [this] { tell("closeInterstitial"); }});
        return;
    }
    if (method == "AndroidReview") return askForReview();
    if (method == "AndroidMoveReviewPage") return openStore(textAt(arguments, 0));
    if (method == "AndroidSetActiveFirebaseAnalytics") return; // it collects nothing of its own
    logOnce("This machine can't do what a phone can: " + std::string(method));
}

// What a phone tells the game once its scene is there.
void DesktopActivity::startGame()
{
    // Ends the state of 0, in which `frame` does nothing.
    toldDay = GameData::Instance()->getNowDay();
    tellLater("_isGooglePlayGamesPC", "true");
    tellLater("SetDeviceID", secretSetting("device_id", "0123456789abcdef", 32));
    tellLater("DeviceLanguages", deviceLocale());
    tellLater("SetDifferentTime", "false");
}

// A desktop's game may stay open over night. The new day begins in the lobby, never within a run.
void DesktopActivity::frame()
{
    constexpr int framesBetween = 60;
    // 0 means that startGame hasn't run yet. The date is looked at in one frame out of 60, which
    // is about once a second at 60 frames a second.
    if (toldDay == 0 || world().time.frame % framesBetween != 0) return;
    const GameData& hub = *GameData::Instance();
    if (hub.UIScene != UI_SCENE::UI_START || hub.getNowDay() == toldDay) return;
    // Moved on before telling, so that the next look finds the same day and stays quiet.
    toldDay = hub.getNowDay();
    tell("DeviceLanguages", deviceLocale());
    tell("SetDifferentTime", "false");
}

void DesktopActivity::askForReview()
{
    if (!setting("store_address").empty()) return openStore(std::string(ownPackage));
    showMessage(text("고마워요!\n이 기기에는 별점을 남길 스토어가 없어요.",
                     "Thank you!\nThis machine has no store to rate in."));
}

// The store's address is a setting such as "https://store.example/details?id=".
void DesktopActivity::openStore(const std::string& packageName)
{
    constexpr std::string_view known[] = {ownPackage, "com.quillonstudio.Tollendo"};
    const std::string store = setting("store_address");
    // Unlisted packages and an unset address are passed over in silence; another game's page needs
    // its package in the list above.
    if (!store.empty() && std::ranges::find(known, packageName) != std::end(known))
        openPage(store + packageName);
}

void DesktopActivity::tell(const std::string& callback, const std::string& text)
{
    // Looked up for each message; when the world holds no Setup, the message is dropped.
    if (Setup* game = world().find<Setup>()) game->invoke(callback, text);
}

void DesktopActivity::tellLater(const std::string& callback, const std::string& text)
{
    // The callback's name and the text are captured as copies, because the caller's strings may be
    // gone when the timer fires.
    afterReal(0, {this, [this, callback, text] { tell(callback, text); }});
}

// The start scene can't do without its answer: it asks again once the message was read.
void DesktopActivity::showMessage(const std::string& text)
{
    if (text.empty()) return;
    const GameData& hub = *GameData::Instance();
    // UIMgr can be null, and then the popup hangs on the world's own screen.
    instantiate<MessagePopupManager>("UI/messagePopupPrefab", hub.UIMgr ? *hub.UIMgr : world().screen())
        .initMessagePopup(MESSAGE_POPUP_TYPE::ok, text,
                          {this, [this](MESSAGE_BUTTON_TYPE) {
                               if (AppVersionManager* gate = world().find<AppVersionManager>())
                                   gate->ReceiveDate();
                           }});
}
