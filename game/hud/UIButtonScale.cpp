#include "game/hud/UIButtonScale.h"

#include "engine/tween.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"

namespace {
constexpr Vec2 resting{1, 1}, pressed{1.05f, 1.05f};
constexpr float duration = 0.2f;
}

void UIButtonScale::setPictures(std::string_view plain, std::string_view whenPressed)
{
    picture = plain;
    pressedPicture = whenPressed;
    get<Sprite>()->setSprite(picture);
}

void UIButtonScale::OnPress(bool isPressed)
{
    if (GameData::Instance()->Failed) return;
    get<Sprite>()->setSprite(isPressed ? pressedPicture : picture);
    world().tweens().scale(object(), isPressed ? pressed : resting, isPressed ? duration / 4 : duration,
                           {.real = true});
}

void UIButtonScale::OnPCPress()
{
    OnPress(true);
    stop(release);
    release = after(duration, {this, [this] { OnPress(false); }});
}

void UIButtonScale::hidden()
{
    world().tweens().stop(object());
    object().scale = resting;
    get<Sprite>()->setSprite(picture);
}
