/*
 * Paints the frames of short clips: bursts of light, one of them with an icon, and bubbles that
 * hold an item or a character. clipBox describes the clip of a name, and paintBoxFrame paints one
 * frame of it. Both go through the same table and the same preview test, so a new clip has to be
 * known to both. They return false for names that are not theirs.
 */
#include "game/art/figures/figures.h"
#include "game/art/interface/brush.h"
#include "game/art/interface/film.h"
#include "game/art/interface/icons.h"
#include "game/art/interface/items.h"
#include "game/art/interface/panels.h"

namespace art {
namespace {
Picture pictureOf(std::string_view name)
{
    Picture picture;
    if (name.starts_with("icon_"))
        paintIcon(name.substr(5), picture);
    else
        paintPanel(name, picture);
    return picture;
}

// Halves are rounded down, so a part 5 pixels wide starts 2 pixels left of x.
void drawCentered(Image& image, const Image& part, int x, int y)
{
    image.draw(part, x - part.width() / 2, y - part.height() / 2);
}

// Light that breaks out, from the flash of the record.
void drawBurst(Image& image, int frame, int x, int y)
{
    Picture burst;
    // Frames 0 to 7 stand for the effects numbered 1 to 8. Any other frame draws nothing, so
    // callers may pass one that is too early or too late.
    if (frame >= 0 && frame < 8 && paintEffect("score_best_" + std::to_string(frame + 1), burst))
        drawCentered(image, burst.image, x, y);
}

// --- A burst about what was won.

struct Show
{
    std::string_view clip, icon;
};
constexpr Show shows[] = {
    {"share_newrecord", "icon_crown"}, {"popup_effect", ""}, {"buff_effect", ""}, {"ui_tutorial_change", ""}};
constexpr int showFrames = 10;

Image paintShow(const Show& show, int frame)
{
    Image image(84, 84);
    drawBurst(image, frame, 42, 42);
    if (!show.icon.empty()) {
        // The icon pops up: its own size in frame 0, then doubled, and 4 pixels higher in frame 1
        // only.
        const Image icon = pictureOf(show.icon).image.scaled(frame < 1 ? 1 : 2);
        drawCentered(image, icon, 42, 42 - (frame == 1 ? 4 : 0));
    }
    return image;
}

// --- What a beginner collects, and the characters that wait higher up: each in a bubble.

bool preview(std::string_view clip, std::string_view& what)
{
    if (!clip.starts_with("tutorial_item_") || !(clip.ends_with("_turn") || clip.ends_with("_get")))
        return false;
    // The prefix has 14 characters, so "tutorial_item_shirt_turn" leaves "shirt".
    what = clip.substr(14, clip.find_last_of('_') - 14);
    return true;
}

void paintPreview(std::string_view what, bool taken, int frame, Picture& result)
{
    constexpr std::pair<std::string_view, std::string_view> clothes[] = {
        {"shirt", "icon_shirt"}, {"shoes", "icon_shoe"},  {"bag", "icon_bag"},
        {"suit", "icon_suit"},   {"pants", "icon_pants"}, {"arrival", "icon_flag"}};
    Image inside;
    for (const auto& [name, icon] : clothes)
        if (name == what) inside = pictureOf(icon).image;
    // Names that are no clothes are tried as characters; if that fails too, the bubble stays
    // empty.
    if (Picture face; inside.width() == 0 && paintCharacter("ui_icon_" + std::string(what), face))
        inside = std::move(face.image);

    constexpr int size = 84, middle = size / 2;
    Image image(size, size);
    // A taken bubble rises 5 pixels a frame up to 20. A waiting one bobs by 0, 0, 1, 1, 2, 1, 1, 0
    // pixels, which ends where it began and so repeats smoothly.
    const int lift = taken ? std::min(frame * 5, 20) : (frame % 8 < 4 ? frame % 8 : 8 - frame % 8) / 2;
    // At rest the middle lies at 62, so the disc of radius 20 ends 2 pixels above the lower edge.
    const float y = static_cast<float>(size - 22 - lift);
    if (taken) drawBurst(image, frame - 1, middle, static_cast<int>(y));
    // The burst starts in frame 1 behind the bubble and goes on alone from frame 5, when the
    // bubble is gone.
    if (!taken || frame < 5) {
        // Each disc covers most of the one before, which leaves rings: the dark line, a white rim
        // and a blue shade at the lower right.
        fillDisc(image, middle, y, 20, ink);
        fillDisc(image, middle, y, 19, rgb(0xffffff));
        fillDisc(image, middle + 0.5f, y + 1, 18, rgb(0x9fdcff));
        fillDisc(image, middle, y, 17, rgb(0xd8f4ff));
        const int top = static_cast<int>(y) - inside.height() / 2;
        for (int row = 0; row < inside.height(); ++row)
            for (int column = 0; column < inside.width(); ++column) {
                const int x = middle - inside.width() / 2 + column;
                const float dx = static_cast<float>(x) + 0.5f - middle,
                            dy = static_cast<float>(top + row) + 0.5f - y;
                // Cuts the picture to a circle, so that its corners do not cover the rim.
                if (dx * dx + dy * dy < 18 * 18) image.blend(x, top + row, inside.at(column, row));
            }
        image.fillRect(middle - 12, static_cast<int>(y) - 13, 3, 2, rgb(0xffffff));
    }
    result.image = std::move(image);
    // Its place lies half a unit below the middle of its stair.
    result.pivot = {0.5f, -0.8f / 0.03f / size};
}
}

bool clipBox(std::string_view name, Clip& result)
{
    for (const Show& show : shows)
        if (show.clip == name) {
            // The number of frames here and the frames that paintShow tells apart belong together.
            result = filmOf(name, showFrames, 0.07f, false);
            return true;
        }
    std::string_view what;
    if (preview(name, what))
        result = filmOf(name, 8, name.ends_with("_get") ? 0.06f : 0.1f, name.ends_with("_turn"));
    else
        return false;
    return true;
}

bool paintBoxFrame(std::string_view name, Picture& result)
{
    const int frame = takeFrame(name);
    // A name without a usable frame is turned down before anything is painted.
    if (frame < 0) return false;
    for (const Show& show : shows)
        if (show.clip == name) {
            result.image = paintShow(show, frame);
            return true;
        }
    std::string_view what;
    if (preview(name, what))
        paintPreview(what, name.ends_with("_get"), frame, result);
    else
        return false;
    return true;
}
}
