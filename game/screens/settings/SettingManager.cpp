#include "game/screens/settings/SettingManager.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/kit/text_field.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/purchases/coupons.h"
#include "game/platform/purchases/purchases.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/profile/UserData.h"
#include "game/screens/settings/KeySettingPanel.h"
#include "game/screens/settings/cloud_popups.h"
#include "game/screens/switches.h"

namespace {
void onCouponButtonTouch()
{
    constexpr int couponLength = 8;
    const auto send = [](const std::string& coupon) {
        const auto startsLetter = [](unsigned char byte) { return (byte & 0xc0) != 0x80; };
        if (std::ranges::count_if(coupon, startsLetter) == couponLength) sendCoupon(coupon);
    };
    askForText(text("쿠폰", "Coupon"), {.hint = text("8자리 쿠폰 번호", "8-character code")},
               {&uiRoot(), send});
}

struct AccountAction
{
    std::string_view name, picture, icon;
    const char *korean, *english;
    void (*pressed)();
};

constexpr AccountAction accountActions[] = {
    {"save", Kit::roundGreen, Kit::save, "저장", "Save", [] { showSavePopup(SAVE_POPUP_TYPE::SAVE); }},
    {"load", Kit::roundGreen, Kit::load, "불러오기", "Load", [] { showSavePopup(SAVE_POPUP_TYPE::LOAD); }},
    {"coupon", Kit::roundOrange, Kit::coupon, "쿠폰", "Coupon", onCouponButtonTouch},
    {"restore", Kit::roundOrange, Kit::retry, "구매 복원", "Restore", restorePurchases},
    {"achievements", Kit::roundPurple, Kit::medal, "업적", "Achievements",
     [] { GPGSAccount::Instance()->showAchievementUI(); }},
    {"ranking", Kit::roundPurple, Kit::trophy, "랭킹", "Ranking",
     [] { GPGSAccount::Instance()->showLeaderboardUI(); }},
    {"community", Kit::roundBlue, Kit::heart, "공식 카페", "Community",
     [] { AndroidPluginManager::GetInstance()->AndroidShowCafeHome(); }},
    {"email", Kit::roundBlue, Kit::mail, "문의하기", "E-mail",
     [] { AndroidPluginManager::GetInstance()->AndroidSendEmail(); }},
};
}

void SettingManager::layout(Layout& ui)
{
    constexpr Vec2 row{540, switchRowHeight - 10};
    const Layout window = titledWindow(ui, {620, 858}, text("설정", "Settings"));
    constexpr float top = 309, y = top - 3 * switchRowHeight;
    switchRows(window, {0, top}, row.x);
    if (hub().isGooglePlayPC)
        listRow(window, {0, y}, row, Kit::keyboard, text("키보드", "Keyboard"))
            .button(Kit::buttonBlue, {-100, -2}, [this] { onSelectKeySettingButton(); },
                    {.size = {208, 66},
                     .caption = text("키 바꾸기", "Change keys"),
                     .captionSize = 26,
                     .name = "keys"});
    else
        toggle(
            listRow(window, {0, y}, row, Kit::swap, text("버튼 좌우 바꾸기", "Swap the buttons")), {-58, 0},
            user().bSwap, [this](bool on) { onSwapButtonTouch(on); }, "swap");

    window.sprite(Kit::windowList, {0, -204}, {550, 356});
    grid(window, std::size(accountActions), 4, {132, 168}, {0, -102}, [](const Layout& cell, int index) {
        const AccountAction& action = accountActions[index];
        cell.button(action.picture, {}, action.pressed, {.icon = action.icon, .name = action.name});
        cell.label(text(action.korean, action.english), {0, -75},
                   {.size = 21, .color = Type::words.color, .room = {130, 28}});
    });
}

void SettingManager::created() { hub().settingUI = object(); }

void SettingManager::onSwapButtonTouch(bool isSwapped)
{
    UserData::Instance()->bSwap = isSwapped;
    UserData::Instance()->store(SAVE_DATA::IS_ON_SWAP);
}

void SettingManager::onSelectKeySettingButton() { instantiate<KeySettingPanel>("UI/keySettingPanel"); }

void SettingManager::onSelectClose()
{
    hub().settingUI = nullptr;
    flushSave();
    Popup::onSelectClose();
}
