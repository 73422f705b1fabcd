#pragma once
#include "game/platform/NativeActivity.h"

// The phone, as this machine plays it: within the process and without accounts. What needs a shop, another
// app or another person isn't there, and is noted in the log when the game asks for it.
class DesktopActivity : public NativeActivity
{
public:
    void call(std::string_view method, const std::vector<NativeArgument>& arguments) override;
    int installedVersion() const override;
    bool isNetworkReachable() const override { return true; } // what the game asks lies in this process
    void frame() override;

private:
    void startGame();
    void askForReview();
    void openStore(const std::string& packageName);
    void showMessage(const std::string& text);
    void tell(const std::string& callback, const std::string& text = {});
    void tellLater(const std::string& callback, const std::string& text = {}); // never inside the game's call
    int toldDay = 0;                                                           // of the last daily pass
};
