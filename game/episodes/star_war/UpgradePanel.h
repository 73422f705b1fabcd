/*
 * A popup that keeps one hero id as its state and passes a hero out through a callback.
 */
#pragma once
#include "engine/layout.h"
#include "game/episodes/star_war/campaign.h"
#include "game/kit/Popup.h"

namespace star_war {

// Where star stones buy upgrades, for one hero at a time.
class UpgradePanel : public Popup
{
public:
    void layout(Layout& ui) override;
    void activeUpgradeTap(UPGRADE_CHARACTER charID);

    Callback<UPGRADE_CHARACTER> reachedTop;

private:
    void layoutTabs(const Layout& ui, const Squad& squad);
    // Takes its own copy of the squad, so changes to it stay local.
    void layoutValues(const Layout& ui, Squad squad);
    void onSelectUpgradeCharacter();
    void onCompleteUpgrade();

    UPGRADE_CHARACTER UcharID{};
    Ref<Object> window, page, figure;
};

}
