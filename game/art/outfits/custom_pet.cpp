#include "game/art/figures/figure.h"
#include "game/art/outfits/outfits.h"
#include "game/art/outfits/painters.h"

#include <array>

namespace art {
namespace {
struct PetFrame
{
    std::string_view suffix;
    bool standing; // hung up at the feet, else a stair below them, as all pets are
    Pose pose;
};

constexpr Pose::Mood calm = Pose::Mood::Calm;
constexpr PetFrame petFrames[] = {
    {"_idle_1", true, {}},
    {"_idle_2", true, {calm, {0, 1}, {}, {0, -1}, {0, -1}, {}, {}, 0}},
    {"_idle_3", true, {Pose::Mood::Blink, {0, 1}, {}, {0, -1}, {0, -1}, {}, {}, 0}},
    {"_left_1", false, {calm, {-1, -3}, {0, -3}, {3, -1}, {1, -3}, {-3, -4}, {3, -2}, 0}},
    {"_right_1", false, {calm, {-1, -3}, {0, -3}, {-2, -3}, {-3, 0}, {6, -2}, {-6, -4}, 0}},
    {"_land", false, {calm, {0, 2}, {0, 1}, {-1, -1}, {1, -1}, {-1, 0}, {1, 0}, 0}},
    {"_stand", false, {}},
};

struct PetMotion
{
    std::string_view suffix;
    std::array<std::string_view, 6> frames;
    float frameTime;
    bool loops;
};
constexpr PetMotion petMotions[] = {
    {"_idle", {"_idle_1", "_idle_2", "_idle_1", "_idle_2", "_idle_1", "_idle_3"}, 0.35f, true},
    {"_left", {"_left_1", "_land", "_stand"}, 0.07f, false},
    {"_right", {"_right_1", "_land", "_stand"}, 0.07f, false},
};

// The pet's own name, when the given one is that of a pet with this ending.
std::string_view petBefore(std::string_view name, std::string_view suffix)
{
    const bool fits = name.starts_with("custompet[") && name.ends_with(suffix);
    return fits ? name.substr(0, name.size() - suffix.size()) : std::string_view();
}
}

bool paintCustomPet(std::string_view name, Picture& result)
{
    for (const PetFrame& frame : petFrames) {
        const std::string look = lookOfCustomPet(petBefore(name, frame.suffix));
        if (look.empty()) continue;
        result.image = paintFigure(look, frame.pose);
        const Vec2 point = figureStand + Vec2{0, frame.standing ? -3 : 60 / unitsPerPixel - 3};
        result.pivot = {point.x / figureWidth, 1 - point.y / figureHeight};
        return true;
    }
    return false;
}

bool clipCustomPet(std::string_view name, Clip& result)
{
    for (const PetMotion& motion : petMotions) {
        const std::string_view pet = petBefore(name, motion.suffix);
        if (pet.empty()) continue;
        result = {.frames = {}, .frameTime = motion.frameTime, .loops = motion.loops, .events = {}};
        for (const std::string_view frame : motion.frames)
            if (!frame.empty()) result.frames.push_back(std::string(pet) + std::string(frame));
        return true;
    }
    return false;
}
}
