/*
 * Turns the game's typed requests into calls by name. Most methods pack their arguments into a
 * list of NativeArgument and send it through the private `call` to the NativeActivity; the version
 * and the network state are asked for directly. The method's name and the text it sends aren't
 * tied to each other, and only the text counts at the receiving end. Answers arrive in
 * Setup::invoke under names of their own, and some of them are written into, or answered through,
 * the public fields at the end of the class.
 */
#pragma once
#include "game/core/ids/languages.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/rewards.h"
#include "game/platform/NativeActivity.h"

// What the game asks of the phone. Nothing comes back from a call but the version; answers arrive at Setup.
class AndroidPluginManager : public Component
{
public:
    static AndroidPluginManager* GetInstance();
    void created() override;

    // Asked of the activity directly, since `call` returns nothing. AppVersionManager turns the
    // number into text to compare it with the server's.
    int GetVersionCode() const { return _activity->installedVersion(); }
    // Asks at this moment; isConnectedNetwork below is something else, a flag that Setup's
    // networkConnect row writes.
    bool isNetworkReachable() const { return _activity->isNetworkReachable(); }
    // DesktopActivity takes this as its sign to tell the device's id, the language and the state
    // of the clock.
    void InitGameScene() { call("InitGameScene"); } // the game scene is loaded

    // --- adverts
    void AndroidGetIsLoadedVideoAd() { call("AndroidGetIsLoadedVideoAd"); } // answered by SetIsLoadedVideo
    // Setup hands a true or false on to UserData::completeVideoAds and drops any other text, so in
    // that case nobody is told.
    void AndroidShowVideoAd() { call("AndroidShowVideoAd"); }               // by CompleteRewardVideo
    // The second network answers whoever has asked it, once.
    void AndroidIsLoadAdColony(Callback<bool> isLoaded = {});
    // Setup answers through completeAdColony when it hears CompleteAdColony; completeLoadAdColony
    // and IsLoadAdColony go together in the same way.
    void AndroidShowAdColony(Callback<bool> isWatched = {});
    // The text sent has no "Plugin" in it. DesktopActivity compares the whole text, so another
    // spelling would end as a note in its log.
    void AndroidPluginShowInterstitial() { call("AndroidShowInterstitial"); }
    void AndroidPluginShowBanner() { call("AndroidShowBanner"); }
    void AndroidPluginHideBanner() { call("AndroidHideBanner"); }
    void AndroidPluginForceRefresh() { call("AndroidForceRefresh"); }
    // Goes out as a bool within the variant, not as text, so the receiver has to read it as a
    // bool.
    void AndroidPluginSetAutoRefresh(bool isEnabled) { call("AndroidSetAutoRefresh", {isEnabled}); }
    void AndroidReleaseBanner() { call("AndroidReleaseBanner"); }

    // --- offerwalls
    void AndroidShowNstationOfferwall(const std::string& userid) { call("AndroidShowOfferwall", {userid}); }
    void AndroidNstationGetPoint(const std::string& userid) { call("AndroidNstationGetPoint", {userid}); }
    void AndroidPluginShowTapjoyOfferwall() { call("AndroidShowTapjoyOfferwall"); }
    void AndroidPluginShowValuePotionOfferwall() { call("AndroidOpenValuepotionOfferwall"); }

    // --- message boxes: the texts that belong to the numbers are the phone's
    void AndroidMessageBox(MESSAGE_TYPE messageType);
    // An empty text opens no box on a desktop, where showMessage returns early.
    void AndroidMessageBoxWithText(const std::string& text) { call("AndroidMessageBoxWithText", {text}); }
    // DesktopActivity reads the message's number at index 1, after the language, and expects it as
    // decimal text: an int in that place would count as -1.
    void AndroidMessageBoxWithLanguage(LANGUAGE_TYPE languageType, TRANSLATE_MESSAGE_TYPE messageType);

    // --- purchases: shops use purchases/purchases.h
    void AndroidPluginBuyItem(INAPP_ID itemID);
    void AndroidPluginRestoreItem(INAPP_ID inappID);
    void AndroidPluginRestore();

    // --- the games services; the phone isn't asked
    void AndroidPluginShowAchievements();
    void AndroidPluginShowLeaderboard();
    void AndroidPluginSetLeaderboard(int score, MODE_ID modeID);
    void AndroidPluginSetLeaderboard(int score); // of the selected mode
    void AndroidPluginSetAchievement(const std::string& achID);

    // --- other people and pages
    void AndroidPluginShare(const std::string& strMessage, int nCharacter)
    {
        // Text and number keep their own types in the list. They carry no names, so the receiver
        // knows them by their place alone and the order must stay.
        call("AndroidShare", {strMessage, nCharacter});
    }
    void AndroidShareImage(const std::string& destination, const std::string& message)
    {
        call("AndroidShareImage", {destination, message});
    }
    void AndroidInviteUser();
    // One text is sent although the caller gives none; leaving out the braces would send an empty
    // list instead.
    void AndroidSendEmail() { call("AndroidSendEmail", {std::string()}); }
    void AndroidShowCafeHome() { call("AndroidShowCafeHome"); }
    void AndroidPluginReview() { call("AndroidReview"); }
    // On a desktop this opens a page only for the packages that DesktopActivity::openStore lists,
    // and only when a store address is set.
    void AndroidPluginMoveReviewPage(const std::string& packageName)
    {
        call("AndroidMoveReviewPage", {packageName});
    }
    void AndroidPluginMoveWebPage(const std::string& webName) { call("AndroidMoveWebPage", {webName}); }
    void AndroidPluginEventPage() { call("AndroidEventPage"); }

    void AndroidUpdateProvidedPet() { call("AndroidUpdateProvidedPet", {std::string()}); }
    void AndroidPluginSetActiveFirebaseAnalytics() { call("AndroidSetActiveFirebaseAnalytics"); }

    // --- what phones also understand
    void AndroidNstationUsePoint(const std::string& userid) { call("AndroidNstationUsePoint", {userid}); }
    // Sends the same text as AndroidPluginShowBanner, so the phone can't tell the two apart.
    void AndroidShowBanner() { call("AndroidShowBanner"); }
    void AndroidGetIsLoadedReviveVideoAd() { call("AndroidGetIsLoadedReviveVideoAd"); }
    void AndroidCheckPermission() { call("AndroidCheckPermission"); }
    void AndroidQuickGame() { call("AndroidQuickGame"); }
    void AndroidShowAchievement() { call("AndroidShowAchievement"); }
    void AndroidShowLeaderboard() { call("AndroidShowLeaderboard"); }
    void AndroidShowCloseAd() { call("AndroidShowCloseAd"); }
    void AndroidRequestAdView() { call("AndroidRequestAdView"); }
    void AndroidSendAnalyticsEvent(const std::string& category, const std::string& action,
                                   const std::string& label)
    {
        call("AndroidSendAnalyticsEvent", {category, action, label});
    }
    void AndroidPluginInApp(const std::string& id) { call("AndroidInApp", {id}); }
    // Sent without the "Android" that nearly all the other texts begin with.
    void AndroidRestorePurchase() { call("RestorePurchase"); }
    void AndroidShowOfferWall() { call("AndroidShowOfferWall"); }
    void AndroidShowExitBanner() { call("AndroidShowExitBanner"); }
    void AndroidHideExitBanner() { call("AndroidHideExitBanner"); }
    void AndroidIGAWorksFirstTimeEvent(const std::string& data)
    {
        call("AndroidIGAWorksFirstTimeEvent", {data});
    }
    // The text sent is spelt differently from the method; look for the text to find the receiving
    // end.
    void AndroidIGAWorksRetensionEvent(const std::string& data)
    {
        call("AndroidIGAWorksRetentionEvent", {data});
    }
    void AndroidPluginFaceBook(const std::string& _picUrl, const std::string& _appUrl,
                               const std::string& _name, const std::string& _caption,
                               const std::string& _description)
    {
        call("AndroidFaceBook", {_picUrl, _appUrl, _name, _caption, _description});
    }
    void AndroidExecuteGame(const std::string& packageName) { call("AndroidExecuteGame", {packageName}); }
    void AndroidPluginMoveCollaborationPage() { call("AndroidMoveCollaborationPage"); }
    void AndroidMovePlanetArcade() { call("AndroidMovePlanetArcade"); }
    void AndroidCheckInstallPlanetArcade() { call("AndroidCheckInstallPlanetArcade"); }
    void AndroidPluginShowInMobiInterstitial() { call("AndroidShowInMobiInterstitial"); }
    void AndroidPluginShowValuepotionInterstitial() { call("AndroidShowValuepotionInterstitial"); }
    void AndroidPluginReturnURL() { call("AndroidReturnURL"); }
    void AndroidPluginRefreshDrawableState() { call("AndroidRefreshDrawableState"); }
    void AndroidPluginExit() { call("AndroidExit"); }
    void AndroidPluginSubmitScore(int score) { call("AndroidSubmitScore", {score}); }
    void AndroidMessageBoxWithEvent(LANGUAGE_TYPE languageType, EVENT_MESSAGE_TYPE messageType);

    // Every call goes through this reference without a test for null, so it must be set before the
    // first one.
    Ref<NativeActivity> _activity;
    // Setup picks one of the two by member pointer. A text that is neither true nor false answers
    // neither.
    Callback<bool> completeLoadAdColony, completeAdColony;
    std::string eventUrl;           // as the phone has told them
    // Setup combines it with &=, so the text "false" clears it and a later "true" doesn't set it
    // again.
    bool isConnectedNetwork = true; //

private:
    // The list lives only until the calling statement ends, so an activity that acts later has to
    // copy what it needs.
    void call(std::string_view method, const std::vector<NativeArgument>& arguments = {})
    {
        _activity->call(method, arguments);
    }
};
