#include "relay/core/packet.h"

#include <algorithm>
#include <openssl/rand.h>
#include <openssl/sha.h>
#include <stdexcept>

namespace relay {
namespace {

// Type, kind and code of one byte each; search, sequence, acknowledgement and player of four, lowest first.
constexpr size_t headerSize = 19;

void append(Bytes& bytes, uint32_t number)
{
    for (int shift = 0; shift < 32; shift += 8) bytes.push_back(static_cast<std::byte>(number >> shift));
}

uint32_t numberAt(std::span<const std::byte> bytes, size_t place)
{
    uint32_t number = 0;
    for (size_t i = 0; i < 4; ++i) number |= static_cast<uint32_t>(bytes[place + i]) << (8 * i);
    return number;
}

void append(Bytes& bytes, const Packet& packet)
{
    bytes.reserve(bytes.size() + headerSize + packet.message.bytes.size());
    bytes.push_back(static_cast<std::byte>(packet.type));
    bytes.push_back(static_cast<std::byte>(packet.message.kind));
    bytes.push_back(static_cast<std::byte>(packet.message.code));
    append(bytes, packet.search);
    append(bytes, packet.sequence);
    append(bytes, packet.acknowledged);
    append(bytes, static_cast<uint32_t>(packet.message.player));
    bytes.insert(bytes.end(), packet.message.bytes.begin(), packet.message.bytes.end());
}

}

Secret drawSecret()
{
    Secret secret;
    if (RAND_bytes(reinterpret_cast<unsigned char*>(secret.data()), secret.size()) != 1)
        throw std::runtime_error("This machine gives no random numbers.");
    return secret;
}

std::string upSubject(const std::string& queue) { return "vr.up." + queue; }

std::string downSubject(const Secret& secret)
{
    unsigned char hash[SHA256_DIGEST_LENGTH];
    SHA256(reinterpret_cast<const unsigned char*>(secret.data()), secret.size(), hash);
    std::string subject = "vr.down.";
    for (const unsigned char byte : std::span(hash).first(16))
        subject += {static_cast<char>('a' + byte / 16), static_cast<char>('a' + byte % 16)};
    return subject;
}

Bytes encode(const Packet& packet)
{
    Bytes bytes;
    append(bytes, packet);
    return bytes;
}

Bytes encode(const Secret& secret, const Packet& packet)
{
    Bytes bytes(secret.begin(), secret.end());
    append(bytes, packet);
    return bytes;
}

std::optional<Packet> decode(std::span<const std::byte> bytes)
{
    if (bytes.size() < headerSize || bytes.size() > headerSize + longestEvent) return {};
    const auto type = static_cast<Packet::Type>(bytes[0]);
    const auto kind = static_cast<Kind>(bytes[1]);
    if (type > Packet::Type::end || kind > Kind::leftRoom) return {};
    return Packet{.type = type,
                  .search = numberAt(bytes, 3),
                  .sequence = numberAt(bytes, 7),
                  .acknowledged = numberAt(bytes, 11),
                  .message = {.kind = kind,
                              .player = static_cast<int32_t>(numberAt(bytes, 15)),
                              .code = static_cast<uint8_t>(bytes[2]),
                              .bytes = {bytes.begin() + headerSize, bytes.end()}}};
}

std::optional<Secret> secretOf(std::span<const std::byte> bytes)
{
    Secret secret;
    if (bytes.size() < secret.size()) return {};
    std::ranges::copy(bytes.first(secret.size()), secret.begin());
    return secret;
}

}
