#include "game/modes/adventure/stairs/EventAdventureGameUIManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/adventure/stairs/hazards.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/visuals/ScrollingMap.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {

// Covers the window, whatever becomes of its shape.
class ScreenCover : public ClipPlayer
{
public:
    void lateFrame() override { sprite().size = world().screenSize(); }
};

bool isLastStage() { return hub().adventureInfo.stageIndex >= hub().adventureInfo.maxStage; }

// The last stage's fanfare is that of the whole adventure, and comes with its result.
void playFanfare(std::string_view sound)
{
    if (!isLastStage()) playSound(sound);
}

std::string stageTitle()
{
    const AdventureInfo& info = hub().adventureInfo;
    return (isLastStage() ? text("마지막 스테이지 ", "FINAL STAGE ") : text("스테이지 ", "STAGE ")) +
           std::to_string(info.stageIndex + 1) + " / " + std::to_string(info.maxStage + 1);
}

// The way through the adventure: a milestone for each stage, and the climber's flag on this one.
void layoutWay(const Layout& way)
{
    constexpr float length = 380;
    const AdventureInfo& info = hub().adventureInfo;
    const auto placeOf = [&](int stage) {
        const float part = static_cast<float>(stage) / static_cast<float>(std::max(1, info.maxStage));
        return Vec2{(part - 0.5f) * length, 0};
    };
    way.plate(rgb(0x8a7cb8), {}, {length, 6});
    for (int stage = 0; stage <= info.maxStage; ++stage)
        way.sprite(stage <= info.stageIndex ? Kit::dotOn : Kit::dotOff, placeOf(stage));
    if (!isLastStage()) way.sprite(Kit::crown, placeOf(info.maxStage) + Vec2{0, 30}, {42, 36});
    way.sprite("ui_adventure_stage_marker", placeOf(info.stageIndex) + Vec2{9, 27});
}

void layoutStagePanel(const Layout& panel)
{
    panel.sprite(Kit::windowDark, {0, -10}, {470, 140});
    panel.sprite(isLastStage() ? Kit::titleBandRed : Kit::titleBandPurple, {0, 50}, {440, 72});
    panel.label(stageTitle(), {0, 57}, within(Type::onPicture, {340, 40}));
    layoutWay(panel.group("way", {0, -44}));
}

// The same in one line, which leaves a battle's monster in sight.
void layoutStageStrip(const Layout& strip)
{
    strip.sprite(Kit::panelNumber, {}, {540, 60});
    strip.label(stageTitle(), {-154, 0}, within(Type::onPicture, {204, 36}));
    const Layout way = strip.group("way", {104, -13});
    way.root().scale = {2.0f / 3, 2.0f / 3};
    layoutWay(way);
}

}

EventAdventureGameUIManager* EventAdventureGameUIManager::current()
{
    return runningHud<EventAdventureGameUIManager>();
}

void EventAdventureGameUIManager::layout(Layout& ui)
{
    _updateAdventureEffect();
    if (isBattle())
        layoutStageStrip(ui.group(StageIconPanel, "stagePanel", {-56, -212}));
    else
        layoutStagePanel(ui.group(StageIconPanel, "stagePanel", {-26, -350}));

    if (const float lost = -hub().adventureStageInfo.adventureHeart; lost > 0) {
        const Layout gauge = ui.group("lostGauge", {-56, -62});
        Sprite& bar = gauge.sprite(Kit::gaugeFillRed, {}, {544, 60});
        bar.fillFrom = Sprite::FillFrom::Right;
        bar.tint = rgb(0x80508c);
        bar.setFill(lost);
        gauge.sprite("ui_adventure_lost_heart", {272 - 272 * lost - 8, 0});
    }
    if (!isBattle()) return;
    const Layout battle = ui.group("pveGauge", {-36, -142});
    pveMonsterHp = countGauge(battle, {20, 0}, 420, Kit::progressFillRed);
    battle.sprite("adventure_magic_battle_item", {-214, 2});
    pveNowHp = pveMonsterMaxGauge();
    pveMonsterHp->set(pveNowHp, pveNowHp);
}

void EventAdventureGameUIManager::_updateAdventureEffect()
{
    const BG_EFFECT effect = hub().adventureStageInfo.adventureEffectID;
    if (effect == BG_EFFECT::empty) return;
    behindButtons()
        .group("stageEffect")
        .root()
        .add<ScreenCover>()
        .play("ui_" + clipOnMap("effect_", enumName(effect)));
}

void EventAdventureGameUIManager::placeActors()
{
    const AdventureStageInfo& stage = hub().adventureStageInfo;
    if (stage.adventureBgID != ADVENTURE_BG::empty) {
        Object& backdrop = runMgr().scrollingMap->addScenery("adventureBackground", {3.6f, 6.4f});
        backdrop.add<Sprite>().setSprite("ui_" + clipOnMap("bg_", enumName(stage.adventureBgID)));
    }
    if (isBattle() && stage.pveMonsterID != PVE_MONSTER::empty)
        pveMonster = addProp("adventurePveMonster", {3.6f, 8}).add<AdventurePveMonsterManager>();

    pets.clear();
    for (const PET_TYPE pet : stage.petList) {
        AdventurePetMove& follower = addActor("adventurePet", 8).add<AdventurePetMove>();
        follower.initPet(pet, static_cast<int>(pets.size()));
        pets.emplace_back(follower);
    }
}

void EventAdventureGameUIManager::ready()
{
    AdventureStageInfo& stage = hub().adventureStageInfo;
    runMgr().gameUIManager->scoreLabel->setActive(!isBattle());
    stage.adventureSkillCount = 0;
    if (stage.adventureSkillID != SKILL_TYPE::empty || stage.pveMonsterID != PVE_MONSTER::empty)
        drawSkillStair();
    stage.isTrapTime = false;
    timeCount = 0;
    maxTimeCount = world().random.range(trapWait().low, trapWait().high);
}

void EventAdventureGameUIManager::begun() { StageIconPanel->setActive(false); }

void EventAdventureGameUIManager::step(bool)
{
    for (const Ref<AdventurePetMove>& pet : pets) pet->follow();
    if (!hub().Failed) stepAmongDangers();
}

void EventAdventureGameUIManager::goalReached() { playFanfare("sound_goal"); }

void EventAdventureGameUIManager::revived() { --hub().adventureStageInfo.reviveCount; }

void EventAdventureGameUIManager::updatePveMonsterDamageUI()
{
    pveMonster->damage();
    playSound("adventure/sound_adventure_battle_magic_attack");
    pveNowHp = std::max(0, pveNowHp - hub().adventureStageInfo.pveDamage);
    pveMonsterHp->set(pveNowHp, pveMonsterMaxGauge());
    if (pveNowHp > 0) return;
    hub().isClearStage = true;
    climber().endRunAfter(2);
    showVictory();
}

void EventAdventureGameUIManager::showVictory()
{
    const Layout panel = overButtons().group("pveWin", {0, -380});
    panel.sprite(Kit::shine, {0, 60}, {480, 480});
    clipSprite(panel, "ui_adventure_battle_win", {0, 90});
    panel.sprite(Kit::titleBandYellow, {0, -30}, {400, 72});
    panel.label(text("승리!", "VICTORY!"), {0, -22}, within(Type::title, {300, 50}));
    panel.root().scale = {0.2f, 0.2f};
    world().tweens().scale(panel.root(), {1, 1}, 0.6f, {.ease = Ease::ElasticOut});
    world().tweens().fade(pveMonster->object(), 0, 1.5f);
    playFanfare("adventure/sound_adventure_battle_win");
}

}
