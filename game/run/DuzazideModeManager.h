#pragma once
#include "engine/object.h"
#include "game/core/GameData.h"

class Sprite;

// Offers elevators before a run to whoever has climbed high enough. The panel goes with the first step.
class DuzazideModeManager : public Component
{
public:
    void created() override;
    void updateDuzazideMode(); // each time a run is readied

    // --- item_toggles.cpp. They record a choice that no run asks for, so the panel has no buttons for them.
    void onAddGaugeButtonTouch() { toggleItem(GAME_ITEM::ADD_GAUGE); }
    void onDoublePetExpButtonTouch() { toggleItem(GAME_ITEM::PET_EXP); }
    void onElevatorButtonTouch() { toggleItem(GAME_ITEM::ELEVATOR); }
    void onElevatorHighButtonTouch() { toggleItem(GAME_ITEM::ELEVATOR_HIGH); }
    void onShowGemShopPopupTouch() { hub().showGemShop(); }

private:
    enum class Video { Asked, Missing, Loaded };
    void showOffers(Video video);

    void toggleItem(GAME_ITEM item);
    void switchItem(GAME_ITEM item, bool isOn);
    void showSecondBar(bool isShown);

    Ref<Object> offers;
    Ref<Sprite> GuageBar2;
};
