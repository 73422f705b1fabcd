#include "game/art/figures/figure.h"
#include "game/art/figures/sketch.h"
#include "game/art/name_number.h"
#include "game/art/outfits/painters.h"

#include <algorithm>

namespace art {
namespace {
constexpr float iconUnits = 120;

// How the parts of a slot are shown on their own.
struct Display
{
    std::string_view slot, look;
};
constexpr Display displays[] = {
    {"body", "top=straps:white legs=boxers shoes=bare"},
    {"hair", "only=head head=bust"}, // long hair needs shoulders to fall on
    {"face", "only=head"},
    {"accessory", "only=head"},
    {"accessory2", "only=head"},
    {"top", "only=trunk,legs,shoes size=closer legs=none shoes=none"},
    {"pants", "only=legs,shoes size=closest shoes=none"},
    {"shoes", "only=shoes"},
    {"wing", "only=back"},
};

// What was painted, in the middle of a square that always covers the same room on the screen.
Picture asIcon(const Image& image)
{
    int left = image.width(), right = 0, top = image.height(), bottom = 0;
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x) {
            if (!image.at(x, y).a) continue;
            left = std::min(left, x), right = std::max(right, x);
            top = std::min(top, y), bottom = std::max(bottom, y);
        }
    const int width = right - left + 1, height = bottom - top + 1;
    const int side = std::max({width, height, 22});
    Picture icon{.image = Image(side, side), .borders = {}, .units = iconUnits / static_cast<float>(side)};
    icon.image.draw(image, (side - width) / 2 - left, (side - height) / 2 - top);
    return icon;
}

Image nothingWorn()
{
    Sketch sketch(30, 30);
    sketch.paint("a 0 0 9 0 360 3.4 silver;L -6 6 6 -6 3 silver", {{15, 15}}, {});
    return sketch.finish();
}

Image partAlone(bool isPet, std::string_view slot, std::string_view key)
{
    if (key == "empty") return nothingWorn();
    if (slot == "best") return recordStone(key);
    if (slot == "effect") return effectEmblem(key);
    const std::string_view part = lookOfPart(isPet, slot, key);
    if (part.empty()) return {};
    std::string look =
        isPet ? "skin=peach size=pet face=peteyes face+=petcalmmouth " : "skin=peach face=bright face+=calm ";
    look += std::ranges::find(displays, slot, &Display::slot)->look;
    if (slot != "top" && part.starts_with("tool")) look += " only=tool";
    return paintFigure(look + " " + std::string(part), {});
}
}

// "ui_custom_hair_icon_buzzcut", "ui_petcustom_body_rewardicon_white".
bool paintPartIcon(std::string_view name, Picture& result)
{
    const bool isPet = takePrefix(name, "ui_petcustom_");
    if (!isPet && !takePrefix(name, "ui_custom_")) return false;
    const std::vector<std::string_view> words = split(name, '_');
    if (words.size() != 3 || !words[1].ends_with("icon")) return false;
    const Image image = partAlone(isPet, words[0], words[2]);
    if (image.width() > 0) result = asIcon(image);
    return image.width() > 0;
}
}
