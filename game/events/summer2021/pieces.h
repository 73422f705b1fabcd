#pragma once
#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/summer2021/event.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"

// What several of the event's screens show.
namespace summer2021 {

inline std::string picture(std::string_view name) { return "ui_event_summer2021_" + std::string(name); }
inline std::string dungeonPicture(std::string_view kind, DungeonID id)
{
    return picture(kind) + "_level" + std::to_string(number(id) + 1);
}

inline void attackPlate(const Layout& ui, Vec2 at)
{
    const Layout plate = ui.group("attackPoint", at);
    plate.sprite(Kit::panelNumber, {}, {150, 60});
    plate.sprite(picture("attack"), {-50, 2});
    plate.label(std::to_string(getCharacterAttackPoint()), {24, 0}, Type::number);
}

inline void blacksmith(const Layout& ui, Vec2 at, float size)
{
    characterFigure(ui, CHAR_ID::CHAR_BLACKSMITH, 0, at, size);
}

inline void throb(Object& object)
{
    object.world().tweens().scale(object, {1.07f, 1.07f}, 0.35f, {.ease = Ease::InOut, .repeats = -1});
}

}
