#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/custom_parts.h"
#include "game/core/records/goods.h"
#include "game/core/records/modes.h"
#include "game/core/records/pets.h"

Catalogues::Catalogues() = default;
Catalogues::~Catalogues() = default;

void GameData::setSelectMode(MODE_ID mode)
{
    SelectMode = mode;
    logNote("SELECT MODE = " + std::string(enumName(mode)) + " !!!");
}
