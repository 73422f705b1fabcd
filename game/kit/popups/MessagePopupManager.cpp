#include "game/kit/popups/MessagePopupManager.h"

#include "game/kit/look.h"
#include "game/localisation/text.h"

void MessagePopupManager::initMessagePopup(MESSAGE_POPUP_TYPE popupType, std::string_view message,
                                           Callback<MESSAGE_BUTTON_TYPE> completeClosePopup)
{
    _completeClosePopup = std::move(completeClosePopup);
    const Layout window = titledWindow(Layout(*this), {580, 400}, text("알림", "Notice"), {.closes = false});
    window.label(message, {0, 40}, within(Type::words, {500, 180}));
    // A yes may cost something, so the keys say no.
    const auto button = [this](const char* words, MESSAGE_BUTTON_TYPE answered, std::string_view picture,
                               std::string_view name) {
        return RowButton{words, [this, answered] { answer(answered); }, picture, {},
                         name,  answered != MESSAGE_BUTTON_TYPE::yes};
    };
    const auto no = button(text("아니요", "No"), MESSAGE_BUTTON_TYPE::no, Kit::buttonGrey, "no");
    const auto yes = button(text("예", "Yes"), MESSAGE_BUTTON_TYPE::yes, Kit::buttonGreen, "yes");
    const auto ok = button(text("확인", "OK"), MESSAGE_BUTTON_TYPE::ok, Kit::buttonGreen, "ok");
    if (popupType == MESSAGE_POPUP_TYPE::yesno)
        buttonRow(window, {0, -115}, 480, {no, yes});
    else
        buttonRow(window, {0, -115}, 260, {ok});
}

void MessagePopupManager::onSelectClose()
{
    if (closesOnBack) answer(MESSAGE_BUTTON_TYPE::ok);
}

void MessagePopupManager::answer(MESSAGE_BUTTON_TYPE button)
{
    object().destroy();
    _completeClosePopup.answer(button);
}
