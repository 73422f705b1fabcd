#pragma once
#include "game/modes/sets/themes.h"

namespace sets {

// Stores what a run has found. A video multiplies one of the three items, which a roulette then reveals.
class SetCollectionResultUIManager : public Component
{
public:
    void initSetCollectionResultUI(SET_COLLECTION_ID id);
    void hidden() override;

private:
    void offerMultiplier(const Layout& ui, const ItemCounts& found);
    Routine CorRandomMultipleItem(int multiple, int item, int reward);
    void setRoulette(bool isRunning);
    bool mayLeave() const { return !_isPlayRoulette && !object().isDying(); }
    void onSelectHomeButton();

    const SetTheme* theme = nullptr;
    std::array<Ref<Label>, itemKinds> itemLabels;
    Ref<Object> selectMultipleItem;
    bool _isPlayRoulette = false;
};

}
