#include "game/platform/rijndael.h"

#include "game/profile/base64.h"

#include <algorithm>
#include <array>
#include <bit>
#include <cstdint>

namespace {
using Byte = std::uint8_t;
constexpr int blockSize = 32, keySize = 16, rounds = 14;
using Block = std::array<Byte, blockSize>; // eight columns of four bytes
using RoundKeys = std::array<Block, rounds + 1>;

constexpr Byte doubled(Byte value) { return static_cast<Byte>(value << 1 ^ (value & 0x80 ? 0x1b : 0)); }

constexpr Byte times(Byte value, Byte factor)
{
    Byte product = 0;
    for (; factor; factor >>= 1, value = doubled(value))
        if (factor & 1) product ^= value;
    return product;
}

struct Boxes
{
    std::array<Byte, 256> forward{}, back{};
};

// Each byte's inverse in the field, mixed with its own turned bits.
constexpr Boxes boxes = [] {
    std::array<Byte, 255> powers{}; // of 3, which reaches every byte but 0
    Byte power = 1;
    for (Byte& each : powers) {
        each = power;
        power = times(power, 3);
    }
    std::array<Byte, 256> inverse{};
    for (std::size_t i = 0; i < powers.size(); ++i) inverse[powers[i]] = powers[(255 - i) % 255];

    Boxes made;
    for (std::size_t i = 0; i < 256; ++i) {
        const Byte value = inverse[i];
        const Byte mixed = value ^ std::rotl(value, 1) ^ std::rotl(value, 2) ^ std::rotl(value, 3) ^
                           std::rotl(value, 4) ^ 0x63;
        made.forward[i] = mixed;
        made.back[mixed] = static_cast<Byte>(i);
    }
    return made;
}();

RoundKeys expand(std::string_view key)
{
    std::array<Byte, blockSize*(rounds + 1)> bytes{};
    std::ranges::copy(key, bytes.begin());
    Byte constant = 1;
    for (std::size_t i = keySize; i < bytes.size(); i += 4) {
        std::array<Byte, 4> word{bytes[i - 4], bytes[i - 3], bytes[i - 2], bytes[i - 1]};
        if (i % keySize == 0) {
            std::ranges::rotate(word, word.begin() + 1);
            for (Byte& byte : word) byte = boxes.forward[byte];
            word[0] ^= constant;
            constant = doubled(constant);
        }
        for (std::size_t j = 0; j < 4; ++j) bytes[i + j] = bytes[i + j - keySize] ^ word[j];
    }
    return std::bit_cast<RoundKeys>(bytes);
}

void add(Block& block, const Block& other)
{
    for (std::size_t i = 0; i < blockSize; ++i) block[i] ^= other[i];
}

// The rows move by 0, 1, 3 and 4 columns.
void shiftRows(Block& block, bool back)
{
    constexpr std::array<std::size_t, 4> steps{0, 1, 3, 4};
    const Block before = block;
    for (std::size_t i = 0; i < blockSize; ++i) {
        const std::size_t from = (i + 4 * steps[i % 4]) % blockSize;
        back ? block[from] = before[i] : block[i] = before[from];
    }
}

void mixColumns(Block& block, const std::array<Byte, 4>& factors)
{
    const Block before = block;
    for (std::size_t i = 0; i < blockSize; ++i) {
        const std::size_t column = i - i % 4;
        block[i] = 0;
        for (std::size_t j = 0; j < 4; ++j)
            block[i] ^= times(before[column + j], factors[(j + 4 - i % 4) % 4]);
    }
}

void encipher(Block& block, const RoundKeys& keys)
{
    add(block, keys[0]);
    for (std::size_t round = 1; round <= rounds; ++round) {
        for (Byte& byte : block) byte = boxes.forward[byte];
        shiftRows(block, false);
        if (round < rounds) mixColumns(block, {2, 3, 1, 1});
        add(block, keys[round]);
    }
}

void decipher(Block& block, const RoundKeys& keys)
{
    for (std::size_t round = rounds; round > 0; --round) {
        add(block, keys[round]);
        if (round < rounds) mixColumns(block, {14, 11, 13, 9});
        shiftRows(block, true);
        for (Byte& byte : block) byte = boxes.back[byte];
    }
    add(block, keys[0]);
}

Block blockAt(std::string_view bytes, std::size_t start)
{
    Block block;
    std::ranges::copy(bytes.substr(start, blockSize), block.begin());
    return block;
}
}

std::string ServerCipher::encrypt(std::string_view plain) const
{
    const std::size_t filling = blockSize - plain.size() % blockSize;
    const std::string filled = std::string(plain) + std::string(filling, static_cast<char>(filling));
    const RoundKeys keys = expand(key);
    Block last = blockAt(vector, 0);
    std::string enciphered;
    for (std::size_t i = 0; i < filled.size(); i += blockSize) {
        add(last, blockAt(filled, i));
        encipher(last, keys);
        enciphered.append(last.begin(), last.end());
    }
    return toBase64(enciphered);
}

std::optional<std::string> ServerCipher::decrypt(std::string_view text) const
{
    const std::optional<std::string> enciphered = fromBase64(text);
    if (!enciphered || enciphered->empty() || enciphered->size() % blockSize != 0) return std::nullopt;
    const RoundKeys keys = expand(key);
    Block last = blockAt(vector, 0);
    std::string plain;
    for (std::size_t i = 0; i < enciphered->size(); i += blockSize) {
        const Block next = blockAt(*enciphered, i);
        Block block = next;
        decipher(block, keys);
        add(block, last);
        plain.append(block.begin(), block.end());
        last = next;
    }
    const auto filling = static_cast<std::size_t>(static_cast<Byte>(plain.back()));
    if (filling == 0 || filling > blockSize) return std::nullopt;
    const std::size_t end = plain.size() - filling;
    if (plain.find_first_not_of(plain.back(), end) != plain.npos) return std::nullopt;
    plain.resize(end);
    return plain;
}
