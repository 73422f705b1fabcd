/*
 * Lays a ring of twelve reward cells and puts the piece on the cell that the profile names.
 */
#include "game/events/newyear2020/board.h"

#include "game/events/newyear2020/event.h"
#include "game/kit/widgets.h"

namespace newyear2020 {

Vec2 getUnitPosition(int cell, float spacing)
{
    // In half spacings, so neighbours lie 2 apart: with a spacing of 100, cell 1 is at (150, -50).
    constexpr Vec2 ring[EVENT_NEWYEAR_UNIT_MAX_MOVE] = {{3, -3},  {3, -1},  {3, 1},   {3, 3},
                                                        {1, 3},   {-1, 3},  {-3, 3},  {-3, 1},
                                                        {-3, -1}, {-3, -3}, {-1, -3}, {1, -3}};
    return ring[cell % EVENT_NEWYEAR_UNIT_MAX_MOVE] * (spacing / 2);
}

Object& layBoard(const Layout& ui, std::string_view cells, float spacing)
{
    // In the order of EVENT_NEWYEAR_YUT_REWARD_ID, whose value is the index.
    constexpr const char* kinds[] = {"_coin", "_gem", "_gourd"};
    for (int cell = 0; cell < EVENT_NEWYEAR_UNIT_MAX_MOVE; ++cell)
        clipSprite(ui, std::string(cells) + kinds[static_cast<int>(getYutRewardID(cell))],
                   getUnitPosition(cell, spacing));
    const Layout unit = ui.group("unit", getUnitPosition(unitCell.get(), spacing));
    loopedSprite(unit, "event_newyear_board_character", 2, 0.15f, {0, 20});
    return unit.root();
}

}
