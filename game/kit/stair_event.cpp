#include "game/kit/stair_event.h"

#include "engine/preferences.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"

namespace {
constexpr std::string_view openedEntry = "opened_event"; // the machine's own; the save has no place for it
}

const StairEvent* openedEvent()
{
    const std::string& name = World::current().preferences().text(openedEntry);
    for (const Feature* feature : features())
        if (feature->stairEvent && feature->name == name) return feature->stairEvent;
    return nullptr;
}

void noteOpened(const TemplateRow& screen)
{
    for (const Feature* feature : features())
        if (feature->stairEvent)
            for (const TemplateRow& row : feature->templates)
                if (&row == &screen)
                    World::current().preferences().set(openedEntry, std::string(feature->name));
}

std::span<const StairItemRow> eventStairItems()
{
    const StairEvent* event = openedEvent();
    return event && !(event->isWon && event->isWon()) ? event->items : std::span<const StairItemRow>();
}

void takeEventItem(StageMgr&, int)
{
    openedEvent()->item.add(1);
    ++hub().EventItemCount;
}
