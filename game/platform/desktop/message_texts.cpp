/*
 * Turns the ids of the phone's message boxes into sentences in Korean and English. There is one
 * overload for each of the two enumerations, and the second borrows from the first where both say
 * the same. DesktopActivity::call picks the overload by the type into which it converts the
 * number, and shows the result.
 */
#include "game/platform/desktop/message_texts.h"

#include "game/localisation/text.h"

// The switch has no default label, so a compiler that warns about unhandled enumerators can point
// out a new one that lacks a text.
std::string messageText(MESSAGE_TYPE type)
{
    switch (type) {
    case MESSAGE_TYPE::NETWORK_ERROR:
        return text("네트워크 연결을 확인해 주세요.", "Please check your connection.");
    case MESSAGE_TYPE::COUPON_USED:
        return text("이미 사용한 쿠폰이에요.", "This coupon was used before.");
    case MESSAGE_TYPE::COUPON_NOT_USE:
        return text("사용할 수 없는 쿠폰이에요.", "This coupon can't be used.");
    case MESSAGE_TYPE::COUPON_COMPLETE:
        return text("쿠폰 보상을 받았어요!", "The coupon's reward is yours!");
    case MESSAGE_TYPE::INAPP_ERROR:
        return text("결제가 완료되지 않았어요.", "The purchase wasn't completed.");
    case MESSAGE_TYPE::INAPP_COMPLETE:
        return text("구매해 주셔서 감사합니다!", "Thank you for your purchase!");
    case MESSAGE_TYPE::INVITE_ERROR:
        return text("초대 코드를 등록하지 못했어요.", "The invitation code couldn't be registered.");
    // The length is written out in both languages, so a change to the length of the codes must be
    // made here as well.
    case MESSAGE_TYPE::INVITE_ERROR_CODE_LENGTH:
        return text("초대 코드는 8자리예요.", "An invitation code has 8 characters.");
    case MESSAGE_TYPE::INVITE_ERROR_CODE:
        return text("없는 초대 코드예요.", "Nobody has this invitation code.");
    case MESSAGE_TYPE::INVITE_ERROR_MY_CODE:
        return text("내 초대 코드는 사용할 수 없어요.", "Your own code can't be used.");
    case MESSAGE_TYPE::INVITE_ERROR_USE_CODE:
        return text("이미 초대 코드를 사용했어요.", "You have already used an invitation code.");
    case MESSAGE_TYPE::INVITE_SUCCESS:
        return text("초대 코드를 등록했어요!", "Welcome! The invitation was accepted.");
    case MESSAGE_TYPE::EVENT_ITEM_EMPTY:
        return text("준비된 상품이 모두 소진됐어요.", "All of the prizes are gone.");
    case MESSAGE_TYPE::EVENT_OUT_OF_DATE:
        return text("이벤트 기간이 아니에요.", "The event isn't open now.");
    }
    // An id made from the game's number may match no case and ends here. showMessage ignores the
    // empty text, so no blank box appears.
    return {};
}

// A number must be converted to the enumeration that its method uses, since that alone decides
// which list of sentences it is looked up in.
std::string messageText(TRANSLATE_MESSAGE_TYPE type)
{
    switch (type) {
    // Borrowed from the other list, like the two purchase messages below, so a change of wording
    // there shows up here too.
    case TRANSLATE_MESSAGE_TYPE::NETWORK_ERROR:
        return messageText(MESSAGE_TYPE::NETWORK_ERROR);
    case TRANSLATE_MESSAGE_TYPE::EXIT_USER:
        return text("상대방이 나갔어요.", "Your opponent has left.");
    case TRANSLATE_MESSAGE_TYPE::DISCONNECT:
        return text("연결이 끊어졌어요.", "The connection was lost.");
    case TRANSLATE_MESSAGE_TYPE::INPUT_ERROR:
        return text("입력한 내용을 확인해 주세요.", "Please check what you have entered.");
    case TRANSLATE_MESSAGE_TYPE::PURCHASE_COMPLETE:
        return messageText(MESSAGE_TYPE::INAPP_COMPLETE);
    case TRANSLATE_MESSAGE_TYPE::PURCHASE_FAILED:
        return messageText(MESSAGE_TYPE::INAPP_ERROR);
    case TRANSLATE_MESSAGE_TYPE::SAVE_COMPLETE:
        return text("게임을 저장했어요.", "Your game was saved.");
    case TRANSLATE_MESSAGE_TYPE::SAVE_FAILED:
        return text("저장하지 못했어요. 다시 시도해 주세요.",
                    "Your game couldn't be saved. Please try again.");
    // Nothing saved and a failed load are told apart, because only the second is worth another
    // try.
    case TRANSLATE_MESSAGE_TYPE::EMPTY_DATA:
        return text("저장된 게임이 없어요.", "There is no saved game.");
    case TRANSLATE_MESSAGE_TYPE::LOAD_FAILED:
        return text("불러오지 못했어요. 다시 시도해 주세요.",
                    "The game couldn't be loaded. Please try again.");
    case TRANSLATE_MESSAGE_TYPE::RESTORE_FAILED:
        return text("복원할 상품이 없어요.", "There is nothing to restore.");
    case TRANSLATE_MESSAGE_TYPE::RESTORE_COMPLETE:
        return text("구매한 상품을 복원했어요.", "Your purchases were restored.");
    }
    return {};
}
