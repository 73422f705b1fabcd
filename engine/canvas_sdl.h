#pragma once
#include "engine/canvas.h"
#include "engine/life.h"
#include "engine/patches.h"
#include "engine/textures.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <unordered_map>

class Assets;
class World;
struct Picture;

// The part of a window that the game fills: everything between 4:3 and 20:9 upright, else a strip in the
// middle.
struct WindowFit
{
    int x = 0, y = 0, width = 0, height = 0;
    float scale = 1; // screen pixels for one unit of the screen

    static WindowFit of(int windowWidth, int windowHeight);
    Vec2 toScreen(float windowX, float windowY) const; // units of the game, from the centre, y up
};

// Draws a world on an output: it decides what is seen where, and keeps the textures for that.
class SdlCanvas : public Canvas
{
public:
    explicit SdlCanvas(Output& output) : output(output), textures(output) {}
    void draw(World& world, const WindowFit& fit);
    // Between two frames: makes one thing ready that will be seen soon; false when nothing is left to do.
    bool prepareNext();
    // The last frame showed a texture of another size; drawn a few more times, it gets its own.
    bool isRough() const { return textures.isStandingIn(); }

    void picture(std::string_view name, const Place& place, const PictureLook& look) override;
    void text(std::string_view words, const TextStyle& style, Vec2 room, const Place& place,
              Color tint) override;
    void rectangle(Vec2 size, Color color, const Place& place) override;
    void rays(Vec2 size, Color color, const Place& place) override;
    void clip(Vec2 size, const Place& place) override;
    void unclip() override;

private:
    struct View
    {
        int centreX = 0, centreY = 0; // where the root's origin is seen
        float scale = 1;              // screen pixels for one unit of the root
        float unit = 1;               // units of the root in one of the screen
    };
    struct Area // of what is drawn, in screen pixels, before it is turned
    {
        int x, y, width, height;
        float pivotX, pivotY;
    };
    struct Words
    {
        std::string words;
        TextStyle style;
        Vec2 room;        // in units of the root
        TextStyle fitted; // to its room
        float width = 0;  // in units of the screen, like all type
        Textures::Shelf shelf;
        std::int64_t firstUse = 0, lastUse = 0; // frames
    };

    Area areaOf(const Place& place, Vec2 size, Vec2 pivot) const;
    bool isSeen(const Area& area, float rotation, int around = 0) const;
    void copy(const Texture& texture, const Area& area, const Place& place, Color tint, float fill = 1,
              int fillFrom = 0);
    void fillPatches(const Picture& picture, const Area& area, Color tint);
    void stamp(Stamp stamp);
    Words& find(std::string_view words, const TextStyle& style, Vec2 room);
    void dropOld();
    void dropFleetingWords();

    Output& output;
    Ref<Assets> assets;
    int generation = 0;
    View view;
    std::optional<Vec2> coverAhead; // the screen's size, until the plate comes that hides all before it
    Textures textures;
    std::size_t textureBudget = 0; // bytes
    std::unordered_map<const Picture*, Textures::Shelf> pictures;
    std::unordered_map<const Picture*, std::vector<Patch>> patches; // of the few coarse ones
    std::unordered_multimap<std::size_t, Words> labels;
    std::vector<PixelBox> clips;
    std::vector<std::function<void()>> soon; // make what the last frame had just outside of the window
};
