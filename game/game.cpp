#include "game/game.h"

#include "engine/assets.h"
#include "engine/audio.h"
#include "game/art/painter.h"

Game::Game(GameOptions options)
{
    Surroundings surroundings;
    surroundings.clock = options.clock;
    surroundings.seed = options.seed;
    surroundings.assets = std::make_shared<Assets>("assets", std::make_shared<GamePainter>());
    running = std::make_unique<World>(std::move(surroundings));
}

Game::~Game() = default;

void Game::step(int frames)
{
    while (frames-- > 0) running->step();
}
