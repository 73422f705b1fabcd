/*
 * Points and sizes are small values here, and the operators work on x and y apart; length,
 * rotation and blending are built on them.
 */
#pragma once
#include <cmath>
#include <numbers>

struct Vec2
{
    float x = 0, y = 0;

    constexpr Vec2& operator+=(Vec2 o) { return *this = {x + o.x, y + o.y}; }
    constexpr Vec2& operator-=(Vec2 o) { return *this = {x - o.x, y - o.y}; }
    friend constexpr Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
    friend constexpr Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
    // By parts, not a dot product: {2, 3} * {4, 5} is {8, 15}.
    friend constexpr Vec2 operator*(Vec2 a, Vec2 b) { return {a.x * b.x, a.y * b.y}; }
    friend constexpr Vec2 operator*(Vec2 a, float f) { return {a.x * f, a.y * f}; }
    friend constexpr bool operator==(Vec2, Vec2) = default;
};

inline float length(Vec2 v) { return std::hypot(v.x, v.y); }
inline Vec2 turned(Vec2 v, float degrees) // counterclockwise, where y grows upwards
{
    if (degrees == 0) return v;
    const float angle = degrees * std::numbers::pi_v<float> / 180;
    const float cosine = std::cos(angle), sine = std::sin(angle);
    // {1, 0} turned by 90 degrees becomes about {0, 1}.
    return {v.x * cosine - v.y * sine, v.x * sine + v.y * cosine};
}
// t isn't clamped: from {0, 0} to {10, 0}, 1.5 gives {15, 0}.
constexpr Vec2 mix(Vec2 a, Vec2 b, float t) { return a + (b - a) * t; }
