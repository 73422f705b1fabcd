/*
 * Keeps living relays in order of construction, so current() falls back to the next youngest when
 * one dies.
 */
#include "relay/client/Line.h"

namespace relay {
namespace {

std::vector<Relay*> livingRelays;

}

Relay::Relay() { livingRelays.push_back(this); }

Relay::~Relay() { std::erase(livingRelays, this); }

Relay* Relay::current() { return livingRelays.empty() ? nullptr : livingRelays.back(); }

}
