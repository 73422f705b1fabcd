#pragma once
#include "game/kit/Popup.h"

#include <array>

class Label;

// Three reels draw the target of a random mission; it closes by itself.
class RandomSlotUIManager : public Popup
{
public:
    void initRandomSlotUI(int randomScore, Callback<> completeSlotResult);
    void onSelectClose() override {}
    void frame() override;

private:
    Routine spin(int randomScore);

    struct Reel
    {
        Ref<Label> digit;
        bool isSpinning = false;
    };
    std::array<Reel, 3> reels;
    Ref<Object> score, scoreLabel, slotResultBg;
    float _nowTime = 0;
    bool _isActiveSlot = false;
};
