#pragma once
#include "game/core/singleton.h"

class LegacyStore;

// Takes a save of the older per-key form over, once, where there is no other. Every other start is that of
// InitData_android.
class InitData_ios : public Singleton<InitData_ios>
{
public:
    void initData();
    void updateBonusItemList(); // takes the letters from the older save again

private:
    void takeMarks(LegacyStore& older);
    void takeValues(LegacyStore& older);
    void takeCollections(LegacyStore& older);
    void takeDays(LegacyStore& older);
};
