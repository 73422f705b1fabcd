#pragma once
#include "game/core/records/custom_parts.h"

#include <map>
#include <span>
#include <string>
#include <vector>

// The parts of the custom character and of the custom pet, by slot and value. `Slot` is CUSTOM_ID or
// PET_CUSTOM_ID. Any slot and value may be asked for, also those of a stranger.
//
//     for (const std::uint8_t value : partsOf(CUSTOM_ID::hair))
//         if (isOwned(CUSTOM_ID::hair, value)) ui.sprite(partIcon(CUSTOM_ID::hair, value), …);

template <class Slot> using CustomOutfit = std::map<Slot, std::uint8_t>;
using CharacterOutfit = CustomOutfit<CUSTOM_ID>;
using PetOutfit = CustomOutfit<PET_CUSTOM_ID>;

// The slots of an outfit: all but the hair behind the head, which follows the hair.
template <class Slot> std::span<const Slot> outfitSlots();
template <class Slot> bool isOptional(Slot slot); // its value 0 means that nothing is worn

// In the catalogue's order, without the empty part and the accessories that moved to the second slot.
template <class Slot> std::vector<std::uint8_t> partsOf(Slot slot);
template <class Slot> std::vector<std::uint8_t> partsOf(Slot slot, CUSTOM_TYPE type);

// Nothing for the empty part and for an unknown one.
template <class Slot> CustomCharacterInfo* findPart(Slot slot, std::uint8_t value);

template <class Slot> std::string_view partKey(Slot slot, std::uint8_t value); // "buzzcut"; empty if unknown
template <class Slot> std::string partName(Slot slot, std::uint8_t value);     // in the player's language
template <class Slot> std::string partIcon(Slot slot, std::uint8_t value);     // a picture, 120 units square

// The picture of the package or event that a part came from; empty for all others.
std::string partBadge(CUSTOM_ID slot, std::uint8_t value);

template <class Slot> bool isProvided(Slot slot, std::uint8_t value); // everybody has it; so the empty part
template <class Slot> bool isOwned(Slot slot, std::uint8_t value);    // provided, or got
template <class Slot> int copiesOf(Slot slot, std::uint8_t value);    // that the profile holds

// Parts that can't be had from box or shop count towards the total only once they are owned. Skins aren't
// counted.
struct PartCount
{
    int owned = 0, total = 0;
    friend bool operator==(const PartCount&, const PartCount&) = default;
};
template <class Slot> PartCount countOwned(Slot slot);
template <class Slot> int countAllOwned();

// Tells the analytics of every tenth part of the character, each once; for the dressing room when it opens.
void reportPartMilestones();

// One more copy, with its mark as new. The caller writes the save.
template <class Slot> void grantPart(Slot slot, std::uint8_t value);
template <class Slot> bool hasNewPart(Slot slot);
template <class Slot> void clearNewParts();

// Every slot filled, and 0 in place of what is unknown.
template <class Slot> CustomOutfit<Slot> knownOutfit(const CustomOutfit<Slot>& outfit);
template <class Slot> CustomOutfit<Slot> wornOutfit();
template <class Slot> void wearOutfit(const CustomOutfit<Slot>& outfit); // the caller writes the save

// The favourites are numbered from 0; the last is drawn anew each time from what the player owns.
constexpr std::uint8_t randomFavorite = 4;
template <class Slot> CustomOutfit<Slot> favoriteOutfit(std::uint8_t index);
