#pragma once
#include "game/events/chuseok2020/event.h"
#include "game/kit/scroll_grid.h"

namespace chuseok2020 {

// The pig's tab: his goods, what he asks for the chosen one, and the button that buys it.
class EventChuseok2020PigManager : public Component
{
public:
    void layout(Layout& ui) override;

private:
    void buildCell(const Layout& cell, int index);
    void selectCell(std::optional<int> index);
    void onSelectExchange();

    std::vector<Good> goods;
    std::optional<int> selected;
    Ref<ScrollGrid> cells;
    Ref<Object> speech;
    Ref<Button> exchangeButton;
};

}
