#pragma once
#include "game/hud/ModeHud.h"

namespace dragon {

// The raised dragon's egg and how many of them are collected, on 520 × 130 units.
void layoutEggPanel(const Layout& panel);
void showHelp();
void showEggSelect(Callback<> closed);

// Before the run: the choice of a dragon and the entry price. During it: the stairs to the next egg.
class DragonModeUIManager : public ModeHud
{
public:
    void ready() override;
    bool mayStep(bool /*turn*/) override { return isPaid; }
    void step(bool turn) override;
    int count() const override { return stairsToEgg; }

private:
    void updateDragonModeUI();
    void layoutStartPanel();
    void _completeCloseDragonEggSelect();
    void onPlayDragonModeButtonTouch();
    void showWatchingDragon();
    void onSelectDragonModeHomeButtonTouch();

    Ref<Object> eggCounter, dragonStartPanel;
    int stairsToEgg = 0, shownEggs = 0;
    bool isPaid = false;
};

}
