#pragma once
#include "engine/layout.h"
#include "game/kit/Popup.h"

namespace custom {

constexpr std::string_view giftPopupPath = "Custom/CustomBoxGiftPopupPrefab";

// A week of the daily gifts. While one is waiting, the only way out is to take it.
class CustomBoxGiftPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override;

private:
    void onSelectOkButton();
    bool isTaken = false;
};

// Shows points that were granted already.
class CustomBoxDismantlePopupManager : public Popup
{
public:
    void initCustomBoxDismantlePopup(int count);

protected:
    Ref<Object> window;
    Ref<Label> countLabel;
    Ref<Button> closeButton;
};

// The same for a point box, whose points a video doubles.
class CustomBoxGetPointPopupManager : public CustomBoxDismantlePopupManager
{
public:
    void initCustomGetPointPopup(int count, Callback<> completeClosePopup);
    void lateFrame() override;

private:
    Ref<Object> videoButton;
};

}
