#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/rewards.h"

#include <span>
#include <string_view>

// A title as the table has it. The game reads the hub's characterTitleConditionDic; the painters have no hub.
struct TitleRow
{
    // A mode, map, pet, item or dungeon.
    struct Subject
    {
        constexpr Subject() = default;
        template <class Id> constexpr Subject(Id id) : value(static_cast<int>(id)) {}
        int value = 0;
    };
    struct Pay
    {
        MONEY_TYPE money;
        int count;
    };

    CHAR_ID charID;
    std::string_view key; // its letter is its rank: normal, special or hidden
    CHARACTER_TITLE_CONDITION_TYPE kind;
    Subject subject;
    int threshold; // for one run; of a dungeon its level
    int target;
    Pay pay;
    std::string_view look = {}; // a row of art/figures/wardrobe_titles.cpp
};

std::span<const TitleRow> titleRows();
