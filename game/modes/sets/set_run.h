#pragma once
#include "engine/clip_player.h"
#include "game/hud/ModeHud.h"
#include "game/kit/stair_items.h"
#include "game/modes/sets/themes.h"

namespace sets {

extern const StairItemRow pirateItems[1], cookingItems[1];

// Counts what the run has found, in place of the stairs.
class SetCollectionGameUIManager : public ModeHud
{
public:
    void ready() override;
    void collect(std::size_t item);

private:
    Ref<Object> panel;
    std::array<Ref<Object>, itemKinds> icons;
    std::array<Ref<Label>, itemKinds> labels;
};

}
