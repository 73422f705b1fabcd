/*
 * Runs the race as a loop of green and red lights. The lamps go out one after another on timers,
 * the last one makes the owl turn, and the owl's callbacks then show the danger or reset the lamps
 * and start again. The danger flag, the goal and the round live in the hub's race record, which
 * the owl and the rivals read too. initGuage must come before startGuage, as it draws the delays
 * and sets the lamp index back to zero.
 */
#include "game/events/red_light/EventRedlight2021GameUIManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/events/red_light/EventRedlight2021YoungheeManager.h"
#include "game/hud/RaceTrack.h"
#include "game/kit/widgets.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace red_light {
namespace {

constexpr std::string_view redLamp = "redlight_lamp_red";

RedlightModeInfo& raceInfo() { return hub().redlightModeInfo; }

float partOfWay(int stair)
{
    // The lower bound of 1 prevents a division by zero while no goal is set. Stair 30 of 120 gives
    // 0.25.
    return static_cast<float>(stair) / static_cast<float>(std::max(1, raceInfo().conditionCount));
}

}

void EventRedlight2021GameUIManager::layout(Layout& ui)
{
    track = raceTrack(ui, "redlight_goal_flag");
    track->object().position.y -= 10; // room for the rivals
    ui.sprite(Kit::panelNumber, {-51, -150}, {540, 66});
    for (int index = 0; Ref<ClipPlayer> & lamp : guageList)
        lamp =
            clipSprite(ui, "event_redlight_guage_idle", gridCell(index++, lampCount, {52, 0}, {-51, -150}));
    ui.sprite("redlight_stopwatch", {-110, -217});
    timeNeedle = ui.sprite("redlight_needle", {-110, -220}).object();
    ui.label(timeLabel, "", {-66, -220},
             {.size = 52, .outline = Type::ink, .outlineWidth = 5, .align = Align::Left});
}

void EventRedlight2021GameUIManager::placeActors()
{
    auto& owl = addProp("watcher", {3.6f, 7.7f}).add<EventRedlight2021YoungheeManager>();
    owl.initEventRedlightYounghee();
    // Both callbacks come from the owl's clip events, so the lights change with the picture and
    // not with a timer here.
    owl.looks = {this, [this] { showDanger(); }};
    owl.looksAway = {this, [this] {
                         initGuage();
                         startGuage();
                     }};
    raceInfo().youngheeManager = owl;

    const std::span<const CHAR_ID> cast = rivalsOf(raceInfo().round);
    rivals.clear();
    // The list grows by one each round, so its size picks the next rival from the cast. That keeps
    // rivals in the order of rivalsOf, which the track icons and positions rely on.
    for (int place = 0; const int level : drawLevels(cast.size())) {
        const CHAR_ID charID = cast[rivals.size()];
        auto& runner = addRunner<EventRedlight2021PlayerMoveManager>(place++, charID);
        runner.initEventRedlight2021PopupMove(level);
        rivals.emplace_back(runner);
    }
}

void EventRedlight2021GameUIManager::ready()
{
    hub().isClearStage = false;
    hub().timeModeStartTime = getRedlightSpeed(raceInfo().round);
    raceInfo().initRedlightModeInfo();
    track->showPlayer();
    std::vector<std::string> icons;
    // Same order as in placeActors, so each icon belongs to the position that showClock passes at
    // that index.
    for (const CHAR_ID charID : rivalsOf(raceInfo().round))
        icons.push_back(hub().CharacterPath.at(charID).look(0).iconName());
    track->showRivals(icons);
    initGuage();
    showClock();
}

bool EventRedlight2021GameUIManager::isDanger() const { return raceInfo().isDanger; }

void EventRedlight2021GameUIManager::initGuage()
{
    hideWarning();
    // The pattern depends on the goal and the player's current stair, so the delays can change
    // from one green light to the next.
    raceInfo().setPatternIndex(raceInfo().conditionCount, hub().StaircaseCount);
    delays = lampDelays(raceInfo().round, raceInfo().patternIndex);
    for (const Ref<ClipPlayer>& lamp : guageList) lamp->play("event_redlight_guage_idle");
    nowIndex = 0;
}

void EventRedlight2021GameUIManager::startGuage()
{
    awaitLamp();
    // Rivals draw a new reaction time at each green light.
    for (const auto& rival : rivals) rival->setDelay();
}

void EventRedlight2021GameUIManager::awaitLamp()
{
    after(delays[nowIndex], {this, [this] { _completeGuageDelay(); }});
}

void EventRedlight2021GameUIManager::_completeGuageDelay()
{
    // A timer may fire after the run has ended. Returning here also breaks the chain, because no
    // further lamp is awaited.
    if (hub().Failed || !hub().GamePlay) return;
    guageList[nowIndex]->play("event_redlight_guage_off");
    // The index is raised before use: lamp 0 plays sound 1, and lamp 9 plays sound 10 and ends the
    // count.
    playSound("sound_redlight_guage" + std::to_string(++nowIndex));
    if (nowIndex < guageList.size()) return awaitLamp();
    raceInfo().youngheeManager->turnAround();
}

bool EventRedlight2021GameUIManager::isCaught(bool)
{
    EventRedlight2021YoungheeManager& owl = *raceInfo().youngheeManager;
    // This has to come before the danger test. A step during the turn isn't caught, but it leaves
    // a mark that makes the owl look doubtful afterwards.
    if (owl.isCritically()) raceInfo().isOnCritically = true;
    if (!isDanger()) return false;
    owl.showCaught();
    showWarning(text("탈락!", "YOU MOVED!"), redLamp);
    playSound("sound_redlight_failed");
    return true;
}

void EventRedlight2021GameUIManager::showDanger()
{
    for (const Ref<ClipPlayer>& lamp : guageList) lamp->play("event_redlight_guage_red");
    showWarning(text("멈춰!", "STOP!"), redLamp);
    playSound("sound_redlight_danger");
}

void EventRedlight2021GameUIManager::showTimeover()
{
    showWarning(text("시간 초과!", "TIME'S UP!"), redLamp);
    playSound("sound_redlight_failed");
}

void EventRedlight2021GameUIManager::showClock()
{
    timeLabel->setText(clockText(hub().timeModeStartTime));
    // The needle turns 36 degrees a second, a full circle in ten: 10 seconds gives 0 and 7.5 gives
    // -90.
    timeNeedle->rotation = 36 * hub().timeModeStartTime - 360;
    track->stretch->setFill(partOfWay(hub().StaircaseCount));
    std::vector<float> parts;
    for (const auto& rival : rivals) parts.push_back(partOfWay(rival->stair()));
    track->place(partOfWay(hub().StaircaseCount), parts);
}

}
