#include "game/episodes/fight/EventFightManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/episodes/fight/EventFightTraningPopupManager.h"
#include "game/episodes/fight/bout.h"
#include "game/episodes/fight/opening.h"
#include "game/kit/confetti.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/visuals/sounds.h"

namespace fight {
namespace {

// Whoever has been won watches from behind the ropes.
void showBadges(const Layout& arena)
{
    constexpr std::pair<Reward, float> seats[] = {{Reward::skin(CHAR_ID::CHAR_PLUMBER, 3), -290},
                                                  {Reward::skin(CHAR_ID::CHAR_TENNIS, 3), -185},
                                                  {Reward::pet(PET_ID::PET_GINSENG), 185},
                                                  {Reward::character(CHAR_ID::CHAR_MASTER), 290}};
    for (const auto& [won, x] : seats) {
        if (!isOwned(won)) continue;
        const Layout seat = arena.group("badge", {x, 195});
        if (x < 0) seat.root().scale = {-1, 1};
        seat.sprite("ui_fight_seat", {0, -12});
        if (won.type == MYSTERY_ITEM_TYPE::PET)
            petFigure(seat, won.petID, {}, 1);
        else
            characterFigure(seat, won.charID, won.skinIndex, {}, 1);
    }
}

}

void EventFightManager::initEventFight()
{
    addTitle();
    addShareButton();
    addBottomBar();
    roundButton(
        topEdge(), Kit::roundGreen, "ui_fight_icon_training", {-290, -62}, [] { openTemplate(trainingPath); },
        {}, "training");
    showRound(false);
    if (!user().getOnOff(episode.seen)) showCutScene(object(), opening, episode.seen);
}

void EventFightManager::showRound(bool isUpdateWinCount)
{
    playSound("sound_fight_start");
    playBGM();
    const Layout arena = renewedGroup(scene(), ring, "ring");
    const Layout sign = renewedGroup(controls(), roundPanel, "round", {0, 275});
    const Layout panel = renewedGroup(controls(), attackPanel, "attackPanel");
    showArena(arena);
    showBadges(arena);
    if (episode.isComplete()) return showChampion(arena);

    addToRing(arena, fighterboxer, Corner::Player);
    addToRing(arena, currentRound().enemy, Corner::Enemy);
    _playerHpManager = addHpPanel(arena.edge({0, 1}, "topUI"), {0, -190}, winCount.get() - isUpdateWinCount);

    const int round = enemyLevel.get() + 1;
    const bool isFinal = round == GameData::EVENT_FIGHT_MAX_ROUND;
    sign.sprite(isFinal ? Kit::buttonRed : Kit::buttonDark, {}, {250, 72});
    sign.label(isFinal ? text("파이널 라운드", "FINAL ROUND")
                       : text("라운드 ", "ROUND ") + std::to_string(round),
               {0, 5}, within(Type::number, {220, 46}));
    showAttackPanel(panel.edge({0, -1}, "attack", {0, 255}));
    if (isUpdateWinCount) run(&EventFightManager::runWinCountAnimation);
}

void EventFightManager::showChampion(const Layout& arena)
{
    _playerHpManager = nullptr;
    addFighter(arena, currentRound().enemy, {225, -90}, Corner::Enemy).object().scale = {1.5f, 1.5f};
    arena.sprite("ui_fight_podium", {0, -130});
    addFighter(arena, fighterboxer, {0, -95}, Corner::Player);
    Object& belt = clipSprite(arena, "ui_fight_belt", {0, 300}).object();
    world().tweens().move(belt, {0, 320}, 0.8f, {.ease = Ease::InOut, .repeats = -1});
    arena.label(text("챔피언", "CHAMPION"), {0, 440},
                {.size = 72, .color = rgb(0xffd84a), .outline = Type::ink, .outlineWidth = 7});
    completeBadge(arena, {0, -340});
    throwConfetti(arena, {0, 200}, 40);
}

void EventFightManager::showAttackPanel(const Layout& panel)
{
    const int failed = failedCount.get();
    if (failed > 0) {
        panel.sprite(Kit::panelNumber, {0, 92}, {560, 54});
        panel.label(text("재도전 ", "Retry ") + std::to_string(failed) +
                        text("  ·  상대 속도 -", "  ·  Enemy speed -") + std::to_string(5 * failed) + "%",
                    {0, 93}, within(Type::onPicture, {520, 40}));
    }
    panel.sprite(Kit::windowDark, {}, {670, 120});
    fistGauge = countGauge(panel, {-80, 0}, 330, Kit::progressFill);
    fistGauge->isCapped = false;
    fistGauge->set(fists.get(), getNeedItem());
    panel.sprite("ui_fight_icon_fist", {-280, 2});
    panel
        .button(Kit::buttonRed, {208, 0}, [this] { onSelectAttackButton(); },
                {.size = {220, 96},
                 .caption = failed > 0 ? text("재도전!", "Rematch!") : text("대결!", "Fight!"),
                 .name = "attack"})
        .setUsable(fists.get() >= getNeedItem());
}

void EventFightManager::posing(bool isPosing)
{
    if (_playerHpManager) _playerHpManager->object().setActive(!isPosing);
}

void EventFightManager::onSelectAttackButton()
{
    const int price = getNeedItem();
    if (isBusy() || !buyBout()) return;
    setBusy(true);
    fistGauge->set(fists.get(), price);
    instantiate<EventFightMatchEffectManager>("EventFight/EventFightMatchEffectPrefab", object())
        .initEventFightMatchEffect(currentRound().enemy, {this, [this] { _completeMatchEffect(); }});
}

void EventFightManager::_completeMatchEffect()
{
    object().setActive(false);
    instantiate<EventFightMinigameManager>("EventFight/EventFightMinigamePrefab")
        .initEventFightMinigame({this, [this](bool hasNewMark) {
                                     object().setActive(true);
                                     setBusy(false);
                                     showRound(hasNewMark);
                                 }});
}

Routine EventFightManager::runWinCountAnimation()
{
    setBusy(true);
    showControls(false);
    const Ref<Object> blackBg = Layout(*this, *ring).shade(0.6f);
    _playerHpManager->object().parent()->setOrder(1);
    co_await seconds(1);
    _playerHpManager->runTick(winCount.get() - 1);
    playSound("sound_fight_check");
    co_await seconds(2);
    blackBg->destroy();
    showControls(true);
    setBusy(false);
}

}
