/*
 * Picks one unfinished feature for the day and holds what is needed to present it. A fixed table
 * describes the features, and a row's test, given a threshold from the hub's catalogue, tells
 * whether the player still has something to do there. _initListContents draws among the rows that
 * pass and keeps the number in the hub and in the save, so a restart on the same day finds the
 * same pick. Number 0 means that nothing is featured; contentsOf turns a number back into its row,
 * and pathOf gives the template to open for it.
 */
#include "game/screens/today/contents.h"

#include "game/core/GameData.h"
#include "game/core/records/modes.h"
#include "game/kit/draws.h"
#include "game/kit/rewards.h"
#include "game/kit/set_products.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/screens/launchers.h"

#include <charconv>

namespace today {
namespace {
using List = TODAYCONTENTS_LIST;

// A complete set gives 0.
int missingOf(std::span<const sets::SetProduct> set)
{
    return static_cast<int>(
        std::ranges::count_if(set, [](const sets::SetProduct& product) { return !isOwned(product.goods); }));
}

// Without isNewGlobalVersion nothing is held back here; with it, the player's own flag decides.
bool isOpened(ONOFF_ID flag) { return !hub().isNewGlobalVersion || user().getOnOff(flag); }
bool hasSpecialMenu() { return isOpened(ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL); }
bool hasSets() { return isOpened(ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SETCOLLECTION); }
int episodeByte(EPISODE_BYTE_DATA_ID id) { return user().getEpisodeByteData(id); }

// A country is open once the easy level of the one before it is done.
bool isTourLeft(int stages, WORLD_COUNTRY_ID country, std::optional<WORLD_COUNTRY_ID> before = {})
{
    // One stage count measures both countries: with 20 stages, France is left while its hard level
    // isn't at 20 and Korea's easy level is at 20. Korea names no country before it, so only the
    // menu and its own hard level count.
    return hasSpecialMenu() && user().getWorldStage(country, WORLD_LEVEL_ID::hard) != stages &&
           (!before || user().getWorldStage(*before, WORLD_LEVEL_ID::easy) == stages);
}

// clang-format off
constexpr Words doubledItems{"오늘 플레이 하면\n 획득한 아이템이 2배로 증가합니다.", "Daily bonus\nAcquired items will be doubled"};
constexpr Words shorterStages{"오늘 플레이 하면\n스테이지 계단 길이가 줄어듭니다.", "Daily bonus\nThe stage stairs have gotten shorter"};
constexpr Words inEpisodes{"스페셜 메뉴에서도 \n플레이할 수 있습니다.", "You can also play \nin the Special Menu"};
// Only the spacing of the Korean differs from inEpisodes.
constexpr Words inWorld{"스페셜 메뉴에서도 \n플레이 할 수 있습니다.", "You can also play \nin the Special Menu"};
constexpr Words inSets{"세트 콜렉션 메뉴에서도 \n플레이 할 수 있습니다.", "You can also play \nin the Set Collection Menu"};

// The rows must stand in the order of their ids, from 1 without gaps, because contentsOf finds a
// row by its position. The threshold means something different from row to row: a last level, a
// number of stages, or how many items of a set may be missing. With a threshold of 10, Dancing
// King passes at level 8, as 8 + 1 < 10, and drops out at 9. Zombie City and the custom gacha
// ignore it.
constexpr Contents allContents[] = {
    {List::DESERTISLAND, "ui_todaycontents_episode_island", CHAR_ID::CHAR_EXPLORER, {"무인도 생존기", "Desert Island"},
     {"오늘 플레이 하면\n 획득한 고기와 나뭇가지가 2배로 증가합니다!", "Daily bonus\nDouble meat and sticks rewards!"},
     Entry::specialMenu, inEpisodes,
     [](int last) { return user().getEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL) < last - 1 && hasSpecialMenu(); }},
    {List::DRAGONTOWER, "ui_todaycontents_episode_dragontower", CHAR_ID::CHAR_KNIGHT, {"드래곤 타워", "Dragon Tower"},
     {"오늘 플레이 하면\n 한 층당 계단이 절반으로 줄어듭니다.", "Daily bonus\nOne floor's stairs will be reduced by half"},
     Entry::specialMenu, inEpisodes,
     [](int last) { return user().getEpisodeData(EPISODE_DATA_ID::DRAGONTOWER_FLOOR) < last && hasSpecialMenu(); }},
    {List::DANCINGKING, "ui_todaycontents_episode_dance", CHAR_ID::CHAR_BGIRL, {"댄싱킹", "Dancing King"},
     {"오늘 플레이 하면\n 획득한 음표가 2배로 증가합니다.", "Daily bonus\nMusic notes acquisition rate doubles"},
     Entry::specialMenu, inEpisodes,
     [](int last) { return episodeByte(EPISODE_BYTE_DATA_ID::DANCINGKING_ROUND_LEVEL) + 1 < last && user().TotalScore >= 10'000; }},
    {List::ZOMBIECITY, "ui_todaycontents_episode_zombiecity", CHAR_ID::CHAR_ZOMBIE, {"좀비 시티", "Zombie City"},
     doubledItems, Entry::specialMenu, inEpisodes,
     [](int) {
         // Owning either the skin or the pet is enough to take it out of the draw.
         return !hub().getIsUnlockSkin(CHAR_ID::CHAR_BODYBUILDER, 2) && !hub().getIsUnlockPet(PET_ID::PET_INFECTEDDOG) &&
                user().TotalScore >= 30'000;
     }},
    {List::FIGHT, "ui_todaycontents_episode_fight", CHAR_ID::CHAR_BOXER, {"격투 대회", "The Big Fight"},
     doubledItems, Entry::specialMenu, inEpisodes,
     [](int last) { return episodeByte(EPISODE_BYTE_DATA_ID::FIGHT_ENEMY_LEVEL) + 1 < last && user().TotalScore >= 50'000; }},
    {List::GHOSTHOUSE, "ui_todaycontents_episode_ghosthouse", CHAR_ID::CHAR_SALESMAN, {"유령의 집", "Ghost House"},
     {"오늘 플레이 하면\n 유령 체력을 2배로 깎습니다.", "Daily bonus\nGhosts lose double the usual health!"},
     Entry::specialMenu, inEpisodes,
     [](int last) { return episodeByte(EPISODE_BYTE_DATA_ID::GHOSTHOUSE_CATCH_COUNT) < last && hasSpecialMenu(); }},
    {List::PIRATE, "ui_todaycontents_setcollection_pirate", CHAR_ID::CHAR_PIRATECREW, {"해적 세트", "Pirate Set"},
     doubledItems, Entry::sets, inSets, [](int left) { return pirateItemCount() > left && hasSets(); }},
    {List::COOKING, "ui_todaycontents_setcollection_cooking", CHAR_ID::CHAR_CHEF, {"요리 세트", "Cooking Set"},
     doubledItems, Entry::sets, inSets, [](int left) { return cookingItemCount() > left && hasSets(); }},
    {List::KOREA, "ui_todaycontents_world_korea", CHAR_ID::CHAR_SALESMAN, {"세계 여행: 한국", "World Tour: Korea"},
     shorterStages, Entry::specialMenu, inWorld, [](int stages) { return isTourLeft(stages, WORLD_COUNTRY_ID::korea); }},
    {List::FRANCE, "ui_todaycontents_world_france", CHAR_ID::CHAR_PAINTER, {"세계 여행: 프랑스", "World Tour: France"},
     shorterStages, Entry::specialMenu, inWorld,
     [](int stages) { return isTourLeft(stages, WORLD_COUNTRY_ID::france, WORLD_COUNTRY_ID::korea); }},
    {List::USA, "ui_todaycontents_world_usa", CHAR_ID::CHAR_FOOTBALL, {"세계 여행: 미국", "World Tour: USA"},
     shorterStages, Entry::specialMenu, inWorld,
     [](int stages) { return isTourLeft(stages, WORLD_COUNTRY_ID::usa, WORLD_COUNTRY_ID::france); }},
    {List::CUSTOM, "ui_todaycontents_gacha_custom", CHAR_ID::CHAR_RAPPER, {"커스텀 뽑기", "Custom Gacha"},
     {"오늘 플레이 하면\n커스텀 뽑기 가격이 줄어들고 \n낮은 확률로 히든 커스텀이 나옵니다.",
      "Daily bonus\nCustom gacha price drops\nHidden custom appears with a low probability"},
     Entry::characters,
     {"캐릭터 선택 \n커스텀 캐릭터 메뉴에서도 \n플레이 할 수 있습니다.", "You can also play in the \ncharacter selection \ncustom character menu."},
     [](int) { const PartCount parts = _getCustomCount(); return parts.owned < parts.total; }},
    {List::DARKFOREST, "ui_todaycontents_adventure_darkforest", CHAR_ID::CHAR_HUNTER, {"어둠의 숲", "Dark Forest"},
     {"오늘 플레이 하면\n획득 경험치가 두배가 됩니다.", "Daily bonus\nEXP gained is doubled."},
     Entry::adventure, {"모험 모드에서도 \n플레이할 수 있습니다.", "You can also play \nin the  Adventure Mode"},
     [](int last) { return user().getAdventureData(ADVENTURE_DATA_ID::DARKFOREST_MAP_LEVEL) < last; }},
};
// clang-format on

int savedNumber(SAVE_DATA key)
{
    // Text that doesn't begin with a number, or one too large for an int, leaves the value at 0,
    // so a save without an earlier pick needs no special case.
    const std::string& saved = SaveData::Instance()->getData(key);
    int value = 0;
    std::from_chars(saved.data(), saved.data() + saved.size(), value);
    return value;
}
}

int pirateItemCount() { return missingOf(sets::pirateProducts); }
int cookingItemCount() { return missingOf(sets::cookingProducts); }

PartCount _getCustomCount()
{
    // Hidden parts count towards the total like normal ones, so the gacha stays a candidate until
    // those are owned as well.
    PartCount count;
    for (const CUSTOM_ID slot :
         {CUSTOM_ID::hair, CUSTOM_ID::top, CUSTOM_ID::face, CUSTOM_ID::pants, CUSTOM_ID::shoes})
        for (const CUSTOM_TYPE type : {CUSTOM_TYPE::normal, CUSTOM_TYPE::hidden})
            for (const std::uint8_t part : partsOf(slot, type)) {
                ++count.total;
                count.owned += user().getIsUnlockCustomCharacter(slot, part);
            }
    return count;
}

const Contents* contentsOf(int number)
{
    // The rows live as long as the program, so callers may keep the pointer and compare two of
    // them to see whether the pick changed.
    return number >= 1 && number <= std::ssize(allContents) ? &allContents[number - 1] : nullptr;
}

std::string_view pathOf(TODAYCONTENTS_LIST id)
{
    // Episode ids start at 0 and the numbers here at 1, so Desert Island, number 1, becomes
    // episode 0 and Ghost House, number 6, episode 5. The id must be that of a row: 0 would give
    // episode -1.
    if (id <= List::GHOSTHOUSE) return episodePath(static_cast<EPISODE_ID>(number(id) - 1));
    if (id == List::PIRATE) return "SetCollection/Pirate/SetCollectPiratePopupPrefab";
    if (id == List::COOKING) return "SetCollection/Cooking/SetCollectionCookingPopupPrefab";
    if (id == List::CUSTOM) return "Custom/CustomBoxPrefab";
    // What remains besides the forest are the three countries, which share one template.
    return id == List::DARKFOREST ? adventurePath : worldPath;
}

// Never the same on two days running, unless there is nothing else.
void _initListContents()
{
    const int day = hub().getNowDay(), lastPick = savedNumber(SAVE_DATA::TODAYCONTENTS_SETNUM);
    // Today's pick is already drawn, so it is only restored. A saved number that fits no row
    // becomes 0.
    if (savedNumber(SAVE_DATA::TODAYCONTENTS_ATTEND) == day) {
        hub().contentsSetnum = contentsOf(lastPick) ? lastPick : 0;
        return;
    }
    std::vector<int>& candidates = hub().todayContentsSelectList;
    candidates.clear();
    for (const Contents& contents : allContents)
        if (contents.isUnfinished(hub().todayInfoDic.at(contents.id).isComplete))
            candidates.push_back(number(contents.id));
    // With 3 and 5 left and 3 featured last time, only 5 remains. If 3 is the only candidate it
    // stays, since erasing it would leave the day empty.
    if (candidates.size() > 1) std::erase(candidates, lastPick);
    hub().contentsSetnum = candidates.empty() ? 0 : drawAny(candidates);
    // The day is stored even when the pick is 0, so a day with nothing to feature isn't drawn
    // again at the next start.
    SaveData::Instance()->setData(SAVE_DATA::TODAYCONTENTS_ATTEND, std::to_string(day));
    SaveData::Instance()->setData(SAVE_DATA::TODAYCONTENTS_SETNUM, std::to_string(hub().contentsSetnum));
    flushSave();
    // Must follow the new contentsSetnum, which the menu button reads when it refreshes.
    refreshMenus();
}

}
