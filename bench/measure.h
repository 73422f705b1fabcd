#pragma once
#include "engine/canvas_sdl.h"
#include "engine/raster.h"

#include <benchmark/benchmark.h>

#include <functional>
#include <string>
#include <vector>

class Player;
struct RunRules;

// A window of 720 × 1280 pixels on a machine without a GPU.
class Display
{
public:
    Display() { raster.drawInto(pixels.data(), width, height, width); }
    // Steps and draws the running game; the answer is the processor's time for it, in milliseconds.
    double frame();
    void prepare(); // what the window does while it waits for the next frame

private:
    static constexpr int width = 720, height = 1280;
    Image pixels{width, height};
    Raster raster;
    SdlCanvas canvas{raster};
};

double cpuMilliseconds(); // of this thread, so that other programs hardly count
double heldMegabytes();
double median(std::vector<double> values);
// Frames are measured by this: the median wouldn't notice what moves only in every third.
double mean(const std::vector<double>& values);
void ownEverything(); // characters, skins, pets, titles and parts

void leaveScreen(Player& player);          // for the lobby, also from a game that has to be played to its end
std::int64_t dayOf(const RunRules& rules); // on which it can be entered

// The measure of all drawn frames, taken anew so that both meet the same machine. No game may be running.
double infiniteRunFrame();

// What the game promises. Those that only one benchmark measures stand beside it.
struct Limit
{
    const char* counter;
    const char* title;
    double most;
};
constexpr Limit startLimit{"start_ms", "start to lobby, ms", 200};
constexpr Limit firstOpeningLimit{"first_ms", "opening for the first time, ms", 50};
constexpr Limit openingLimit{"again_ms", "opening again, ms", 16};
constexpr Limit frameLimit{"times_run", "drawn frame, in frames of the infinite run", 2};
constexpr Limit memoryLimit{"peak_MB", "memory, MB", 150};

// Shows the value in the benchmark's line, and counts it for the summary.
void report(benchmark::State& state, const Limit& limit, std::string name, double value);
void reportFrames(benchmark::State& state, std::string name, std::vector<double> frames,
                  double ofInfiniteRun);
// The mean time of what is repeated, in milliseconds. The number of rounds must be set, else some are counted
// twice.
double roundOf(benchmark::State& state, const std::function<void()>& work);
bool printSummary(); // the median and the worst for each limit; false when one is over

inline void once(benchmark::internal::Benchmark* timed)
{
    timed->Iterations(1)->UseManualTime()->Unit(benchmark::kMillisecond);
}
