#include "game/meta/missions/weekly.h"

#include "engine/clock.h"
#include "game/core/GameData.h"
#include "game/kit/CharacterRoulette.h"
#include "game/kit/boxes.h"
#include "game/kit/claims.h"
#include "game/kit/draws.h"
#include "game/kit/look.h"
#include "game/kit/showcase.h"
#include "game/kit/unlocks.h"
#include "game/localisation/text.h"
#include "game/meta/missions/MissionManager.h"
#include "game/profile/UserData.h"
#include "game/profile/weekly_records.h"
#include "game/visuals/sounds.h"

namespace missions {
namespace {

using WeeklyType = WEEKLY_REWARD_CHARACTER_TYPE;

// The characters of a set follow one another in their enum.
struct WeeklySet
{
    WeeklyType first, last;
    const char *korean, *english;
};

// In the order of WEEKLY_MISSION_SET.
constexpr auto weeklySets = [] {
    using enum WEEKLY_REWARD_CHARACTER_TYPE;
    return std::to_array<WeeklySet>({
        {CHAR_GWANU, CHAR_DIAOCHAN, "삼국지", "Three Kingdoms"},
        {CHAR_HERMES, CHAR_POSEIDON, "그리스의 신들", "Greek Gods"},
        {CHAR_GRIMREAPER, CHAR_PUPPET, "할로윈", "Halloween"},
        {CHAR_INVISIBLE, CHAR_PSYCHOKINESIS, "초능력자", "Superpowers"},
        {CHAR_ARCHER, CHAR_SWIMMER, "국가대표", "Champions"},
        {CHAR_MEDUSA, CHAR_ENT, "반인반수", "Half Human"},
        {CHAR_SKATEBOARDER, CHAR_INLINE, "라이더", "Riders"},
        {CHAR_GROOM, CHAR_BRIDE, "결혼식", "The Wedding"},
        {CHAR_ORC, CHAR_FAIRY, "판타지", "Fantasy"},
        {CHAR_TINWOODMAN, CHAR_COWARDLYLION, "오즈의 마법사", "The Wizard of Oz"},
        {CHAR_HOLMES, CHAR_CLIENT, "셜록 홈즈", "Sherlock Holmes"},
        {CHAR_ASTAROTH, CHAR_ABADDON, "마계의 군주", "Demon Lords"},
        {CHAR_ZHUGELIANG, CHAR_SIMAYI, "책사", "Strategists"},
        {CHAR_ALICE, CHAR_CARDSOLDIER, "이상한 나라", "Wonderland"},
    });
}();

const WeeklySet& rowOf(WEEKLY_MISSION_SET set) { return weeklySets.at(static_cast<std::size_t>(set)); }

std::vector<CHAR_ID> charactersOf(const WeeklySet& set)
{
    std::vector<CHAR_ID> characters;
    for (int type = number(set.first); type <= number(set.last); ++type)
        characters.push_back(hub().getWeeklyCharacterID(WeeklyType{type}));
    return characters;
}

// The first set is one that is well known where the player lives.
bool suitsFirstWeek(WEEKLY_MISSION_SET set)
{
    const bool isEastAsian = currentLanguage() <= LANGUAGE_TYPE::LANGUAGE_CHINESE_TCH;
    return set == WEEKLY_MISSION_SET::GREECE_GOD ||
           set == (isEastAsian ? WEEKLY_MISSION_SET::THREE_KINGDOM : WEEKLY_MISSION_SET::OZ);
}

std::optional<WEEKLY_MISSION_SET> _getWeeklyMissionSet()
{
    if (user().missionWeeklyNowSet) return user().missionWeeklyNowSet;
    const bool isFirst = !user().iconDictionary.get(ICON_ID::IS_FIRST_WEEKLY_MISSION);
    std::vector<WEEKLY_MISSION_SET> candidates;
    for (const WEEKLY_MISSION_SET set : enumValues<WEEKLY_MISSION_SET>())
        if (!user().isCompleteWeeklySet.get(set) && (!isFirst || suitsFirstWeek(set)))
            candidates.push_back(set);
    if (isFirst) user().updateIconNew(ICON_ID::IS_FIRST_WEEKLY_MISSION, true);
    if (candidates.empty()) return std::nullopt;
    return drawAny(candidates);
}

// A set stays in progress until all of its characters are owned.
std::optional<WEEKLY_MISSION_SET> _selectWeeklySet()
{
    const auto isOwned = [](CHAR_ID charID) { return hub().getIsUnlockCharacter(charID); };
    while (const auto set = _getWeeklyMissionSet()) {
        const bool isComplete = std::ranges::all_of(charactersOf(rowOf(*set)), isOwned);
        user().missionWeeklyNowSet = isComplete ? std::nullopt : set;
        if (isComplete) user().isCompleteWeeklySet.set(*set, true);
        user().store(SAVE_DATA::MISSION_WEEKLY_NOW_SET, true);
        if (!isComplete) return set;
    }
    return std::nullopt;
}

void showWeeklyPopup(Object& object, const WeeklySet& set, std::function<void(WeeklyType)> store)
{
    const std::vector<CHAR_ID> characters = charactersOf(set);
    auto& roulette = object.add<CharacterRoulette>();
    roulette.initRoulette(text(set.korean, set.english), characters, [=](CHAR_ID chosen) {
        const auto place = std::ranges::find(characters, chosen) - characters.begin();
        store(WeeklyType{number(set.first) + static_cast<int>(place)});
    });
    moneyStrip(Layout(roulette))
        .label(text("이번 주의 캐릭터를 뽑으세요!", "Pick this week's character!"), {0, 4},
               within(Type::title, {660, 60}));
}

void giveWeeklyReward(const WeeklyMissionData& mission)
{
    if (mission.rewardType == WEEKLY_REWARD_TYPE::CHARACTER)
        return showUnlockRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER,
                                     number(hub().getWeeklyCharacterID(mission.characterType)));
    if (mission.rewardType == WEEKLY_REWARD_TYPE::MYSTERYBOX) {
        showMysteryBox();
    } else {
        earnMoney(MONEY_TYPE::GOLD, MISSION_WEEKLY_COIN_COUNT);
        flushSave();
    }
    playSound("sound_buy");
}

}

int chooseWeeklyItem(StageMgr&, const NewStair&)
{
    return user().getIsClearWeeklyMission() ? StairItemRow::nothing : 0;
}

void takeWeeklyItem(StageMgr&, int)
{
    ++user().weeklyItemCount;
    user().store(SAVE_DATA::MISSION_WEEKLY_ITEM_COUNT);
}

std::string weeklyItemClip(int, std::string_view state)
{
    const std::vector<WeeklyMissionData> missions = user().getWeeklyMissionData();
    const WeeklyType type = missions.empty() ? WeeklyType{} : missions.back().characterType;
    return "weekly_" + hub().getWeeklyItemName(type).append(state);
}

void openWeeklySelect(Object& object, const Opening& with)
{
    const auto set = _selectWeeklySet();
    if (!set) {
        object.destroy();
        return Callback<>(with.closed).answer();
    }
    showWeeklyPopup(object, rowOf(*set), [closed = with.closed](WeeklyType chosen) {
        _updateWeeklyMission(chosen);
        showMissionUI(MAIN_MISSION_TYPE::WEEKLY, closed);
    });
}

void previewWeeklySelect()
{
    showWeeklyPopup(uiRoot().addChild("weeklySelect"), rowOf(WEEKLY_MISSION_SET::GREECE_GOD),
                    [](WeeklyType) {});
}

void _updateWeeklyMission(WeeklyType characterType)
{
    UserData& profile = user();
    profile.weeklyMissionDataList.clear();
    profile.addWeeklyMissionData(WEEKLY_REWARD_TYPE::COIN, characterType, 20, MISSION_WEEKLY_COIN_COUNT);
    profile.addWeeklyMissionData(WEEKLY_REWARD_TYPE::MYSTERYBOX, characterType, 70, 1);
    profile.addWeeklyMissionData(WEEKLY_REWARD_TYPE::CHARACTER, characterType, 140, 1);
    profile.updateIconNew(ICON_ID::IS_UPDATE_NOW_DAY, false);

    constexpr int daysToFriday[] = {5, 4, 3, 2, 1, 7, 6}; // from Sunday on
    profile.weeklyMissionUpdateDate = hub().getNowWeeklyMissionDay();
    profile.nextWeeklyMissionDay = daysToFriday[World::current().clock().local().dayOfWeek];
    profile.weeklyItemCount = 0;
    using enum SAVE_DATA;
    profile.store(
        {MISSION_WEEKLY, MISSION_WEEKLY_UPDATE_DATE, MISSION_WEEKLY_NEXT_DAY, MISSION_WEEKLY_ITEM_COUNT},
        true);
}

bool isWeeklyDue(const WeeklyMissionData& mission)
{
    return !mission.isGetReward && user().weeklyItemCount >= mission.condition;
}

bool claimWeekly(int index)
{
    const std::vector<WeeklyMissionData> missions = user().getWeeklyMissionData();
    if (index >= std::ssize(missions)) return false;
    const WeeklyMissionData& mission = missions[static_cast<std::size_t>(index)];
    return claimBy(
        isWeeklyDue(mission), [index] { markWeeklyTaken(index); }, [&] { giveWeeklyReward(mission); });
}

}
