/*
 * Shows one stair block and remembers its type. The sprite exists from creation, while the clip
 * player is added only when a skin is first played.
 */
#include "game/stage/BlockManager.h"

#include "engine/clip_player.h"
#include "engine/visuals.h"

void BlockManager::created() { sprite = object().add<Sprite>(); }

void BlockManager::setBlock(std::string_view blockName)
{
    if (sprite->spriteName() != blockName) sprite->setSprite(blockName);
}

void BlockManager::setBlockType(BLOCK_TYPE blockType)
{
    ClipPlayer* player = get<ClipPlayer>();
    if (player && blockType != BLOCK_TYPE::NORMAL) player->stop(); // thin glass would go on shimmering
    if (blockType == BLOCK_TYPE::GOLD) setBlock("staircase_goldbar");
    if (blockType == BLOCK_TYPE::GEM) setBlock("staircase_gembar");
    // NORMAL changes no picture, so a reused gold or gem block also needs setBlock.
    type = blockType;
}

void BlockManager::setIsActive(bool isActive) { sprite->setEnabled(isActive); }

void BlockManager::playSkin(std::string_view clip)
{
    ClipPlayer* player = get<ClipPlayer>();
    (player ? *player : object().add<ClipPlayer>()).play(clip);
}
