#pragma once
#include "engine/object.h"

#include <string_view>

class Sprite;

enum class BLOCK_TYPE { NORMAL, GOLD, GEM };

// One block of the staircase.
class BlockManager : public Component
{
public:
    void created() override;
    void setBlock(std::string_view blockName);
    void setBlockType(BLOCK_TYPE blockType);
    void setIsActive(bool isActive); // drawn or not
    BLOCK_TYPE blockType() const { return type; }
    void playSkin(std::string_view clip); // the step animation of a stairs skin

private:
    Ref<Sprite> sprite;
    BLOCK_TYPE type = BLOCK_TYPE::NORMAL;
};
