#pragma once
#include "game/kit/Popup.h"

// Asks somebody new to accept the privacy policy and the terms of service. There is no way back from a tick,
// and none out but OK; `closed` is answered then.
class AgreementPopupManager : public RunPopup
{
public:
    void layout(Layout& ui) override;
    void onSelectOkButton();
    void onSelectClose() override {}

private:
    Button& agreementRow(const Layout& window, float y, const char* words, const std::string& name,
                         const char* page, bool& isChecked);
    void updateButtons();

    Ref<Button> privacypolicyBox, tosBox, okButton;
    bool _isCheckPrivacypolicy = false, _isCheckTos = false;
};
