#include "relay/service/Service.h"

#include <sstream>

namespace relay {
namespace {

constexpr double tickEvery = 0.05;
constexpr double countEvery = 1;
constexpr double countLasts = 3; // the players of a shard that has died are gone

}

Service::Service(const Login& login, int number)
    : number(number), prefix("vr.shard." + std::to_string(number) + '.'),
      bus([login] { return login; }, {{prefix + '*'}, {countSubject}, {helloSubject, "relays"}}),
      shard([this](const std::string& subject, Bytes bytes) { bus.publish(subject, std::move(bytes)); })
{}

void Service::serve()
{
    const std::vector<Bus::Delivery> deliveries = bus.take(tickEvery);
    const double now = secondsNow();
    for (const auto& [subject, bytes] : deliveries) {
        if (subject.starts_with(prefix))
            shard.hear(std::string_view(subject).substr(prefix.size()), bytes, now);
        else if (subject == helloSubject)
            greet(bytes, now);
        else
            hearCount(bytes, now);
    }

    if (now - tickedAt < tickEvery) return;
    tickedAt = now;
    shard.tick(now);
    if (const std::string failure = bus.failure(); !failure.empty()) throw std::runtime_error(failure);

    // A change is told at once: somebody may be about to take himself for alone.
    const int players = shard.playerCount();
    if ((players == counted && now - countedAt < countEvery) || !bus.isReady()) return;
    countedAt = now;
    counted = players;
    bus.publish(countSubject, bytesOf(std::to_string(number) + ' ' + std::to_string(players)));
}

void Service::greet(const Bytes& bytes, double now)
{
    const std::optional<Secret> secret = secretOf(bytes);
    if (!secret || !shard.mayAnswer(*secret, now)) return;
    const std::optional<int> told = countOverride ? countOverride() : std::nullopt;
    bus.publish(downSubject(*secret), encode({.type = Packet::Type::hello,
                                              .message = {.player = told.value_or(playersOnline(now))}}));
}

void Service::hearCount(const Bytes& bytes, double now)
{
    int other = 0;
    int players = 0;
    if (std::istringstream(textOf(bytes)) >> other >> players && other != number)
        otherCounts[other] = {players, now};
}

int Service::playersOnline(double now) const
{
    int players = shard.playerCount();
    for (const auto& [other, count] : otherCounts)
        if (now - count.heardAt < countLasts) players += count.players;
    return players;
}

}
