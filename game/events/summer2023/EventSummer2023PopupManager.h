#pragma once
#include "game/events/summer2023/event.h"
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace summer2023 {

// The seabed with the creature that is being fed, Poseidon's remarks, and the way into the run. It can be
// closed at any time: a form that was growing has been paid nothing yet, and its reward is still due.
class EventSummer2023PopupManager : public PopupUI
{
public:
    void layout(Layout& ui) override;
    void showPopup() override;
    void onSelectClose() override;

private:
    void layoutSeabed(const Layout& ui);
    void layoutPoseidon(const Layout& ui);

    void onSelectItemUse();
    void onSelectCharacterTouch();
    void onSelectPlayButton();

    void onRewardItem();
    void onCompleteCharacterAnim();
    void rewardCharacterItem();
    void onCloseReward();

    void showOpening();
    void showTalkLine();
    void updateReward();
    void updateMap();
    void updatecharacterIdle();
    void updatecharacterFeed();
    void playEffect(std::string_view clip, Callback<> ended);

    bool isCompleteCharacter = false; // from the reward button until the reward was seen
    int banDialog = 0;                // the line that doesn't come next
    Ref<AnimationManager> character;
    Ref<ClipPlayer> characterEffect;
    Ref<Label> talkText;
    Ref<Object> talkPanel, decorationPanel, decorations, progressPanel, progress;
};

}
