#pragma once
#include "game/kit/stair_items.h"
#include "game/results/banked/BankedResult.h"

// The awakening run: what lies on its stairs, and its result.
namespace pets {

extern const StairItemRow awakeningItems[1];

class PetAwakenResultUIManager : public BankedResult
{
public:
    void initPetAwakenResultUI();

private:
    BorrowedRun again;
};

}
