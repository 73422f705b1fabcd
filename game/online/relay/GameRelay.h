#pragma once
#include "relay/client/NetworkRelay.h"

namespace online {
// The relay that the settings name, else the private one of this machine. A program that is to race others
// has one from its start, made after its `Game`: the private relay counts them to tell a lone player.
class GameRelay : public relay::NetworkRelay
{
public:
    GameRelay();
};
}
