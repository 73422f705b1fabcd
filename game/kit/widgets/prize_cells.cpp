#include "game/kit/prize_cells.h"

#include "game/kit/widgets.h"

void prizeCells(const Layout& ui, Vec2 at, std::span<const Reward> prizes, int taken, int columns, float size)
{
    const int count = static_cast<int>(prizes.size());
    const float step = size + 8;
    const auto lastRow = static_cast<float>((count - 1) / columns);
    for (int index = 0; index < count; ++index) {
        const int row = index / columns, inRow = std::min(columns, count - row * columns);
        const Vec2 first = at + Vec2{0, (lastRow / 2 - static_cast<float>(row)) * step};
        const RewardState state = index < taken    ? RewardState::Taken
                                  : index == taken ? RewardState::Due
                                                   : RewardState::Waiting;
        rewardCell(ui, prizes[static_cast<std::size_t>(index)],
                   gridCell(index % columns, inRow, {step, step}, first), state, size);
    }
}
