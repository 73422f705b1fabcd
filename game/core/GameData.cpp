#include "game/core/GameData.h"

#include "engine/input.h"
#include "game/core/records/characters.h"
#include "game/core/records/custom_parts.h"
#include "game/core/records/goods.h"
#include "game/core/records/modes.h"
#include "game/core/records/pets.h"

Catalogues::Catalogues() = default;
Catalogues::~Catalogues() = default;

GameData::GameData() = default;
GameData::~GameData() = default;

PlayerInfo& localPlayer() { return hub().playerInfo; }

void changeScreen(UI_SCENE scene)
{
    hub().UIScene = scene;
    hub().ChangeUI = true;
    World::current().input().enabled = false; // what is still seen would open its popups over the new screen
}
