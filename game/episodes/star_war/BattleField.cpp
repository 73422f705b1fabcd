/*
 * Shows a star war battle and decides nothing about it: who strikes, for how much and who falls
 * come in from outside. initBattleField sets music, backdrop and fighters, after which the other
 * calls play attacks, hits, healing and falls on them. Heroes are kept by their UPGRADE_CHARACTER
 * number, with gaps for those not in the squad, and monsters in the order of the stage's list.
 * Effects and rising numbers lie above the fighters and remove themselves when they end.
 */
#include "game/episodes/star_war/BattleField.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/rays.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace star_war {
namespace {
constexpr int effectOrder = 1000;

std::string musicOf(int stage)
{
    // The first match counts: a last stage that is also a boss stage gets the music of the last
    // battle.
    const char* piece = stage >= hiddenStage ? "hidden"
                        : isLastStage(stage) ? "lastbattle"
                        : isBossStage(stage) ? "bossbattle"
                                             : "battle";
    return std::string("eventstarwar/sound_starwar_") + piece + "_bgm";
}

void playAttackSound(std::string_view name)
{
    playSound("eventstarwar/sound_starwar_battle_attack_" + std::string(name));
}
}

std::string backdropOf(int stage)
{
    // The maps repeat after MAX_STAGE stages: places 0 to 2 are the city, 3 to 6 the junkyard, 7
    // to 10 the forest and the rest space. The hidden stages are tested first, as their remainder
    // would put them on one of these.
    const int place = stage % MAX_STAGE;
    const char* map = stage >= hiddenStage ? "hidden"
                      : place <= 2         ? "city"
                      : place <= 6         ? "junkyard"
                      : place <= 10        ? "forest"
                                           : "space";
    return std::string("ui_episode_starwar_battle_bg_") + map;
}

void EventStarWarMiniGameCharacterManager::initFigure(const StoryFigure& figure, float size, bool facesRight)
{
    // Figures look left by themselves, so the heroes are mirrored. Steps inside the object are
    // mirrored with it, which lets both sides share one set of numbers.
    if (facesRight) object().scale = {-1, 1};
    const Layout ui(*this);
    ui.sprite("starwar_shadow", {0, 4});
    // The group lets the body lunge and topple while the shadow, outside it, stays on the ground.
    charAnim = figure.show(ui.group("body"), {}, size);
    idleClip = charAnim->clipName();
    // The clip name without its "_idle" ending leads to the attack clip: "x_idle" gives "x" and
    // then "x_attack". A pet keeps an empty stem and has just the lunge.
    if (!figure.pet) stem = idleClip.substr(0, idleClip.rfind("_idle"));
    // A character waits beside its place, and does all else a stair above it.
    if (figure.character) toAttackPlace = Vec2{-34, -60} * size;
}

void EventStarWarMiniGameCharacterManager::AttackAnim()
{
    // An attack that comes while the last one still plays doesn't start the clip again; otherwise
    // toAttackPlace would be added twice before it is taken off.
    if (!stem.empty() && charAnim->clipName() == idleClip) {
        charAnim->object().position += toAttackPlace;
        charAnim->play(stem + "_attack", {this, [this] {
                                              charAnim->object().position -= toAttackPlace;
                                              charAnim->play(idleClip);
                                          }});
    }
    Object& body = *charAnim->object().parent();
    // A lunge or knock may still be under way, so the body starts from its place again.
    body.position = {};
    // -46 is forward for either side, because a hero's x is mirrored. y isn't, so its sign is
    // chosen here: heroes lunge up and monsters down, towards each other.
    world().tweens().move(body, {-46, object().scale.x < 0 ? 40.0f : -40.0f}, 0.2f, {.repeats = 1});
}

void EventStarWarMiniGameCharacterManager::DamageAnim()
{
    Object& body = *charAnim->object().parent();
    // Positive x is backwards for both sides. The body is moved, not the clip, so the step of a
    // running attack is left alone.
    body.position = {26, 0};
    world().tweens().move(body, {}, 0.4f, {.ease = Ease::ElasticOut});
    charAnim->sprite().tint = rgb(0xff5060);
    world().tweens().tint(charAnim->sprite(), rgb(0xffffff), 0.4f, {.ease = Ease::In});
}

void EventStarWarMiniGameCharacterManager::fall()
{
    world().tweens().rotate(*charAnim->object().parent(), -85, 0.45f, {.ease = Ease::BounceOut});
    // The fade waits 0.5 seconds, so the fall of 0.45 is seen to its end.
    world().tweens().fade(object(), 0, 0.4f, {.delay = 0.5f});
}

void BattleField::initBattleField(int stage, const Squad& squad)
{
    // Stored before createMonsters, which reads the stage from it.
    stageIndex = stage;
    // The old music ends even when sound is off and no new piece follows.
    stopBGM();
    if (hub().Sound) playBGM(musicOf(stage));
    const Layout ui(*this);
    // The backdrop lies at -1000 and the rays at -999, both below the fighters, whose order comes
    // from their height.
    ui.sprite(backdropOf(stage), {}).object().setOrder(-effectOrder);
    if (stage >= hiddenStage)
        turningRays(ui, {100, 300}, {.size = 760, .seconds = 20, .alpha = 0.5f}).setOrder(1 - effectOrder);
    createCharacters(squad);
    createMonsters();
}

void BattleField::createCharacters(const Squad& squad)
{
    constexpr Vec2 places[heroCount] = {{-20, -190},  {-150, -150}, {110, -215},
                                        {-275, -215}, {-255, -30},  {245, -200}};
    for (std::size_t i = 0; i < heroCount; ++i) {
        const auto id = static_cast<UPGRADE_CHARACTER>(i);
        // The place in characterObj stays empty, so loops over the heroes have to test for it.
        if (!squad[id].isActive) continue;
        Object& place = object().addChild("hero", places[i]);
        place.setOrder(static_cast<int>(-places[i].y)); // who stands lower stands in front
        characterObj[i] = place.add<Fighter>();
        characterObj[i]->initFigure(hero(id).speaker.figure, 1.2f, true);
    }
}

void BattleField::createMonsters()
{
    // The row for n monsters is n - 1, so a stage may hold four at most. With none the loop
    // doesn't run and no row is read.
    constexpr Vec2 places[4][4] = {{{142, 230}},
                                   {{50, 230}, {210, 230}},
                                   {{10, 260}, {130, 230}, {250, 260}},
                                   {{-65, 260}, {55, 230}, {200, 230}, {320, 260}}};
    constexpr Vec2 toFeet{-45, -100};
    const monsterInfo& info = stageInfo(stageIndex);
    const auto count = static_cast<std::size_t>(info.monsterCount());
    for (std::size_t slot = 0; slot < count; ++slot) {
        Object& place = object().addChild("monster", places[count - 1][slot] + toFeet);
        // The shift to the feet comes first: a lone monster listed at {142, 230} stands at {97,
        // 130} and gets order -130, behind all heroes.
        place.setOrder(static_cast<int>(-place.position.y));
        const Foe& shown = foe(info.monsters[slot]);
        // Added in the order of info.monsters; monstersAttack relies on it to find each one's
        // type.
        monsterObj.emplace_back(place.add<Fighter>())->initFigure(shown.figure, shown.size, false);
    }
}

void BattleField::heroAttacks(UPGRADE_CHARACTER id)
{
    // The hero must be in the squad, as an absent one has no fighter to call.
    characterObj[static_cast<std::size_t>(id)]->AttackAnim();
    playAttackSound(hero(id).name);
    if (id != UPGRADE_CHARACTER::salesman) return;

    // His hit comes late because his case has to fly there.
    Object& thrown = clipSprite(Layout(*this), "starwar_thrown_case", {-30, -110}).object();
    thrown.setOrder(effectOrder);
    world().tweens().move(thrown, {120, 210}, 0.4f, {.ease = Ease::In},
                          {&thrown, [&thrown] { thrown.destroy(); }});
}

void BattleField::monstersAreHit(UPGRADE_CHARACTER by, int damage, bool isCritical)
{
    showEffect("starwar_battle_character_" + std::string(hero(by).name) + "_effect", {120, 210});
    // Several may hit at once: each has a place for his number.
    const Vec2 at = gridCell(static_cast<int>(by), 3, {156, 96}, {108, 390});
    showRising(grouped(damage), at, {.size = 54, .outline = Type::ink, .outlineWidth = 6});
    if (isCritical)
        showRising(text("치명타!", "CRITICAL!"), at + Vec2{0, 46},
                   {.size = 30, .color = rgb(0xffa040), .outline = Type::ink, .outlineWidth = 4});
    // A hit is shown on the whole group, whichever hero struck.
    for (const auto& monster : monsterObj) monster->DamageAnim();
}

void BattleField::heroesAreHealed() { showEffect("starwar_battle_character_cheerleader_heal", {0, -257}); }

void BattleField::monstersAttack(bool hurts)
{
    for (std::size_t slot = 0; slot < monsterObj.size(); ++slot) {
        // The same slot number serves the stage's list and monsterObj.
        const MONSTER_TYPE type = stageInfo(stageIndex).monsters[slot];
        playAttackSound(foe(type).name);
        monsterObj[slot]->AttackAnim();
        // This one makes its sound and its lunge but leaves no mark on the heroes.
        if (type == MONSTER_TYPE::lala) continue;
        showEffect("starwar_battle_" + std::string(foe(type).name) + "_effect",
                   {world().random.range(-230.0f, 120.0f), world().random.range(-270.0f, -50.0f)});
    }
    // Without harm the monsters still play their attack, but no hero flinches.
    for (const auto& character : characterObj)
        if (character && hurts) character->DamageAnim();
}

void BattleField::fall(bool areMonsters)
{
    // Both branches must have one type. A span deduced from characterObj would carry its fixed
    // size, so the type is written out.
    for (const auto& fighter : areMonsters ? std::span(monsterObj) : std::span<Ref<Fighter>>(characterObj))
        if (fighter) fighter->fall();
}

void BattleField::showEffect(const std::string& clip, Vec2 at)
{
    Object& effect = object().addChild("effect", at);
    effect.setOrder(effectOrder);
    // The clip has to be one that ends, since its end is what removes the object.
    effect.add<ClipPlayer>().play(clip, {&effect, [&effect] { effect.destroy(); }});
}

void BattleField::showRising(std::string_view words, Vec2 at, LabelLook look)
{
    Object& label = Layout(*this).label(words, at, look).object();
    // One above the effects, so a number isn't covered by the blow that caused it.
    label.setOrder(effectOrder + 1);
    world().tweens().move(label, at + Vec2{0, 100}, 1);
    // Rise and fade both last a second, and the end of the fade removes the label.
    world().tweens().fade(label, 0, 1, {.ease = Ease::In}, {&label, [&label] { label.destroy(); }});
}

}
