/*
 * Plays a throw as a show: four sticks fly up, fall and land, then the name of the throw and its
 * number pop up, and the popup closes itself. The result is handed in as number and only acted out
 * here. Tweens move the sticks on their own while the play routine waits out their time.
 */
#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/newyear2020/EventNewyearYutManager.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace newyear2020 {
namespace {

constexpr float flightTime = 0.4f; // up, and as long down

// As many sticks as the throw is worth show their flat side; for five, none does.
void tossStick(const Layout& ui, int index, bool landsFlat)
{
    constexpr Vec2 places[] = {{-165, 10}, {-55, 40}, {55, -10}, {165, 25}};
    constexpr float tilts[] = {12, -7, 5, -14};
    ClipPlayer& stick = clipSprite(ui, "event_newyear_stick_spin", {places[index].x / 3, -420});
    Tweens& tweens = stick.world().tweens();
    // The spin is a loop, so it is stopped before the landed side is set.
    const auto land = [&stick, landsFlat] {
        stick.stop();
        stick.sprite().setSprite(landsFlat ? "event_newyear_stick_flat" : "event_newyear_stick_round");
    };
    const auto fall = [&stick, &tweens, land, place = places[index]] {
        tweens.move(stick.object(), place, flightTime, {.ease = Ease::In}, {&stick, land});
    };
    // The peak lies 1.3 times as far out as the landing place and 400 higher; the fall starts when
    // the rise has ended.
    tweens.move(stick.object(), places[index] * 1.3f + Vec2{0, 400}, flightTime, {}, {&stick, fall});
    // One turn spans rise and fall: stick 0 goes to 12 - 360 = -348, which looks the same as its
    // tilt of 12.
    tweens.rotate(stick.object(), tilts[index] + (index % 2 ? 360.0f : -360.0f), 2 * flightTime);
}

void callOut(const Layout& ui, std::string_view words, Vec2 at, float size)
{
    Object& label =
        ui.label(words, at, {.size = size, .color = rgb(0xffe070), .outline = Type::ink, .outlineWidth = 6})
            .object();
    label.scale = {0.3f, 0.3f};
    label.world().tweens().scale(label, {1, 1}, 0.25f, {.ease = Ease::BackOut});
}

}

void EventNewyearYutPlayManager::initEventNewyearYutPlay(int number, Callback<> completeYutPlay)
{
    closed = std::move(completeYutPlay);
    run(&EventNewyearYutPlayManager::play, number);
}

Routine EventNewyearYutPlayManager::play(int number)
{
    const char* names[] = {text("도!", "Do!"), text("개!", "Gae!"), text("걸!", "Geol!"), text("윷!", "Yut!"),
                           text("모!", "Mo!")};
    const Layout ui(*this);
    ui.shade(0.6f);
    const Layout yut = ui.group("window");
    yut.sprite("event_newyear_blanket", {0, 15});
    // 5 % 5 is 0, so no index lies below it; a 3 lands sticks 0, 1 and 2 flat.
    for (int index = 0; index < 4; ++index) tossStick(yut, index, index < number % 5);
    // The flight takes 0.8 seconds, and the sticks lie still for 0.2 more.
    co_await seconds(2 * flightTime + 0.2f);
    // number must be 1 to 5, or the index leaves the array.
    callOut(yut, names[number - 1], {0, 320}, 110);
    co_await seconds(0.5f);
    callOut(yut, "+" + std::to_string(number), {0, -280}, 90);
    co_await seconds(0.7f);
    Popup::onSelectClose();
}

}
