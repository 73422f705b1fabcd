#pragma once
#include <algorithm>

// Something that runs out unless it is refilled: the run's time, a torch, a boss's patience. It is measured
// in bars, and only holds the value; whoever owns it draws it.
struct TimeGauge
{
    float gauge = 0.5f;
    float capacity = 1;

    void fillTo(float value) { gauge = std::clamp(value, 0.0f, capacity); }
    void refill(float amount) { fillTo(gauge + amount); }
    void drain(float amount) { fillTo(gauge - amount); }
    bool isEmpty() const { return gauge <= 0; }
    bool isFull() const { return gauge >= capacity; }
    // How full one of its bars is, 0…1; bar 0 is the last to run out.
    float bar(int index = 0) const { return std::clamp(gauge - static_cast<float>(index), 0.0f, 1.0f); }
};
