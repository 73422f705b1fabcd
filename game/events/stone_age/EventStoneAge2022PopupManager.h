#pragma once
#include "game/kit/Popup.h"

namespace stone_age {

// The village, which fills as the campaign goes on. The stage map and the battle take its place in turn.
class EventStoneAge2022PopupManager : public Popup
{
public:
    void InitEventStoneAge2022Popup();
    void onSelectClose() override;

    void onStageButton();
    void onResultButton();
    void updatePoup(); // back to the village

private:
    Layout showPanel(std::string_view name);
    void _updateAnimation(const Layout& scene);
    void onSelectPlayButton();

    Ref<Object> panel;
};

}
