#include "game/platform/purchases/coupons.h"

#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/feature.h"
#include "game/kit/rewards.h"
#include "game/platform/ConnectPanel.h"
#include "game/platform/RequestServer.h"
#include "game/platform/json/JsonFields.h"
#include "game/platform/purchases/products.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"
#include "game/profile/profile_number.h"

// What the codes of the game server grant. Whatever is accepted is stored at once: the server won't take the
// coupon a second time.

namespace {
// A gift takes nothing away: whoever has more keeps it.
void raiseTo(int least, ProfileNumber number) { number.set(std::max(number.get(), least)); }
template <auto... ids> void raises(int n) { (raiseTo(n, ids), ...); }
template <auto id> void clears(int) { ProfileNumber(id).set(0); }
template <auto... ids> void adds(int n) { (ProfileNumber(ids).add(n), ...); }
template <INAPP_ID product> void provides(int) { hub().provideItem(product); }

template <auto member, SAVE_DATA key> void raisesMember(int n)
{
    user().*member = std::max(user().*member, n);
    user().store(key);
}

template <auto member, SAVE_DATA key> void raisesOnline(int n)
{
    localPlayer().*member = std::max(localPlayer().*member, n);
    user().store(key);
}

void setsLosses(int n)
{
    localPlayer().loseCount = n;
    user().store(SAVE_DATA::LOSE_COUNT);
}

void raisePet(PET_ID petID, int experience)
{
    user().updatePetCount(petID, std::max(user().getPetInfo(petID).count, experience), false);
}

void addMoney(int coins, int gems, int crystals, int customPoints = 0)
{
    adds<MONEY_TYPE::GOLD>(coins);
    adds<MONEY_TYPE::GEM>(gems);
    adds<MONEY_TYPE::CRYSTAL>(crystals);
    adds<INTEGER_ID::CUSTOM_POINT>(customPoints);
}

// The levels that the total hasn't reached keep what they have.
template <WORLD_COUNTRY_ID country> void raisesWorldTour(int cleared)
{
    constexpr int stages = 40;
    for (const WORLD_LEVEL_ID level : {WORLD_LEVEL_ID::easy, WORLD_LEVEL_ID::normal, WORLD_LEVEL_ID::hard}) {
        if (cleared < 0) return;
        user().setWorldStage(country, level,
                             std::max(user().getWorldStage(country, level), std::min(cleared, stages)));
        cleared -= stages;
    }
}

template <EVENT_SET_ID set> void showsEmoticons(int)
{
    showRewardPanel({.type = MYSTERY_ITEM_TYPE::EVENT_SET, .count = 0, .skinIndex = number(set)});
}

template <int skinIndex> void showsTavrikSkin(int)
{
    showRewardPanel({.type = MYSTERY_ITEM_TYPE::SKIN,
                     .count = 0,
                     .charID = CHAR_ID::CHAR_TAVRIK,
                     .skinIndex = skinIndex});
}

template <CHAR_ID charID> void showsCharacter(int)
{
    showRewardPanel({.type = MYSTERY_ITEM_TYPE::CHARACTER, .count = 0, .charID = charID});
    if (charID == CHAR_ID::CHAR_DEAN) hub().completeUseCoupon.answer();
}

template <CUSTOM_ACCESSORY2_ID crown> void unlocksAccessory(int)
{
    user().addUnlockCustomCharacter(CUSTOM_ID::accessory2, static_cast<std::uint8_t>(crown), false);
}

constexpr int anyScore = 999'999'999;

constexpr GrantRow grants[] = {
    {1, adds<MONEY_TYPE::GOLD>},
    {2, raisesMember<&UserData::TotalScore, SAVE_DATA::TOTAL_SCORE>, anyScore},
    {3, raisesMember<&UserData::BestScore, SAVE_DATA::BEST_SCORE>},
    {9, adds<MONEY_TYPE::CRYSTAL>},
    {10, adds<MONEY_TYPE::GEM>},
    {11, [](int) { user().initMission(); }},
    {51, provides<INAPP_ID::GOLDEN_PIG>},
    {52, provides<INAPP_ID::GEM_DUCK>},
    {53, provides<INAPP_ID::CUSTOM_PACKAGE_ANIMAL>},
    {54, provides<INAPP_ID::CUSTOM_PACKAGE_HORROR>},
    {91, [](int) { getArcadeMap(); }},
    {701, raisesMember<&UserData::eventItemCount, SAVE_DATA::EVENT_ITEM_COUNT>},
    {801, raisesMember<&UserData::StageScore, SAVE_DATA::STAGE_SCORE>, 75},
    {901, [](int) { user().updateCharUnlock(CHAR_ID::CHAR_BABY, false); }},
    {902, raisesOnline<&PlayerInfo::winCount, SAVE_DATA::WIN_COUNT>},
    {903, setsLosses},
    {910, raisesMember<&UserData::weeklyItemCount, SAVE_DATA::MISSION_WEEKLY_ITEM_COUNT>},
    {911, raisesMember<&UserData::dragonEgg, SAVE_DATA::DRAGON_EGG>},
    {912, raisesMember<&UserData::BattleScore, SAVE_DATA::BATTLE_SCORE>},
    {920, raises<EVENT_ID::EVENT_ITEM_COUNT>},
    {921, raises<EPISODE_DATA_ID::DANCINGKING_ITEM_COUNT>},
    {925, raises<EVENT_ID::EVENT_CHRISTMAS_ITEM_COUNT>},
    {930, raises<EPISODE_DATA_ID::ZOMBIE_WOOD_COUNT>},
    {931, raises<EPISODE_DATA_ID::ZOMBIE_FOOD_COUNT>},
    {932, raises<EPISODE_DATA_ID::ZOMBIE_PILL_COUNT>},
    {933, raises<EVENT_ID::EVENT_NEWYEAR_TWENTY_ITEM_COUNT>},
    {941, raises<EVENT_ID::EVENT_CHILDREN2020_BALLOON_COUNT>},
    {942, raises<EVENT_BYTE_ID::EVENT_CHILDREN2020_KEY_COUNT>, 255},
    {950, raises<INTEGER_ID::CHARMISSION_ITEM_COUNT>},
    {951, raisesMember<&UserData::SpurtScore, SAVE_DATA::SPURT_SCORE>},
    {960, raises<TICKET_ID::CUSTOM>},
    {961, raises<INTEGER_ID::CUSTOM_POINT>},
    {980, raises<TICKET_ID::VIDEOPASS>},
    {981, raises<INTEGER_ID::TOKEN_COUNT>},
    {982, raises<INTEGER_ID::PVE_EXP>},
    {983, raises<EVENT_ID::SETCOLLECTION_ITEM_COUNT1, EVENT_ID::SETCOLLECTION_ITEM_COUNT2,
                 EVENT_ID::SETCOLLECTION_ITEM_COUNT3>},
    {984, raises<EVENT_ID::SETCOLLECTION_COOKING_ITEM_COUNT1, EVENT_ID::SETCOLLECTION_COOKING_ITEM_COUNT2,
                 EVENT_ID::SETCOLLECTION_COOKING_ITEM_COUNT3>},
    {985, raises<EVENT_ID::EVENT_NEWYEAR2023_RIZUDO_COUNT>},
    {986, raises<EVENT_ID::EVENT_NEWSCHOOL2023_ITEM_COUNT>},
    {987, raisesOnline<&PlayerInfo::pvpFourTrophyCount, SAVE_DATA::TROPY_COUNT>},
    {988, raises<EVENT_ID::EVENT_SPRING2023_REWARD_COUNT>},
    {989, raises<EVENT_ID::EVENT_CHILDREN2023_ITEM_COUNT>},
    {990, raises<EVENT_ID::EVENT_CHILDREN2023_MISSION_ITEM_COUNT>},
    {991, raises<EVENT_ISLAND_ID::EVENT_ISLAND_ITEM_BLUE>},
    {992, raises<EVENT_ISLAND_ID::EVENT_ISLAND_ITEM_RED>},
    {993, raises<EVENT_ISLAND_ID::EVENT_ISLAND_ITEM_YELLOW>},
    {995, raises<EPISODE_DATA_ID::DRAGONTOWER_FLOOR>},
    {996, raises<EVENT_ID::EVENT_CHRISTMAS2022_ITEM_COUNT>},
    {997, clears<EPISODE_DATA_ID::DRAGONTOWER_CHALLENGE_COUNT>},
    {998, clears<EPISODE_BYTE_DATA_ID::FIGHT_CHALLENGE_COUNT>},
    {999, raises<EPISODE_DATA_ID::FIGHT_FIST_COUNT>},
    {1000, raisesWorldTour<WORLD_COUNTRY_ID::korea>},
    {1001, raisesWorldTour<WORLD_COUNTRY_ID::france>},
    {1002, raisesWorldTour<WORLD_COUNTRY_ID::usa>},
    {1004, adds<ADVENTURE_DATA_ID::DARKFOREST_MAP_EXP, ADVENTURE_DATA_ID::MAGIC_MAP_EXP>},
    {1005, adds<ADVENTURE_DATA_ID::ADVENTURE_DIAMOND>},
    {1006, [](int n) { raisePet(PET_ID::PET_CUSTOM, n); }},
    {1007, adds<EVENT_ID::EVENT_BOARDGAME2023_ITEM_COUNT>},
    {1008, adds<EVENT_ID::EVENT_BOARDGAME2023_BOOK>},
    {1009, adds<EVENT_ID::EVENT_SUMMER2023_ITEM_COUNT>},
    {1010, adds<EVENT_ID::EVENT_SHINBI2023_ITEM_COUNT>},
    {1011, adds<EVENT_ID::EVENT_GOOGLE2023_ITEM_COUNT>},
    {1012, adds<EVENT_ID::EVENT_HALLOWEEN2023_ITEM_COUNT>},
    {1013, adds<EPISODE_DATA_ID::STARWAR_ITEM_COUNT>},
    {1014, adds<EPISODE_DATA_ID::STARWAR_UPGRADE_ITEM_COUNT>},
    {5001, showsEmoticons<EVENT_SET_ID::tavrik_emoticon>},
    {5002, showsTavrikSkin<1>},
    {5003, unlocksAccessory<CUSTOM_ACCESSORY2_ID::goldcrown>},
    {5004, unlocksAccessory<CUSTOM_ACCESSORY2_ID::silvercrown>},
    {5005, showsTavrikSkin<2>},
    {5006, showsTavrikSkin<3>},
    {5010, showsEmoticons<EVENT_SET_ID::comicBook_emoticon>},
    {5011, showsEmoticons<EVENT_SET_ID::comicBook2_emoticon>},
    {5100, showsCharacter<CHAR_ID::CHAR_DEAN>},
    {5202, showsCharacter<CHAR_ID::CHAR_GOD>},
    {5501, raises<INTEGER_ID::PET_AWAKEN_ITEM_DOG>},
    {5502, raises<INTEGER_ID::PET_AWAKEN_ITEM_CAT>},
    {5503, raises<INTEGER_ID::PET_AWAKEN_ITEM_KANGAROO>},
    {5504, raises<INTEGER_ID::PET_AWAKEN_ITEM_PIG>},
    {5505, raises<INTEGER_ID::PET_AWAKEN_ITEM_GORILLA>},
    {9001, [](int) { addMoney(0, 3000, 500, 500); }},
    {9002, [](int) { addMoney(0, 1000, 1500); }},
    {9003, [](int) { addMoney(30000, 1000, 500); }},
};

const GrantRow* grantOf(int code)
{
    if (const auto row = std::ranges::find(grants, code, &GrantRow::code); row != std::end(grants))
        return row;
    for (const Feature* feature : features())
        for (const GrantRow& row : feature->grants)
            if (row.code == code) return &row;
    return nullptr;
}

// What a code with its amount does; nothing for an unknown one or an amount out of range.
std::function<void()> rewardOfCode(std::optional<int> code, std::optional<int> count)
{
    constexpr int firstPet = 100, lastPet = 199;
    if (!code || !count || *count < 0) return {};
    if (*code >= firstPet && *code <= lastPet) {
        const PET_ID petID{*code - firstPet};
        if (!hub().PetPath.find(petID) || *count > GrantRow{}.most) return {};
        return [=] { raisePet(petID, *count); };
    }
    const GrantRow* row = grantOf(*code);
    if (!row || *count > row->most) return {};
    return [=] { row->grant(*count); };
}

MESSAGE_TYPE acceptCoupon(const JsonFields& answer, const std::string& limitedCoupon)
{
    const auto markUsed = [&] {
        if (!limitedCoupon.empty()) user().addLimitedCoupon(limitedCoupon);
    };
    if (const std::string profile = answer.text("itemdata"); !profile.empty()) {
        if (!user().updateItemData(profile)) return MESSAGE_TYPE::COUPON_NOT_USE;
        markUsed();
    } else {
        const auto grant = rewardOfCode(answer.integer("itemtype"), answer.integer("itemcount"));
        if (!grant) return MESSAGE_TYPE::COUPON_NOT_USE;
        markUsed();
        grant();
    }
    SaveData::Instance()->updateBothCopies();
    return MESSAGE_TYPE::COUPON_COMPLETE;
}

MESSAGE_TYPE takeCouponAnswer(const JsonFields& answer, const std::string& limitedCoupon)
{
    enum { Accepted = -1, Used = 2, NoneLeft = 3, OutOfDate = 4 };
    const std::optional<int> error = answer.integer("error");
    if (!error) return MESSAGE_TYPE::NETWORK_ERROR;
    if (error == Used) return MESSAGE_TYPE::COUPON_USED;
    if (error == NoneLeft) return MESSAGE_TYPE::EVENT_ITEM_EMPTY;
    if (error == OutOfDate) return MESSAGE_TYPE::EVENT_OUT_OF_DATE;
    return error == Accepted ? acceptCoupon(answer, limitedCoupon) : MESSAGE_TYPE::COUPON_NOT_USE;
}
}

std::string comicPrefix(int kind)
{
    constexpr std::pair<std::string_view, const char*> prefixes[] = {
        {"comic_prefix_1", "ca"}, {"comic_prefix_2", "cb"}, {"comic_prefix_3", "cc"}};
    const auto& [name, unlessSet] = prefixes[kind];
    const std::string told = setting(name);
    return told.empty() ? unlessSet : told;
}

std::string comicTestCode(int kind) { return comicPrefix(kind) + "TEST01"; }

void sendCoupon(const std::string& coupon, bool isLimited)
{
    if (!SaveData::Instance()->isOpen()) return hub().showMessageBox(MESSAGE_TYPE::COUPON_NOT_USE);
    hub().limitedCouponName = isLimited ? coupon : std::string();
    RequestServer::Instance()->requestCoupon(coupon, isLimited);
    showConnectPanel();
}

// The limited coupon is forgotten with every answer, or the next ordinary one would use it up.
void GameData::HandleOnHttpRequest(int, const std::string& resData)
{
    hideConnectPanel();
    showMessageBox(takeCouponAnswer(JsonFields(resData), std::exchange(limitedCouponName, {})));
}
