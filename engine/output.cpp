#include "engine/output.h"

#include <algorithm>
#include <numeric>

FoldedImage::FoldedImage(Image whole)
    : lines(std::move(whole)), rows(static_cast<std::size_t>(lines.height()))
{
    std::iota(rows.begin(), rows.end(), 0);
}

Image FoldedImage::unfolded() const
{
    Image whole(width(), height());
    Color* to = whole.data();
    for (const std::ptrdiff_t line : rows) to = std::copy_n(lines.data() + line * width(), width(), to);
    return whole;
}
