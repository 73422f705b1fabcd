#include "engine/patches.h"

std::vector<Patch> patchesOf(const Image& image)
{
    std::vector<Patch> patches;
    std::vector<std::size_t> lastAt(
        static_cast<std::size_t>(image.width())); // of those that begin in a column
    for (int y = 0; y < image.height(); ++y)
        for (int from = 0, to = 0; from < image.width(); from = to) {
            const Color color = image.at(from, y);
            while (to < image.width() && image.at(to, y) == color) ++to;
            if (color.a == 0) continue;
            std::size_t& last = lastAt[static_cast<std::size_t>(from)];
            const auto goesOn = [&](const Patch& above) {
                return above.box.x == from && above.box.right() == to && above.box.bottom() == y &&
                       above.color == color;
            };
            if (patches.empty() || !goesOn(patches[last])) {
                last = patches.size();
                patches.push_back({{from, y, to - from, 0}, color});
            }
            ++patches[last].box.height;
        }
    return patches;
}
