#pragma once
#include "engine/object.h"

#include <string>

// Takes touches within its area. Everything below a button is part of it.
class Button : public Component
{
public:
    Callback<> onClick;     // lifted on the button
    Callback<> onPress;     // touched, in the same frame
    Callback<> onRelease;   // lifted anywhere
    Callback<bool> onHover; // the mouse came over it, or left
    Vec2 area{};            // what can be touched; the size of its sprite, when unset
    Vec2 areaOffset{};
    std::string sound = "button"; // played at a touch; empty: none
    bool scales = true;           // gives way a little under the finger
    bool blocksOnly = false;      // keeps touches from what lies behind and does nothing
    bool isMain = false;          // the one that its screen is about

    void setUsable(bool value); // a button that can't be used looks grey
    bool isUsable() const { return usable; }
    bool isPressed() const { return pressed; }
    bool isHovered() const { return hovered; }
    void setHovered(bool value);
    Vec2 touchArea() const;

    void press(); // as a finger does; also for tests and keys
    void release(bool inside);
    void click()
    {
        press();
        release(true);
    }
    void hidden() override;

private:
    bool usable = true, pressed = false, hovered = false;
    Vec2 restingScale{1, 1};
    double resting = 0; // since when it has its own size again
};

// What comes and goes as a whole, such as a popup: a double click on one isn't meant for the next.
class Pane : public Component
{};

// What a finger does on a DragArea, in screen units from the centre.
struct Drag
{
    enum Phase { Began, Moved, Ended } phase{};
    Vec2 place, start;
    Vec2 moved; // since the last report
};

// Follows one finger that goes down within its area or on a button below it. That button can be tapped, but
// is let go when the finger moves on.
class DragArea : public Component
{
public:
    Vec2 area{};
    Callback<Drag> onDrag;
    bool isHeld() const { return held; }

private:
    friend class Input;
    void report(const Drag& drag);
    bool held = false;
};

// A strip of content that is dragged or turned with the wheel; what lies outside is hidden. The content lies
// below content(), from the top or the left.
class ScrollView : public Component
{
public:
    void initScroll(Vec2 viewSize, bool vertical = true);
    Object& content() const { return *strip; }
    void setLength(float length); // of the content
    void scrollBy(float units) { scrollTo(place + units); }
    void scrollTo(float offset); // from the start
    float offset() const { return place; }
    Vec2 view{};
    void frame() override;

private:
    friend class Input;
    void drag(float units); // by a finger; it may run on afterwards
    bool runsOn() const;
    Ref<Object> strip;
    bool vertical = true, held = false;
    float length = 0, place = 0, speed = 0;
    float dragged = 0; // since the last frame
};
