#pragma once
#include "engine/layout.h"
#include "game/core/ids/rewards.h"

// What the shops show of a purchase that is paid and stored already.

enum class UNLOCK_ANIMATION_TYPE { COIN, GEM, CRYSTAL };
UNLOCK_ANIMATION_TYPE unlockAnimationOf(MONEY_TYPE money);

// Over the whole screen a lock comes down, and the money opens it. The game counts as loading meanwhile.
//
//     showUnlockAnimation(unlockAnimationOf(money), {this, [this, type] { _completeBuyCharacter(type); }});
void showUnlockAnimation(UNLOCK_ANIMATION_TYPE unlockType, Callback<> completeAnimation);

// A burst of stars over what was bought; it goes by itself.
void showUnlockGetAnimation(const Layout& ui, Vec2 at);

// The icon of a claimed random character or pet flies to its place, and goes when it has reported that.
class RandomRewardManager : public Component
{
public:
    void setAnimation(Callback<> completeAnimation) { _completeAnimation = std::move(completeAnimation); }
    void onCompleteAnimation() { _completeAnimation.answer(); }

private:
    Callback<> _completeAnimation;
};
RandomRewardManager& flyRandomReward(const Layout& ui, std::string_view picture, Vec2 from, Vec2 to,
                                     Callback<> completeAnimation);
