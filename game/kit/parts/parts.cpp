/*
 * Carries out the part operations once for both character and pet, as templates over the slot
 * type. The slot tables behind findSlot say which values exist and what they are called; Wearer
 * names the UserData members that hold copies, worn parts and favourites. Most questions go
 * through findPart, which gives null for an unknown slot or value, and outfits are put in order by
 * knownOutfit before they are worn. The new mark sits on the catalogue entry, not among the copies
 * in the profile.
 */
#include "game/kit/parts.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/parts/slots.h"
#include "game/profile/UserData.h"
#include "game/profile/moved_accessories.h"

#include <algorithm>

namespace {
// Where the character and the pet differ.
template <class Slot> struct Wearer;

// The members are called as (user().*Wearer<Slot>::copies)(slot, value), so the templates need no
// branch for the kind of wearer. Both versions must offer the same names.
template <> struct Wearer<CUSTOM_ID>
{
    static constexpr std::string_view icons = "ui_custom_";
    static constexpr auto hasGot = &UserData::getIsUnlockCustomCharacter;
    static constexpr auto copies = &UserData::getCustomUnlockCount;
    static constexpr auto addCopy = &UserData::addUnlockCustomCharacter;
    static constexpr auto worn = &UserData::getCustomCharacter;
    static constexpr auto wear = &UserData::setCustomCharacter;
    static constexpr auto favorite = &UserData::getCustomFavorite;
    // A moved accessory stays in the slot table and can still be found, but partsOf leaves it out,
    // and so do the counts and hasNewPart.
    static bool isRetired(CUSTOM_ID slot, std::uint8_t value)
    {
        return slot == CUSTOM_ID::accessory && isMovedAccessory(CUSTOM_ACCESSORY_ID{value});
    }
};

template <> struct Wearer<PET_CUSTOM_ID>
{
    static constexpr std::string_view icons = "ui_petcustom_";
    static constexpr auto hasGot = &UserData::getIsUnlockPetCustom;
    static constexpr auto copies = &UserData::getPetCustomUnlockCount;
    static constexpr auto addCopy = &UserData::addUnlockPetCustom;
    static constexpr auto worn = &UserData::getPetCustom;
    static constexpr auto wear = &UserData::setPetCustom;
    static constexpr auto favorite = &UserData::getPetCustomFavorite;
    static bool isRetired(PET_CUSTOM_ID, std::uint8_t) { return false; }
};

// Writes through the pointer from findPart, so the mark is seen by whoever looks the part up next.
// Unknown parts are passed over, and the body never gets a mark.
template <class Slot> void markPartAsNew(Slot slot, std::uint8_t value)
{
    CustomCharacterInfo* part = findPart(slot, value);
    if (part && slot != Slot::body) part->isNew = true;
}

// A slot that the outfit doesn't contain reads as 0, the empty part.
template <class Slot> std::uint8_t valueIn(const CustomOutfit<Slot>& outfit, Slot slot)
{
    const auto found = outfit.find(slot);
    return found == outfit.end() ? 0 : found->second;
}

// Wearing nothing is one candidate beside the owned parts: an optional slot with three owned parts
// has four. A slot that isn't optional must have at least one owned part, since an empty list has
// nothing to pick from.
template <class Slot> std::uint8_t anyOwnedPart(Slot slot)
{
    std::vector<std::uint8_t> candidates;
    if (isOptional(slot)) candidates.push_back(0);
    for (const std::uint8_t value : findSlot(slot)->values())
        if (isOwned(slot, value)) candidates.push_back(value);
    return candidates[static_cast<std::size_t>(
        World::current().random.range(0, static_cast<int>(candidates.size())))];
}
}

template <class Slot> bool isOptional(Slot slot)
{
    const PartSlot<Slot>* row = findSlot(slot);
    return row && row->isOptional;
}

template <class Slot> std::vector<std::uint8_t> partsOf(Slot slot)
{
    const PartSlot<Slot>* row = findSlot(slot);
    if (!row) return {};
    std::vector<std::uint8_t> values = row->values();
    std::erase_if(values, [&](std::uint8_t value) { return Wearer<Slot>::isRetired(slot, value); });
    return values;
}

template <class Slot> std::vector<std::uint8_t> partsOf(Slot slot, CUSTOM_TYPE type)
{
    std::vector<std::uint8_t> values = partsOf(slot);
    // The values come from the slot's own table, so findPart has an entry for each and needs no
    // check for null.
    std::erase_if(values, [&](std::uint8_t value) { return findPart(slot, value)->customType != type; });
    return values;
}

template <class Slot> CustomCharacterInfo* findPart(Slot slot, std::uint8_t value)
{
    const PartSlot<Slot>* row = findSlot(slot);
    return row ? row->find(value) : nullptr;
}

template <class Slot> std::string_view partKey(Slot slot, std::uint8_t value)
{
    const PartSlot<Slot>* row = findSlot(slot);
    return row ? row->key(value) : std::string_view();
}

template <class Slot> std::string partName(Slot slot, std::uint8_t value)
{
    const PartSlot<Slot>* row = findSlot(slot);
    return row ? row->name(value) : std::string();
}

// Joins the prefix, the slot, the ending and the key, as in ui_custom_hair_icon_buzzcut. An
// unknown value borrows the key of 0, so the slot still gets a picture name; an unknown slot has
// no keys and ends after the ending.
template <class Slot> std::string partIcon(Slot slot, std::uint8_t value)
{
    std::string icon = std::string(Wearer<Slot>::icons) + std::string(enumName(slot));
    icon += slot == Slot::body ? "_rewardicon" : "_icon";
    if (!findSlot(slot)) return icon;
    return icon + "_" + std::string(partKey(slot, findPart(slot, value) ? value : std::uint8_t{0}));
}

std::string partBadge(CUSTOM_ID slot, std::uint8_t value)
{
    const CustomCharacterInfo* part = findPart(slot, value);
    if (part && part->customType == CUSTOM_TYPE::package)
        if (const auto package = hub().getCustomPackageID(slot, value))
            return "ui_custom_package_icon_" + std::string(enumName(*package));
    // Package parts come here too when no package is found for them.
    if (const auto event = hub().getCustomEventID(slot, value))
        return "ui_custom_event_icon_" + std::string(enumName(*event));
    return {};
}

// A part in the catalogue goes by its type alone. Only a value without an entry can pass as the
// empty part, and then it must be 0 in a slot that may stay empty.
template <class Slot> bool isProvided(Slot slot, std::uint8_t value)
{
    const CustomCharacterInfo* part = findPart(slot, value);
    return part ? part->customType == CUSTOM_TYPE::provide : value == 0 && isOptional(slot);
}

template <class Slot> bool isOwned(Slot slot, std::uint8_t value)
{
    // Provided parts are owned without asking the profile, so a part can be owned while copiesOf
    // finds no copy of it.
    return isProvided(slot, value) || (user().*Wearer<Slot>::hasGot)(slot, value);
}

template <class Slot> int copiesOf(Slot slot, std::uint8_t value)
{
    return (user().*Wearer<Slot>::copies)(slot, value);
}

// Take two normal parts, one of them owned, and two package parts, one of them owned: owned is 2
// and total is 3, because the missing package part is left out. An owned part raises both numbers,
// so owned can't exceed total.
template <class Slot> PartCount countOwned(Slot slot)
{
    if (slot == Slot::body) return {};
    PartCount count;
    for (const std::uint8_t value : partsOf(slot)) {
        const CUSTOM_TYPE type = findPart(slot, value)->customType;
        const bool owned = isOwned(slot, value);
        if (owned) ++count.owned;
        if (owned || type == CUSTOM_TYPE::normal || type == CUSTOM_TYPE::special) ++count.total;
    }
    return count;
}

template <class Slot> int countAllOwned()
{
    int owned = 0;
    for (const Slot slot : outfitSlots<Slot>()) owned += countOwned(slot).owned;
    return owned;
}

template <class Slot> void grantPart(Slot slot, std::uint8_t value)
{
    // Must come before the copy is added; afterwards the part would already be owned and never be
    // marked as new.
    if (!isOwned(slot, value)) markPartAsNew(slot, value); // a double is no news
    (user().*Wearer<Slot>::addCopy)(slot, value, false);
}

template <class Slot> bool hasNewPart(Slot slot)
{
    return std::ranges::any_of(partsOf(slot),
                               [&](std::uint8_t value) { return findPart(slot, value)->isNew; });
}

// Walks through all values of the table instead of partsOf, so a mark on a moved accessory is
// cleared as well.
template <class Slot> void clearNewParts()
{
    for (const Slot slot : outfitSlots<Slot>())
        for (const std::uint8_t value : findSlot(slot)->values()) findPart(slot, value)->isNew = false;
}

// Goes by the list of slots, not by what the outfit contains: missing slots are added with 0 and
// slots outside the list are dropped. An outfit of only hair 200, with 200 unknown, comes back
// with 0 everywhere.
template <class Slot> CustomOutfit<Slot> knownOutfit(const CustomOutfit<Slot>& outfit)
{
    CustomOutfit<Slot> known;
    for (const Slot slot : outfitSlots<Slot>()) {
        const std::uint8_t value = valueIn(outfit, slot);
        known[slot] = findPart(slot, value) ? value : 0;
    }
    return known;
}

template <class Slot> CustomOutfit<Slot> wornOutfit()
{
    CustomOutfit<Slot> outfit;
    for (const Slot slot : outfitSlots<Slot>()) outfit[slot] = (user().*Wearer<Slot>::worn)(slot);
    return knownOutfit(outfit);
}

// knownOutfit fills the gaps first, so a slot missing from the outfit is written as 0 and not left
// as it was. To change one part, start from wornOutfit and replace its value.
template <class Slot> void wearOutfit(const CustomOutfit<Slot>& outfit)
{
    for (const auto& [slot, value] : knownOutfit(outfit)) (user().*Wearer<Slot>::wear)(slot, value, false);
}

// For randomFavorite each slot is drawn separately and the stored outfit plays no part, so two
// calls can give different outfits. For the other favourites a slot that wasn't stored comes back
// as 0.
template <class Slot> CustomOutfit<Slot> favoriteOutfit(std::uint8_t index)
{
    const CustomOutfit<Slot> stored = (user().*Wearer<Slot>::favorite)(index);
    CustomOutfit<Slot> outfit;
    for (const Slot slot : outfitSlots<Slot>())
        outfit[slot] = index == randomFavorite ? anyOwnedPart(slot) : valueIn(stored, slot);
    return outfit;
}

// The template bodies are visible only here, so other sources link against the versions made by
// this list. A new template in parts.h needs its line here too, and the list has to stay below the
// definitions.
#define PART_OPERATIONS(Slot)                                                                                \
    template bool isOptional(Slot);                                                                          \
    template std::vector<std::uint8_t> partsOf(Slot);                                                        \
    template std::vector<std::uint8_t> partsOf(Slot, CUSTOM_TYPE);                                           \
    template CustomCharacterInfo* findPart(Slot, std::uint8_t);                                              \
    template std::string_view partKey(Slot, std::uint8_t);                                                   \
    template std::string partName(Slot, std::uint8_t);                                                       \
    template std::string partIcon(Slot, std::uint8_t);                                                       \
    template bool isProvided(Slot, std::uint8_t);                                                            \
    template bool isOwned(Slot, std::uint8_t);                                                               \
    template int copiesOf(Slot, std::uint8_t);                                                               \
    template PartCount countOwned(Slot);                                                                     \
    template int countAllOwned<Slot>();                                                                      \
    template void grantPart(Slot, std::uint8_t);                                                             \
    template bool hasNewPart(Slot);                                                                          \
    template void clearNewParts<Slot>();                                                                     \
    template CustomOutfit<Slot> knownOutfit(const CustomOutfit<Slot>&);                                      \
    template CustomOutfit<Slot> wornOutfit<Slot>();                                                          \
    template void wearOutfit(const CustomOutfit<Slot>&);                                                     \
    template CustomOutfit<Slot> favoriteOutfit<Slot>(std::uint8_t);

PART_OPERATIONS(CUSTOM_ID)
PART_OPERATIONS(PET_CUSTOM_ID)
#undef PART_OPERATIONS

void GameData::setNewCustom(CUSTOM_ID customID, std::uint8_t customValue)
{
    // Only sets the mark: unlike grantPart, it adds no copy and doesn't ask whether the part is
    // already owned.
    markPartAsNew(customID, customValue);
}

void GameData::setNewPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue)
{
    markPartAsNew(customID, customValue);
}
