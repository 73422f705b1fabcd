#include "game/hud/UIButtonScale.h"

#include "engine/button.h"
#include "engine/tween.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/ButtonAnimationManager.h"

namespace {
constexpr Vec2 resting{1, 1}, hover{1.1f, 1.1f}, pressed{1.05f, 1.05f};
constexpr float duration = 0.2f;
}

void UIButtonScale::setPictures(std::string_view plain, std::string_view whenPressed)
{
    picture = plain;
    pressedPicture = whenPressed;
    get<Sprite>()->setSprite(picture);
}

void UIButtonScale::created()
{
    get<Button>()->onHover = {this, [this](bool isOver) { OnHover(isOver); }};
}

void UIButtonScale::tweenTo(Vec2 scale)
{
    world().tweens().scale(object(), scale, duration, {.ease = Ease::InOut, .real = true});
}

void UIButtonScale::OnHover(bool isOver)
{
    if (isShown()) tweenTo(isOver ? hover : resting);
}

void UIButtonScale::OnSelect(bool isSelected)
{
    if (!isSelected) OnHover(false);
}

void UIButtonScale::showPressed(bool isPressed)
{
    ButtonAnimationManager* animator = get<ButtonAnimationManager>();
    if (animator) isPressed ? animator->touchButtonAnimation() : animator->releaseButtonAnimation();
    if (!animator || !animator->enabled()) get<Sprite>()->setSprite(isPressed ? pressedPicture : picture);
}

void UIButtonScale::OnPress(bool isPressed)
{
    const bool reacts = isShown() && !hub().Failed;
    if (reacts || !isPressed) showPressed(isPressed);
    if (!reacts) return;
    tweenTo(isPressed ? pressed : get<Button>()->isHovered() ? hover : resting);
    if (isPressed && isPcTouch) after(duration, {this, [this] { OnClosePress(); }});
}

void UIButtonScale::OnPCPress()
{
    isPcTouch = true;
    OnPress(true);
}

// After a fall the picture still comes back, while the size stays.
void UIButtonScale::OnClosePress() { OnPress(false); }

void UIButtonScale::shown()
{
    if (get<Button>()->isHovered()) OnHover(true);
}

void UIButtonScale::hidden()
{
    world().tweens().stop(object());
    object().scale = resting;
    showPressed(false);
}
