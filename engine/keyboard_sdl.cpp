#include "engine/keyboard_sdl.h"

#include "engine/canvas_sdl.h"
#include "engine/device.h"
#include "engine/input.h"
#include "engine/text_entry.h"

#include <SDL.h>
#include <utility>

namespace {
// Keys that follow one another here and there.
struct KeyRow
{
    SDL_Scancode place;
    Key key;
    int count = 1;
};
constexpr KeyRow keyRows[] = {{SDL_SCANCODE_A, Key::A, 26},
                              {SDL_SCANCODE_1, Key::Digit1, 9},
                              {SDL_SCANCODE_KP_1, Key::Pad1, 9},
                              {SDL_SCANCODE_F1, Key::F1, 12},
                              {SDL_SCANCODE_LEFT, Key::Left},
                              {SDL_SCANCODE_RIGHT, Key::Right},
                              {SDL_SCANCODE_UP, Key::Up},
                              {SDL_SCANCODE_DOWN, Key::Down},
                              {SDL_SCANCODE_SPACE, Key::Space},
                              {SDL_SCANCODE_RETURN, Key::Enter},
                              {SDL_SCANCODE_KP_ENTER, Key::Enter},
                              {SDL_SCANCODE_ESCAPE, Key::Escape},
                              {SDL_SCANCODE_AC_BACK, Key::Escape},
                              {SDL_SCANCODE_BACKSPACE, Key::Backspace},
                              {SDL_SCANCODE_0, Key::Digit0},
                              {SDL_SCANCODE_KP_0, Key::Pad0},
                              {SDL_SCANCODE_TAB, Key::Tab},
                              {SDL_SCANCODE_APOSTROPHE, Key::Quote},
                              {SDL_SCANCODE_COMMA, Key::Comma},
                              {SDL_SCANCODE_MINUS, Key::Minus},
                              {SDL_SCANCODE_PERIOD, Key::Period},
                              {SDL_SCANCODE_SLASH, Key::Slash},
                              {SDL_SCANCODE_SEMICOLON, Key::Semicolon},
                              {SDL_SCANCODE_EQUALS, Key::Equals},
                              {SDL_SCANCODE_LEFTBRACKET, Key::LeftBracket},
                              {SDL_SCANCODE_BACKSLASH, Key::Backslash},
                              {SDL_SCANCODE_RIGHTBRACKET, Key::RightBracket},
                              {SDL_SCANCODE_GRAVE, Key::Backquote},
                              {SDL_SCANCODE_DELETE, Key::Delete},
                              {SDL_SCANCODE_KP_PERIOD, Key::PadPeriod},
                              {SDL_SCANCODE_KP_DIVIDE, Key::PadDivide},
                              {SDL_SCANCODE_KP_MULTIPLY, Key::PadMultiply},
                              {SDL_SCANCODE_KP_MINUS, Key::PadMinus},
                              {SDL_SCANCODE_KP_PLUS, Key::PadPlus},
                              {SDL_SCANCODE_INSERT, Key::Insert},
                              {SDL_SCANCODE_HOME, Key::Home},
                              {SDL_SCANCODE_END, Key::LineEnd},
                              {SDL_SCANCODE_PAGEUP, Key::PageUp},
                              {SDL_SCANCODE_PAGEDOWN, Key::PageDown},
                              {SDL_SCANCODE_NUMLOCKCLEAR, Key::NumLock},
                              {SDL_SCANCODE_CAPSLOCK, Key::CapsLock},
                              {SDL_SCANCODE_SCROLLLOCK, Key::ScrollLock},
                              {SDL_SCANCODE_RSHIFT, Key::RightShift},
                              {SDL_SCANCODE_LSHIFT, Key::LeftShift},
                              {SDL_SCANCODE_RCTRL, Key::RightControl},
                              {SDL_SCANCODE_LCTRL, Key::LeftControl},
                              {SDL_SCANCODE_RALT, Key::RightAlt},
                              {SDL_SCANCODE_LALT, Key::LeftAlt},
                              {SDL_SCANCODE_PAUSE, Key::Pause},
                              {SDL_SCANCODE_APPLICATION, Key::Menu}};

Key keyFor(const SDL_Keysym& pressed)
{
    const auto shifted = [](Key first, int by) { return static_cast<Key>(static_cast<int>(first) + by); };
    // The letter that is printed on the key counts; keyboards of other alphabets count by place.
    const SDL_Keycode code = pressed.sym;
    if (code >= SDLK_a && code <= SDLK_z) return shifted(Key::A, code - SDLK_a);
    if (code >= SDLK_0 && code <= SDLK_9) return shifted(Key::Digit0, code - SDLK_0);
    for (const KeyRow& row : keyRows)
        if (const int by = pressed.scancode - row.place; by >= 0 && by < row.count)
            return shifted(row.key, by);
    return Key::None;
}

void readKeyDown(const SDL_KeyboardEvent& event, Input& input)
{
    const Key key = keyFor(event.keysym);
    const TextEntry* entry = input.entry();
    const bool control = event.keysym.mod & KMOD_CTRL;
    if (entry && control && key == Key::V)
        input.insert(clipboard());
    else if (entry && control && key == Key::C)
        setClipboard(entry->text());
    else if (key != Key::None && (!event.repeat || (entry && key == Key::Backspace)))
        input.keyDown(key);
}
}

void readKeyboard(const SDL_Event& event, Input& input)
{
    if (event.type == SDL_KEYDOWN) readKeyDown(event.key, input);
    if (event.type == SDL_TEXTEDITING) input.compose(event.edit.text);
    // What a key types by itself comes right behind it. Shift and its like type nothing.
    static bool isKeys = false;
    if (event.type == SDL_TEXTINPUT) isKeys ? input.insert(event.text.text) : input.type(event.text.text);
    isKeys = event.type == SDL_KEYDOWN && event.key.keysym.scancode < SDL_SCANCODE_LCTRL;
}

void followTextEntry(Input& input, const WindowFit& fit, float density)
{
    const TextEntry* entry = input.entry();
    // Or the input method would go on with it in the next entry.
    const bool isLeft = std::exchange(input.leavesSyllable, false);
    if ((!entry || isLeft) && SDL_IsTextInputActive()) SDL_StopTextInput();
    if (!entry || SDL_IsTextInputActive()) return;
    // The input method shows its choices beside this.
    const Vec2 at = entry->object().worldPosition() * fit.scale;
    SDL_Rect place{static_cast<int>((static_cast<float>(fit.x + fit.width / 2) + at.x) / density),
                   static_cast<int>((static_cast<float>(fit.y + fit.height / 2) - at.y) / density), 1, 24};
    SDL_SetTextInputRect(&place);
    SDL_StartTextInput();
}
