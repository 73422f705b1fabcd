#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/run/rules.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"
#include "game/core/geometry.h"

namespace {
constexpr float startY = 100;

// The staircase on which everybody learns: first long runs, later every trick.
constexpr int tutorialRuns[] = {6, 7, 8, 8, 4, 2, 3, 8, 1, 8, 5, 7, 8, 1, 7, 5, 6, 2, 2, 9,
                                6, 7, 3, 8, 6, 1, 6, 6, 6, 5, 2, 3, 9, 2, 8, 9, 2, 1, 1, 8};

bool isTutorialStaircase()
{
    const GameData& hub = *GameData::Instance();
    return hub.SelectMode == MODE_ID::TUTORIAL ||
           (hub.isNewGlobalVersion && hub.SelectMode == MODE_ID::NORMAL &&
            UserData::Instance()->BestScore <= 199);
}
}

void StageMgr::created()
{
    things = object().parent()->addChild("things");
    things->setOrder(11); // before the climber
    pool.prepare(*things, 30);
    _bestObject = things->addChild("record").add<Sprite>();
    Object& fallMarker = object().addChild("fallMarker");
    fallMarker.setOrder(1);
    _dropObject = fallMarker.add<Sprite>();
}

void StageMgr::removeStage() { pool.resetObjectList(); }

void StageMgr::initStage()
{
    chooseBlockSkin();
    for (const BlockInfo& info : _stageBlock.listBlockInfo)
        if (info.block) info.block->object().destroy();
    _stageBlock = {};
    authored = {};
    GameData::Instance()->StaircaseCount = 0;
    blockSize = {stair::width, stair::height};
    nextHeightCount = _rizudoCount = lowestBlock = 0;
    nextWidthSize = 0;
    _updateBlockName();
    initMarkers();
    initItems();

    _stageBlock.AddStartRandomBlockType(world().random, 2);
    if (isTutorialStaircase()) {
        authored.runs.assign(std::begin(tutorialRuns), std::end(tutorialRuns));
        ++authored.runs.front(); // the block that the climber stands on belongs to the first run
    }
    CreateStage();
}

// Builds the runs that wait. Authored ones come first, some twenty blocks at a time; every run is built
// whole.
void StageMgr::CreateStage()
{
    _updateBlockName();
    if (GameData::Instance()->SelectMap == MAP_ID::MAP_BONUS) {
        // One straight line; there is only one button.
        for (int index = 0; index < 20; ++index) _createBlock(index, true);
        nextWidthSize -= 20 * blockSize.x;
        nextHeightCount += 20;
        return;
    }
    if (authored.next < static_cast<int>(authored.runs.size())) {
        for (int built = 0; built <= 19 && authored.next < static_cast<int>(authored.runs.size());) {
            const int length = authored.runs[static_cast<std::size_t>(authored.next++)];
            authored.lastWentLeft = !authored.lastWentLeft;
            if (!buildRun(length, authored.lastWentLeft)) return;
            built += length;
        }
        return;
    }
    bool isLeft = true;
    for (const int length : _stageBlock.listBlock) {
        if (!buildRun(length, isLeft)) return;
        isLeft = !isLeft;
    }
}

bool StageMgr::buildRun(int length, bool isLeft)
{
    for (int index = 0; index < length; ++index)
        if (!_createBlock(index, isLeft)) return false;
    _stageBlock.listBlockInfo.back().turn = true;
    const float width = static_cast<float>(length - 2) * blockSize.x;
    nextWidthSize += isLeft ? -width : width;
    nextHeightCount += length;
    return true;
}

BlockManager* StageMgr::_createBlock(int index, bool isLeft)
{
    const RunRules& rules = currentRules();
    const int number = _rizudoCount;
    const int last = rules.lastBlock ? rules.lastBlock() : -1;
    if (last >= 0 && number > last) return nullptr;

    const auto along = static_cast<float>(isLeft ? -index : index);
    const Vec2 place{nextWidthSize + blockSize.x * along,
                     startY + blockSize.y * static_cast<float>(nextHeightCount + index)};
    Object& object = this->object().addChild("block", place);
    BlockManager& block = object.add<BlockManager>();
    _stageBlock.listBlockInfo.push_back({.block = block, .position = place, .isLeft = isLeft});
    markBestScore(number, place);
    if (number == last && !rules.finish.empty()) _createTimeFinish(place);
    ++_rizudoCount;
    if (_makeGoldRizudoCount > 0) {
        turnToGold(block, place, _rizudoCount);
        return &block;
    }
    block.setBlock(blockName);
    if (number != last || rules.coinOnFinish) _createCoin(place, isLeft);
    return &block;
}

void StageMgr::NextBlock()
{
    removeBlock();
    if (authored.next >= static_cast<int>(authored.runs.size())) {
        _stageBlock.listBlock.clear();
        _stageBlock.AddRandomBlcokType(world().random, 4, currentRules().shortRuns);
    }
    CreateStage();
}

void StageMgr::removeBlock()
{
    for (; lowestBlock < nextHeightCount - 35; ++lowestBlock) {
        const BlockInfo& info = _stageBlock.listBlockInfo[static_cast<std::size_t>(lowestBlock)];
        if (info.block) info.block->object().destroy();
    }
    releasePassedItems();
}

Vec2 StageMgr::positionOf(int number) const
{
    return _stageBlock.listBlockInfo.at(static_cast<std::size_t>(number)).position;
}

void StageMgr::setIsActive(int number, bool isActive)
{
    const BlockInfo& info = _stageBlock.listBlockInfo.at(static_cast<std::size_t>(number));
    if (info.block) info.block->setIsActive(isActive);
}
