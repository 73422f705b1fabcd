#pragma once
#include "game/events/card_matching/CardBoard.h"
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace card_matching {

// The host's booth and the table, ready, in a game, or under its result. Closing it gives a game up. It is
// busy while a reward is unwrapped.
class MatchingCardManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initMatchingCard();

    // For the screens that are opened by name; nothing is counted or paid.
    void showGame();
    void showResult();

private:
    void SetCardGame();
    void PlayGame();
    void showRound();
    void onJudged(bool isMatch);
    void NextRound();
    void CompleteLevel();
    void OpenRewardButton();
    Layout renewControls();

    int GameRound = 0;
    int GameReward = startPoints;

    Ref<CardBoard> board;
    Ref<ClipPlayer> characterAnimation;
    Ref<Object> window, controls, ResultUI;
    Ref<Label> rewardLabel, resultRewardLabel;
};

}
