#include "game/events/hide_and_seek/EventChildren2022GameUIManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/events/hide_and_seek/rounds.h"
#include "game/hud/RaceTrack.h"
#include "game/kit/widgets.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/ScrollingMap.h"
#include "game/visuals/sounds.h"

namespace hide_and_seek {
namespace {

constexpr std::string_view teddy = "hideseek_icon";

struct Child
{
    CHAR_ID charID;
    int skinIndex = 0;
};

std::vector<Child> castOf(int round)
{
    std::vector<Child> cast{{CHAR_ID::CHAR_MISCHIEVOUSBOY, 1}, {CHAR_ID::CHAR_TOMBOY, 1}};
    if (round > 10)
        cast.insert(cast.end(), {{CHAR_ID::CHAR_CUPID}, {CHAR_ID::CHAR_TOYBOY}});
    else if (round > 5)
        cast.push_back({CHAR_ID::CHAR_DOLLGIRL});
    if (round > 20) cast.push_back({CHAR_ID::CHAR_FROGBOY});
    return cast;
}

// The slowest child uses four fifths of the round's time.
float runnerSeconds(int round, int level)
{
    return secondsOf(round) / conditionCount * (0.8f - 0.06f * static_cast<float>(level));
}

float partOfWay(int stair) { return static_cast<float>(stair) / conditionCount; }

}

void EventChildren2022GameUIManager::layout(Layout& ui)
{
    track = raceTrack(ui, teddy);
    ui.label(timeLabel, "", {-70, -150},
             {.size = 52, .outline = Type::ink, .outlineWidth = 5, .align = Align::Left});
    ui.sprite(Kit::clock, {-110, -150});
    ui.sprite(Kit::progressFrame, {0, -214}, {340, 42});
    ui.sprite(countBar, Kit::progressFillGreen, {0, -214}, {340, 42});
}

void EventChildren2022GameUIManager::placeActors()
{
    // The teddy sinks with the backdrop, but towers so high over its place that its face stays in sight.
    Object& seat = addProp("doll", {3.6f, 4});
    runMgr().scrollingMap->carryAlong(seat);
    seat.addChild("tower", {3.1f, 1.9f}).add<Sprite>().setSprite("hideseek_tower");
    doll = seat.addChild("teddy", {3.1f, 4.25f}).add<ClipPlayer>();
    doll->object().scale = {2 / 3.0f, 2 / 3.0f};
    doll->play("hideseek_doll_idle");

    const std::vector<Child> cast = castOf(nowRound());
    runners.clear();
    for (int place = 0; const int level : drawLevels(cast.size())) {
        const Child& child = cast[runners.size()];
        auto& walker = addRunner<StairWalker>(place++, child.charID, child.skinIndex);
        walker.stepped = {this, [this] { paceRunners(); }};
        runners.push_back({walker, runnerSeconds(nowRound(), level)});
    }
}

void EventChildren2022GameUIManager::ready()
{
    hub().isClearStage = false;
    hub().timeModeStartTime = secondsOf(nowRound());
    const Child first = castOf(nowRound()).front();
    track->showPlayer();
    track->showRival(hub().CharacterPath.at(first.charID).look(first.skinIndex).iconName());
    showClock();
}

void EventChildren2022GameUIManager::enter(Phase next)
{
    phase = next;
    switch (phase) {
    case Phase::Counting:
        phaseSeconds = world().random.range(2.0f, 5.0f);
        isOnCritically = false;
        doll->play("hideseek_doll_idle");
        hideWarning();
        break;
    case Phase::Peeking:
        phaseSeconds = 0.6f;
        doll->play("hideseek_doll_on");
        playSound("sound_hideseek_peek");
        break;
    case Phase::Looking:
        phaseSeconds = world().random.range(1.0f, 2.2f);
        doll->play(isOnCritically ? "hideseek_doll_doubtful" : "hideseek_doll_danger");
        showWarning(text("멈춰!", "FREEZE!"), teddy);
        break;
    }
    phaseLeft = phaseSeconds;
    paceRunners();
}

void EventChildren2022GameUIManager::paceRunners()
{
    for (const Runner& runner : runners)
        runner.walker->interval =
            isDanger() || runner.walker->stair() >= conditionCount ? 0 : runner.stepSeconds;
}

void EventChildren2022GameUIManager::runFrame(float seconds)
{
    WatchedRace::runFrame(seconds);
    if (hub().timeModeStartTime <= 0 || (phaseLeft -= seconds) > 0) return;
    enter(phase == Phase::Counting  ? Phase::Peeking
          : phase == Phase::Peeking ? Phase::Looking
                                    : Phase::Counting);
}

bool EventChildren2022GameUIManager::isCaught(bool turn)
{
    if (phase == Phase::Peeking && !turn) isOnCritically = true;
    if (!isDanger()) return false;
    doll->play("hideseek_doll_failed");
    showWarning(text("찾았다!", "FOUND YOU!"), teddy);
    playSound("sound_hideseek_failed");
    return true;
}

void EventChildren2022GameUIManager::goalReached()
{
    showClock();
    playSound("sound_finish");
    showWarning(text("성공!", "SAFE!"), teddy);
}

void EventChildren2022GameUIManager::showClock()
{
    timeLabel->setText(clockText(hub().timeModeStartTime));
    countBar->setFill(phase == Phase::Counting ? phaseLeft / phaseSeconds : 0);
    track->place(partOfWay(hub().StaircaseCount), partOfWay(runners.front().walker->stair()));
    track->stretch->setFill(partOfWay(hub().StaircaseCount));
}

void EventChildren2022GameUIManager::showTimeover()
{
    showWarning(text("시간 초과!", "TIME'S UP!"), teddy);
    playSound("sound_hideseek_failed");
}

}
