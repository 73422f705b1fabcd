#pragma once
#include "engine/life.h"

// What lies in front stays there, whatever opens later.
enum class PopupLayer { game, message, advert };

// Whatever the back key can close. The hub keeps the shown ones by their layers, and in each in the order in
// which they were shown.
class IPopupUI
{
public:
    virtual ~IPopupUI() = default;
    // Closes as the popup's own close button would.
    virtual void onSelectClose() = 0;
    virtual bool isBusy() const = 0; // then the back key waits
    virtual PopupLayer layer() const { return PopupLayer::game; }
    virtual Life life() const = 0;
};
