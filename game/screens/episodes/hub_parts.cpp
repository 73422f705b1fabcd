#include "game/screens/episodes/hub_parts.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/look.h"

Button& completeButton(const Layout& ui, Vec2 at, std::string_view caption, std::function<void()> clicked,
                       std::string_view name)
{
    const Layout place = ui.group("throbbing", at);
    World::current().tweens().scale(place.root(), {1.07f, 1.07f}, 0.4f, {.ease = Ease::InOut, .repeats = -1});
    return place.button(Kit::buttonYellow, {}, std::move(clicked),
                        {.size = {230, 96}, .caption = caption, .icon = Kit::star, .name = name});
}

void showEffect(const Layout& ui, std::string_view clip, Vec2 at, Callback<> ended)
{
    ClipPlayer& effect = ui.group("effect", at).root().add<ClipPlayer>();
    effect.play(clip, {&effect, [&effect, ended]() mutable {
                           effect.object().destroy();
                           ended.answer();
                       }});
}

void throwGift(const Layout& ui, std::string_view picture, Vec2 from, Vec2 to, float size)
{
    constexpr float flight = 0.3f;
    Tweens& tweens = World::current().tweens();
    Object& gift = ui.sprite(picture, from).object();
    gift.scale = {size, size};
    tweens.rotate(gift, 360, flight);
    tweens.move(gift, to + Vec2{0, 100}, flight, {.ease = Ease::In}, {&gift, [&gift] { gift.destroy(); }});
}
