#include "game/art/rows/shelf.h"

#include "game/art/figures/sketch.h"
#include "game/art/interface/brush.h"
#include "game/art/interface/film.h"
#include "game/art/interface/items.h"
#include "game/art/painter.h"
#include "game/art/rows/motions.h"

namespace art {
namespace {
struct CreatureAct
{
    std::string_view suffix;
    Motion motion;
};
constexpr CreatureAct creatureActs[] = {{"_idle", Breathe}, {"_walk", Hop},    {"_left", Hop},
                                        {"_right", Hop},    {"_jump", Hop},    {"_appear", Appear},
                                        {"_attack", Lunge}, {"_hit", Flinch},  {"_damage", Flinch},
                                        {"_die", Topple},   {"_dead", Topple}, {"_drop", Topple}};

constexpr Timing waitingItem{8, 0.8f, true}, takenItem{7, 0.35f, false};

std::string inSmallLetters(std::string_view name)
{
    std::string result(name);
    for (char& c : result)
        if (c >= 'A' && c <= 'Z') c = static_cast<char>(c - 'A' + 'a');
    return result;
}

// Clips call their frames "flame_2", an AnimationManager calls them "flame2".
int takeAnyFrame(std::string_view& name)
{
    if (const int frame = takeFrame(name); frame >= 0) return frame;
    const std::size_t digits = name.find_last_not_of("0123456789") + 1;
    if (name.size() - digits > 2) return -1;
    const int number = static_cast<int>(toFloat(name.substr(digits)));
    name = name.substr(0, digits);
    return number - 1;
}

bool isOtherName(const ArtRow& row)
{
    return !row.from.empty() && row.as == Prop && row.motion == Still && row.recipe.empty() &&
           row.pixels.empty() && row.person.empty() && !row.paint && !row.landscape && !row.mirrored &&
           !row.grey;
}

Timing timingOf(const ArtRow& row, Motion motion, bool taken)
{
    if (row.as == StairItem) return taken ? takenItem : waitingItem;
    if (motion == Still && row.frames > 1) return {row.frames, 0.15f * static_cast<float>(row.frames), true};
    Timing timing = timingOf(motion);
    // A loop shows each painted frame equally long.
    if (timing.loops) timing.frames = (timing.frames + row.frames - 1) / row.frames * row.frames;
    return timing;
}

void applyOwnTiming(const ArtRow& row, Clip& clip)
{
    if (row.seconds > 0) clip.frameTime = row.seconds / static_cast<float>(clip.frames.size());
    if (row.repeat != AsItsMotion) clip.loops = row.repeat == Loop;
    if (row.events[0].number) clip.events.clear();
    for (const ClipEvent& event : row.events)
        if (event.number) clip.events.push_back(event);
}
}

void Shelf::add(std::span<const ArtRow> rows)
{
    for (const ArtRow& row : rows) {
        if (row.family || row.familyClips) families.push_back(&row);
        for (const std::string_view name : split(row.name, ' '))
            if (!pictures.emplace(inSmallLetters(name), &row).second) twice.emplace_back(name);
    }
}

void Shelf::add(std::span<const SoundRow> rows)
{
    for (const SoundRow& row : rows)
        for (const std::string_view name : split(row.name, ' '))
            if (!sounds.emplace(inSmallLetters(name), &row).second) twice.emplace_back(name);
}

const ArtRow* Shelf::find(std::string_view name) const
{
    const auto found = pictures.find(inSmallLetters(name));
    return found == pictures.end() || found->second->family || found->second->familyClips ? nullptr
                                                                                          : found->second;
}

Shelf::Act Shelf::findAct(std::string_view clip) const
{
    if (const ArtRow* row = find(clip)) return {row, row->motion};
    for (const std::string_view move : {"_turn", "_get"}) {
        const std::size_t at = clip.rfind(move);
        if (at == clip.npos) continue;
        const ArtRow* row =
            find(std::string(clip.substr(0, at)) + std::string(clip.substr(at + move.size())));
        if (row && row->as == StairItem) return {row, row->motion, move == "_get"};
    }
    for (const auto& [suffix, motion] : creatureActs) {
        const ArtRow* row =
            clip.ends_with(suffix) ? find(clip.substr(0, clip.size() - suffix.size())) : nullptr;
        if (row && row->as == Creature)
            return {row, suffix == "_idle" && row->motion != Still ? row->motion : motion};
    }
    return {};
}

bool Shelf::sprite(std::string_view name, Picture& result) const
{
    if (const ArtRow* row = find(name)) {
        result = row->film.empty() ? pictureOf(*row) : pictureCalled(split(row->film, ' ').front());
        return true;
    }
    for (const ArtRow* row : families)
        if (row->family && name.starts_with(row->name) && row->family(name, result)) return true;

    const int frame = takeAnyFrame(name);
    const auto [row, motion, taken] = frame < 0 ? Act{} : findAct(name);
    if (!row || !row->film.empty()) return false;
    const Timing timing = timingOf(*row, motion, taken);
    if (frame >= timing.frames || timing.frames == 1) return false;
    const int steps = timing.loops ? timing.frames : timing.frames - 1;
    const float moment = static_cast<float>(frame) / static_cast<float>(steps);
    const Picture still = pictureOf(*row, frame * row->frames / timing.frames);
    if (row->as == StairItem) {
        const Image thing = moved(still, motion == Still ? Glint : motion, moment, row->outline).image;
        const int room = (thing.height() - still.image.height()) / 2;
        const float place = row->stairOffset + static_cast<float>(room) * worldPerPixel * row->stairScale;
        result = itemFrame(thing, frame, taken, place, row->stairScale);
    } else {
        result = moved(still, motion, moment, row->outline);
    }
    return true;
}

bool Shelf::clip(std::string_view name, Clip& result) const
{
    for (const ArtRow* row : families)
        if (row->familyClips && name.starts_with(row->name) && row->familyClips(name, result)) return true;

    const auto [row, motion, taken] = findAct(name);
    if (!row) return false;
    if (!row->film.empty()) {
        result = {.frameTime = 0.12f, .loops = true};
        for (const std::string_view frame : split(row->film, ' ')) result.frames.emplace_back(frame);
    } else if (!isOtherName(*row) || !GamePainter().clip(row->from, result)) {
        const Timing timing = timingOf(*row, motion, taken);
        result =
            filmOf(name, timing.frames, timing.seconds / static_cast<float>(timing.frames), timing.loops);
        if (timing.frames == 1) result.frames = {std::string(name)};
        if (motion == Lunge) result.events = {{timing.frames / 2, 1}};
    }
    const bool isOwnName = find(name) == row;
    if (!isOwnName && motion == Hop) result.loops = name.ends_with("_walk") || name.ends_with("_idle");
    if (isOwnName || result.loops) applyOwnTiming(*row, result);
    return true;
}

bool Shelf::sound(std::string_view name, Samples& result) const
{
    const auto found = sounds.find(inSmallLetters(name));
    if (found != sounds.end()) result = soundOf(*found->second);
    return found != sounds.end();
}

std::vector<std::string> examplesOf(const ArtRow& family)
{
    std::vector<std::string> names;
    for (const std::string_view end : split(family.examples, ' '))
        names.push_back(std::string(family.name) + std::string(end));
    return names;
}

std::vector<std::string> clipsOf(const ArtRow& row, std::string_view name)
{
    const std::string own(name);
    if (row.family || row.familyClips) return {};
    if (row.as == StairItem) return {own + "_turn", own + "_get"};
    if (row.as == Creature)
        return {own + "_idle", own + "_walk", own + "_attack", own + "_hit", own + "_die"};
    if (!row.person.empty() && row.motion == Still && row.recipe.empty())
        return {own, own + "_left", own + "_attack"};
    return {own};
}
}
