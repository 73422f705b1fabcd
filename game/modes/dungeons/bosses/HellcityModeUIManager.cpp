/*
 * Runs a fight in which kicks fill a gauge that drains all the time. The demon king climbs ahead
 * and leaves little demons on the stairs; kicking one comes back through countKick() to
 * littleDemonKicked(), which refills the gauge, enrages him near the top and ends the run when it
 * is full. placeActors() must come before begun() and before the first kick, as both use the demon
 * it creates.
 */
#include "game/modes/dungeons/bosses/HellcityModeUIManager.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/goal_card.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/dungeons/dungeon.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace dungeons {
namespace {

struct HellLevel
{
    int minCount, maxCount; // stairs between little demons
    float gaugeSpeed;       // drain a second
    float addGauge;         // gain a kick
};
constexpr HellLevel hellLevels[] = {{4, 6, 0.022f, 0.05f},
                                    {3, 5, 0.04f, 0.045f},
                                    {3, 5, 0.045f, 0.04f},
                                    {3, 5, 0.05f, 0.031f},
                                    {5, 7, 0.055f, 0.03f}};
constexpr float rageGauge = 0.75f;
constexpr int calmLead = 8, ragingLead = 5;

void countKick(StageMgr&, int)
{
    // The item table takes a plain function without an object, so the HUD is looked up through the
    // hub. This works only while the hell city HUD is the one in use.
    hub().GameManager->modeHud()->get<HellcityModeUIManager>()->littleDemonKicked();
}

void kickLittleDemon(MemoryPoolObject& littleDemon, int)
{
    littleDemon.kickAway("character_littledevil_5", hub().GameManager->Player->scale.x < 0);
}

constexpr StairItemKind littleDemonLook[] = {
    {"modedemon_little", "", "sound_dungeon_demon_little", {0, -0.3f}}};
constexpr StairItemRow littleDemons{
    .atMost = 10,
    .kinds = littleDemonLook,
    .reward = countKick,
    .facesStairs = true,
    .clip = [](int, std::string_view) { return std::string("modedemon_little"); },
    .leave = kickLittleDemon};

}

void BossDemonPlayerMove::initBoss(int level, int rizudoCount)
{
    _minCount = hellLevels[level].minCount;
    _maxCount = hellLevels[level].maxCount;
    waitsAtLead = calmLead;
    stepSound = "sound_dungeon_boss_step";
    stepped = {this, [this] { afterStep(); }};
    dress("modedemon_high");
    standOn(rizudoCount);
}

void BossDemonPlayerMove::startBoss()
{
    interval = 0.01f; // a stair in every frame, until he has his lead
    playSound("sound_dungeon_demon_king");
}

void BossDemonPlayerMove::afterStep()
{
    // The count goes up after this check, so a draw of 5 puts the next little demon exactly 5
    // stairs further on. It is left on the stair behind him.
    if (_nowLittleDemonCount >= _createLittleDemonCount) {
        hub().GameManager->stageManager->putItem(littleDemons, 0, stair() - 1);
        _nowLittleDemonCount = 0;
        // The upper bound is excluded, hence the + 1 that lets maxCount itself be drawn.
        _createLittleDemonCount = world().random.range(_minCount, _maxCount + 1);
    }
    ++_nowLittleDemonCount;
}

void BossDemonPlayerMove::setTransform()
{
    dress("modedemon_low");
    waitsAtLead = ragingLead;
}

void BossDemonPlayerMove::playDropAni() { fallAway(defeatSeconds, {}, "modedemon_drop"); }

void HellcityModeUIManager::layout(Layout& ui)
{
    const Layout plate = bossPlate(ui);
    constexpr Vec2 middle{2, 0};
    plate.sprite("ui_dungeon_demon_gauge_empty", middle);
    plate.sprite(gaugeBar, "ui_dungeon_demon_gauge_bar", middle).setFill(gauge());
    plate.sprite("ui_dungeon_demon_gauge_goal", middle + Vec2{192, 0});
    littleDevilAnimation = clipSprite(plate, "ui_dungeon_demon_gauge_ani", facePlace);
    goalCard(ui.group("goal", {50, 0}), "ui_dungeon_demon_gauge_ani_kick",
             text("꼬마 악마를 걷어차세요!", "Kick the little demons!"),
             text("게이지를 가득 채우면 승리!", "A full gauge beats their king"));
}

void HellcityModeUIManager::placeActors()
{
    demon = addActor("DungeonBoss").add<BossDemonPlayerMove>();
    demon->initBoss(levelIndex(), 2);
}

void HellcityModeUIManager::begun() { demon->startBoss(); }

void HellcityModeUIManager::runFrame(float seconds)
{
    _nowGauge.drain(hellLevels[levelIndex()].gaugeSpeed * seconds);
    gaugeBar->setFill(gauge());
    climber().GetGuage(gauge());
}

void HellcityModeUIManager::littleDemonKicked()
{
    _nowGauge.refill(hellLevels[levelIndex()].addGauge);
    littleDevilAnimation->play("ui_dungeon_demon_gauge_ani_kick");
    gaugeBar->setSprite("ui_dungeon_demon_gauge_bar_on");
    // A second kick within 0.1 seconds must cancel the first timer, or that one would cut the new
    // flash short.
    stop(kickFlash);
    kickFlash = after(0.1f, {this, [this] { showCalmGauge(); }});

    // Each kick at 0.75 or more calls this again, which only sets the same values. He doesn't calm
    // down when the gauge drains below it.
    if (gauge() >= rageGauge) demon->setTransform();
    if (!_nowGauge.isFull()) return;
    // The bar is otherwise filled in runFrame(), so the winning kick draws it full itself.
    gaugeBar->setFill(1);
    demon->playDropAni();
    winAfter(BossDemonPlayerMove::defeatSeconds);
}

void HellcityModeUIManager::showCalmGauge()
{
    littleDevilAnimation->play("ui_dungeon_demon_gauge_ani");
    gaugeBar->setSprite("ui_dungeon_demon_gauge_bar");
}

// This reads the bar as last drawn, not the gauge, and exactly half is not enough.
bool HellcityModeUIManager::isNearlyWon() const { return gaugeBar->fill() > 0.5f; }

}
