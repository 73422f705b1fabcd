#pragma once
#include "game/core/ids/rewards.h"
#include "game/platform/NativeActivity.h"

// The phone, as this machine plays it: within the process, without money and with nothing to set up. What
// needs another app is told to the player instead.
class DesktopActivity : public NativeActivity
{
public:
    void call(std::string_view method, const std::vector<NativeArgument>& arguments) override;
    int installedVersion() const override;
    bool isNetworkReachable() const override { return true; } // what the game asks lies in this process
    bool isInFront() const override { return static_cast<bool>(storeSheet); }
    void frame() override;

private:
    void startGame();
    void startDay();
    bool playAdvert(std::string_view method);
    void tell(const std::string& callback, const std::string& text = {});
    void tellLater(const std::string& callback, const std::string& text = {}); // never inside the game's call

    // --- desktop/store.cpp
    void buy(INAPP_ID product);
    void deliver(INAPP_ID product, const std::string& callback); // enters a paid order and tells the game
    void restore(INAPP_ID product);
    void restoreAll();
    void resumeOrders();

    // --- desktop/pages.cpp
    bool leaveGame(std::string_view method, const std::string& first, const std::string& second);
    void openStore(const std::string& packageName);
    void openWebPage(const std::string& address);
    void openConfigured(std::string_view settingName, const std::string& path = {});
    void shareText(const std::string& message, const std::string& file = {});
    void showMessage(const std::string& text);

    int toldDay = 0; // of the last daily pass
    Ref<Object> storeSheet, messageBox;
    std::string shownMessage;
};
