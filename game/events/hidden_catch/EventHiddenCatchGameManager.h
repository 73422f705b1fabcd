#pragma once
#include "game/events/hidden_catch/EventHiddenCatchPanel.h"
#include "game/kit/Popup.h"

namespace hidden_catch {

// One game: rounds against the clock, with three lives for all of them and one continue. Only its OK buttons
// leave it.
class EventHiddenCatchGameManager : public Popup
{
public:
    void SetHiddenCatchQuestion(HIDDEN_CATCH_MODE mode);
    void frame() override;
    void shown() override;
    void hidden() override;
    void onSelectClose() override {}

    float fCurrentTimer() const; // seconds of the round that are used up

private:
    void beginRound();
    void startClock();
    void stopClock();
    void setTicking(bool value);
    void CheckAnswer(Vec2 place);
    void takeDifference(Vec2 place);
    void loseLife(Vec2 place);
    void _countinueGame();
    void leave();

    Routine CorReadyGame();
    Routine CorNextStage();
    Routine CorGameOverStage();

    void showCounts();
    void showComplete();
    void showGameOver();
    Layout showEnd(std::string_view title, bool isWon);
    void showMark(Object& mark, Vec2 rise, float time);

    const HiddenCatchInfo* info = nullptr;
    std::vector<int> _lisPanel;
    int nCurrentRound = 1, nCurrentLife = nLife, nCurrentCorret = 0;
    bool isPlay = false, isTicking = false, isContinue = false;
    double startTime = 0;
    std::vector<Reward> earned; // by the last difference; shown when the game is left

    Ref<EventHiddenCatchPanel> pair;
    Ref<Object> board, pairObject, counts, banner;
    Ref<Sprite> timeBarSprite;
};

}
