#include "game/screens/settings/SettingManager.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/kit/text_field.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/device_locale.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/purchases/coupons.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/profile/UserData.h"
#include "game/screens/LobbyUIManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/settings/KeySettingPanel.h"
#include "game/screens/settings/cloud_popups.h"
#include "game/screens/switches.h"

namespace {
struct Language
{
    LANGUAGE_TYPE type;
    const char* name;
    const char* locale;
};
constexpr Language languages[] = {
    {LANGUAGE_TYPE::LANGUAGE_KOREAN, "한국어", "ko"},
    {LANGUAGE_TYPE::LANGUAGE_ENGLISH_US, "English (US)", "en"},
    {LANGUAGE_TYPE::LANGUAGE_JAPANESE, "日本語", "ja"},
    {LANGUAGE_TYPE::LANGUAGE_ENGLISH_UK, "English (UK)", "en-GB"},
    {LANGUAGE_TYPE::LANGUAGE_CHINESE_SCH, "简体中文", "zh-Hans"},
    {LANGUAGE_TYPE::LANGUAGE_CHINESE_TCH, "繁體中文", "zh-Hant"},
    {LANGUAGE_TYPE::LANGUAGE_FRENCH, "Français", "fr"},
    {LANGUAGE_TYPE::LANGUAGE_GERMAN, "Deutsch", "de"},
    {LANGUAGE_TYPE::LANGUAGE_ITALIAN, "Italiano", "it"},
    {LANGUAGE_TYPE::LANGUAGE_SPANISH, "Español", "es"},
    {LANGUAGE_TYPE::LANGUAGE_PORTUGAL, "Português", "pt"},
    {LANGUAGE_TYPE::LANGUAGE_RUSSIAN, "Русский", "ru"},
};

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
    {"restore", Kit::roundOrange, Kit::retry, "구매 복원", "Restore",
     [] { AndroidPluginManager::GetInstance()->AndroidPluginRestore(); }},
    {"achievements", Kit::roundPurple, Kit::medal, "업적", "Achievements",
     [] { GPGSAccount::Instance()->showAchievementUI(); }},
    {"ranking", Kit::roundPurple, Kit::trophy, "랭킹", "Ranking",
     [] { GPGSAccount::Instance()->showLeaderboardUI(); }},
    {"community", Kit::roundBlue, Kit::heart, "공식 카페", "Community",
     [] { AndroidPluginManager::GetInstance()->AndroidShowCafeHome(); }},
    {"email", Kit::roundBlue, Kit::mail, "문의하기", "E-mail",
     [] { AndroidPluginManager::GetInstance()->AndroidSendEmail(); }},
};

// American and British players read the same texts; only the choice itself tells them apart.
const Language& chosenLanguage()
{
    const auto chosen = std::ranges::find(languages, deviceLocale(), &Language::locale);
    if (chosen != std::end(languages)) return *chosen;
    return *std::ranges::find(languages, LanguageMgr::Instance()->LanguageType, &Language::type);
}
}

void SettingManager::layout(Layout& ui)
{
    constexpr Vec2 row{540, switchRowHeight - 10};
    const Layout window = titledWindow(ui, {620, 950}, text("설정", "Settings"));
    float y = 355;
    switchRows(window, {0, y}, row.x);
    y -= 3 * switchRowHeight;

    const auto opener = [&](std::string_view icon, const char* words, std::string_view caption,
                            std::function<void()> open, std::string_view name) {
        listRow(window, {0, y}, row, icon, words)
            .button(Kit::buttonBlue, {-100, -2}, std::move(open),
                    {.size = {208, 66}, .caption = caption, .captionSize = 26, .name = name});
    };
    if (hub().isGooglePlayPC)
        opener(
            Kit::keyboard, text("키보드", "Keyboard"), text("키 바꾸기", "Change keys"),
            [this] { onSelectKeySettingButton(); }, "keys");
    else
        toggle(
            listRow(window, {0, y}, row, Kit::swap, text("버튼 좌우 바꾸기", "Swap the buttons")), {-58, 0},
            user().bSwap, [this](bool on) { onSwapButtonTouch(on); }, "swap");
    y -= switchRowHeight;
    opener(
        Kit::language, text("언어", "Language"), chosenLanguage().name, [this] { onSelectLanguageButton(); },
        "language");

    window.sprite(Kit::windowList, {0, -250}, {550, 356});
    grid(window, std::size(accountActions), 4, {132, 168}, {0, -148}, [](const Layout& cell, int index) {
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
void SettingManager::onSelectLanguageButton() { instantiate<LanguagePopup>("UI/languagePopup"); }

void SettingManager::onSelectClose()
{
    GameData::Instance()->settingUI = nullptr;
    flushSave();
    Popup::onSelectClose();
}

void LanguagePopup::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, settingWindow, text("언어", "Language"));
    const Language& chosen = chosenLanguage();
    grid(window, std::size(languages), 2, {274, 100}, {0, 235}, [&](const Layout& cell, int index) {
        const Language& language = languages[index];
        cell.button(
            &language == &chosen ? Kit::buttonGreen : Kit::buttonBlue, {},
            [this, locale = language.locale] { choose(locale); },
            {.size = {256, 84}, .caption = language.name, .captionSize = 30, .name = language.locale});
    });
}

// Everything that is on screen was written in the former language, so the scene is built again.
void LanguagePopup::choose(const std::string& locale)
{
    if (locale == chosenLanguage().locale) return onSelectClose();
    chooseLocale(locale);
    openGameScene(world(), [] { hub().spriteMgr->showSettingUI(); });
}
