#pragma once
#include "game/core/ids/adventure.h"

#include <string>
#include <string_view>

// How often and how densely the dangers of the running stage come, at its difficulty.
namespace adventure {

template <class T> struct Between
{
    T low{}, high{}; // both included
};

bool isBattle();

Between<int> trapGap();    // stairs from one trap to the next
Between<float> trapWait(); // seconds from one trap phase to the next

// Of a stair's draw, 0…999: up to the first it carries a monster, up to the second a battle item.
int lastMonsterDraw();
int lastBattleItemDraw();

struct Volley
{
    Between<int> interval; // stairs from one to the next
    int count = 0;         // stairs that it strikes
    Between<int> gap;      // between those
};
Volley volley();

int pveMonsterMaxGauge();

// "adventure_magic_" + kind + name
std::string clipOnMap(std::string_view kind, std::string_view name);

}
