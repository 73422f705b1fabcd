#pragma once
#include "game/kit/NewEffectManager.h"
#include "game/kit/Popup.h"

namespace chuseok2022 {

// Who is being judged, and the ways to the story, the missions and the run.
class EventChuseok2022PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void InitEventChuseok2022Popup();
    void onSelectClose() override;

private:
    void _updateCharacter();
    void updateMissionNotice();
    void onStageButton();
    void onMissionButton();
    void onSelectPlayButton();

    Ref<Object> storyPanel, story;
    Ref<NewEffectManager> missionBadge;
};

}
