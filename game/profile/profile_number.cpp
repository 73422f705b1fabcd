/*
 * Gives numbers from many tables of the profile one way to be read and written. The type of the id
 * held in the key selects an overload of the reader or the writer through std::visit, and that
 * overload goes to the matching table of UserData. Adding is a read followed by a write, so it
 * follows the same path twice.
 */
#include "game/profile/profile_number.h"

#include "game/profile/UserData.h"

#include <algorithm>
#include <limits>

namespace {

struct MoneyPurse
{
    int UserData::*count;
    SAVE_DATA key;
};

// Indexed by the value of MONEY_TYPE, so the rows must keep the order of that enum, and an id
// needs a row here before it is used.
constexpr MoneyPurse moneyPurses[] = {{&UserData::coinCount, SAVE_DATA::COIN_COUNT},
                                      {&UserData::gemCount, SAVE_DATA::GEM_COUNT},
                                      {&UserData::crystalCount, SAVE_DATA::CRYSTAL_COUNT}};

// std::visit compiles only if each alternative of the key has an overload, so a new kind of id
// needs one here and one in NumberWriter.
struct NumberReader
{
    int operator()(MONEY_TYPE id) const { return user().*moneyPurses[number(id)].count; }
    int operator()(TICKET_ID id) const { return user().getTicketCount(id); }
    int operator()(INTEGER_ID id) const { return user().getIntegerCount(id); }
    int operator()(ONOFF_ID id) const { return user().getOnOff(id); }
    int operator()(EVENT_ID id) const { return user().getEventData(id); }
    int operator()(EVENT_BYTE_ID id) const { return user().getEventByteData(id); }
    int operator()(EVENT_ISLAND_ID id) const { return user().getEventIslandData(id); }
    int operator()(EPISODE_DATA_ID id) const { return user().getEpisodeData(id); }
    int operator()(EPISODE_BYTE_DATA_ID id) const { return user().getEpisodeByteData(id); }
    int operator()(ADVENTURE_DATA_ID id) const { return user().getAdventureData(id); }
    int operator()(ADVENTURE_BYTE_DATA_ID id) const { return user().getAdventureByteData(id); }
    int operator()(EVENT_ITEMS) const { return user().eventItemCount; }
};

struct NumberWriter
{
    int value;
    // Clamped before the cast, which would otherwise wrap: 300 gives 255 instead of 44, and -5
    // gives 0 instead of 251.
    std::uint8_t byte() const { return static_cast<std::uint8_t>(std::clamp(value, 0, 255)); }

    void operator()(MONEY_TYPE id) const
    {
        const MoneyPurse& purse = moneyPurses[number(id)];
        user().*purse.count = value;
        user().store(purse.key);
    }
    void operator()(TICKET_ID id) const { user().setTicketCount(id, value); }
    void operator()(INTEGER_ID id) const { user().setIntegerCount(id, value, false); }
    // Any value but 0 switches it on, a negative one too.
    void operator()(ONOFF_ID id) const { user().updateOnOff(id, value != 0, false); }
    void operator()(EVENT_ID id) const { user().setEventData(id, value); }
    void operator()(EVENT_BYTE_ID id) const { user().setEventByteData(id, byte()); }
    void operator()(EVENT_ISLAND_ID id) const { user().setEventIslandData(id, value); }
    void operator()(EPISODE_DATA_ID id) const { user().setEpisodeData(id, value); }
    void operator()(EPISODE_BYTE_DATA_ID id) const { user().setEpisodeByteData(id, byte()); }
    void operator()(ADVENTURE_DATA_ID id) const { user().setAdventureData(id, value); }
    void operator()(ADVENTURE_BYTE_DATA_ID id) const { user().setAdventureByteData(id, byte()); }
    void operator()(EVENT_ITEMS) const
    {
        user().eventItemCount = value;
        user().store(SAVE_DATA::EVENT_ITEM_COUNT);
    }
};

}

int ProfileNumber::get() const { return std::visit(NumberReader{}, key); }

void ProfileNumber::set(int value) const { std::visit(NumberWriter{value}, key); }

void ProfileNumber::add(int amount) const
{
    // Summed in 64 bits so that the limits are applied to the true result: 5 and -8 give -3,
    // stored as 0. A byte at 250 plus 10 passes as 260 and is cut to 255 by the writer.
    const std::int64_t sum = std::int64_t{get()} + amount;
    set(static_cast<int>(std::clamp<std::int64_t>(sum, 0, std::numeric_limits<int>::max())));
}
