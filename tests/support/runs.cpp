#include "tests/support/runs.h"

#include "game/core/GameData.h"
#include "game/kit/named_screens.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/borrowed_run.h"
#include "game/stage/StageMgr.h"
#include "tests/support/sample_game.h"
#include "tests/support/sight.h"

#include <sstream>

namespace {
constexpr double longestStandstill = 300; // seconds without a new stair

double secondsPlayed() { return World::current().time.realNow; }
bool isReadied() { return hub().UIScene == UI_SCENE::UI_GAMEING && hub().GamePlay && !hub().ChangeUI; }
}

std::string runName(const RunRules& rules)
{
    const std::string mode(enumName(rules.mode));
    if (rules.episode)
        return mode + "/" + std::string(enumName(*rules.episode)) + (rules.when ? "/BONUS" : "");
    if (!rules.event.empty()) return mode + "/" + std::string(rules.event);
    if (rules.set) return mode + "/" + std::string(enumName(*rules.set));
    const auto isOfMode = [&](const RunRules* other) { return other->mode == rules.mode; };
    const bool isOneOfSeveral = std::ranges::count_if(allRules(), isOfMode) > 1;
    return rules.map && isOneOfSeveral ? mode + "/" + std::string(enumName(*rules.map)) : mode;
}

const RunRules* runNamed(std::string_view name)
{
    for (const RunRules* rules : allRules())
        if (runName(*rules) == name) return rules;
    return nullptr;
}

bool RunPlayer::fail(std::string why)
{
    trouble = std::move(why);
    return false;
}

bool RunPlayer::enter()
{
    const RunGuide& guide = rules.guide;
    reached = 0;
    won = false;
    if (!player.reachLobby()) return fail("the lobby didn't come");
    if (guide.needsProgress) makeWellToDo();
    if (rules.mode == MODE_ID::REALTIME && !relay::Relay::current()) {
        crowdedRelay = std::make_unique<InProcessRelay>();
        crowdedRelay->playersOnline = relay::crowd;
    }
    RunPlayer before(player, *runNamed("NORMAL"));
    if (guide.fromResult && !(before.enter() && before.climb(5))) return fail(before.trouble);
    if (guide.prepare) guide.prepare(); // before that run's result is built
    flushSave();
    if (guide.fromResult) {
        if (!before.fall()) return fail(before.trouble);
        if (!player.finishRun()) return fail("the result that leads to the run didn't come");
    } else if (guide.needsProgress || guide.prepare) {
        changeScreen(UI_SCENE::UI_START); // the lobby shows what has opened
        player.wait(0.5f);
    }
    if (!isReadied() && !touchButtons()) return false;
    if (&currentRules() != &rules) return fail("the buttons lead to " + runName(currentRules()));
    return true;
}

// What opens unasked on the way, such as an event's first explanation, is closed.
bool RunPlayer::touchButtons()
{
    player.closePopups();
    if (!rules.guide.screen.empty()) {
        const TemplateRow* screen = screenNamed(rules.guide.screen);
        if (!screen) return fail("there is no screen " + std::string(rules.guide.screen));
        previewScreen(*screen);
    }
    std::istringstream names{buttons.empty() ? std::string(rules.guide.buttons) : buttons};
    for (std::string step; std::getline(names, step, ',');) {
        const std::string name = step.substr(0, step.find('='));
        player.waitFor([] { return !hub().isLoading && !hub().ChangeUI; });
        for (int attempt = 0; !player.open(name, 2); ++attempt) {
            if (attempt == 30) return fail("the button '" + name + "' can't be touched");
            if (topPopup() && player.isShown(name)) player.dismiss(attempt);
        }
        if (name == step) continue;
        World::current().input().type(step.substr(name.size() + 1));
        player.pressKey(Key::Enter);
    }
    if (rules.mode == MODE_ID::REALTIME) player.waitFor(isReadied, 120); // for the others
    for (int attempt = 0; !player.waitFor(isReadied, 3); ++attempt) {
        if (attempt == 10) return fail("the run didn't start");
        if (!player.watchAdvert() && topPopup()) player.dismiss(attempt);
    }
    return true;
}

bool RunPlayer::isOver()
{
    if (hub().UIScene != UI_SCENE::UI_GAMEING || !hub().GamePlay) return true;
    reached = hub().StaircaseCount;
    const RunGuide& guide = rules.guide;
    won = won || (guide.isWon ? guide.isWon() : reached == hub().GameManager->stageManager->lastBlock());
    return false;
}

bool RunPlayer::follows()
{
    const RunGuide& guide = rules.guide;
    const std::string_view button = guide.mustTap ? guide.mustTap() : "";
    if (!button.empty()) {
        player.tap(button);
        return true;
    }
    if (topPopup()) player.closePopups(); // a story, a hint
    return hub().Failed || (guide.mustWait && guide.mustWait());
}

bool RunPlayer::climb(int stairs, float hold)
{
    double lastProgress = secondsPlayed();
    while (!isOver() && !isOffered() && !won && reached < stairs) {
        if (secondsPlayed() - lastProgress > longestStandstill)
            return fail("the climber is stuck at stair " + std::to_string(reached));
        if (follows()) {
            player.wait(frameSeconds);
            continue;
        }
        if (isOver()) break;
        player.pressRight();
        if (hub().StaircaseCount > reached) lastProgress = secondsPlayed();
        player.waitFor([&] { return isOver(); },
                       std::max(hold - Player::touchSeconds, 0.0f) + frameSeconds / 2);
    }
    const bool isOnlyTimed = rules.clock > 0 && rules.lastBlock() < 0 && !rules.guide.isWon;
    if (reached < stairs) won = won || isOnlyTimed || (rules.guide.isWon && rules.guide.isWon());
    return won || reached >= stairs || fail("the run ended early, at stair " + std::to_string(reached));
}

// Some runs forgive a mistake or two, no gauge drains before the first step, and some runs wait for ever.
bool RunPlayer::fall(End end)
{
    const auto hasEnded = [&] { return isOver() || isOffered(); };
    for (int attempt = 0; attempt < longestStandstill; ++attempt) {
        if (hasEnded()) return true;
        if (topPopup()) player.dismiss(attempt);
        if (hasEnded()) return true;
        if (!won && !hub().Failed) {
            if ((end == End::Wrong || attempt > longestStandstill / 2) && !rules.singleButton)
                player.pressWrong();
            else if (!hub().GameManager->bStart)
                player.pressRight();
        }
        player.waitFor(hasEnded, 1);
    }
    return fail("the run doesn't end");
}

bool RunPlayer::finish()
{
    if (!fall()) return false;
    if (won && isRunStarting()) { // the next round follows without a result, and is lost
        RunPlayer next(player, rules);
        player.waitFor(isReadied);
        if (!next.fall()) return fail(next.trouble);
    }
    return player.finishRun() || fail("the result didn't come");
}
