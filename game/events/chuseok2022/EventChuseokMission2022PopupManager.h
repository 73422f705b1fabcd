#pragma once
#include "engine/clip_player.h"
#include "game/events/chuseok2022/missions.h"
#include "game/kit/Popup.h"

namespace chuseok2022 {

constexpr std::string_view missionPath = "Event/EventChuseok2022/EventChuseokMission2022PopupPrefab";

// The capsule with what it may hold, and the missions that pay for it. It is busy while the capsule opens.
class EventChuseokMission2022PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void refresh();
    void missionCell(const Layout& cell, const Chuseok2022MissionInfo& mission);
    void onSelectRewardButton();
    void _completeRewardAnimation();

    Ref<ClipPlayer> capsule;
    Ref<Object> window, contents;
};

}
