#pragma once
#include "engine/layout.h"
#include "game/kit/Popup.h"

namespace stage_mode {

// The stages, page by page with their stars; one of those that are open is chosen and started.
class StageModePopupManager : public Popup
{
public:
    void initStagePopup(bool isResultPopup);
    void onSelectClose() override;

private:
    void turnPage(int by);
    void _updatePage();
    void layoutCell(const Layout& place, int stage);
    void onSelectButton();

    Ref<Object> window, page;
    int _nowPage = 0, _selectedStageLevel = 0;
    bool _isResultPopup = false;
};

}
