#include "game/art/figures/figure.h"

#include "engine/log.h"
#include "game/art/figures/parts.h"
#include "game/art/figures/sketch.h"

#include <algorithm>
#include <optional>
#include <string>

namespace art {
namespace {
std::string_view cut(std::string_view& text, char separator)
{
    const std::size_t end = std::min(text.find(separator), text.size());
    const std::string_view word = text.substr(0, end);
    text.remove_prefix(std::min(end + 1, text.size()));
    return word;
}

Ramp rampOf(std::string_view name)
{
    if (const Ramp* found = findRamp(name)) return *found;
    logError("no paint is called " + std::string(name));
    return color("grey");
}

struct Worn
{
    const Part* part = nullptr;
    std::array<Ramp, 4> colors{};
    explicit operator bool() const { return part; }
    bool is(std::string_view name) const { return part && part->name == name; }
};

struct Look
{
    Ramp skin = color("fair"), hairColor = color("brown");
    Worn head, face, hair, extra, extra2, hat, top, legs, shoes, tool, tool2, back, back2;
    std::string_view size = "normal", hands = "down";
    std::optional<Ramp> gloves;
    std::uint8_t alpha = 0; // 0: solid
};

Worn wear(PartKind kind, std::string_view value, const Ramp& skin)
{
    Worn worn;
    const std::string_view name = cut(value, ':');
    worn.part = findPart(kind, name);
    if (!worn.part) {
        if (name != "none") logError("no part of a figure is called " + std::string(name));
        return worn;
    }
    std::string_view defaults = worn.part->colors;
    for (Ramp& ramp : worn.colors) {
        const std::string_view own = cut(value, ':'), usual = cut(defaults, ',');
        const std::string_view chosen = own.empty() ? usual : own;
        if (!chosen.empty()) ramp = chosen == "skin" ? skin : rampOf(chosen);
    }
    return worn;
}

struct Slot
{
    std::string_view key;
    PartKind kind;
    Worn Look::*worn;
};
constexpr Slot slots[] = {
    {"head", PartKind::Head, &Look::head},      {"face", PartKind::Face, &Look::face},
    {"hair", PartKind::Hair, &Look::hair},      {"extra", PartKind::Extra, &Look::extra},
    {"extra2", PartKind::Extra, &Look::extra2}, {"hat", PartKind::Hat, &Look::hat},
    {"top", PartKind::Top, &Look::top},         {"legs", PartKind::Legs, &Look::legs},
    {"shoes", PartKind::Shoes, &Look::shoes},   {"tool", PartKind::Tool, &Look::tool},
    {"tool2", PartKind::Tool, &Look::tool2},    {"back", PartKind::Back, &Look::back},
    {"back2", PartKind::Back, &Look::back2},
};

Look read(std::string_view text)
{
    Look look;
    // Whoever says nothing else wears the most common things.
    look.face = wear(PartKind::Face, "boy", look.skin);
    look.shoes = wear(PartKind::Shoes, "flat", look.skin);
    look.legs = wear(PartKind::Legs, "long", look.skin);
    look.top = wear(PartKind::Top, "plain", look.skin);
    // The skin comes first, since clothes leave some of it bare; the last word on it holds.
    if (const std::size_t skin = text.rfind("skin="); skin != std::string_view::npos)
        look.skin = rampOf(text.substr(skin + 5, text.find(' ', skin) - skin - 5));
    while (!text.empty()) {
        std::string_view value = cut(text, ' ');
        if (value.empty()) continue;
        const std::string_view key = cut(value, '=');
        const auto slot = std::ranges::find(slots, key, &Slot::key);
        if (slot != std::end(slots)) {
            look.*slot->worn = wear(slot->kind, value, look.skin);
            if (key == "hair") look.hairColor = look.hair.colors[0];
        } else if (key == "size") {
            look.size = value;
        } else if (key == "hands") {
            look.hands = value;
        } else if (key == "gloves") {
            look.gloves = rampOf(value);
        } else if (key == "clear") {
            look.alpha = 170;
        } else if (key != "skin") {
            logError("a figure has no " + std::string(key));
        }
    }
    return look;
}

// What eyes and mouth do when the figure doesn't just stand.
constexpr std::string_view scared =
    "G -8 -2 .###...###./#www#.#www#/#w#w#.#w#w#/#www#.#www#/.###...###.;G -4 4 .##./#rr#/#rr#/.##.";
constexpr std::string_view tired =
    "G -8 0 #...#.#...#/.#.#...#.#./..#.....#../.#.#...#.#./#...#.#...#;G -4 5 ####/.rr./.rr.;"
    "G 8 -8 .C./.c./ccc/ccc/.3.";

// How broad and tall the trunk is, and where it starts.
struct Build
{
    std::string_view name;
    Vec2 trunk;
    float lower; // pixels that neck and head lie lower
    float limbs; // width of arms and legs
};
constexpr Build builds[] = {
    {"normal", {1, 1}, 0, 4.2f},  {"kid", {0.9f, 0.82f}, 3, 3.8f},  {"slim", {0.85f, 1}, 0, 3.4f},
    {"big", {1.35f, 1}, 0, 5.6f}, {"huge", {1.7f, 1.05f}, 0, 5.6f},
};

const Build& buildOf(std::string_view name)
{
    for (const Build& build : builds)
        if (build.name == name) return build;
    logError("nobody is built " + std::string(name));
    return builds[0];
}

// Where somebody likes to keep the hands, in pixels from hanging down.
struct Hands
{
    std::string_view name;
    Vec2 front, back;
    bool overHead; // painted after the head
};
constexpr Hands habits[] = {
    {"down", {}, {}, false},
    {"guard", {-1, -7}, {-3, -5}, true},
    {"cheer", {-5, -16}, {1, -3}, true},
    {"up", {0, -29}, {0, -29}, false},
    {"hips", {3, -2}, {-3, -2}, false},
    {"ahead", {-3, -4}, {-10, -4}, true},
    {"wide", {-2, -6}, {2, -6}, false},
};

const Hands& handsOf(std::string_view name)
{
    for (const Hands& habit : habits)
        if (habit.name == name) return habit;
    logError("nobody holds the hands " + std::string(name));
    return habits[0];
}

class FigurePainter
{
public:
    FigurePainter(const Look& look, const Pose& pose)
        : look(look), pose(pose), build(buildOf(look.size)), sketch(figureWidth, figureHeight)
    {
        if (pose.mood == Pose::Mood::Scared || pose.mood == Pose::Mood::Tired) return;
        const Hands& habit = handsOf(look.hands);
        frontHand += habit.front;
        backHand += habit.back;
        armsLast = habit.overHead;
    }

    Image paint()
    {
        behind(look.back, {neck});
        behind(look.back2, {neck});
        behind(look.hat, {head});
        behind(look.hair, {head});
        paintLegs();
        sketch.paint("p a -5 1 5 1 6 11 -6 11", trunk, paints(look.top));
        front(look.top, trunk);
        front(look.legs, trunk);
        if (!armsLast) paintArms();
        front(look.back, {neck});
        front(look.back2, {neck});
        paintHead();
        if (armsLast) paintArms();
        if (look.alpha) sketch.fade(look.alpha);
        if (pose.turn != 0) sketch.turn(pose.turn, figureStand - Vec2{0, 21});
        return sketch.finish();
    }

private:
    Paints paints(const Worn& worn) const { return {worn.colors, look.skin, look.hairColor}; }
    void front(const Worn& worn, const Anchor& place)
    {
        if (worn) sketch.paint(worn.part->front, place, paints(worn));
    }
    void behind(const Worn& worn, const Anchor& place)
    {
        if (worn) sketch.paint(worn.part->behind, place, paints(worn));
    }

    void paintLegs()
    {
        const std::string_view style = look.legs ? look.legs.part->behind : "bare";
        if (style == "none") return;
        const Ramp& cloth = look.legs.colors[style == "b" ? 1 : 0];
        for (const auto& [hip, foot] : {std::pair{backHip, backFoot}, std::pair{frontHip, frontFoot}}) {
            const Vec2 ankle = foot - Vec2{0, 2};
            sketch.limb(hip, ankle, build.limbs, style == "bare" || style == "short" ? look.skin : cloth);
            if (style == "short") sketch.limb(hip, mix(hip, ankle, 0.45f), build.limbs + 0.6f, cloth);
            front(look.shoes, {foot});
        }
    }

    void paintArms()
    {
        paintArm(backShoulder, backHand, look.tool2, true);
        paintArm(frontShoulder, frontHand, look.tool, false);
    }

    void paintArm(Vec2 shoulder, Vec2 hand, const Worn& tool, bool mirrored)
    {
        const std::string_view style = look.top.part ? look.top.part->behind : "bare";
        const bool bare = style == "bare" || style == "short";
        sketch.limb(shoulder, hand, build.limbs, bare ? look.skin : look.top.colors[style == "b" ? 1 : 0]);
        if (style == "short")
            sketch.limb(shoulder, mix(shoulder, hand, 0.4f), build.limbs + 0.4f, look.top.colors[0]);
        front(tool, {hand, {mirrored ? -1.0f : 1.0f, 1}});
        if (!look.gloves)
            sketch.paint("e 0 0 2.3 2.3 s", {hand}, paints(look.head));
        else
            sketch.paint("e 0 0 2.6 2.6 a", {hand}, {{*look.gloves}, look.skin, look.hairColor});
    }

    void paintHead()
    {
        if (look.head)
            front(look.head, {head});
        else
            sketch.paint("o 0 0 10.5 9.5 s", {head}, paints(look.head));
        const bool shut = pose.mood == Pose::Mood::Blink && look.face && !look.face.part->behind.empty();
        const bool calm = pose.mood == Pose::Mood::Calm || pose.mood == Pose::Mood::Blink || !look.face ||
                          look.face.is("none");
        if (shut)
            behind(look.face, {head});
        else if (calm)
            front(look.face, {head});
        front(look.hair, {head});
        front(look.extra, {head});
        front(look.extra2, {head});
        front(look.hat, {head});
        if (calm) return;
        const Paints plain{{color("white"), color("red"), color("sky")}, look.skin, look.hairColor};
        sketch.paint(pose.mood == Pose::Mood::Scared ? scared : tired, {head}, plain);
    }

    const Look& look;
    const Pose& pose;
    const Build& build;
    Sketch sketch;
    bool armsLast = false;
    Vec2 neck = figureStand + Vec2{0, build.lower - 20} + pose.body;
    Vec2 head = figureStand + Vec2{-1, build.lower - 29} + pose.head;
    Anchor trunk{neck, build.trunk};
    float shoulders = 5 * build.trunk.x;
    Vec2 frontShoulder = neck + Vec2{-shoulders, 4}, backShoulder = neck + Vec2{shoulders + 1, 4};
    Vec2 frontHand = neck + Vec2{-shoulders - 4, 9} + pose.frontHand;
    Vec2 backHand = neck + Vec2{shoulders + 5, 9} + pose.backHand;
    Vec2 frontHip = neck + Vec2{-3, 11 * build.trunk.y}, backHip = neck + Vec2{3, 11 * build.trunk.y};
    Vec2 frontFoot = figureStand + Vec2{-4, -1} + pose.frontFoot;
    Vec2 backFoot = figureStand + Vec2{3, -1} + pose.backFoot;
};
}

Image paintFigure(std::string_view text, const Pose& pose)
{
    const Look look = read(text);
    return FigurePainter(look, pose).paint();
}

Image greyed(Image figure)
{
    const Ramp grey = color("grey");
    for (int y = 0; y < figure.height(); ++y)
        for (int x = 0; x < figure.width(); ++x) {
            const Color c = figure.at(x, y);
            if (!c.a || c == ink) continue;
            const int brightness = (c.r * 3 + c.g * 6 + c.b) / 10;
            figure.set(x, y, brightness > 200 ? grey.light : brightness > 110 ? grey.base : grey.dark);
        }
    return figure;
}
}
