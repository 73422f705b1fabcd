#include "engine/life.h"

#include <vector>

namespace {
struct Slots
{
    std::vector<std::uint32_t> generation;
    std::vector<std::uint32_t> free;
};
// Never destroyed: objects with static life may go after everything else.
Slots& slots()
{
    static auto& all = *new Slots;
    return all;
}
}

bool Life::alive() const { return generation && slots().generation[slot] == generation; }

Living::Living()
{
    Slots& all = slots();
    if (all.free.empty()) {
        me.slot = static_cast<std::uint32_t>(all.generation.size());
        all.generation.push_back(1);
    } else {
        me.slot = all.free.back();
        all.free.pop_back();
    }
    me.generation = all.generation[me.slot];
}

Living::~Living()
{
    Slots& all = slots();
    if (++all.generation[me.slot]) all.free.push_back(me.slot);
}
