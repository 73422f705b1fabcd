#pragma once
#include "engine/life.h"
#include "engine/vec2.h"

#include <cstdint>
#include <vector>

class Button;
class Object;
class World;

enum class Key : std::int16_t {
    None,
    A,
    B,
    C,
    D,
    E,
    F,
    G,
    H,
    I,
    J,
    K,
    L,
    M,
    N,
    O,
    P,
    Q,
    R,
    S,
    T,
    U,
    V,
    W,
    X,
    Y,
    Z,
    Left,
    Right,
    Up,
    Down,
    Space,
    Enter,
    Escape,
    Backspace,
    Digit0,
    Digit1,
    Digit2,
    Digit3,
    Digit4,
    Digit5,
    Digit6,
    Digit7,
    Digit8,
    Digit9,
    End
};

// Touches, mouse and keys arrive here alike, from the window, the robot and the tests. A touch reaches the
// topmost thing on screen that takes touches; a finger that went down on a button belongs to it until it is
// lifted.
class Input
{
public:
    explicit Input(World& world) : world(world) {}

    // From outside; places are in screen units with the origin in the centre.
    void touchDown(int finger, Vec2 place);
    void touchMove(int finger, Vec2 place);
    void touchUp(int finger, Vec2 place);
    void wheel(Vec2 place, float steps);
    void keyDown(Key key);
    void keyUp(Key key);
    void tap(Vec2 place); // down and up
    void releaseAll();    // the window lost its focus or the screen changed

    Callback<> onLeave; // the game was put away

    // For the game, during a frame.
    bool wentDown(Key key) const;
    bool isDown(Key key) const;
    const std::vector<Key>& pressedNow() const { return pressed; }

    Object* objectAt(Vec2 place) const; // what a touch there would reach, or nothing

    bool multiTouch = true; // off: a second finger is ignored while one is down
    bool enabled = true;    // off: touches of buttons are ignored
    void endFrame() { pressed.clear(); }

private:
    struct Finger
    {
        int id;
        Vec2 start, last;
        Ref<Button> button;
        Ref<Object> scroll;
    };
    Object* hit(Object& object, Vec2 place) const;
    World& world;
    std::vector<Finger> fingers;
    std::vector<Key> pressed, held;
};
