#include "game/modes/dungeons/bosses/SpacecityModeUIManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/goal_card.h"
#include "game/kit/widgets.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"
#include "game/modes/dungeons/dungeon.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace dungeons {
namespace {

// The upper ends of the two ranges of steps are never drawn.
struct SpaceLevel
{
    float time;
    int laserMin, laserMax;
    int maxHp, damage1, damage2;
    int missileMin, missileMax;
};
constexpr SpaceLevel spaceLevels[] = {{60, 30, 35, 16, 5, 10, 8, 14},
                                      {55, 33, 39, 18, 6, 12, 10, 16},
                                      {55, 35, 43, 20, 6, 15, 13, 19},
                                      {50, 36, 52, 23, 6, 15, 16, 22},
                                      {50, 45, 63, 26, 7, 17, 18, 30}};
constexpr int stairsAhead = 10;
constexpr float lastSeconds = 10; // the clock turns red; a second chance brings at least as many

const SpaceLevel& spaceLevel() { return spaceLevels[levelIndex()]; }

void takeMissile(MemoryPoolObject& missile, int)
{
    hub().GameManager->modeHud()->get<SpacecityModeUIManager>()->launchMissile(missile.object().position);
    missile.setUse(false);
}

constexpr StairItemKind missileLook[] = {{"character_ufo_missile", "", "", {0, -0.3f}}};
constexpr StairItemRow missiles{.atMost = 10, .kinds = missileLook, .leave = takeMissile};

}

void SpacecityModeUIManager::layout(Layout& ui)
{
    _ufoMove = ui.group("ufo", {1, -256}).root().add<BossUfoPlayerMove>();
    const Layout plate = bossPlate(ui);
    plate.sprite("ui_dungeon_ufo_gauge_empty", {-62, 0});
    plate.sprite(gaugeBar, "ui_dungeon_ufo_gauge_bar", {-62, 0});
    plate.group("clock", {166, 1}).label(timeLabel, "", {}, {.size = 46, .outline = Type::ink});
    clipSprite(plate, "ui_dungeon_ufo_face", facePlace);
    goalCard(ui, "character_ufo_missile", text("미사일을 밟아 발사하세요!", "Step on the missiles!"),
             text("시간 안에 UFO를 격추하세요", "Shoot down the UFO in time"));
}

void SpacecityModeUIManager::ready()
{
    DungeonHud::ready();
    runMgr().gameUIManager->GameUICoinBg->position.y += 56; // between the plate and the saucer
    playSound("sound_dungeon_ufo_start");
    _maxTime = spaceLevel().time;
    _setCreateMissionCount(stairsAhead);
    _setBossLaserCount(2 * stairsAhead);
    _ufoMove->playDamageEffect();
    _updateTime();
}

void SpacecityModeUIManager::_setCreateMissionCount(int from)
{
    _createMissile = from + world().random.range(spaceLevel().missileMin, spaceLevel().missileMax);
}

void SpacecityModeUIManager::_setBossLaserCount(int from)
{
    _laserAttackCount = from + world().random.range(spaceLevel().laserMin, spaceLevel().laserMax);
}

void SpacecityModeUIManager::runFrame(float seconds)
{
    _maxTime = std::max(0.0f, _maxTime - seconds);
    if (ticks(seconds / 2) || _maxTime <= 0) _updateTime(); // ten times a second
    if (_maxTime <= 0) climber().playDropHpAction();
}

// A whole minute reads "60.00".
void SpacecityModeUIManager::_updateTime()
{
    timeLabel->setText(_maxTime >= 60 ? "60.00" : clockText(_maxTime));
    timeLabel->tint = _maxTime < lastSeconds ? rgb(0xff7064) : rgb(0xffffff);
}

void SpacecityModeUIManager::step(bool)
{
    const int ahead = hub().StaircaseCount + stairsAhead;
    if (_createMissile == ahead) {
        staircase().putItem(missiles, 0, ahead);
        _setCreateMissionCount(ahead);
    }
    if (_laserAttackCount == ahead) {
        fireLaser();
        _setBossLaserCount(ahead);
    }
    if (std::exchange(isMissileLaunched, false)) _setBossDamage();
}

void SpacecityModeUIManager::fireLaser()
{
    if (_ufoMove->state() == BossUfoPlayerMove::UFO_STATE::EMPTY) {
        if (_ufoMove->attackLaser2()) playSound("sound_dungeon_ufo_laser2");
    } else if (_ufoMove->attackLaser1()) {
        playSound("sound_dungeon_ufo_laser1");
    }
}

void SpacecityModeUIManager::launchMissile(Vec2 from)
{
    isMissileLaunched = true;
    Object& missile = addActor("missile", 11);
    missile.position = from + Vec2{0, 1.2f};
    missile.add<ClipPlayer>().play("modespace_missile");
    world().tweens().move(missile, from + Vec2{0, 7}, 0.22f, {.ease = Ease::Linear},
                          {&missile, [&missile] { missile.destroy(); }});
}

void SpacecityModeUIManager::_setBossDamage()
{
    using UFO_STATE = BossUfoPlayerMove::UFO_STATE;
    ++_nowHp;
    playSound("sound_dungeon_ufo_damage");
    if (_nowHp == spaceLevel().maxHp) {
        _ufoMove->setState(UFO_STATE::DROP);
        winAfter(BossUfoPlayerMove::crashSeconds);
    } else if (_nowHp == spaceLevel().damage2) {
        _ufoMove->setState(UFO_STATE::EMPTY);
    } else if (_nowHp == spaceLevel().damage1) {
        _ufoMove->setState(UFO_STATE::MIDDLE);
    }
    _ufoMove->playDamageEffect();
    gaugeBar->setFill(getGauge());
}

float SpacecityModeUIManager::getGauge() const
{
    return 1 - static_cast<float>(_nowHp) / static_cast<float>(spaceLevel().maxHp);
}

bool SpacecityModeUIManager::isNearlyWon() const { return getGauge() <= 0.5f; }

void SpacecityModeUIManager::revived()
{
    _maxTime = std::max(_maxTime, lastSeconds);
    _updateTime();
}

}
