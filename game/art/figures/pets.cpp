#include "game/art/figures/figure.h"
#include "game/art/figures/figures.h"
#include "game/art/figures/pet_rows.h"
#include "game/art/figures/sketch.h"

#include "game/art/name_number.h"
#include <array>
#include <string>
#include <unordered_map>

namespace art {
namespace {
constexpr int width = 40, height = 34;
constexpr Vec2 stand{19, 32};
// Pets walk where the climber walked, whose place lies a stair below the feet.
constexpr Vec2 petWaitingPoint{0, -3}, petStepPoint{0, 60 / unitsPerPixel - 3};

// What a pet wins with each level that it has grown.
constexpr std::string_view medals[] = {
    "",
    "",
    "p red -1 6 -5 4 -5 9;p red -1 6 4 4 4 9;R -2 6 2 2 red+",
    "p gold -5 -6 -6 -12 -3 -9 0 -13 3 -9 6 -12 5 -6;R -1 -8 2 2 red",
    "p gold -5 -6 -6 -12 -3 -9 0 -13 3 -9 6 -12 5 -6;R -1 -8 2 2 sky;p red -1 6 -5 4 -5 9;p red -1 6 4 4 4 9",
    "e 0 -10 6 2 yellow;E 0 -10 4 0.8 yellow=",
    "e 0 -10 6 2 sky;E 0 -10 4 0.8 sky=;p gold -1 6 -5 4 -5 9;p gold -1 6 4 4 4 9",
    "p purple -5 -6 -7 -14 -3 -10 0 -16 3 -10 7 -14 5 -6;R -1 -9 2 2 yellow",
};

struct Step
{
    std::string_view suffix;
    float lift;      // of the whole pet
    float near, far; // how far the feet are ahead
    bool standing;
};
constexpr Step steps[] = {
    {"idle_1", 0, 0, 0, true},   {"idle_2", -1, 0, 0, true},   {"left_1", 3, -3, 2, false},
    {"left_2", 1, -1, 1, false}, {"right_1", 3, 2, -3, false}, {"right_2", 1, 1, -1, false},
    {"stand", 0, 0, 0, false},
};

Image paintPicture(const PetRow& pet, int level, const Step& step)
{
    Sketch sketch(width, height);
    const Paints paints = paintsOf(pet.colors);
    const bool quad = pet.build == Quad, floats = pet.build == Float;
    const bool breath = step.lift < 0;
    const float up = breath ? (floats ? 2.0f : -1.0f) : step.lift;
    const Vec2 face{quad ? 14.0f : stand.x, (quad ? 19.0f : floats ? 19.0f : 22.0f) - up};
    const Vec2 rump = Vec2{7, 6} + face + Vec2{0, breath ? -1.0f : 0.0f};

    sketch.paint(pet.behind, {face}, paints);
    if (quad) {
        const float ground = stand.y - 1 - std::max(up, 0.0f);
        for (const auto& [x, ahead] : {std::pair{15.0f, step.far}, std::pair{25.0f, step.far},
                                       std::pair{18.0f, step.near}, std::pair{23.0f, step.near}})
            sketch.limb({x, rump.y + 1}, {x + ahead, ground - 1}, 3, paints.own[0]);
        sketch.paint("o 0 0 7 4.8 a", {rump}, paints);
    } else if (!floats && !(pet.traits & NoFeet)) {
        const float ground = stand.y - 1 - std::max(up, 0.0f);
        const bool orange = pet.build == Blob && pet.colors.find("orange") != std::string_view::npos;
        const Ramp& foot = pet.build == Thing ? color("coal") : orange ? color("orange") : paints.own[0];
        sketch.limb({stand.x - 4 + step.far, ground}, {stand.x - 2 + step.far, ground}, 3, foot);
        sketch.limb({stand.x + 2 + step.near, ground}, {stand.x + 4 + step.near, ground}, 3, foot);
    }
    if (quad) sketch.paint("o 0 0 7 6.4 a", {face}, paints);
    if (pet.build == Blob) sketch.paint("o 0 1 7.4 8 a", {face}, paints);
    sketch.paint(pet.front, {face}, paints);
    if (!(pet.traits & NoFace)) {
        const Vec2 eyes{pet.traits & LeftFace ? -3.0f : 0.0f, pet.traits & HighFace  ? -4.0f
                                                              : pet.traits & LowFace ? 3.0f
                                                                                     : 0.0f};
        sketch.paint("G -5 -1 w#....w#/##....##/##....##;G -6 2 p........p", {face + eyes}, paints);
    }
    sketch.paint(medals[static_cast<std::size_t>(std::min(level, 7))], {face}, paints);
    return sketch.finish();
}

// Splits "dog2" into the pet and its level; names with a number of their own come first.
const PetRow* findPet(std::string_view name, int& level)
{
    static const auto byName = [] {
        std::unordered_map<std::string_view, const PetRow*> all;
        for (const PetRow& row : petRows()) all.emplace(row.name, &row);
        return all;
    }();
    level = 1;
    if (const auto found = byName.find(name); found != byName.end()) return found->second;
    if (name.empty() || name.back() < '2' || name.back() > '9') return nullptr;
    level = name.back() - '0';
    name.remove_suffix(1);
    const auto found = byName.find(name);
    return found == byName.end() ? nullptr : found->second;
}

}

bool paintPet(std::string_view name, Picture& result)
{
    int level = 1;
    const bool off = takePrefix(name, "ui_icon_pet_off_");
    if (off || takePrefix(name, "ui_icon_pet_")) {
        const PetRow* pet = findPet(name, level);
        if (!pet) return false;
        result.image = paintPicture(*pet, level, steps[0]);
        if (off) result.image = greyed(std::move(result.image));
        return true;
    }
    if (!takePrefix(name, "pet_")) return false;
    for (const Step& step : steps) {
        if (!name.ends_with(step.suffix)) continue;
        std::string_view key = name.substr(0, name.size() - step.suffix.size());
        if (!key.ends_with('_')) continue;
        key.remove_suffix(1);
        const PetRow* pet = findPet(key, level);
        if (!pet) continue;
        result.image = paintPicture(*pet, level, step);
        const Vec2 point = stand + (step.standing ? petWaitingPoint : petStepPoint);
        result.pivot = {point.x / width, 1 - point.y / height};
        return true;
    }
    return false;
}

bool clipPet(std::string_view name, Clip& result)
{
    if (!takePrefix(name, "Pet_")) return false;
    for (const std::string_view move : {"_idle", "_left", "_right"}) {
        const std::size_t at = name.find(move);
        if (at == std::string_view::npos) continue;
        // The level stands at the end: "dog_idle2".
        const std::string key = std::string(name.substr(0, at)) + std::string(name.substr(at + move.size()));
        int level = 1;
        if (!findPet(key, level)) continue;
        const std::string start = "pet_" + key + std::string(move) + "_";
        const bool idle = move == "_idle";
        result = {.frames = {start + "1", start + "2"},
                  .frameTime = idle ? 0.35f : 0.07f,
                  .loops = idle,
                  .events = {}};
        if (!idle) result.frames.push_back("pet_" + key + "_stand");
        return true;
    }
    return false;
}
}
