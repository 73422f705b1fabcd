#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

#include <array>
#include <vector>

class Label;
class Sprite;

// A new record is counted up, past the characters that records win; the new ones light up.
class BestRecordManager : public Popup
{
public:
    void initBestRecord(int bestScore, Callback<> completeClose);
    void onSelectOk();
    void onSelectClose() override {} // only its button closes it
    void frame() override;

private:
    // A character, and the gauge that leads from it to the next.
    struct BestRecordIconInfo
    {
        Ref<Object> scorePanel, guageBg, iconEffect;
        Ref<Sprite> guageBar, icon;
        Ref<Label> scoreLabel;
        bool isUnlockEffect = false;
    };

    void layoutWindow();
    void layoutPanel(const Layout& column, BestRecordIconInfo& panel, float y);
    void takeNextCharacter(BestRecordIconInfo& panel);
    void count();
    void moveColumn();
    void flash(BestRecordIconInfo& panel);
    void arrive();

    std::array<BestRecordIconInfo, 4> bestRecordIconList;
    std::vector<CHAR_ID> _bestCharacterList;
    std::size_t _bestIndex = 0; // the next of them to get a panel
    std::size_t _nowIndex = 0;  // the panel that is being filled
    Ref<Label> scoreLabel;
    Ref<Object> marker, ok;

    int _bestScore = 0, _maxBestScore = 700; // the record, and the top of the column
    int stepsPerPanel = 0, stepsInPanel = 0;
    double _updateScore = 0, _minScore = 0; // counted so far, and in each step
    float _nowTime = 0, _maxTime = 0.01f;   // since the last step, and between two
    bool _isRunAnimation = false, _isOnRewardAnimation = true, _isOnDecrease = false;
};
