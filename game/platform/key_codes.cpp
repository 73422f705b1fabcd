#include "game/platform/key_codes.h"

namespace {
struct Named
{
    Key key;
    int code;
    const char* name;
};
constexpr Named named[] = {
    {Key::Enter, 13, "Enter"},
    {Key::Escape, 27, "Esc"},
    {Key::Backspace, 8, "Backspace"},
    {Key::Space, 32, "Space"},
    {Key::Up, 273, "↑"},
    {Key::Down, 274, "↓"},
    {Key::Right, 275, "→"},
    {Key::Left, 276, "←"},
    {Key::Tab, 9, "Tab"},
    {Key::Quote, 39, "'"},
    {Key::Comma, 44, ","},
    {Key::Minus, 45, "-"},
    {Key::Period, 46, "."},
    {Key::Slash, 47, "/"},
    {Key::Semicolon, 59, ";"},
    {Key::Equals, 61, "="},
    {Key::LeftBracket, 91, "["},
    {Key::Backslash, 92, "\\"},
    {Key::RightBracket, 93, "]"},
    {Key::Backquote, 96, "`"},
    {Key::Delete, 127, "Del"},
    {Key::PadPeriod, 266, "Num ."},
    {Key::PadDivide, 267, "Num /"},
    {Key::PadMultiply, 268, "Num *"},
    {Key::PadMinus, 269, "Num -"},
    {Key::PadPlus, 270, "Num +"},
    {Key::Insert, 277, "Ins"},
    {Key::Home, 278, "Home"},
    {Key::LineEnd, 279, "End"},
    {Key::PageUp, 280, "PgUp"},
    {Key::PageDown, 281, "PgDn"},
    {Key::NumLock, 300, "Num"},
    {Key::CapsLock, 301, "Caps"},
    {Key::ScrollLock, 302, "Scroll"},
    {Key::RightShift, 303, "R Shift"},
    {Key::LeftShift, 304, "L Shift"},
    {Key::RightControl, 305, "R Ctrl"},
    {Key::LeftControl, 306, "L Ctrl"},
    {Key::RightAlt, 307, "R Alt"},
    {Key::LeftAlt, 308, "L Alt"},
    {Key::Pause, 19, "Pause"},
    {Key::Menu, 319, "Menu"},
};
constexpr int firstPadCode = 256, firstFunctionCode = 282;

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
    if (const int digit = placeIn(key, Key::Pad0, Key::Pad9); digit >= 0)
        return static_cast<KEY_CODE>(firstPadCode + digit);
    if (const int function = placeIn(key, Key::F1, Key::F12); function >= 0)
        return static_cast<KEY_CODE>(firstFunctionCode + function);
    const auto found = std::ranges::find(named, key, &Named::key);
    return found == std::end(named) ? KEY_CODE{} : static_cast<KEY_CODE>(found->code);
}

std::string keyName(KEY_CODE code)
{
    const int value = static_cast<int>(code);
    if (value >= 'a' && value <= 'z') return {static_cast<char>(value - 'a' + 'A')};
    if (value >= '0' && value <= '9') return {static_cast<char>(value)};
    if (value >= firstPadCode && value < firstPadCode + 10)
        return "Num " + std::to_string(value - firstPadCode);
    if (value >= firstFunctionCode && value < firstFunctionCode + 12)
        return "F" + std::to_string(value - firstFunctionCode + 1);
    const auto found = std::ranges::find(named, value, &Named::code);
    return found == std::end(named) ? "?" : found->name;
}
