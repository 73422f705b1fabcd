#include "game/meta/status/screen/parts.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"

namespace status {

MODE_ID modeOf(STATUS_TYPE type)
{
    using enum MODE_ID;
    constexpr MODE_ID modes[] = {TIME_ATTACK, WAVE,  THIEF, MEGAVOLT, HARD,  RELAY,       BATTLE,
                                 STAGE,       TORCH, TEAM,  GLASS,    SPURT, TIME_SECOND, DRIBBLE};
    const int index = static_cast<int>(type) - static_cast<int>(STATUS_TYPE::MODE_TIME);
    return index < 0 ? NORMAL : modes[index];
}

std::string nameOf(STATUS_TYPE type)
{
    if (const MODE_ID mode = modeOf(type); mode != MODE_ID::NORMAL) {
        const std::string name = LanguageMgr::Instance()->getModeName(mode);
        return name.substr(0, name.rfind(text(" 모드", " Mode")));
    }
    constexpr const char* names[][2] = {{"메달", "Medals"},     {"펫", "Pets"},
                                        {"누적 계단", "Total"}, {"최고 기록", "Best"},
                                        {"대전 승리", "Wins"},  {"랜덤 캐릭터", "Random"}};
    const auto& [korean, english] = names[static_cast<int>(type)];
    return text(korean, english);
}

std::string iconOf(STATUS_TYPE type) { return "ui_status_icon_" + StatusData::getStatusIconName(type); }

std::string trophyOf(STATUS_TYPE type)
{
    return "ui_status_trophy_" + StatusData::getStatusIconName(type) + "_" +
           StatusData::getTrophyName(StatusData::levelOf(type));
}

int ownTier() { return StatusData::getStatusLevel(StatusData::getStatusScorePoint()) + 1; }
std::string tierIcon(int tier) { return "ui_status_tier_lv" + std::to_string(tier); }
std::string tierTitle(int tier) { return LanguageMgr::Instance()->getStatusTitle(tier); }

void medalCounts(const Layout& ui, Vec2 at, float spacing, bool keepsBestApart)
{
    using enum MEDAL_TYPE;
    constexpr MEDAL_TYPE medals[] = {SILVER, GOLD, DIAMOND, RAINBOW, EMPEROR, DUZAZIDE};
    grid(ui.group("medals", at), keepsBestApart ? 6 : 5, keepsBestApart ? 6 : 5, {spacing, 0}, {},
         [&](const Layout& cell, int index) {
             int count = StatusData::getCharacterMedalCount(medals[index]);
             if (medals[index] == EMPEROR && !keepsBestApart)
                 count += StatusData::getCharacterMedalCount(DUZAZIDE);
             cell.sprite(hub().getMedalIconName(medals[index]), {0, 16});
             cell.label(std::to_string(count), {0, -30}, Type::words);
         });
}

std::vector<Place> ranking(STATUS_BEST_TYPE type)
{
    std::vector<Place> places;
    const auto take = [&places](const auto& scores) {
        for (const auto& [charID, score] : scores)
            if (score > 0) places.push_back({charID, score});
    };
    if (type == STATUS_BEST_TYPE::BEST)
        take(user().charBestDictionary);
    else
        take(user().charTotalDictionary);
    std::ranges::stable_sort(places, std::greater{}, &Place::score);
    return places;
}

void characterIcon(const Layout& ui, CHAR_ID charID, Vec2 at, float side)
{
    if (charID == CHAR_ID::CHAR_RANDOMCHARACTER) charID = CHAR_ID::CHAR_RANDOM;
    if (const CharacterAniInfo* character = hub().CharacterPath.find(charID))
        fittedSprite(ui, character->aniName.iconName(), at, {side, side}).object().name = "icon";
}

}
