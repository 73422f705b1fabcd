#pragma once
#include "engine/object.h"

#include <string>

// The gate of the start scene: only the newest version gets into the game, since everybody plays by the same
// rules online.
class AppVersionManager : public Component
{
public:
    void started() override;
    void ReceiveDate(); // asks the game server; again after a message about a failure

    Callback<> passed, outdated; // the server knows this version, or a newer one

private:
    void HandleOnHttpRequestGameInfo(const std::string& resData);
    void HandleOnHttpRequestFailedGameInfo();
    void CompleteReceiveData(const std::string& severBundleVersion);
};
