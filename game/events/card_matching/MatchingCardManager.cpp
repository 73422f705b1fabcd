/*
 * Leads the player through the card game: a start screen with the next prize and the play button,
 * then the rounds, then the result. The start and game screens are drawn into one controls group
 * that is renewed at each change, while the booth, the host and the board stay. PlayGame() spends
 * a play and starts round 0, the board answers through judged and cleared, and NextRound() either
 * goes on or ends in CompleteLevel(). GameRound and GameReward carry the state between these
 * steps, and confirming the result leads back to SetCardGame().
 */
#include "game/events/card_matching/MatchingCardManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/buttons.h"
#include "game/kit/confetti.h"
#include "game/kit/showcase.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace card_matching {
namespace {

constexpr Vec2 boothAt{0, 345}, tableAt{0, -90};
constexpr float barY = -470;
constexpr float bannerSeconds = 1.2f;
constexpr std::string_view hostIdle = "ui_arcade_matching_idle";

std::string roundText(int round) { return text("라운드 ", "ROUND ") + std::to_string(round + 1); }

}

void MatchingCardManager::layout(Layout& ui)
{
    const Layout inside = titledWindow(ui, {660, 1130}, text("카드 짝 맞추기", "Card Matching"),
                                       {.band = Kit::titleBandPurple, .paper = Kit::windowDark});
    window = inside.root();
    inside.sprite("matching_booth", boothAt);
    characterAnimation = clipSprite(inside, hostIdle, boothAt + Vec2{0, -3});
    inside.sprite("matching_table", tableAt);
    board = window->addChild("board", tableAt + Vec2{0, 220}).add<CardBoard>();
    board->judged = {this, [this](bool isMatch) { onJudged(isMatch); }};
    board->cleared = {this, [this] { NextRound(); }};
}

void MatchingCardManager::initMatchingCard()
{
    SetCardGame();
    wasOpened.set(true);
    flushSave();
}

Layout MatchingCardManager::renewControls()
{
    return renewedGroup(Layout(*this, *window), controls, "controls");
}

void MatchingCardManager::SetCardGame()
{
    if (ResultUI) ResultUI->destroy();
    // Lays cards out face down behind the start screen. They can't be turned, since only the end
    // of an opening unlocks the board.
    board->SettingCard(0);
    const Layout ui = renewControls();
    const bool isDue = isAffordable(stepPrice);
    ui.label(text("다음 보상", "Next prize"), boothAt + Vec2{-215, 40}, Type::onPicture);
    // When no step is left to show, a hidden item stands in the cell.
    rewardCell(ui, nextReward().value_or(Reward{MYSTERY_ITEM_TYPE::HIDDEN}), boothAt + Vec2{-215, -50},
               isDue ? RewardState::Due : RewardState::Waiting);

    ui.button(Kit::buttonYellow, {-160, barY}, [this] { OpenRewardButton(); },
              {.size = {280, 112}, .caption = text("보상 열기", "Open"), .icon = Kit::gift, .name = "reward"})
        .setUsable(isDue);
    const Layout tag = ui.group("points", {-160, barY + 66});
    tag.sprite(Kit::panelNumber, {}, {190, 42});
    tag.sprite(points.icon(), {-88, 0});
    tag.label(std::to_string(points.get()) + "/" + std::to_string(REWARD_OPEN_COUNT), {12, 0},
              within(Type::onPicture, {140, 36}));
    dailyPlayButton(ui, {150, barY}, plays, [this] { PlayGame(); }, {.size = {300, 112}});
}

// The play counts now, whether or not the game is finished.
void MatchingCardManager::PlayGame()
{
    // Without a play left nothing starts. The points begin anew here, while GameRound was already
    // put back to 0 by CompleteLevel().
    if (!plays.use()) return;
    flushSave();
    GameReward = startPoints;
    showRound();
}

void MatchingCardManager::showGame()
{
    const Layout ui = renewControls();
    ui.label(roundText(GameRound) + "/" + std::to_string(MAX_ROUND), {-150, barY + 35}, Type::title);
    ui.sprite(Kit::panelNumber, {170, barY + 35}, {190, 64});
    ui.sprite(points.icon(), {115, barY + 35});
    ui.label(rewardLabel, std::to_string(GameReward), {195, barY + 35}, Type::title);
    ui.label(text("같은 카드를 찾으세요. 틀리면 1점을 잃어요!", "Find the pairs. A miss costs 1 point!"),
             {0, barY - 35}, within(Type::onPicture, {580, 40}));
}

void MatchingCardManager::showRound()
{
    // Has to come before the banner, which lies in the controls group that this call renews.
    showGame();
    playSound("sound_matching_round");
    const Layout banner = Layout(*this, *controls).group("banner", tableAt);
    banner.sprite(Kit::titleBandYellow, {}, {520, 72});
    banner.label(roundText(GameRound), {0, 7}, Type::title);
    Object& shown = banner.root();
    shown.scale = {0.2f, 0.2f};
    world().tweens().scale(shown, {1, 1}, 0.35f, {.ease = Ease::BackOut});
    // The board keeps the last round's cards until the banner goes, and only then deals and opens
    // the new ones.
    after(bannerSeconds, {&shown, [this, &shown] {
                              shown.destroy();
                              board->SettingCard(GameRound);
                              board->StartOpenning(GameRound);
                          }});
}

void MatchingCardManager::onJudged(bool isMatch)
{
    characterAnimation->play(isMatch ? "ui_arcade_matching_good" : "ui_arcade_matching_bad",
                             {this, [this] { characterAnimation->play(hostIdle); }});
    playSound(isMatch ? "sound_matching_good" : "sound_matching_bad");
    // A miss costs one point but never the last: 2 becomes 1, and 1 stays.
    if (isMatch || GameReward < 2) return;
    rewardLabel->setText(--GameReward);
    Object& lost = Layout(*this, *controls).label("-1", {290, barY + 35}, Type::number).object();
    world().tweens().move(lost, lost.position + Vec2{0, -40}, 0.4f, {}, {&lost, [&lost] { lost.destroy(); }});
}

void MatchingCardManager::NextRound()
{
    // GameRound counts from 0, so with three rounds the one numbered 2 is the last.
    if (GameRound >= MAX_ROUND - 1) return CompleteLevel();
    ++GameRound;
    showRound();
}

void MatchingCardManager::CompleteLevel()
{
    // Ready for the next play, which doesn't reset it.
    GameRound = 0;
    completeGame(GameReward);
    // Makes the result window and its label, which the code below draws on and captures.
    showResult();
    playSound("sound_matching_complete");
    // Adds the same sum a second time, so a result of 12 becomes 24 on the label. The sum is
    // copied because the next play overwrites GameReward, and the label is checked because the
    // result window may be gone when the video ends.
    const auto doubled = [gained = GameReward, label = resultRewardLabel] {
        addPoints(gained);
        if (label) label->setText(2 * gained);
    };
    // The callback belongs to the user and not to this popup, and it uses nothing of the popup but
    // its own copies.
    offerVideo(Layout(*this, *ResultUI), {0, -400},
               {.video = VIDEO_TYPE::matchingcard_charge_reward_double,
                .caption = text("점수 2배", "Points x2"),
                .size = {360, 104},
                .name = "double"},
               {&user(), doubled});
}

void MatchingCardManager::showResult()
{
    renewControls(); // the video's button comes to lie there
    const Layout result = renewedGroup(Layout(*this), ResultUI, "result");
    const Layout ui = titledWindow(result, {540, 620}, text("완료!", "COMPLETE!"),
                                   {.band = Kit::titleBandYellow, .closes = false});
    showcase(ui, {0, 100}, {462, 282}, "teal");
    clipSprite(ui, "matchingcard_complete", {0, 100});
    ui.sprite(Kit::panelNumber, {0, -90}, {220, 72});
    ui.sprite(points.icon(), {-60, -90});
    ui.label(resultRewardLabel, std::to_string(GameReward), {30, -90}, Type::title);
    // SetCardGame() takes the result window away and draws the start screen with the new points.
    confirmButton(ui, {0, -210}, {320, 100}, [this] { SetCardGame(); });
    throwConfetti(ui, {0, 100}, 24);
}

void MatchingCardManager::OpenRewardButton()
{
    if (isBusy()) return;
    // Nothing comes back when the step can't be bought, and then the screen stays as it is.
    const std::optional<Reward> reward = buyStep();
    if (!reward) return;
    // The step is paid for by now, so the points and the next prize are drawn again before the
    // panel covers them.
    SetCardGame();
    setBusy(true);
    playSound("sound_matching_reward");
    const Layout panel = Layout(*this).group("rewardOpenPanel");
    panel.shade();
    Object& shown = panel.root();
    // Runs when the hat's clip ends. Until then being busy blocks a second purchase; the reward is
    // copied, as this function has long returned.
    const auto opened = [this, &shown, reward] {
        shown.destroy();
        setBusy(false);
        showRewards({*reward});
    };
    shown.addChild("hat").add<ClipPlayer>().play("ui_arcade_matching_reward_effect", {this, opened});
}

}
