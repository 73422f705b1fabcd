/*
 * Builds the hub at the foot of the tower and runs its monster quest. What the scene shows follows
 * from the stored floor and the number of monsters kicked: which windows are lit, which monsters
 * look out and which one the quest panel asks for. The quest button marks the hub busy and starts
 * the fight as a routine; the reward is claimed when that has played out, and the panel is then
 * built anew.
 */
#include "game/episodes/dragon_tower/EventDragontowerManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/episodes/dragon_tower/popups.h"
#include "game/episodes/dragon_tower/tower_run.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/visuals/sounds.h"

namespace dragon_tower {

void EventDragontowerManager::initEventDragontower()
{
    restartQuestAfterDemon();
    playSound("eventdragontower/sound_dragontower");
    layoutTower();
    layoutParty();
    layoutControls();
    _updateMonsterCount();
    showBuffspirit();
    _selectDragontowerCharacter(chosenClass());
    _checkReward();

    // What follows happens on the first visit only: the popup opens and the flag is set at once,
    // whether or not it gets read.
    if (user().getOnOff(episode.seen)) return;
    instantiate<EventDragontowerInfoManager>("EventDragontower/EventDragontowerInfoUIPrefab", object());
    user().updateOnOff(episode.seen, true, true);
}

void EventDragontowerManager::layoutTower()
{
    scene().sprite("bg_dragontower_hub", {});
    const Layout tower = scene().group("tower", {0, -150});
    clipSprite(tower, "bg_dragontower_dragon", {0, 505});
    tower.sprite("bg_dragontower_tower", {});
    _updateDragontowerDeco(tower);

    const Layout top = scene().edge({0, 1}, "topUIPanel").group(topUI, "topUI", {0, -142});
    top.sprite(Kit::panelNumber, {}, {280, 72});
    top.label(std::to_string(storedFloor()), {-40, 2},
              {.size = 54, .color = rgb(0xffe070), .outline = Type::ink, .room = {150, 66}});
    top.label(floorWord(), {82, -2}, within(Type::onPicture, {90, 40}));
    topUI->setActive(!episode.isComplete());
}

// The windows light up with the floors, and whoever has been met on the way looks out.
void EventDragontowerManager::_updateDragontowerDeco(const Layout& tower)
{
    constexpr Vec2 windows[] = {{-72, 66},  {72, 66},  {-54, 186}, {0, 186}, {54, 186},
                                {-30, 288}, {30, 288}, {-42, 378}, {0, 378}, {42, 378}};
    int litFrom = 0;
    for (const Vec2 at : windows) {
        // Each window stands for a hundred floors, in the order of the list. At floor 250 the
        // first two are lit; the tenth needs floor 1000.
        litFrom += 100;
        clipSprite(tower, storedFloor() >= litFrom ? "bg_dragontower_window" : "bg_dragontower_window_off",
                   at);
    }

    // Indexed by monster type, so a further type needs a perch of its own here.
    constexpr Vec2 perches[] = {{-150, 132}, {215, 330}, {150, 132}, {-126, 243}, {126, 243}, {-112, 339}};
    // A negative x scale mirrors the monsters left of the middle, so the two sides face opposite
    // ways.
    for (int type = slime; type <= newestMonster(storedFloor()); ++type)
        clipSprite(tower, monsterClip(type, "_idle"), perches[type]).object().scale.x =
            perches[type].x < 0 ? -1.0f : 1.0f;
    if (hub().getIsUnlockPet(PET_ID::PET_DEMON)) petFigure(tower, PET_ID::PET_DEMON, {-240, 400}, 1);
}

void EventDragontowerManager::layoutControls()
{
    addTitle();
    addShareButton();
    addBottomBar();
    addResetNote();
    const Layout map = topEdge().group("mapButton", {-290, -70});
    Button& mapButton = roundButton(map, Kit::roundGreen, Kit::map, {}, {}, text("지도", "Map"), "map");
    NewEffectManager& mapNewEffect = badge(map, {42, 42});
    if (storedFloor() == 0) mapNewEffect.showNoticeAnimation();
    // Capturing the local reference by reference binds the component itself, not the variable, so
    // the handler still works after this method has returned.
    mapButton.onClick = {this, [this, &mapNewEffect] {
                             mapNewEffect.hideAnimation();
                             instantiate<EventDragontowerMapManager>(
                                 "EventDragontower/EventDragontowerMapUIPrefab", object());
                         }};
    if (episode.isComplete()) completeBadge(topEdge().group("comingsoon"), {0, -168});
}

// Runs at the start and again after a claimed quest. The monster, the price and the reward are all
// read afresh, so the panel is replaced rather than patched.
void EventDragontowerManager::_updateMonsterCount()
{
    const Layout ui = renewedGroup(controls(), monsterUI, "monsterUI", {0, 250});
    monsterUI->anchor = {0, -1};
    ui.sprite(Kit::windowDark, {}, {640, 108});
    fittedSprite(ui, monsterClip(newestMonster(storedFloor()), ""), {-258, -34}, {72, 72});
    ui.label(text("몬스터 퇴치", "Monster hunt"), {-50, 22}, within(Type::onPicture, {300, 32}));
    CountGauge& gauge = countGauge(ui, {-50, -16}, 310, Kit::progressFillRed);
    // The count may run past the price while the reward waits to be collected, and the gauge
    // should tell the real number.
    gauge.isCapped = false;
    gauge.set(monstersKicked.get(), questPrice());

    const Reward reward = questReward();
    Button& button = ui.button(Kit::buttonYellow, {208, 0}, [this] { onSelectGetMonsterRewardButton(); },
                               {.size = {180, 78}, .name = "quest"});
    const Layout face(*this, button.object());
    fittedSprite(face, rewardPicture(reward), {-46, 6}, {48, 48});
    face.label(std::to_string(reward.count), {26, 6}, within(Type::number, {90, 44}));
    button.setUsable(isQuestDue());
    if (isQuestDue()) badge(ui, {292, 38}).showNoticeAnimation();
}

void EventDragontowerManager::onSelectGetMonsterRewardButton()
{
    // The busy flag keeps a second tap from starting a second fight, which would claim twice.
    if (isBusy() || !isQuestDue()) return;
    setBusy(true);
    playSound("eventdragontower/sound_quest");
    run(&EventDragontowerManager::playQuest);
}

// The chosen hero finishes off the newest monster; nothing is spent before the end.
Routine EventDragontowerManager::playQuest()
{
    const Layout panel = Layout(*this).group("questPanel");
    panel.shade(0.5f);
    panel.sprite("bg_dragontower_quest", {0, 90});
    const MONSTER_TYPE type = newestMonster(storedFloor());
    const Layout hero = panel.group("hero", {130, -70});
    characterFigure(hero, selected->character, selected->skinIndex, {});
    ClipPlayer& monster = clipSprite(panel, monsterClip(type, "_idle"), {-110, -60});
    monster.object().scale = {-2, 2};
    auto& slash = panel.group("slash", {-110, 30}).root().add<CharacterEffectManager>();
    // Each blow puts the hero at x 30 at once and lets it slide back to 130 in 0.3 s, which is
    // done before the next blow 0.35 s later. The first two play the monster's hit clip, the third
    // its death.
    for (int blow = 1; blow <= 3; ++blow) {
        co_await seconds(0.35f);
        hero.root().position.x = 30;
        world().tweens().move(hero.root(), {130, -70}, 0.3f);
        slash.playOnce("event_dragontower_effect_attack");
        monster.play(monsterClip(type, blow < 3 ? "_hit" : "_die"));
        playSound(hitSound(type));
    }
    // Leaves the death clip time to be seen before the panel goes.
    co_await seconds(0.7f);
    panel.root().destroy();
    setBusy(false);
    // The claim has to come before the panel is rebuilt, or the panel would still show the old
    // count and a reward that is due.
    claimQuest();
    _updateMonsterCount();
}

// The spirit comes along as the first pet, unless it is the second already.
void EventDragontowerManager::onSelectPlayButton()
{
    // Keeps a second press from borrowing the pets again while the run is on its way.
    if (isRunStarting()) return;
    const PET_ID subPet = user().selectedSubPetID;
    // The present second pet is handed over along with the spirit, so only the first place
    // changes. This has to happen before startRun for the run to have the spirit with it.
    if (hub().getIsOnWeapon(DRAGONTOWER_WEAPON_ID::BUFF_SPIRIT) && subPet != PET_ID::PET_BUFFSPIRIT)
        BorrowedSelection::Instance()->borrowPets(PET_ID::PET_BUFFSPIRIT, subPet);
    startRun({selected->character, selected->skinIndex});
}

void EventDragontowerManager::posing(bool isPosing)
{
    // While posing, the floor sign shows even in a finished episode, and every class is lively.
    // Afterwards both go back to the usual state, in which only the selected class is lively. The
    // comparison is by address, so `selected` has to point into towerClasses().
    topUI->setActive(isPosing || !episode.isComplete());
    for (const TowerClass& member : towerClasses()) showFigure(member, isPosing || &member == selected);
}

}
