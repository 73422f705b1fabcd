#pragma once
#include "engine/random.h"
#include "game/episodes/star_war/campaign.h"

#include <vector>

namespace star_war {

enum class TIMING_JUDGEMENT { perfect, good, miss };

// The aiming of one turn: a cursor sweeps over a bar from 0 to 100, on which markers wait for their heroes.
class TimingTurn
{
public:
    struct Marker
    {
        UPGRADE_CHARACTER characterID;
        float xPos;
        bool isComplete = false;
    };
    struct Attack
    {
        UPGRADE_CHARACTER characterID;
        bool isPerfect = false;
    };
    struct Touch
    {
        TIMING_JUDGEMENT judgement;
        std::size_t marker = 0; // the one that was hit
    };

    TimingTurn(int stage, const Squad& squad, Random& random);

    void sweep(float delta);
    Touch touch(UPGRADE_CHARACTER charID);
    bool isOver() const { return touches >= chances() || areAllHit(); }
    std::vector<Attack> attacks() const; // the hits, and then those who need no marker

    const std::vector<Marker>& markers() const { return timingList; }
    int chances() const { return static_cast<int>(timingList.size()) + squad.bonusChances(); }
    int touchCount() const { return touches; }
    float cursor() const { return nowtiming; }

private:
    bool areAllHit() const { return hits.size() == timingList.size(); }

    Squad squad;
    float sweepSeconds;
    std::vector<Marker> timingList;
    std::vector<Attack> hits;
    int touches = 0, bounces = 0;
    float nowtiming = 0;
    bool isReturning = false;
};

int damageOf(int attack, bool isCritical, bool isPerfect);

}
