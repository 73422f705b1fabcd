#pragma once
#include "engine/vec2.h"
#include "game/core/ids/catalogue.h"
#include "game/kit/shop/offer.h"

#include <array>
#include <string>
#include <vector>

struct FurnitureInfo;

namespace status {

constexpr FURNITURE_ID furnitureGroups[] = {FURNITURE_ID::WALL, FURNITURE_ID::FLOOR, FURNITURE_ID::SHELF,
                                            FURNITURE_ID::BED, FURNITURE_ID::DECO};

// The first piece of its group, unless the player has placed another that the catalogue knows.
std::string placedKey(FURNITURE_ID group);
const FurnitureInfo& furnitureInfo(FURNITURE_ID group, const std::string& key);
Offer furnitureOffer(FURNITURE_ID group, const std::string& key);

// Five pieces that belong together. In one room, some of them light up and things begin to move.
struct ThemedSet
{
    struct Animation
    {
        std::string_view clip;
        Vec2 at;
        int order;
    };
    std::array<std::string_view, 5> keys; // in the order of FURNITURE_ID
    std::vector<FURNITURE_ID> lit;
    std::vector<Animation> animations;
};
const std::vector<ThemedSet>& themedSets();
const ThemedSet* placedSet();

}
