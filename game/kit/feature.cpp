#include "game/kit/feature.h"

namespace {
void showStartUpPopupsFrom(std::size_t first)
{
    const auto rows = orderedRows(&Feature::startUpPopups);
    for (std::size_t index = first; index < rows.size(); ++index) {
        if (rows[index]->isDue && !rows[index]->isDue()) continue;
        openTemplate(rows[index]->path,
                     {.closed = {&uiRoot(), [index] { showStartUpPopupsFrom(index + 1); }}});
        return;
    }
}
}

std::vector<const MenuRow*> menuRows(Menu menu)
{
    auto rows = orderedRows(&Feature::menus);
    std::erase_if(rows, [menu](const MenuRow* row) { return row->menu != menu; });
    return rows;
}

void runHooks(Moment moment)
{
    for (const HookRow* hook : orderedRows(&Feature::hooks))
        if (hook->moment == moment) hook->run();
}

void showStartUpPopups() { showStartUpPopupsFrom(0); }
