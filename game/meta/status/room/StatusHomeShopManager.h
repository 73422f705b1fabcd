#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/rewards.h"

namespace status {

// The room, as its shop sees it.
class IStatusHomeManager
{
public:
    // A piece that isn't the player's is grey; one that is on belongs to a complete set.
    virtual void setFurniture(FURNITURE_ID furnitureID, const std::string& key, bool isUnlock, bool isOn) = 0;
    virtual void setActiveFigures(bool isActive) = 0; // the character and its pets

protected:
    ~IStatusHomeManager() = default;
};

// Lies over the room, which shows each piece in its place while it is looked at.
class StatusHomeShopManager : public Component
{
public:
    void initHomeShop(IStatusHomeManager& statusHomeManager, Callback<> onCompleteCloseShop);
    void onSelectClose();
    void frame() override;

private:
    void layoutPurses(const Layout& ui);
    void _activeFurniture(FURNITURE_ID group);
    void _setFurniture(const std::string& key);
    void browse(int direction);
    void onSelectButton();
    void askToBuy();
    void closeQuestion();
    void onBuyButton();
    void showMoneyShop(MONEY_TYPE money);

    IStatusHomeManager* room = nullptr; // outlives its shop, which is a part of it
    Callback<> _onCompleteCloseShop;
    FURNITURE_ID _selectFurniture = FURNITURE_ID::WALL;
    std::string _selectKey;
    Ref<Object> arrow, counter, offerPanel, buyPanel;
    Ref<Label> nameLabel;
};

}
