/*
 * Words the conditions that win characters, skins and pets, both as an announcement of what was
 * done and as a goal with the player's progress. unlockRows joins, for each type it lists, the two
 * wordings with a function that reads the player's present number. unlockConditionText takes the
 * first wording, while unlockGoal takes the second and lets reach() add the progress. Conditions
 * on a pet, a map or a race time are handled apart in both, because they need names or number
 * formats that the rows can't hold. An empty string or an empty optional means that there is
 * nothing to say.
 */
#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/characters.h"
#include "game/kit/look.h"
#include "game/kit/unlocks.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/clock_text.h"
#include "game/profile/UserData.h"

namespace {

using enum UNLOCK_TYPE;

// These templates turn a field or an enumerator into a function without arguments, so that it fits
// the pointer UnlockRow::reached. score<&UserData::WaveScore>, for example, reads that field at
// each call, so the progress is current.
template <auto member> int score() { return user().*member; }
template <MEDAL_TYPE medal> int medals() { return hub().getCharacterBestMedalCount(medal); }
template <STATUS_ID id> int status() { return user().getStatus(id); }
template <INTEGER_ID id> int counter() { return user().getIntegerCount(id); }
template <CHAR_CONDITION condition> int counted() { return user().conditionDictionary.get(condition); }

struct Wording
{
    // Empty strings instead of null pointers, so a wording that is left out can still be passed on
    // as text.
    const char *korean = "", *english = "";
};

// What wins a character: as it is announced, and as something to do, with how far the player is. '*' stands
// for the number, '@' for the name of the mode.
struct UnlockRow
{
    UNLOCK_TYPE type;
    Wording done;
    Wording goal{};
    int (*reached)() = nullptr; // unset: nothing that somebody could set out to do
    // Has an effect just where a wording contains '@'; some rows set it although their words don't
    // use it.
    MODE_ID mode = MODE_ID::NORMAL;
};
// Shared by modes whose announcement differs in nothing but the mode's name.
constexpr Wording best{"@ 최고기록 *달성!", "@ BEST *"};
constexpr Wording stairsInMode{"@에서 *계단 오르기", "Climb * stairs in @"};
// rowOf returns the first match, so a type should appear once. A WAVE goal of 300 with a score of
// 120 gives "Climb 300 stairs in" plus the mode's name, and "120 / 300". Rows without a function,
// such as EVENT or HIDDEN, can be announced but give no goal. ZOMBIE is the reverse: its
// announcement is empty, but its goal has words.
constexpr UnlockRow unlockRows[] = {
    {BEST,
     {"최고기록 * 계단!", "BEST SCORE *"},
     {"한 번에 *계단 오르기", "Climb * stairs in one run"},
     score<&UserData::BestScore>},
    {TOTAL,
     {"누적 *계단 돌파!", "TOTAL SCORE *"},
     {"모두 합쳐 *계단 오르기", "Climb * stairs in all"},
     score<&UserData::TotalScore>},
    {DAY,
     {"* 일 출석!", "ATTENDANCE * DAYS"},
     {"*일 출석하기", "Check in on * days"},
     counted<CHAR_CONDITION::CONDITION_KUNGFU>},
    {WEEK,
     {"토요일 출석 *회", "SATURDAY ATTENDANCE *"},
     {"토요일에 *번 출석하기", "Check in on * Saturdays"},
     counted<CHAR_CONDITION::CONDITION_MAGICAN>},
    {GAMEOVER,
     {"게임오버 * 회", "GAME OVER *"},
     {"*번 떨어지기", "Fall * times"},
     counted<CHAR_CONDITION::CONDITION_SPECIAL>},
    {WAVE, best, stairsInMode, score<&UserData::WaveScore>, MODE_ID::WAVE},
    // The record counts the one who is chased next.
    {THIEF,
     {"@ *스테이지 성공!", "@ STAGE * CLEAR"},
     {"도둑 *명 잡기", "Catch * thieves"},
     [] { return user().ThiefScore - 1; },
     MODE_ID::THIEF},
    {MEGAVOLT, {"@ 최고기록*달성!", "@ BEST*"}, stairsInMode, score<&UserData::VoltScore>, MODE_ID::MEGAVOLT},
    {PVP,
     {"PVP 승리 *회!", "PVP WIN *"},
     {"온라인 대전 *번 이기기", "Win * online races"},
     [] { return hub().playerInfo.winCount; },
     MODE_ID::REALTIME},
    {MEDAL_SILVER,
     {"은메달*개 획득!", "SILVER MEDAL *"},
     {"은메달 캐릭터 *명", "* characters with a silver medal"},
     medals<MEDAL_TYPE::SILVER>},
    {MEDAL_GOLD,
     {"금메달*개 획득!", "GOLD MEDAL *"},
     {"금메달 캐릭터 *명", "* characters with a gold medal"},
     medals<MEDAL_TYPE::GOLD>},
    {MEDAL_DIAMOND,
     {"다이아메달*개 획득!", "DIAMOND MEDAL *"},
     {"다이아 메달 캐릭터 *명", "* characters with a diamond medal"},
     medals<MEDAL_TYPE::DIAMOND>},
    {MEDAL_RAINBOW,
     {"무지개메달*개 획득!", "RAINBOW MEDAL *"},
     {"무지개 메달 캐릭터 *명", "* characters with a rainbow medal"},
     medals<MEDAL_TYPE::RAINBOW>},
    {MEDAL_EMPEROR,
     {"황제메달*개 획득!", "EMPEROR MEDAL*"},
     {"황제 메달 캐릭터 *명", "* characters with an emperor medal"},
     medals<MEDAL_TYPE::EMPEROR>},
    {MEDAL_DUZAZIDE,
     {"무한메달*개 획득!", "DUZAZIDE MEDAL*"},
     {"무한 메달 캐릭터 *명", "* characters with a Duzazide medal"},
     medals<MEDAL_TYPE::DUZAZIDE>},
    {WEEKLY_MISSION, {"주간미션완료!", "WEEKLY MISSION COMPLETE"}},
    {HARD, {"@ 최고기록 * 달성!", "@ BEST *"}, stairsInMode, score<&UserData::HardScore>, MODE_ID::HARD},
    {.type = RELAY, .done = {"@ *성공!", "@ BEST *"}, .mode = MODE_ID::RELAY},
    {BATTLE,
     {"배틀모드 * 승리!", "BATTLE WIN *"},
     {"@에서 *번 이기기", "Win * stages in @"},
     score<&UserData::BattleScore>,
     MODE_ID::BATTLE},
    {STAGE_STAR,
     {"@ 별 *개 수집", "@ STAR *"},
     {"스테이지 별 *개", "* stage stars"},
     [] { return hub().getStageModeStar(); },
     MODE_ID::STAGE},
    {TORCH, best, stairsInMode, score<&UserData::TorchScore>, MODE_ID::TORCH},
    {EVENT, {"이벤트 완료", "EVENT COMPLETE"}},
    {ELEVATOR, {"엘레베이터 탑승 * 회", "ELEVATOR *"}},
    {REVIVE, {"부활 *회", "REVIVAL *"}},
    {BONUS_PLAY,
     {"보너스 * 회 플레이", "BONUS PLAY *"},
     {"보너스 스테이지 *번", "Play * bonus stages"},
     status<STATUS_ID::BONUS_PLAY>},
    {PET_TOTAL,
     {"펫 누적 *계단 돌파!", "PET TOTAL *"},
     {"펫과 함께 *계단", "Climb * stairs with pets"},
     status<STATUS_ID::PET_TOTAL>},
    {CHAR_TITLE,
     {"캐릭터 칭호 * 개 획득", "CHARACTER TITLE *"},
     {"칭호 *개 얻기", "Earn * titles"},
     [] { return user().getCharacterTitleCount(); }},
    {ZOMBIE, {}, {"좀비 모드 *계단", "* stairs in zombie mode"}, score<&UserData::ZombieScore>},
    {DUNGEON,
     {"던전 클리어 * 회", "DUNGEON CLEAR *"},
     {"던전 *번 깨기", "Clear * dungeons"},
     counter<INTEGER_ID::DUNGEON_COMPLETION>,
     MODE_ID::DUNGEON_SOILEDCITY},
    {FURNITURE,
     {"가구 구매 *개", "FURNITURE BUY x *"},
     {"가구 *개 구매하기", "Buy * pieces of furniture"},
     [] { return user().getBuyFurnitureCount(); }},
    {TEAM, best, stairsInMode, score<&UserData::TeamScore>, MODE_ID::TEAM},
    {GLASS, best, stairsInMode, score<&UserData::GlassScore>, MODE_ID::GLASS},
    {SPURT, best, {"@ *단계 깨기", "Clear * stages in @"}, score<&UserData::SpurtScore>, MODE_ID::SPURT},
    {TIME_SECOND, best, stairsInMode, score<&UserData::TimeSecondScore>, MODE_ID::TIME_SECOND},
    {DRIBBLE, best, {"@에서 *점 얻기", "Score * in @"}, score<&UserData::DribbleScore>, MODE_ID::DRIBBLE},
    {RANDOMMISSION, {"랜덤미션 완료", "RANDOM MISSION COMPLETE"}},
    {HIDDEN, {"숨겨진 조건 달성", "HIDDEN"}},
};

// Null for a type without a row; both callers check this before they use it.
const UnlockRow* rowOf(UNLOCK_TYPE type)
{
    const auto row = std::ranges::find(unlockRows, type, &UnlockRow::type);
    return row == std::end(unlockRows) ? nullptr : row;
}

std::string modeName(MODE_ID mode) { return LanguageMgr::Instance()->getModeName(mode); }

// 2550 hundredths are 25.5 seconds.
std::string shortSeconds(int hundredths)
{
    std::string result = std::to_string(hundredths / 100);
    // Single digits keep the zero in front and drop the one at the end: 705 gives "7.05", 1230
    // gives "12.3", and 1200 gives "12".
    if (const int rest = hundredths % 100)
        result += "." + std::to_string(rest / 10) + (rest % 10 ? std::to_string(rest % 10) : "");
    return result;
}

int goalOf(const CharacterAniInfo& character)
{
    if (character.unlockType == BEST) return character.BestCount;
    if (character.unlockType == TOTAL) return character.TotalCount;
    // Matches the THIEF row, which takes one off the record as well, so both sides count thieves
    // already caught. A ConditionCount of 11 and a record of 8 give 7 out of 10.
    if (character.unlockType == THIEF) return character.ConditionCount - 1;
    return character.ConditionCount;
}

UnlockGoal reach(std::string_view words, int current, int goal)
{
    // Progress stays between nothing and the goal: 130 of 100 shows as "100 / 100", and a thief
    // record of 0, which the row turns into -1, shows as 0. std::clamp requires that the goal is
    // not negative.
    current = std::clamp(current, 0, goal);
    // Fills '*' with the goal; any '@' must have been replaced by the caller.
    return {replaced(words, '*', grouped(goal)), current, goal, grouped(current) + " / " + grouped(goal)};
}

}

std::string unlockConditionText(CHAR_ID charID)
{
    const CharacterAniInfo* character = hub().CharacterPath.find(charID);
    if (!character) return {};
    // Goes through goalOf, so the thief count is already one lower here. The PET and TIME branches
    // don't use it.
    const std::string count = std::to_string(goalOf(*character));
    if (character->unlockType == PET) {
        // The announcement knows two pets: the rabbit for the ballerina and the dinosaur for any
        // other character of this type. unlockGoal reads the pet from the record instead.
        const PET_ID pet = charID == CHAR_ID::CHAR_BALLERINA ? PET_ID::PET_RABBIT : PET_ID::PET_DINOSAUR;
        return LanguageMgr::Instance()->getPetName(pet) + text(" 펫 최종 진화", " FINAL LEVEL UP");
    }
    if (character->unlockType == MAP) {
        const FirstMap* map = firstMapOf(charID);
        if (!map) return {};
        return LanguageMgr::Instance()->getMapName(map->map) +
               (isKorean() ? " " + count + "계단 돌파!" : " TOTAL " + count);
    }
    // Has no row because its number is in hundredths and has to be written as seconds: 2550
    // becomes "25.5".
    if (character->unlockType == TIME)
        return modeName(MODE_ID::TIME_ATTACK) +
               replaced(text(" 최고기록 *초", " BEST *"), '*', shortSeconds(character->ConditionCount));
    const UnlockRow* row = rowOf(character->unlockType);
    if (!row) return {};
    // The mode name goes in last, so it is not searched for '*'.
    return replaced(replaced(text(row->done.korean, row->done.english), '*', count), '@',
                    modeName(row->mode));
}

std::optional<UnlockGoal> unlockGoal(const CharacterAniInfo& character)
{
    const LanguageMgr& names = *LanguageMgr::Instance();
    const int goal = goalOf(character);
    if (character.unlockType == PET) {
        // back() must not be called on an empty list, so a record without a pet gives no goal.
        if (character.getPetCondition().empty()) return {};
        // Of several entries the last one is the goal.
        const auto& [pet, level] = character.getPetCondition().back();
        // The wanted level is shown one higher than it is stored: a stored 2 asks for level 3, and
        // a pet at level 1 then shows "1 / 3".
        return reach(names.getPetName(pet) + text(" 레벨 * 만들기", " at level *"), user().getPetLevel(pet),
                     level + 1);
    }
    if (character.unlockType == MAP) {
        const FirstMap* map = firstMapOf(character.charID);
        if (!map) return {};
        // The stairs climbed on a map are counted in conditionDictionary, under the counter that
        // the first map names.
        return reach(names.getMapName(map->map) + text("에서 *계단 오르기", ": climb * stairs"),
                     user().conditionDictionary.get(map->counter), goal);
    }
    // reach() doesn't fit, since a smaller number is the better one. Goal and record swap places
    // instead: with a goal of 2550 and a record of 3000 the pair is 2550 of 3000, or 0.85, and it
    // rises as the record falls. A record of 0 means that there is none yet; it gives 0 of 1 and
    // dashes in place of the time.
    if (character.unlockType == TIME) { // the faster, the better
        const int record = user().TimeScore;
        return UnlockGoal{modeName(MODE_ID::TIME_ATTACK) +
                              replaced(text("를 * 안에 끝내기", " within *"), '*', raceTimeText(goal)),
                          record ? goal : 0, record ? record : 1,
                          (record ? raceTimeText(record) : "-:--.--") + " / " + raceTimeText(goal)};
    }
    const UnlockRow* row = rowOf(character.unlockType);
    // Nothing is returned for a type without a row or for one whose row has no function to measure
    // progress.
    if (!row || !row->reached) return {};
    // Just the mode name is filled in here; '*' is left for reach(), which writes the goal with
    // its digits grouped.
    return reach(replaced(text(row->goal.korean, row->goal.english), '@', modeName(row->mode)),
                 row->reached(), goal);
}

std::string skinConditionText(CHAR_ID charID, int skinIndex)
{
    const CharacterSkinUnlockInfo* skin = hub().getCharacterSkinUnlockInfo(charID, skinIndex);
    // A skin without unlock information has no condition to word.
    if (!skin) return {};
    if (skin->unlockType == SKIN_UNLOCK_TYPE::EVENT)
        return text("이벤트 미션 완료", "Event Mission Complete");
    // Reached by any skin type other than EVENT; unlockCondition is then a score in the team mode.
    return modeName(MODE_ID::TEAM) +
           replaced(text(" 최고기록 *달성!", " BEST *"), '*', std::to_string(skin->unlockCondition));
}

std::string petConditionText(PET_ID petID)
{
    // Pets outside this list have no words. The crown numbers are written into the texts
    // themselves, so both languages must be changed together with the rule they describe.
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
