/*
 * Decides which boxes the event offers, what is in them and how the chances move as boxes are
 * taken. oweBox saves a lot when a box is earned. While it is there, drawBoxes seeds the random
 * numbers with it, so showing the boxes again doesn't roll new ones. takeBox counts the chosen box
 * and clears the lot, after which isBoxDue is false.
 */
#include "game/events/christmas2020/boxes.h"

#include "engine/preferences.h"
#include "game/core/GameData.h"
#include "game/kit/draws.h"
#include "game/profile/UserData.h"

namespace christmas2020 {
namespace {

constexpr std::size_t boxCount = 3;

// The lot of an owed box; 0: there is none. The save has no place for it. Its boxes are drawn by it whenever
// they are shown, and its last bits say which hidden rules held when it was earned. An older game wrote 1.
constexpr std::string_view dueEntry = "christmas2020_box";

constexpr ProfileNumber goldBoxesTaken = EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_GOLDBOX_COUNT;
constexpr ProfileNumber boxesOpened = EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_BOX_COUNT;
// Compared with boxesOpened; countBox draws it anew whenever a Christmas box was due.
constexpr ProfileNumber boxesUntilChristmas = EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_CHRISTMASBOX_COUNT;

// --- Hidden boxes: each is offered while its reward isn't owned and the selection fits.

struct HiddenRule
{
    REWARD_ID reward;
    BOX_ID box;
    bool (*holds)();
};

bool carriesGiftBag()
{
    return hub().SelectCharacter == CHAR_ID::CHAR_CUSTOM &&
           user().getCustomCharacter(CUSTOM_ID::wing) == number(CUSTOM_WING_ID::giftbag);
}

// The order is saved: oweBox writes one bit for each row and drawBoxes reads them back by
// position, so moving or adding a row would misread a box already owed.
constexpr HiddenRule hiddenRules[] = {
    {REWARD_ID::sandman, BOX_ID::beach, [] { return hub().SelectMap == MAP_ID::MAP_BEACH; }},
    {REWARD_ID::mummy, BOX_ID::desert, [] { return hub().SelectMap == MAP_ID::MAP_DESERT; }},
    {REWARD_ID::bodyghost, BOX_ID::cemetery, [] { return hub().SelectMap == MAP_ID::MAP_CEMETERY; }},
    {REWARD_ID::santasalesman, BOX_ID::salesman,
     [] { return hub().SelectCharacter == CHAR_ID::CHAR_SALESMAN && hub().SelectMap == MAP_ID::MAP_WINTER; }},
    {REWARD_ID::rudolph, BOX_ID::rudolph, [] { return hub().SelectPet == PET_ID::PET_RUDOLPH; }},
    {REWARD_ID::christmaself, BOX_ID::giftbag, carriesGiftBag},
};

// --- Currency: an ordinary box holds less the more of its kind were taken today.

using TierLimits = std::array<int, 3>; // the last counts that get the first three amounts

struct CurrencyRow
{
    MYSTERY_ITEM_TYPE type;
    int weight; // of ordinary and gold boxes alike
    ProfileNumber taken;
    TierLimits limits;
    int amounts[4];
};

// The counts stop here, far above the last limit of 14, so the smallest amount stays.
constexpr int mostCounted = 100;
constexpr TierLimits completeLimits{0, 2, 5};
constexpr CurrencyRow currencyRows[] = {
    {MYSTERY_ITEM_TYPE::GOLD,
     2,
     EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_COIN_COUNT,
     {4, 9, 14},
     {300, 200, 100, 50}},
    {MYSTERY_ITEM_TYPE::GEM,
     2,
     EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_GEM_COUNT,
     {2, 5, 8},
     {100, 50, 30, 10}},
    {MYSTERY_ITEM_TYPE::CRYSTAL,
     3,
     EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_CRYSTAL_COUNT,
     {2, 5, 8},
     {50, 30, 10, 5}},
    {MYSTERY_ITEM_TYPE::CUSTOM_POINT,
     3,
     EVENT_BYTE_ID::EVENT_CHRISTMAS2020_REWARD_CUSTOMPOINT_COUNT,
     {2, 5, 8},
     {50, 30, 10, 5}},
};

Reward _getNormalReward()
{
    const CurrencyRow row = drawWeighted(currencyRows, &CurrencyRow::weight);
    const TierLimits& limits = hub().isCompleteChristmas2020Box ? completeLimits : row.limits;
    // lower_bound finds the first limit that isn't below the count. For coins with 4, 9 and 14, a
    // count of 4 gives 300, 5 gives 200, and 15 passes the last limit and gives 50.
    return {row.type, row.amounts[std::ranges::lower_bound(limits, row.taken.get()) - limits.begin()]};
}

Reward _getBigReward()
{
    using Row = std::pair<Reward, int>;
    constexpr Row rows[] = {{Reward::coins(1000), 2},
                            {Reward::gems(200), 3},
                            {Reward::crystals(100), 2},
                            {Reward::customPoints(100), 3}};
    return drawWeighted(rows, &Row::second).first;
}

int drawBetween(int least, int most) { return World::current().random.range(least, most + 1); }

bool drawGoldBox()
{
    // The chance falls with each gold box taken, from 200 in 1000 to 1, and stays there from the
    // third on.
    constexpr int perMille[] = {200, 100, 50, 1};
    return drawBetween(0, 999) < perMille[std::min(goldBoxesTaken.get(), 3)];
}

void countBox(const Box& box, bool wasChristmasBoxDue)
{
    boxesOpened.add(1);
    if (wasChristmasBoxDue) {
        const bool isTaken = box.id == BOX_ID::christmas;
        if (isTaken) christmasRewardsTaken.add(1);
        // A taken Christmas box is followed by a longer wait than one passed over. With 10 drawn,
        // ten boxes are opened first and the eleventh offer is due to have the next.
        boxesUntilChristmas.set(isTaken ? drawBetween(8, 14) : drawBetween(2, 6));
        boxesOpened.set(0);
    }
    // A gold box leaves here, so its contents don't lower the ordinary amounts.
    if (box.id == BOX_ID::gold) return goldBoxesTaken.add(1);
    for (const CurrencyRow& row : currencyRows)
        if (row.type == box.reward.type) row.taken.set(std::min(row.taken.get() + 1, mostCounted));
}

}

void oweBox()
{
    World& world = World::current();
    // The lot starts at 1 or more, so after six doublings it is at least 64 and can't be taken for
    // the older game's 1. From 1, with only the first and fifth rules holding, it becomes 98, or
    // 1100010 in binary.
    int lot = world.random.range(1, 1 << 20);
    for (const HiddenRule& rule : hiddenRules) lot = 2 * lot + rule.holds();
    world.preferences().set(dueEntry, lot);
    flushSave();
}

bool isBoxDue() { return World::current().preferences().number(dueEntry) > 0; }

BoxOffer drawBoxes()
{
    World& world = World::current();
    // Put back at the end; otherwise the saved lot would also fix the random numbers drawn after
    // this.
    const Random others = world.random;
    const std::int64_t lot = world.preferences().number(dueEntry);
    if (lot > 0) world.random.reseed(static_cast<std::uint64_t>(lot));

    BoxOffer offer;
    std::vector<Box>& boxes = offer.boxes;
    for (std::size_t bit = std::size(hiddenRules); const HiddenRule& rule : hiddenRules) {
        // The first rule's bit is the highest, hence the count down from 5. An older 1 carries no
        // bits, so the current selection decides.
        const bool held = lot > 1 ? (lot >> --bit & 1) == 1 : rule.holds();
        if (held && !isUnlockReward(rule.reward))
            boxes.push_back({rule.box, rewardOf(rule.reward), rule.reward});
    }

    const bool hasRoom = boxes.size() < boxCount;
    const int taken = christmasRewardsTaken.get();
    int colour = number(BOX_ID::red);
    if (taken < rewardsInRow) {
        // A later one can be due without room; countBox then treats it as passed over and draws
        // the short wait.
        offer.isChristmasBox = taken == 0 ? hasRoom : boxesOpened.get() >= boxesUntilChristmas.get();
        if (offer.isChristmasBox && hasRoom)
            boxes.push_back({BOX_ID::christmas, rewardOf(REWARD_ID{taken}), REWARD_ID{taken}});
    } else if (hasRoom && drawGoldBox()) {
        boxes.push_back({BOX_ID::gold, _getBigReward()});
        ++colour;
    }
    while (boxes.size() < boxCount) boxes.push_back({BOX_ID{colour++}, _getNormalReward()});

    // Without the shuffle, a hidden, Christmas or gold box would always stand first.
    for (int last = static_cast<int>(boxCount) - 1; last > 0; --last)
        std::swap(boxes.begin()[last], boxes.begin()[drawBetween(0, last)]);
    if (lot > 0) world.random = others;
    return offer;
}

void takeBox(const BoxOffer& offer, int index, Callback<> closed)
{
    const Box& box = offer.boxes.at(static_cast<std::size_t>(index));
    countBox(box, offer.isChristmasBox);
    World::current().preferences().set(dueEntry, 0); // what is missing may come back from the older save
    showRewardPanel(box.reward, std::move(closed));
    hub().eventChristmas2020RewardInfo = rewardInfoOf(box);
    hub().isClearStage = true;
}

// What id and count mean depends on the type: a character's id goes with its skin index, while 300
// coins become 0 and 300.
EventChristmas2020RewardInfo rewardInfoOf(const Box& box)
{
    using enum MYSTERY_ITEM_TYPE;
    const Reward& reward = box.reward;
    const auto info = [&](int id, int count) {
        return EventChristmas2020RewardInfo{box.id, reward.type, id, count, box.rewardID};
    };
    switch (reward.type) {
    case CHARACTER:
    case SKIN:
        return info(number(reward.charID), reward.skinIndex);
    case PET:
        return info(number(reward.petID), 0);
    case RIZUDO_SKIN:
        return info(reward.count, 0);
    default:
        return info(reward.skinIndex, reward.count); // a part's slot and value, or 0 and an amount
    }
}

}
