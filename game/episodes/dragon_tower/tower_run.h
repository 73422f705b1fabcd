#pragma once
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/episodes/episode_run.h"

#include <map>

class CharacterEffectManager;
class CountGauge;

namespace dragon_tower {

extern const StairItemRow stairMonsters[1];
std::string_view hitSound(int monsterType);
const char* floorWord();

// Counts floors and monsters on from the stored ones, and lays a slab under each floor.
class EventDragontowerGameUIManager : public EpisodeHud
{
public:
    void layout(Layout& ui) override;
    void staircaseBegins() override;
    void blockAdded(int number) override;
    void blockRemoved(int number) override;
    void ready() override;
    void step(bool turn) override;
    int count() const override;
    void updateDragontowerUI();

private:
    std::string icon() const override { return "ui_dragontower_score_icon"; }
    float iconX() const override { return -225; } // the floors reach four digits
    int floorAt(int stair) const { return firstFloor + stair / DRAGONTOWER_FLOOR_COUNT; }

    int DRAGONTOWER_FLOOR_COUNT = 50; // stairs
    int firstFloor = 0;
    std::map<int, Ref<Object>> markers; // by their blocks
    Ref<CountGauge> monsterGauge;
    Ref<Object> dragontowerFloorText;
};

// Only here a run's floors and monsters are stored.
class EventDragontowerResultUIManager : public EpisodeResult
{
public:
    EventDragontowerResultUIManager() : EpisodeResult(EPISODE_ID::DRAGONTOWER) {}
    void initEventDragontowerResultUI();

private:
    void showFloors(int from, int to);
    Routine countUp(int from, int to);

    Ref<Label> floorLabel;
};

}
