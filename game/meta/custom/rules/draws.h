#pragma once
#include "engine/random.h"
#include "game/meta/custom/rules/part.h"

// What comes out of a box. These read the profile and take random numbers; they change nothing.
namespace custom {

constexpr CUSTOM_ID boxSlots[] = {CUSTOM_ID::hair, CUSTOM_ID::face, CUSTOM_ID::top, CUSTOM_ID::pants,
                                  CUSTOM_ID::shoes};

struct BoxKind
{
    bool isUseTicket = false, isHidden = false, isAllowDuplicate = true;
};

BoxKind gemBox(bool isHiddenDay, Random& random);
BoxKind ticketBox(bool isHiddenDay, Random& random);
BoxKind videoBox(bool isHiddenDay, Random& random);

// There always is one: a box that has nothing new to give gives a double.
CharacterPart drawPart(const BoxKind& box, Random& random);

inline PartCount _getCustomMaxCount() { return countOfType(boxSlots, CUSTOM_TYPE::normal); }
inline PartCount _getHiddenCustomMaxCount() { return countOfType(boxSlots, CUSTOM_TYPE::hidden); }
inline bool isComplete(PartCount count) { return count.owned >= count.total; }

// --- The pet

constexpr PET_CUSTOM_ID petBoxSlots[] = {PET_CUSTOM_ID::hair, PET_CUSTOM_ID::face, PET_CUSTOM_ID::top};
constexpr PET_CUSTOM_ID petSlots[] = {PET_CUSTOM_ID::hair, PET_CUSTOM_ID::face, PET_CUSTOM_ID::top,
                                      PET_CUSTOM_ID::accessory, PET_CUSTOM_ID::wing};
constexpr int partsForOne = 3;

PetPart drawPetPart(Random& random); // never of the slot that came last

// In percent, that dismantling these makes a special part and not a normal one.
int specialOdds(const std::vector<PetPart>& given);
PetPart drawMadePart(int specialOdds, Random& random);

}
