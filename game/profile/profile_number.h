#pragma once
#include "game/core/ids/adventure.h"
#include "game/core/ids/events.h"
#include "game/core/ids/profile_keys.h"
#include "game/core/ids/rewards.h"

#include <type_traits>
#include <variant>

enum class EVENT_ITEMS { count }; // those of the save, which stand in no table

// A number of the profile, in whichever of its tables; a switch counts as 0 or 1.
//
//     constexpr ProfileNumber level = EVENT_BYTE_ID::EVENT_HALLOWEEN2023_LEVEL_INDEX;
//     level.add(1);
//
// A change is stored, and lasts from the next flush on.
class ProfileNumber
{
public:
    using Key = std::variant<MONEY_TYPE, TICKET_ID, INTEGER_ID, ONOFF_ID, EVENT_ID, EVENT_BYTE_ID,
                             EVENT_ISLAND_ID, EPISODE_DATA_ID, EPISODE_BYTE_DATA_ID, ADVENTURE_DATA_ID,
                             ADVENTURE_BYTE_DATA_ID, EVENT_ITEMS>;

    constexpr ProfileNumber() = default;
    template <class Id, class = std::enable_if_t<std::is_enum_v<Id>>> constexpr ProfileNumber(Id id) : key(id)
    {}

    int get() const;
    void set(int value) const;  // a byte takes 0…255, or the nearest of them
    void add(int amount) const; // never wraps; taking away stops at 0

    friend constexpr bool operator==(const ProfileNumber&, const ProfileNumber&) = default;

    Key key;
};
