/*
 * Lays out the room where the nurse and the boy are fed, and answers its feed and knock buttons.
 * layoutRoom draws it from the profile. A press then runs through serve, which takes one meal and
 * updates gauge, tins and feed buttons in place, and the handler of the nurse or the boy decides
 * whether the whole room is built anew. A Seat keeps the figure, gauge and button of the last
 * layout, so layoutSurvivor has to fill it before serve can use it.
 */
#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/zombie_city/EventZombieManager.h"
#include "game/episodes/zombie_city/rooms.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/hub_parts.h"
#include "game/visuals/sounds.h"

namespace zombie_city {
namespace {
constexpr Vec2 nursePlace{-190, -270}, boyPlace{110, -270}, chest{0, 120};
// Presses one to five shake the door, the sixth lets the boy out.
constexpr int cabinetShakes = 5;

// The shelf has a tin for every ten meals in stock, in two rows of five.
constexpr Vec2 shelfPlace{-205, 90};
constexpr int mealsInTin = 10, shelfTins = 10;

// Full tins alone count: 37 meals make 3, and from 100 meals on it stays at 10.
int getFoodObjCount() { return std::min(food.get() / mealsInTin, shelfTins); }
std::string tinPicture(int slot) { return "zombie_city_tin" + std::to_string(slot % 3); }
Vec2 tinPlace(int slot)
{
    // Columns run from -2 to 2 around the middle of the shelf. Slot 7 is in column 0 of the second
    // row, at {-205, 118}.
    return shelfPlace + Vec2{static_cast<float>(slot % 5 - 2) * 48, slot < 5 ? -35.0f : 28.0f};
}
}

void EventZombieLeftRoom::layoutRoom(const Layout& scene, const Layout& ui)
{
    layoutShell(scene, "bg_zombiecity_room2_wall", "bg_zombiecity_room2_floor");
    scene.sprite("bg_zombiecity_room2_shelf", shelfPlace);
    scene.group(shelf, "foodShelf");
    // Needs the shelf group from the line above, as the tins are built inside it.
    layoutTins();
    scene.sprite("bg_zombiecity_room1_door1_on", {285, -198});
    const bool isBoyHidden = boy.level.get() == 0;
    cabinetDoor = clipSprite(scene, isBoyHidden ? "event_zombie_cabinet_shut" : "event_zombie_cabinet_open",
                             {120, -215});
    scene.sprite("bg_zombiecity_room2_mat", nursePlace + Vec2{0, 8});
    addArrow(ui, EVENT_ZOMBIE_ROOM_ID::MAIN, false);

    addHint(ui, nurse.needsFood() || boy.needsFood()
                    ? text("식량을 모아 생존자를 먹이세요!", "Collect food for the survivors!")
                    : text("이제 아무도 배고프지 않아요.", "Nobody is hungry any more."));
    // Once she is won, the nurse is drawn in the main room instead. The boy stays here, so he is
    // laid out even when he is owned.
    if (!isOwned(nurse.reward)) layoutSurvivor(scene, ui.group("nurse", {nursePlace.x, -305}), nurse);
    if (!isBoyHidden) return layoutSurvivor(scene, ui.group("boy", {boyPlace.x, -305}), boy);
    ui.button(Kit::buttonBlue, {120, -290}, [this] { onSelectCabinetOpenButton(); },
              {.size = {220, 96}, .caption = text("똑똑!", "Knock!"), .name = "cabinet"});
}

// The tin that has been opened shows how much is left in it.
void EventZombieLeftRoom::layoutTins()
{
    const Layout ui = renewedGroup(Layout(*this, *shelf), tins, "tins");
    // 37 meals give three full tins and a rest of 7 for the opened one. With a full shelf no slot
    // is left, and the rest isn't shown.
    const int full = getFoodObjCount(), rest = food.get() % mealsInTin;
    for (int slot = 0; slot < full; ++slot) ui.sprite(tinPicture(slot), tinPlace(slot));
    if (full == shelfTins || rest <= 0) return;
    const Layout opened = ui.group("openedTin", tinPlace(full));
    // The bar grows from a fixed left edge at -18: a rest of 7 is 25.2 wide and centred on -5.4, a
    // rest of 3 is 10.8 wide and centred on -12.6.
    const float width = 36 * static_cast<float>(rest) / mealsInTin;
    opened.sprite(tinPicture(full), {}).grey = true;
    opened.plate(Type::ink, {0, -12}, {42, 15});
    opened.plate(rgb(0x8ce060), {width / 2 - 18, -12}, {width, 9});
}

void EventZombieLeftRoom::layoutSurvivor(const Layout& scene, const Layout& ui, const Survivor& survivor)
{
    const bool isBoy = survivor.name == boy.name, isWon = isOwned(survivor.reward);
    const std::string look = isWon ? "_complete" : "_level" + std::to_string(survivor.stage());
    // The group takes the squash of a meal in serve, while the clip inside keeps its own size and
    // the nurse's mirroring.
    const Layout place = scene.group(seatOf(survivor).figure, "survivor", isBoy ? boyPlace : nursePlace);
    clipSprite(place, "event_zombie_" + std::string(survivor.name) + look, {}).object().scale = {
        isBoy ? 2.0f : -2.0f, 2};
    if (isWon) return;
    if (survivor.isFull()) return addGetButton(ui, {0, -60}, survivor.reward);

    Seat& seat = seatOf(survivor);
    seat.gauge = countGauge(ui, {35, 0}, 180);
    seat.gauge->set(survivor.exp.get(), survivor.need());
    ui.sprite(Kit::panelNumber, {-96, 0}, {76, 42});
    ui.label("Lv" + std::to_string(survivor.stage()), {-96, 0}, within(Type::onPicture, {64, 34}));
    const auto give = [this, isBoy] { isBoy ? onSelectBoyFoodButton() : onSelectNurseFoodButton(); };
    Button& button = ui.button(
        Kit::buttonOrange, {0, -76}, give,
        {.size = {230, 96}, .caption = text("먹이기", "Feed"), .icon = food.icon(), .name = "feed"});
    button.setUsable(food.get() > 0);
    seat.foodButton = button.object();
}

Survivor::Meal EventZombieLeftRoom::serve(const Survivor& survivor)
{
    // The block is checked first, so a press during an animation costs no meal.
    const Survivor::Meal meal = isBlocked() ? Survivor::Meal::Refused : survivor.feed();
    if (meal == Survivor::Meal::Refused) return meal;
    playSound(meal == Survivor::Meal::LevelUp ? "sound_zombie_levelup" : "sound_zombie_food");
    const Seat& seat = seatOf(survivor);
    seat.gauge->set(survivor.exp.get(), survivor.need());
    // The meal is already paid, so this is the tin it came from: going from 31 to 30 leaves three
    // full tins, and slot 3 has just been emptied. Above 100 meals it is held at the last slot.
    const int slot = std::min(getFoodObjCount(), shelfTins - 1);
    throwGift(Layout(*this, *effects), tinPicture(slot), tinPlace(slot), seat.figure->position);
    layoutTins();
    seat.figure->scale = {1.08f, 0.9f};
    world().tweens().scale(*seat.figure, {1, 1}, 0.2f);
    // Both survivors eat from the same stock, so the last meal has to switch off the other one's
    // button too.
    for (const Seat& any : seats)
        if (any.foodButton) any.foodButton->get<Button>()->setUsable(food.get() > 0);
    return meal;
}

void EventZombieLeftRoom::onSelectNurseFoodButton()
{
    const Survivor::Meal meal = serve(nurse);
    if (meal == Survivor::Meal::Refused) return;
    const Layout over(*this, *effects);
    if (meal == Survivor::Meal::Eaten) {
        showEffect(over, "event_zombie_effect_shovel", nursePlace + chest);
        return blockFor(0.1f);
    }
    // Reached on a new level and on the last meal. feed doesn't write, so the progress is stored
    // before the long effect starts.
    flushSave();
    shelter->setBusy(true);
    // The old layout stays until the effect and another half second are over. The busy hub blocks
    // the room's buttons meanwhile, and the refresh brings either the next gauge or the reward
    // button.
    seatOf(nurse).foodButton->setActive(false);
    const auto complete = [this] {
        shelter->setBusy(false);
        refresh();
    };
    showEffect(over, "event_zombie_nurse_levelup", nursePlace + chest, {this, [this, complete] {
                                                                            after(0.5f, {this, complete});
                                                                        }});
}

void EventZombieLeftRoom::onSelectBoyFoodButton()
{
    const Survivor::Meal meal = serve(boy);
    // A plain meal needs no refresh, since serve has brought everything on show up to date.
    if (meal == Survivor::Meal::LevelUp || meal == Survivor::Meal::Last) refresh();
}

void EventZombieLeftRoom::onSelectCabinetOpenButton()
{
    if (isBlocked()) return;
    playSound("sound_zombie_knock");
    // The count lives in the room and not in the profile, so a refresh keeps it, but a newly made
    // room starts again at zero.
    if (cabinetOpenCount++ < cabinetShakes) {
        cabinetDoor->play("event_zombie_cabinet");
        return blockFor(0.15f);
    }
    // Leaving level 0 is what makes layoutRoom show the boy and drop the knock button, so it has
    // to come before the refresh.
    boy.level.set(boy.firstLevel);
    flushSave();
    refresh();
    showEffect(Layout(*this, *effects), "event_zombie_nurse_levelup", boyPlace + chest);
}

void EventZombieLeftRoom::blockFor(float length)
{
    // Holds back this room's buttons for a moment without making the hub busy.
    isRunAnimation = true;
    after(length, {this, [this] { isRunAnimation = false; }});
}

}
