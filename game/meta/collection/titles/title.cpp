/*
 * Holds the rules for titles: their state comes from the profile, their conditions from the game
 * data, and a Title is just the key into both. claimTitle pays for a ready title and puts it on.
 * The mission functions work from a stored character, blessing count and end time, and easedTarget
 * turns blessings into an easier target. Nothing is kept here between calls, so changes to the
 * profile show at once.
 */
#include "game/meta/collection/titles/title.h"

#include "engine/clock.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/decimal_number.h"
#include "game/kit/claims.h"
#include "game/kit/menus.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"

namespace collection {

bool Title::exists() const { return user().existCharTitle(charID, key); }

const CharacterTitleConditionInfo& Title::record() const
{
    // Both lookups need an existing entry, so ask exists first about a key that comes from a save.
    return hub().characterTitleConditionDic.at(charID).at(key);
}

std::string Title::name() const { return LanguageMgr::Instance()->getCharacterTitle(charID, key); }
int Title::progress() const { return user().getCharTitleCondition(charID, key); }
bool Title::isEarned() const { return user().getCharTitleReward(charID, key); }

std::vector<Title> titlesOf(CHAR_ID charID)
{
    std::vector<Title> titles;
    // A character without records gives an empty list.
    if (const auto* records = hub().characterTitleConditionDic.find(charID))
        for (const auto& [key, record] : *records) titles.push_back({charID, key});
    return titles;
}

std::string earnedTitlesText()
{
    int earned = 0, all = 0;
    for (const auto& [charID, records] : hub().characterTitleConditionDic)
        for (const auto& [key, record] : records) {
            earned += user().getCharTitleReward(charID, key);
            ++all;
        }
    return std::to_string(earned) + "/" + std::to_string(all);
}

// The money counts as earned and has an effect of its own, so it isn't one of the claim's rewards.
bool claimTitle(const Title& title, MONEY_TYPE money, const std::optional<MoneyReport>& report)
{
    const auto earn = [&] {
        // The amount comes from the record and the currency from the caller, so a reward of 10
        // pays 10 of whichever money is passed.
        const int amount = title.record().rewardCount;
        if (report)
            earnMoney(money, amount, *report);
        else
            earnMoney(money, amount);
        user().setCharTitleReward(title.charID, title.key, false);
        user().setCharTitleSelect(title.charID, title.key, false);
        // Runs last, so the menus see the title as earned.
        refreshMenus();
    };
    // exists must come first: isReady looks up the record, which an unknown key doesn't have.
    return claim(title.exists() && title.isReady(), earn, {});
}

Subject subjectOf(CHARACTER_TITLE_CONDITION_TYPE kind)
{
    using enum CHARACTER_TITLE_CONDITION_TYPE;
    if (kind == MODE_BEST || kind == MODE_SCORE || kind == MODE_TOTAL) return Subject::Mode;
    if (kind == MAP_BEST || kind == MAP_SCORE || kind == MAP_TOTAL) return Subject::Map;
    if (kind == PET_BEST || kind == PET_SCORE || kind == PET_TOTAL) return Subject::Pet;
    return Subject::None;
}

bool isAboutOneRun(CHARACTER_TITLE_CONDITION_TYPE kind)
{
    using enum CHARACTER_TITLE_CONDITION_TYPE;
    return subjectOf(kind) != Subject::None && kind != MODE_TOTAL && kind != MAP_TOTAL && kind != PET_TOTAL;
}

bool isTimeLimit(const CharacterTitleConditionInfo& record)
{
    return record.conditionType == CHARACTER_TITLE_CONDITION_TYPE::MODE_BEST &&
           record.condition1 == number(MODE_ID::TIME_ATTACK);
}

Title currentMission()
{
    const auto charID = static_cast<CHAR_ID>(missionCharacter.get());
    // The key may be empty, so callers check it before they ask for the record.
    return {charID, user().getCharTitleMission(charID)};
}

int blessingCount() { return std::clamp(blessings.get(), 0, mostBlessings); }

// The end is stored as seconds since 1970. One too far ahead means that the clock was set back.
std::optional<int> blessingSecondsLeft()
{
    const std::string stored = user().getEventStringData(EVENT_STRING_ID::BUFF_TITLE_TIME);
    const auto end = decimalNumber<std::int64_t>(stored);
    const std::int64_t now = World::current().clock().unixSeconds();
    // Text that is no number is rejected as well. An end equal to now passes and gives 0, which is
    // still a value and counts as running.
    if (!end || *end < now || *end > now + GameData::TITLE_BUFF_TIME) return {};
    return static_cast<int>(*end - now);
}

void restartBlessingTime()
{
    const std::int64_t end = World::current().clock().unixSeconds() + GameData::TITLE_BUFF_TIME;
    user().setEventStringData(EVENT_STRING_ID::BUFF_TITLE_TIME, std::to_string(end));
}

int easedTarget(const CharacterTitleConditionInfo& record, int blessed)
{
    // Multiplies before dividing, so only the final result is cut: one blessing on 33 takes off
    // 495 / 100 = 4. Two blessings turn a score of 1000 into 700, but a time limit of 6000 into
    // 7800. With three, condition2 must stay below about 47 million for the product to fit an int.
    const int ease = blessed * percentPerBlessing * record.condition2 / 100;
    return record.condition2 + (isTimeLimit(record) ? ease : -ease);
}

}
