/*
 * Draws the greeting, the tower map and the fight on the last floor, along with the banner that
 * the milestone scenes share. The map places everything by the share of the tower climbed: one
 * formula moves the climber's icon, another moves the map, and their difference fixes each
 * milestone on the map. The last popup leaves through its foe and then calls back to whoever
 * opened it.
 */
#include "game/episodes/dragon_tower/popups.h"

#include "game/episodes/dragon_tower/Foe.h"
#include "game/episodes/dragon_tower/rules.h"
#include "game/localisation/text.h"

namespace dragon_tower {
namespace {

// Swings up to 30 each way, twice as far as the demon, with one small swing more before it ends on
// 0.
constexpr int towerShake[] = {-10, -30, -10, 0, 10, 30, 10, 0, -10, 0};
constexpr FoeLook wakingTower{.idle = "event_dragontower_idle",
                              .beaten = "event_dragontower_get",
                              .effect = "event_dragontower_effect",
                              .hitSound = "eventdragontower/sound_dragontower_effect",
                              .beatenSound = "eventdragontower/sound_get_dragontower",
                              .shake = towerShake,
                              .area = {420, 620}};

std::string floorName(int floor) { return replaced(text("*층", "Floor *"), '*', std::to_string(floor)); }

// Going up, the climber's icon rises in the window while the map sinks behind it.
float partOfTower(int floor) { return static_cast<float>(floor) / MAX_EVENT_DRAGONTOWER_FLOOR; }
// From the ground to the top the icon goes from -155 to 110 and the map from 430 to -400.
// partOfTower casts before it divides, since whole numbers would give 0 for every floor below the
// top.
float iconHeight(int floor) { return partOfTower(floor) * 265 - 155; }
float mapHeight(int floor) { return 430 - partOfTower(floor) * 830; }

void markMilestone(const Layout& map, const Milestone& milestone, float side)
{
    // Once the map stands at mapHeight of the current floor, a milestone on that floor is level
    // with the icon. Halfway up, the offset is -22.5 - 15 = -37.5, and the map at 15 brings it
    // back to -22.5.
    const Layout ui = map.group("milestone", {0, iconHeight(milestone.floor) - mapHeight(milestone.floor)});
    const bool isTaken = milestone.isTaken();
    // The line reaches from 60 to 180 on its side and the cell begins at 161, so the two meet
    // without a gap.
    ui.plate(rgb(0xffe070), {side * 120, 0}, {120, 3});
    ui.label(std::to_string(milestone.floor), {side * 118, 18}, {.size = 22, .outline = Type::ink});
    const Layout cell = ui.group("reward", {side * 212, 0});
    cell.sprite(isTaken ? Kit::windowCellOff : Kit::windowCell, {}, {102, 102});
    // A level-up shows the better weapon, even where the milestone also gives goods.
    fittedSprite(cell,
                 milestone.scene == Milestone::LevelUp ? towerClasses()[milestone.towerClass].weaponIcon(true)
                                                       : rewardPicture(milestone.reward),
                 {}, {78, 78});
    if (isTaken) cell.sprite(Kit::checkOn, {32, -32}, {42, 42});
}

}

void announce(const Layout& ui, int floor, std::string_view words)
{
    ui.sprite(Kit::windowDark, {0, 452}, {660, 120});
    // The band reaches down to 484 and the dark panel up to 512, so they overlap by 28.
    ui.sprite(Kit::titleBandRed, {0, 520}, {380, 72});
    ui.label(floorName(floor), {0, 525}, within(Type::title, {280, 52}));
    ui.label(words, {0, 444}, within(Type::number, {600, 52}));
}

void EventDragontowerInfoManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {620, 760}, text("드래곤 타워", "Dragon Tower"),
                                       {.band = Kit::titleBandRed, .closes = false});
    const Layout view = window.group("view", {0, 120});
    view.sprite("ui_dragontower_popup_view", {});
    characterFigure(view, CHAR_ID::CHAR_SALESMAN, 5, {140, -160}, 1.5f);
    window.label(text("기사가 된 비지니스맨!\n탑의 꼭대기에는 무엇이 있을까요?",
                      "Businessman became knight!\nWhat is at the top of the tower?"),
                 {0, -145}, within(Type::words, {560, 120}));
    buttonRow(window, {0, -285}, 280,
              {{.caption = text("닫기", "Close"),
                .clicked = [this] { onSelectClose(); },
                .name = "ok",
                .main = true}});
}

void EventDragontowerMapManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {620, 800}, text("탑의 지도", "Tower Map"), {.band = Kit::titleBandRed});
    const int floor = storedFloor();
    window.sprite(Kit::windowList, {0, 22}, {564, 618});
    const Layout view = window.group("view", {0, 22});
    // Smaller than the list picture by 18 each way, which leaves a rim of 9 on every side.
    view.root().add<Window>().size = {546, 600};
    const Layout map = view.group("mapBg", {0, mapHeight(floor)});
    map.sprite("bg_dragontower_map", {});
    float side = 1;
    // side is flipped before each use, so the first reward is on the left and neighbours
    // alternate, which keeps close floors from covering each other.
    for (const Milestone& milestone : milestones()) markMilestone(map, milestone, side = -side);
    // Placed in the view and not in the map, because its height already allows for the map's
    // movement.
    clipSprite(view, "ui_dragontower_bar_icon", {0, iconHeight(floor)});
    window.label(floorName(floor), {0, -328}, Type::heading);
}

void EventDragontowerRewardPopupManager::initEventDragontowerRewardPopup(Callback<> fallen)
{
    const Layout ui(*this);
    ui.shade(1);
    ui.sprite("bg_dragontower_summit", {});
    announce(ui, MAX_EVENT_DRAGONTOWER_FLOOR,
             text("탑이 살아 있다! 두드려라!", "The tower is alive. Strike it!"));
    // fallen is captured by value, because the parameter is gone by the time the tower falls.
    // onSelectClose does nothing in this class, so the foe's answer is what ends the popup.
    ui.group("dragontower", {0, -380}).root().add<Foe>().initFoe(wakingTower, {this, [this, fallen] {
                                                                                   object().destroy();
                                                                                   fallen.answer();
                                                                               }});
}

}
