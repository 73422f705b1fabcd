// Every named screen: how long it takes to open, and its drawn frame, which is the time of its line.
#include "bench/measure.h"
#include "game/kit/named_screens.h"
#include "tests/support/sample_game.h"

namespace {
// From the touch to the first picture, or the longest of the frames in which it pops up, if that is longer.
double opening(Display& display, const TemplateRow& row)
{
    if (row.sample) row.sample();
    display.frame();
    const double start = cpuMilliseconds();
    previewScreen(row);
    display.frame();
    double longest = cpuMilliseconds() - start;
    for (int frame = 0; frame < 24; ++frame) {
        display.prepare();
        longest = std::max(longest, display.frame());
    }
    return longest;
}

// The mean of a second's frames, once the screen has come to rest.
double steadyFrame(Display& display)
{
    constexpr int settling = 48, measured = 60;
    std::vector<double> frames;
    for (int frame = 0; frame < settling + measured; ++frame) {
        display.prepare();
        const double time = display.frame();
        if (frame >= settling) frames.push_back(time);
    }
    return mean(frames);
}

void visitScreen(benchmark::State& state, const TemplateRow* row)
{
    constexpr int starts = 3;
    for (auto _ : state) {
        const double ofInfiniteRun = infiniteRunFrame();
        std::vector<double> first, again, frames;
        for (int start = 0; start < starts; ++start) {
            SampleGame game({.language = start == 1 ? "en" : "ko"});
            Display display;
            first.push_back(opening(display, *row));
            frames.push_back(steadyFrame(display));
            leaveScreen(game);
            again.push_back(opening(display, *row));
        }
        const std::string name(row->name);
        report(state, firstOpeningLimit, name, median(first));
        report(state, openingLimit, name, median(again));
        reportFrames(state, name, frames, ofInfiniteRun);
    }
}

[[maybe_unused]] const bool areScreensListed = [] {
    for (const NamedScreen& screen : namedScreens()) {
        const std::string name =
            "Screens/" + std::string(screen.feature) + "/" + std::string(screen.row->name);
        once(benchmark::RegisterBenchmark(name.c_str(), visitScreen, screen.row));
    }
    return true;
}();
}
