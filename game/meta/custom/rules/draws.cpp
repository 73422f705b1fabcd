#include "game/meta/custom/rules/draws.h"

#include "game/profile/UserData.h"

#include <algorithm>

namespace custom {
namespace {

constexpr int hiddenCustomProbability = 5; // in 100
constexpr int boxesWithoutDoubles = 5;
constexpr int starterParts = 10;
constexpr int lastSlotPenalty = 5;
constexpr int normalPercent = 10, specialPercent = 30;

struct SlotOdds
{
    CUSTOM_ID slot;
    int inStarterBag, weight;
};
constexpr SlotOdds slotOdds[] = {{CUSTOM_ID::hair, 3, 10},
                                 {CUSTOM_ID::face, 2, 10},
                                 {CUSTOM_ID::top, 2, 10},
                                 {CUSTOM_ID::pants, 2, 10},
                                 {CUSTOM_ID::shoes, 1, 5}};

using Slots = std::vector<CUSTOM_ID>;
using Candidates = std::vector<CharacterPart>;

template <class T> T pickOne(const std::vector<T>& list, Random& random)
{
    return list[static_cast<std::size_t>(random.range(0, static_cast<int>(list.size())))];
}

template <class Slot> Part<Slot> pickInSlot(std::vector<Part<Slot>> parts, Slot slot, Random& random)
{
    std::erase_if(parts, [slot](Part<Slot> part) { return part.slot != slot; });
    return pickOne(parts, random);
}

bool drawHidden(Random& random) { return random.range(0, 100) < hiddenCustomProbability; }

void putIn(Slots& pool, CUSTOM_ID slot, std::ptrdiff_t times)
{
    if (times > 0) pool.insert(pool.end(), static_cast<std::size_t>(times), slot);
}

Slots slotsOf(const Candidates& candidates)
{
    Slots slots;
    for (const CUSTOM_ID slot : boxSlots)
        if (std::ranges::count(candidates, slot, &CharacterPart::slot) > 0) slots.push_back(slot);
    return slots;
}

Candidates _getCustomList()
{
    return partsWhere(
        boxSlots, [](CharacterPart part) { return part.type() == CUSTOM_TYPE::normal && part.isOwned(); });
}

// The first ten parts make two outfits, so that a beginner doesn't stand there with ten shoes.
CUSTOM_ID _getFirstCustomID(const Candidates& owned, Random& random)
{
    Slots bag;
    for (const SlotOdds& odds : slotOdds)
        putIn(bag, odds.slot, odds.inStarterBag - std::ranges::count(owned, odds.slot, &CharacterPart::slot));
    return pickOne(bag, random);
}

// Slots that came lately come less often.
CUSTOM_ID _getRandomCustomID(const Slots& open, Random& random)
{
    const Slots& history = user().randomCustomList;
    Slots pool;
    for (const SlotOdds& odds : slotOdds) {
        if (std::ranges::count(open, odds.slot) == 0) continue;
        const int penalty = !history.empty() && history.back() == odds.slot ? lastSlotPenalty : 0;
        putIn(pool, odds.slot, odds.weight - std::ranges::count(history, odds.slot) - penalty);
    }
    return pickOne(pool.empty() ? open : pool, random);
}

CUSTOM_ID _getHiddenCustomID(Slots open, Random& random)
{
    if (open.size() >= 2) std::erase(open, user().hiddenCustomBan);
    return pickOne(open, random);
}

}

BoxKind gemBox(bool isHiddenDay, Random& random)
{
    const bool isHidden = isHiddenDay && drawHidden(random);
    const int opened = user().getIntegerCount(INTEGER_ID::CUSTOM_BOX_BUY_COUNT);
    return {.isHidden = isHidden, .isAllowDuplicate = isHidden || opened >= boxesWithoutDoubles};
}

BoxKind ticketBox(bool isHiddenDay, Random& random)
{
    const bool isHidden = isHiddenDay && (isComplete(_getCustomMaxCount()) ||
                                          (!isComplete(_getHiddenCustomMaxCount()) && drawHidden(random)));
    return {.isUseTicket = true, .isHidden = isHidden, .isAllowDuplicate = false};
}

BoxKind videoBox(bool isHiddenDay, Random& random) { return {.isHidden = isHiddenDay && drawHidden(random)}; }

CharacterPart drawPart(const BoxKind& box, Random& random)
{
    Candidates candidates = partsOfType(boxSlots, box.isHidden ? CUSTOM_TYPE::hidden : CUSTOM_TYPE::normal);
    if (!box.isAllowDuplicate && !std::ranges::all_of(candidates, &CharacterPart::isOwned))
        std::erase_if(candidates, [](CharacterPart part) { return part.isOwned(); });

    const Slots open = slotsOf(candidates);
    if (box.isHidden) return pickInSlot(candidates, _getHiddenCustomID(open, random), random);
    const Candidates owned = _getCustomList();
    const CUSTOM_ID slot = std::ssize(owned) < starterParts ? _getFirstCustomID(owned, random)
                                                            : _getRandomCustomID(open, random);
    return pickInSlot(candidates, slot, random);
}

PetPart drawPetPart(Random& random)
{
    std::vector<PET_CUSTOM_ID> open(std::begin(petBoxSlots), std::end(petBoxSlots));
    std::erase(open, user().petCustomBan);
    return pickInSlot(partsOfType(petBoxSlots, CUSTOM_TYPE::normal), pickOne(open, random), random);
}

int specialOdds(const std::vector<PetPart>& given)
{
    const auto normals = std::ranges::count(given, CUSTOM_TYPE::normal, &PetPart::type);
    const auto specials = std::ranges::count(given, CUSTOM_TYPE::special, &PetPart::type);
    if (specials == partsForOne) return 100;
    return static_cast<int>(normalPercent * normals + specialPercent * specials);
}

PetPart drawMadePart(int odds, Random& random)
{
    const bool isSpecial = random.range(0, 100) < odds;
    return pickOne(isSpecial ? partsOfType(petSlots, CUSTOM_TYPE::special)
                             : partsOfType(petBoxSlots, CUSTOM_TYPE::normal),
                   random);
}

}
