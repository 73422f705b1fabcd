#pragma once
#include "engine/life.h"
#include "engine/vec2.h"

#include <array>
#include <span>
#include <vector>

class BlockManager;
class Random;

// One stair. Its picture goes when it lies far below; the record stays, so that its place in the list is its
// number.
struct BlockInfo
{
    Ref<BlockManager> block;
    Vec2 position;
    bool isLeft = false;
    bool turn = false; // the last of its run: from here the staircase turns
    bool isGlass = false;
};

// A stretch of blocks in one direction, then one in the other.
using RunPattern = std::array<int, 2>;

// The runs that wait to be built, and what has been built.
class StageBlock
{
public:
    // Draws two patterns of middle length for the start.
    void AddStartRandomBlockType(Random& random, int count);
    // Draws up to `count` patterns, until more than 19 blocks wait.
    void AddRandomBlcokType(Random& random, int count, bool shortRuns);

    std::vector<int> listBlock;
    std::vector<BlockInfo> listBlockInfo;
};

// Each pattern stands as often in the list as its weight says.
std::span<const RunPattern> startPatterns();
std::span<const RunPattern> patterns(bool shortRuns);
