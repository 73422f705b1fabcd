#pragma once
#include "engine/object.h"

#include <string>

class Label;
class Sprite;
struct ModeRecord;

// The result screen that ends every run but an online race: the profile learns of the run here.
class ResultPopupManager : public Component
{
public:
    void showResultPopup();
    void frame() override;

private:
    void removePanel();
    void showScore(const ModeRecord& record, bool isBonus);
    void layoutBonus(const Layout& window);
    void layoutRecord(const Layout& window, const ModeRecord& record);
    void layoutEarned(const Layout& window);
    void layoutLetters(const Layout& window);
    void showRecord();
    void showMedal();
    void _showButtomButton();
    void landBottom();
    int shownScore() const;

    // --- results/learn.cpp: what the profile keeps of a run
    void learnRun();
    void learnSpecialRun();

    Ref<Object> panel, bottomPanel, badge;
    Ref<Label> ScoreLabel;
    Ref<Sprite> medal;
    std::string finalScore;
    int score = 0;
    float counted = 0; // seconds of the counting up
    bool isCounting = false, isBestScore = false;
};
