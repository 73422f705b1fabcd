/*
 * Measures visuals and hands them to the canvas, which does the painting at its current place.
 * Pictures and text have sizes in screen units, so whatever depends on them is scaled by the root
 * under which the object hangs. The draw methods leave their visuals unchanged.
 */
#include "engine/visuals.h"

#include "engine/assets.h"
#include "engine/canvas.h"
#include "engine/rays.h"
#include "engine/world.h"

#include <algorithm>

namespace {
// Pictures and type are measured in screen units; on the stage a hundred of them are one.
float unitsOf(const Object& object)
{
    const Object* root = &object;
    while (root->parent()) root = root->parent();
    // Found by climbing to the topmost parent, so an object moved to another root is measured
    // anew. The stage alone gets the small factor.
    return root == &object.world().stage() ? 0.01f : 1.0f;
}
}

void Sprite::setSprite(std::string_view picture)
{
    if (name != picture) name = picture;
}

void Sprite::setFill(float part) { filled = std::clamp(part, 0.0f, 1.0f); }

Vec2 Sprite::area() const
{
    if (size != Vec2{} || name.empty()) return size;
    const Picture& picture = world().assets().sprite(name);
    // A picture 32 pixels wide with 3 units for each pixel is 96 wide on the screen and 0.96 on
    // the stage.
    return Vec2{static_cast<float>(picture.image.width()), static_cast<float>(picture.image.height())} *
           (picture.units * unitsOf(object()));
}

void Sprite::draw(Canvas& canvas)
{
    if (name.empty() || filled <= 0) return;
    canvas.picture(name, canvas.now,
                   {.tint = tint,
                    .grey = grey,
                    .bright = bright,
                    .size = size,
                    .fill = filled,
                    .fillFrom = static_cast<int>(fillFrom)});
}

void Label::setText(std::string_view text)
{
    if (words != text) words = text;
}

void Label::setText(int number) { setText(std::to_string(number)); }

Vec2 Label::area() const
{
    const float units = unitsOf(object());
    // The box goes into screen units for fitting and the result comes back: on the stage a width
    // of 2 is fitted as 200.
    return measureText(words, fitText(words, style, size * (1 / units))) * units;
}

void Label::draw(Canvas& canvas)
{
    if (!words.empty()) canvas.text(words, style, size, canvas.now, tint);
}

void Plate::draw(Canvas& canvas) { canvas.rectangle(size, tint, canvas.now); }

void Rays::draw(Canvas& canvas) { canvas.rays(size, tint, canvas.now); }

void Darkness::draw(Canvas& canvas)
{
    const float unit = unitsOf(object()), far = 6000 * unit;
    Place place = canvas.now;
    const Vec2 lit = (size == Vec2{} ? Vec2{240, 240} * unit : size) *
                     Vec2{std::abs(place.scale.x), std::abs(place.scale.y)};
    // The scale is already in the light's size, so it is taken out of the place lest it count
    // twice. Without rotation the four plates below stay upright and meet the light's edges.
    place.scale = {1, 1};
    place.rotation = 0;
    canvas.picture(light, place, {.tint = tint, .size = lit, .coarse = true});

    // The plates reach a little over the light's edge, so that no seam shows.
    const Vec2 middle = place.position, beside = (lit + Vec2{far, far}) * 0.5f - Vec2{unit, unit};
    // With a unit of 1 and a light 240 wide, beside is 3119. A plate 6000 deep about that centre
    // begins at 119, just inside the light's edge at 120. The upper and lower plates span the full
    // width, the side ones only the light's height.
    for (const float side : {-1.0f, 1.0f}) {
        place.position = middle + Vec2{0, side * beside.y};
        canvas.rectangle({2 * far, far}, tint, place);
        place.position = middle + Vec2{side * beside.x, 0};
        canvas.rectangle({far, lit.y}, tint, place);
    }
}
