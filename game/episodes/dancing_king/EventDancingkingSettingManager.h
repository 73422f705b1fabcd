#pragma once
#include "engine/layout.h"
#include "game/episodes/dancing_king/rounds.h"
#include "game/kit/Popup.h"

namespace dancing_king {

constexpr std::string_view settingPath = "EventDancingking/EventDancingkingSettingUIPrefab";

// How far each judge has been won, and the choice of stage, light and effect.
class EventDancingkingSettingManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void showIcons();
    void showIcon(const Layout& cell, Setting setting);

    Ref<Object> page, icons;
};

}
