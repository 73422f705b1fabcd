#pragma once
#include "game/kit/Popup.h"
#include "game/meta/status/screen/parts.h"

namespace status {

enum class STATUS_TAP { NOT_SELECT, STATUS, BEST, TOTAL };

// The player's tier and all records that make it, and the characters that have climbed best and most.
class StatusPopupManager : public Popup
{
public:
    void initStatusPopup(STATUS_TAP statusTap, Callback<> onSelectClose);

private:
    void _activeTap(STATUS_TAP tap);
    void layoutStatus(const Layout& ui);
    void layoutCell(const Layout& ui, STATUS_TYPE type);
    void onShareButton();

    Ref<Object> topUI, paper, page;
    STATUS_TAP _selectedStatusTap = STATUS_TAP::NOT_SELECT;
};

// The best three on a podium, and the next eight below it.
void initStatusBestPopup(const Layout& ui, STATUS_BEST_TYPE bestType);

}
