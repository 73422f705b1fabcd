#pragma once
#include "engine/image.h"
#include "engine/text.h"
#include "engine/vec2.h"

#include <string_view>

class Object;

// Where a thing is drawn: a place in its root's units with scale, rotation and what the objects above add.
struct Place
{
    Vec2 position;
    Vec2 scale{1, 1};
    float rotation = 0;
    float alpha = 1;
};

struct PictureLook
{
    Color tint = rgb(0xffffff);
    bool grey = false, bright = false;
    Vec2 size{}; // 0: natural
    float fill = 1;
    int fillFrom = 0;    // Sprite::FillFrom
    bool coarse = false; // enlarged as it is drawn: for what is huge and changes its size
};

// What visuals draw on.
class Canvas
{
public:
    virtual ~Canvas() = default;
    virtual void picture(std::string_view name, const Place& place, const PictureLook& look) = 0;
    virtual void text(std::string_view words, const TextStyle& style, Vec2 room, const Place& place,
                      Color tint) = 0;
    virtual void rectangle(Vec2 size, Color color, const Place& place) = 0;
    virtual void rays(Vec2 size, Color color, const Place& place) = 0;
    virtual void clip(Vec2 size, const Place& place) = 0; // until unclip
    virtual void unclip() = 0;
    Place now; // of the visual that is drawn at the moment
};

// Draws everything that is shown below an object, and the object itself.
void drawObjects(Object& root, Canvas& canvas);
