// A connection to the NATS servers that never makes its owner wait: a worker connects, publishes and closes.
#pragma once

#include "relay/core/message.h"
#include "relay/net/login.h"

#include <memory>

namespace relay {

class Bus
{
public:
    struct Subscription
    {
        std::string subject;
        std::string group; // of all who name the same one, only one gets a message
    };

    struct Delivery
    {
        std::string subject;
        Bytes bytes;
    };

    // Runs on the worker, until it gives a login with which a server is reached. It may throw why there is
    // none.
    using Locate = std::function<std::optional<Login>()>;

    Bus(Locate locate, std::vector<Subscription> subscriptions);
    Bus(const Bus&) = delete;
    // What was published is still sent. The process waits for that only when it ends, for half a second.
    ~Bus();

    // May be lost.
    void publish(std::string subject, Bytes bytes);
    // What has arrived; waits so long for the first.
    std::vector<Delivery> take(double seconds = 0);

    // A server has confirmed the subscriptions. Later outages are bridged without notice.
    bool isReady() const;
    // Why it has given up for good; empty while it hasn't.
    std::string failure() const;

    struct Shared;

private:
    std::shared_ptr<Shared> shared;
};

}
