#pragma once
#include "game/kit/Popup.h"
#include "game/modes/adventure/missions/missions.h"

class ScrollGrid;

namespace adventure {

// Both show the map of the hub's adventureInfo.

class AdventureMissionPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void initCell(const Layout& cell, const CollectionMission& mission);
    void onSelectReward(const CollectionMission& mission, Vec2 place);

    Ref<ScrollGrid> cells;
};

class AdventureDailyMissionPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void onCheckClear();
    void onSelectRewardButtton();

    Ref<Object> window, state;
};

}
