#pragma once
#include <optional>
#include <string>
#include <string_view>

// What the game and its server write to each other is enciphered with Rijndael in blocks of 32 bytes, chained
// (CBC) and filled up by the rules of PKCS 7. That isn't AES, whose blocks have 16 bytes.
struct ServerCipher
{
    std::string key;    // 16 bytes
    std::string vector; // 32 bytes, the same for every message

    std::string encrypt(std::string_view plain) const;                     // as Base64
    std::optional<std::string> decrypt(std::string_view enciphered) const; // nothing when it isn't a message
};
