#include "game/hud/UICoin.h"

#include "game/hud/NumberPop.h"
#include "game/kit/look.h"
#include "game/profile/UserData.h"

void UICoin::layout(Layout& ui)
{
    ui.sprite(Kit::panelNumber, {}, {170, 51});
    ui.sprite(Kit::coin, {-66, 1});
    ui.label(coinLabel, "0", {20, 1}, within(Type::number, {104, 42}));
    coinLabel->object().add<NumberPop>();
}

void UICoin::updateUI()
{
    const int coins = UserData::Instance()->coinCount;
    if (std::exchange(shownCount, coins) != coins) coinLabel->setText(std::to_string(coins));
}
