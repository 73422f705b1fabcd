/*
 * Presents the milestone that is due when the hub asks for it. _checkReward locks the hub and
 * picks a scene; the scene waits for a press or for a foe to be beaten, then hands over to
 * _getDragontowerReward, which closes the hub and takes the milestone. A level-up without goods is
 * the exception: it unlocks the hub and leaves it open. The callbacks keep references to the
 * milestone, so it has to outlive the scene.
 */
#include "engine/tween.h"
#include "game/episodes/dragon_tower/EventDragontowerManager.h"
#include "game/episodes/dragon_tower/Foe.h"
#include "game/episodes/dragon_tower/popups.h"
#include "game/kit/confetti.h"
#include "game/kit/figures.h"
#include "game/kit/rays.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/screens/episodes/hub_parts.h"
#include "game/visuals/sounds.h"

namespace dragon_tower {
namespace {

constexpr Vec2 centreStage{0, -120}; // where whatever is presented has its feet

// Swings 15 to the left and 15 to the right, and ends on 0.
constexpr int demonShake[] = {-5, -15, -5, 0, 5, 15, 5, 0};
constexpr FoeLook demon{.idle = "event_dragontower_demon_idle",
                        .struck = "event_dragontower_demon_drop",
                        .beaten = "event_dragontower_demon_get",
                        .effect = "event_dragontower_effect_attack",
                        .hitSound = "eventdragontower/sound_hit",
                        .shake = demonShake,
                        .area = {380, 340},
                        .hasGauge = true};

// The room in which it is found; what stands at its sides is called the same, with "_prop".
std::string hallOf(const Milestone& milestone)
{
    switch (milestone.scene) {
    case Milestone::Box:
        return "bg_dragontower_treasury";
    case Milestone::Companion:
        return "bg_dragontower_guild";
    case Milestone::Demon:
        return "bg_dragontower_lair";
    // Serves the spirit. Level-ups and the tower do not come here, because they are presented
    // without stageFor.
    default:
        return "bg_dragontower_shrine";
    }
}

const char* announcement(const Milestone& milestone)
{
    switch (milestone.scene) {
    case Milestone::Box:
        return text("보물 상자를 찾았다!", "You found a treasure chest!");
    case Milestone::Companion:
        // Every companion but the healer gets the thief's words, so a further class would need a
        // case of its own.
        return milestone.towerClass == HEALER ? text("힐러가 동료가 되었다!", "The healer joins your party!")
                                              : text("도적이 동료가 되었다!", "The thief joins your party!");
    case Milestone::Demon:
        return text("악마가 길을 막는다! 두드려라!", "A demon bars the way. Strike it!");
    default:
        return text("버프 정령이 깨어났다!", "The buff spirit has awoken!");
    }
}

}

// One for each visit. Whoever leaves without taking it meets it again.
void EventDragontowerManager::_checkReward()
{
    const Milestone* due = dueMilestone();
    if (!due) return;
    // Locked before a scene is built, so that no class can be selected behind it. Only
    // presentLevelUp unlocks it again, when the hub stays open.
    setActiveUI(false);
    switch (due->scene) {
    case Milestone::Box:
        return presentBox(*due);
    case Milestone::Companion:
        return presentCompanion(*due);
    case Milestone::Demon:
        return presentDemon(*due);
    case Milestone::Spirit:
        return presentSpirit(*due);
    case Milestone::LevelUp:
        return presentLevelUp(*due);
    case Milestone::Tower:
        // The tower has a popup of its own in place of stageFor, and the reward is taken only when
        // that popup answers.
        instantiate<EventDragontowerRewardPopupManager>("EventDragontower/EventDragontowerRewardPopupPrefab",
                                                        object())
            .initEventDragontowerRewardPopup({this, [this, due] { _getDragontowerReward(*due); }});
    }
}

void EventDragontowerManager::setActiveUI(bool isActive)
{
    // Two locks are needed: the flag makes onSelectClass ignore the figures, and showControls
    // deals with the buttons.
    _isActiveUI = isActive;
    showControls(isActive);
}

Layout EventDragontowerManager::stageFor(const Milestone& milestone)
{
    const Layout ui = Layout(*this).group(presenter, "presenter");
    scene().root().setActive(false); // the hub closes after this scene
    ui.sprite(hallOf(milestone), {});
    turningRays(ui, {0, 20}, {.size = 560, .seconds = 24});
    announce(ui, milestone.floor, announcement(milestone));
    // The left prop stands at -280 and is mirrored by a scale of -1; the right one stands at 280
    // as drawn.
    for (const float side : {-1.0f, 1.0f})
        clipSprite(ui, hallOf(milestone) + "_prop", {280 * side, -190}).object().scale.x = side;
    ui.sprite("bg_dragontower_dais", centreStage + Vec2{0, -24});
    const Layout finder = ui.group("finder", {-205, -550});
    finder.root().scale.x = -1;
    // Reads selected, so a class has to be selected before _checkReward runs.
    characterFigure(finder, selected->character, selected->skinIndex, {}, 1.75f);
    return ui;
}

void EventDragontowerManager::presentBox(const Milestone& milestone)
{
    const Layout ui = stageFor(milestone);
    clipSprite(ui, "event_dragontower_box", centreStage);
    // Coins fly after 1 second, half a second before the button from _showGetButton appears.
    after(1, {this, [ui] { throwConfetti(ui, centreStage + Vec2{0, 150}, 14, Kit::coin); }});
    _showGetButton([this, &milestone] { _getDragontowerReward(milestone); });
}

void EventDragontowerManager::presentCompanion(const Milestone& milestone)
{
    const Layout ui = stageFor(milestone);
    throwConfetti(ui, centreStage + Vec2{0, 240}, 30);
    // Starts at a height of 120 and drops to -120 in 0.45 seconds, so the companion has landed
    // well before the button appears at 1.5.
    const Layout walker = ui.group("companion", centreStage + Vec2{0, 240});
    characterFigure(walker, milestone.reward.charID, milestone.reward.skinIndex, {}, 2.5f);
    world().tweens().move(walker.root(), centreStage, 0.45f, {.ease = Ease::BounceOut});
    _showGetButton([this, &milestone] { _getDragontowerReward(milestone); });
}

void EventDragontowerManager::presentDemon(const Milestone& milestone)
{
    // There is no get button here; beating the demon is what takes the reward.
    stageFor(milestone)
        .group("demon", centreStage)
        .root()
        .add<Foe>()
        .initFoe(demon, {this, [this, &milestone] { _getDragontowerReward(milestone); }});
}

void EventDragontowerManager::presentSpirit(const Milestone& milestone)
{
    ClipPlayer& spirit =
        clipSprite(stageFor(milestone), "event_dragontower_buffspirit_idle", centreStage + Vec2{0, 160});
    _showGetButton([this, &spirit, &milestone] {
        playSound("eventdragontower/sound_get_buffspirit");
        // The reward waits for the end of this clip, because taking it closes the hub and would
        // cut the clip short.
        spirit.play("event_dragontower_buffspirit_get",
                    {this, [this, &milestone] { _getDragontowerReward(milestone); }});
    });
}

// It happens in the scene, to the one who stands there.
void EventDragontowerManager::presentLevelUp(const Milestone& milestone)
{
    const TowerClass& member = towerClasses()[milestone.towerClass];
    const Layout ui = Layout(*this).group(presenter, "presenter", placeOf(member));
    // The class that levels up need not be the selected one, and would then be standing there
    // grey.
    showFigure(member, true);
    // The presenter stands at the member's place, so that place is subtracted to keep the news at
    // (0, -480). For a member at (205, -325) the offset is (-205, -155).
    const Layout news = ui.group("news", Vec2{0, -480} - placeOf(member));
    news.sprite(Kit::windowDark, {}, {640, 132});
    news.sprite(Kit::windowCellOn, {-246, 0}, {102, 102});
    fittedSprite(news, member.weaponIcon(true), {-246, 0}, {81, 81});
    news.label(text("더 강한 무기를 찾았다!", "You found a better weapon!"), {56, 2},
               within(Type::number, {470, 52}));
    const auto complete = [this, &milestone, &member] {
        // Goods go the usual way, which closes the hub. Otherwise the milestone is taken before
        // the class is selected, because selecting renews the weapon panel, and that asks what has
        // been taken.
        if (givesGoods(milestone)) return _getDragontowerReward(milestone);
        presenter->destroy();
        takeMilestone(milestone);
        setActiveUI(true);
        _selectDragontowerCharacter(member);
    };
    const auto levelUp = [this, ui, complete] {
        // Hidden at once, so that a second press cannot start the effect again while it plays.
        getButton->setActive(false);
        playSound("eventdragontower/sound_dragontower_levelup");
        showEffect(ui, "event_dragontower_levelup", {}, {this, complete});
    };
    completeButton(ui.group(getButton, "sign", {0, 290}), {}, text("레벨 업!", "Level up!"), levelUp,
                   "levelUp");
}

void EventDragontowerManager::_showGetButton(std::function<void()> pressed)
{
    // Needs the presenter, so the stage has to be built first.
    const Layout ui = Layout(*this, *presenter).group(getButton, "getButton", {0, -290});
    const auto take = [this, pressed = std::move(pressed)] {
        // Hidden before the handler runs, since the spirit's clip still plays after the press and
        // a second press would start it again.
        getButton->setActive(false);
        pressed();
    };
    completeButton(ui, {}, text("받기", "Get"), take, "get").isMain = true;
    getButton->setActive(false);
    after(1.5f, {this, [this] { getButton->setActive(true); }});
}

void EventDragontowerManager::_getDragontowerReward(const Milestone& milestone)
{
    // The hub is closed first, so the milestone must not be something that the hub owns.
    onSelectClose();
    takeMilestone(milestone);
}

}
