/*
 * Builds a notice with one button or a question with two, and reports which was pressed. Both the
 * buttons and the permitted way back end in answer, which removes the popup and then calls the
 * callback stored at the start.
 */
#include "game/kit/popups/MessagePopupManager.h"

#include "game/kit/look.h"
#include "game/kit/popups/pictures.h"
#include "game/localisation/text.h"

void MessagePopupManager::initMessagePopup(MESSAGE_POPUP_TYPE popupType, std::string_view message,
                                           Callback<MESSAGE_BUTTON_TYPE> completeClosePopup)
{
    _completeClosePopup = std::move(completeClosePopup);
    const Layout window = titledWindow(Layout(*this), {600, 700}, text("알림", "Notice"), {.closes = false});
    messengerScene(window, {0, 166}, popupType == MESSAGE_POPUP_TYPE::yesno);
    window.label(message, {0, -78}, within({.size = 28, .color = Type::ink}, {530, 176}));
    const auto button = [this](const char* words, MESSAGE_BUTTON_TYPE answered, std::string_view picture,
                               std::string_view name) {
        // The last value is true for yes and ok, and false for no.
        return RowButton{words, [this, answered] { answer(answered); }, picture, {},
                         name,  answered != MESSAGE_BUTTON_TYPE::no};
    };
    const auto no = button(text("아니요", "No"), MESSAGE_BUTTON_TYPE::no, Kit::buttonGrey, "no");
    const auto yes = button(text("예", "Yes"), MESSAGE_BUTTON_TYPE::yes, Kit::buttonGreen, "yes");
    const auto ok = button(text("확인", "OK"), MESSAGE_BUTTON_TYPE::ok, Kit::buttonGreen, "ok");
    if (popupType == MESSAGE_POPUP_TYPE::yesno)
        buttonRow(window, {0, -252}, 520, {no, yes});
    else
        buttonRow(window, {0, -252}, 280, {ok});
}

void MessagePopupManager::onSelectClose()
{
    // Back does nothing unless closesOnBack is set, and then counts as ok, even for a yesno popup.
    if (closesOnBack) answer(MESSAGE_BUTTON_TYPE::ok);
}

void MessagePopupManager::answer(MESSAGE_BUTTON_TYPE button)
{
    // The callback is read after this, so destroy() must leave the component alive until the
    // function returns.
    object().destroy();
    _completeClosePopup.answer(button);
}
