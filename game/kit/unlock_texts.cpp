/*
 * Puts the condition that wins a character, skin or pet into Korean or English words, and finds
 * the locked character that climbing brings nearest. unlockConditionText takes the character's
 * record from GameData, words PET and MAP conditions on the spot because they name a pet or a map,
 * and looks up the rest in conditionTexts, filling the placeholders through numberOf and modeName.
 * nextCharacter leaves that table aside and compares the records with the scores in UserData.
 * Where there is nothing to say, the text functions return an empty string.
 */
#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/characters.h"
#include "game/kit/unlocks.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"

namespace {
using enum UNLOCK_TYPE;

// '*' stands for the number, '@' for the name of the mode.
struct ConditionText
{
    UNLOCK_TYPE type;
    const char *korean, *english;
    // Matters just for rows whose words contain '@'; the others keep the default, which never
    // reaches the text.
    MODE_ID mode = MODE_ID::NORMAL;
};

// Searched from the top by type, so a type needs one row, and a type without a row ends up with no
// text. HARD with a count of 500 becomes the name of the hard mode followed by " BEST 500".
constexpr ConditionText conditionTexts[] = {
    {BEST, "최고기록 * 계단!", "BEST SCORE *"},
    {TOTAL, "누적 *계단 돌파!", "TOTAL SCORE *"},
    {DAY, "* 일 출석!", "ATTENDANCE * DAYS"},
    {WEEK, "토요일 출석 *회", "SATURDAY ATTENDANCE *"},
    {GAMEOVER, "게임오버 * 회", "GAME OVER *"},
    {WAVE, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::WAVE},
    {THIEF, "@ *스테이지 성공!", "@ STAGE * CLEAR", MODE_ID::THIEF},
    {MEGAVOLT, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::MEGAVOLT},
    {TIME, "@ 최고기록 *초", "@ BEST *", MODE_ID::TIME_ATTACK},
    {PVP, "PVP 승리 *회!", "PVP WIN *"},
    {MEDAL_SILVER, "은메달 *개 획득!", "SILVER MEDAL *"},
    {MEDAL_GOLD, "금메달 *개 획득!", "GOLD MEDAL *"},
    {MEDAL_DIAMOND, "다이아메달 *개 획득!", "DIAMOND MEDAL *"},
    {MEDAL_RAINBOW, "무지개메달 *개 획득!", "RAINBOW MEDAL *"},
    {MEDAL_EMPEROR, "황제메달 *개 획득!", "EMPEROR MEDAL *"},
    {MEDAL_DUZAZIDE, "무한메달 *개 획득!", "DUZAZIDE MEDAL *"},
    {WEEKLY_MISSION, "주간미션완료!", "WEEKLY MISSION COMPLETE"},
    {HARD, "@ 최고기록 * 달성!", "@ BEST *", MODE_ID::HARD},
    {RELAY, "@ *성공!", "@ BEST *", MODE_ID::RELAY},
    {BATTLE, "배틀모드 * 승리!", "BATTLE WIN *"},
    {STAGE_STAR, "@ 별 *개 수집", "@ STAR *", MODE_ID::STAGE},
    {TORCH, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::TORCH},
    {EVENT, "이벤트 완료", "EVENT COMPLETE"},
    {ELEVATOR, "엘리베이터 탑승 * 회", "ELEVATOR *"},
    {REVIVE, "부활 *회", "REVIVAL *"},
    {BONUS_PLAY, "보너스 * 회 플레이", "BONUS PLAY *"},
    {PET_TOTAL, "펫 누적 *계단 돌파!", "PET TOTAL *"},
    {CHAR_TITLE, "캐릭터 칭호 * 개 획득", "CHARACTER TITLE *"},
    {DUNGEON, "던전 클리어 * 회", "DUNGEON CLEAR *"},
    {FURNITURE, "가구 구매 *개", "FURNITURE BUY x *"},
    {TEAM, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::TEAM},
    {GLASS, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::GLASS},
    {SPURT, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::SPURT},
    {TIME_SECOND, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::TIME_SECOND},
    {DRIBBLE, "@ 최고기록 *달성!", "@ BEST *", MODE_ID::DRIBBLE},
    {RANDOMMISSION, "랜덤미션 완료", "RANDOM MISSION COMPLETE"},
    {HIDDEN, "숨겨진 조건 달성", "HIDDEN"},
};

std::string modeName(MODE_ID mode) { return LanguageMgr::Instance()->getModeName(mode); }

// 2550 hundredths are 25.5 seconds.
std::string shortSeconds(int hundredths)
{
    std::string result = std::to_string(hundredths / 100);
    // The two digits are added one by one so that a leading zero survives and a trailing one is
    // dropped: 2505 gives "25.05", 2550 gives "25.5", and 2500 skips this step and gives "25".
    if (const int rest = hundredths % 100)
        result += "." + std::to_string(rest / 10) + (rest % 10 ? std::to_string(rest % 10) : "");
    return result;
}

std::string numberOf(const CharacterAniInfo& character)
{
    // BEST and TOTAL keep their numbers in fields of their own; the other types share
    // ConditionCount, and its meaning depends on the type.
    switch (character.unlockType) {
    case BEST:
        return std::to_string(character.BestCount);
    case TOTAL:
        return std::to_string(character.TotalCount);
    // A ConditionCount of 11 is therefore announced as stage 10 cleared.
    case THIEF: // the record is the next stage
        return std::to_string(character.ConditionCount - 1);
    case TIME:
        return shortSeconds(character.ConditionCount);
    default:
        return std::to_string(character.ConditionCount);
    }
}
}

std::string unlockConditionText(CHAR_ID charID)
{
    const CharacterAniInfo* character = GameData::Instance()->CharacterPath.find(charID);
    if (!character) return {};
    // Used for the MAP wording below; the rows of the table get their number from numberOf
    // instead.
    const std::string count = std::to_string(character->ConditionCount);
    // The pet is not read from the record: the ballerina names the rabbit, and any other character
    // of this type names the dinosaur. Another pairing needs its own case here.
    if (character->unlockType == PET) {
        const PET_ID pet = charID == CHAR_ID::CHAR_BALLERINA ? PET_ID::PET_RABBIT : PET_ID::PET_DINOSAUR;
        return LanguageMgr::Instance()->getPetName(pet) + text(" 펫 최종 진화", " FINAL LEVEL UP");
    }
    if (character->unlockType == MAP) {
        const FirstMap* map = firstMapOf(charID);
        // Without a first map there is no map name to build the sentence from.
        if (!map) return {};
        return LanguageMgr::Instance()->getMapName(map->map) +
               (isKorean() ? " " + count + "계단 돌파!" : " TOTAL " + count);
    }
    const auto row = std::ranges::find(conditionTexts, character->unlockType, &ConditionText::type);
    if (row == std::end(conditionTexts)) return {};
    // The number goes in before the mode name, so the name is inserted last and is not searched
    // for '*'.
    return replaced(replaced(text(row->korean, row->english), '*', numberOf(*character)), '@',
                    modeName(row->mode));
}

std::string skinConditionText(CHAR_ID charID, int skinIndex)
{
    const CharacterSkinUnlockInfo* skin = GameData::Instance()->getCharacterSkinUnlockInfo(charID, skinIndex);
    if (!skin) return {};
    // Any skin type other than EVENT is worded as a best score in the team mode, with
    // unlockCondition as the score to reach.
    if (skin->unlockType == SKIN_UNLOCK_TYPE::EVENT)
        return text("이벤트 미션 완료", "Event Mission Complete");
    return modeName(MODE_ID::TEAM) +
           replaced(text(" 최고기록 *달성!", " BEST *"), '*', std::to_string(skin->unlockCondition));
}

std::string petConditionText(PET_ID petID)
{
    // The crown numbers are part of the words and come from no record, so a change of the rule
    // behind them has to be repeated here in both languages.
    switch (petID) {
    case PET_ID::PET_FLY:
    case PET_ID::PET_UFO:
    case PET_ID::PET_LESSERDEVIL:
        return text("숨겨진 조건 달성", "HIDDEN");
    case PET_ID::PET_UNICORN:
        return text("펫 왕관 20개", "PET CROWN 20");
    case PET_ID::PET_DEER:
        return text("펫 왕관 40개", "PET CROWN 40");
    default:
        return {};
    }
}

// Only what climbing alone brings nearer counts.
NextCharacter nextCharacter()
{
    const GameData& hub = *GameData::Instance();
    const UserData& user = *UserData::Instance();
    // Progress starts below zero so that a character with no progress at all can still be picked.
    // If no character qualifies, the caller gets CHAR_NON, -1 and empty words.
    NextCharacter next{.charID = CHAR_ID::CHAR_NON, .progress = -1, .missing = {}};
    for (const auto& [charID, character] : hub.CharacterPath) {
        const bool isBest = character.unlockType == BEST;
        // Leaves out characters already unlocked and those won by anything other than a best or
        // total score.
        if ((!isBest && character.unlockType != TOTAL) || hub.getIsUnlockCharacter(charID)) continue;
        const int goal = isBest ? character.BestCount : character.TotalCount;
        const int reached = isBest ? user.BestScore : user.TotalScore;
        // Makes the two kinds comparable as fractions: a best of 80 out of 100 is 0.8 and loses to
        // a total of 4500 out of 5000, which is 0.9. The lower bound of 1 prevents a division by
        // zero.
        const float progress = static_cast<float>(reached) / static_cast<float>(std::max(1, goal));
        // On a tie the character met first in CharacterPath stays.
        if (progress <= next.progress) continue;
        // A best score has to be climbed in a single run, so the whole goal is named; a total
        // keeps growing, so just the rest is. In the example above the words are "500 more
        // stairs!".
        const std::string missing = std::to_string(isBest ? goal : goal - reached);
        next = {charID, progress,
                replaced(isBest ? text("한 번에 *계단!", "* stairs in one run!")
                                : text("앞으로 *계단!", "* more stairs!"),
                         '*', missing)};
    }
    return next;
}
