#pragma once
#include "game/kit/Popup.h"

class ScrollGrid;

// A shop covers the lobby: its goods lie in a list on a panel at the bottom, with what is said about the
// chosen one below them, and the chosen one itself is seen above the panel.
class ShopPopup : public Popup
{
public:
    void frame() override;
    void onSelectClose() override; // back to the lobby

protected:
    struct Shelf
    {
        std::size_t goods, columns;
        Vec2 spacing;
    };
    void buildShop(const Layout& ui, const Shelf& shelf);
    void scrollTo(std::size_t index);
    void updateCells();    // they are built again when they are seen
    Layout emptyDetails(); // the room below the list, 620 × 250
    static void showSale(const Layout& ui, Vec2 buttonAt,
                         float percent); // a tag on the price, if there is one
    virtual std::size_t chosen() const = 0;
    virtual void choose(std::size_t index) = 0;
    virtual void buildCell(const Layout& row, Vec2 at, std::size_t index) = 0;

private:
    void checkKeys();

    Shelf shelf{};
    Ref<ScrollGrid> list;
    Ref<Object> detailsPlace, details;
};
