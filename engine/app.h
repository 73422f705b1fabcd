#pragma once
#include "engine/vec2.h"

#include <functional>
#include <memory>
#include <string>

class Assets;
class Image;
class World;

struct WindowOptions
{
    std::string title;
    std::string icon;          // the picture of a bust
    int width = 0, height = 0; // 0: as high as the display allows, 9:16
    bool fullscreen = false;
    bool muted = false;
    std::function<void()> onDisplayLost; // may be the last thing that is called
};

// Opens the window, feeds touches, mouse and keys to the world, and lets it run until it is closed or `quit`
// is called. Without the focus it runs on, and tells the game. Returns the process's exit code.
int runWindow(World& world, const WindowOptions& options);
void quit();
void setIs60Fps(bool is60Fps); // otherwise the window shows every second step; the game keeps its pace

// In pixels of the window; without one, a unit is a pixel.
int screenWidth(const World& world);

// The world as a picture of the given size, drawn without a display.
Image drawWorld(World& world, int width, int height);
// A rectangle of the screen as it is now, with one pixel for each unit. Image::savePng makes a file of it.
Image drawWorld(World& world, Vec2 middle, Vec2 size);
