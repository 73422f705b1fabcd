#pragma once
#include <optional>
#include <string>
#include <string_view>

// Standard Base64 with padding and without line breaks.
std::string toBase64(std::string_view bytes);

// Nothing when the text is not Base64 to the letter.
std::optional<std::string> fromBase64(std::string_view text);
