// Who is with whom. Knows neither sockets nor time.
#pragma once

#include "relay/core/message.h"

#include <functional>
#include <memory>
#include <unordered_map>

namespace relay {

class Rooms
{
public:
    // Whatever tells the owner's guests apart.
    using Guest = uint64_t;
    // Passes a message on to a guest. It must not call the rooms.
    using Tell = std::function<void(Guest, const Message&)>;

    explicit Rooms(Tell tell) : tell(std::move(tell)) {}

    // False when no honest game would have sent that; the owner then drops the guest.
    bool hear(Guest guest, const Message& message);
    // Asks about all others in the guest's room, who know him by that number.
    bool holdsForOthers(Guest guest, const std::function<bool(Guest other, int32_t number)>& holds) const;
    // The guest is gone, from a full room too.
    void drop(Guest guest);

    int guestCount() const { return static_cast<int>(rooms.size()); }

private:
    struct Member
    {
        Guest guest;
        int32_t number;
    };

    struct Room
    {
        std::string queue;
        size_t size = 0;
        int32_t lastNumber = 0;
        std::vector<Member> members;
    };

    bool find(Guest guest, const std::string& queue);
    void close(const Room& room);
    void tellOthers(const Room& room, Guest sender, Message message);

    Tell tell;
    std::unordered_map<Guest, std::shared_ptr<Room>> rooms;
    std::unordered_map<std::string, std::shared_ptr<Room>> openRooms; // at most one for each queue
};

}
