#pragma once
#include "game/kit/parts.h"
#include "game/kit/rewards.h"

namespace custom {

template <class Slot> struct Part
{
    Slot slot{};
    std::uint8_t value = 0;

    CUSTOM_TYPE type() const { return findPart(slot, value)->customType; }
    bool isOwned() const { return ::isOwned(slot, value); }
    int copies() const { return copiesOf(slot, value); }
    std::string icon() const { return partIcon(slot, value); }
    friend bool operator==(const Part&, const Part&) = default;
};
using CharacterPart = Part<CUSTOM_ID>;
using PetPart = Part<PET_CUSTOM_ID>;

// Slot by slot, and within a slot in the catalogue's order.
template <class Slot, std::size_t count, class Test>
std::vector<Part<Slot>> partsWhere(const Slot (&slots)[count], Test fits)
{
    std::vector<Part<Slot>> parts;
    for (const Slot slot : slots)
        for (const std::uint8_t value : partsOf(slot))
            if (fits(Part<Slot>{slot, value})) parts.push_back({slot, value});
    return parts;
}

template <class Slot, std::size_t count> auto partsOfType(const Slot (&slots)[count], CUSTOM_TYPE type)
{
    return partsWhere(slots, [type](Part<Slot> part) { return part.type() == type; });
}

// Those that can be dismantled: the last copy always stays.
template <class Slot, std::size_t count> auto spareParts(const Slot (&slots)[count])
{
    return partsWhere(slots, [](Part<Slot> part) { return part.copies() >= 2; });
}

template <class Slot, std::size_t count> PartCount countOfType(const Slot (&slots)[count], CUSTOM_TYPE type)
{
    PartCount sum;
    for (const Part<Slot> part : partsOfType(slots, type)) {
        sum.owned += part.isOwned();
        ++sum.total;
    }
    return sum;
}

// One more copy, marked as new if it is the first. This writes the save, with all that was changed before.
Reward grant(CharacterPart part);
Reward grant(PetPart part);

}
