#pragma once
#include "game/core/ids/rewards.h"
#include "game/kit/Popup.h"
#include "game/localisation/words.h"

// What a phone would lay over the game.

// Asks whether a product is to be bought, for no money. It answers once.
class TestStoreSheet : public Popup
{
public:
    void offer(INAPP_ID product, Callback<bool> decided);
    void onSelectClose() override { decide(false); }

private:
    void decide(bool isPaid);
    Callback<bool> whenDecided;
};

// Offers that are done with a touch, each once. Their points stay with the player's account.
class TestOfferwall : public Popup
{
public:
    static int points(); // ever earned
    void layout(Layout& ui) override;

private:
    void showOffers();
    Ref<Object> window, offers;
};

// A message box for more than a few lines.
class LongMessage : public RunPopup
{
public:
    void say(const std::string& message, const char* title = nullptr); // unset: "Notice"
    PopupLayer layer() const override { return PopupLayer::message; }
};

// The texts that a player accepts before the first run, for a machine without the maker's site.
struct HousePage
{
    std::string_view path; // on that site
    Words title, words;
};
const HousePage* housePage(std::string_view path); // or nothing
void showHousePage(const HousePage& page);
