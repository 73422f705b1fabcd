// A throw, from the dice button to what the token lands on. It is paid for when the token sets off: until
// then the die waits, and the player may leave. Nothing of it is written before it has ended.
#include "game/events/board_game/EventBoardGame2023PopupManager.h"
#include "game/events/board_game/art.h"
#include "game/events/board_game/panels.h"
#include "game/kit/widgets.h"

namespace board_game {

Layout EventBoardGame2023PopupManager::openPanel() { return renewedGroup(Layout(*this), panel, "panel"); }

void EventBoardGame2023PopupManager::closePanel()
{
    if (!panel) return;
    panel->setActive(false);
    panel->destroy();
}

// The window's own button lies below the panel.
void EventBoardGame2023PopupManager::waitForPlayer()
{
    isMoveNum = false;
    Layout(*this, *panel)
        .button(Kit::buttonClose, {316, 562}, [this] { onSelectClose(); },
                {.size = {84, 90}, .name = "close"});
}

void EventBoardGame2023PopupManager::onSelectPlayDice()
{
    if (isMoveNum || !isAffordable(throwPrice)) return;
    DiceNum = comingNumber();
    showWaitingDie(openPanel(), {this, [this] { onRollingDice(); }});
    waitForPlayer();
}

void EventBoardGame2023PopupManager::onRollingDice()
{
    isMoveNum = true;
    cardType = BOARDGAME_CARD_TYPE::empty;
    run(&EventBoardGame2023PopupManager::rollDice, true);
}

// The number is taken as it fell, or a video lets the player choose it.
Routine EventBoardGame2023PopupManager::rollDice(bool offersVideo)
{
    const Layout stage = showRoll(openPanel(), DiceNum);
    co_await seconds(rollSeconds);
    if (offersVideo) {
        showNumberOffer(stage, {this, [this] { startWalk(true); }}, {this, [this] { _completeVideo(); }});
        waitForPlayer();
        co_return;
    }
    co_await seconds(0.7f);
    startWalk(false);
}

// Whoever has watched it chooses before he leaves.
void EventBoardGame2023PopupManager::_completeVideo()
{
    isMoveNum = true;
    const auto onSelectvideoDice = [this](int pips) {
        DiceNum = pips;
        startWalk(true);
    };
    showDieChoice(openPanel(), {this, onSelectvideoDice});
}

void EventBoardGame2023PopupManager::startWalk(bool beginsThrow)
{
    closePanel();
    if (beginsThrow) {
        pay(throwPrice);
        isMoveNum = true;
        updatedice();
        updatebook();
    }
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
    if (kind == Cell::card) {
        run(&EventBoardGame2023PopupManager::onCardOpen);
        return;
    }
    const std::optional<Reward> reward = endThrow(locationNum, cardType != BOARDGAME_CARD_TYPE::empty);
    if (kind == Cell::cross) return CrossOpen();
    if (!reward) return onClosereward();
    if (kind == Cell::box || kind == Cell::specialBox) return teasutreBoxOpen(*reward);
    showRewards({*reward}, {this, [this] { onClosereward(); }});
}

Routine EventBoardGame2023PopupManager::onCardOpen()
{
    cardType = comingCard();
    DiceNum = stepsOf(cardType, locationNum);
    showCard(openPanel(), cardType);
    co_await seconds(cardTurnSeconds + 1);
    if (cardType == BOARDGAME_CARD_TYPE::dice)
        run(&EventBoardGame2023PopupManager::rollDice, false);
    else
        startWalk(false);
}

void EventBoardGame2023PopupManager::teasutreBoxOpen(const Reward& reward)
{
    const auto treasureReward = [this, reward] {
        closePanel();
        showRewards({reward}, {this, [this] { onClosereward(); }});
    };
    showChest(openPanel(), kindOf(locationNum) == Cell::specialBox, {this, treasureReward});
}

void EventBoardGame2023PopupManager::CrossOpen()
{
    showCrossroad(openPanel());
    after(1.05f, {this, [this] {
                      closePanel();
                      onClosereward();
                  }});
}

}
