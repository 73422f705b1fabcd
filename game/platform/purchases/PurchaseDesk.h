#pragma once
#include "game/core/ids/rewards.h"
#include "game/core/singleton.h"

#include <optional>
#include <string>

// Waits for the store and takes its answers. Only two things are ever granted: what was asked for just now,
// and an order of the ledger that hasn't been delivered.
class PurchaseDesk : public Singleton<PurchaseDesk>
{
public:
    void frame() override;

    void awaitStore(std::optional<INAPP_ID> product); // none: whatever the player owns is to be restored
    bool isWaiting() const { return static_cast<bool>(cover); }

    // What the phone tells, by way of Setup.
    void completePurchaseItem(const std::string& json);
    void resumePurchaseItem(const std::string& itemIndex);
    void failedPurchaseItem();
    void showRestoreMessagePopup(const std::string& inappIndex);
    void completeBuyCoin(const std::string& itemIndex);

private:
    void deliverOnce(INAPP_ID itemID, const std::string& orderID, bool isResumed);
    void _provideItem(INAPP_ID itemID, bool isRestored);
    void endWait();

    std::optional<INAPP_ID> asked;
    Ref<Object> cover;
    float waited = 0;
};
