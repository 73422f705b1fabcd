#pragma once
#include "engine/image.h"
#include "engine/object.h"
#include "engine/text.h"

#include <string>
#include <string_view>

class Canvas;

// A component that draws something at its object's place. It can be switched off apart from its object.
class Visual : public Component
{
public:
    Vec2 size{}; // what it covers, in the units of its root; a sprite without a size has its picture's
    Color tint = rgb(0xffffff);
    virtual void draw(Canvas& canvas) = 0;
    virtual Vec2 area() const { return size; }
    virtual bool clipsBelow() const { return false; }
    Visual* asVisual() final { return this; }
};

// A picture by name.
class Sprite : public Visual
{
public:
    enum class FillFrom { Left, Right, Bottom, Top, Clockwise };

    void setSprite(std::string_view name);
    const std::string& spriteName() const { return name; }
    void setFill(float part); // shows only a part, 0…1
    float fill() const { return filled; }
    void setNaturalSize() { size = {}; }

    FillFrom fillFrom = FillFrom::Left;
    bool grey = false;
    bool bright = false; // three times as light, unless it is grey

    Vec2 area() const override;
    void draw(Canvas& canvas) override;

private:
    std::string name;
    float filled = 1;
};

// Text. Shrinks to its box when it has one: `size` is then the room that the text may take.
class Label : public Visual
{
public:
    void setText(std::string_view text);
    void setText(int number);
    const std::string& text() const { return words; }
    TextStyle style;
    Vec2 area() const override; // the room that the text takes
    void draw(Canvas& canvas) override;

private:
    std::string words;
};

// A plain rectangle: shades behind popups, bars, flashes.
class Plate : public Visual
{
public:
    void draw(Canvas& canvas) override;
};

// Night over all that lies behind it, in its tint, but for a round light about its object. The light is as
// wide as `size` (240 screen units unless set) and grows with the object's scale, at no further cost.
class Darkness : public Visual
{
public:
    Darkness() { tint = rgb(0x0d0a1c); }
    std::string light = "darkness_light"; // a white picture, clear in its middle and solid at its edges
    void draw(Canvas& canvas) override;
};

// Hides what lies below its object outside of its size.
class Window : public Visual
{
public:
    void draw(Canvas&) override {}
    bool clipsBelow() const override { return true; }
};
