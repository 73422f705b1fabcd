/*
 * Runs an endless backdrop from a ring of tiles, with optional still layers for scenery and props
 * beside it. initScrollingMap() loads the picture names and lays the tiles out; each
 * MapScrollingUpdate() then only moves a target and recycles at most one tile, while lateFrame()
 * glides the visible objects towards their targets. Outside a climb, fitWindow() goes through
 * Reset(), which lays the same map out from its first picture again.
 */
#include "game/visuals/ScrollingMap.h"

#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "game/art/maps/backdrop_rows.h"
#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/visuals/MapEffect.h"
#include "game/visuals/glide.h"

#include <algorithm>

namespace {
constexpr Vec2 usualPlace{3.6f, 2.5f}; // of the lowest tile, in a window of the usual shape

// The two lowest tiles of these maps play a clip.
struct MovingTiles
{
    MAP_ID map;
    std::array<std::string_view, 2> clips;
};
constexpr MovingTiles movingTiles[] = {{MAP_ID::MAP_SOILEDCITY, {"map_zombie1_3", "map_zombie2_3"}},
                                       {MAP_ID::MAP_HELLCITY, {"map_hell1_1", "map_hell2_1"}},
                                       {MAP_ID::MAP_UFOCITY, {"map_ufo1_1", "map_ufo2_1"}}};

// Who hasn't bought a map sees it grey, unless the run lends it.
struct LentMap
{
    MODE_ID mode;
    MAP_ID map;
};
constexpr LentMap lentMaps[] = {
    {MODE_ID::EVENT_NEWSCHOOL, MAP_ID::MAP_SCHOOL},    {MODE_ID::EVENT_HIDESEEK, MAP_ID::MAP_TOYFACTROY},
    {MODE_ID::SETCOLLECTION_MODE, MAP_ID::MAP_PIRATE}, {MODE_ID::SETCOLLECTION_MODE, MAP_ID::MAP_COOKING},
    {MODE_ID::ADVENTURE_MODE, MAP_ID::MAP_DARKFOREST}, {MODE_ID::ADVENTURE_MODE, MAP_ID::MAP_MAGIC},
    {MODE_ID::REDLIGHT_MODE, MAP_ID::MAP_REDLIGHT}};
constexpr MODE_ID lendingModes[] = {MODE_ID::WORLD, MODE_ID::EVENT_MODE, MODE_ID::EVENT_GOOGLE2023,
                                    MODE_ID::EVENT_SHINBI2023};

// Pairs an episode with the map that is shown in colour during its limited challenge.
struct EpisodeMap
{
    EPISODE_ID episode;
    MAP_ID map;
};
constexpr EpisodeMap episodeMaps[] = {
    {EPISODE_ID::ISLAND, MAP_ID::MAP_ISLAND},           {EPISODE_ID::DRAGONTOWER, MAP_ID::MAP_DRAGONTOWER},
    {EPISODE_ID::DANCINGKING, MAP_ID::MAP_DANCINGKING}, {EPISODE_ID::FIGHT, MAP_ID::MAP_FIGHT},
    {EPISODE_ID::GHOSTHOUSE, MAP_ID::MAP_GHOSTHOUSE},   {EPISODE_ID::STARWAR, MAP_ID::MAP_COLLAPSEDCITY}};
}

void ScrollingMap::initScrollingMap(MAP_ID mapID)
{
    // The names are fetched only for a new map. Everything below runs on each call, so the same
    // map starts over at its first picture.
    if (selectedMap != mapID) {
        selectedMap = mapID;
        names = art::backdropNames(mapID);
        for (const art::BackdropRow& row : art::backdropRows())
            if (row.map == mapID) loopStart = static_cast<std::size_t>(row.loopStart);
    }
    if (!mapEffect) mapEffect = uiRoot().addChild("MapEffectPanel").add<MapEffect>();
    mapEffect->setMap(mapID);
    nextName = bottom = 0;
    top = tiles.size() - 1;
    // Without pictures no tile is created here, which is why MapScrollingUpdate() has the same
    // test before it touches a tile.
    if (names.empty()) return;
    const bool grey = !isInColour(mapID);
    for (std::size_t i = 0; i < tiles.size(); ++i) {
        if (!tiles[i]) tiles[i] = object().addChild("tile").add<ClipPlayer>();
        // The picture must be set before its area is read for the tile height.
        showTile(i);
        Sprite& tile = tiles[i]->sprite();
        tile.grey = grey;
        tile.object().scale = {hub().bgScaleX, 5};
        // An area 160 high gives 160 * 5 / 100 = 8 units, so the tiles start at 0, 8, 16 and 24.
        tileHeight = tile.area().y * 5 / 100;
        tile.object().position = {0, tileHeight * static_cast<float>(i)};
    }
}

void ScrollingMap::showTile(std::size_t tile)
{
    // Tiles are reused, so a clip from the previous picture must end before the new one is shown.
    tiles[tile]->stop();
    tiles[tile]->sprite().setSprite(names[nextName]);
    for (const MovingTiles& moving : movingTiles)
        if (moving.map == selectedMap && nextName < moving.clips.size())
            tiles[tile]->play(moving.clips[nextName]);
    // Pictures before loopStart appear once per layout. With 6 names and loopStart 2 the order is
    // 0 to 5, then 2 to 5 over and over.
    if (++nextName >= names.size()) nextName = loopStart;
}

void ScrollingMap::MapScrollingUpdate()
{
    if (names.empty()) return;
    target.y += speed;
    // The target is converted into the prop layer's own coordinates, so a carried prop has to come
    // from addProp(). Once it is below -0.5 its goal stays put.
    if (carried && carried->position.y >= -0.5f) carriedTo.y = target.y + 1.4f - cameraBg->position.y;
    Object& lowest = tiles[bottom]->object();
    if (lowest.worldPosition().y >= -tileHeight / 2) return;
    // Placed relative to the top tile, so no gap opens however far the backdrop has travelled.
    lowest.position = tiles[top]->object().position + Vec2{0, tileHeight};
    showTile(bottom);
    // The ring turns by one: bottom 0 and top 3 become bottom 1 and top 0, and after bottom 3
    // comes 0 again.
    top = bottom;
    bottom = (bottom + 1) % tiles.size();
}

void ScrollingMap::lateFrame()
{
    object().position = glide(object().position, target, world().time.delta);
    if (carried) carried->position = glide(carried->position, carriedTo, world().time.delta);
}

Object& ScrollingMap::stillLayer(Ref<Object>& layer, std::string_view name, int order)
{
    // The layer becomes a sibling of the backdrop, not a child; as a child it would glide down
    // with the tiles.
    if (!layer) layer = object().parent()->addChild(std::string(name));
    layer->setOrder(order);
    fitStillLayers();
    return *layer;
}

// Scenery covers the window, and props keep their height above the ground on which the climber starts.
void ScrollingMap::fitStillLayers()
{
    if (cameraBg) cameraBg->position = bgPosition - usualPlace;
    if (!scenery) return;
    const float height = world().screenSize().y / world().backdropCamera.zoom;
    // The larger factor wins, so neither direction falls short. With bgScaleX 5 and a height of
    // 1600 this is max(1, 1.25) = 1.25, and at the usual place x becomes 3.6 - 3.6 * 1.25 = -0.9.
    const float size = std::max(hub().bgScaleX / 5, height / 1280);
    scenery->scale = {size, size};
    scenery->position.x = bgPosition.x - usualPlace.x * size;
}

Object& ScrollingMap::addScenery(std::string_view name, Vec2 place)
{
    return stillLayer(scenery, "scenery", 0).addChild(std::string(name), place);
}

Object& ScrollingMap::addProp(std::string_view name, Vec2 place)
{
    constexpr int overEffects = 200;
    return stillLayer(cameraBg, "cameraBg", overEffects).addChild(std::string(name), place);
}

void ScrollingMap::carryAlong(Object& prop)
{
    carried = prop;
    carriedTo = prop.position;
}

void ScrollingMap::removeProps()
{
    // The reference is emptied as the layer is destroyed, so the next addScenery() or addProp()
    // creates a fresh one.
    if (scenery) std::exchange(scenery, {})->destroy();
    if (cameraBg) std::exchange(cameraBg, {})->destroy();
}

void ScrollingMap::fitWindow(Vec2 place, bool isClimbing)
{
    bgPosition = place;
    fitStillLayers();
    if (!isClimbing) return Reset();
    // Position and target change together, so the backdrop jumps sideways at once instead of
    // gliding there. The height and the order of the tiles are left alone.
    object().position.x = target.x = place.x;
    for (const Ref<ClipPlayer>& tile : tiles)
        if (tile) tile->object().scale.x = hub().bgScaleX;
}

void ScrollingMap::Reset()
{
    // Nothing in this class sets the speed again, so steps leave the target where it is until a
    // caller gives a new speed.
    speed = 0;
    object().position = target = bgPosition;
    if (selectedMap) initScrollingMap(*selectedMap);
}

bool ScrollingMap::isInColour(MAP_ID mapID) const
{
    // A range over the enum's order: a map inserted between these two identifiers would also count
    // as one in colour.
    const bool isBossOrBonusMap = mapID >= MAP_ID::MAP_SOILEDCITY && mapID <= MAP_ID::MAP_BONUS;
    if (isBossOrBonusMap || hub().getIsUnlockMap(mapID)) return true;
    if (std::ranges::find(lendingModes, hub().SelectMode) != std::end(lendingModes)) return true;
    if (hub().isLimitedChallenge)
        for (const EpisodeMap& row : episodeMaps)
            if (row.episode == hub().episodeID && row.map == hub().SelectMap) return true;
    return std::ranges::any_of(
        lentMaps, [&](const LentMap& lent) { return lent.mode == hub().SelectMode && lent.map == mapID; });
}
