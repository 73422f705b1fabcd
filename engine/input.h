#pragma once
#include "engine/life.h"
#include "engine/vec2.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

class Button;
class DragArea;
class Object;
class TextEntry;
class World;

// clang-format off
enum class Key : std::int16_t {
    None,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Left, Right, Up, Down, Space, Enter, Escape, Backspace,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    Pad0, Pad1, Pad2, Pad3, Pad4, Pad5, Pad6, Pad7, Pad8, Pad9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Tab, Quote, Comma, Minus, Period, Slash, Semicolon, Equals, LeftBracket, Backslash, RightBracket,
    Backquote, Delete, PadPeriod, PadDivide, PadMultiply, PadMinus, PadPlus, Insert, Home, LineEnd, PageUp,
    PageDown, NumLock, CapsLock, ScrollLock, RightShift, LeftShift, RightControl, LeftControl, RightAlt,
    LeftAlt, Pause, Menu,
    End // no key: behind the last one
};
// clang-format on

// Touches, mouse and keys arrive here alike, from the window, the robot and the tests. A touch reaches the
// topmost thing on screen that takes touches; a finger that went down on a button belongs to it until it is
// lifted, or has lain still for a second when the next one comes.
class Input
{
public:
    explicit Input(World& world) : world(world) {}

    // From outside; places are in screen units with the origin in the centre.
    void touchDown(int finger, Vec2 place);
    void touchMove(int finger, Vec2 place);
    void touchUp(int finger, Vec2 place);
    void hover(std::optional<Vec2> place); // of the mouse; nothing: it left the window
    void wheel(Vec2 place, float steps);
    void keyDown(Key key);
    void type(std::string_view text);    // finished letters, for the entry that is open
    void insert(std::string_view text);  // letters that pass the input method by: a key's own, or pasted
    void compose(std::string_view text); // the syllable that is being put together; empty: none
    void releaseAll();                   // nothing is clicked

    // Seconds between which the player made what comes now: a game that is busy hears of it later.
    struct
    {
        double earliest = 0, latest = 0;
    } made;

    Callback<Key> onKey;          // at once, so that keys and touches keep their order
    Callback<> onLeave, onReturn; // the game was put away; it is back
    Callback<> onLookAway;        // the player turned to another window, or the machine slept
    bool isAway = false;          // he still looks at the other window

    // For the game, during a frame.
    bool wentDown(Key key) const;
    const std::vector<Key>& pressedNow() const { return pressed; }
    bool isTouched() const { return !fingers.empty(); }

    TextEntry* entry() const;    // while one is open it gets all keys, and the game none
    bool leavesSyllable = false; // an entry was closed, and the input method still has its syllable

    Object* objectAt(Vec2 place) const; // what a touch there would reach, or nothing
    void click(Button& button);         // for a key

    bool multiTouch = true; // off: a second finger is ignored while one is down
    bool enabled = true;    // off: touches of buttons are ignored
    void endFrame();

private:
    friend class TextEntry;
    struct Finger
    {
        int id;
        Vec2 start, last, rest; // `rest`: where it trembles
        double moved;           // when it came there
        Ref<Button> button;
        Ref<Object> scroll;
        Ref<DragArea> dragged;
    };
    struct Press // the last one of a button
    {
        std::string button;
        Life pane;
        Vec2 place;
        double made = -1;
        bool isPlayed = false; // with an `onPress`
    };
    bool isMeant(const Button& button, Vec2 place);
    void lift(int id, bool clicks);
    Object* hit(Object& object, Vec2 place) const;
    World& world;
    std::vector<Finger> fingers;
    Press last;
    std::vector<Key> pressed;
    Ref<Button> hovered;
    Ref<TextEntry> typing;
    std::string kept; // a syllable that an entry has already, though the input method may yet send it
};
