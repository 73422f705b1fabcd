// A throw, from the dice button to what the token lands on. Nothing of it is written before it has ended.
#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/board_game/EventBoardGame2023PopupManager.h"
#include "game/events/board_game/art.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace board_game {
namespace {

constexpr Vec2 diePlace{0, 40};

struct CardFace
{
    std::string_view sign;
    const char *korean, *english;
};

// By BOARDGAME_CARD_TYPE.
constexpr CardFace cardFaces[] = {
    {},
    {"walk", "앞으로 2칸!", "2 ahead!"},
    {"walk", "앞으로 3칸!", "3 ahead!"},
    {"walk", "앞으로 4칸!", "4 ahead!"},
    {"back", "뒤로 1칸…", "1 back…"},
    {"back", "뒤로 2칸…", "2 back…"},
    {"back", "뒤로 3칸…", "3 back…"},
    {"treasurebox", "보물 상자로!", "To a chest!"},
    {"start", "출발 칸으로!", "To the start!"},
    {"dice", "한 번 더!", "Throw again!"},
};

std::string dieShowing(int pips) { return picture("dice_" + std::to_string(pips)); }

void fadeIn(Object& object, float time)
{
    object.alpha = 0;
    object.world().tweens().fade(object, 1, time);
}

}

Layout EventBoardGame2023PopupManager::openPanel(std::string_view title)
{
    const Layout all = renewedGroup(Layout(*this), panel, "panel");
    all.shade(0.72f);
    const Layout ui = all.group("stage", {0, 130});
    Object& rays = ui.sprite(Kit::shine, diePlace, {520, 520}).object();
    rays.alpha = 0.5f;
    world().tweens().rotate(rays, 360, 24, {.ease = Ease::Linear, .repeats = -1});
    if (!title.empty()) {
        ui.sprite(Kit::titleBandYellow, {0, 330}, {520, 72});
        ui.label(title, {0, 336}, within(Type::title, {420, 56}));
    }
    return ui;
}

void EventBoardGame2023PopupManager::closePanel()
{
    if (!panel) return;
    panel->setActive(false);
    panel->destroy();
}

void EventBoardGame2023PopupManager::onSelectPlayDice()
{
    if (isMoveNum || !pay(throwPrice)) return;
    isMoveNum = true;
    DiceNum = comingNumber();
    const Layout ui = openPanel({});
    Button& die =
        ui.button(dieShowing(1), diePlace, [this] { onRollingDice(); }, {.name = "roll", .main = true});
    die.area = {600, 700};
    world().tweens().rotate(die.object(), 12, 0.5f, {.ease = Ease::InOut, .repeats = -1});
    Object& hand = ui.sprite(Kit::hand, {100, -70}).object();
    world().tweens().move(hand, {84, -50}, 0.35f, {.ease = Ease::InOut, .repeats = -1});
    fadeIn(
        ui.label(text("주사위를 눌러 굴려요!", "Tap the die to roll it!"), {0, -220}, Type::title).object(),
        0.5f);
}

void EventBoardGame2023PopupManager::onRollingDice()
{
    cardType = BOARDGAME_CARD_TYPE::empty;
    run(&EventBoardGame2023PopupManager::rollDice, true);
}

Routine EventBoardGame2023PopupManager::rollDice(bool offersVideo)
{
    const Layout ui = openPanel({});
    ClipPlayer& die = clipSprite(ui, picture("dice"), diePlace + Vec2{0, 300});
    world().tweens().move(die.object(), diePlace, 0.56f, {.ease = Ease::BounceOut});
    world().tweens().rotate(die.object(), 720, 0.56f);
    soundCilp("dice");
    co_await seconds(0.32f);
    die.stop();
    die.sprite().setSprite(dieShowing(DiceNum));
    co_await seconds(0.5f);
    const std::string steps = replaced(text("*칸!", "* ahead!"), '*', std::to_string(DiceNum));
    fadeIn(ui.label(steps, {0, 250},
                    {.size = 76, .color = rgb(0xffdc40), .outline = Type::ink, .outlineWidth = 6})
               .object(),
           0.2f);
    if (offersVideo) {
        offerNumber(ui);
        co_return;
    }
    co_await seconds(0.7f);
    startWalk(false);
}

// The number is taken as it fell, or a video lets the player choose it.
void EventBoardGame2023PopupManager::offerNumber(const Layout& ui)
{
    const Layout videoPanel = ui.group("videoPanel");
    videoPanel.button(
        Kit::buttonGreen, {0, -200}, [this] { startWalk(true); },
        {.size = {420, 120}, .caption = text("이동!", "Go!"), .captionSize = 42, .name = "go", .main = true});
    offerVideo(videoPanel, {0, -330},
               {.video = VIDEO_TYPE::event_boardgame2023_dice,
                .caption = text("숫자 고르기", "Pick a number"),
                .size = {420, 104}},
               {&videoPanel.root(), [this] { _completeVideo(); }});
    fadeIn(videoPanel.root(), 0.2f);
}

void EventBoardGame2023PopupManager::_completeVideo() { onVideoDiceSetting(0); }

void EventBoardGame2023PopupManager::onVideoDiceSetting(int chosen)
{
    videoDiceNum = chosen;
    const Layout ui = openPanel(text("숫자를 골라요", "Pick a number"));
    for (int pips = 1; pips <= 6; ++pips) {
        const Vec2 at = gridCell(pips - 1, 3, {196, 200}, {0, 150});
        if (pips == chosen) clipSprite(ui, picture("dice_select"), at);
        const std::string name = "die" + std::to_string(pips);
        ui.button(dieShowing(pips), at, [this, pips] { onVideoDiceSetting(pips); },
                  {.size = {140, 148}, .name = name});
    }
    const auto onSelectvideoDice = [this] {
        DiceNum = videoDiceNum;
        startWalk(true);
    };
    ui.button(
          Kit::buttonGreen, {0, -250}, onSelectvideoDice,
          {.size = {320, 116}, .caption = text("확인", "OK"), .captionSize = 40, .name = "ok", .main = true})
        .setUsable(chosen != 0);
}

void EventBoardGame2023PopupManager::startWalk(bool beginsThrow)
{
    closePanel();
    run(&EventBoardGame2023PopupManager::moveUnit, beginsThrow);
}

Routine EventBoardGame2023PopupManager::moveUnit(bool beginsThrow)
{
    while (DiceNum != 0) {
        const bool isForwards = DiceNum > 0;
        DiceNum += isForwards ? -1 : 1;
        locationNum =
            isForwards ? cellAfter(locationNum, std::exchange(beginsThrow, false)) : cellBefore(locationNum);
        soundCilp("move");
        board->hopTo(locationNum);
        if (isForwards && locationNum == 0) {
            soundCilp("finish");
            board->showFinish();
            books.add(1);
            location.set(0); // a game that is closed now doesn't pay the lap again
            updatebook();
        }
        co_await seconds(0.4f);
    }
    location.set(locationNum);
    rewardItem();
}

void EventBoardGame2023PopupManager::rewardItem()
{
    const Cell kind = kindOf(locationNum);
    if (kind == Cell::card) return onCardOpen();
    const std::optional<Reward> reward = endThrow(locationNum, cardType != BOARDGAME_CARD_TYPE::empty);
    if (kind == Cell::cross) return CrossOpen();
    if (!reward) return onClosereward();
    if (kind == Cell::box || kind == Cell::specialBox) return teasutreBoxOpen(*reward);
    showRewards({*reward}, {this, [this] { onClosereward(); }});
}

void EventBoardGame2023PopupManager::onCardOpen()
{
    cardType = comingCard();
    run(&EventBoardGame2023PopupManager::turnCard);
}

Routine EventBoardGame2023PopupManager::turnCard()
{
    const Layout card = openPanel(text("찬스 카드", "Chance card")).group("card", diePlace);
    Sprite& paper = card.sprite(picture("card"), {});
    soundCilp("card");
    card.root().rotation = -25;
    world().tweens().rotate(card.root(), 0, 0.5f, {.ease = Ease::ElasticOut});
    world().tweens().scale(card.root(), {0.02f, 1.1f}, 0.2f, {.ease = Ease::In, .delay = 0.55f});
    co_await seconds(0.75f);

    DiceNum = stepsOf(cardType, locationNum);
    const CardFace& face = cardFaces[static_cast<int>(cardType)];
    paper.setSprite(picture("card_face"));
    clipSprite(card, picture("card_" + std::string(face.sign)), {0, 52});
    fadeIn(card.label(text(face.korean, face.english), {0, -134}, within(Type::heading, {230, 50})).object(),
           0.3f);
    world().tweens().scale(card.root(), {1, 1}, 0.2f, {.ease = Ease::BackOut});
    co_await seconds(1);

    if (cardType == BOARDGAME_CARD_TYPE::dice)
        run(&EventBoardGame2023PopupManager::rollDice, false);
    else
        startWalk(false);
}

void EventBoardGame2023PopupManager::teasutreBoxOpen(const Reward& reward)
{
    const bool isTreasureSpecial = kindOf(locationNum) == Cell::specialBox;
    const Layout ui = openPanel(isTreasureSpecial ? text("특별 보물 상자", "Special chest")
                                                  : text("보물 상자", "Treasure chest"));
    const auto treasureReward = [this, reward] {
        closePanel();
        showRewards({reward}, {this, [this] { onClosereward(); }});
    };
    ui.group("chest", diePlace)
        .root()
        .add<ClipPlayer>()
        .play(picture(isTreasureSpecial ? "special" : "box"), {this, treasureReward});
    soundCilp("box");
}

void EventBoardGame2023PopupManager::CrossOpen()
{
    const Layout ui = openPanel(text("갈림길", "Crossroad"));
    clipSprite(ui, picture("cross"), diePlace);
    ui.label(text("다음엔 지름길로!", "The short way is next!"), {0, -220}, Type::title);
    soundCilp("cross");
    after(1.05f, {this, [this] {
                      closePanel();
                      onClosereward();
                  }});
}

}
