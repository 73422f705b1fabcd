#pragma once
#include "game/events/summer2021/event.h"
#include "game/kit/Popup.h"

class ClipPlayer;

// What is seen of an exploration, whose finds are stored already.
namespace summer2021 {

constexpr std::string_view explorePath = "Event/EventSummer2021/EventSummer2021ExplorePopupPrefab";
constexpr std::string_view findsPath = "Event/EventSummer2021/EventSummer2021RewardPopupPrefab";

std::string monsterOf(DungeonID id); // what its clips begin with

// The warrior fights the dungeon's monster; nothing cuts that short.
class EventSummer2021ExplorePopupManager : public Popup
{
public:
    void initEventSummer2021ExplorePopup(DungeonID id, Callback<> completeExplore);
    void onSelectClose() override {}

private:
    Routine fight(std::string foe);

    Callback<> _completeExplore;
    Ref<ClipPlayer> hero, monster, slash;
};

class EventSummer2021RewardPopupManager : public Popup
{
public:
    void initEventSummer2021RewardPopup(const Exploration& result, Callback<> completeClosePopup);
    void onSelectClose() override;

private:
    Ref<Object> okButton, descriptionText;
};

}
