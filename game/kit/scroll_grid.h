#pragma once
#include "engine/layout.h"

#include <functional>
#include <map>
#include <vector>

struct ScrollGridLook
{
    Vec2 view;        // what is seen of it; the thumb takes the last 12 units of its width
    Vec2 spacing;     // from cell to cell
    int columns = 1;  // 1: a list
    bool sunk = true; // lies in a hollow of its window
};

// Cells that scroll, with a thumb when there are more than fit. Only the rows in view exist, so a cell keeps
// no state of its own: `build` draws it around its origin from what is true now.
//
//     cells = scrollGrid(window, {0, -40}, {.view = {600, 520}, .spacing = {145, 145}, .columns = 4}, count,
//                        [this](const Layout& cell, int index) { … });
class ScrollGrid : public Component
{
public:
    using Build = std::function<void(const Layout& cell, int index)>;
    void initScrollGrid(const ScrollGridLook& look, int count, Build build);

    void refresh();           // something has changed: the cells are built again before the next picture
    void setCount(int count); // other content, seen from its start
    void setRows(const std::vector<float>& heights); // the same for a list whose rows differ in height
    void scrollTo(int index);                        // as near to the middle as it goes
    ScrollView& view() const { return *list; }

    void lateFrame() override;

private:
    void layRows(const std::vector<float>& heights);
    float middleOf(int row) const;
    float length() const;
    void buildRow(int row);
    void placeThumb();

    ScrollGridLook look;
    int count = 0;
    std::vector<float> ends; // of the rows, from the top
    Build build;
    Ref<ScrollView> list;
    Ref<Plate> thumb;
    std::map<int, Ref<Object>> rows;
};

ScrollGrid& scrollGrid(const Layout& ui, Vec2 at, const ScrollGridLook& look, int count,
                       ScrollGrid::Build build);
