#pragma once
#include "game/meta/custom/widgets/part_list.h"

#include <optional>
#include <variant>

namespace custom {

// Sells the special parts that the player hasn't got, for points.
class CustomBoxSpecialManager : public Component
{
public:
    void initCustomBoxSpecial();

private:
    // Each slot begins a row with its title; the rest of its last row is left free.
    using Cell = std::variant<std::monostate, CUSTOM_ID, CharacterPart>;

    void _updateCustomSpecialShop();
    void _setCustomCellList();
    void buildCell(const Layout& cell, int index);
    void _selectIcon(std::optional<CharacterPart> part);
    void onSelectSpecialButton();
    void onSelectBuyButton(CharacterPart part);

    std::vector<Cell> _cellList;
    std::optional<CharacterPart> _customItemData;

    Ref<ScrollGrid> grid;
    Ref<Object> stage, specialCharacter, priceTag;
    Ref<Label> customNameLabel;
    Ref<Button> specialButton;
};

}
