#include "game/stage/StageBlock.h"

#include "engine/random.h"

namespace {
void add(std::vector<RunPattern>& list, int first, std::initializer_list<int> weights)
{
    int second = 0;
    for (const int weight : weights) {
        ++second;
        list.insert(list.end(), static_cast<std::size_t>(weight), {first, second});
    }
}

// Runs of three to five steps are common, very short and very long ones rare.
std::vector<RunPattern> makePatterns(bool shortRuns)
{
    std::vector<RunPattern> list;
    const auto group = [&](int first, std::initializer_list<int> weights) {
        add(list, first, weights);
        if (!shortRuns) list.insert(list.end(), {{first, 8}, {first, 9}});
    };
    group(1, {1, 3, 5, 5, 5, 3, 1});
    for (int first = 2; first <= 5; ++first) group(first, {3, 3, 5, 5, 5, 3, 1});
    group(6, {3, 3, 3, 3, 3, 1, 1});
    if (!shortRuns)
        for (int first = 7; first <= 9; ++first) add(list, first, {1, 1, 1, 1, 1, 1, 1, 1, 1});
    return list;
}
}

std::span<const RunPattern> startPatterns()
{
    static const std::vector<RunPattern> all = [] {
        std::vector<RunPattern> list;
        for (int first = 3; first <= 5; ++first)
            for (int second = 3; second <= 9; ++second) list.push_back({first, second});
        return list;
    }();
    return all;
}

std::span<const RunPattern> patterns(bool shortRuns)
{
    static const std::vector<RunPattern> all = makePatterns(false), shorter = makePatterns(true);
    return shortRuns ? shorter : all;
}

void StageBlock::AddStartRandomBlockType(Random& random, int count)
{
    const auto list = startPatterns();
    while (count-- > 0) {
        const RunPattern& drawn =
            list[static_cast<std::size_t>(random.range(0, static_cast<int>(list.size())))];
        listBlock.insert(listBlock.end(), drawn.begin(), drawn.end());
    }
}

void StageBlock::AddRandomBlcokType(Random& random, int count, bool shortRuns)
{
    const auto list = patterns(shortRuns);
    for (int sum = 0; count > 0 && sum <= 19; --count) {
        const RunPattern& drawn =
            list[static_cast<std::size_t>(random.range(0, static_cast<int>(list.size())))];
        listBlock.insert(listBlock.end(), drawn.begin(), drawn.end());
        sum += drawn[0] + drawn[1];
    }
}
