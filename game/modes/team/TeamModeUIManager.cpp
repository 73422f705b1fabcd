#include "game/modes/team/TeamModeUIManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/modes/team/PlayerMoveDrop.h"
#include "game/modes/team/members.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/visuals/sounds.h"

namespace team_mode {
namespace {
constexpr float firstLevelHp = 20, drainPerFrame = 0.016f, glowSeconds = 0.05f;
constexpr double dangerousPart = 0.2;
}

void TeamModeUIManager::ready()
{
    _rizudoCount = 0;
    hub().teamSlotSequence = 0;
    hub().teamTotalDic.clear(); // a run that was left counts for nobody
    _selectTeamCharacter();
    climber().runStandardAnimation();
}

void TeamModeUIManager::runFrame(float seconds)
{
    if (guageOn->enabled() && _gaugeEffectTime <= glowSeconds) {
        _gaugeEffectTime += seconds;
    } else {
        guageOn->setEnabled(false);
        _gaugeEffectTime = 0;
    }
    if (seconds > 0) updateTeamModeUI();
}

void TeamModeUIManager::step(bool)
{
    guageOn->setEnabled(true);
    bookStairs();
}

// The result turns them into experience.
void TeamModeUIManager::bookStairs() const
{
    hub().teamTotalDic[hub().SelectCharacter] = hub().StaircaseCount - _rizudoCount;
}

void TeamModeUIManager::updateTeamModeUI()
{
    for (const Ref<Sprite>& bar : {guage, guageLow, guageOn}) bar->setFill(_nowGuage / _maxGuage);
    _nowGuage -= drainPerFrame;
    danger->setActive(_nowGuage < _maxGuage * dangerousPart);
    guageLow->setEnabled(danger->isActive());
    if (_nowGuage <= 0) climber().playDropHpAction();
}

void TeamModeUIManager::setGuageMax()
{
    _nowGuage = _maxGuage;
    updateTeamModeUI();
}

bool TeamModeUIManager::nextTeamCharacter(std::optional<bool> isTurnDrop)
{
    if (hub().teamSlotSequence + 1 >= std::ssize(slots)) return false;
    bookStairs();
    _rizudoCount = hub().StaircaseCount;
    playSound("sound_team_change");
    playDropPlayer(isTurnDrop);
    ++hub().teamSlotSequence;
    _selectTeamCharacter();
    if (_rizudoCount > 0)
        climber().runLeftAnimation();
    else
        climber().runStandardAnimation(); // still on the ground
    return true;
}

void TeamModeUIManager::playDropPlayer(std::optional<bool> isTurnDrop)
{
    PlayerMoveDrop& leaving = addActor("playerDrop", 11).add<PlayerMoveDrop>();
    leaving.setAniName(hub().SelectCharacter, wornSkin(hub().SelectCharacter));
    if (!isTurnDrop)
        leaving.playDropHpAction();
    else if (*isTurnDrop)
        leaving.CharacterTurn();
    else
        leaving.CharacterUp();

    Object& effect = addActor("teamChangeEffect", 12);
    effect.position = runMgr().placeOn(hub().StaircaseCount) + Vec2{0, 1.2f};
    effect.add<CharacterEffectManager>().playOnce("team_change");
}

void TeamModeUIManager::_selectTeamCharacter()
{
    const CHAR_ID member = user().getTeamSlot(slots.at(static_cast<std::size_t>(hub().teamSlotSequence)));
    const int skinIndex = wornSkin(member);
    BorrowedSelection::Instance()->borrowCharacter(member, skinIndex);
    layoutGauge(member);
    _maxGuage = firstLevelHp * hpFactor(member);
    setGuageMax();

    climber().setAniName(member, skinIndex);
    climber().transformAnimationName.clear();
    runMgr().gameUIManager->updateTransformCharacter();
    runMgr().gameUIManager->dressButtons();
}

// The gauge is as long as the member has HP.
void TeamModeUIManager::layoutGauge(CHAR_ID member)
{
    const Layout ui = renewedGroup(Layout(*this), panel, "team", {-300, -67});
    const bool isTop = isAtTopLevel(member);
    const Vec2 size{240 * hpFactor(member), 60}, middle{42 + size.x / 2, 0};
    ui.sprite(Kit::gaugeFrame, middle, size);
    ui.sprite(guage, isTop ? Kit::gaugeFill : Kit::gaugeFillGreen, middle, size);
    ui.sprite(guageLow, Kit::gaugeFillRed, middle, size);
    ui.sprite(guageOn, Kit::gaugeFillFlash, middle, size).setEnabled(false);
    ui.sprite(isTop ? Kit::buttonYellow : Kit::buttonBlue, {}, {88, 72});
    const Layout alarm = ui.group(danger, "danger");
    alarm.sprite(Kit::buttonRed, {}, {88, 72});
    world().tweens().scale(*danger, {1, 1.08f}, 0.2f, {.ease = Ease::InOut, .repeats = -1});
    fittedSprite(ui, portrait(member), {0, 5}, {54, 54});
    if (isTop) ui.label("MAX", {0, -22}, topLevelMark);

    for (const TEAM_SLOT_ID slot : slots) {
        const int ahead = number(slot) - hub().teamSlotSequence;
        const Layout icon = ui.group(enumName(slot), {368 + 62.0f * static_cast<float>(number(slot)), -58});
        icon.sprite(ahead == 0 ? Kit::buttonYellow : Kit::buttonDark, {}, {60, 58});
        fittedSprite(icon, portrait(user().getTeamSlot(slot)), {0, 4}, {44, 44}).grey = ahead < 0;
        if (ahead < 0) icon.sprite(Kit::cross, {16, -12}, {27, 27});
    }
}

}
