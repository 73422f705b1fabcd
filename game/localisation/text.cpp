#include "game/localisation/text.h"
#include "engine/log.h"
#include "game/localisation/LanguageMgr.h"

LANGUAGE_TYPE currentLanguage()
{
    const LanguageMgr* languages = LanguageMgr::Instance();
    return languages ? languages->LanguageType : LANGUAGE_TYPE::LANGUAGE_ENGLISH_US;
}

const char* text(const char* korean, const char* japanese, const char* simplified, const char* traditional,
                 const char* english)
{
    switch (currentLanguage()) {
    case LANGUAGE_TYPE::LANGUAGE_KOREAN:
        return korean;
    case LANGUAGE_TYPE::LANGUAGE_JAPANESE:
        return japanese;
    case LANGUAGE_TYPE::LANGUAGE_CHINESE_SCH:
        return simplified;
    case LANGUAGE_TYPE::LANGUAGE_CHINESE_TCH:
        return traditional;
    default:
        return english;
    }
}

// The few names that the British tables spell otherwise, or lack.
static std::string_view inBritishEnglish(std::string_view american)
{
    static constexpr std::pair<std::string_view, std::string_view> spellings[] = {
        {"Korea youngmaster", "Korea young master"},
        {"Phantom Thief ", "Phantom Thief"},
        {"Little snowman", "Little Snowman"},
        {"Jiangshi Kungfu girl", "Jiangshi Kung fu girl"},
        {"Jangdokdae Stair", "Jangdokdae Rizudo"},
        {"Bamboo Rizudo", "Bamboo stairs"},
        {"Hyeongwi", ""},
        {"Geusonsaee", ""},
        {"Choigangrim", ""},
        {"Guhari", ""},
        {"Geumbi", ""},
        {"Shinbi", ""},
        {"hyeonrang", ""},
    };
    for (const auto& [name, british] : spellings)
        if (name == american) return british;
    return american;
}

std::string pick(const NameRow& row, LANGUAGE_TYPE language)
{
    constexpr int english = number(LANGUAGE_TYPE::LANGUAGE_ENGLISH_US);
    if (language == LANGUAGE_TYPE::LANGUAGE_ENGLISH_UK) return std::string(inBritishEnglish(row[english]));
    const int column = number(language) > english ? number(language) - 1 : number(language);
    return std::string(row[column >= 0 && column < std::ssize(row) ? column : english]);
}

std::string pick(const NameRow& row) { return pick(row, currentLanguage()); }

std::string nameAt(std::string_view what, std::span<const NameRow> names, int index)
{
    if (index >= 0 && index < std::ssize(names)) return pick(names[index]);
    logOnce("there is no " + std::string(what) + " number " + std::to_string(index) + " to be named");
    return "";
}

std::string replaced(std::string_view text, char mark, std::string_view by)
{
    std::string result(text);
    if (const auto at = result.find(mark); at != result.npos) result.replace(at, 1, by);
    return result;
}
