#include "engine/device.h"
#include "game/core/GameData.h"
#include "game/kit/popups/MessagePopupManager.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/AppVersionManager.h"
#include "game/platform/desktop/DesktopActivity.h"
#include "game/platform/desktop/sheets.h"
#include "game/platform/partner_page.h"
#include "game/platform/settings.h"
#include "game/platform/version.h"

#include <algorithm>

// What leads out of the game on a phone. Only pages below an address that is set are opened.

namespace {
bool isKnownPackage(std::string_view packageName)
{
    constexpr std::string_view maker = "com.quillonstudio.";
    if (packageName == "com.zodavevi.varuzevurered" || packageName == "com.google.android.play.games")
        return true;
    // openStore has already turned away an empty name, so a setting that is empty matches nothing
    // here.
    if (packageName == setting("webtoon_package")) return true;
    // The prefix ends in a dot, and just letters and digits may follow: "stairs2" after it passes,
    // "a.b" doesn't.
    return packageName.starts_with(maker) &&
           std::ranges::all_of(packageName.substr(maker.size()),
                               [](unsigned char letter) { return std::isalnum(letter); });
}

const char* noPageText()
{
    return text("휴대폰에서는 여기서 웹 페이지가 열려요.\n이 기기에는 설정된 주소가 없어요.",
                "A phone would open a web page.\nNone is set up on this machine.");
}

// A path may have no space in which a line can end, so it may do so after each slash.
std::string withBreaks(std::string text)
{
    // A run of slashes gets one break, behind its last: in "a//b/c" they go before the b and
    // before the c.
    for (std::size_t at = 0; (at = text.find('/', at)) != text.npos;) {
        // If the text ends in a slash, nothing follows it and the search gives npos, which min
        // turns into the end of the text.
        at = std::min(text.find_first_not_of('/', at), text.size());
        // The zero-width space is invisible and contains no slash, so the next search can start on
        // it and still moves forward.
        text.insert(at, "\u200b");
    }
    return text;
}
}

void openPartnerPage(std::string_view settingName, const std::string& path)
{
    const std::string address = setting(settingName);
    if (address.starts_with("https://")) return openPage(address + path);
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(noPageText());
}

// True means that the method was recognised, even if all that came of it was a message.
// AndroidShareImage sends the file before the text, so its arguments change places for shareText.
bool DesktopActivity::leaveGame(std::string_view method, const std::string& first, const std::string& second)
{
    if (method == "AndroidMoveReviewPage")
        openStore(first);
    else if (method == "AndroidReview")
        openStore(std::string(ownPackage));
    else if (method == "AndroidMoveWebPage")
        openWebPage(first);
    else if (method == "AndroidShowCafeHome")
        openConfigured("community_address");
    else if (method == "AndroidEventPage")
        openConfigured("web_address", "/event");
    else if (method == "AndroidSendEmail")
        openConfigured("support_address");
    else if (method == "AndroidShare" || method == "AndroidInviteUser")
        shareText(first);
    else if (method == "AndroidShareImage")
        shareText(second, first);
    else
        return false;
    return true;
}

// The store's address is a setting such as "https://store.example/details?id=".
void DesktopActivity::openStore(const std::string& packageName)
{
    if (packageName.empty()) return showMessage(noPageText());
    // An unknown package is dropped without a message.
    if (isKnownPackage(packageName)) openConfigured("store_address", packageName);
}

void DesktopActivity::openWebPage(const std::string& address)
{
    const std::string site = setting("web_address");
    // The game's own pages stand in only while no site is set, and then the address must be
    // exactly one of their paths.
    const HousePage* own = site.empty() ? housePage(address) : nullptr;
    if (own) return showHousePage(*own);
    if (site.empty() || !address.starts_with(site + '/')) return showMessage(noPageText());
    openConfigured("web_address", address.substr(site.size()));
}

void DesktopActivity::openConfigured(std::string_view settingName, const std::string& path)
{
    const std::string address = setting(settingName);
    address.starts_with("https://") ? openPage(address + path) : showMessage(noPageText());
}

void DesktopActivity::shareText(const std::string& message, const std::string& file)
{
    // The clipboard gets the message alone; a picture's file is only named in the box.
    setClipboard(message);
    if (file.empty())
        return showMessage(text("클립보드에 복사했어요.\n\n", "Copied to the clipboard:\n\n") + message);
    showMessage(text("사진을 저장했어요.\n\n", "Your picture was saved:\n\n") + file);
}

// The start scene can't do without its answer: it asks again once the message was read.
void DesktopActivity::showMessage(const std::string& text)
{
    // A Korean syllable takes three bytes in UTF-8, so about 53 of them fill a short box.
    constexpr std::size_t shortText = 160; // bytes
    // Asking again for the text that is still on show opens no second box over the first, but a
    // different text does.
    if (text.empty() || (messageBox && !messageBox->isDying() && text == shownMessage)) return;
    shownMessage = text;
    Object& parent = hub().UIMgr ? *hub().UIMgr : world().screen();
    if (text.size() > shortText) {
        LongMessage& box = instantiate<LongMessage>("phone/message", parent);
        box.say(withBreaks(text));
        messageBox = box.object();
        return;
    }
    auto& box = instantiate<MessagePopupManager>("UI/messagePopupPrefab", parent);
    // Before the hub has its UIMgr, as in the start scene, the back key must not close the box,
    // since its button is what makes the gate ask again.
    box.closesOnBack = static_cast<bool>(hub().UIMgr);
    box.initMessagePopup(MESSAGE_POPUP_TYPE::ok, withBreaks(text),
                         {this, [this](MESSAGE_BUTTON_TYPE) {
                              // The gate is looked up when the button is pressed; where there is
                              // none, the box simply closes.
                              if (AppVersionManager* gate = world().find<AppVersionManager>())
                                  gate->ReceiveDate();
                          }});
    messageBox = box.object();
}
