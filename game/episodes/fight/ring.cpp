/*
 * Draws the ring: the arena, two animated fighters and the panel with their health and win marks.
 * A fighter is built from nested objects, so that each can be moved for its own reason: the outer
 * one sets place, size and direction, the body lunges and falls, and the figure inside shifts to
 * suit the pictures of the clip. Every move returns to idling when its clip ends, except the fall,
 * which stays. Both classes need their init call first, since the other methods use the objects it
 * makes.
 */
#include "game/episodes/fight/ring.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/localisation/text.h"

namespace fight {
namespace {

constexpr float fighterSize = 2.2f;

// Where the pictures of a person are hung up, from the feet: those of waiting, and those of all moves.
constexpr Vec2 waitingPivot{34, 9}, movingPivot{0, -51};

// The place depends on the total as well as on the mark, so a tick lands on its empty box only if
// both are given the same marks.
Vec2 markPlace(int mark, int marks) { return gridCell(mark, marks, {76, 0}, {0, -78}); }

}

void showArena(const Layout& ui)
{
    ui.sprite("ui_fight_bg", {});
    clipSprite(ui, "ui_fight_flashes", {0, 225});
}

void EventFightCharacterManager::initEventFightCharacter(const Fighter& who)
{
    fighter = who;
    const Layout ui(*this);
    ui.sprite("ui_fight_shadow", {}).object().alpha = 0.3f;
    figure = ui.group(body, "body").group("figure").root().add<ClipPlayer>();
    runIdle();
}

void EventFightCharacterManager::runIdle()
{
    // Has to be set again each time, because a move leaves the figure on the other pivot.
    // Creatures use the same origin for both.
    figure->object().position = fighter.isPerson ? waitingPivot : Vec2{};
    figure->play(std::string(fighter.figure) + "_idle");
}

void EventFightCharacterManager::move(std::string_view personClip, std::string_view creatureClip, float lunge)
{
    figure->object().position = fighter.isPerson ? movingPivot : Vec2{};
    figure->play(std::string(fighter.figure).append(fighter.isPerson ? personClip : creatureClip),
                 {this, [this] { runIdle(); }});
    // The body jumps to the lunge at once, holds for 0.25 seconds and slides home in another 0.25.
    // The distance is in the fighter's own space, where forward is negative x: an attack's -62 at
    // size 2.2 carries the enemy about 136 to the left, and the mirrored player as far to the
    // right.
    body->position = {lunge, 0};
    world().tweens().move(*body, {}, 0.25f, {.delay = 0.25f});
}

void EventFightCharacterManager::runAttack() { move("_attack", "_attack", -62); }

void EventFightCharacterManager::runDamage()
{
    move("_drop_hp", "_damage", 18);
    // Hung on the fighter's object and not on its body, so the effect stays put while the body
    // recoils. The lambda outlives this call, but capturing a reference by reference binds to the
    // player itself and not to the local name; the effect removes itself when its clip is over.
    ClipPlayer& effect = Layout(*this).group("damageEffect", {-14, 70}).root().add<ClipPlayer>();
    effect.play("event_fight_effect_damage", {&effect, [&effect] { effect.object().destroy(); }});
}

void EventFightCharacterManager::runDown()
{
    // The clip is stopped before a person's still picture is set. A creature has no such picture
    // and falls in the frame it was showing.
    figure->stop();
    if (fighter.isPerson) {
        figure->object().position = movingPivot;
        figure->sprite().setSprite(std::string("character_").append(fighter.figure).append("_tired_1"));
    }
    world().tweens().rotate(*body, -85, 0.6f, {.ease = Ease::BounceOut});
    world().tweens().move(*body, {-55, 24}, 0.3f);
}

EventFightCharacterManager& addFighter(const Layout& ui, const Fighter& who, Vec2 at, Corner corner)
{
    Object& object = ui.group("fighter", at).root();
    // The figures are drawn facing left, so the player's is mirrored to face the enemy. This also
    // turns around its lunges, recoils and falls, which need no case of their own.
    object.scale = {corner == Corner::Player ? -fighterSize : fighterSize, fighterSize};
    auto& fighter = object.add<EventFightCharacterManager>();
    fighter.initEventFightCharacter(who);
    return fighter;
}

EventFightCharacterManager& addToRing(const Layout& arena, const Fighter& who, Corner corner)
{
    return addFighter(arena, who, {corner == Corner::Player ? -145.0f : 145.0f, -125}, corner);
}

void EventFightPlayerHpManager::initEventFightPlayerHp(const Round& round, int wins)
{
    const Layout ui(*this);
    player = addHealth(fighterboxer, -1, playerMaxHp);
    enemy = addHealth(round.enemy, 1, round.enemyHp);
    // Only after both addHealth calls, which make the bars and labels written here.
    updateHp(playerMaxHp, round.enemyHp);
    ui.label("VS", {}, {.size = 36, .color = rgb(0xffd84a), .outline = Type::ink, .outlineWidth = 4});
    marks = round.enemyWinCount;
    for (int mark = 0; mark < marks; ++mark) {
        ui.sprite("ui_fight_check_off", markPlace(mark, marks));
        if (mark < wins) ui.sprite("ui_fight_check_on", markPlace(mark, marks));
    }
}

EventFightPlayerHpManager::Health EventFightPlayerHpManager::addHealth(const Fighter& who, float side,
                                                                       int most)
{
    const Layout ui(*this);
    constexpr Vec2 barSize{216, 45};
    const Vec2 middle{side * 145, 0};
    Health health{.most = most};
    ui.sprite(Kit::progressFrame, middle, barSize);
    // side is -1 for the player and 1 for the enemy, and places each part by its sign. The bars
    // fill from their outer ends, so what is left of the health stays next to the fighter's icon.
    ui.sprite(health.bar, side < 0 ? Kit::progressFillRed : Kit::progressFillBlue, middle, barSize).fillFrom =
        side < 0 ? Sprite::FillFrom::Left : Sprite::FillFrom::Right;
    ui.label(health.label, "", middle, Type::onPicture);
    ui.label(text(who.korean, who.english), middle + Vec2{0, 40}, within(Type::onPicture, {200, 34}));
    ui.sprite(side < 0 ? Kit::buttonRed : Kit::buttonBlue, {side * 300, 6}, {100, 106});
    const std::string icon = std::string(who.isPerson ? "ui_icon_" : "ui_fight_icon_").append(who.name);
    fittedSprite(ui, icon, {side * 300, 12}, {84, 84}).object().scale = {side, 1};
    return health;
}

void EventFightPlayerHpManager::updateHp(int playerHp, int enemyHp)
{
    // The pairs hold copies of Health, but their refs lead to the same bars and labels. Each bar
    // is measured against its own fighter's full health: 2 of the player's 3 fill two thirds.
    for (const auto& [health, hp] : {std::pair{player, playerHp}, {enemy, enemyHp}}) {
        health.bar->setFill(static_cast<float>(hp) / static_cast<float>(health.most));
        health.label->setText(grouped(hp));
    }
}

void EventFightPlayerHpManager::runTick(int mark)
{
    // mark counts from 0, so the round's second win is mark 1. The tick is a new sprite laid over
    // the empty box and shrinks onto it from four times its size.
    Object& tick = Layout(*this).sprite("ui_fight_check_on", markPlace(mark, marks)).object();
    tick.scale = {4, 4};
    world().tweens().scale(tick, {1, 1}, 0.6f, {.ease = Ease::BounceOut});
}

EventFightPlayerHpManager& addHpPanel(const Layout& ui, Vec2 at, int wins)
{
    auto& panel = ui.group("EventFight/EventFightPlayerHpPrefab", at).root().add<EventFightPlayerHpManager>();
    panel.initEventFightPlayerHp(currentRound(), wins);
    return panel;
}

}
