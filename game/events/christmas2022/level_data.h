#pragma once
#include "game/core/singleton.h"

#include <optional>
#include <string_view>

namespace christmas2022 {

// How the game server would tune the snowman's run. The gauge keeps to its own numbers.
struct LevelData
{
    int minItemCount = 0, maxItemCount = 0;
    float guageSpeed = 0, addGuageSpeed = 0;
    float addSpeed100 = 0, addSpeed200 = 0, addSpeed300 = 0, addSpeed500 = 0, addSpeed700 = 0,
          addSpeed1000 = 0;
    int itemRate = 0;
};

std::optional<LevelData> readLevelData(std::string_view answer); // nothing unless all of it is there

// What the snowman's runs keep for as long as the game is open.
class EventChristmas2022GameData : public Singleton<EventChristmas2022GameData>
{
public:
    void initGameData();
    void setNextItemRizudoCount();
    void setLevelData(const LevelData& data) { levelData = data; }
    bool isLoadLevelData() const { return levelData.has_value(); }

    int snowmanLevel = 0; // how far he has melted, 1…4
    int nextItemRizudoCount = 0, nextItemScore = 0;
    std::optional<LevelData> levelData;
};

}
