/*
 * Gives the benchmarks their clocks, a well-stocked player and a common record of results. Values
 * handed to report or reportFrames show in the benchmark's own line and are also kept in one map,
 * grouped by the title of their limit. After all benchmarks have run, printSummary reads that map,
 * prints it and decides whether every limit was kept.
 */
#include "bench/measure.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/parts.h"
#include "game/profile/UserData.h"
#include "game/screens/LobbyUIManager.h"
#include "tests/support/player.h"

#include <malloc.h>

#include <algorithm>
#include <cstdio>
#include <ctime>
#include <map>
#include <numeric>

namespace {
struct Measured
{
    Limit limit;
    // Sorted from the highest value down; a multimap, so that equal values don't displace each
    // other.
    std::multimap<double, std::string, std::greater<>> worstFirst;
};
std::map<std::string, Measured> measured;

template <class Slot> void ownAllParts()
{
    for (const Slot slot : outfitSlots<Slot>())
        for (const std::uint8_t value : partsOf(slot)) grantPart(slot, value);
}
}

double Display::frame()
{
    const double start = cpuMilliseconds();
    World::current().step();
    canvas.draw(World::current(), WindowFit::of(width, height));
    return cpuMilliseconds() - start;
}

void Display::prepare()
{
    constexpr double pause = 8;
    const double start = cpuMilliseconds();
    // The time is asked only between two pieces of work, so a long last piece can overrun the 8
    // ms. It ends sooner when prepareNext answers false.
    while (cpuMilliseconds() - start < pause && canvas.prepareNext()) {
    }
}

double cpuMilliseconds()
{
    timespec now{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &now);
    return static_cast<double>(now.tv_sec) * 1e3 + static_cast<double>(now.tv_nsec) / 1e6;
}

// Adds the blocks in use on the heap to those that malloc has mapped separately; the large ones
// would be missing otherwise.
double heldMegabytes() { return static_cast<double>(mallinfo2().uordblks + mallinfo2().hblkhd) / (1 << 20); }

double median(std::vector<double> values)
{
    std::ranges::sort(values);
    // With an even count this is the upper of the two middle values: of 1, 2, 3, 4 it is 3. An
    // empty list throws.
    return values.at(values.size() / 2);
}

double mean(const std::vector<double>& values)
{
    return std::reduce(values.begin(), values.end()) / static_cast<double>(values.size());
}

void ownEverything()
{
    for (auto& [charID, character] : hub().CharacterPath) {
        character.isActive = true;
        for (CharacterSkinInfo& skin : character.skinList) skin.isActive = true;
        user().updateCharUnlock(charID, false);
        user().charBestDictionary.set(charID, 10 * number(charID));
        // Starts at 1: the first skin is made active above but gets no unlock record of its own.
        for (int skin = 1; skin < std::ssize(character.skinList); ++skin)
            user().updateSkinUnlock(charID, skin, false);
    }
    for (const auto& [petID, pet] : hub().PetPath) user().updatePetUnlock(petID, false);
    for (const auto& [charID, titles] : hub().characterTitleConditionDic)
        for (const auto& [key, title] : titles) user().setCharTitleReward(charID, key, false);
    ownAllParts<CUSTOM_ID>();
    ownAllParts<PET_CUSTOM_ID>();
    flushSave();
}

void leaveScreen(Player& player)
{
    // When the lobby can't be reached from here, the game scene is opened anew and the way is
    // tried once more.
    if (player.reachLobby()) return;
    openGameScene(World::current());
    player.wait(0.5f);
    player.reachLobby();
}

void report(benchmark::State& state, const Limit& limit, std::string name, double value)
{
    state.counters[limit.counter] = value;
    // The first value under a title creates its entry; later ones join it and keep the limit
    // stored then.
    measured.try_emplace(limit.title, limit).first->second.worstFirst.emplace(value, std::move(name));
}

void reportFrames(benchmark::State& state, std::string name, std::vector<double> frames, double ofInfiniteRun)
{
    const double frame = mean(frames);
    // The library wants seconds, the frames are in milliseconds. A mean of 6 ms against 3 ms for
    // the infinite run is reported as 2, which just keeps the limit.
    state.SetIterationTime(frame / 1000);
    report(state, frameLimit, std::move(name), frame / ofInfiniteRun);
}

double roundOf(benchmark::State& state, const std::function<void()>& work)
{
    const double start = cpuMilliseconds();
    for (auto _ : state) work();
    return (cpuMilliseconds() - start) / static_cast<double>(state.iterations());
}

bool printSummary()
{
    bool isWithin = true;
    for (const auto& [title, each] : measured) {
        const auto& [limit, worstFirst] = each;
        // An entry exists only once report has added a value, so there is always a middle one.
        const double middle = std::next(worstFirst.begin(), std::ssize(worstFirst) / 2)->first;
        std::printf("\n%s: at most %g, median of %zu: %.2f\n", limit.title, limit.most, worstFirst.size(),
                    middle);
        for (int named = 0; const auto& [value, name] : worstFirst) {
            const bool isOver = value > limit.most;
            // The three worst are printed in any case, further ones only while they are over. With
            // a limit of 50, the values 70, 60, 55, 52, 40 give four lines. The order makes it
            // right to stop at the first that isn't over.
            if (++named > 3 && !isOver) break;
            std::printf("%9.2f  %s%s\n", value, name.c_str(), isOver ? "  OVER" : "");
            isWithin &= !isOver;
        }
    }
    return isWithin;
}
