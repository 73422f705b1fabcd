#pragma once
#include "engine/clip_player.h"
#include "engine/layout.h"
#include "game/core/ids/events.h"

#include <span>
#include <vector>

namespace ghost_house {

struct EventGhosthouseRoomItemInfo
{
    EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID;
    Vec2 position; // on the room's picture
};
std::span<const EventGhosthouseRoomItemInfo> roomItems();

// The room is dragged along under a candle's light. A thing that stays in its middle is first sensed by the
// dowsing rods, then shaken, and then its ghost is found. While a ghost is out, the room stands still.
class RoomSearch : public Component
{
public:
    void initRoomSearch(Callback<EVENT_GHOSTHOUSE_ROOM_ITEM_ID> found);
    void frame() override;

private:
    enum class EVENT_GHOSTHOUSE_HANDS_TYPE { idle, detect, find };
    struct Item
    {
        EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID;
        Ref<ClipPlayer> player;
        Ref<Object> glimmer{};
    };

    void layoutRoom(const Layout& room);
    void layoutDark(const Layout& dark);
    void layoutTools(const Layout& ui);
    void moveDark();
    void onDrag(const Drag& drag);
    const Item* itemUnderPoint() const;
    void exitItem();
    void search();
    void setHands(EVENT_GHOSTHOUSE_HANDS_TYPE type);

    Callback<EVENT_GHOSTHOUSE_ROOM_ITEM_ID> whenFound;
    Ref<Object> bg, inTheDark, tools, tutorialPanel;
    Ref<ClipPlayer> hands;
    Ref<Sprite> progress;
    std::vector<Item> itemList; // those that haven't been searched
    std::vector<Ref<Object>> eyes;
    const Item* onItem = nullptr;
    EVENT_GHOSTHOUSE_HANDS_TYPE handsType{};
    Vec2 bgPosition; // when the drag began
    float heldTime = 0;
};

}
