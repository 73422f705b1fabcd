#pragma once
#include "game/kit/parts.h"

// What a slot's own enumeration, catalogue and table of names say, without their types.
template <class Slot> struct PartSlot
{
    Slot slot;
    bool isOptional;
    CustomCharacterInfo* (*find)(std::uint8_t value);
    std::vector<std::uint8_t> (*values)(); // all that the catalogue holds, in its order
    std::string_view (*key)(std::uint8_t value);
    std::string (*name)(std::uint8_t value);
};

// Nothing for the hair behind the head and for a number that is no slot.
const PartSlot<CUSTOM_ID>* findSlot(CUSTOM_ID slot);
const PartSlot<PET_CUSTOM_ID>* findSlot(PET_CUSTOM_ID slot);
