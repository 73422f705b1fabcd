#pragma once
#include "game/kit/Popup.h"

#include <string>

namespace cash_shop {

// The player's own code and the friends who have used it. The game server keeps the count and gives whatever
// it is worth.
class InviteManager : public Popup
{
public:
    void openInvite();

private:
    void HandleOnHttpRequestInviteCount(const std::string& resData);
    void showInvitePanel(int inviteCount);

    Ref<Object> paper, waiting;
};

// Asks for a friend's code and sends it to the game server.
void openInsertCode();

}
