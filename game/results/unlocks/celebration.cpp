#include "game/results/unlocks/celebration.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/rays.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

Layout layoutTheatre(const Layout& window, Vec2 at)
{
    const Layout theatre = window.group("theatre", at);
    theatre.sprite("unlock_hall", {});
    const Layout inside = theatre.group("light");
    inside.root().add<Window>().size = {504, 372};
    turningRays(inside, {0, 0}, {.size = 620, .seconds = 24, .alpha = 0.75f, .real = true});
    theatre.sprite("unlock_curtains", {});
    return theatre.group("podium", {0, -120});
}

void popIn(Object& object)
{
    object.setActive(true);
    object.scale = {0.5f, 0.5f};
    object.world().tweens().scale(object, {1, 1}, 0.25f, {.ease = Ease::BackOut, .real = true});
}

// In a group of its own, since a button scales itself under the finger.
Object& okButton(const Layout& ui, Vec2 at, std::function<void()> clicked)
{
    const Layout place = ui.group("okButton", at);
    place.button(Kit::buttonGreen, {}, std::move(clicked),
                 {.size = {360, 104}, .caption = text("확인", "OK"), .name = "close", .main = true});
    return place.root();
}

void unlockOpenSound()
{
    stopSound("sound_gameover");
    stopSound("sound_finish");
    playSound("sound_reward");
}
