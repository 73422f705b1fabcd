#pragma once
#include "game/events/board_game/BoardView.h"
#include "game/events/board_game/board.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/Popup.h"

namespace board_game {

class EventBoardGame2023PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void showPopup();
    void onSelectClose() override;

private:
    void updatedice();
    void updatebook();
    void _updateMissionEffect();
    void onClosereward();
    void onSelectRewardBook();
    void onSelectMission();
    void onSelectComicBookPopup();

    // --- throw.cpp
    Layout openPanel(); // an empty one over the board, in place of the one before
    void closePanel();
    void waitForPlayer(); // who may also leave
    void onSelectPlayDice();
    void onRollingDice();
    Routine rollDice(bool offersVideo);
    void _completeVideo();
    void startWalk(bool beginsThrow);
    Routine moveUnit(bool beginsThrow);
    void rewardItem();
    Routine onCardOpen();
    void teasutreBoxOpen(const Reward& reward);
    void CrossOpen();

    int locationNum = 0;
    int DiceNum = 0; // steps still to walk; below 0: backwards
    BOARDGAME_CARD_TYPE cardType{};
    bool isMoveNum = false; // a throw or a reward is under way: no other button answers, nor the back key

    Ref<BoardView> board;
    Ref<Button> diceButton;
    Ref<Object> bookPanel, bookRow, panel;
    Ref<NewEffectManager> eventBoardGame2023NewAnimation, eventComicBookNewAnimation;
};

}
