#pragma once
#include "game/kit/Popup.h"

#include <string_view>

enum class MESSAGE_POPUP_TYPE { ok, yesno };
enum class MESSAGE_BUTTON_TYPE { ok, yes, no };

// Says or asks something. It is answered by its buttons only, and covers a run.
//
//     instantiate<MessagePopupManager>("UI/messagePopupPrefab")
//         .initMessagePopup(MESSAGE_POPUP_TYPE::ok, text("저장했어요.", "Saved."));
class MessagePopupManager : public RunPopup
{
public:
    void initMessagePopup(MESSAGE_POPUP_TYPE popupType, std::string_view message,
                          Callback<MESSAGE_BUTTON_TYPE> completeClosePopup = {});
    void onSelectClose() override;
    PopupLayer layer() const override { return PopupLayer::message; }

    bool closesOnBack = false; // for a notice whose answer nobody waits for

private:
    void answer(MESSAGE_BUTTON_TYPE button);
    Callback<MESSAGE_BUTTON_TYPE> _completeClosePopup;
};
