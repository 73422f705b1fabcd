#pragma once
#include "game/events/summer2021/event.h"
#include "game/kit/Popup.h"

namespace summer2021 {

constexpr std::string_view dungeonPath = "Event/EventSummer2021/EventSummer2021DungeonPopupPrefab";

// The dungeons, and below them the lock or the finds of the chosen one.
class EventSummer2021DungeonPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void _onSelectCell(DungeonID id);

private:
    void addCell(const Layout& ui, DungeonID id);
    void showLock(const Layout& ui);
    void showFinds(const Layout& ui);
    void onSelectUnlockButton();
    void onSelectPlayButton();
    void _completeExplore(const Exploration& result);

    DungeonID _dungeonID{};
    bool isExploring = false;
    Ref<Object> content, page;
};

// Tells that an opened dungeon has brought new goods to the shop.
class EventSummer2021NewItemPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
