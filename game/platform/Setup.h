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

    static bool isConsentDue();
    void _showAgreementPopup();
    void _completeCloseAgreementPopup(); // the start-up popups follow, once the lobby is free
    void frame() override;

private:
    bool areStartUpPopupsDue = false, isConsentWaiting = false;
};

// Lets a higher floor hear what the phone tells under a name, such as "pvpReceiveData" or "UnlockPet", after
// Setup has done its own part. The listener goes with its owner.
void hearPhone(std::string_view callback, Callback<std::string> listener);
