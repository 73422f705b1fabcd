#pragma once
#include "game/events/newyear2020/event.h"
#include "game/kit/Popup.h"

class Label;

namespace newyear2020 {

constexpr std::string_view yutPath = "EventNewyear/EventNewyearYutPrefab";
constexpr std::string_view playPath = "EventNewyear/EventNewyearPlayPrefab";
constexpr std::string_view gourdPath = "EventNewyear/EventNewyearGourdPrefab";

// The big board: one throw for sticks, and one more for a video. The back key closes none of these three.
class EventNewyearYutManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override {}

private:
    void _throwYut();
    Routine _moveUnit(Throw thrown);
    void offerSecondThrow();
    void showCloseButton(bool withVideo);
    Layout renewButtons();

    Ref<Object> unit, buttons;
    int _throwYutCount = 0;
};

// The sticks fly and fall, and their throw is called out.
class EventNewyearYutPlayManager : public Popup
{
public:
    void initEventNewyearYutPlay(int number, Callback<> completeYutPlay);
    void onSelectClose() override {}

private:
    Routine play(int number);
};

// Four taps crack it open. What it shows then has been granted before.
class EventNewyearGourdManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEvenyNewyearGourdManager(const Reward& reward, Callback<> completeCloseGourdPopup);
    void onSelectClose() override {}

private:
    void onSelectGourd();
    Routine shake();
    void _completeGourdOpenAnimation();

    Ref<Button> gourd;
    Ref<Object> gourdEffect;
    Ref<Label> hint;
    Reward content;
    int _gourdLevel = 1;
    bool isMoving = false;
};

}
