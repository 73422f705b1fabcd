#include "game/screens/lobby/MenuPopup.h"

#include "game/kit/look.h"
#include "game/kit/menus/MenuButton.h"

void MenuPopup::initMenuPopup(Entry opener, const std::vector<const MenuRow*>& rows)
{
    constexpr Vec2 spacing{292, 202};
    constexpr int linesInView = 5;
    const int count = static_cast<int>(rows.size()), lines = (count + 1) / 2;
    const float length = static_cast<float>(lines) * spacing.y + 20;
    // A line that is cut in half shows that there are more.
    const float view = lines <= linesInView ? length : (linesInView - 0.5f) * spacing.y;
    const Layout window =
        titledWindow(Layout(*this), {650, view + 90}, captionOf(designedRow(opener)),
                     {.band = opener == Entry::specialMenu ? Kit::titleBandPurple : Kit::titleBand});
    Ref<ScrollView> list;
    const Layout content = window.scroll(list, {0, -18}, {620, view});
    list->setLength(length);
    for (int index = 0; index < count; ++index) {
        Vec2 at = gridCell(index, 2, spacing, {0, -spacing.y / 2 - 14});
        if (index == count - 1 && count % 2) at.x = 0;
        menuButton(content, *rows[static_cast<std::size_t>(index)], at, MenuFace::Card).beforeOpen = {
            this, [this] { onSelectClose(); }};
    }
}
