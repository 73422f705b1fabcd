#pragma once
#include "engine/life.h"

// Whatever the back key can close. The hub keeps the shown ones in the order in which they were shown.
class IPopupUI
{
public:
    virtual ~IPopupUI() = default;
    // Closes as the popup's own close button would.
    virtual void onSelectClose() = 0;
    virtual bool isBusy() const = 0; // then the back key waits
    virtual Life life() const = 0;
};
