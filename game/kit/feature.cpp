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

void runHooks(Moment moment)
{
    for (const HookRow* hook : orderedRows(&Feature::hooks))
        if (hook->moment == moment) hook->run();
}

void showStartUpPopups() { showStartUpPopupsFrom(0); }
