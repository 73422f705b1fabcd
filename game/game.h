#pragma once
#include "engine/world.h"

#include <memory>
#include <string>

class Painter;

// What the game is started with.
struct GameOptions
{
    std::string profile;              // folder of all that is written; empty: kept in memory only
    std::string language;             // "ko", "en" …; empty: the device's
    std::uint64_t seed = 0;           // 0: a different game each time
    bool sound = false;               // plays on the machine's loudspeakers
    std::shared_ptr<Clock> clock;     // the machine's, when unset
    std::shared_ptr<Painter> painter; // the game's own, when unset
};

// The whole game around its world: window, robot, tests and benchmarks all play this one.
class Game
{
public:
    explicit Game(GameOptions options = {});
    ~Game();
    World& world() { return *running; }
    void step(int frames = 1);
    // The window closes: what was earned is saved. False when it isn't on the disk.
    bool close();

private:
    std::unique_ptr<World> running;
};
