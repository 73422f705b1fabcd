/*
 * Lays out the two patients with their pills and gives them their doses. layoutRoom draws both
 * through layoutPatient, and the price gauge they share. A press on a treat button starts the
 * pill's effect, and patient.dose pays when that effect ends, followed by a refresh that draws the
 * new level and price.
 */
#include "game/episodes/zombie_city/rooms.h"
#include "game/localisation/text.h"
#include "game/screens/episodes/hub_parts.h"
#include "game/visuals/sounds.h"

namespace zombie_city {
namespace {
constexpr float patientY = -280;
}

void EventZombieRightRoom::layoutRoom(const Layout& scene, const Layout& ui)
{
    layoutShell(scene, "bg_zombiecity_room3_wall", "bg_zombiecity_room3_floor");
    scene.sprite("bg_zombiecity_room1_door2_on", {-285, -198});
    clipSprite(scene, "bg_zombiecity_room3_monitor", {240, 50});
    scene.sprite("bg_zombiecity_room3_drip", {65, -215});
    addArrow(ui, EVENT_ZOMBIE_ROOM_ID::MAIN, true);

    // The buttons of the previous layout are being replaced, so the list is emptied before
    // layoutPatient fills it again.
    pillButtons.clear();
    layoutPatient(scene, ui, bodybuilder, -100);
    layoutPatient(scene, ui, dog, 200);
    addHint(ui, bodybuilder.needsPills() || dog.needsPills()
                    ? text("알약을 모아 감염을 치료하세요!", "Collect pills to cure the infected!")
                    : text("모두 건강해졌어요.", "Everybody is well again."));
    // A complete episode has no dose left to save for, so the gauge goes.
    if (episodeDef(EPISODE_ID::ZOMBIE).isComplete()) return;
    CountGauge& gauge = countGauge(ui, {20, 60}, 220, Kit::progressFillBlue);
    gauge.isCapped = false;
    gauge.set(pills.get(), dosePrice());
    clipSprite(ui, pills.get() >= dosePrice() ? "ui_zombiecity_pill_on" : pills.icon(), {-125, 60});
}

void EventZombieRightRoom::layoutPatient(const Layout& scene, const Layout& ui, const Patient& patient,
                                         float x)
{
    scene.sprite("bg_zombiecity_room2_mat", {x, patientY + 8});
    // A patient who is won has moved to the main room, and the empty mat stays behind.
    if (isOwned(patient.reward)) return;
    const int level = patient.level.get();
    // Level 0 shows "_level1" and level 2 "_level3". A cured patient on level 3 keeps that last
    // picture until the reward is taken.
    const std::string look = "_level" + std::to_string(std::min(level + 1, Patient::doses));
    clipSprite(scene, "event_zombie_" + std::string(patient.name) + look, {x, patientY}).object().scale = {2,
                                                                                                           2};

    const Layout panel = ui.group(patient.name, {x, -385});
    if (patient.isCured()) return addGetButton(panel, {0, 10}, patient.reward);
    // Three pills at -46, 0 and 46, coloured for doses taken: on level 1 the first is coloured and
    // the other two are grey.
    for (int dose = 0; dose < Patient::doses; ++dose)
        panel.sprite(pills.icon(), {46.0f * static_cast<float>(dose - 1), 72}, {42, 42}).grey = dose >= level;
    // The patient is captured by reference, which works because both are constants that outlive
    // the button.
    Button& button = panel.button(
        Kit::buttonBlue, {}, [this, &patient, x] { onSelectPillButton(patient, x); },
        {.size = {230, 96}, .caption = text("약 주기", "Treat"), .icon = pills.icon(), .name = "dose"});
    button.setUsable(patient.canDose());
    pillButtons.emplace_back(button);
}

// Whoever leaves before the pill has worked has paid nothing.
void EventZombieRightRoom::onSelectPillButton(const Patient& patient, float x)
{
    if (isBlocked() || !patient.canDose()) return;
    // The hub isn't made busy, so it can still be left while the pill is working.
    isRunAnimation = true;
    // One dose raises the price for both patients, so both buttons are switched off until the
    // refresh sets them by the new price.
    for (const Ref<Button>& button : pillButtons) button->setUsable(false);
    playSound("sound_zombie_pill");
    showEffect(Layout(*this, *effects), "event_zombie_effect_pill", {x, patientY + 120},
               {this, [this, &patient] {
                    // dose checks stock and need once more. If it refuses, the room is still
                    // released and drawn again.
                    if (patient.dose()) playSound("sound_zombie_levelup");
                    isRunAnimation = false;
                    refresh();
                }});
}

}
