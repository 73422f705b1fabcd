#pragma once
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace newyear2022 {

// The head sweeps from side to side, and a touch stops it and throws. All throws must hit; a miss ends the
// game unless a video is watched. The back key does nothing.
class EventNewyear2022MinigamePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void fixedStep() override;
    void onSelectClose() override {}

    bool isPaid = false; // one that was opened by its name wins nothing

private:
    void beginSweep();
    void placeHead();
    void onTouchThrow();
    void _completeThrowAnimation();
    void _runSuccessAnimation();
    void _runFailedAnimation();
    void showVideoPanel(bool isLoaded);
    void onSelectVideoButton();
    void runTigerEffect();
    void win();

    AnimationManager& marker() const;
    void setIsSucess(bool isSuccess);

    Ref<AnimationManager> tigerHeadArrow, handAnimation, failedAnimation, tigerEffect;
    Ref<Object> videoPanel, touchArea;
    Ref<Label> hint;
    std::vector<Ref<AnimationManager>> _playCountIconList;
    bool _isActiveTigerHead = false, _isMoveLeft = false;
    int _playCount = 0, retries = 0;
    float _nowTime = 0;
};

// Says that the game is won.
class EventNewyear2022ResultPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
