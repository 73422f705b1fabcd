#pragma once
#include "engine/object.h"
#include "game/results/score_panel.h"

// The result screen that ends every run but an online race: the profile learns of the run here.
class ResultPopupManager : public Component
{
public:
    void showResultPopup();
    void showScore(const RunScore& run); // only shows; for the sheets, too
    std::string StringRanking() const;   // what the player boasts with
    CHAR_ID climber{}; // of the run; while prizes are announced, somebody else may be chosen
    PET_ID pet{};      // … that climbed with him

    // --- results/offers.cpp
    int eventItem = 0; // collected in the run
    void setEventItemMultiple(int reward, int multiple);

private:
    void removePanel();
    void showOwnResult();
    void _showButtomButton(const RunScore& run);
    void layoutBottom(const Layout& bottom);

    // --- results/offers.cpp
    void _updateResultBonus(const Layout& all);
    void _updateBonusPanel(const Layout& row);
    void layoutOffers(const Layout& all, float y);
    void layoutEventItems(const Layout& place);

    // --- results/learn.cpp: what the profile keeps of a run
    void learnRun(const RunScore& run);
    void learnSpecialRun();

    Ref<Object> panel, bottomPanel;
    Ref<Label> eventItemLabel, eventItemMultipleLabel;
    bool isPlayHighlighted = false;
};

RunScore scoreOfRun();                           // of the one that just ended
const ScorePanelRow& scorePanelOf(MODE_ID mode); // an empty row for a mode without one
