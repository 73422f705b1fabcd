#include "game/visuals/ScrollingMap.h"

#include "engine/tween.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/art/maps/backdrop_rows.h"
#include "game/core/GameData.h"

void ScrollingMap::initScrollingMap(MAP_ID mapID)
{
    if (selectedMap != mapID) {
        selectedMap = mapID;
        names = backdropNames(mapID);
        for (const BackdropRow& row : backdropRows())
            if (row.map == mapID) loopStart = static_cast<std::size_t>(row.loopStart);
    }
    nextName = bottom = 0;
    top = tiles.size() - 1;
    if (names.empty()) return;
    const bool grey = !isInColour(mapID);
    for (std::size_t i = 0; i < tiles.size(); ++i) {
        if (!tiles[i]) tiles[i] = object().addChild("tile").add<Sprite>();
        tiles[i]->object().scale = {GameData::Instance()->bgScaleX, 5};
        tiles[i]->grey = grey;
        showTile(i);
        tileHeight = tiles[i]->area().y * 5 / 100;
        tiles[i]->object().position = {0, tileHeight * static_cast<float>(i)};
    }
}

void ScrollingMap::showTile(std::size_t tile)
{
    tiles[tile]->setSprite(names[nextName]);
    if (++nextName >= names.size()) nextName = loopStart;
}

void ScrollingMap::MapScrollingUpdate()
{
    if (names.empty()) return;
    target += speed;
    world().tweens().move(object(), {bgPosition.x, target}, 0.4f);
    Object& lowest = tiles[bottom]->object();
    if (lowest.worldPosition().y >= -tileHeight / 2) return;
    lowest.position = tiles[top]->object().position + Vec2{0, tileHeight};
    showTile(bottom);
    top = bottom;
    bottom = (bottom + 1) % tiles.size();
}

void ScrollingMap::Reset()
{
    speed = 0;
    target = bgPosition.y;
    world().tweens().stop(object());
    object().position = bgPosition;
    if (selectedMap) initScrollingMap(*selectedMap);
}

// A map that the player doesn't own is drawn grey, unless the run lends it.
bool ScrollingMap::isInColour(MAP_ID mapID) const
{
    const GameData& hub = *GameData::Instance();
    return hub.getIsUnlockMap(mapID) || hub.SelectMode == MODE_ID::WORLD ||
           (mapID >= MAP_ID::MAP_SOILEDCITY && mapID <= MAP_ID::MAP_BONUS);
}
