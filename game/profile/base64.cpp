/*
 * Converts bytes to padded Base64 and back through tables built at compile time from one alphabet.
 * Encoding turns three bytes into four letters and treats the one or two bytes left over apart.
 * Decoding gathers the marks of wrong letters while it writes and judges them once at the end, so
 * a partly wrong result is never returned.
 */
#include "game/profile/base64.h"

#include <array>
#include <cstdint>
#include <cstring>

static constexpr char letters[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
static constexpr std::uint32_t noLetter = 0x80000000;

// Twelve bits give two letters at once: a flush encodes a megabyte.
static constexpr auto letterPairs = [] {
    std::array<std::array<char, 2>, 4096> pairs{};
    for (std::size_t i = 0; i < pairs.size(); ++i) pairs[i] = {letters[i >> 6], letters[i & 63]};
    return pairs;
}();

// '=' and every other byte outside the alphabet map to noLetter; 256 entries let any unsigned char
// index without a check.
static constexpr auto valueOfLetter = [] {
    std::array<std::uint32_t, 256> values{};
    values.fill(noLetter);
    for (std::uint32_t i = 0; i < 64; ++i) values[static_cast<unsigned char>(letters[i])] = i;
    return values;
}();

std::string toBase64(std::string_view bytes)
{
    // Filled with '=' so that the tail only overwrites letters: the single byte M writes TQ and
    // leaves ==.
    std::string text((bytes.size() + 2) / 3 * 4, '=');
    const auto* in = reinterpret_cast<const unsigned char*>(bytes.data());
    char* out = text.data();
    std::size_t left = bytes.size();
    for (; left >= 3; left -= 3, in += 3, out += 4) {
        const unsigned bits = in[0] << 16 | in[1] << 8 | in[2];
        std::memcpy(out, letterPairs[bits >> 12].data(), 2);
        std::memcpy(out + 2, letterPairs[bits & 4095].data(), 2);
    }
    if (left > 0) {
        const unsigned bits = in[0] << 16 | (left == 2 ? in[1] << 8 : 0);
        std::memcpy(out, letterPairs[bits >> 12].data(), 2);
        if (left == 2) out[2] = letters[bits >> 6 & 63];
    }
    return text;
}

std::optional<std::string> fromBase64(std::string_view text)
{
    if (text.size() % 4 != 0) return std::nullopt;
    // Must return before the last group is located, which would otherwise start ahead of the text.
    if (text.empty()) return std::string();
    const std::size_t padding = text.ends_with("==") ? 2 : text.ends_with("=") ? 1 : 0;

    std::string bytes(text.size() / 4 * 3, '\0');
    const auto* in = reinterpret_cast<const unsigned char*>(text.data());
    char* out = bytes.data();
    std::uint32_t seen = 0;
    const auto put = [&out](std::uint32_t bits) {
        *out++ = static_cast<char>(bits >> 16);
        *out++ = static_cast<char>(bits >> 8);
        *out++ = static_cast<char>(bits);
    };
    const auto* last = in + text.size() - 4;
    for (; in != last; in += 4) {
        const std::uint32_t bits = valueOfLetter[in[0]] << 18 | valueOfLetter[in[1]] << 12 |
                                   valueOfLetter[in[2]] << 6 | valueOfLetter[in[3]];
        // Marks are gathered unshifted, because the shifts above push the bit of noLetter out of
        // the 32.
        seen |= valueOfLetter[in[0]] | valueOfLetter[in[1]] | valueOfLetter[in[2]] | valueOfLetter[in[3]];
        put(bits);
    }
    std::uint32_t bits = 0;
    for (std::size_t i = 0; i < 4; ++i) {
        const std::uint32_t value = i < 4 - padding ? valueOfLetter[in[i]] : 0;
        seen |= value;
        bits = bits << 6 | (value & 63);
    }
    put(bits);
    if (seen & noLetter) return std::nullopt;
    // put wrote three bytes for the last group, so TQ== loses two and leaves M.
    bytes.erase(bytes.size() - padding);
    return bytes;
}
