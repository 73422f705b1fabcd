/*
 * Receives what the phone tells the game, a callback's name with one text. Setup::invoke finds the
 * name in the table `rows` and runs its function, or handles one of three further names itself;
 * names found nowhere are noted in the log. After that passOn gives the text to the listeners that
 * hearPhone has added under the same name. The functions in `told` turn the texts into changes of
 * the game's data, answers to waiting callbacks, popups and calls to the purchase desk.
 */
#include "game/platform/Setup.h"

#include "game/core/GameData.h"
#include "game/kit/menus.h"
#include "game/kit/popups/ConnectPopupManager.h"
#include "game/kit/templates.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/RequestServer.h"
#include "game/platform/json/JsonFields.h"
#include "game/platform/partners/OfferwallPopupManager.h"
#include "game/platform/purchases/PurchaseDesk.h"
#include "game/platform/services/GPGSGameSave.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

#include <strings.h>

namespace told {

struct Listeners : Singleton<Listeners>
{
    // The transparent std::less<> lets passOn search with a string_view without building a string
    // first.
    std::map<std::string, ServerEvent<std::string>, std::less<>> byName;
};

void passOn(std::string_view name, const std::string& text)
{
    // Searched with find, so a name without listeners adds no entry and simply ends here.
    const auto& listeners = Listeners::Instance()->byName;
    if (const auto heard = listeners.find(name); heard != listeners.end()) heard->second.raise(text);
}

// Ignores case, so "True" and "TRUE" both give true. Other texts, such as "1" or an empty one,
// give nullopt, which lets callers tell an unreadable answer from a false one.
std::optional<bool> truth(const std::string& text)
{
    if (strcasecmp(text.c_str(), "true") == 0) return true;
    if (strcasecmp(text.c_str(), "false") == 0) return false;
    return std::nullopt;
}

// The keyboard plays only where there is one.
void _isGooglePlayGamesPC(const std::string& Active)
{
    // Compared exactly, unlike in `truth`: every other text, "True" included, gives false.
    hub().isGooglePlayPC = Active == "true";
    refreshMenus();
}

void SetDeviceID(const std::string& deviceID) { UserData::Instance()->uuid = deviceID; }
void SetCountryCode(const std::string& countryCode) { UserData::Instance()->countryCode = countryCode; }

// The clock may have been changed. Then today's missions stay as they are, so that nobody gets new ones by
// turning it.
void SetDifferentTime(const std::string& isChanged)
{
    UserData& user = *UserData::Instance();
    const std::optional<bool> isTurned = truth(isChanged);
    const int today = hub().getNowDay();
    // An empty list is filled whatever the text says. Otherwise an unreadable text changes
    // nothing, and false brings new missions only if the reward was taken and the stored date is
    // older: 99 on day 100 does, 100 doesn't.
    if (user.dailyMissionDataList.empty())
        hub().initDailyMission(today);
    else if (!isTurned)
        return;
    else if (*isTurned) {
        // With today's number stored, a later false on the same day fails the date test below and
        // can't bring new missions either.
        user.missionDailyCompleteDate = today;
        user.store(SAVE_DATA::MISSION_DAILY_COMPLETE_DATE, true);
    } else if (user.missionDailyCompleteDate < today && user.isGetDailyMissionReward)
        hub().initDailyMission(today);
    hub().isActiveMission = true;
    user.checkIsCompleteMission();
}

void showExitPopup(const std::string&) { changeScreen(UI_SCENE::UI_EXIT); }

void StopSound(const std::string&)
{
    if (hub().Music) stopBGM();
}

void ResumeSound(const std::string&)
{
    // Asks for the same flag as StopSound, so nothing starts here while Music is off.
    if (hub().Music) playBGM();
}

void SetIsLoadedVideo(const std::string& isLoaded)
{
    const std::optional<bool> answer = truth(isLoaded);
    if (!answer) return;
    // The list is emptied before anyone is answered, so whoever asks again at once joins a new
    // list and not the one being walked.
    for (const auto& waiting : std::exchange(hub().completeLoadVideo, {})) waiting.answer(*answer);
}

void CompleteRewardVideo(const std::string& isComplete)
{
    if (const std::optional<bool> answer = truth(isComplete)) UserData::Instance()->completeVideoAds(*answer);
}

// The next advert comes after one more run, and not at once.
void reloadInterstitial(const std::string&)
{
    // With an adsMaxCount of 5 the count becomes 4, one short of it.
    hub().nGameCount = hub().adsMaxCount - 1;
    hub().startTime += 15;
}

// A present of the phone's maker; it is always the same pet.
void UnlockPet(const std::string&)
{
    UserData& user = *UserData::Instance();
    // Keeps a repeated message from overwriting the entry of a pet that the player already has.
    if (hub().getIsUnlockPet(PET_ID::PET_RAIKY)) return;
    user.petDictionary[PET_ID::PET_RAIKY] = "1/0";
    user.store(SAVE_DATA::USER_PET, true);
}

void SetIsLoadedReviveVideo(const std::string& isLoaded)
{
    // An unreadable text equals neither true nor false, so it passes both lines. True counts only
    // while Failed is set; false goes to those who listen for hideReviveVideo.
    if (truth(isLoaded) == true && hub().Failed) hub().showContinuePopup();
    if (truth(isLoaded) == false) passOn("hideReviveVideo", {});
}

// The template argument names the field to answer, which makes a plain function for each of the
// two rows.
template <Callback<bool> AndroidPluginManager::*asker> void answerAdColony(const std::string& text)
{
    if (const std::optional<bool> answer = truth(text))
        (AndroidPluginManager::GetInstance()->*asker).answer(*answer);
}

// The figure of the maker's train game crosses the title on three days, unless the player has that game.
void setIsInstallGorvale(const std::string& isInstall)
{
    constexpr int mostShowings = 3;
    const std::optional<bool> isInstalled = truth(isInstall);
    if (!user().iconDictionary.get(ICON_ID::IS_SHOW_EXIT_PROMOTION) || !isInstalled) return;
    // Stored before the tests for a showing, so the answer is kept even on a day when nothing is
    // shown.
    hub().isInstallGorvale = *isInstalled;
    const int today = hub().getNowWeeklyMissionDay();
    // The day is stored with each showing, so a second message on the same day ends here.
    if (*isInstalled || user().getIntegerCount(INTEGER_ID::GORVALE_UPDATE_DATE) == today) return;
    // Counts 0, 1 and 2 let the figure appear; at 3 it stays away for good.
    if (user().getIntegerCount(INTEGER_ID::GORVALE_PROMOTION) >= mostShowings) return;
    user().setIntegerCount(INTEGER_ID::GORVALE_UPDATE_DATE, today, false);
    user().addIntegerCount(INTEGER_ID::GORVALE_PROMOTION, 1, true);
    openTemplate("UI/crossPromotionPrefab");
}

void updateOfferwallPoint(const std::string& point)
{
    const std::optional<int> total = decimalNumber(point);
    // The points may arrive when no offerwall popup is open; then they are dropped, as is a text
    // that isn't a number.
    if (total && OfferwallPopupManager::Instance)
        OfferwallPopupManager::Instance->UpdateOfferwallPoint(*total);
}

void offerwallError(const std::string& msg)
{
    if (OfferwallPopupManager::Instance) OfferwallPopupManager::Instance->OfferwallErrorMessage(msg);
}

void loadCompleteData(const std::string& data)
{
    hideConnectPopup();
    GPGSGameSave::getInstance()->restoreFrom(data);
}

// Turns a member function of the PurchaseDesk into a plain one at compile time, as Row::act can't
// hold a member pointer.
template <void (PurchaseDesk::*operation)(const std::string&)> void toPurchaseDesk(const std::string& text)
{
    (PurchaseDesk::Instance()->*operation)(text);
}

struct Row
{
    std::string_view name;
    void (*act)(const std::string& text) = nullptr; // unset: only for those who hear it by hearPhone
};

// Names must be unique, since the search stops at the first match. Two names may share a function,
// as buying and restoring an item do. A lambda here can't capture anything, because it has to
// become a function pointer.
constexpr Row rows[] = {
    {"_isGooglePlayGamesPC", _isGooglePlayGamesPC},
    {"SetDeviceID", SetDeviceID},
    {"SetCountryCode", SetCountryCode},
    {"SetDifferentTime", SetDifferentTime},
    {"setIsInstallGorvale", setIsInstallGorvale},
    {"ReturnURL", [](const std::string& url) { AndroidPluginManager::GetInstance()->eventUrl = url; }},
    {"networkConnect",
     [](const std::string& isConnect) {
         AndroidPluginManager::GetInstance()->isConnectedNetwork &= isConnect != "false";
     }},
    {"showExitPopup", showExitPopup},
    {"StopSound", StopSound},
    {"ResumeSound", ResumeSound},
    {"UnlockPet", UnlockPet},

    {"SetIsLoadedVideo", SetIsLoadedVideo},
    {"SetIsLoadedReviveVideo", SetIsLoadedReviveVideo},
    {"CompleteRewardVideo", CompleteRewardVideo},
    {"IsLoadAdColony", answerAdColony<&AndroidPluginManager::completeLoadAdColony>},
    {"CompleteAdColony", answerAdColony<&AndroidPluginManager::completeAdColony>},
    {"reloadInterstitial", reloadInterstitial},
    {"updateBannerAdRefreshTime", [](const std::string&) { hub().updateBannerRefreshTime(); }},
    {"updateOfferwallPoint", updateOfferwallPoint},
    {"offerwallError", offerwallError},

    {"showCompleteSaveData", [](const std::string&) { hideConnectPopup(); }},
    {"hideConnectPanel", [](const std::string&) { hideConnectPopup(); }},
    {"loadCompleteData", loadCompleteData},

    {"completePurchaseItem", toPurchaseDesk<&PurchaseDesk::completePurchaseItem>},
    {"completeRestorePurchaseItem", toPurchaseDesk<&PurchaseDesk::completePurchaseItem>},
    {"resumePurchaseItem", toPurchaseDesk<&PurchaseDesk::resumePurchaseItem>},
    {"showRestoreMessagePopup", toPurchaseDesk<&PurchaseDesk::showRestoreMessagePopup>},
    {"completeBuyCoin", toPurchaseDesk<&PurchaseDesk::completeBuyCoin>},
    {"failedPurchaseItem", [](const std::string&) { PurchaseDesk::Instance()->failedPurchaseItem(); }},

    {"pvpReceiveData"},
    {"pvpReceivePlayerName"},
    {"pvpDisconnectPlayer"},
};

// What older and newer phones also tell.
constexpr std::string_view ignored[] = {"closeInterstitial", "GameCenterLogin",      "onResetchievements",
                                        "SetValuePotion",    "UpdateValuePotionGem", "UpdateTapjoyCoin",
                                        "SetTapjoy",         "ChangeTime",           "isRemoveAdMop",
                                        "isInAppRemoveAds",  "provideGppReward",     "completeRestoreItem",
                                        "completeBuyGem"};
}

// Whatever takes the analytics events on this machine is always fit to do so.
void Setup::started()
{
    hub().isActiveFirebaseAnalytics = true;
    AndroidPluginManager::GetInstance()->AndroidPluginSetActiveFirebaseAnalytics();
}

void Setup::invoke(std::string_view callback, const std::string& text)
{
    const auto row = std::ranges::find(told::rows, callback, &told::Row::name);
    if (row != std::end(told::rows)) {
        // A row without a function does nothing here, but it keeps its name from being logged as
        // unknown.
        if (row->act) row->act(text);
    } else if (callback == "DeviceLanguages")
        DeviceLanguages(text);
    else if (callback == "_showAgreementPopup")
        _showAgreementPopup();
    else if (callback == "_completeCloseAgreementPopup")
        _completeCloseAgreementPopup();
    else if (std::ranges::find(told::ignored, callback) == std::end(told::ignored))
        logOnce("The phone calls what the game doesn't know: " + std::string(callback));
    // Comes after the row's function, so listeners find the game's data already changed. It runs
    // for ignored and unknown names as well.
    told::passOn(callback, text);
}

void hearPhone(std::string_view callback, Callback<std::string> listener)
{
    // Creates the entry when the name is new, whether or not a row has it. The number from `add`
    // isn't given back, so a listener stays until its owner goes.
    told::Listeners::Instance()->byName[std::string(callback)].add(std::move(listener));
}
