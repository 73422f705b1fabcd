#pragma once
#include "engine/layout.h"

#include <array>
#include <string>
#include <vector>

class ClipPlayer;

// The cabinets. One is 560 units wide, and reaches 290 above and 200 below the middle of its reels.
enum class SlotCabinet { normal, gold, crystal, custompoint };

// A slot machine with a face, a lever and three reels. It only shows: the prize is granted before the spin.
class SlotMachine : public Component
{
public:
    // The symbols are pictures of up to 120 units.
    void initSlotMachine(SlotCabinet cabinet, std::vector<std::string> symbols);

    // Spins for two seconds, stops reel by reel on the prize and cheers; its popup should be busy meanwhile.
    void spin(std::string prize, Callback<> ended);

private:
    struct Reel
    {
        std::array<Ref<Sprite>, 3> cells;
        std::string face; // where it stops
    };

    Routine play(Callback<> ended);
    void turnReel(int index, float symbolsToGo);
    void start();
    void cheer();
    void rest();

    std::vector<std::string> symbols;
    std::array<Reel, 3> reels;
    std::array<Ref<Object>, 2> ears;
    Ref<Object> body, lever, rays, mustache, tray;
    Ref<ClipPlayer> eyes, lights;
};

SlotMachine& slotMachine(const Layout& ui, Vec2 at, SlotCabinet cabinet, std::vector<std::string> symbols);
