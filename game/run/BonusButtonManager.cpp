/*
 * Runs the single large button of a bonus run. layout creates the button and the clock label and
 * leaves references to them in the GameMgr, shown and hidden switch multi-touch off and on, and
 * each accepted press goes on to the GameMgr.
 */
#include "game/run/BonusButtonManager.h"

#include "engine/button.h"
#include "engine/input.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/clock_text.h"
#include "game/run/GameMgr.h"

namespace {
constexpr std::string_view singleButtonPicture = Kit::runClimb;
}

void BonusButtonManager::layout(Layout& ui)
{
    GameMgr& run = *hub().GameManager;
    ui.button(button, singleButtonPicture, {0, 138}, [] {}, {.sound = "", .name = "bonusUp"});
    button->area = {700, 300};
    // Takes the place of the empty handler given above.
    button->onPress = {this, [this] { onButtonTouch(); }};
    ui.label(run.bonusTimeLabel, "", {0, 300}, {.size = 64, .outline = Type::ink, .outlineWidth = 6});
    run.bonusUpButton = button->object();
    run.bonusPanel = object();
    object().setActive(false);
}

// One finger has to do.
void BonusButtonManager::shown()
{
    GameMgr& run = *hub().GameManager;
    world().input().multiTouch = false;
    run.Tutorial->setActive(false);                        // explains the two buttons
    button->get<Sprite>()->setSprite(singleButtonPicture); // a mode may have dressed it
    run.bonusTimeLabel->setText(clockText(currentRules().clock));
    run.bonusTimeLabel->object().setActive(hub().SelectMap == MAP_ID::MAP_BONUS);
}

// The setting belongs to the whole input, so without this the runs with two buttons would be left
// with one finger.
void BonusButtonManager::hidden() { world().input().multiTouch = true; }

void BonusButtonManager::onButtonTouch()
{
    constexpr double shortest = 0.02; // seconds between two steps
    // Only an accepted press moves the mark. Of presses at 1.000, 1.015 and 1.025 the second is
    // dropped and the third counts, being 0.025 after the first.
    if (world().time.now - touched < shortest) return;
    touched = world().time.now;
    hub().GameManager->onBonusUpButtonTouch();
}
