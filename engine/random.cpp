#include "engine/random.h"

void Random::reseed(std::uint64_t seed) { state = seed * 0x9e3779b97f4a7c15ULL + 0x853c49e6748fea9bULL; }

// A permuted congruential generator: small, fast, and the same everywhere.
std::uint32_t Random::next()
{
    const std::uint64_t old = state;
    state = old * 6364136223846793005ULL + 1442695040888963407ULL;
    const auto mixed = static_cast<std::uint32_t>(((old >> 18) ^ old) >> 27);
    const auto turn = static_cast<std::uint32_t>(old >> 59);
    return (mixed >> turn) | (mixed << ((32 - turn) & 31));
}

int Random::range(int from, int below)
{
    if (below <= from) return from;
    const auto span = static_cast<std::uint64_t>(static_cast<std::int64_t>(below) - from);
    return static_cast<int>(from + static_cast<std::int64_t>((next() * span) >> 32));
}

float Random::range(float from, float to)
{
    return from + (to - from) * (static_cast<float>(next() >> 8) / static_cast<float>((1u << 24) - 1));
}
