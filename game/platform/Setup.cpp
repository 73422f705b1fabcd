#include "game/platform/Setup.h"

#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

#include <strings.h>

namespace {
constexpr std::pair<std::string_view, void (Setup::*)(const std::string&)> callbacks[] = {
    {"DeviceLanguages", &Setup::DeviceLanguages},
    {"_isGooglePlayGamesPC", &Setup::_isGooglePlayGamesPC},
    {"SetDeviceID", &Setup::SetDeviceID},
    {"SetCountryCode", &Setup::SetCountryCode},
    {"SetDifferentTime", &Setup::SetDifferentTime},
    {"showExitPopup", &Setup::showExitPopup},
    {"StopSound", &Setup::StopSound},
    {"ResumeSound", &Setup::ResumeSound},
    {"SetIsLoadedVideo", &Setup::SetIsLoadedVideo},
    {"CompleteRewardVideo", &Setup::CompleteRewardVideo},
    {"reloadInterstitial", &Setup::reloadInterstitial},
    {"UnlockPet", &Setup::UnlockPet},
};

// What older and newer phones also tell.
constexpr std::string_view ignored[] = {"closeInterstitial", "GameCenterLogin",      "onResetchievements",
                                        "SetValuePotion",    "UpdateValuePotionGem", "UpdateTapjoyCoin",
                                        "SetTapjoy",         "ChangeTime",           "isRemoveAdMop",
                                        "isInAppRemoveAds",  "provideGppReward",     "completeRestoreItem"};

std::optional<bool> truth(const std::string& text)
{
    if (strcasecmp(text.c_str(), "true") == 0) return true;
    if (strcasecmp(text.c_str(), "false") == 0) return false;
    return std::nullopt;
}
}

// Whatever takes the analytics events on this machine is always fit to do so.
void Setup::started()
{
    GameData::Instance()->isActiveFirebaseAnalytics = true;
    AndroidPluginManager::GetInstance()->AndroidPluginSetActiveFirebaseAnalytics();
}

void Setup::invoke(std::string_view callback, const std::string& text)
{
    const auto row = std::ranges::find(callbacks, callback, [](const auto& each) { return each.first; });
    if (row != std::end(callbacks))
        (this->*row->second)(text);
    else if (std::ranges::find(ignored, callback) == std::end(ignored))
        logOnce("The phone calls what the game doesn't know: " + std::string(callback));
}

// The keyboard plays only where there is one.
void Setup::_isGooglePlayGamesPC(const std::string& Active)
{
    GameData::Instance()->isGooglePlayPC = Active == "true";
}

void Setup::SetDeviceID(const std::string& deviceID) { UserData::Instance()->uuid = deviceID; }
void Setup::SetCountryCode(const std::string& countryCode)
{
    UserData::Instance()->countryCode = countryCode;
}

// The clock may have been changed. Then today's missions stay as they are, so that nobody gets new ones by
// turning it.
void Setup::SetDifferentTime(const std::string& isChanged)
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    const std::optional<bool> isTurned = truth(isChanged);
    const int today = hub.getNowDay();
    if (user.dailyMissionDataList.empty())
        hub.initDailyMission(today);
    else if (!isTurned)
        return;
    else if (*isTurned) {
        user.missionDailyCompleteDate = today;
        user.store(SAVE_DATA::MISSION_DAILY_COMPLETE_DATE, true);
    } else if (user.missionDailyCompleteDate < today && user.isGetDailyMissionReward)
        hub.initDailyMission(today);
    hub.isActiveMission = true;
    user.checkIsCompleteMission();
}

void Setup::showExitPopup(const std::string&) { openTemplate("UI/exitUIPrefab"); }

void Setup::StopSound(const std::string&)
{
    if (GameData::Instance()->Music) stopBGM();
}

void Setup::ResumeSound(const std::string&)
{
    if (GameData::Instance()->Music) playBGM();
}

void Setup::SetIsLoadedVideo(const std::string& isLoaded)
{
    if (const std::optional<bool> answer = truth(isLoaded))
        GameData::Instance()->completeLoadVideo.answer(*answer);
}

void Setup::CompleteRewardVideo(const std::string& isComplete)
{
    if (const std::optional<bool> answer = truth(isComplete)) UserData::Instance()->completeVideoAds(*answer);
}

// The next advert comes after one more run, and not at once.
void Setup::reloadInterstitial(const std::string&)
{
    GameData& hub = *GameData::Instance();
    hub.nGameCount = hub.adsMaxCount - 1;
    hub.startTime += 15;
}

// A present of the phone's maker; it is always the same pet.
void Setup::UnlockPet(const std::string&)
{
    UserData& user = *UserData::Instance();
    if (GameData::Instance()->getIsUnlockPet(PET_ID::PET_RAIKY)) return;
    user.petDictionary[PET_ID::PET_RAIKY] = "1/0";
    user.store(SAVE_DATA::USER_PET, true);
}
