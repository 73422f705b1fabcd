#include "game/meta/shops/unlock_goals.h"

#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/characters.h"
#include "game/kit/look.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

using enum UNLOCK_TYPE;

namespace {
const GameData& hub() { return *GameData::Instance(); }
const UserData& user() { return *UserData::Instance(); }
template <auto member> int score() { return user().*member; }
template <MEDAL_TYPE medal> int medals() { return hub().getCharacterBestMedalCount(medal); }
template <STATUS_ID id> int status() { return user().getStatus(id); }
template <CHAR_CONDITION condition> int counted() { return user().conditionDictionary.get(condition); }

// '*' stands for the number to reach.
struct GoalRow
{
    UNLOCK_TYPE type;
    const char *korean, *english;
    int (*current)();
};
constexpr GoalRow goals[] = {
    {BEST, "한 번에 *계단 오르기", "Climb * stairs in one run", score<&UserData::BestScore>},
    {TOTAL, "모두 합쳐 *계단 오르기", "Climb * stairs in all", score<&UserData::TotalScore>},
    {DAY, "*일 출석하기", "Come back on * days", counted<CHAR_CONDITION::CONDITION_KUNGFU>},
    {WEEK, "토요일에 *번 오르기", "Climb on * Saturdays", counted<CHAR_CONDITION::CONDITION_MAGICAN>},
    {GAMEOVER, "*번 떨어지기", "Fall * times", counted<CHAR_CONDITION::CONDITION_SPECIAL>},
    {WAVE, "웨이브 모드 *계단", "* stairs in wave mode", score<&UserData::WaveScore>},
    {MEGAVOLT, "메가볼트 모드 *계단", "* stairs in megavolt mode", score<&UserData::VoltScore>},
    {PVP, "온라인 대전 *번 이기기", "Win * online races", [] { return hub().playerInfo.winCount; }},
    {MEDAL_SILVER, "은메달 캐릭터 *명", "* characters with a silver medal", medals<MEDAL_TYPE::SILVER>},
    {MEDAL_GOLD, "금메달 캐릭터 *명", "* characters with a gold medal", medals<MEDAL_TYPE::GOLD>},
    {MEDAL_DIAMOND, "다이아 메달 캐릭터 *명", "* characters with a diamond medal",
     medals<MEDAL_TYPE::DIAMOND>},
    {MEDAL_RAINBOW, "무지개 메달 캐릭터 *명", "* characters with a rainbow medal",
     medals<MEDAL_TYPE::RAINBOW>},
    {MEDAL_EMPEROR, "황제 메달 캐릭터 *명", "* characters with an emperor medal",
     medals<MEDAL_TYPE::EMPEROR>},
    {MEDAL_DUZAZIDE, "무한 메달 캐릭터 *명", "* characters with an infinite medal",
     medals<MEDAL_TYPE::DUZAZIDE>},
    {HARD, "하드 모드 *계단", "* stairs in hard mode", score<&UserData::HardScore>},
    {BATTLE, "배틀 모드 *계단", "* stairs in battle mode", score<&UserData::BattleScore>},
    {STAGE_STAR, "스테이지 별 *개", "* stage stars", [] { return hub().getStageModeStar(); }},
    {TORCH, "횃불 모드 *계단", "* stairs in torch mode", score<&UserData::TorchScore>},
    {BONUS_PLAY, "보너스 스테이지 *번", "Play * bonus stages", status<STATUS_ID::BONUS_PLAY>},
    {PET_TOTAL, "펫과 함께 *계단", "Climb * stairs with pets", status<STATUS_ID::PET_TOTAL>},
    {CHAR_TITLE, "칭호 *개 얻기", "Earn * titles", [] { return user().getCharacterTitleCount(); }},
    {ZOMBIE, "좀비 모드 *계단", "* stairs in zombie mode", score<&UserData::ZombieScore>},
    {DUNGEON, "던전 *번 깨기", "Clear * dungeons",
     [] { return user().getIntegerCount(INTEGER_ID::DUNGEON_COMPLETION); }},
    {FURNITURE, "가구 *개 모으기", "Own * pieces of furniture", [] { return user().getBuyFurnitureCount(); }},
    {TEAM, "팀 모드 *계단", "* stairs in team mode", score<&UserData::TeamScore>},
    {GLASS, "유리 계단 모드 *계단", "* stairs in glass mode", score<&UserData::GlassScore>},
    {SPURT, "스퍼트 모드 *단계", "Stage * in spurt mode", score<&UserData::SpurtScore>},
    {TIME_SECOND, "타임 세컨드 모드 *계단", "* stairs in time-second mode",
     score<&UserData::TimeSecondScore>},
    {DRIBBLE, "드리블 모드 *계단", "* stairs in dribble mode", score<&UserData::DribbleScore>},
};

UnlockGoal reach(std::string_view words, int current, int goal)
{
    current = std::clamp(current, 0, goal);
    return {replaced(words, '*', grouped(goal)), current, goal, grouped(current) + " / " + grouped(goal)};
}

// Hundredths of a second, as 1:05.43.
std::string clockText(int hundredths)
{
    const auto two = [](int number) { return (number < 10 ? "0" : "") + std::to_string(number); };
    return std::to_string(hundredths / 6000) + ":" + two(hundredths / 100 % 60) + "." + two(hundredths % 100);
}
}

std::optional<UnlockGoal> unlockGoal(const CharacterAniInfo& character)
{
    const LanguageMgr& names = *LanguageMgr::Instance();
    const int count = character.ConditionCount;
    switch (character.unlockType) {
    case BEST:
        return reach(text(goals[0].korean, goals[0].english), goals[0].current(), character.BestCount);
    case TOTAL:
        return reach(text(goals[1].korean, goals[1].english), goals[1].current(), character.TotalCount);
    case PET: {
        if (character.getPetCondition().empty()) return {};
        const auto& [pet, level] = character.getPetCondition().back();
        return reach(names.getPetName(pet) + text(" 레벨 * 만들기", " at level *"), user().getPetLevel(pet),
                     level + 1);
    }
    case MAP: {
        const FirstMap* map = firstMapOf(character.charID);
        if (!map) return {};
        return reach(names.getMapName(map->map) + text("에서 *계단 오르기", ": climb * stairs"),
                     user().conditionDictionary.get(map->counter), count);
    }
    case TIME: { // the faster, the better
        const int best = user().TimeScore;
        return UnlockGoal{replaced(text("타임 어택을 * 안에", "Time attack within *"), '*', clockText(count)),
                          best ? count : 0, best ? best : 1,
                          (best ? clockText(best) : "-:--.--") + " / " + clockText(count)};
    }
    case THIEF: // the record counts the one who is chased next
        return reach(text("도둑 *명 잡기", "Catch * thieves"), user().ThiefScore - 1, count - 1);
    default:
        break;
    }
    const auto* row = std::ranges::find(goals, character.unlockType, &GoalRow::type);
    if (row == std::end(goals)) return {};
    return reach(text(row->korean, row->english), row->current(), count);
}

std::optional<Price> priceOf(const CharacterAniInfo& character)
{
    const auto within = [type = character.unlockType](UNLOCK_TYPE first, UNLOCK_TYPE last) {
        return type >= first && type <= last;
    };
    if (character.unlockType == GEM) return Price{MONEY_TYPE::GEM, character.price};
    if (character.unlockType == EVENT) return Price{MONEY_TYPE::CRYSTAL, character.price};
    const bool isForCoins = within(PET, MAP) || within(GOLD, GOLD) || within(WEEKLY_MISSION, ATTEND) ||
                            within(RELAY, DRAGON_MODE) || within(ELEVATOR, ELEVATOR) ||
                            within(RANDOMMISSION, RANDOMMISSION) || within(LIMITED, LIMITED) ||
                            within(CUSTOM, PETAWAKEN) || within(SPECIAL, SPECIAL);
    if (!isForCoins) return {};
    return Price{MONEY_TYPE::GOLD, character.price};
}

std::string_view moneyIcon(const Price& price)
{
    if (price.isSkinTicket) return Kit::ticket;
    return price.money == MONEY_TYPE::GOLD  ? Kit::coin
           : price.money == MONEY_TYPE::GEM ? Kit::gem
                                            : Kit::crystal;
}

namespace {
struct Purse
{
    int UserData::*count;
    SAVE_DATA key;
};
Purse purse(MONEY_TYPE money)
{
    if (money == MONEY_TYPE::GOLD) return {&UserData::coinCount, SAVE_DATA::COIN_COUNT};
    if (money == MONEY_TYPE::GEM) return {&UserData::gemCount, SAVE_DATA::GEM_COUNT};
    return {&UserData::crystalCount, SAVE_DATA::CRYSTAL_COUNT};
}
}

int balance(const Price& price)
{
    return price.isSkinTicket ? user().getTicketCount(TICKET_ID::SKIN) : user().*purse(price.money).count;
}

bool pay(const Price& price)
{
    UserData& user = *UserData::Instance();
    const int left = balance(price) - price.amount;
    if (price.amount < 0 || left < 0) return false;
    if (price.isSkinTicket) return user.setTicketCount(TICKET_ID::SKIN, left), true;
    const Purse from = purse(price.money);
    user.*from.count = left;
    user.store(from.key);
    return true;
}
