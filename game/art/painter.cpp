#include "game/art/painter.h"

#include "game/art/figures/figures.h"
#include "game/art/interface/interface.h"
#include "game/art/maps/maps.h"
#include "game/art/sound/sound.h"

bool GamePainter::sprite(std::string_view name, Picture& result)
{
    return paintCharacter(name, result) || paintPet(name, result) || paintMap(name, result) ||
           paintInterface(name, result);
}

bool GamePainter::clip(std::string_view name, Clip& result)
{
    return clipCharacter(name, result) || clipPet(name, result) || clipMap(name, result) ||
           clipInterface(name, result);
}

bool GamePainter::sound(std::string_view name, Samples& result) { return makeSound(name, result); }
