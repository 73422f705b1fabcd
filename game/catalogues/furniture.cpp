#include "game/core/GameData.h"
#include "game/core/records/goods.h"

namespace {

using enum MONEY_TYPE;

struct FurnitureRow
{
    std::string_view key;  // as the save stores it
    std::string_view name; // stem of the sprites' names
    MONEY_TYPE moneyType;
    int price;
    int sale = 0;
};

constexpr FurnitureRow walls[] = {
    {"w1", "normal", GOLD, 0},
    {"w3", "modern", GOLD, 5000},
    {"w5", "warm", CRYSTAL, 100},
    {"w4", "sweet", GEM, 1000},
    {"w2", "champion", GEM, 5000},
    {"w6", "china", GOLD, 50000},
    {"w7", "marine", CRYSTAL, 150},
    {"w8", "mecha", GOLD, 20000},
    {"w9", "aqua", CRYSTAL, 200},
    {"w10", "log", GEM, 1500},
    {"w11", "lava", GOLD, 30000},
    {"w12", "sky", CRYSTAL, 200, 60},
    {"w13", "cemetry", CRYSTAL, 200, 60},
    {"w14", "stoneage", CRYSTAL, 350, 40},
    {"w15", "magic", GEM, 3000, 40},
    {"w16", "space", GEM, 1500},
    {"w17", "jungle", CRYSTAL, 200},
    {"w18", "beach", CRYSTAL, 200},
    {"w19", "arcade", CRYSTAL, 200},
    {"w20", "igloo", GEM, 1500},
    {"w21", "garden", GEM, 1500},
    {"w22", "waterpark", GEM, 2000},
    {"w23", "oriental", CRYSTAL, 300},
};

constexpr FurnitureRow floors[] = {
    {"f1", "normal", GOLD, 0},          {"f4", "wood", GOLD, 5000},      {"f3", "light", CRYSTAL, 120},
    {"f2", "carpet", GOLD, 20000},      {"f5", "marble", CRYSTAL, 200},  {"f6", "cookie", GEM, 1000},
    {"f7", "machine", GOLD, 20000, 60}, {"f8", "sand", GOLD, 30000, 60}, {"f9", "lava", CRYSTAL, 150, 40},
    {"f10", "cloud", GEM, 1500, 40},    {"f11", "tomb", CRYSTAL, 150},   {"f12", "tiger", CRYSTAL, 200},
    {"f13", "magic", CRYSTAL, 200},     {"f14", "moon", CRYSTAL, 150},   {"f15", "swamp", GOLD, 20000},
    {"f16", "arcade", GEM, 1000},       {"f17", "igloo", CRYSTAL, 200},  {"f18", "garden", CRYSTAL, 200},
    {"f19", "waterpark", CRYSTAL, 300}, {"f20", "oriental", GEM, 2000},
};

constexpr FurnitureRow beds[] = {
    {"b1", "normal", GOLD, 0},           {"b3", "iron", GOLD, 5000},
    {"b4", "modern", GEM, 600},          {"b2", "candy", GOLD, 15000},
    {"b5", "luxury", CRYSTAL, 150},      {"b6", "robot", CRYSTAL, 150},
    {"b7", "fairy", GEM, 2000},          {"b8", "scallop", GEM, 1500},
    {"b9", "log", CRYSTAL, 120},         {"b10", "coffin", GOLD, 15000},
    {"b11", "nest", GEM, 3000, 60},      {"b12", "rainbow", GOLD, 50000, 60},
    {"b13", "pumpkin", GOLD, 15000, 40}, {"b14", "dolmen", GOLD, 15000, 40},
    {"b15", "wizard", CRYSTAL, 150},     {"b16", "capsule", GOLD, 15000},
    {"b17", "hammock", GEM, 1000},       {"b18", "sunbed", GOLD, 10000},
    {"b19", "pump", GOLD, 10000},        {"b20", "polarbear", CRYSTAL, 150},
    {"b21", "garden", CRYSTAL, 150},     {"b22", "resort", GOLD, 10000},
    {"b23", "oriental", GOLD, 10000},
};

constexpr FurnitureRow shelves[] = {
    {"s1", "normal", GOLD, 0},         {"s3", "glass", CRYSTAL, 100},
    {"s2", "antique", GOLD, 10000},    {"s4", "luxury", CRYSTAL, 150},
    {"s5", "china", GEM, 2000},        {"s6", "rabbit", GEM, 2000},
    {"s7", "iron", CRYSTAL, 100},      {"s8", "coral", GEM, 1000},
    {"s9", "heater", GEM, 1500},       {"s10", "cookie", CRYSTAL, 150},
    {"s11", "toy", GEM, 1500},         {"s12", "skull", CRYSTAL, 200},
    {"s13", "stoneage", GEM, 2000},    {"s14", "magic", GOLD, 15000},
    {"s15", "space", GEM, 1000},       {"s16", "totem", CRYSTAL, 120, 60},
    {"s17", "parasol", GEM, 1000, 60}, {"s18", "arcade", CRYSTAL, 150, 40},
    {"s19", "penguin", GEM, 1000, 40}, {"s20", "garden", GEM, 1000},
    {"s21", "tube", CRYSTAL, 200},     {"s22", "oriental", CRYSTAL, 200},
};

constexpr FurnitureRow decorations[] = {
    {"d1", "empty", GOLD, 0},          {"d3", "sofa", GOLD, 15000, 60},    {"d4", "stand", GEM, 1500, 40},
    {"d2", "bear", CRYSTAL, 300, 40},  {"d5", "redlight", GOLD, 30000},    {"d6", "phone", GEM, 1500},
    {"d7", "candy", GOLD, 20000},      {"d8", "baseball", CRYSTAL, 150},   {"d9", "sculpture", GOLD, 30000},
    {"d10", "treasure", GEM, 2000},    {"d11", "birdcage", CRYSTAL, 150},  {"d12", "pumpkin", GEM, 1500},
    {"d13", "dinosaur", CRYSTAL, 200}, {"d14", "magicball", CRYSTAL, 120}, {"d15", "robot", GOLD, 10000},
    {"d16", "dolphin", GEM, 1000},     {"d17", "crane", CRYSTAL, 150},     {"d18", "snowglobe", GOLD, 10000},
    {"d19", "garden", GOLD, 10000},    {"d20", "waterslide", GEM, 1000},   {"d21", "celadon", GEM, 1000, 60},
};

}

void GameData::_initFurniture()
{
    const auto fill = [this](FURNITURE_ID id, std::span<const FurnitureRow> rows) {
        auto& furniture = furnitureDic.set(id, {});
        for (const auto& [key, name, moneyType, price, sale] : rows)
            furniture.set(std::string(key), {std::string(name), moneyType, price, sale});
        numberRows(furniture);
    };
    fill(FURNITURE_ID::WALL, walls);
    fill(FURNITURE_ID::FLOOR, floors);
    fill(FURNITURE_ID::BED, beds);
    fill(FURNITURE_ID::SHELF, shelves);
    fill(FURNITURE_ID::DECO, decorations);
}
