#pragma once
#include "game/core/ids/custom_parts.h"
#include "game/core/singleton.h"

// Fills the profile at the start of the game.
class InitData_android : public Singleton<InitData_android>
{
public:
    void initData();
    void initSaveData();        // the first values of a new player
    void updateAllSaveData();   // stores what every start stores again
    void updateBonusItemList(); // takes the letters from the save again
    void countDay();
    void setNewPlayerMarks();
    CUSTOM_ACCESSORY2_ID _getCustomAccessory2ID(CUSTOM_ACCESSORY_ID accessoryID) const;

private:
    bool loadProfile();
    void startNewPlayer();
    void setFirstRunMarks();
    void moveAccessories();
};
