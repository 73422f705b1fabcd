#pragma once
#include "game/kit/Popup.h"

namespace summer2021 {

// The warrior's camp: the ways to the shop, to the dungeons and onto the stairs.
class EventSummer2021PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventSummer2021Popup();
    void onSelectClose() override;

private:
    void openOver(std::string_view path);
    void onSelectPlayButton();
    void _completeClosePopup();

    Ref<Object> scene, character, dungeonButtonOn, subPopup;
};

}
