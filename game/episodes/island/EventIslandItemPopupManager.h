#pragma once
#include "game/episodes/island/rules.h"
#include "game/kit/Popup.h"

namespace island {

constexpr std::string_view itemPopupPath = "EventIsland/EventIslandItemPopupPrefab";

// A pot, the fruits in stock (buttons by their names), and the recipe of the chosen one ("make"). It is busy
// while the pot boils.
class EventIslandItemPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void _onSelectItem(std::optional<EVENT_ISLAND_ITEM_ID> itemID);

private:
    void layoutCells(const Layout& ui);
    void layoutRecipe(const Layout& ui, const EventIslandItemRecipe& recipe);
    void onSelectMakeButton(const EventIslandItemRecipe& recipe);

    std::optional<EVENT_ISLAND_ITEM_ID> _itemID;
    Ref<Object> kitchen, lower, choice;
};

}
