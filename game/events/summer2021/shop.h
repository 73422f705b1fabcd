#pragma once
#include "game/events/summer2021/event.h"
#include "game/kit/Popup.h"

namespace summer2021 {

constexpr std::string_view shopPath = "Event/EventSummer2021/EventSummer2021ShopPopupPrefab";
constexpr std::string_view makePath = "Event/EventSummer2021/EventSummer2021MakePopupPrefab";

// Materials are made into equipment and rewards; choosing a part that is owned puts it on.
class EventSummer2021ShopPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void _selectCell(int index);

private:
    void _activeTap(ShopTab tapID);
    void show();
    void addCell(const Layout& cell, const ShopItem& item, int index);
    void showItem(const Layout& ui, const ShopItem& item);
    void _showMaterialPanel(const Layout& ui, const ShopItem& item);
    void onSelectMakeButton();
    void _completeCloseRewardPopup();

    ShopTab _selectedTapID{};
    const ShopItem* selected = nullptr;
    bool isMaking = false;
    Ref<Object> content, page, summerCharacter;
};

// The hammer falls on the anvil; nothing cuts that short.
class EventSummer2021MakePopupManager : public Popup
{
public:
    void initEventSummer2021MakePopup(Callback<> completeAnimationPopup);
    void onSelectClose() override {}
};

}
