#include "game/platform/key_codes.h"

namespace {
struct Named
{
    Key key;
    int code;
    const char* name;
};
constexpr Named named[] = {
    {Key::Enter, 13, "Enter"}, {Key::Escape, 27, "Esc"}, {Key::Backspace, 8, "Backspace"},
    {Key::Space, 32, "Space"}, {Key::Up, 273, "↑"},      {Key::Down, 274, "↓"},
    {Key::Right, 275, "→"},    {Key::Left, 276, "←"},
};

// How far a key lies behind the first of its row, or −1.
int placeIn(Key key, Key first, Key last)
{
    return key < first || key > last ? -1 : static_cast<int>(key) - static_cast<int>(first);
}
}

KEY_CODE keyCode(Key key)
{
    if (const int letter = placeIn(key, Key::A, Key::Z); letter >= 0)
        return static_cast<KEY_CODE>('a' + letter);
    if (const int digit = placeIn(key, Key::Digit0, Key::Digit9); digit >= 0)
        return static_cast<KEY_CODE>('0' + digit);
    const auto found = std::ranges::find(named, key, &Named::key);
    return found == std::end(named) ? KEY_CODE{} : static_cast<KEY_CODE>(found->code);
}

std::string keyName(KEY_CODE code)
{
    const int value = static_cast<int>(code);
    if (value >= 'a' && value <= 'z') return {static_cast<char>(value - 'a' + 'A')};
    if (value >= '0' && value <= '9') return {static_cast<char>(value)};
    const auto found = std::ranges::find(named, value, &Named::code);
    return found == std::end(named) ? "?" : found->name;
}
