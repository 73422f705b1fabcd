#pragma once
#include "game/kit/Popup.h"
#include "game/modes/sets/themes.h"

namespace sets {

// The list of the sets.
class SetCollectionSelectPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void _selectCell(const SetTheme& theme);
};

// The lobby of one set: its totals, who of it is owned, its shop and the day's plays.
class SetCollectionPopupManager : public Popup
{
public:
    void showPopup(SET_COLLECTION_ID id);
    void onSelectClose() override;

private:
    void refresh();
    void onSelectShop();

    const SetTheme* theme = nullptr;
    Ref<Object> window, changing, shop;
};

// The three totals side by side; they follow the profile by themselves.
void itemTotals(const Layout& ui, const SetTheme& theme, float y);

}
