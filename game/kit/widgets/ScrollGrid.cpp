#include "game/kit/scroll_grid.h"

#include "game/art/interface/names.h"

#include <algorithm>
#include <numeric>

namespace {
constexpr float gridMargin = 5; // above the first row and below the last
constexpr float thumbWidth = 6, shortestThumb = 40;

void dropRow(const Ref<Object>& row)
{
    row->setActive(false);
    row->destroy();
}
}

void ScrollGrid::initScrollGrid(const ScrollGridLook& gridLook, int cells, Build buildCell)
{
    look = gridLook;
    build = std::move(buildCell);
    const Layout ui(*this);
    if (look.sunk) ui.sprite(Kit::windowList, {}, look.view + Vec2{14, 14});
    ui.scroll(list, {}, look.view);
    thumb = ui.plate(rgb(0x7d6570), {look.view.x / 2 - thumbWidth, 0}, {thumbWidth, shortestThumb});
    setCount(cells);
}

float ScrollGrid::length() const { return (ends.empty() ? 0 : ends.back()) + 2 * gridMargin; }

float ScrollGrid::middleOf(int row) const
{
    const auto index = static_cast<std::size_t>(row);
    return gridMargin + ((row > 0 ? ends[index - 1] : 0) + ends[index]) / 2;
}

void ScrollGrid::refresh()
{
    for (const auto& [index, row] : rows) dropRow(row);
    rows.clear();
}

void ScrollGrid::setCount(int cells)
{
    count = cells;
    layRows(std::vector(static_cast<std::size_t>((count + look.columns - 1) / look.columns), look.spacing.y));
}

void ScrollGrid::setRows(const std::vector<float>& heights)
{
    count = static_cast<int>(heights.size());
    layRows(heights);
}

void ScrollGrid::layRows(const std::vector<float>& heights)
{
    ends.resize(heights.size());
    std::partial_sum(heights.begin(), heights.end(), ends.begin());
    list->setLength(length());
    list->scrollTo(0);
    refresh();
    placeThumb();
}

void ScrollGrid::scrollTo(int index)
{
    if (count == 0) return;
    list->scrollTo(middleOf(std::clamp(index, 0, count - 1) / look.columns) - look.view.y / 2);
}

void ScrollGrid::lateFrame()
{
    const auto rowAt = [this](float offset) {
        return static_cast<int>(std::ranges::upper_bound(ends, offset - gridMargin) - ends.begin());
    };
    const int first = rowAt(list->offset());
    const int last = std::min(rowAt(list->offset() + look.view.y), static_cast<int>(ends.size()) - 1);
    std::erase_if(rows, [&](const auto& entry) {
        const bool isGone = entry.first < first || entry.first > last;
        if (isGone) dropRow(entry.second);
        return isGone;
    });
    for (int row = first; row <= last; ++row)
        if (!rows.contains(row)) buildRow(row);
    placeThumb();
}

void ScrollGrid::buildRow(int row)
{
    const Layout line = Layout(*this, list->content()).group(rows[row], "row", {0, -middleOf(row)});
    const int first = row * look.columns;
    for (int index = first; index < std::min(count, first + look.columns); ++index)
        build(line.group("cell" + std::to_string(index), gridCell(index - first, look.columns, look.spacing)),
              index);
}

void ScrollGrid::placeThumb()
{
    const float hidden = length() - look.view.y;
    thumb->object().setActive(hidden > 2 * gridMargin);
    if (hidden <= 0) return;
    const float track = look.view.y - 2 * gridMargin;
    thumb->size.y = std::max(shortestThumb, track * look.view.y / length());
    thumb->object().position.y = (track - thumb->size.y) * (0.5f - list->offset() / hidden);
}

ScrollGrid& scrollGrid(const Layout& ui, Vec2 at, const ScrollGridLook& look, int count,
                       ScrollGrid::Build build)
{
    ScrollGrid& made = ui.root().addChild("grid", at).add<ScrollGrid>();
    made.initScrollGrid(look, count, std::move(build));
    return made;
}
