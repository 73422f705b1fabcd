#include "relay/core/message.h"

namespace relay {
namespace {

constexpr size_t longestQueue = 256; // has room for 20 letters that take 12 each
constexpr char namedMark = 'n';

bool isLetter(char letter) { return (letter >= 'a' && letter <= 'z') || (letter >= 'A' && letter <= 'Z'); }

bool isLetterOrDigit(char letter) { return isLetter(letter) || (letter >= '0' && letter <= '9'); }

// A queue's name is part of a subject, where dots, blanks and stars have a meaning.
std::string escaped(std::string_view text, bool (*isKept)(char))
{
    constexpr char digits[] = "0123456789abcdef";
    std::string result;
    for (const char letter : text) {
        const auto code = static_cast<unsigned char>(letter);
        result +=
            isKept(letter) ? std::string{letter} : std::string{'%', digits[code / 16], digits[code % 16]};
    }
    return result;
}

}

Bytes bytesOf(std::string_view text)
{
    const auto* first = reinterpret_cast<const std::byte*>(text.data());
    return {first, first + text.size()};
}

std::string textOf(const Bytes& bytes) { return {reinterpret_cast<const char*>(bytes.data()), bytes.size()}; }

std::string queueOf(std::string_view key, int32_t value, uint8_t size)
{
    // No key may run into its value, or pass for a name.
    const auto isKept = [](char letter) { return isLetter(letter) && letter != namedMark; };
    return escaped(key, isKept) + std::to_string(value) + '_' + std::to_string(size);
}

std::string namedQueueOf(std::string_view name, uint8_t size)
{
    return namedMark + escaped(name, isLetterOrDigit) + '_' + std::to_string(size);
}

std::optional<int> roomSizeOf(std::string_view queue)
{
    if (queue.size() < 3 || queue.size() > longestQueue || queue[queue.size() - 2] != '_') return {};
    for (const char letter : queue.substr(0, queue.size() - 2))
        if (!isLetterOrDigit(letter) && letter != '%' && letter != '-') return {};
    if (queue.back() < '2' || queue.back() > '8') return {};
    return queue.back() - '0';
}

}
