/*
 * Builds the comic book's popup and the guide to its emoticons, and takes a code from the text
 * field to sendCoupon(). initComicBookPopup() makes the field and the button and ends with
 * codeChanged(), which from then on runs when the text changes or typing is done, and allows the
 * button at eight characters. Pressing it checks the code against the profile first, so that a
 * code that would bring nothing is refused without being sent.
 */
#include "game/events/comic_coupon/ComicBookPopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/emoticons.h"
#include "game/kit/templates.h"
#include "game/kit/text_field.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/partner_page.h"
#include "game/platform/purchases/coupons.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

namespace comic_coupon {
namespace {

constexpr int codeLength = 8;

// What a code of each kind brings.
constexpr EMOTICON_ID emoticons[] = {EMOTICON_ID::danidizzy, EMOTICON_ID::danidizzy, EMOTICON_ID::danishy};

// The first two characters tell the kind, and the first kind that fits decides. Kinds 0 and 1
// bring the same emoticon, so once it is unlocked, codes of both are refused. A code with an
// unknown beginning falls through to false and gets the same message as a used one.
bool bringsSomething(const std::string& code)
{
    if (user().existLimitedCoupon(code)) return false;
    for (int kind = 0; const EMOTICON_ID emoticon : emoticons)
        if (code.substr(0, 2) == comicPrefix(kind++)) return !user().getIsUnlockEmoticon(emoticon);
    return false;
}

// Where the book can't be had, test codes stand in for those that are printed in it.
std::string codesWithoutBook()
{
    if (!setting("comic_book_address").empty() || !setting("server_address").empty()) return {};
    // Kinds 0 and 2 are enough to try both emoticons, as kind 1 repeats that of 0.
    const std::string codes = comicTestCode(0) + ", " + comicTestCode(2);
    return "\n" + replaced(text("책이 없다면: *", "Without the book: *"), '*', codes);
}

void onSelectcomicBookBuyButton()
{
    AnalyticsEventManager::getInstance()->_sendFirebaseConversionEvent(
        enumName(ANALYTICS_CONVERSION_EVENT_TOUCH_ID::event_comicbook));
    openPartnerPage("comic_book_address");
}

void onSelectImoticonGuideButton() { instantiate<ImoticonGuide>("imoticonGuide"); }

}

void ComicBookPopupManager::initComicBookPopup()
{
    const Layout window = titledWindow(Layout(*this), {650, 960}, text("만화책 출간!", "The Comic Book"),
                                       {.band = Kit::titleBandRed});
    const Layout scene = window.group("scene", {0, 200});
    clipSprite(scene, "ui_comicbook_effect", {});
    clipSprite(scene, "ui_comicbook_cover", {-120, 0});
    loopedEmoticon(scene, EMOTICON_ID::danidizzy, {160, 90});
    loopedEmoticon(scene, EMOTICON_ID::danishy, {160, -90});
    buttonRow(
        window, {0, -76}, 570,
        {{text("책 보러 가기", "See the book"), onSelectcomicBookBuyButton, Kit::buttonOrange, {}, "page"},
         {text("이모티콘 안내", "Emoticons"), onSelectImoticonGuideButton, Kit::buttonBlue, {}, "guide"}});

    window.label(
        text("책 속의 코드를 입력하면 이모티콘을 드려요!", "The code in the book brings emoticons!") +
            codesWithoutBook(),
        {0, -172}, within(Type::words, {570, 76}));
    field = textField(window, {0, -254}, 570, {.hint = text("코드 8자리", "8 characters"), .name = "code"});
    field->onChange = {this, [this] { codeChanged(); }};
    field->entry().onDone = {this, [this] { codeChanged(); }};
    window.button(resultButton, Kit::buttonGreen, {0, -376}, [this] { onSelectResultButton(); },
                  {.size = {340, 100}, .caption = text("코드 보내기", "Send code"), .name = "send"});
    // Needs field and resultButton to exist already; while the field is empty it turns the button
    // off.
    codeChanged();
}

// Opening the field begins a new code.
void ComicBookPopupManager::codeChanged()
{
    // The new state is stored before setText(), so if clearing the field calls back here, wasOpen
    // is already true and the text is not cleared a second time.
    const bool wasOpen = std::exchange(_isOpenKeyboard, field->entry().isOpen());
    if (_isOpenKeyboard && !wasOpen) field->entry().setText("");
    resultButton->setUsable(letterCount(field->text()) == codeLength);
}

void ComicBookPopupManager::onSelectResultButton()
{
    const std::string code = field->text();
    // The length is checked here again, so that the rule does not rest on the state of the button
    // alone.
    if (letterCount(code) != codeLength) return;
    if (!bringsSomething(code)) return hub().showMessageBox(MESSAGE_TYPE::COUPON_USED);
    sendCoupon(code);
    hub().limitedCouponName = code; // an ordinary coupon for the server, but the profile notes it as used
}

void ImoticonGuide::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 660}, text("이모티콘 안내", "Emoticons"));
    window.sprite("ui_comicbook_spread", {0, 54});
    for (const auto& [emoticon, x] :
         {std::pair{EMOTICON_ID::danidizzy, -141.0f}, {EMOTICON_ID::danishy, 141.0f}})
        loopedEmoticon(window, emoticon, {x, 100}).object().scale = {4.0f / 3, 4.0f / 3};
    window.label(text("책마다 코드가 하나씩 들어 있어요.\n받은 이모티콘은 대전에서 쓸 수 있어요.",
                      "Each book has one code.\nUse its emoticons in online races."),
                 {0, -232}, within(Type::words, {560, 110}));
}

}
