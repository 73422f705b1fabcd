#include "game/screens/SettingManager.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/device_locale.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/screens/KeySettingPanel.h"
#include "game/screens/LobbyUIManager.h"
#include "game/screens/UISpriteMgr.h"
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
    const Layout window = titledWindow(ui, settingWindow, text("설정", "Settings"));
    float y = 215;
    switchRows(window, {0, y}, row.x);
    y -= 3 * switchRowHeight;
    toggle(
        listRow(window, {0, y}, row, Kit::swap, text("버튼 좌우 바꾸기", "Swap the buttons")), {-58, 0},
        UserData::Instance()->bSwap, [this](bool on) { onSwapButtonTouch(on); }, "swap");

    const auto opener = [&](std::string_view icon, const char* words, std::string_view caption,
                            std::function<void()> open, std::string_view name) {
        y -= switchRowHeight;
        listRow(window, {0, y}, row, icon, words)
            .button(Kit::buttonBlue, {-100, -2}, std::move(open),
                    {.size = {208, 66}, .caption = caption, .captionSize = 26, .name = name});
    };
    opener(
        Kit::language, text("언어", "Language"), chosenLanguage().name, [this] { onSelectLanguageButton(); },
        "language");
    opener(
        Kit::keyboard, text("키보드", "Keyboard"), text("키 바꾸기", "Change keys"),
        [this] { onSelectKeySettingButton(); }, "keys");
}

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
    SaveData::Instance()->updateSaveData();
    object().destroy();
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
    openGameScene(world(), [] { GameData::Instance()->spriteMgr->showSettingUI(); });
}
