#pragma once
#include "game/core/ids/languages.h"
#include "game/core/ids/rewards.h"
#include "game/platform/NativeActivity.h"

// What the game asks of the phone. Nothing comes back from a call but the version; answers arrive at Setup.
class AndroidPluginManager : public Component
{
public:
    static AndroidPluginManager* GetInstance();
    void created() override;

    int GetVersionCode() const { return _activity->installedVersion(); }
    bool isNetworkReachable() const { return _activity->isNetworkReachable(); }
    void InitGameScene() { call("InitGameScene"); } // the game scene is loaded

    // --- adverts
    void AndroidGetIsLoadedVideoAd() { call("AndroidGetIsLoadedVideoAd"); } // answered by SetIsLoadedVideo
    void AndroidShowVideoAd() { call("AndroidShowVideoAd"); }               // by CompleteRewardVideo
    void AndroidIsLoadAdColony() { call("AndroidIsLoadAdColony"); }         // by IsLoadAdColony
    void AndroidShowAdColony() { call("AndroidShowAdColony"); }             // by CompleteAdColony
    void AndroidPluginShowInterstitial() { call("AndroidShowInterstitial"); }
    void AndroidPluginShowBanner() { call("AndroidShowBanner"); }
    void AndroidPluginHideBanner() { call("AndroidHideBanner"); }
    void AndroidReleaseBanner() { call("AndroidReleaseBanner"); }

    // --- offerwalls
    void AndroidShowNstationOfferwall(const std::string& userid) { call("AndroidShowOfferwall", {userid}); }
    void AndroidNstationGetPoint(const std::string& userid) { call("AndroidNstationGetPoint", {userid}); }
    void AndroidPluginShowTapjoyOfferwall() { call("AndroidShowTapjoyOfferwall"); }
    void AndroidPluginShowValuePotionOfferwall() { call("AndroidOpenValuepotionOfferwall"); }

    // --- message boxes: the texts that belong to the numbers are the phone's
    void AndroidMessageBox(MESSAGE_TYPE messageType);
    void AndroidMessageBoxWithText(const std::string& text) { call("AndroidMessageBoxWithText", {text}); }
    void AndroidMessageBoxWithLanguage(LANGUAGE_TYPE languageType, TRANSLATE_MESSAGE_TYPE messageType);

    // --- purchases
    void AndroidPluginBuyItem(INAPP_ID itemID);
    void AndroidPluginRestoreItem(INAPP_ID inappID);
    void AndroidPluginRestore() { call("AndroidRestore"); }

    // --- other people and pages
    void AndroidPluginShare(const std::string& strMessage, int nCharacter)
    {
        call("AndroidShare", {strMessage, nCharacter});
    }
    void AndroidInviteUser();
    void AndroidSendEmail() { call("AndroidSendEmail", {std::string()}); }
    void AndroidShowCafeHome() { call("AndroidShowCafeHome"); }
    void AndroidPluginReview() { call("AndroidReview"); }
    void AndroidPluginMoveReviewPage(const std::string& packageName)
    {
        call("AndroidMoveReviewPage", {packageName});
    }
    void AndroidPluginMoveWebPage(const std::string& webName) { call("AndroidMoveWebPage", {webName}); }
    void AndroidPluginEventPage() { call("AndroidEventPage"); }

    void AndroidUpdateProvidedPet() { call("AndroidUpdateProvidedPet", {std::string()}); }
    void AndroidPluginSetActiveFirebaseAnalytics() { call("AndroidSetActiveFirebaseAnalytics"); }

    Ref<NativeActivity> _activity;

private:
    void call(std::string_view method, const std::vector<NativeArgument>& arguments = {})
    {
        _activity->call(method, arguments);
    }
};
