#include "game/kit/slot_machine.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/confetti.h"
#include "game/kit/rays.h"
#include "game/kit/widgets.h"
#include "game/visuals/sounds.h"

#include <cmath>

namespace {
constexpr float reelPitch = 126;                   // from symbol to symbol
constexpr float stopTimes[] = {2.3f, 2.7f, 3.25f}; // the last reel keeps the player waiting

// At full speed, then a little past its place and back.
float symbolsToGo(float secondsLeft)
{
    constexpr float speed = 11, braking = 0.4f, brakingWay = 1;
    if (secondsLeft > braking) return brakingWay + speed * (secondsLeft - braking);
    return brakingWay * (1 - eased(Ease::BackOut, 1 - std::max(secondsLeft, 0.0f) / braking));
}
}

void SlotMachine::initSlotMachine(SlotCabinet cabinet, std::vector<std::string> pictures)
{
    constexpr const char* names[] = {"slot_normal", "slot_gold", "slot_crystal", "slot_custompoint"};
    const std::string name = names[static_cast<int>(cabinet)];
    symbols = std::move(pictures);

    const Layout all(*this);
    rays = addRays(all, {0, 40}, 760);
    rays->scale = {0, 0};
    const Layout ui = all.group(body, "machine");
    ears = {ui.sprite(name + "_ear", {-126, 192}).object(), ui.sprite(name + "_ear", {126, 192}).object()};
    lever = ui.sprite("slot_lever", {261, -24}).object();
    ui.sprite(name + "_cabinet", {});
    for (int index = 0; index < std::ssize(reels); ++index) {
        const Layout reel = ui.group("reel", {static_cast<float>(index - 1) * 132, 0});
        reel.root().add<Window>().size = {126, 180};
        for (Ref<Sprite>& cell : reels[index].cells) reel.sprite(cell, symbols.front(), {});
        reels[index].face = symbols[index * (symbols.size() - 1) / 2];
        turnReel(index, 0);
    }
    ui.sprite("slot_glass", {});
    lights = clipSprite(ui, "slot_lights", {});
    eyes = clipSprite(ui, "slot_eyes", {0, 180});
    mustache = ui.sprite("slot_mustache", {0, 144}).object();
    mustache->setActive(cabinet == SlotCabinet::gold);
    ui.group(tray, "tray", {0, -160}).root().scale = {0.45f, 0.45f};
    rest();
}

void SlotMachine::turnReel(int index, float toGo)
{
    Reel& reel = reels[index];
    int place = static_cast<int>(std::lround(toGo)) - 1; // on the band, counted back from the face
    for (const Ref<Sprite>& cell : reel.cells) {
        const auto other = static_cast<std::size_t>(place + 2 + index * 2);
        cell->setSprite(place == 0 ? reel.face : symbols[other % symbols.size()]);
        cell->object().position.y = (toGo - static_cast<float>(place++)) * reelPitch;
    }
}

void SlotMachine::spin(std::string prize, Callback<> ended)
{
    for (Reel& reel : reels) reel.face = prize;
    run(&SlotMachine::play, std::move(ended));
}

Routine SlotMachine::play(Callback<> ended)
{
    start();
    int stopped = 0;
    for (float time = 0; stopped < std::ssize(reels); time += world().time.delta) {
        for (int index = stopped; index < std::ssize(reels); ++index)
            turnReel(index, symbolsToGo(stopTimes[index] - time));
        if (time >= stopTimes[stopped]) {
            ++stopped;
            playSound("sound_slot_reel");
            world().tweens().move(*body, {0, -9}, 0.06f, {.repeats = 1});
        }
        co_await nextFrame();
    }
    cheer();
    co_await seconds(2.5f);
    rest();
    ended.answer();
}

void SlotMachine::start()
{
    constexpr TweenOptions wiggling{.ease = Ease::InOut, .repeats = -1};
    Tweens& tweens = world().tweens();
    playSound("sound_slot_spin");
    tweens.scale(*lever, {1, -0.8f}, 0.22f, {.ease = Ease::InOut, .repeats = 1});
    tweens.rotate(*ears[0], 38, 0.13f, wiggling);
    tweens.rotate(*ears[1], -38, 0.13f, wiggling);
    tweens.scale(*mustache, {1.15f, 0.85f}, 0.13f, wiggling);
    eyes->play("slot_eyes_spin");
    lights->speed = 4;
}

void SlotMachine::cheer()
{
    Tweens& tweens = world().tweens();
    playSound("sound_slot_win");
    eyes->play("slot_eyes_win");
    tweens.rotate(*ears[0], 0, 0.5f, {.ease = Ease::ElasticOut});
    tweens.rotate(*ears[1], 0, 0.5f, {.ease = Ease::ElasticOut});
    tweens.scale(*mustache, {1, 1}, 0.2f);
    tweens.scale(*rays, {1, 1}, 0.4f, {.ease = Ease::BackOut});
    tweens.rotate(*rays, rays->rotation + 90, 3, {.ease = Ease::Linear});
    for (const Reel& reel : reels)
        tweens.scale(reel.cells[1]->object(), {1.18f, 1.18f}, 0.2f, {.ease = Ease::InOut, .repeats = 9});
    throwConfetti(Layout(*this), {0, 120}, 36);
    for (const float delay : {0.3f, 0.7f, 1.1f})
        after(delay, {this, [this] { throwConfetti(Layout(*this, *tray), {}, 7, reels[0].face); }});
}

void SlotMachine::rest()
{
    world().tweens().scale(*rays, {0, 0}, 0.2f);
    world().tweens().rotate(*ears[0], 16, 0.3f);
    world().tweens().rotate(*ears[1], -16, 0.3f);
    eyes->play("slot_eyes");
    lights->speed = 1;
}

SlotMachine& slotMachine(const Layout& ui, Vec2 at, SlotCabinet cabinet, std::vector<std::string> symbols)
{
    SlotMachine& machine = ui.root().addChild("slotMachine", at).add<SlotMachine>();
    machine.initSlotMachine(cabinet, std::move(symbols));
    return machine;
}
