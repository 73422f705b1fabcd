#include "game/modes/adventure/stairs/painters.h"

#include "engine/random.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace adventure {
namespace {

constexpr float fullTurn = 2 * std::numbers::pi_v<float>;

// A strike's pictures: three as it comes, four in which it is deadly, and one as it goes.
constexpr int strikeFrames = 8, firstDeadlyFrame = 3;
constexpr int fallingHeights[] = {-92, -62, -34, -13, -16, -14, -13, -13};
constexpr int risingHeights[] = {17, 12, 2, -22, -20, -22, -20, 4};
constexpr std::string_view risingSkills[] = {"snake", "fire", "stem", "guardian"};

// The word before the last: "thorn" of "adventure_darkforest_trap_thorn_on".
std::string lastButOne(std::string_view name)
{
    const std::string_view front = name.substr(0, name.rfind('_'));
    return std::string(front.substr(front.rfind('_') + 1));
}

struct Veil
{
    BG_EFFECT effect;
    int frames;
    Color color;
    float inside, outside; // how much it covers about the climber, and at the edges
    float billows;         // and how much that drifts
    Color mote;
    int motes;
};
constexpr Veil veils[] = {
    {BG_EFFECT::night, 8, rgb(0x0a0c24), 0, 0.96f, 0.03f, rgb(0xe8f890), 14},
    {BG_EFFECT::fog, 12, rgb(0xdce8ec), 0.1f, 0.8f, 0.2f, {}, 0},
    {BG_EFFECT::spore, 12, rgb(0x88a838), 0.05f, 0.66f, 0.16f, rgb(0xf0b0f8), 60},
    {BG_EFFECT::spider, 12, rgb(0x282038), 0, 0.55f, 0, {}, 0},
    {BG_EFFECT::magicnight, 8, rgb(0x180c38), 0, 0.96f, 0.03f, rgb(0xa8d8ff), 22},
    {BG_EFFECT::magicfog, 12, rgb(0xd8a8f0), 0.1f, 0.8f, 0.2f, rgb(0xffffff), 18},
    {BG_EFFECT::magicfire, 8, rgb(0xd83c14), 0, 0.72f, 0.2f, rgb(0xffd860), 46},
};

// Spun from a corner; its threads sway.
void spinWeb(Image& image, Vec2 corner, float reach, float phase)
{
    constexpr float sector = fullTurn / 20;
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) {
            const Vec2 way = Vec2{static_cast<float>(x), static_cast<float>(y)} - corner;
            const float distance = std::hypot(way.x, way.y);
            if (distance > reach) continue;
            const float aside = std::abs(std::remainder(std::atan2(way.y, way.x), sector));
            const float ring = distance * (1 + 0.1f * std::cos(aside / sector * fullTurn / 2 + fullTurn / 2));
            const bool isThread = aside * distance < 0.55f || std::fmod(ring + 9 + std::sin(phase), 9.0f) < 1;
            if (isThread) image.blend(x, y, {240, 240, 255, 210});
        }
}

}

bool trapClip(std::string_view name, Clip& result)
{
    const std::string trap = "adventure_snare_" + lastButOne(name) + '_';
    const auto film = [&](std::string_view pictures, float frameTime) {
        result = {.frameTime = frameTime};
        for (const char picture : pictures) result.frames.push_back(trap + picture);
        return true;
    };
    if (name.ends_with("_idle")) return film("1", 1);
    if (name.ends_with("_on")) return film("2122", 0.07f);
    if (name.ends_with("_off")) return film("221", 0.08f);
    if (!name.ends_with("_attack")) return false;
    film("33443344", 0.05f);
    for (int frame = 0; frame < std::ssize(result.frames); ++frame)
        result.events.push_back({frame, frame + 1});
    return true;
}

bool skillClip(std::string_view name, Clip& result)
{
    if (!name.ends_with("_attack")) return false;
    result = {.frameTime = 0.07f};
    for (int frame = 0; frame < strikeFrames; ++frame) {
        result.frames.push_back("adventure_strike_" + lastButOne(name) + '_' + std::to_string(frame + 1));
        if (frame >= firstDeadlyFrame && frame < strikeFrames - 1) result.events.push_back({frame, frame});
    }
    return true;
}

bool strikePicture(std::string_view name, Picture& result)
{
    const int frame = name.back() - '1';
    if (frame < 0 || frame >= strikeFrames) return false;
    const std::string skill = lastButOne(name);
    const bool rises = std::ranges::count(risingSkills, skill) > 0;
    const int y = (rises ? risingHeights : fallingHeights)[frame];

    std::string recipe;
    if (frame >= firstDeadlyFrame && frame < strikeFrames - 1)
        recipe = frame % 2 ? "|P yellow 0 0 0 -30 8 -18 22 -26 17 -10 28 -6 18 0;"
                           : "|P white 0 0 0 -20 12 -30 13 -15 27 -16 18 -5 24 0;";
    if (!rises && frame < firstDeadlyFrame)
        recipe =
            "|R 5 " + std::to_string(y - 26) + " 1 14 white; R 0 " + std::to_string(y - 30) + " 1 14 white;";
    if (rises || frame < strikeFrames - 1)
        recipe += "i 0 " + std::to_string(y) + " adventure_shot_" + skill + ";";
    if (rises) recipe += "R -30 1 60 60 clear;";
    recipe += frame == strikeFrames - 1 ? "|e 11 -5 6 5 silver; e 0 -8 7 6 white" : "|R 16 -1 3 1 red";
    result = art::pictureOf({.recipe = recipe, .size = {60, 248}, .outline = false});
    return true;
}

Image paintVeil(BG_EFFECT effect, int frame)
{
    constexpr Vec2 climber{60, 126};
    const Veil& look = *std::ranges::find(veils, effect, &Veil::effect);
    const float time = static_cast<float>(frame) / static_cast<float>(look.frames), phase = time * fullTurn;
    Image image(veilSize.width, veilSize.height);
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) {
            const Vec2 at{static_cast<float>(x), static_cast<float>(y)};
            const float away =
                std::clamp((std::hypot(at.x - climber.x, at.y - climber.y) - 28) / 44, 0.0f, 1.0f);
            const float drift = std::sin(at.y / 8 + 1.6f * std::sin(at.x / 15 + phase)) * look.billows;
            const float cover =
                std::clamp(std::lerp(look.inside, look.outside, away) + drift * (0.3f + away), 0.0f, 1.0f);
            Color color = look.color;
            color.a = static_cast<std::uint8_t>(std::round(cover * 10) * 25); // in bands, as all shading is
            image.set(x, y, color);
        }

    Random random(static_cast<std::uint64_t>(effect));
    for (int mote = 0; mote < look.motes; ++mote) {
        const int x = random.range(0, image.width()), y = random.range(0, image.height());
        const float age = std::fmod(time + random.range(0.0f, 1.0f), 1.0f);
        Color color = look.mote;
        color.a = static_cast<std::uint8_t>(255 * std::sin(age * fullTurn / 2));
        image.fillRect(x + static_cast<int>(2 * std::sin(age * fullTurn)), y - static_cast<int>(age * 10),
                       1 + mote % 2, 1 + mote % 2, color);
    }
    if (effect == BG_EFFECT::spider) {
        spinWeb(image, {-1, 16}, 72, phase);
        spinWeb(image, {120, 50}, 60, -phase);
        spinWeb(image, {-1, 190}, 44, -phase);
    }
    return image;
}

}
