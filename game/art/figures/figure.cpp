#include "game/art/figures/figure.h"

#include "engine/log.h"
#include "game/art/figures/parts.h"
#include "game/art/figures/sketch.h"

#include <algorithm>
#include <cmath>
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
    Fabric fabric;
};

// What is worn in one place, from the bottom up. The first piece tells sleeves, trouser legs and hair colour.
struct Pile : std::vector<Worn>
{
    std::string_view style() const { return empty() ? "bare" : front().part->behind; }
    Ramp color(std::size_t index) const { return empty() ? Ramp{} : front().colors[index]; }
};

struct Look
{
    Ramp skin = color("fair"), hairColor = color("brown");
    Pile head, face, mask, hair, extra, extra2, hat, over, top, legs, shoes, tool, tool2, slung, back, back2;
    std::string_view size = "normal", hands = "down", only, backhair = "yes";
    std::optional<Ramp> gloves;
    std::uint8_t alpha = 0; // 0: solid
};

void wear(Pile& pile, PartKind kind, std::string_view value, const Ramp& skin)
{
    std::string_view piece = cut(value, '/');
    const std::string_view name = cut(piece, ':');
    Worn worn;
    worn.part = findPart(kind, name);
    if (!worn.part) {
        if (name != "none") logError("no part of a figure is called " + std::string(name));
        return;
    }
    std::string_view defaults = worn.part->colors;
    for (Ramp& ramp : worn.colors) {
        const std::string_view own = cut(piece, ':'), usual = cut(defaults, ',');
        const std::string_view chosen = own.empty() ? usual : own;
        if (!chosen.empty()) ramp = chosen == "skin" ? skin : rampOf(chosen);
    }
    if (!value.empty()) {
        const Weave* weave = findWeave(cut(value, ':'));
        worn.fabric = {weave, worn.colors[0], value.empty() ? worn.colors[0] : rampOf(value)};
    } else if (kind == PartKind::Hair && !pile.empty()) {
        worn.fabric = pile.front().fabric;
    }
    pile.push_back(worn);
}

struct Slot
{
    std::string_view key;
    PartKind kind;
    Pile Look::*worn;
};
constexpr Slot slots[] = {
    {"head", PartKind::Head, &Look::head},    {"face", PartKind::Face, &Look::face},
    {"mask", PartKind::Face, &Look::mask},    {"hair", PartKind::Hair, &Look::hair},
    {"extra", PartKind::Extra, &Look::extra}, {"extra2", PartKind::Extra, &Look::extra2},
    {"hat", PartKind::Hat, &Look::hat},       {"over", PartKind::Extra, &Look::over},
    {"top", PartKind::Top, &Look::top},       {"legs", PartKind::Legs, &Look::legs},
    {"shoes", PartKind::Shoes, &Look::shoes}, {"tool", PartKind::Tool, &Look::tool},
    {"tool2", PartKind::Tool, &Look::tool2},  {"slung", PartKind::Tool, &Look::slung},
    {"back", PartKind::Back, &Look::back},    {"back2", PartKind::Back, &Look::back2},
};

Look read(std::string_view text)
{
    Look look;
    // Whoever says nothing else wears the most common things.
    wear(look.face, PartKind::Face, "boy", look.skin);
    wear(look.shoes, PartKind::Shoes, "flat", look.skin);
    wear(look.legs, PartKind::Legs, "long", look.skin);
    wear(look.top, PartKind::Top, "plain", look.skin);
    // The skin comes first, since clothes leave some of it bare; the last word on it holds.
    if (const std::size_t skin = text.rfind("skin="); skin != std::string_view::npos)
        look.skin = rampOf(text.substr(skin + 5, text.find(' ', skin) - skin - 5));
    while (!text.empty()) {
        std::string_view value = cut(text, ' ');
        if (value.empty()) continue;
        std::string_view key = cut(value, '=');
        const bool isAdded = key.ends_with('+');
        if (isAdded) key.remove_suffix(1);
        const auto slot = std::ranges::find(slots, key, &Slot::key);
        if (slot != std::end(slots)) {
            if (!isAdded) (look.*slot->worn).clear();
            wear(look.*slot->worn, slot->kind, value, look.skin);
            if (key == "hair") look.hairColor = look.hair.color(0);
        } else if (key == "size") {
            look.size = value;
        } else if (key == "hands") {
            look.hands = value;
        } else if (key == "only") {
            look.only = value;
        } else if (key == "backhair") {
            look.backhair = value;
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
    "G -8 0 #...#.#...#/.#.#...#.#./..#.....#../.#.#...#.#./#...#.#...#;G -4 5 ####/.rr./.rr.";
constexpr std::string_view sweat = "G 8 -8 .A./.a./aaa/aaa/.1.";

// The cut of a top on somebody, and of one that lies there by itself.
constexpr std::string_view wornTrunk = "p a -5 1 5 1 6 11 -6 11";
constexpr std::string_view emptyShirt = "p a -5 2 -2.8 1 -1.5 2.4 1.2 2.4 2.5 1 5 2 6 11 -6 11";
constexpr std::string_view emptyVest =
    "p a -3.8 1 -2.8 1 -1.5 3.4 1.2 3.4 2.5 1 3.6 1 3.8 4 5.5 6 6 11 -6 11 -5.5 6 -4 4";

// How broad and tall the trunk is, and where it starts.
struct Build
{
    std::string_view name;
    Vec2 trunk;
    float lower;     // pixels that neck and head lie lower
    float limbs;     // width of arms and legs
    float scale = 1; // of everything but the trunk
};
constexpr Build builds[] = {
    {"normal", {1, 1}, 0, 4.2f},
    {"kid", {0.9f, 0.82f}, 3, 3.8f},
    {"slim", {0.85f, 1}, 0, 3.4f},
    {"big", {1.35f, 1}, 0, 5.6f},
    {"huge", {1.7f, 1.05f}, 0, 5.6f},
    {"pet", {0.8f, 0.65f}, 7, 3.2f, 0.75f},
    // Too tall for the picture: for clothes without their wearer.
    {"closer", {1.6f, 1.8f}, -16, 6.6f, 1.6f},
    {"closest", {2, 2.5f}, -30, 8.6f, 2},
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
    FigurePainter(const Look& look, const Pose& pose, int room)
        : look(look), pose(pose), build(buildOf(look.size)),
          sketch(figureWidth + 2 * room, figureHeight + 2 * room),
          stand(figureStand + Vec2{static_cast<float>(room), static_cast<float>(room)})
    {
        if (pose.mood == Pose::Mood::Scared || pose.mood == Pose::Mood::Tired) return;
        const Hands& habit = handsOf(look.hands);
        frontHand += habit.front;
        backHand += habit.back;
        armsLast = habit.overHead;
    }

    Image paint()
    {
        if (shows("back")) {
            behind(look.back, shoulderBlades);
            behind(look.back2, shoulderBlades);
            front(look.slung, {neck + Vec2{9, 10} * scale, {-scale, scale}});
        }
        if (shows("head")) {
            behind(look.hat, head);
            if (look.backhair == "yes") behind(look.hair, head);
        }
        paintLegs();
        // Empty sleeves lie beneath their shirt.
        if (!shows("skin")) paintArms();
        paintTrunk();
        if (shows("skin") && !armsLast) paintArms();
        if (shows("back") && shows("trunk")) {
            front(look.back, shoulderBlades);
            front(look.back2, shoulderBlades);
        }
        if (shows("head")) paintHead();
        if (armsLast) paintArms();
        if (look.alpha) sketch.fade(look.alpha);
        // What hangs down lies on the stair of somebody who stands there.
        if (look.only.empty() && pose.mood != Pose::Mood::Scared)
            sketch.paint("R -60 1 120 40 clear", {stand}, {});
        if (pose.turn != 0) sketch.turn(pose.turn, stand - Vec2{0, 21});
        if (dropsBriefcase()) front(look.tool, {stand + Vec2{20, (300 - pose.turn) / 30 - 56}});
        return sketch.finish();
    }

private:
    bool shows(std::string_view region) const
    {
        return look.only.empty() || look.only.find(region) != look.only.npos;
    }

    // Head over heels he lets go of it, and it falls after him.
    bool dropsBriefcase() const
    {
        return pose.mood == Pose::Mood::Scared && pose.turn > 0 && !look.tool.empty() &&
               look.tool.front().part->name == "briefcase";
    }

    void paint(const Worn& worn, std::string_view recipe, const Anchor& place)
    {
        sketch.weave(worn.fabric);
        sketch.paint(recipe, place, {worn.colors, look.skin, look.hairColor});
        sketch.weave({});
    }
    void front(const Pile& pile, const Anchor& place)
    {
        for (const Worn& worn : pile) paint(worn, worn.part->front, place);
    }
    void behind(const Pile& pile, const Anchor& place)
    {
        for (const Worn& worn : pile) paint(worn, worn.part->behind, place);
    }
    void cover(Vec2 from, Vec2 to, float width, const Pile& clothes)
    {
        sketch.weave(clothes.front().fabric);
        sketch.limb(from, to, width, clothes.color(clothes.style() == "b" ? 1 : 0));
        sketch.weave({});
    }

    void paintLegs()
    {
        if (look.only == "shoes") {
            for (const Vec2 place : {Vec2{4, -24}, Vec2{-2, -14}}) behind(look.shoes, {stand + place});
        } else if (look.legs.style() != "none") {
            paintLeg(backHip, backFoot);
            paintLeg(frontHip, frontFoot);
        }
    }

    void paintLeg(Vec2 hip, Vec2 foot)
    {
        const std::string_view style = look.legs.style();
        const bool overShoe = style == "wide";
        const Vec2 ankle = foot - Vec2{0, 2 * scale};
        if (overShoe && shows("shoes")) front(look.shoes, {foot, {scale, scale}});
        if (shows("legs")) {
            if (shows("skin") && (style == "bare" || style == "short" || style == "capri"))
                sketch.limb(hip, ankle, build.limbs, look.skin);
            if (style == "short")
                cover(hip, mix(hip, ankle, 0.45f), build.limbs + 0.6f, look.legs);
            else if (style == "capri")
                cover(hip, mix(hip, ankle, 0.62f), build.limbs, look.legs);
            else if (overShoe)
                cover(hip, ankle - Vec2{0, 1.5f * scale}, build.limbs + 1.6f * scale, look.legs);
            else if (style != "bare")
                cover(hip, ankle, build.limbs, look.legs);
            for (const Worn& worn : look.legs)
                if (worn.part->behind == "knee")
                    paint(worn, worn.part->front, {mix(hip, ankle, 0.5f), {scale, scale}});
        }
        if (!overShoe && shows("shoes")) front(look.shoes, {foot, {scale, scale}});
    }

    void paintTrunk()
    {
        if (shows("trunk") && !look.top.empty()) {
            const std::string_view empty = look.top.style() == "bare" ? emptyVest : emptyShirt;
            paint(look.top.front(), shows("skin") ? wornTrunk : empty, trunk);
            front(look.top, trunk);
        } else if (shows("legs") && !look.legs.empty()) {
            paint(look.legs.front(), "b -5.5 8 11.5 3.5 a;R -0.3 9 0.8 0.8 a+", trunk); // the waistband
        }
        if (!shows("legs")) return;
        for (const Worn& worn : look.legs)
            if (worn.part->behind != "knee") paint(worn, worn.part->front, skirt);
    }

    void paintArms()
    {
        paintArm(backShoulder, backHand, look.tool2, true);
        paintArm(frontShoulder, frontHand, dropsBriefcase() ? Pile{} : look.tool, false);
    }

    void paintArm(Vec2 shoulder, Vec2 hand, const Pile& tool, bool mirrored)
    {
        const Anchor grip{hand, {mirrored ? -scale : scale, scale}};
        if (!shows("trunk")) {
            if (shows("tool")) front(tool, grip);
            return;
        }
        const std::string_view style = look.top.style();
        if (style != "bare" && style != "short")
            cover(shoulder, hand, build.limbs, look.top);
        else if (shows("skin"))
            sketch.limb(shoulder, hand, build.limbs, look.skin);
        if (style == "short") cover(shoulder, mix(shoulder, hand, 0.4f), build.limbs + 0.4f, look.top);
        if (!shows("skin")) return;
        front(tool, grip);
        sketch.paint(look.gloves ? "e 0 0 2.6 2.6 a" : "e 0 0 2.3 2.3 a", grip,
                     {{look.gloves.value_or(look.skin)}});
    }

    void paintHead()
    {
        if (look.head.empty()) sketch.paint("o 0 0 10.5 9.5 a", head, {{look.skin}});
        front(look.head, head);
        const bool calm = pose.mood == Pose::Mood::Calm || pose.mood == Pose::Mood::Blink ||
                          look.face.empty() || look.face.front().part->name == "none";
        if (calm)
            for (const Worn& worn : look.face) {
                const bool shut = pose.mood == Pose::Mood::Blink && !worn.part->behind.empty();
                paint(worn, shut ? worn.part->behind : worn.part->front, head);
            }
        const std::string_view fright = calm ? "" : pose.mood == Pose::Mood::Scared ? scared : tired;
        // Wide eyes are seen through any hair, but not through a mask; and the hair lies over that.
        if (!look.mask.empty()) sketch.paint(fright, head, {});
        front(look.mask, head);
        for (const Pile* pile : {&look.hair, &look.extra, &look.extra2, &look.hat, &look.over})
            front(*pile, head);
        if (look.mask.empty()) sketch.paint(fright, head, {});
        if (fright == tired) sketch.paint(sweat, head, {{color("sky")}});
    }

    const Look& look;
    const Pose& pose;
    const Build& build;
    Sketch sketch;
    Vec2 stand; // where the feet are
    bool armsLast = false;
    float scale = build.scale;
    Vec2 neck = stand + Vec2{0, build.lower - 20} + pose.body;
    Anchor head{stand + Vec2{-1, build.lower - 20 - std::round(9 * scale)} + pose.head, {scale, scale}};
    Anchor trunk{neck, build.trunk}, shoulderBlades{neck, {scale, scale}};
    // Whoever breathes out or crouches sinks into a skirt, or into the saddle.
    Anchor skirt{neck - Vec2{0, std::max(pose.body.y, 0.0f)}, build.trunk};
    float shoulders = 5 * build.trunk.x;
    Vec2 frontShoulder = neck + Vec2{-shoulders, 4 * scale},
         backShoulder = neck + Vec2{shoulders + 1, 4 * scale};
    Vec2 frontHand = neck + Vec2{-shoulders - 4 * scale, 9 * scale} + pose.frontHand;
    Vec2 backHand = neck + Vec2{shoulders + 5 * scale, 9 * scale} + pose.backHand;
    Vec2 frontHip = neck + Vec2{-3 * scale, 11 * build.trunk.y},
         backHip = neck + Vec2{3 * scale, 11 * build.trunk.y};
    Vec2 frontFoot = stand + Vec2{-4, -1} * scale + pose.frontFoot;
    Vec2 backFoot = stand + Vec2{3, -1} * scale + pose.backFoot;
};
}

Image paintFigure(std::string_view text, const Pose& pose, int room)
{
    const Look look = read(text);
    return FigurePainter(look, pose, room).paint();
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
