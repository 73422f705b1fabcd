/*
 * Maps a locale string to one of the game's languages, and that language to the Han glyph shapes
 * the font uses. LanguageMgr::AppLanguageType drives it: the language goes into LanguageType and
 * the user data, the font follows, and the choice is stored last.
 */
#include "engine/font.h"
#include "game/core/GameData.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"

namespace {

// Simplified characters where the locale names them or a country that writes them.
LANGUAGE_TYPE chineseOf(std::string_view locale)
{
    const auto has = [&](std::string_view part) { return locale.find(part) != locale.npos; };
    // The script outranks the country: "zh-Hant-CN" is Traditional despite its "CN", "zh-SG" is
    // Simplified, and a bare "zh" is Traditional.
    const bool isSimplified = has("Hans") || (!has("Hant") && (has("CN") || has("SG")));
    return isSimplified ? LANGUAGE_TYPE::LANGUAGE_CHINESE_SCH : LANGUAGE_TYPE::LANGUAGE_CHINESE_TCH;
}

LANGUAGE_TYPE languageOf(std::string_view locale)
{
    using enum LANGUAGE_TYPE;
    static constexpr std::pair<std::string_view, LANGUAGE_TYPE> languages[] = {
        {"ko", LANGUAGE_KOREAN}, {"ja", LANGUAGE_JAPANESE}, {"pt", LANGUAGE_PORTUGAL},
        {"fr", LANGUAGE_FRENCH}, {"it", LANGUAGE_ITALIAN},  {"ru", LANGUAGE_RUSSIAN},
        {"de", LANGUAGE_GERMAN}, {"es", LANGUAGE_SPANISH},
    };
    // An empty or one-letter locale does not throw here; it matches no entry and ends as US
    // English.
    const std::string_view prefix = locale.substr(0, 2);
    if (prefix == "zh") return chineseOf(locale);
    for (const auto& [name, language] : languages)
        if (name == prefix) return language;
    return LANGUAGE_ENGLISH_US;
}

HanForms hanFormsOf(LANGUAGE_TYPE language)
{
    using enum LANGUAGE_TYPE;
    // Languages written without Han characters get the Korean shapes as well.
    return language == LANGUAGE_JAPANESE      ? HanForms::Japanese
           : language == LANGUAGE_CHINESE_SCH ? HanForms::Simplified
           : language == LANGUAGE_CHINESE_TCH ? HanForms::Traditional
                                              : HanForms::Korean;
}

}

void LanguageMgr::AppLanguageType(std::string_view country)
{
    // Fetched before the assignment below, or that first choice could replace this one.
    UserData& user = *UserData::Instance(); // its first use chooses a language too
    LanguageType = user.userLanguage = languageOf(country);
    Font::setHanForms(hanFormsOf(LanguageType));
    user.store(SAVE_DATA::LANGUAGE_TYPE, true);
}

std::string LanguageMgr::getLanguageCode() const
{
    return pick({"ko", "ja", "cns", "cnt", "en", "fr", "it", "ru", "ge", "es", "pt"});
}

std::string LanguageMgr::getEmpty() const { return text("없음", "Empty"); }

// Without the :: this would call itself forever.
bool GameData::isKorean() const { return ::isKorean(); }

void GameData::startLanguage() { LanguageMgr::Instance()->AppLanguageType("en"); }
