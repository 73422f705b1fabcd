#pragma once
#include "game/core/ids/modes.h"
#include "game/kit/Popup.h"

class Plate;
class ScrollView;

namespace mode_list {

// A card for each mode; the one that was played last stands on top once more.
class SelectModePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void lateFrame() override;
    void onSelectClose() override;

private:
    void initSelectModeCell(const Layout& cell, MODE_ID modeID, bool isNowMode);
    void _onSelectCell(MODE_ID modeID);
    void showModeScreen();

    Ref<ScrollView> collectionScrollView;
    Ref<Plate> scrollBar;
    float hiddenLength = 0; // of the list, beyond its view
};

}
