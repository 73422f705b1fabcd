#include "relay/core/Rooms.h"

#include <algorithm>

namespace relay {

bool Rooms::hear(Guest guest, const Message& message)
{
    if (message.kind > Kind::event || message.bytes.size() > longestEvent) return false;
    const auto found = rooms.find(guest);
    if (message.kind == Kind::find) return found == rooms.end() && find(guest, textOf(message.bytes));
    if (found == rooms.end()) return true; // sent before the guest knew that it had left

    const Room& room = *found->second;
    if (message.kind == Kind::event)
        tellOthers(room, guest, message);
    else if (message.kind == Kind::close)
        close(room);
    else if (room.members.size() < room.size) // else somebody has come at this instant, and the match is on
    {
        drop(guest);
        tell(guest, {.kind = Kind::leftRoom});
    }
    return true;
}

bool Rooms::holdsForOthers(Guest guest, const std::function<bool(Guest, int32_t)>& holds) const
{
    const auto found = rooms.find(guest);
    if (found == rooms.end()) return true;
    const std::vector<Member>& members = found->second->members;
    const int32_t number = std::ranges::find(members, guest, &Member::guest)->number;
    return std::ranges::all_of(
        members, [&](const Member& other) { return other.guest == guest || holds(other.guest, number); });
}

void Rooms::drop(Guest guest)
{
    const auto seat = rooms.extract(guest);
    if (!seat) return;
    Room& room = *seat.mapped();
    tellOthers(room, guest, {.kind = Kind::left});
    std::erase_if(room.members, [&](const Member& member) { return member.guest == guest; });
    if (room.members.empty()) close(room);
}

bool Rooms::find(Guest guest, const std::string& queue)
{
    const std::optional<int> size = roomSizeOf(queue);
    if (!size) return false;
    std::shared_ptr<Room>& open = openRooms[queue];
    if (!open) open = std::make_shared<Room>(Room{.queue = queue, .size = static_cast<size_t>(*size)});
    rooms[guest] = open;

    Room& room = *open;
    room.members.push_back({guest, ++room.lastNumber});
    tell(
        guest,
        {.kind = Kind::joined, .player = room.lastNumber, .code = static_cast<uint8_t>(room.members.size())});
    tellOthers(room, guest, {.kind = Kind::entered});
    if (room.members.size() == room.size) close(room);
    return true;
}

void Rooms::close(const Room& room)
{
    const auto open = openRooms.find(room.queue);
    if (open != openRooms.end() && open->second.get() == &room) openRooms.erase(open);
}

void Rooms::tellOthers(const Room& room, Guest sender, Message message)
{
    message.player = std::ranges::find(room.members, sender, &Member::guest)->number;
    for (const Member& member : room.members)
        if (member.guest != sender) tell(member.guest, message);
}

}
