#include "relay/net/login.h"

#include <algorithm>
#include <arpa/inet.h>
#include <sstream>
#include <stdexcept>

namespace relay {
namespace {

bool takePrefix(std::string& text, std::string_view prefix)
{
    const bool isThere = text.starts_with(prefix);
    if (isThere) text.erase(0, prefix.size());
    return isThere;
}

bool isLoopback(const std::string& host)
{
    in_addr number;
    if (inet_pton(AF_INET, host.c_str(), &number) == 1) return ntohl(number.s_addr) >> 24 == IN_LOOPBACKNET;
    return host == "localhost" || host == "[::1]";
}

// The host of "host", "host:4222" or "[::1]:4222"; empty when the text is anything else.
std::string hostOf(const std::string& server)
{
    const bool isBracketed = server.starts_with('[');
    const size_t end = isBracketed ? server.find(']') + 1 : std::min(server.find(':'), server.size());
    const std::string host = server.substr(0, end);
    const std::string port = server.substr(end);
    const auto fits = [&](unsigned char letter) {
        return std::isalnum(letter) ||
               std::string_view(isBracketed ? "[:.]" : ".-_").find(letter) != host.npos;
    };
    const bool isPort = port.size() >= 2 && port.size() <= 6 && port[0] == ':' &&
                        port.find_first_not_of("0123456789", 1) == port.npos;
    return std::ranges::all_of(host, fits) && (port.empty() || isPort) ? host : "";
}

}

Servers serversOf(const std::string& address)
{
    std::string list = address;
    std::ranges::replace(list, ',', ' ');
    std::istringstream words(list);

    Servers servers;
    for (std::string server; words >> server;) {
        const bool asksForTls = takePrefix(server, "tls://");
        const bool asksForPlain = !asksForTls && takePrefix(server, "nats://");
        const std::string host = hostOf(server);
        if (host.empty()) throw std::runtime_error("A relay's address is written as tls://HOST:PORT.");
        if (asksForPlain && !isLoopback(host))
            throw std::runtime_error("A relay on another machine is reached only with tls://.");
        servers.needTls |= asksForTls || !isLoopback(host);
        servers.urls.push_back("nats://" + server);
    }
    if (servers.urls.empty()) throw std::runtime_error("The relay's address names no server.");
    return servers;
}

}
