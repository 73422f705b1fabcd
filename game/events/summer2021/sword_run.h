#pragma once
#include "game/hud/ModeHud.h"
#include "game/kit/stair_items.h"
#include "game/results/banked/BankedResult.h"

class CharacterEffectManager;
class ClipPlayer;

// The warrior's run: swords on the stairs, their sign beside the count, and the result.
namespace summer2021 {

extern const StairItemRow stairItems[1];

class EventSummer2021GameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void playItemEffect();

private:
    Ref<ClipPlayer> itemIcon;
    Ref<CharacterEffectManager> itemEffect;
};

class EventSummer2021ResultUIManager : public BankedResult
{
public:
    void initEventSummer2021ResultUI();
};

}
