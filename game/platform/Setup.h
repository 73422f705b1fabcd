#pragma once
#include "engine/object.h"

#include <string>
#include <string_view>

// Where the phone's answers and news arrive, each by the name of an operation and with one text. Truth values
// are "true" or "false" in any letters; another text is no answer.
class Setup : public Component
{
public:
    void started() override;
    // Does nothing but a note in the log for a name that isn't known.
    void invoke(std::string_view callback, const std::string& text);

    // --- platform/daily_pass.cpp
    void DeviceLanguages(const std::string& language); // a locale such as "ko" or "zh-Hans"
    void _checkCharacterMission(int nowDay);

    void _isGooglePlayGamesPC(const std::string& Active);
    void SetDeviceID(const std::string& deviceID);
    void SetCountryCode(const std::string& countryCode);
    void SetDifferentTime(const std::string& isChanged);
    void showExitPopup(const std::string&);
    void StopSound(const std::string&);
    void ResumeSound(const std::string&);
    void SetIsLoadedVideo(const std::string& isLoaded);
    void CompleteRewardVideo(const std::string& isComplete);
    void reloadInterstitial(const std::string&);
    void UnlockPet(const std::string&);
};
