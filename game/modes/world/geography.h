#pragma once
#include "engine/assets.h"
#include "engine/vec2.h"
#include "game/modes/world/balance.h"

#include <string>

// Where everything lies on a country's stage map, in screen units, and the pictures of the land itself.
namespace world {

struct Geography
{
    float areaHeight;
    int swings; // of the path from one side to the other, in each area
    float side; // where it begins
    float scrollLimit;

    float areaBottom(int area) const;
    Vec2 pathAt(float areas) const; // 0 is its start, `areaCount` its end
    Vec2 stagePlace(int stage) const;
    Vec2 landmarkPlace(int area) const; // in the last bend of the area
};
const Geography& geographyOf(WORLD_COUNTRY_ID countryID);

constexpr Color seaColor = rgb(0x58b4e4);

// The land is cut into strips, so that only what is looked at is painted.
constexpr float stripHeight = 384, firstStripBottom = -768;
int stripCount(WORLD_COUNTRY_ID countryID);
bool paintStrip(std::string_view name, Picture& result); // "world_land_korea_3"

Image paintCloudHalf(float areaHeight); // the left one
Image paintGlobe(int frame);

// "world_landmark_", korea → "world_landmark_korea"
std::string named(std::string_view start, WORLD_COUNTRY_ID countryID);
std::string landmarkPicture(WORLD_COUNTRY_ID countryID, int area);

}
