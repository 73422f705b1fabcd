#pragma once
#include "engine/clip_player.h"
#include "game/core/ids/adventure.h"

namespace adventure {

// Where the feet of somebody on this stair are.
Vec2 topOfStair(int number);

// A pet that the adventure has brought. It walks in the climber's steps, behind those that came before it.
class AdventurePetMove : public ClipPlayer
{
public:
    void initPet(PET_TYPE petType, int number);
    void follow(); // after each step

private:
    std::string clip;
    int _number = 0;
};

// Waits on its stair until the climber is well past, then climbs after him for a while.
class AdventureEnemyMove : public ClipPlayer
{
public:
    void SetEnemyID(float upSpeed, int staircase, int maxStaircase);
    void isFallow() { isFallowEnemy = true; }
    void lateFrame() override;
    int stair() const { return _staircase; }

    Callback<> passed; // it stands above the climber

private:
    void upEnemy();

    float _maxSpeed = 0, nowTime = 0;
    int _staircase = 0, _maxStaircase = 0;
    bool isWalking = false, isFallowEnemy = false;
};

}
