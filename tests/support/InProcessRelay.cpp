#include "tests/support/InProcessRelay.h"

// A client's end of a wire; it may outlive the relay.
class InProcessRelay::End : public relay::Line
{
public:
    explicit End(const std::shared_ptr<Wire>& wire) : held(wire) {}
    ~End() override { post({}); }

    void poll() override
    {
        const auto wire = held.lock();
        if (!wire) return;
        InProcessRelay& owner = *wire->owner;
        owner.deliver();
        if (!wire->cutAt && owner.now() >= wire->answered)
            online = owner.playersOnline.value_or(owner.rooms.guestCount());
    }

    void send(relay::Message message) override { post(std::move(message)); }

    std::optional<relay::Message> receive() override
    {
        const auto wire = held.lock();
        if (!wire || wire->cutAt || wire->down.empty() || wire->down.front().due > wire->owner->now())
            return {};
        std::optional<relay::Message> message = std::move(wire->down.front().message);
        wire->down.pop_front();
        return message;
    }

    std::optional<int> playersOnline() const override { return online; }

    std::optional<relay::Cause> loss() const override
    {
        const auto wire = held.lock();
        const std::optional<relay::Cause> cause = wire ? wire->loss : relay::Cause::reset;
        return cause && !online ? relay::Cause::unreachable : cause;
    }

private:
    void post(std::optional<relay::Message> message)
    {
        const auto wire = held.lock();
        if (!wire || wire->cutAt) return;
        // A goodbye comes from a destructor, when the clock's game may be gone: it takes the time of the last
        // poll.
        const double sent = message ? wire->owner->now() : wire->owner->deliveredAt;
        wire->up.push_back({sent + wire->owner->delayOn(wire->index), std::move(message)});
    }

    std::weak_ptr<Wire> held;
    std::optional<int> online;
};

InProcessRelay::InProcessRelay(std::function<double()> clock)
    : clock(std::move(clock)), rooms([this](relay::Rooms::Guest guest, const relay::Message& message) {
          wires[guest]->down.push_back({now() + delayOn(wires[guest]->index), message});
      })
{}

std::unique_ptr<relay::Line> InProcessRelay::newLine()
{
    const int index = lineCount();
    wires.push_back(
        std::make_shared<Wire>(Wire{.owner = this, .index = index, .answered = now() + 2 * delayOn(index)}));
    if (isKilled) cut(index);
    return std::make_unique<End>(wires.back());
}

void InProcessRelay::cut(int line)
{
    Wire& wire = *wires.at(line);
    wire.cutAt = wire.cutAt.value_or(now());
    wire.up.clear();
}

void InProcessRelay::kill()
{
    isKilled = true;
    for (int line = 0; line < lineCount(); ++line) cut(line);
}

void InProcessRelay::deliver()
{
    deliveredAt = now();
    for (const std::shared_ptr<Wire>& wire : wires) {
        if (wire->cutAt && deliveredAt >= *wire->cutAt + relay::longestSilence)
            wire->loss = relay::Cause::timeout;
        for (; !wire->loss && !wire->up.empty() && wire->up.front().due <= deliveredAt;
             wire->up.pop_front()) {
            const std::optional<relay::Message>& message = wire->up.front().message;
            if (!message || !rooms.hear(wire->index, *message)) wire->loss = relay::Cause::reset;
        }
        if (wire->loss) rooms.drop(wire->index);
    }
}
