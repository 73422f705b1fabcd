#pragma once
#include "engine/layout.h"
#include "game/kit/Popup.h"

namespace fight {

constexpr std::string_view trainingPath = "EventFight/EventFightTraningPopupPrefab";

// Four offers for fists. One can be selected, but none is exchanged: the button stays off.
class EventFightTraningPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void onSelectCell(std::size_t index);

    std::vector<Ref<Sprite>> _cellList;
};

}
