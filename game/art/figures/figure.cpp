#include "game/art/figures/figure.h"

#include "engine/log.h"
#include "game/art/figures/parts.h"
#include "game/art/figures/sketch.h"

#include <string>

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
    logOnce("no paint is called " + std::string(name));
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
    std::string_view size = "normal";
    bool bare = false;
};

Worn wear(PartKind kind, std::string_view value)
{
    Worn worn;
    const std::string_view name = cut(value, ':');
    worn.part = findPart(kind, name);
    if (!worn.part) {
        if (name != "none") logOnce("no part of a figure is called " + std::string(name));
        return worn;
    }
    std::string_view defaults = worn.part->colors;
    for (Ramp& ramp : worn.colors) {
        const std::string_view own = cut(value, ':'), usual = cut(defaults, ',');
        const std::string_view chosen = own.empty() ? usual : own;
        if (!chosen.empty()) ramp = rampOf(chosen);
    }
    return worn;
}

Look read(std::string_view text)
{
    Look look;
    while (!text.empty()) {
        std::string_view value = cut(text, ' ');
        if (value.empty()) continue;
        const std::string_view key = cut(value, '=');
        if (key == "skin")
            look.skin = rampOf(value);
        else if (key == "size")
            look.size = value;
        else if (key == "head")
            look.head = wear(PartKind::Head, value);
        else if (key == "face")
            look.face = wear(PartKind::Face, value);
        else if (key == "hair")
            look.hair = wear(PartKind::Hair, value), look.hairColor = look.hair.colors[0];
        else if (key == "extra")
            look.extra = wear(PartKind::Extra, value);
        else if (key == "extra2")
            look.extra2 = wear(PartKind::Extra, value);
        else if (key == "hat")
            look.hat = wear(PartKind::Hat, value);
        else if (key == "top")
            look.top = wear(PartKind::Top, value);
        else if (key == "legs")
            look.legs = wear(PartKind::Legs, value);
        else if (key == "shoes")
            look.shoes = wear(PartKind::Shoes, value);
        else if (key == "tool")
            look.tool = wear(PartKind::Tool, value);
        else if (key == "tool2")
            look.tool2 = wear(PartKind::Tool, value);
        else if (key == "back")
            look.back = wear(PartKind::Back, value);
        else if (key == "back2")
            look.back2 = wear(PartKind::Back, value);
        else
            logOnce("a figure has no " + std::string(key));
    }
    return look;
}

// What eyes and mouth do when the figure doesn't just stand.
constexpr std::string_view blinking = "G -7 1 ss.....ss/##.....##/ss.....ss";
constexpr std::string_view scared =
    "G -8 -2 .###...###./#www#.#www#/#w#w#.#w#w#/#www#.#www#/.###...###.;G -4 4 .##./#rr#/#rr#/.##.";
constexpr std::string_view tired =
    "G -8 0 #...#.#...#/.#.#...#.#./..#.....#../.#.#...#.#./#...#.#...#;G -4 5 ####/.rr./.rr.;"
    "G 8 -8 .C./.c./ccc/ccc/.3.";

class FigurePainter
{
public:
    FigurePainter(const Look& look, const Pose& pose)
        : look(look), pose(pose), sketch(figureWidth, figureHeight)
    {}

    Image paint()
    {
        behind(look.back, neck);
        behind(look.back2, neck);
        behind(look.hat, head);
        behind(look.hair, head);
        behind(look.head, head);
        behind(look.tool, frontHand);
        behind(look.tool2, backHand);
        paintLegs();
        front(look.top, neck);
        if (look.legs) front(look.legs, neck);
        paintArm(backShoulder, backHand, look.tool2);
        paintArm(frontShoulder, frontHand, look.tool);
        front(look.back, neck);
        paintHead();
        if (pose.turn != 0) sketch.turn(pose.turn, {24, 30});
        return sketch.finish();
    }

private:
    Paints paints(const Worn& worn) const { return {worn.colors, look.skin, look.hairColor}; }
    void front(const Worn& worn, Vec2 place)
    {
        if (worn) sketch.paint(worn.part->front, place, paints(worn));
    }
    void behind(const Worn& worn, Vec2 place)
    {
        if (worn) sketch.paint(worn.part->behind, place, paints(worn));
    }

    void paintLegs()
    {
        if (look.legs.is("long")) {
            leg(backHip, backFoot, look.legs.colors[0]);
            leg(frontHip, frontFoot, look.legs.colors[0]);
        } else {
            leg(backHip, backFoot, look.skin);
            leg(frontHip, frontFoot, look.skin);
        }
    }

    void leg(Vec2 hip, Vec2 foot, const Ramp& ramp)
    {
        sketch.limb(hip, foot - Vec2{0, 2}, 4.4f, ramp);
        front(look.shoes, foot);
    }

    void paintArm(Vec2 shoulder, Vec2 hand, const Worn& tool)
    {
        const Ramp& sleeve = look.top ? look.top.colors[0] : look.skin;
        sketch.limb(shoulder, hand, 4.2f, sleeve);
        front(tool, hand);
        sketch.paint("e 0 0 2.3 2.3 s", hand, paints(look.head));
    }

    void paintHead()
    {
        if (look.head)
            front(look.head, head);
        else
            sketch.paint("o 0 0 10.5 9.5 s", head, paints(look.head));
        if (pose.mood == Pose::Mood::Calm || !look.face) front(look.face, head);
        front(look.hair, head);
        front(look.extra, head);
        front(look.extra2, head);
        front(look.hat, head);
        const Paints plain{{color("white"), color("red"), color("sky")}, look.skin, look.hairColor};
        if (pose.mood == Pose::Mood::Blink) sketch.paint(blinking, head, plain);
        if (pose.mood == Pose::Mood::Scared) sketch.paint(scared, head, plain);
        if (pose.mood == Pose::Mood::Tired) sketch.paint(tired, head, plain);
    }

    const Look& look;
    const Pose& pose;
    Sketch sketch;
    Vec2 neck = Vec2{24, 31} + pose.body, head = Vec2{23, 22} + pose.head;
    Vec2 frontShoulder = neck + Vec2{-5, 4}, backShoulder = neck + Vec2{6, 4};
    Vec2 frontHand = neck + Vec2{-9, 9} + pose.frontHand, backHand = neck + Vec2{10, 9} + pose.backHand;
    Vec2 frontHip = neck + Vec2{-3, 11}, backHip = neck + Vec2{3, 11};
    Vec2 frontFoot = Vec2{20, 50} + pose.frontFoot, backFoot = Vec2{27, 50} + pose.backFoot;
};
}

Image paintFigure(std::string_view text, const Pose& pose)
{
    const Look look = read(text);
    return FigurePainter(look, pose).paint();
}
