#pragma once
#include "engine/button.h"

#include <optional>
#include <string>
#include <vector>

// What a player sees on the screen, and where.

struct Box
{
    float left = 0, right = 0, bottom = 0, top = 0;

    Vec2 centre() const { return {(left + right) / 2, (bottom + top) / 2}; }
    bool isEmpty() const { return left >= right || bottom >= top; }
    bool contains(Vec2 place) const;
    bool contains(const Box& other) const;
    Box grown(float by) const { return {left - by, right + by, bottom - by, top + by}; }
    Box cutTo(const Box& other) const;
};

Box boxOf(const Object& object, Vec2 size, Vec2 offset = {});
Box boxOf(const Button& button);
Box screenBox();
Box clipOf(const Object& object); // what the scroll views and windows above it let through

std::vector<Object*> shownObjects(Object& root); // from back to front
std::string wordsBelow(Object& root);
bool liesBelow(const Object& object, const Object& above); // or is it
Object* topPopup();                                        // or nothing

// A place at which a touch reaches the button; nothing when it is covered or out of sight.
std::optional<Vec2> placeToTouch(const Button& button);
