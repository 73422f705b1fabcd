#pragma once
#include "game/core/ids/modes.h"
#include "game/kit/Popup.h"

class NewEffectManager;

namespace mode_list {

// One mode at a time, on its own staircase. Browsing selects it for the moment; only the select button stores
// the choice, and the lobby then plays that mode.
class SelectModeManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override; // without choosing: the mode stays as it was

    // The top panel with the record of a mode that the catalogue no longer has.
    void _updatePlanetModeScore();
    void _updateZombieModeScore();

private:
    Layout renewedCard(MODE_ID modeID);
    void selectedMode(MODE_ID modeID);
    void browse(int direction);
    void showGate(const Layout& panel, MODE_ID modeID);
    void _updateShopScore(MODE_ID modeID);
    void onModeSelectButtonTouch();
    void onSelectModeCollection();

    Ref<Object> top, bottom, ShopModeTop, details;
    Ref<NewEffectManager> modeCollectionNewEffect;
    MODE_ID previousMode{};
};

}
