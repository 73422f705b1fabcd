#pragma once
#include "game/kit/Popup.h"

#include <string>
#include <vector>

// All maps, stairs skins or button skins that are on show, as a grid. A touch closes it and leads the shop
// there.
class GoodsCollection : public Popup
{
public:
    struct Cell
    {
        int id = 0;
        std::string name;    // of its button
        std::string picture; // empty: the default, which is told in words and isn't counted
        bool isOwned = false, isOnSale = false, isEvent = false;
    };
    void initCollection(std::string_view title, int columns, std::vector<Cell> goods, Callback<int> onSelect);

private:
    void updateCell(const Layout& ui, const Cell& cell, float size);

    std::vector<Cell> _cellList;
    Callback<int> _onSelect;
};

void saleMark(const Layout& cell, Vec2 at);
