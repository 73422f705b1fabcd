#include "tests/support/layout_check.h"

#include "engine/input.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "tests/support/sight.h"

#include <algorithm>
#include <cmath>

namespace {
constexpr float smallestType = 18;
constexpr float slack = 4; // pictures have soft edges, and letters don't fill their line

// A label, a button, or a panel that keeps touches from what lies behind it.
struct Piece
{
    const Object* object = nullptr;
    const Label* label = nullptr;
    const Button* button = nullptr;
    Box whole, seen;

    bool isPanel() const { return button && button->blocksOnly; }
};

float alphaOf(const Object& object)
{
    return object.alpha * (object.parent() ? alphaOf(*object.parent()) : 1);
}

TextStyle fittedStyle(const Label& label) { return fitText(label.text(), label.style, label.size); }

// Text that is aligned to a side stands at that side of its room, or begins at its place when it has none.
Box lettersOf(const Label& label)
{
    const TextStyle style = fittedStyle(label);
    Vec2 size = measureText(label.text(), style);
    size.y -= style.size * (style.lineHeight - 0.9f);
    const float side = style.align == Align::Left ? -1 : style.align == Align::Right ? 1 : 0;
    return boxOf(label.object(), size, {side * (label.size.x - size.x) / 2, 0});
}

// A button may take touches beyond its picture.
Box faceOf(const Button& button)
{
    const Sprite* sprite = button.get<Sprite>();
    return sprite && sprite->area() != Vec2{} ? boxOf(button.object(), sprite->area()).cutTo(boxOf(button))
                                              : boxOf(button);
}

std::string describe(const Object& object)
{
    if (const Label* label = object.get<Label>()) {
        std::string words = label->text();
        std::ranges::replace(words, '\n', ' ');
        return "label \"" + words + '"';
    }
    const Button* button = object.get<Button>();
    const std::string kind = !button ? "list" : button->blocksOnly ? "panel" : "button";
    return kind + " '" + (object.parent() ? object.parent()->name + "/" : "") + object.name + "'";
}

// Those of the top popup, or of the whole screen, from back to front and without what a shade or a panel
// hides.
std::vector<Piece> piecesInFront()
{
    Object* popup = topPopup();
    std::vector<Piece> pieces;
    for (const Object* object : shownObjects(popup ? *popup : World::current().screen())) {
        const Box clip = clipOf(*object);
        if (const Button* button = object->get<Button>(); button && button->enabled()) {
            const Box box = faceOf(*button);
            if (box.contains(screenBox()) && (button->blocksOnly || object->get<Plate>())) pieces.clear();
            if (button->blocksOnly)
                std::erase_if(pieces, [&](const Piece& behind) {
                    return !liesBelow(*behind.object, *object->parent()) &&
                           box.contains(behind.seen.centre());
                });
            if (button->blocksOnly || alphaOf(*object) > 0.1f || !object->get<Visual>())
                pieces.push_back({object, nullptr, button, box, box.cutTo(clip)});
        }
        if (const Sprite* sprite = object->get<Sprite>();
            sprite && sprite->enabled() && alphaOf(*object) > 0.9f)
            std::erase_if(pieces, [&](const Piece& behind) { // one sign is laid over another
                return behind.label && boxOf(*object, sprite->size).contains(behind.whole);
            });
        const Label* label = object->get<Label>();
        if (label && label->enabled() && !label->text().empty() && alphaOf(*object) > 0.1f) {
            const Box box = lettersOf(*label);
            pieces.push_back({object, label, nullptr, box, box.cutTo(clip)});
        }
    }
    return pieces;
}

class LayoutCheck
{
public:
    std::set<std::string> complaints;

    LayoutCheck()
    {
        for (auto piece = pieces.begin(); piece != pieces.end(); ++piece) {
            if (piece->label) checkType(*piece->label);
            if (piece->isPanel() || piece->seen.isEmpty() || piece->whole.contains(screenBox())) continue;
            if (piece->button) checkReach(*piece);
            checkBounds(*piece, {pieces.begin(), piece});
            for (auto later = piece + 1; later != pieces.end(); ++later)
                if (collide(*piece, *later)) complain(*piece->object, "overlaps " + describe(*later->object));
        }
    }

private:
    void complain(const Object& about, const std::string& what)
    {
        complaints.insert(describe(about) + " " + what);
    }

    void checkType(const Label& label)
    {
        const float size = fittedStyle(label).size;
        if (size >= smallestType || size == label.style.size) return;
        complain(label.object(), "is shrunk to " + std::to_string(static_cast<int>(size)) + " units to fit " +
                                     std::to_string(std::lround(label.size.x)) + " x " +
                                     std::to_string(std::lround(label.size.y)));
    }

    void checkReach(const Piece& piece)
    {
        const bool isScrolledAway = !clipOf(*piece.object).contains(piece.whole.centre());
        if (isScrolledAway || !piece.button->isUsable() || placeToTouch(*piece.button)) return;
        const Object* cover = World::current().input().objectAt(piece.seen.centre());
        complain(*piece.object, "can't be touched" + (cover ? ": " + describe(*cover) + " covers it" : ""));
    }

    // What is centred on an edge, like a title, a badge or the close button, is meant to stand out.
    void checkBounds(const Piece& piece, std::span<const Piece> behind)
    {
        constexpr float edge = 22;
        if (!screenBox().grown(piece.button ? 3 * slack : slack).contains(piece.seen))
            return complain(*piece.object, "leaves the screen");
        for (auto ground = behind.rbegin(); ground != behind.rend(); ++ground) {
            const bool isWindow = ground->isPanel() && liesBelow(*piece.object, *ground->object->parent());
            const bool isItsButton = piece.label && ground->button && ground->object->get<Sprite>() &&
                                     liesBelow(*piece.object, *ground->object);
            if (!(isWindow || isItsButton) || !ground->whole.grown(-edge).contains(piece.seen.centre()))
                continue;
            if (!ground->whole.grown(slack).contains(piece.seen))
                complain(*piece.object, "leaves " + describe(*ground->object));
            return;
        }
    }

    static bool collide(const Piece& lower, const Piece& upper)
    {
        if (upper.isPanel() || liesBelow(*upper.object, *lower.object)) return false;
        const float allowed = lower.label && upper.label ? slack : 2.5f * slack;
        if (lower.seen.cutTo(upper.seen).grown(-allowed / 2).isEmpty()) return false;
        if (lower.label && upper.label) return lower.label->text() != upper.label->text(); // else a shadow
        if (lower.button && lower.whole.grown(slack).contains(upper.seen)) return false; // it lies on a card
        if (lower.button && upper.label && upper.object->getAbove<Button>() &&
            upper.seen.right - upper.seen.left < 70)
            return false; // the badge of a neighbour
        const bool isUnseen = upper.button && !upper.object->get<Sprite>();
        return !isUnseen || (lower.button && !upper.whole.contains(lower.seen));
    }

    const std::vector<Piece> pieces = piecesInFront();
};
}

std::set<std::string> layoutComplaints() { return LayoutCheck().complaints; }
