#include "game/meta/custom/widgets/part_list.h"

#include "game/kit/NewEffectManager.h"

namespace custom {

Layout partWindow(const Layout& ui, std::string_view title, std::string_view band)
{
    return titledWindow(ui, windowSize, title, {.band = band, .at = {0, -16}});
}

ScrollGrid& partList(const Layout& ui, Vec2 at, float height, ScrollGrid::Build build)
{
    return scrollGrid(ui, at, {.view = {600, height}, .spacing = {145, 145}, .columns = partColumns}, 0,
                      std::move(build));
}

template <class Slot>
Button& partCell(const Layout& ui, Part<Slot> part, const CellLook& look, std::function<void()> touched)
{
    const std::string name =
        std::string(enumName(part.slot)) + "_" + std::string(partKey(part.slot, part.value));
    Button& button = ui.button(look.isActiveIcon ? Kit::windowCellOn : Kit::windowCell, {},
                               std::move(touched), {.size = {138, 138}, .name = name});
    const Layout cell(button, button.object());
    const bool isEmpty = part.value == 0 && isOptional(part.slot);
    cell.sprite(isEmpty ? "ui_custom_icon_empty" : part.icon(), {0, 3}).grey = look.isSpent;
    if constexpr (std::is_same_v<Slot, CUSTOM_ID>) {
        const std::string origin = partBadge(part.slot, part.value);
        if (!origin.empty()) cell.sprite(origin, {-44, -40});
    }
    if (look.count >= 2)
        cell.label(std::to_string(look.count), {24, -42}, within(Type::number, {70, 44}, Align::Right));
    if (look.isActiveIcon) cell.sprite(Kit::checkOn, {-47, 47}, {39, 39}).object().name = "chosen";
    if (look.isNew) badge(cell, {28, 50}).showNewAnimation();
    return button;
}

template Button& partCell(const Layout&, CharacterPart, const CellLook&, std::function<void()>);
template Button& partCell(const Layout&, PetPart, const CellLook&, std::function<void()>);

std::string countText(PartCount count)
{
    return std::to_string(count.owned) + "/" + std::to_string(count.total);
}

Label& plaque(const Layout& ui, std::string_view name, Vec2 at, float width, std::string_view words)
{
    const Layout strip = ui.group(name, at);
    strip.sprite(Kit::panelNumber, {}, {width, 48});
    return strip.label(words, {}, within(Type::onPicture, {width - 30, 40}));
}

}
