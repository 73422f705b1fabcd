#include "game/kit/feature.h"

void runHooks(Moment moment)
{
    for (const HookRow* hook : orderedRows(&Feature::hooks))
        if (hook->moment == moment) hook->run();
}

void showStartUpPopups(int fromOrder)
{
    for (const StartUpPopupRow* row : orderedRows(&Feature::startUpPopups)) {
        if (row->order < fromOrder || (row->isDue && !row->isDue())) continue;
        openTemplate(row->path, {.closed = {&uiRoot(), [row] { showStartUpPopups(row->order + 1); }}});
        return;
    }
}
