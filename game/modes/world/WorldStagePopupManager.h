#pragma once
#include "game/kit/NewEffectManager.h"
#include "game/modes/world/widgets.h"

namespace world {

// A country's path of forty stages, at one level after the other.
class WorldStagePopupManager : public Popup
{
public:
    // `closePopup` is answered when a stage starts.
    void initWorldStagePopup(WORLD_COUNTRY_ID countryID, Callback<> closePopup,
                             std::optional<WORLD_LEVEL_ID> levelID);

private:
    void layoutLand();
    void layoutControls();
    void _updateStageLevel(WORLD_LEVEL_ID level);
    void updateLevelButtons();
    void _updateStageCloud();
    void uncoverStages();
    void _updateStageLandmark();
    void selectNextStage();
    void _onSelectStage(int stage);
    void _checkTrophy();
    bool mayPlay() const;
    void onSelectPlayButton();

    Tour tour;
    std::optional<WORLD_LEVEL_ID> levelWithBadge; // chosen once, when the map opens
    int selectedStage = 0;                        // the one with the ring; 0: none
    Callback<> _closePopup;
    Ref<MapView> map;
    std::vector<Ref<WorldStageIconManager>> _stageIconList;
    std::vector<Ref<WorldStageCloudManager>> _cloudList;
    Ref<Object> header, levelButtons, rewardUI, landmarkLayer, landmarks, clouds, complete;
};

}
