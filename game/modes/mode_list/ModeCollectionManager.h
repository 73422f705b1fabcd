#pragma once
#include "game/core/ids/modes.h"
#include "game/kit/Popup.h"

namespace mode_list {

// All modes at a glance. A locked one can be chosen too: the mode screen deals with its lock.
class ModeCollectionManager : public Popup
{
public:
    void layout(Layout& ui) override;

    Callback<MODE_ID> _onSelectMode;

private:
    void initModeCollectionCell(const Layout& cell, MODE_ID modeID);
    void _onSelectCell(MODE_ID modeID);
};

}
