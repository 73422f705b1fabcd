#pragma once
#include "game/events/board_game/EventBoardGame2023Manager.h"
#include "game/kit/Popup.h"

namespace board_game {

constexpr std::string_view missionPopupPath = "Event/EventBoardGame2023/EventBoardGame2023MissionPopupPrefab";

class EventBoardGame2023MissionCell : public Component
{
public:
    void initCell(Mission mission);

private:
    void setMissionData();
    void onSelectReward();

    Mission mission_type{};
    Ref<Object> content;
};

class EventBoardGame2023MissionPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
