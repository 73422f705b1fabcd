/*
 * Draws the main room with its furniture, the survivors and pets already won, and the one thing to
 * do next, and runs the repair of a piece. layoutRoom picks a marker, a hint or the pigeon from
 * what the rules report. A press on the marker pays through repair, then two effects follow each
 * other, and completeRepairAnimation refreshes twice: first for the repaired piece, then for the
 * buttons. isRunAnimation tells these two layouts apart.
 */
#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/zombie_city/EventZombieManager.h"
#include "game/episodes/zombie_city/rooms.h"
#include "game/kit/figures.h"
#include "game/kit/rays.h"
#include "game/localisation/text.h"
#include "game/screens/episodes/hub_parts.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace zombie_city {
namespace {

using enum EVENT_ZOMBIE_ROOM_FURNITURE_ID;

struct Piece
{
    EVENT_ZOMBIE_ROOM_FURNITURE_ID furnitureID;
    std::string_view name; // of its picture, which ends in "_on" once it is repaired
    // The picture is placed at foot, the repair panel and its dust at marker. Wall and floor have
    // no foot, because layoutShell places them.
    Vec2 foot, marker;
};

// From back to front; wall and floor are the room's shell.
constexpr Piece pieces[] = {
    {WALL, "wall", {}, {160, -10}},
    {FLOOR, "floor", {}, {20, -350}},
    {DOOR_LEFT, "door1", {-275, -198}, {-260, -120}},
    {DOOR_RIGHT, "door2", {275, -198}, {280, -120}},
    {LADDER, "ladder", {-150, -204}, {-150, -20}},
    {STOVE, "stove", {-20, -228}, {-20, -130}},
    {TABLE, "table", {140, -275}, {140, -210}},
    {RADIO, "radio", {140, -185}, {140, -130}},
    {BED, "bed", {-195, -415}, {-195, -350}},
    {CHAIR, "chair", {240, -415}, {240, -330}},
};

const Piece& pieceOf(EVENT_ZOMBIE_ROOM_FURNITURE_ID id)
{
    // The result isn't checked against the end, so every furniture ID needs a row in the table. A
    // new ID without one would read past it.
    return *std::ranges::find(pieces, id, &Piece::furnitureID);
}

std::string pictureOf(EVENT_ZOMBIE_ROOM_FURNITURE_ID id)
{
    return "bg_zombiecity_room1_" + std::string(pieceOf(id).name) + (isRepaired(id) ? "_on" : "");
}

// Those who have joined take the place of bed and chair.
bool isInSight(EVENT_ZOMBIE_ROOM_FURNITURE_ID id)
{
    // Bed and chair vanish here once their guests are owned, and layoutFurniture draws the guests
    // instead. The radio has no broken picture on show: it appears with its repair.
    if (id == BED) return !isOwned(nurse.reward);
    if (id == CHAIR) return !isOwned(bodybuilder.reward);
    return id == RADIO ? isRepaired(id) : id != WALL && id != FLOOR;
}

// With all repaired, wood is of no more use.
const char* whereHelpIsNeeded()
{
    // Called when no repair, nurse or pigeon is left to wait for. The nurse isn't asked about, as
    // the last door can't be repaired before she is owned.
    if (bodybuilder.needsPills() || dog.needsPills())
        return text("수리 끝! 이제 오른쪽 방에 알약이 필요해요.",
                    "All repaired! The right room needs pills.");
    if (boy.needsFood())
        return text("수리 끝! 이제 왼쪽 방에 식량이 필요해요.", "All repaired! The left room needs food.");
    if (!isOwned(bodybuilder.reward) || !isOwned(dog.reward) || !isOwned(boy.reward))
        return text("수리 끝! 옆방에서 누가 기다려요.", "All repaired! Somebody is waiting next door.");
    return text("은신처에 모두 모였어요.", "Everybody is safe in the shelter.");
}

}

void EventZombieMainRoom::layoutRoom(const Layout& scene, const Layout& ui)
{
    layoutFurniture(scene);
    // The first refresh after a repair comes while this is still set, and shows the new piece
    // without arrows, hint or marker.
    if (isRunAnimation) return; // the buttons come when the repair is over

    if (isOpen(EVENT_ZOMBIE_ROOM_ID::LEFT)) addArrow(ui, EVENT_ZOMBIE_ROOM_ID::LEFT, true);
    if (isOpen(EVENT_ZOMBIE_ROOM_ID::RIGHT)) addArrow(ui, EVENT_ZOMBIE_ROOM_ID::RIGHT, false);
    // nextRepair also gives nothing while the nurse or the pigeon holds up the work, so the
    // branches below find out which of them it is.
    if (const Repair* next = nextRepair()) {
        addHint(ui, text("나무를 모아 은신처를 고치세요!", "Collect wood to repair the shelter!"));
        layoutMarker(ui, *next);
    } else if (waitsForNurse()) {
        addHint(ui, text("마지막 문을 고치려면 간호사가 필요해요.", "The last door needs the nurse's help."));
    } else if (isPigeonDue()) {
        addHint(ui, text("문 뒤에서 비둘기가 날아왔어요!", "A pigeon has flown in through the door!"));
        turningRays(scene, {60, -190}, {.size = 400, .seconds = 12});
        petFigure(scene, pigeon.petID, {60, -270}, 3);
        addGetButton(ui, {60, -350}, pigeon);
    } else {
        addHint(ui, whereHelpIsNeeded());
    }
}

void EventZombieMainRoom::layoutFurniture(const Layout& scene)
{
    layoutShell(scene, pictureOf(WALL), pictureOf(FLOOR));
    for (const Piece& piece : pieces)
        if (isInSight(piece.furnitureID)) clipSprite(scene, pictureOf(piece.furnitureID), piece.foot);

    if (isOwned(pigeon)) petFigure(scene, pigeon.petID, {-70, -300}, 1);
    if (isOwned(nurse.reward)) {
        // The nurse brings her own bed, set 40 higher than the empty one and drawn before her so
        // that she is in front of it.
        scene.sprite("bg_zombiecity_room1_bed_on", pieceOf(BED).foot + Vec2{0, 40});
        clipSprite(scene, "event_zombie_nurse_complete", {-170, -420}).object().scale = {-1.5f, 1.5f};
    }
    if (isOwned(bodybuilder.reward))
        clipSprite(scene, "event_zombie_bodybuilder_complete", pieceOf(CHAIR).foot).object().scale = {1.5f,
                                                                                                      1.5f};
    if (isOwned(dog.reward)) petFigure(scene, dog.reward.petID, {50, -410}, 1.5f);
}

void EventZombieMainRoom::layoutMarker(const Layout& ui, const Repair& next)
{
    const Vec2 marker = pieceOf(next.furnitureID).marker;
    const Layout panel = ui.group(repairPanel, "repairPanel", marker);
    // Relative to the marker, but clamped so that the button stays within 230 of the middle. The
    // right door's marker at 280 gives -50, the left door's at -260 gives 30.
    const Vec2 above{std::clamp(marker.x, -230.0f, 230.0f) - marker.x, 90};
    // Without enough wood there is a gauge and no button, so the panel can't be pressed.
    if (wood.get() < next.price) {
        panel.sprite(wood.icon(), above + Vec2{0, -10});
        countGauge(panel, above + Vec2{0, -65}, 200).set(wood.get(), next.price);
        return;
    }
    clipSprite(panel, "ui_zombiecity_select", {0, 10});
    panel.button(
        Kit::buttonOrange, above, [this] { onSelectRapairButton(); },
        {.size = {200, 92}, .caption = std::to_string(next.price), .icon = wood.icon(), .name = "repair"});
}

// All is stored at the press; a cloud of dust hides the piece until it is shown.
void EventZombieMainRoom::onSelectRapairButton()
{
    // repair pays at once, so it must not be called while the room is blocked.
    const Repair* done = isBlocked() ? nullptr : repair();
    if (!done) return;
    // Both flags are needed: the hub's keeps the player from changing rooms, the room's own holds
    // the buttons back in layoutRoom.
    shelter->setBusy(isRunAnimation = true);
    repairPanel->setActive(false);
    playSound("sound_zombie_make");
    // The pointer leads into the constant table of repairs, so it is still good when the effect
    // ends, though the repair level has moved on.
    showEffect(Layout(*this, *effects), "event_zombie_repair", pieceOf(done->furnitureID).marker,
               {this, [this, done] { completeRepairAnimation(*done); }});
}

void EventZombieMainRoom::completeRepairAnimation(const Repair& done)
{
    playSound("sound_zombie_complete");
    // Swaps in the repaired picture one second into the closing effect.
    after(1, {this, [this] { refresh(); }});
    showEffect(Layout(*this, *effects), "event_zombie_repair_effect", pieceOf(done.furnitureID).marker,
               {this, [this, &done] {
                    // Has to be cleared before the refresh, or layoutRoom would stop after the
                    // furniture and leave the room without buttons.
                    shelter->setBusy(isRunAnimation = false);
                    refresh();
                    // The reward was granted when the wood was paid; here it is merely shown. The
                    // two doors have none.
                    if (done.reward) showRewards({*done.reward});
                }});
}

}
