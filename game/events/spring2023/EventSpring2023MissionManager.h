#pragma once
#include "game/events/spring2023/EventSpring2023Manager.h"
#include "game/kit/Popup.h"

namespace spring2023 {

constexpr std::string_view missionsPath = "Event/EventSpring2023/EventSpringMission2023PopupPrefab";

// The six missions of the day.
class EventSpring2023MissionManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
