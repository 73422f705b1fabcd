/*
 * Plays the phone's side of the game's native calls within this process. A call arrives as a
 * method name with loosely typed arguments, is compared with one name after another, and its
 * answer goes back by name through Setup::invoke, in many cases deferred by tellLater. startGame
 * sends the opening messages and begins the first day; from then on frame watches for another day,
 * which it compares with toldDay. Purchases, pages and messages are passed on to the other methods
 * of the class.
 */
#include "game/platform/desktop/DesktopActivity.h"

#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/localisation/device_locale.h"
#include "game/platform/Setup.h"
#include "game/platform/desktop/message_texts.h"
#include "game/platform/desktop/sheets.h"
#include "game/platform/json/JsonFields.h"
#include "game/platform/settings.h"
#include "game/platform/test_advert.h"
#include "game/platform/version.h"

#include <algorithm>

namespace {
// An absent argument gives an empty text, as does one that is neither a number nor a string. So
// call can read two arguments for every method without knowing how many were sent.
std::string textAt(const std::vector<NativeArgument>& arguments, std::size_t index)
{
    if (index >= arguments.size()) return {};
    if (const int* value = std::get_if<int>(&arguments[index])) return std::to_string(*value);
    const std::string* text = std::get_if<std::string>(&arguments[index]);
    return text ? *text : "";
}

// A text that decimalNumber can't read becomes the id -1, so whoever takes the id must cope with
// one outside its enumeration.
template <class Id> Id idOf(const std::string& text) { return Id{decimalNumber(text).value_or(-1)}; }

const char* truthText(bool value) { return value ? "true" : "false"; }

// Nobody sells banners to this machine, and it collects nothing of its own.
constexpr std::string_view nothingToDo[] = {"AndroidShowBanner",       "AndroidHideBanner",
                                            "AndroidReleaseBanner",    "AndroidSetAutoRefresh",
                                            "AndroidForceRefresh",     "AndroidSetActiveFirebaseAnalytics",
                                            "AndroidUpdateProvidedPet"};
}

int DesktopActivity::installedVersion() const { return versionCode; }

// playAdvert and leaveGame return whether the method was theirs, so a name reaches the log only
// after both have declined it and the list of ignored names lacks it too.
void DesktopActivity::call(std::string_view method, const std::vector<NativeArgument>& arguments)
{
    const std::string first = textAt(arguments, 0), second = textAt(arguments, 1);
    if (method == "InitGameScene") return startGame();
    if (method == "AndroidMessageBoxWithText") return showMessage(first);
    if (method == "AndroidMessageBox") return showMessage(messageText(idOf<MESSAGE_TYPE>(first)));
    // Here the message's id is the second argument, while AndroidMessageBox has it in the first.
    if (method == "AndroidMessageBoxWithLanguage")
        return showMessage(messageText(idOf<TRANSLATE_MESSAGE_TYPE>(second)));
    if (method == "AndroidBuyItem") return buy(idOf<INAPP_ID>(first));
    if (method == "AndroidRestoreItem") return restore(idOf<INAPP_ID>(first));
    if (method == "AndroidRestore") return restoreAll();
    if (method == "AndroidShowOfferwall")
        return static_cast<void>(instantiate<TestOfferwall>("phone/offerwall"));
    // The points are read now, but told once the game's call has returned.
    if (method == "AndroidNstationGetPoint")
        return tellLater("updateOfferwallPoint", std::to_string(TestOfferwall::points()));
    if (playAdvert(method) || leaveGame(method, first, second)) return;
    if (std::ranges::find(nothingToDo, method) == std::end(nothingToDo))
        logOnce("This machine can't do what a phone can: " + std::string(method));
}

// Every network of videos has the same test advert.
bool DesktopActivity::playAdvert(std::string_view method)
{
    using Pairing = std::pair<std::string_view, const char*>;
    constexpr Pairing questions[] = {{"AndroidGetIsLoadedVideoAd", "SetIsLoadedVideo"},
                                     {"AndroidGetIsLoadedReviveVideoAd", "SetIsLoadedReviveVideo"},
                                     {"AndroidIsLoadAdColony", "IsLoadAdColony"}};
    constexpr Pairing videos[] = {{"AndroidShowVideoAd", "CompleteRewardVideo"},
                                  {"AndroidShowAdColony", "CompleteAdColony"}};
    // Whether a video is loaded is read at the moment of the question, not when the answer
    // arrives.
    if (const auto question = std::ranges::find(questions, method, &Pairing::first);
        question != std::end(questions)) {
        tellLater(question->second, truthText(isTestVideoLoaded()));
        return true;
    }
    if (const auto video = std::ranges::find(videos, method, &Pairing::first); video != std::end(videos)) {
        // The answer's name is copied out of the table, which is local and gone once this function
        // returns; the literal that it points to stays.
        showTestVideo(
            {this, [this, answer = video->second](bool isWatched) { tell(answer, truthText(isWatched)); }});
        return true;
    }
    // Without a loaded advert the call still counts as handled, so it isn't logged as something
    // this machine can't do.
    if (method != "AndroidShowInterstitial") return false;
    if (isTestVideoLoaded()) showTestInterstitial({this, [this] { tell("closeInterstitial"); }});
    return true;
}

// What a phone tells the game once its scene is there.
void DesktopActivity::startGame()
{
    tellLater("_isGooglePlayGamesPC", "true");
    tellLater("SetDeviceID", deviceIdentifier());
    startDay();
    // Both ways lead to the start-up popups: the agreement's popup calls
    // _completeCloseAgreementPopup when it closes, and without one it is called directly.
    tellLater(Setup::isConsentDue() ? "_showAgreementPopup" : "_completeCloseAgreementPopup");
    resumeOrders();
}

// Setting toldDay also switches on the check in frame, which rests as long as it is 0.
void DesktopActivity::startDay()
{
    toldDay = hub().getNowDay();
    tellLater("DeviceLanguages", deviceLocale());
    tellLater("SetDifferentTime", "false");
    if (!setting("store_address").empty()) tellLater("setIsInstallGorvale", "false"); // it is advertised then
}

// A desktop's game may stay open over night. The new day begins in the lobby or a shop, never within a run or
// on its result.
void DesktopActivity::frame()
{
    // One look in 60 frames is enough for a change of day: frame 120 looks, frame 121 doesn't.
    constexpr int framesBetween = 60;
    constexpr UI_SCENE ofRuns[] = {UI_SCENE::UI_GAMEING, UI_SCENE::UI_OVER, UI_SCENE::UI_OVER_REALTIME};
    if (toldDay == 0 || world().time.frame % framesBetween != 0) return;
    // A day that begins during a run isn't lost. toldDay stays behind, so the comparison succeeds
    // at the first look after the run's scenes are left.
    if (std::ranges::count(ofRuns, hub().UIScene) > 0 || hub().getNowDay() == toldDay) return;
    startDay();
    // While consent is due, the closing of its popup asks for the start-up popups.
    if (!Setup::isConsentDue()) tellLater("_completeCloseAgreementPopup");
}

// Setup is looked up for each message, and one that finds none in the world is dropped.
void DesktopActivity::tell(const std::string& callback, const std::string& text)
{
    if (Setup* game = world().find<Setup>()) game->invoke(callback, text);
}

// Both texts are captured by copy, because the caller's strings may be gone when the message is
// delivered.
void DesktopActivity::tellLater(const std::string& callback, const std::string& text)
{
    afterReal(0, {this, [this, callback, text] { tell(callback, text); }});
}
