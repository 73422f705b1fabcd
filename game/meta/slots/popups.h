#pragma once
#include "game/kit/Popup.h"
#include "game/meta/slots/prizes.h"

namespace slots {

// A machine, what it may pay, and below them the room for the video that spins it.
class SlotPopup : public Popup
{
public:
    void showSpin(const Prize& prize); // granted already; nothing cuts it short

protected:
    Layout layoutMachine(SlotCabinet cabinet, std::string_view title);
    virtual void completeSpin(const Prize& prize) = 0;

private:
    Ref<SlotMachine> machine;
    Ref<Object> dusk;
};

// The slot of the result screen. It closes after its spin; its opener hears of nothing but that.
class RewardSlotPopupManager : public SlotPopup
{
public:
    void initRewardSlotPopup(Callback<> completeCloseSlotPopup);

private:
    void onSelectRewardButton();
    void completeSpin(const Prize& prize) override;

    Callback<> _completeCloseSlotPopup;
};

// The shops' slot for crystals or custom points; it stays open for the next spin.
class CrystalSlotPopupManager : public SlotPopup
{
public:
    void initCrystalSlotPopup(SLOT_ID slotID, Callback<> completeCloseSlotPopup);

private:
    void onSelectSlot();
    void completeSpin(const Prize& prize) override;
    void refresh();

    SlotCabinet cabinet{};
    Ref<Object> lower, counts;
};

}
