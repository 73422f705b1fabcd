/*
 * Lets the player drag the room under a fixed light and find a ghost by keeping a thing at the
 * centre. onDrag moves bg, and moveDark carries the eyes and glimmers along; each frame then looks
 * for a thing at the centre, and search adds up the time it stays there. After five seconds the
 * item goes to whenFound. The tools group is the switch: without it, or with it inactive, frame
 * does nothing.
 */
#include "game/episodes/ghost_house/RoomSearch.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/episodes/ghost_house/rules.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace ghost_house {
namespace {

using ItemID = EVENT_GHOSTHOUSE_ROOM_ITEM_ID;

// Each position lies within reach, so its negative is a place that bg can take and the thing can
// be centred. The radio, at x -1560, is just at the limit.
constexpr EventGhosthouseRoomItemInfo allItems[] = {
    {ItemID::mirror, {-180, 380}},    {ItemID::radio, {-1560, 200}}, {ItemID::jug, {500, 345}},
    {ItemID::teddybear, {-850, -90}}, {ItemID::stand, {-950, 380}},  {ItemID::shirt, {1025, 390}},
    {ItemID::ball, {1020, -590}},     {ItemID::frame, {1430, 110}},  {ItemID::shoes, {-620, -550}},
    {ItemID::book, {370, -435}},      {ItemID::mitt, {-1500, -500}}};

struct Furnishing
{
    std::string_view name;
    Vec2 foot;
};
constexpr Furnishing furnishings[] = {
    {"window", {130, 20}},   {"window", {-1240, 120}},   {"window", {1730, 120}},
    {"web", {-560, 480}},    {"web", {1330, 520}},       {"shelf", {-950, 268}},
    {"shelf", {500, 245}},   {"dresser", {-1560, -295}}, {"armchair", {-850, -330}},
    {"clock", {-470, -290}}, {"fireplace", {560, -280}}, {"rug", {200, -560}},
    {"table", {-160, -330}}, {"armchair", {1050, -330}}, {"table", {1450, -330}},
    {"rug", {-1150, -700}}};

constexpr Vec2 watchers[] = {{210, 440},    {-250, -440}, {-620, 700}, {-1180, 800}, {-1700, 640},
                             {-1250, -160}, {760, 820},   {260, 860},  {-380, 880},  {820, -120},
                             {1280, 780},   {1680, -260}, {640, -860}, {-80, -900},  {-900, -940},
                             {1400, -900},  {-1650, -950}};

constexpr Vec2 lightSize{750, 750};
constexpr Vec2 reach{1560, 640}; // of the room's middle
// The things stand more than 190 apart, so two can't be within touchingDistance of the centre at
// once.
constexpr float touchingDistance = 95, detectSeconds = 3, findSeconds = 2;

std::string stillPicture(ItemID itemID) { return "bg_ghosthouse_room1_" + std::string(enumName(itemID)); }

}

std::span<const EventGhosthouseRoomItemInfo> roomItems() { return allItems; }

void RoomSearch::initRoomSearch(Callback<ItemID> found)
{
    whenFound = std::move(found);
    const Layout ui(*this);
    // The night is solid, and the room is drawn only where the light can reach: blending is slow without a
    // GPU.
    const Layout lit = ui.group("lit");
    // The window is 810 wide against the light's 750, so the room is still drawn beneath the rim.
    lit.root().add<Window>().size = lightSize * 1.08f;
    layoutRoom(lit.group(bg, "bg"));
    Darkness& night = ui.group("light").root().add<Darkness>();
    night.object().add<FlickeringLight>();
    night.light = "bg_ghosthouse_light";
    night.size = lightSize;
    layoutDark(ui.group(inTheDark, "inTheDark"));
    // Left out while a ghost is out or when none remain. DragArea belongs to this group, so the
    // room can't be dragged then.
    if (!hauntedItem() && ghostsLeft() > 0) layoutTools(ui.group(tools, "tools"));
}

void RoomSearch::layoutRoom(const Layout& room)
{
    // Eleven strips, 384 apart, span 4224. At full reach the window's edge is at 1560 + 405 =
    // 1965, short of the 2112 on either side.
    for (int strip = -5; strip <= 5; ++strip)
        room.sprite("bg_ghosthouse_room_strip", {384.0f * static_cast<float>(strip), 0});
    for (const Furnishing& thing : furnishings)
        clipSprite(room, "bg_ghosthouse_room_" + std::string(thing.name), thing.foot);
    for (const auto& [itemID, position] : allItems) {
        // Centres the thing whose ghost is out: for the jug at {500, 345}, bg goes to {-500,
        // -345}.
        if (itemID == hauntedItem()) bg->position = position * -1.0f;
        // onItem will point into itemList, so nothing may be added once the search has begun.
        if (!hub().getIsOnGhosthouseItem(itemID))
            itemList.push_back({itemID, clipSprite(room, stillPicture(itemID), position)});
    }
}

// What shows without light: eyes that blink, and a glimmer over whatever still hides a ghost.
void RoomSearch::layoutDark(const Layout& dark)
{
    for (const Vec2 at : watchers) {
        ClipPlayer& pair = clipSprite(dark, "bg_ghosthouse_room_eyes", at);
        pair.speed = world().random.range(0.5f, 1.2f);
        eyes.emplace_back(pair.object());
    }
    moveDark();
    if (hauntedItem()) return;
    for (Item& item : itemList)
        item.glimmer =
            clipSprite(dark, "bg_ghosthouse_room_glimmer", item.player->object().position).object();
}

// The eyes shun the light.
void RoomSearch::moveDark()
{
    inTheDark->position = bg->position;
    // Hidden within 375 + 30 = 405 of the centre. Eyes at {210, 440} show with bg at zero (about
    // 488 away) and hide with bg at {0, -200} (about 319).
    for (const Ref<Object>& pair : eyes)
        pair->setActive(length(pair->position + bg->position) > lightSize.x / 2 + 30);
}

void RoomSearch::layoutTools(const Layout& ui)
{
    DragArea& area = ui.root().add<DragArea>();
    area.area = {3000, 3000};
    area.onDrag = {this, [this](Drag drag) { onDrag(drag); }};

    clipSprite(ui, "bg_ghosthouse_point", {});
    ui.sprite(progress, "bg_ghosthouse_point_full", {}).fillFrom = Sprite::FillFrom::Clockwise;
    progress->setFill(0);
    hands = clipSprite(ui.edge({0, -1}, "hands"), "bg_ghosthouse_hand_idle", {0, 270});
    const Layout tutorial = ui.group(tutorialPanel, "tutorialPanel", {0, 290});
    tutorial.sprite(Kit::toast, {}, {620, 120});
    tutorial.label(text("화면을 끌어서 방을 살펴보세요.\n수상한 물건을 원 안에 두고 기다리세요!",
                        "Drag to look around the room.\nHold a suspicious thing in the ring!"),
                   {}, within(Type::onPicture, {580, 90}));
}

void RoomSearch::onDrag(const Drag& drag)
{
    if (drag.phase == Drag::Began) bgPosition = bg->position;
    // Measured from the drag's start, not from the last move, so an overshoot past the limit has
    // to be dragged back before the room moves again.
    const Vec2 to = bgPosition + drag.place - drag.start;
    bg->position = {std::clamp(to.x, -reach.x, reach.x), std::clamp(to.y, -reach.y, reach.y)};
    moveDark();
    tutorialPanel->setActive(false);
}

const RoomSearch::Item* RoomSearch::itemUnderPoint() const
{
    for (const Item& item : itemList) {
        const Vec2 at = item.player->object().position + bg->position;
        if (std::hypot(at.x, at.y) <= touchingDistance) return &item;
    }
    return nullptr;
}

void RoomSearch::frame()
{
    if (!tools || !tools->isActive()) return;
    const Item* item = itemUnderPoint();
    // exitItem still needs the old onItem, so it comes before the assignment.
    if (onItem && item != onItem) exitItem();
    onItem = item;
    if (onItem) search();
}

void RoomSearch::exitItem()
{
    setHands(EVENT_GHOSTHOUSE_HANDS_TYPE::idle);
    heldTime = 0;
    progress->setFill(0);
    onItem->player->play(stillPicture(onItem->itemID));
}

void RoomSearch::search()
{
    using enum EVENT_GHOSTHOUSE_HANDS_TYPE;
    // The first frame on a thing only raises the rods; time is counted from the next one.
    if (handsType == idle) {
        playSound("sound_ghosthouse_detect");
        return setHands(detect);
    }
    heldTime += world().time.delta;
    progress->setFill(heldTime / (detectSeconds + findSeconds));
    // After 3 of the 5 seconds the ring stands at 0.6 and the thing starts to shake.
    if (handsType == detect && heldTime >= detectSeconds) {
        setHands(find);
        onItem->player->play("episode_ghosthouse_room_" + std::string(enumName(onItem->itemID)) + "_on");
    }
    if (heldTime < detectSeconds + findSeconds) return;
    // Stops frame and the drag before the answer, so a find is reported once.
    tools->setActive(false);
    onItem->player->object().setActive(false);
    for (const Item& item : itemList) item.glimmer->setActive(false);
    whenFound.answer(onItem->itemID);
}

void RoomSearch::setHands(EVENT_GHOSTHOUSE_HANDS_TYPE type)
{
    // Indexed by the enum's value, so the order has to stay idle, detect, find.
    constexpr const char* clips[] = {"bg_ghosthouse_hand_idle", "bg_ghosthouse_hand_detect",
                                     "bg_ghosthouse_hand_find"};
    handsType = type;
    hands->playIfOther(clips[static_cast<int>(type)]);
}

}
