/*
 * Shows the difficulties, lets the player choose an unlocked one and starts a game for a daily
 * play. The choice is kept in the event's manager, not in the menu, and the list is rebuilt from
 * it and from the profile after each selection and when a game closes. Opening the menu enters the
 * event's mode, and closing it returns to the one before.
 */
#include "game/events/hidden_catch/EventHiddenCatchMenuManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"

namespace hidden_catch {
namespace {
// Returns a reference, so assigning to it changes the manager's own choice.
HIDDEN_CATCH_MODE& chosenMode() { return EventHiddenCatchManager::Instance()->SelectMode; }
}

void EventHiddenCatchMenuManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {650, 1120}, text("틀린 그림 찾기", "Spot the Difference"),
                                       {.band = Kit::titleBandPurple});
    const Layout scene = window.group("scene", {0, 370});
    scene.sprite("ui_quiz_wrong_gallery", {});
    characterFigure(scene, CHAR_ID::CHAR_ASSISTANT, 0, {215, -108}, 1);
    Object& glass = scene.sprite("ui_quiz_wrong_magnifier", {-190, -5}).object();
    world().tweens().move(glass, {90, -5}, 2.2f, {.ease = Ease::InOut, .repeats = -1});
    // InitHiddenCatchMenu() fills this group, so the layout has to be built before it is called.
    window.group(listPanel, "difficulties", {0, 182});
    dailyPlayButton(window, {0, -462}, plays, [this] { playHiddenCatchGame(); }, {.size = {400, 112}});
}

void EventHiddenCatchMenuManager::created()
{
    // Remembered before the mode is switched, so that onSelectClose() can restore it.
    previousMode = hub().SelectMode;
    enterEventMode(MODE_ID::EVENT_HIDDENCATCH);
}

// Safe to repeat: the list group is renewed and a choice already made is kept. The first visit
// also sets wasOpened and saves at once; later calls return before that.
void EventHiddenCatchMenuManager::InitHiddenCatchMenu()
{
    if (chosenMode() == HIDDEN_CATCH_MODE::none) chosenMode() = HIDDEN_CATCH_MODE::veryeasy;
    const Layout ui = renewedGroup(Layout(*this, *listPanel), list, "list");
    // The mode's number sets the row, 122 apart: number 1 lies at 0, number 3 at -244.
    for (const HiddenCatchInfo& info : difficulties())
        addDifficulty(ui, info, {0, -122 * static_cast<float>(number(info.mode) - 1)});
    if (wasOpened.get()) return;
    wasOpened.set(true);
    flushSave();
}

// Being locked outranks being completed, and that outranks the plain icon. The chosen look applies
// to unlocked cells alone.
void EventHiddenCatchMenuManager::addDifficulty(const Layout& ui, const HiddenCatchInfo& info, Vec2 at)
{
    const bool isOpen = isUnlocked(info.mode);
    const std::string_view look = !isOpen                     ? Kit::windowCellOff
                                  : info.mode == chosenMode() ? Kit::windowCellOn
                                                              : Kit::windowCell;
    // The mode is copied into the callback, so the button does not depend on the info reference
    // after this call.
    Button& button = ui.button(look, at, [this, mode = info.mode] { SelectMode(mode); },
                               {.size = {580, 116}, .name = info.strLevel});
    const Layout cell(*this, button.object());
    if (!isOpen)
        cell.group("objLock").sprite(Kit::lock, {-238, 0});
    else if (info.completed.get())
        cell.group("objComplete").sprite(Kit::medal, {-238, 0});
    else
        cell.sprite("ui_quiz_wrong_play_find_success", {-238, 0});
    cell.label(text(info.korean, info.english), {-10, 20}, within(Type::heading, {360, 44}, Align::Left));
    const std::string task =
        replaced(text("틀린 곳 *개 찾기", "Find * differences"), '*', std::to_string(info.nCorretCount));
    cell.label(isOpen ? task : text("이전 난이도를 완료하세요", "Clear the previous level"), {-10, -22},
               within({.size = 24, .color = Type::words.color}, {360, 34}, Align::Left));
    rewardCell(cell, rewardOf(info), {228, 0}, RewardState::Waiting, 102);
}

void EventHiddenCatchMenuManager::SelectMode(HIDDEN_CATCH_MODE mode)
{
    // Locked cells are buttons too, so a press on one is turned away here.
    if (!isUnlocked(mode)) return;
    chosenMode() = mode;
    InitHiddenCatchMenu();
}

void EventHiddenCatchMenuManager::playHiddenCatchGame()
{
    // The open game is tested first, so a second press while it is there does not use up another
    // play.
    if (game || !plays.use()) return;
    // Saves the spent play before the game opens, so quitting midway does not give it back.
    flushSave();
    // The mode's number travels as the template's id. Closing the game rebuilds the list, which
    // shows a new medal and any level that has just been unlocked.
    game = openTemplate(gamePath,
                        {.id = number(chosenMode()), .closed = {this, [this] { InitHiddenCatchMenu(); }}});
}

// Restores the earlier mode first, while the menu still exists, and leaves the closing itself to
// the base class.
void EventHiddenCatchMenuManager::onSelectClose()
{
    enterEventMode(previousMode);
    Popup::onSelectClose();
}

}
