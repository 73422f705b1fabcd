#pragma once
#include "engine/clip_player.h"
#include "game/events/chuseok2021/event.h"
#include "game/kit/Popup.h"

namespace chuseok2021 {

constexpr std::string_view scrollPickPath = "Event/EventChuseok2021/EventChuseok2021SelectScrollPrefab";

// Three closed scrolls: one is opened, and after a video one more. The pick is paid in the write that grants
// the first scroll, so that a game that ends before it has lost nothing. Only OK leaves it.
class EventChuseok2021SelectScrollManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override {}

private:
    void _onSelectCell(int index);
    Routine runScrollAnimation(int index);
    void _showBottomUI();
    void _completeVideo();

    std::array<Reward, 3> contents;
    std::array<Ref<Object>, 3> _scrollList, faces;
    Ref<Object> window, title, bottomUI;
    bool _isUseBonus = false, _isSelectScroll = false;
};

}
