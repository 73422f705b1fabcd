#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/events.h"
#include "game/core/ids/missions.h"
#include <span>
#include <string_view>

// The characters and their skins as they are delivered. The order is the order of the shop.

struct CharacterRow
{
    CHAR_ID id;
    UNLOCK_TYPE unlockType;
    int condition; // what it asks for: a score, a time, a count …
    int price;
    CHAR_SPECIAL_TYPE specialType = CHAR_SPECIAL_TYPE::NON;
    bool hasOwnEffects = true;
};

// The skins of a character follow one another, from index 1.
struct SkinRow
{
    CHAR_ID id;
    std::string_view name; // asset key
    int price = 1000;      // gems
    UNLOCK_TYPE unlockType = UNLOCK_TYPE::GEM;
    bool hasOwnEffects = true;
};

// A skin that looks different once its better weapon has been won in the dragon tower.
struct WeaponSkinRow
{
    CHAR_ID id;
    int skinIndex;
    DRAGONTOWER_WEAPON_ID weapon;
    std::string_view betterName;
};

extern const std::span<const CharacterRow> characterRows;
extern const std::span<const SkinRow> skinRows;
extern const std::span<const WeaponSkinRow> weaponSkinRows;
