#include "game/kit/stair_event.h"

#include "engine/preferences.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace {
constexpr std::string_view openedEntry = "opened_event"; // the machine's own; the save has no place for it

const Feature* openedEvent()
{
    const std::string& name = World::current().preferences().text(openedEntry);
    const auto isOpened = [&](const Feature* feature) {
        return feature->stairEvent && feature->name == name;
    };
    const auto found = std::ranges::find_if(features(), isOpened);
    return found == features().end() ? nullptr : *found;
}

bool isWon(const StairEvent& event) { return event.isWon && event.isWon(); }

bool owns(const Feature& feature, const TemplateRow& screen)
{
    return std::ranges::any_of(feature.templates, [&](const TemplateRow& row) { return &row == &screen; });
}

class StairNote : public Component
{
public:
    void layout(Layout& ui) override
    {
        ui.sprite(Kit::toast, {}, {640, 66});
        ui.label(text("이 아이템은 무한 모드(오르기)의 계단에 있어요.\n"
                      "다른 이벤트를 열면 그 이벤트의 아이템이 나와요.",
                      "Find these items in Duzazide Mode (PLAY).\n"
                      "Open another event to find its items instead."),
                 {}, within(Type::onPicture, {600, 56}));
    }

    void frame() override
    {
        if (eventStairItems().empty()) object().setActive(false);
    }
};
}

void addEventItems(int count)
{
    eventCurrency().add(count);
    hub().EventItemCount += count;
}

void noteOpened(const TemplateRow& screen)
{
    const auto isItsEvent = [&](const Feature* feature) {
        return feature->stairEvent && owns(*feature, screen);
    };
    const auto found = std::ranges::find_if(features(), isItsEvent);
    if (found == features().end() || *found == openedEvent() || hub().GamePlay) return;
    if (isWon(*(*found)->stairEvent)) return; // a look back takes nothing off the stairs
    World::current().preferences().set(openedEntry, std::string((*found)->name));
    flushSave();
    hub().rebuildLobbyStairs();
}

void nameStairs(const TemplateRow& screen, Object& popup)
{
    const auto leadsThere = [&](const MenuRow& row) { return row.path == screen.path; };
    if (!eventStairItems().empty() && std::ranges::any_of(openedEvent()->menus, leadsThere))
        popup.addChild("stairNote", {0, -603}).add<StairNote>();
}

std::span<const StairItemRow> eventStairItems()
{
    const Feature* opened = openedEvent();
    if (!opened) return {};
    const StairEvent& event = *opened->stairEvent;
    return isWon(event) ? std::span<const StairItemRow>() : event.items;
}

const Currency& eventCurrency()
{
    if (const Feature* opened = openedEvent()) return opened->stairEvent->item;
    return (*std::ranges::find_if(features(), &Feature::stairEvent))->stairEvent->item;
}
