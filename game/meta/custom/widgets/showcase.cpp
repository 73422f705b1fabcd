#include "game/meta/custom/widgets/showcase.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"

namespace custom {

void showcase(const Layout& ui, const PlayerCustomMove& rig, CUSTOM_ID slot, std::uint8_t value)
{
    constexpr float size = 2;
    const CharacterOutfit alone{{slot, value}};
    if (slot == CUSTOM_ID::effect) {
        const Layout step = ui.group("step", {0, -60 * size}); // climbing poses hang above their place
        step.root().scale = {size, size};
        step.sprite("character_" + rig.name() + "_1", {});
        if (value == 0) return;
        for (const char* frame : {"_1", "_3"}) // one alone shows little
            step.sprite(stepEffectsOf(alone).speed + frame, {0, -30});
        return;
    }
    if (slot == CUSTOM_ID::best) {
        const std::string mark = value == 0 ? "ui_best_" + rig.name() : recordMarkOf(alone);
        ui.sprite(mark, {-176, -70}).object().name = "best";
    }
    characterFigure(ui, rig, {}, size);
}

void bonusSign(const Layout& ui, Vec2 at)
{
    const Layout sign = ui.group("todayBonus", at);
    sign.sprite("custom_bonus_sign", {});
    sign.label(text("오늘의 보너스!", "Daily bonus!"), {0, 1}, within(Type::onPicture, {160, 32}));
    World::current().tweens().scale(sign.root(), {1.08f, 1.08f}, 0.3f, {.ease = Ease::InOut, .repeats = -1});
}

}
