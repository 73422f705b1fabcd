#include "game/modes/dungeons/bosses/SoliedcityModeUIManager.h"

#include "engine/world.h"
#include "game/hud/goal_card.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/dungeons/dungeon.h"
#include "game/visuals/sounds.h"

namespace dungeons {
namespace {

// Steps from one attack to the next; `below` is never drawn.
struct SpitSteps
{
    int least, below;
};
constexpr SpitSteps spitSteps[] = {{25, 36}, {25, 36}, {28, 43}, {28, 49}, {43, 66}};
constexpr Vec2 spitPlaces[] = {{-120, 90}, {135, 70}, {-110, -220}, {150, -350}, {0, 50}};
constexpr float spitDelays[] = {0, 0.25f, 0.45f};

constexpr float trackLength = 384;

}

void SoliedcityModeUIManager::layout(Layout& ui)
{
    const Layout plate = bossPlate(ui);
    for (std::size_t index = 0; index < gaugeBarList.size(); ++index) {
        const Vec2 place{static_cast<float>(index) * 111 - 150, 0};
        plate.sprite("ui_dungeon_zombie_bar_empty", place);
        plate.sprite(gaugeBarList[index], "ui_dungeon_zombie_bar", place);
    }
    gaugeEffect = plate.sprite("ui_dungeon_zombie_bar_on", {}).object();
    gaugeEffect->setActive(false);
    clipSprite(plate, "ui_dungeon_zombie_face", facePlace);

    const Layout track = ui.group("distance", {-20, -160});
    track.sprite("ui_dungeon_zombie_track", {});
    distanceIcon = track.sprite("ui_dungeon_zombie_marker", {-trackLength / 2, 6}).object();
    _setCreateSpitCount();
    goalCard(ui.group("goal", {50, 0}), "dungeon_zombie_small",
             text("좀비를 네 번 따라잡으세요!", "Catch the zombie four times!"),
             text("50계단 뒤처지면 끝!", "50 stairs behind and you're out"));
}

void SoliedcityModeUIManager::placeActors()
{
    zombie = addActor("DungeonBoss").add<BossZombiePlayerMove>();
    zombie->initBoss(levelIndex(), 2);
}

void SoliedcityModeUIManager::begun() { zombie->startBoss(25); }

void SoliedcityModeUIManager::frame()
{
    if (!zombie || !ticks(world().time.delta / 2)) return; // ten times a second
    const float part = static_cast<float>(zombie->lead()) / BossZombiePlayerMove::BOSS_MAX_COUNT;
    distanceIcon->position.x = (std::max(part, -0.1f) - 0.5f) * trackLength;
}

void SoliedcityModeUIManager::step(bool)
{
    if (!zombie->isShield() && zombie->lead() <= 0) {
        _damageEffect();
        zombie->hitBoss();
        if (zombie->isFalling()) winAfter(BossZombiePlayerMove::defeatSeconds);
    }
    if (zombie->zombieState() == BossZombiePlayerMove::ZOMBIE_STATE::HIGH) return;
    if (_nowSpitCount >= _createSpitCount) {
        _playSpitAnimation();
        _setCreateSpitCount();
        _nowSpitCount = 0;
    }
    ++_nowSpitCount;
}

bool SoliedcityModeUIManager::isNearlyWon() const { return _nowHp <= 3 && zombie->lead() <= 34; }

// A bar that still blinks from the hit before goes at once.
void SoliedcityModeUIManager::_damageEffect()
{
    if (isRunning(blinking)) {
        stop(blinking);
        loseBar();
    }
    gaugeEffect->position = gaugeBarList.at(static_cast<std::size_t>(_nowHp - 1))->object().position;
    gaugeEffect->setActive(true);
    blinking = run(&SoliedcityModeUIManager::blink);
}

// The bar goes without waiting for its blink.
void SoliedcityModeUIManager::setDamage()
{
    if (_nowHp <= (isRunning(blinking) ? 1 : 0)) return;
    _damageEffect();
    stop(blinking);
    loseBar();
}

Routine SoliedcityModeUIManager::blink()
{
    for (int toggles = 0; toggles < 8; ++toggles) {
        co_await seconds(0.25f);
        gaugeEffect->setActive(!gaugeEffect->isActive());
    }
    loseBar();
}

void SoliedcityModeUIManager::loseBar()
{
    gaugeEffect->setActive(false);
    gaugeBarList.at(static_cast<std::size_t>(--_nowHp))->object().setActive(false);
}

void SoliedcityModeUIManager::_setCreateSpitCount()
{
    const SpitSteps& steps = spitSteps[levelIndex()];
    _createSpitCount = world().random.range(steps.least, steps.below);
}

// Two or three splashes, each in a place of its own.
void SoliedcityModeUIManager::_playSpitAnimation()
{
    if (splashesLeft > 0) return;
    splashesLeft = world().random.range(2, 4);
    std::vector<Vec2> places(std::begin(spitPlaces), std::end(spitPlaces));
    for (int index = 0; index < splashesLeft; ++index) {
        const auto drawn = places.begin() + world().random.range(0, static_cast<int>(places.size()));
        after(spitDelays[index], {this, [this, place = *drawn] { splash(place); }});
        places.erase(drawn);
    }
}

void SoliedcityModeUIManager::splash(Vec2 place)
{
    ClipPlayer& spit = behindButtons().group("spit", place).root().add<ClipPlayer>();
    const auto dried = [this, &spit] {
        spit.object().destroy();
        --splashesLeft;
    };
    spit.play("modezombie_spit" + std::to_string(world().random.range(1, 4)), {this, dried});
    playSound("sound_dungeon_zombie_spit");
}

}
