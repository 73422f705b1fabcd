#pragma once
#include "engine/world.h"

#include <functional>
#include <iterator>

// Draws by chance. What must come up a fixed number of times is a bag (shuffle_bag.h).

inline bool drawPercent(int percent) { return World::current().random.range(0, 100) < percent; }

// One of a list that isn't empty, each as likely as the others.
template <class Rows> auto drawAny(const Rows& rows)
{
    return *std::next(std::begin(rows), World::current().random.range(0, static_cast<int>(std::size(rows))));
}

// One of a list that isn't empty, as often as its whole-numbered weight says:
//
//     const Prize prize = drawWeighted(prizes, &Prize::weight);
template <class Rows, class Weight> auto drawWeighted(const Rows& rows, Weight weight)
{
    int total = 0;
    for (const auto& row : rows) total += std::invoke(weight, row);
    int lot = World::current().random.range(0, total);
    for (const auto& row : rows) {
        lot -= std::invoke(weight, row);
        if (lot < 0) return row;
    }
    return *std::begin(rows); // nothing has any weight
}
