#pragma once
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

#include <array>

namespace rice_cake {

// One visit: a mortar is picked and pounded, and after a video another. Only its own button leaves it.
class EventRicecakeMortarPopupManager : public Popup
{
public:
    void initRicecakeMortarPopup(Callback<> closeMortarPanel);
    void onSelectClose() override {}

private:
    void askForPick();
    void onSelectGift(std::size_t index);
    void _completeMoonRabbitAnimation(std::size_t index);
    void showOpened(std::size_t index, const Reward& gift);
    void showButtons(bool offersVideo);

    bool isSelectMortar = false;
    int rewardCount = 0; // of this visit

    Ref<Object> window, buttons, waitingRabbit;
    std::array<Ref<Object>, 3> giftList; // what lies in each mortar
    Ref<ClipPlayer> moonRabbit;
    Ref<Label> descriptionLabel;
};

}
