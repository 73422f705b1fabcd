/*
 * Plays the short animations around buying and receiving something. showUnlockAnimation opens a
 * popup in which a lock clip and then a money clip run; their end travels back through callbacks
 * to the popup, which ends the loading state and closes. showUnlockGetAnimation plays a single
 * clip that removes itself, and flyRandomReward moves a picture across the layout and reports its
 * arrival.
 */
#include "game/kit/unlock_animation.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/kit/rays.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/visuals/sounds.h"

namespace {
class UnlockAnimationManager : public Component
{
public:
    void initUnlockAnimation(UNLOCK_ANIMATION_TYPE type, Callback<> complete)
    {
        unlockAnimationType = type;
        // Stored because it is answered after two clips: "unlock_shop" here, then the one chosen
        // in playMoney.
        completeUnlockAnimation = std::move(complete);
        object().add<ClipPlayer>().play("unlock_shop", {this, [this] { playMoney(); }});
    }

private:
    void playMoney()
    {
        // The value of the type is the index, so the clips must stand in the order of
        // UNLOCK_ANIMATION_TYPE, and a new type needs a clip here.
        constexpr std::string_view clips[] = {"unlock_coin", "unlock_gem", "unlock_crystal"};
        get<ClipPlayer>()->play(clips[static_cast<std::size_t>(unlockAnimationType)],
                                {this, [this] { finish(); }});
    }

    void finish()
    {
        object().destroy();
        completeUnlockAnimation.answer();
    }

    UNLOCK_ANIMATION_TYPE unlockAnimationType{};
    Callback<> completeUnlockAnimation;
};

class UnlockAnimationPopupManager : public Popup
{
public:
    void initUnlockAnimationPopup(UNLOCK_ANIMATION_TYPE unlockType, Callback<> completeAnimation)
    {
        // Stays set while the clips run; finish() clears it.
        hub().isLoading = true;
        // The caller's callback belongs to the closing of the popup, not to the end of the clips.
        closed = std::move(completeAnimation);
        playSound("sound_buy");
        const Layout ui(*this);
        ui.shade(0.7f);
        const Layout window = ui.group("window", {0, 60});
        world().tweens().rotate(addRays(window, {}, 600), -40, 2, {.ease = Ease::Linear});
        window.group("unlockAnimation")
            .root()
            .add<UnlockAnimationManager>()
            .initUnlockAnimation(unlockType, {this, [this] { finish(); }});
        setBusy(true);
    }

private:
    // Whatever follows may count as loading in its turn.
    void finish()
    {
        hub().isLoading = false;
        onSelectClose();
    }
};

class UnlockGetAnimationManager : public Component
{
public:
    void initUnlockGetAnimation()
    {
        object().add<ClipPlayer>().play("unlock_get", {this, [this] { object().destroy(); }});
    }
};
}

UNLOCK_ANIMATION_TYPE unlockAnimationOf(MONEY_TYPE money)
{
    using enum UNLOCK_ANIMATION_TYPE;
    // Any money other than gems and crystals gets the coin animation.
    return money == MONEY_TYPE::GEM ? GEM : money == MONEY_TYPE::CRYSTAL ? CRYSTAL : COIN;
}

void showUnlockAnimation(UNLOCK_ANIMATION_TYPE unlockType, Callback<> completeAnimation)
{
    instantiate<UnlockAnimationPopupManager>("unlockAnimationPopupPrefab")
        .initUnlockAnimationPopup(unlockType, std::move(completeAnimation));
}

void showUnlockGetAnimation(const Layout& ui, Vec2 at)
{
    instantiate<UnlockGetAnimationManager>("unlockGetAnimation", ui.root(), at).initUnlockGetAnimation();
}

// The returned component sits on the flying icon, which is destroyed on arrival after half a
// second, so the reference must not be kept beyond that.
RandomRewardManager& flyRandomReward(const Layout& ui, std::string_view picture, Vec2 from, Vec2 to,
                                     Callback<> completeAnimation)
{
    Object& icon = ui.sprite(picture, from).object();
    RandomRewardManager& relay = icon.add<RandomRewardManager>();
    // Set before the flight starts, since the arrival calls it.
    relay.setAnimation(std::move(completeAnimation));
    const auto arrived = [&relay] {
        relay.object().destroy();
        relay.onCompleteAnimation();
    };
    icon.world().tweens().move(icon, to, 0.5f, {.ease = Ease::InOut}, {&relay, arrived});
    return relay;
}
