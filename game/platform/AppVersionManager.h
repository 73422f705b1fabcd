#pragma once
#include "engine/clock.h"
#include "engine/object.h"

#include <string>

// The gate of the start scene: only the newest version gets into the game, since everybody plays by the same
// rules online.
class AppVersionManager : public Component
{
public:
    void started() override;
    void ReceiveDate();                        // asks the game server; again after a message about a failure
    void ErrorReceiveData();                   // the server hasn't answered in time
    static int GetNowDay(const Date& nowDate); // counts as the hub's day number does

    Callback<> passed, outdated; // the server knows this version, or a newer one

private:
    void HandleOnHttpRequestGameInfo(const std::string& resData);
    void CompleteReceiveData(const std::string& severBundleVersion);
};

// What the player is told when the game server's answer is of no use, and when it doesn't come.
void askToCheckNetwork();
void askToConnectAgain();
