#include "game/screens/lobby/MenuPopup.h"

#include "game/kit/look.h"
#include "game/kit/menus/MenuButton.h"

namespace {
// Where everything stands, from the top of the list.
struct MenuPage
{
    struct Card
    {
        const MenuRow* row;
        Vec2 at;
    };
    MenuFace face;
    std::vector<Card> cards;
    std::vector<std::pair<int, float>> years;
    float length = 0;
};

MenuPage cardsInPairs(const std::vector<const MenuRow*>& rows)
{
    constexpr Vec2 spacing{292, 202};
    const int count = static_cast<int>(rows.size());
    MenuPage page{.face = MenuFace::Card};
    for (int index = 0; index < count; ++index) {
        Vec2 at = gridCell(index, 2, spacing, {0, -spacing.y / 2 - 14});
        if (index == count - 1 && count % 2) at.x = 0;
        page.cards.push_back({rows[static_cast<std::size_t>(index)], at});
    }
    page.length = static_cast<float>((count + 1) / 2) * spacing.y + 20;
    return page;
}

// There are many news: they stand in lines of three, under the year in which each event began.
MenuPage newsByYear(const std::vector<const MenuRow*>& rows)
{
    constexpr float width = 202, height = 182, headingHeight = 52;
    MenuPage page{.face = MenuFace::Tile};
    float top = -14;
    int column = 0, year = 0;
    for (const MenuRow* row : rows) {
        const int begun = row->order < since(2030, 12) ? 0 : yearOf(row->order);
        if (column == 3 || (column > 0 && begun != year)) {
            column = 0;
            top -= height;
        }
        if (std::exchange(year, begun) != begun) {
            page.years.emplace_back(begun, top - headingHeight / 2);
            top -= headingHeight;
        }
        page.cards.push_back({row, {static_cast<float>(column++ - 1) * width, top - height / 2}});
    }
    page.length = height - top + 6;
    return page;
}
}

void MenuPopup::initMenuPopup(Entry opener, const std::vector<const MenuRow*>& rows)
{
    constexpr float mostInView = 909; // cuts a line in half, which shows that there are more
    const MenuPage page = opener == Entry::newsMenu ? newsByYear(rows) : cardsInPairs(rows);
    const float view = std::min(page.length, mostInView);
    const Layout window =
        titledWindow(Layout(*this), {650, view + 90}, captionOf(designedRow(opener)),
                     {.band = opener == Entry::specialMenu ? Kit::titleBandPurple : Kit::titleBand});
    Ref<ScrollView> list;
    const Layout content = window.scroll(list, {0, -18}, {620, view});
    list->setLength(page.length);
    for (const auto& [year, y] : page.years)
        content.label(std::to_string(year), {0, y}, within(Type::heading, {300, 44}));
    for (const auto& [row, at] : page.cards)
        menuButton(content, *row, at, page.face).beforeOpen = {this, [this] { onSelectClose(); }};
}
