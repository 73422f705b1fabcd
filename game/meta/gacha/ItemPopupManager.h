#pragma once
#include "game/kit/Popup.h"

#include <string_view>

namespace gacha {

constexpr std::string_view itemPopupPath = "UI/itemPopupPrefab";

// The collection of items, and the lasting bonus that their number gives.
class ItemPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override;

private:
    template <class Id> void _activeItemTap();

    Ref<Object> pageHolder, page;
};

// One item, large and with its name.
class ItemViewPopupManager : public Popup
{
public:
    void initViewItemPopup(std::string_view picture, std::string_view name);
};

}
