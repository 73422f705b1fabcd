#include "engine/app.h"
#include "game/game.h"

int main()
{
    Game game;
    return runWindow(game.world(), {});
}
