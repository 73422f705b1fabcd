#include "game/modes/glass/GlassModeUIManager.h"

#include "game/core/GameData.h"
#include "game/run/GameMgr.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace glass {

void GlassModeUIManager::blockAdded(int number)
{
    const int draw = staircase().lastDraw();
    BlockInfo& stair = staircase().block(number);
    if (number < 500 || draw < 700 || draw > (number < 700 ? 720 : 730)) return;
    if (stair.block->blockType() != BLOCK_TYPE::NORMAL) return;
    stair.isGlass = true;
    stair.block->playSkin("block_glass_up");
}

void GlassModeUIManager::turnAdded(int number)
{
    const BlockInfo& stair = staircase().block(number);
    if (stair.isGlass) return stair.block->playSkin("block_glass_turn"); // in place of what it plays
    stair.block->setBlock("Staircase_glassturn1");
}

void GlassModeUIManager::ready() { runMgr().GuageBar->setSprite("glass_gauge"); }

void GlassModeUIManager::step(bool)
{
    const BlockInfo& stair = staircase().block(hub().StaircaseCount);
    if (stair.block->blockType() != BLOCK_TYPE::NORMAL) return;
    const bool breaks = stair.turn || stair.isGlass;
    Object& crack = stair.block->object().addChild("crack");
    crack.add<Sprite>().setSprite(breaks ? "glass_remains" : "glass_crack");
    crack.scale.x = hub().StaircaseCount % 2 ? -1.0f : 1.0f;
    if (!breaks) return;
    stair.block->playSkin(stair.turn ? "block_glass_turn_broken" : "block_glass_up_broken");
    playSound("sound_glass_broken");
}

// Nobody is put back onto splinters.
void GlassModeUIManager::revived()
{
    const BlockInfo& stair = staircase().block(hub().StaircaseCount);
    if (stair.block->blockType() != BLOCK_TYPE::NORMAL) return;
    if (Object* crack = stair.block->object().child("crack")) crack->destroy();
    if (stair.turn || stair.isGlass)
        stair.block->playSkin(stair.turn ? "block_glass_turn" : "block_glass_up");
}

}
