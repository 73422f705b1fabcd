#pragma once
#include "game/results/banked/BankedResult.h"

// The warrior's own run: swords on the stairs, their sign beside the count, and the result.
namespace summer2021 {

void showSwordRun();

class EventSummer2021ResultUIManager : public BankedResult
{
public:
    void initEventSummer2021ResultUI();
};

}
