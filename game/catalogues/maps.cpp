#include "game/core/GameData.h"
#include "game/core/records/goods.h"

namespace {

using enum MAP_ID;

struct MapRow
{
    MAP_ID id;
    std::string_view name;
    int price; // coins; crystals for the maps of events
    int sale = 0;
};

constexpr MapRow coinMaps[] = {
    {MAP_CITY, "city", 0},
    {MAP_JUNGLE, "jungle", 5000, 60},
    {MAP_SPACECITY, "spacecity", 5000},
    {MAP_TOWER, "infinitetower", 5000},
    {MAP_TREE, "infinitetree", 5000},
    {MAP_CANDY, "candycountry", 5000},
    {MAP_CEMETERY, "cemetery", 5000},
    {MAP_CHINA, "china", 15000},
    {MAP_WINTER, "winter", 15000},
    {MAP_ARCADE, "arcadetower", 5000},
    {MAP_DESERT, "desert", 10000},
    {MAP_PARK, "park", 10000},
    {MAP_BEACH, "beach", 10000},
};

constexpr MapRow eventMaps[] = {
    {MAP_SCHOOL, "school", 1000},
    {MAP_ROBOTBASE, "robotbase", 1000},
    {MAP_CLASSROOM, "classroom", 1000},
    {MAP_GLASSCASTLE, "glasscastle", 1000},
    {MAP_KOREA, "korea", 1000},
    {MAP_FRANCE, "france", 1000},
    {MAP_TOYFACTROY, "toyfactory", 1000},
    {MAP_NIGHT, "night", 1000},
    {MAP_STONEAGE, "stoneage", 1000},
    {MAP_FOLKPAINTING, "folkpainting", 1000},
    {MAP_PIRATE, "pirate", 1000},
    {MAP_SNOWVILLAGE, "snowvillage", 1000},
    {MAP_COOKING, "cooking", 1000},
    {MAP_SECRETGARDEN, "secretgarden", 1000},
    {MAP_USA, "usa", 1000},
    {MAP_DREAMLAND, "dreamland", 1000},
    {MAP_DARKFOREST, "darkforest", 1000},
    {MAP_MAGIC, "magic", 1000},
    {MAP_SEABED, "seabed", 1000},
    {MAP_GHOSTVILLAGE, "ghostvillage", 1000},
    {MAP_TREASUREISLAND, "treasureisland", 1000},
    {MAP_PUMPKINVILLAGE, "pumpkinvillage", 1000},
    {MAP_COLLAPSEDCITY, "collapsedcity", 1000},
};
static_assert(std::size(coinMaps) + std::size(eventMaps) == 36);

}

void GameData::_initMap()
{
    MapPath.clear();
    const auto add = [this](const MapRow& row, UNLOCK_TYPE unlockType) {
        MapPath.set(row.id, {row.id, unlockType, row.price, std::string(row.name), row.sale});
    };
    for (const MapRow& row : coinMaps) add(row, UNLOCK_TYPE::TOTAL);
    for (const MapRow& row : eventMaps) add(row, UNLOCK_TYPE::EVENT);
}
