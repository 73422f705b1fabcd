/*
 * Builds the zigzag of stairs ahead of the climber and clears it away behind. initStage resets the
 * counters and builds the first blocks; later extendFor calls NextBlock, which removes old blocks,
 * picks new runs and lets CreateStage build them. nextWidthSize and nextHeightCount hold where the
 * next run begins, and _rizudoCount the number of the next block. A block's number is also its
 * index in listBlockInfo, so entries stay in the list when their blocks are destroyed.
 */
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/geometry.h"
#include "game/hud/ModeHud.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"

namespace {
constexpr float startY = 100;

ModeHud* modeOfRun() { return hub().GameManager->modeHud(); }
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

void StageMgr::removeStage()
{
    pool.resetObjectList();
    for (const Ref<Object>& actor : std::exchange(actors, {}))
        if (actor) actor->destroy();
}

Object& StageMgr::addActor(std::string_view name, int order)
{
    // Actors may be gone before the stage is; their dead references are dropped here so that the
    // list doesn't grow through a run.
    std::erase_if(actors, [](const Ref<Object>& actor) { return !actor; });
    Object& actor = object().parent()->addChild(std::string(name));
    actor.setOrder(order);
    actors.emplace_back(actor);
    return actor;
}

void StageMgr::initStage()
{
    chooseBlockSkin();
    for (const BlockInfo& info : _stageBlock.listBlockInfo)
        if (info.block) info.block->object().destroy();
    _stageBlock = {};
    authored = {};
    hub().StaircaseCount = 0;
    blockSize = {stair::width, stair::height};
    nextHeightCount = _rizudoCount = lowestBlock = 0;
    nextWidthSize = 0;
    last = currentRules().lastBlock();
    _updateBlockName();
    // Has to come before CreateStage, which may already put the record's flag on one of the first
    // blocks.
    initMarkers();
    initItems();

    _stageBlock.AddStartRandomBlockType(world().random, 2);
    if (const auto written = currentRules().runs; written && !written().empty()) {
        const std::span<const int> runs = written();
        authored.runs.assign(runs.begin(), runs.end());
        ++authored.runs.front(); // the block that the climber stands on belongs to the first run
    }
    if (ModeHud* hud = modeOfRun()) hud->staircaseBegins();
    CreateStage();
}

// Builds the runs that wait. Authored ones come first, some twenty blocks at a time; every run is built
// whole.
void StageMgr::CreateStage()
{
    _updateBlockName();
    if (currentRules().singleButton) {
        // One straight line; there is only one button.
        for (int index = 0; index < 20; ++index) _createBlock(index, true);
        // The next batch goes on from here: block 20 lies 20 widths to the left of block 0 and 20
        // steps up.
        nextWidthSize -= 20 * blockSize.x;
        nextHeightCount += 20;
        return;
    }
    if (authored.next < static_cast<int>(authored.runs.size())) {
        // With runs of 6 the count goes 6, 12, 18, 24, so four runs are built before it stops.
        for (int built = 0; built <= 19 && authored.next < static_cast<int>(authored.runs.size());) {
            const int length = authored.runs[static_cast<std::size_t>(authored.next++)];
            authored.lastWentLeft = !authored.lastWentLeft;
            if (!buildRun(length, authored.lastWentLeft)) return;
            built += length;
        }
        return;
    }
    // Each batch of random runs starts to the left, so it continues the zigzag if the run before
    // it went to the right.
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
    // The last block lies length - 1 widths along, and the next run starts one width back from it,
    // one step higher. A run of 4 to the left from 0 covers 0 to -3, so the next one begins at -2.
    const float width = static_cast<float>(length - 2) * blockSize.x;
    nextWidthSize += isLeft ? -width : width;
    nextHeightCount += length;
    if (ModeHud* hud = modeOfRun()) hud->turnAdded(_rizudoCount - 1);
    return true;
}

BlockManager* StageMgr::_createBlock(int index, bool isLeft)
{
    const RunRules& rules = currentRules();
    const int number = _rizudoCount;
    // A negative last means stairs without an end. Past the last block nothing is built, and the
    // null makes buildRun give up its run.
    if (last >= 0 && number > last) return nullptr;

    const auto along = static_cast<float>(isLeft ? -index : index);
    const Vec2 place{nextWidthSize + blockSize.x * along,
                     startY + blockSize.y * static_cast<float>(nextHeightCount + index)};
    Object& object = this->object().addChild("block", place);
    BlockManager& block = object.add<BlockManager>();
    _stageBlock.listBlockInfo.push_back({.block = block, .position = place, .isLeft = isLeft});
    markBestScore(number, place);
    if (number == last && !rules.finish().empty()) _createTimeFinish(place);
    ++_rizudoCount;
    if (_makeGoldRizudoCount > 0) {
        turnToGold(number);
    } else {
        block.setBlock(blockName);
        if (number != last || rules.coinOnFinish) _createCoin(place, isLeft);
    }
    if (ModeHud* hud = modeOfRun()) hud->blockAdded(number);
    return &block;
}

void StageMgr::extendFor(int number)
{
    // With 40 blocks built, number 20 needs nothing yet and 21 brings the next batch, so some
    // twenty blocks lie ahead.
    if (nextHeightCount - 20 < number) NextBlock();
}

void StageMgr::NextBlock()
{
    // Removed before building, while nextHeightCount still has its old value; afterwards the limit
    // would reach up to blocks nearer the climber.
    removeBlock();
    if (authored.next >= static_cast<int>(authored.runs.size())) {
        _stageBlock.listBlock.clear();
        _stageBlock.AddRandomBlcokType(world().random, 4, currentRules().shortRuns);
    }
    CreateStage();
}

void StageMgr::removeBlock()
{
    // Keeps the latest 35: with 60 built, blocks 0 to 24 go. lowestBlock remembers how far it
    // came, so no block is reported to the display twice.
    for (; lowestBlock < nextHeightCount - 35; ++lowestBlock) {
        if (ModeHud* hud = modeOfRun()) hud->blockRemoved(lowestBlock);
        const BlockInfo& info = block(lowestBlock);
        if (info.block) info.block->object().destroy();
    }
    releasePassedItems();
}

BlockInfo& StageMgr::block(int number)
{
    return _stageBlock.listBlockInfo.at(static_cast<std::size_t>(number));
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
