#pragma once
#include "game/core/singleton.h"
#include "game/platform/server_link.h"

// Two partners are asked directly. Their addresses and what they know the game by are settings; without an
// address a request fails.

// Whether the partner's score contest is running.
class RequestWebManager : public Singleton<RequestWebManager>
{
public:
    std::shared_ptr<Transfer> requestServer();
    void checkIsOngoingPlanetArcade() { isOnPlanetContest = true; } // without asking
    bool isOnPlanetContest = false;

private:
    Routine awaitStatus(std::shared_ptr<Transfer> transfer);
};

// What the offerwall pays at most: the answer goes to the log.
class NstationWebRequest : public Component
{
public:
    void GetData() { run(&NstationWebRequest::StartGetData); }

private:
    Routine StartGetData();
};
