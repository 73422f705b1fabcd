#pragma once
#include "game/core/ids/custom_parts.h"
#include <cstdint>

// A part of the custom character or the custom pet.
struct CustomCharacterInfo
{
    CUSTOM_TYPE customType{};
    CUSTOM_LAYER_ID customLayerID{};
    int price = 0;      // custom points
    bool isNew = false; // received since the game started

    int layerSequence() const { return number(customLayerID); }
};

struct CustomCharacterHairInfo : CustomCharacterInfo
{
    bool isActiveHairBack = false; // a rear layer shows behind the body
};

struct CustomCharacterTopInfo : CustomCharacterInfo
{
    bool isActivePants = true, isActiveShoes = true; // drawn together with it
};

struct CustomCharacterPantsInfo : CustomCharacterInfo
{
    bool isActiveShoes = true;
};

using PetCustomInfo = CustomCharacterInfo;
using PetCustomHairInfo = CustomCharacterHairInfo;

// What a package of parts holds: a part or, with a count, tickets.
struct CustomPackageInfo
{
    CUSTOM_ID customID{};
    std::uint8_t customValue = 0;
    int ticketCount = 0;
};

struct CustomEventInfo
{
    CUSTOM_ID customID{};
    std::uint8_t customValue = 0;
};
