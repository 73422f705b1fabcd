#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"

#include <array>
#include <optional>
#include <string>
#include <vector>

class ClipPlayer;
class MapEffect;

// The picture behind the staircase: four tiles above one another. It glides down a little with every step; a
// tile that has left the screen goes on top with the next picture of the map.
class ScrollingMap : public Component
{
public:
    void initScrollingMap(MAP_ID mapID);
    void MapScrollingUpdate(); // one step
    void Reset();
    void fitWindow(Vec2 place, bool isClimbing); // a climb keeps its height
    void lateFrame() override;

    // What a mode puts before the tiles; it stands still on the screen until the next staircase is built.
    // A character's own background and a mode's effect cover scenery, but no prop.
    Object& addScenery(std::string_view name, Vec2 place);
    Object& addProp(std::string_view name, Vec2 place);
    void carryAlong(Object& prop); // it sinks with the tiles until it is out of sight
    void removeProps();

    float speed = -0.4f; // world units a step
    Vec2 bgPosition{3.6f, 2.5f};
    Ref<MapEffect> mapEffect;

private:
    Object& stillLayer(Ref<Object>& layer, std::string_view name, int order);
    void fitStillLayers();
    void showTile(std::size_t tile);
    bool isInColour(MAP_ID mapID) const;

    std::array<Ref<ClipPlayer>, 4> tiles; // of a few maps, the lowest ones move
    Ref<Object> scenery, cameraBg, carried;
    Vec2 carriedTo;
    std::vector<std::string> names;
    std::size_t loopStart = 0, nextName = 0;
    std::size_t bottom = 0, top = 3;
    std::optional<MAP_ID> selectedMap;
    float tileHeight = 8;
    Vec2 target = bgPosition; // the backdrop glides there
};
