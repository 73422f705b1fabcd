/*
 * Shows the shelter half of the island's hub and plays its upgrades. A visit draws the building,
 * its fire and the dwellers from the stored progress. An upgrade is stored first, then runs
 * through two effects linked by callbacks, and ends in _completeUpgradeShelter, where a visit ends
 * too. From the press until that point the screen is busy and takes no branches or further
 * upgrades.
 */
#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/island/EventIslandManager.h"
#include "game/episodes/island/Helping.h"
#include "game/kit/confetti.h"
#include "game/kit/rays.h"
#include "game/kit/story/StoryFigure.h"
#include "game/localisation/text.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/visuals/sounds.h"

namespace island {
namespace {

constexpr Vec2 shelterMiddle{0, 60};
constexpr Vec2 welcomePlace{0, -410};
constexpr float dwellerSize = 1.5f;

// What the sea brings at each level of the shelter, from 1 on. The last reward is the businessman's own.
struct Arrival
{
    const char *korean, *english;
    // Empty for the last level, where nobody new arrives.
    StoryFigure figure;
    Vec2 at; // where it stays
    float size = dwellerSize;
};
// clang-format off
constexpr Arrival arrivals[lastShelterLevel] = {
    {"상자가 떠밀려 왔어요!", "A crate has washed ashore!", "event_island_adriftbox", {-200, -400}, 1},
    {"토템이 깨어났어요!", "A totem has come to life!", PET_ID::PET_TRIBALTOTEM, {-110, -160}},
    {"보안관이 표류해 왔어요!", "The sheriff has drifted in!", {CHAR_ID::CHAR_SHERIFF, 4}, {255, -410}},
    {"파일럿이 불시착했어요!", "A pilot has crash-landed!", CHAR_ID::CHAR_ADRIFTPILOT, {-240, -410}},
    {"보금자리가 완성됐어요!", "The shelter is finished!", {}, {}}};
// clang-format on

// Everybody faces the fire.
void showDweller(const Layout& ui, const StoryFigure& figure, Vec2 at, float size = dwellerSize)
{
    const Layout place = ui.group("dweller", at);
    // The group is mirrored and the figure stands at its origin, so turning it doesn't shift its
    // place.
    if (at.x < 0) place.root().scale = {-1, 1};
    figure.show(place, {}, size);
}

}

void EventIslandManager::_setShelter()
{
    // This comes first because it makes shelterUI, which _completeUpgradeShelter may hide again.
    _updateShelterObj();
    layoutDwellers();
    _completeUpgradeShelter(true);
}

// The first two step back when somebody joins them.
void EventIslandManager::layoutDwellers()
{
    // Ownership decides who lives here, not the level: a newcomer whose reward still waits isn't
    // among the dwellers yet.
    const bool hasSheriff = isOwned(shelterReward(3)), hasPilot = isOwned(shelterReward(4));
    showDweller(scene(), CHAR_ID::CHAR_ADRIFTGIRL, hasSheriff ? Vec2{230, -190} : Vec2{250, -270});
    showDweller(scene(), {CHAR_ID::CHAR_BOXER, 4}, hasPilot ? Vec2{-220, -215} : Vec2{-250, -270});
    // Level 1 brings a crate and level 5 no figure, so neither adds a dweller.
    for (const int level : {2, 3, 4}) {
        const Arrival& arrival = arrivals[level - 1];
        if (isOwned(shelterReward(level))) showDweller(scene(), arrival.figure, arrival.at, arrival.size);
    }
}

void EventIslandManager::_updateShelterObj()
{
    const int level = shelterLevel();
    // The pictures count from 1: level 0 shows shelter1 and the finished level 5 shows shelter6.
    shelter->setSprite("ui_island_shelter" + std::to_string(level + 1));
    // Levels 0 and 1 leave the fire as it is, 2 and 3 play the second clip, 4 and 5 the third.
    if (level >= 2) brazier->play(level >= 4 ? "event_island_brazier3" : "event_island_brazier2");
    // Made anew after an upgrade, as the level it works towards is handed over as a plain number.
    renewedGroup(controls(), shelterUI, "shelter", {0, -314})
        .root()
        .add<Helping>()
        .initHelping({.count = [] { return shelterExp.get(); },
                      .need = shelterNeed,
                      .give = [this] { onSelectGiveButton(); },
                      .complete = [this] { onSelectUpgrade(); }},
                     level + 1, Kit::progressFillGreen);
}

void EventIslandManager::onSelectGiveButton()
{
    // The busy test stands first, so a press during an effect costs no branch.
    if (isBusy() || !giveBranch()) return;
    createFoodIcon(scene(), {0, -80});
    showEffect(scene(), "event_island_shelter_craft", {world().random.range(-90.0f, 90.0f), 0});
    playSound("sound_island_craft");
}

// The new level is stored at the press; a cloud of dust hides the building until it is shown.
void EventIslandManager::onSelectUpgrade()
{
    // Since upgradeShelter has already saved, leaving during the effects loses neither the level
    // nor its reward.
    if (isBusy() || !upgradeShelter()) return;
    // _completeUpgradeShelter sets this back at the end of the second effect.
    setBusy(true);
    showControls(false);
    playSound("sound_island_upgrade");
    showEffect(scene(), "event_island_shelter_upgrade", shelterMiddle,
               {this, [this] { _completeEffectAnimation(); }});
}

void EventIslandManager::_completeEffectAnimation()
{
    // The building changes while the dust is ending; then it springs up from a squashed shape.
    _updateShelterObj();
    shelter->object().scale = {1.1f, 0.7f};
    world().tweens().scale(shelter->object(), {1, 1}, 0.7f, {.ease = Ease::ElasticOut});
    throwConfetti(scene(), shelterMiddle, 30);
    playSound("sound_island_shelter_complete");
    showEffect(scene(), "event_island_shelter_effect", shelterMiddle,
               {this, [this] { _completeUpgradeShelter(false); }});
}

// A reward that was left lying is offered again at the next visit.
void EventIslandManager::_completeUpgradeShelter(bool isInitEventIsland)
{
    // Frees what onSelectUpgrade locked; a visit passes through here as well.
    setBusy(false);
    showControls(true);
    const bool isRewardDue = isShelterRewardDue();
    // Straight after an upgrade the newcomer glides in, while on a visit everything stands ready.
    if (isRewardDue) showEventIslandAdriftComplete(!isInitEventIsland);
    if (shelterLevel() < lastShelterLevel) return;
    // The last level has nothing more to build, so the panels for giving go away even while its
    // reward waits.
    for (const Ref<Object>& part : {shelterUI, foodUI}) part->setActive(false);
    removeResetNote();
    if (isRewardDue) return; // only then is the story over
    const Layout comingsoon = controls().group("comingsoon", {0, -355});
    completeBadge(comingsoon, {});
    comingsoon.label(text("다음 이야기를 기대해 주세요!", "More is coming soon!"), {0, -62},
                     within(Type::onPicture, {330, 36}));
}

// Only home and share stay beside it.
void EventIslandManager::showEventIslandAdriftComplete(bool isEffect)
{
    shelterUI->setActive(false);
    itemButton->setActive(false);
    showPlayButton(false);

    // The index needs a level of at least 1, which a due reward guarantees.
    const Arrival& arrival = arrivals[shelterLevel() - 1];
    const Layout news = controls().edge({0, -1}, "news", {70, 90});
    news.sprite(Kit::windowDark, {}, {460, 114});
    news.label(text(arrival.korean, arrival.english), {}, within(Type::onPicture, {410, 80}));
    // On the last level just the news and the button appear.
    if (!arrival.figure.isEmpty()) {
        // Below the buttons, but like them not in a shared picture.
        const Layout completeUI = controls().group("completeUI");
        completeUI.root().setOrder(-1);
        completeUI.sprite("ui_island_arrival", welcomePlace + Vec2{0, 80});
        turningRays(completeUI, welcomePlace + Vec2{0, 80}, {.size = 300, .seconds = 12});
        const Layout newcomer =
            completeUI.group("newcomer", {isEffect ? std::copysign(480.0f, arrival.at.x) : 0, 0});
        showDweller(newcomer, arrival.figure, welcomePlace, arrival.size);
        // The newcomer enters from the side it will live on: the sheriff, at x 255, starts 480 to
        // the right, the crate 480 to the left. On a visit the offset is already 0 and nothing
        // moves.
        world().tweens().move(newcomer.root(), {}, 1.6f);
    }
    const auto take = [this] {
        // takeShelterReward refuses a reward that is owned, so a second press grants nothing.
        if (takeShelterReward()) onSelectClose();
    };
    Object& button =
        completeButton(controls(), shelterMiddle, text("받기", "Get"), take, "shelterReward").object();
    if (!isEffect) return;
    button.setActive(false);
    // Two seconds outlast the 1.6 of the newcomer's way in, so the button can't cut it short.
    after(2, {&button, [&button] { button.setActive(true); }});
}

}
