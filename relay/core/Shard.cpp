#include "relay/core/Shard.h"

namespace relay {
namespace {

// Ten times what the game lets in: one who makes up secrets can't fill the memory with them.
constexpr size_t mostPeers = 20'000;

// Twice what a game says, or the others would do nothing but listen. Whoever was quiet, or cut off, may say
// more at once.
constexpr double betweenEvents = 0.05;
constexpr int mostEventsAtOnce = 128;

// Answers outside the links: to each a little more often than a game asks, and to all together more often
// than a full relay's players would.
constexpr double betweenAnswersToOne = 0.2;
constexpr double betweenAnswers = 0.000'05;
constexpr int mostAnswersAtOnce = 2'000;

void spend(double& mayAt, double now, double between, int mostAtOnce)
{
    mayAt = std::max(mayAt, now - mostAtOnce * between) + between;
}

}

Shard::Shard(Publish publish)
    : publish(std::move(publish)),
      rooms([this](Rooms::Guest guest, const Message& message) { links.at(guest)->send(message, time); })
{}

void Shard::hear(std::string_view queue, std::span<const std::byte> bytes, double now)
{
    time = now;
    const std::optional<Secret> secret = secretOf(bytes);
    if (!secret) return;
    std::optional<Packet> packet = decode(bytes.subspan(secret->size()));
    if (!packet) return dropAllOf(*secret);

    const Key key{*secret, packet->search};
    const auto known = peers.find(key);
    Peer* peer = known != peers.end() ? &known->second : admit(key, queue, *packet);
    if (!peer || peer->isOver) {
        // One who has heard nothing yet may only have lost the search, and will repeat it.
        if (packet->type != Packet::Type::end && (peer || packet->acknowledged > 0) &&
            mayAnswer(*secret, now, packet->search))
            publish(downSubject(*secret), encode({.type = Packet::Type::end, .search = packet->search}));
        return;
    }
    if (packet->type == Packet::Type::end) return drop(*peer);

    // Who talks without end, or faster than the others hear, has to wait: his end repeats what wasn't taken.
    const bool isTalk = packet->type == Packet::Type::message && packet->message.kind == Kind::event;
    if (isTalk && (now < peer->mayTalkAt || !isHeardByAll(*peer))) packet->type = Packet::Type::heartbeat;

    const std::optional<Message> message = peer->link.hear(std::move(*packet), now);
    if (!message) return;
    if (isTalk) spend(peer->mayTalkAt, now, betweenEvents, mostEventsAtOnce);
    const bool isElsewhere = message->kind == Kind::find && textOf(message->bytes) != queue;
    if (isElsewhere || !rooms.hear(peer->guest, *message)) drop(*peer);
}

void Shard::tick(double now)
{
    time = now;
    for (auto& [key, peer] : peers) {
        if (peer.link.isSilent(now) || peer.link.isBroken()) drop(peer);
        if (!peer.isOver) peer.link.tick(now);
    }
    std::erase_if(peers, [&](const auto& entry) { return entry.second.link.isSilent(now); });
}

bool Shard::mayAnswer(const Secret& stranger, double now, uint32_t search)
{
    if (now - answeredSince >= betweenAnswersToOne) {
        answeredSince = now;
        answered.clear();
    }
    if (now < mayAnswerAt || !answered.insert({stranger, search}).second) return false;
    spend(mayAnswerAt, now, betweenAnswers, mostAnswersAtOnce);
    return true;
}

void Shard::dropAll()
{
    // First all are told, or the last would hear that the others have left and think the race won.
    for (const auto& [guest, link] : links) link->end();
    for (auto& [key, peer] : peers) drop(peer);
}

Shard::Peer* Shard::admit(const Key& key, std::string_view queue, const Packet& packet)
{
    const bool isSearch = packet.type == Packet::Type::message && packet.sequence == 1 &&
                          packet.acknowledged == 0 && packet.message.kind == Kind::find;
    if (!isSearch || !roomSizeOf(queue) || peers.size() >= mostPeers) return nullptr;

    const auto transmit = [this, subject = downSubject(key.first)](const Packet& down) {
        publish(subject, encode(down));
    };
    Peer& peer = peers.emplace(key, Peer{++lastGuest, Link(key.second, transmit, time)}).first->second;
    links[peer.guest] = &peer.link;
    return &peer;
}

bool Shard::isHeardByAll(const Peer& peer) const
{
    return rooms.holdsForOthers(peer.guest, [this](Rooms::Guest other, int32_t number) {
        return links.at(other)->keepsUpWith(number, time);
    });
}

void Shard::drop(Peer& peer)
{
    if (peer.isOver) return;
    peer.isOver = true;
    peer.link.end();
    rooms.drop(peer.guest);
    links.erase(peer.guest);
}

void Shard::dropAllOf(const Secret& secret)
{
    for (auto peer = peers.lower_bound({secret, 0}); peer != peers.end() && peer->first.first == secret;
         ++peer)
        drop(peer->second);
}

}
