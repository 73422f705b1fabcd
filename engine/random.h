#pragma once
#include <cstdint>

// Uniform random numbers; the same seed gives the same run on every machine.
class Random
{
public:
    explicit Random(std::uint64_t seed = 1) { reseed(seed); }
    void reseed(std::uint64_t seed);

    int range(int from, int below);    // `below` is excluded; `from` when the range is empty
    float range(float from, float to); // both ends included
    std::uint32_t next();

private:
    std::uint64_t state = 0;
};
