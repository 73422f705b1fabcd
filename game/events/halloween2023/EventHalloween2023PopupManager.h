#pragma once
#include "game/events/halloween2023/event.h"
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace halloween2023 {

// The guest at the door, the gauge that candies fill, and the way into the run. It is busy while the door
// moves, while a full gauge is cheered, and from a reward until the next guest is there.
class EventHalloween2023PopupManager : public PopupUI
{
public:
    void layout(Layout& ui) override;
    void showPopup() override;
    void onSelectClose() override;

private:
    void onSelectItemUse();
    void onRewardItem();
    void onCloseReward(bool wasLastLevel);
    void onSelectPlayButton();

    void _updateGauge();
    void _onCharacterIdle();
    void _onUseCharacter();
    void showCandyEffect();
    void openDoor();
    Routine onDoorAnim();

    Ref<AnimationManager> CharacterObj;
    Ref<ClipPlayer> BgDoor;
    Ref<Object> EffectPanel, progressPanel, progress;
};

}
