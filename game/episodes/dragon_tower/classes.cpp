/*
 * Draws the party and the spirit in the hub and handles the choice of class, weapon and spirit. A
 * chosen class goes through _selectDragontowerCharacter, which sets selected, redraws the figures
 * and renews the weapon panel, and a weapon press comes back to the same method. The spirit has a
 * loop of its own through showBuffspirit. layoutParty has to run before a class is selected,
 * because it makes the marker and the figures.
 */
#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/episodes/dragon_tower/EventDragontowerManager.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace dragon_tower {
namespace {

// A square that is marked while its thing is in use, and grey otherwise.
void equipButton(const Layout& ui, std::string_view icon, Vec2 at, bool isOn, std::function<void()> clicked,
                 std::string_view name)
{
    Button& button = ui.button(isOn ? Kit::windowCellOn : Kit::windowCellOff, at, std::move(clicked),
                               {.size = {108, 108}, .name = name});
    const Layout face(button, button.object());
    fittedSprite(face, icon, {}, {81, 81}).grey = !isOn;
    if (isOn) face.group("equip", {38, -38}).sprite(Kit::checkOn, {}, {42, 42});
}

// From its third level on the spirit has the look that was chosen for it, or else its first.
int spiritLook()
{
    constexpr PET_ID spirit = PET_ID::PET_BUFFSPIRIT;
    const int level = user().getPetLevel(spirit);
    const auto& chosen = user().petSkinSelectDictionary;
    // Level 2 gives look 2 whatever is stored. At level 3 a missing entry gives 1, a stored 2
    // gives 2, and a stored 0 falls back to the level, 3.
    if (level < 3) return level;
    if (!chosen.contains(spirit)) return 1;
    return chosen.get(spirit) != 0 ? chosen.get(spirit) : level;
}

}

Vec2 EventDragontowerManager::placeOf(const TowerClass& member)
{
    // The class id is the index, so it has to stay within 0 to 2.
    constexpr Vec2 places[] = {{0, -290}, {205, -325}, {-205, -325}};
    return places[member.id];
}

void EventDragontowerManager::layoutParty()
{
    const Layout party = scene().group("party");
    selectCharacter = clipSprite(party, "bg_dragontower_select", {}).object();
    for (const TowerClass& member : towerClasses()) {
        if (!member.isWon()) continue;
        const Layout place = party.group(member.name, placeOf(member));
        figures[member.id] = characterFigure(place, member.character, member.skinIndex, {}, 1.5f);
        auto& button = place.root().add<Button>();
        button.area = {170, 200};
        button.areaOffset = {0, 90};
        button.sound.clear();
        button.onClick = {this, [this, &member] { onSelectClass(member); }};
    }
}

void EventDragontowerManager::onSelectClass(const TowerClass& member)
{
    // The figures belong to the scene and not to the controls, so hiding the controls is not
    // enough to stop presses during a milestone.
    if (!_isActiveUI) return;
    _selectDragontowerCharacter(member);
    playSound("eventdragontower/sound_character_select");
    storedClass.set(member.id);
}

void EventDragontowerManager::_selectDragontowerCharacter(const TowerClass& member)
{
    // Set first, because showDragontowerWeapon reads it. The loop compares addresses, so member
    // has to be an entry of towerClasses() itself; with a copy no figure would be lively.
    selected = &member;
    member.applyLook();
    selectCharacter->position = placeOf(member);
    for (const TowerClass& other : towerClasses()) showFigure(other, &other == selected);
    showDragontowerWeapon();
}

void EventDragontowerManager::showFigure(const TowerClass& member, bool isLively)
{
    const Ref<ClipPlayer>& figure = figures[member.id];
    if (!figure) return;
    figure->play(member.look() + "_idle");
    figure->sprite().grey = !isLively;
    if (!isLively) figure->stop();
}

void EventDragontowerManager::showDragontowerWeapon()
{
    // Renewed before the check, so that a class whose weapon is not won yet does not keep the
    // buttons of the class before it.
    const Layout ui = renewedGroup(controls(), weaponPanel, "weapons", {288, 90});
    if (!isTaken(selected->weaponWonBy)) return;
    ui.label(text("무기", "Weapon"), {0, 78}, within(Type::onPicture, {124, 36}));
    // The flag matches one of the two values, so exactly one cell is marked. Cells 108 high stand
    // 116 apart, which leaves a gap of 8.
    for (const bool isBetter : {false, true})
        equipButton(
            ui, selected->weaponIcon(isBetter), {0, isBetter ? -116.0f : 0.0f},
            hub().getIsOnWeapon(selected->weapon()) == isBetter,
            [this, isBetter] { onSelectWeapon(isBetter); }, isBetter ? "weapon2" : "weapon1");
}

void EventDragontowerManager::onSelectWeapon(bool isBetter)
{
    if (hub().getIsOnWeapon(selected->weapon()) == isBetter) return;
    hub().setIsOnWeapon(selected->weapon(), isBetter, true);
    _selectDragontowerCharacter(*selected);
}

void EventDragontowerManager::showBuffspirit()
{
    if (!hub().getIsUnlockPet(PET_ID::PET_BUFFSPIRIT)) return;
    constexpr auto spirit = DRAGONTOWER_WEAPON_ID::BUFF_SPIRIT;
    const bool isOn = hub().getIsOnWeapon(spirit);
    ClipPlayer& figure =
        petFigure(renewedGroup(scene(), buffPet, "buffPet", {-250, -70}), PET_ID::PET_BUFFSPIRIT, {}, 1);
    const PetAniInfo& pet = hub().PetPath.at(PET_ID::PET_BUFFSPIRIT);
    const int look = spiritLook();
    figure.play(pet.getAniIdle(look));
    figure.sprite().grey = !isOn;
    if (!isOn) figure.stop();

    const Layout ui = renewedGroup(controls(), buffIcon, "buffIcon", {-288, 90});
    ui.label(text("정령", "Spirit"), {0, 78}, within(Type::onPicture, {124, 36}));
    // isOn is copied when the button is built; the redraw after a press makes a new button that
    // holds the new value.
    const auto turnOver = [this, isOn] {
        hub().setIsOnWeapon(spirit, !isOn, false);
        showBuffspirit();
    };
    equipButton(ui, pet.iconName + (look > 1 ? "_" + std::to_string(look) : ""), {}, isOn, turnOver,
                "spirit");
}

}
