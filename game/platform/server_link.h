#pragma once
#include "game/platform/rijndael.h"

#include <memory>
#include <optional>
#include <string>
#include <string_view>

// A request on its way to the game server. Letting go of it ends it.
class Transfer
{
public:
    virtual ~Transfer() = default;
    virtual bool hasEnded() const = 0;
    virtual std::optional<std::string> body() const = 0; // nothing when the transfer failed
};

// What carries forms to the game server: a call within this process, or the network.
class ServerLink
{
public:
    virtual ~ServerLink() = default;
    virtual std::unique_ptr<Transfer> post(std::string_view path, const std::string& form) = 0;
};

ServerCipher serverCipher(); // key and vector are settings; the server has the same ones

// The server at the address that is set, else the stand-in within this process.
std::unique_ptr<ServerLink> makeServerLink();

// Messages can change a whole profile, and the cipher alone doesn't prove who wrote them. So only this
// machine is spoken to without TLS.
bool isSafeServer(const std::string& address);
std::unique_ptr<ServerLink> makeHttpLink(std::string address);

// Posts a form to a partner's page, or without one fetches it. It fails where the address isn't safe.
std::unique_ptr<Transfer> askPartner(const std::string& address, std::string_view path,
                                     const std::optional<std::string>& form);
std::unique_ptr<Transfer> failedTransfer();
