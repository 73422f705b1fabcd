#pragma once
#include "engine/object.h"
#include "game/stage/StageBlock.h"

#include <string>

// Runs that are built as they are written, not drawn.
struct AuthoredRuns
{
    std::vector<int> runs;
    int next = 0;
    bool lastWentLeft = false;
};

// The staircase of the current run. It grows while the climber comes near its top, lets go of what lies far
// below, and ends where the mode says.
class StageMgr : public Component
{
public:
    // --- stage/staircase.cpp
    void initStage();   // builds anew for the current selection
    void removeStage(); // frees what is kept for reuse
    void NextBlock();
    const std::vector<BlockInfo>& listStageBlock() const { return _stageBlock.listBlockInfo; }
    Vec2 positionOf(int number) const; // of a built block
    void setIsActive(int number, bool isActive);

    // --- stage/block_looks.cpp
    void playBlockSkinAnimation(int rizudoCount);

    // --- stage/items.cpp
    void getCoin(); // picks up what lies on the new block

    Vec2 blockSize;
    int nextHeightCount = 0; // number of the next run's first block
    int increaseGoldPigItemCount = 40;
    std::string blockName = "Staircase_main";

private:
    void CreateStage();
    bool buildRun(int length, bool isLeft); // false: the staircase ends here
    BlockManager* _createBlock(int index, bool isLeft);
    void removeBlock();

    void chooseBlockSkin();
    void _updateBlockName();

    void initItems();
    void _createCoin(Object& block, bool isLeft);

    StageBlock _stageBlock;
    AuthoredRuns authored;
    float nextWidthSize = 0; // where the next run begins
    int _rizudoCount = 0;    // number of the next block
    int lowestBlock = 0;     // the lowest one that still has a picture
    bool _isBlockSkin = false;
    std::string _blockSkinAniName;
};
