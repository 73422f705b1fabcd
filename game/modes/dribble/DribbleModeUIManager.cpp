#include "game/modes/dribble/DribbleModeUIManager.h"

#include "game/core/GameData.h"
#include "game/hud/goal_card.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/dribble/DribbleModeBallManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace dribble {

namespace {
struct Pace
{
    int from; // stair
    int kick; // stairs
    float seconds;
};

// Highest first.
constexpr Pace paces[] = {{1001, 5, 1.75f}, {801, 4, 1.75f}, {601, 4, 1.8f}, {401, 3, 1.85f},
                          {201, 3, 1.9f},   {101, 3, 2},     {51, 2, 2.4f},  {0, 2, 3.5f}};
constexpr int newBallFrom[] = {51, 101, 151, 251}; // kicks

constexpr Vec2 gaugeSize{490, 60};

void playOnce(ClipPlayer& effect, std::string_view clip)
{
    effect.object().setActive(true);
    effect.play(clip, {&effect, [&effect] { effect.object().setActive(false); }});
}
}

void DribbleModeUIManager::layout(Layout& ui)
{
    const Layout gauge = ui.group("dribbleGauge", {-29, -62});
    gauge.sprite(Kit::gaugeFrame, {}, gaugeSize);
    gauge.sprite(guageBar, Kit::gaugeFillGreen, {}, gaugeSize);
    gauge.sprite(guageBarOn, Kit::gaugeFillFlash, {}, gaugeSize).object().setActive(false);
    guageEffectAnimation = gauge.group("spark").root().add<ClipPlayer>();
    guageEffectAnimation->object().setActive(false);
    iconAnimation = gauge.group("ballIcon", {-268, 8}).root().add<ClipPlayer>();
    iconAnimation->sprite().setSprite("ui_dribble_item");
    bestEffectAnimation = ui.group("bestEffect", {0, -340}).root().add<ClipPlayer>();
    bestEffectAnimation->object().setActive(false);

    goalCard(ui, "ui_selectmode_icon_dribble", text("공을 몰고 올라가세요!", "Keep the ball going!"),
             text("공을 차야 시간이 늘어나요", "Only kicks add time"));
}

void DribbleModeUIManager::placeActors()
{
    _dribbleBall = addActor("ball", 12).add<DribbleModeBallManager>();
    _dribbleBall->updatePosition(5);
}

void DribbleModeUIManager::ready()
{
    hub().dribbleScore = 0;
    updatePace();
    setGuageMax();
}

void DribbleModeUIManager::runFrame(float seconds)
{
    _nowGuage -= seconds;
    drawGuage();
    if (_nowGuage <= 0) climber().playDropHpAction();
}

void DribbleModeUIManager::step(bool)
{
    if (hub().StaircaseCount >= _dribbleBall->nowRizudoCount()) kickOnward();
    updatePace();
}

void DribbleModeUIManager::kickBall()
{
    countKick();
    setGuageMax();
    runMgr().updateCounter();
}

void DribbleModeUIManager::kickOnward()
{
    _nowGuage = std::min(_maxGuage, _nowGuage + 0.2f * _maxGuage);
    drawGuage();
    guageEffectAnimation->object().position.x = (guageBar->fill() - 0.5f) * (gaugeSize.x - 24);
    playOnce(*guageEffectAnimation, "ui_dribble_guage_effect");
    guageBarOn->object().setActive(true);
    stop(highlight);
    highlight = after(0.1f, {this, [this] { guageBarOn->object().setActive(false); }});

    _dribbleBall->kickBall(_dribbleUpCount);
    staircase().playEffect("dribble_ball_effect", _dribbleBall->object().position);
    countKick();
    const int score = hub().dribbleScore;
    const auto earned = std::ranges::count_if(newBallFrom, [score](int from) { return score >= from; });
    _dribbleBall->setDribbleBallLevel(1 + static_cast<int>(earned));
}

void DribbleModeUIManager::countKick()
{
    ++hub().dribbleScore;
    iconAnimation->play("ui_dribble_item",
                        {this, [this] { iconAnimation->sprite().setSprite("ui_dribble_item"); }});
}

// What is in the gauge stays when it shrinks; the next kick cuts it.
void DribbleModeUIManager::updatePace()
{
    const Pace& pace =
        *std::ranges::find_if(paces, [](const Pace& row) { return hub().StaircaseCount >= row.from; });
    _dribbleUpCount = pace.kick;
    _maxGuage = pace.seconds;
}

void DribbleModeUIManager::setGuageMax()
{
    _nowGuage = _maxGuage;
    drawGuage();
}

void DribbleModeUIManager::drawGuage()
{
    guageBar->setFill(std::clamp(_nowGuage / _maxGuage, 0.0f, 1.0f));
    guageBarOn->setFill(guageBar->fill());
}

int DribbleModeUIManager::count() const { return hub().dribbleScore; }

void DribbleModeUIManager::fallSeen()
{
    if (hub().dribbleScore <= user().DribbleScore) return;
    playOnce(*bestEffectAnimation, "ui_dribble_best_effect");
    playSound("sound_dribble_best");
}

}
