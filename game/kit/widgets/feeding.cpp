#include "game/kit/feeding.h"

#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

bool Feeding::feed() const
{
    if (isFull() || !pay(helping)) return false;
    count.add(1);
    flushSave();
    return true;
}

void feedingPanel(const Layout& ui, const Feeding& feeding, const FeedingPanel& panel)
{
    countGauge(ui, {-70, 0}, 460, Kit::progressFill).set(feeding.count.get(), feeding.goal);
    rewardCell(ui, panel.reward.value_or(Reward{MYSTERY_ITEM_TYPE::HIDDEN}), {240, 0},
               feeding.isFull() ? RewardState::Due : RewardState::Waiting);

    constexpr Vec2 buttonAt{0, -160}, buttonSize{440, 120};
    if (feeding.isFull()) {
        ui.button(Kit::buttonYellow, buttonAt, panel.claim,
                  {.size = buttonSize,
                   .caption = text("보상 받기", "Get reward"),
                   .icon = Kit::gift,
                   .captionSize = 38,
                   .name = "levelReward"});
        return;
    }
    const auto& [money, amount] = feeding.helping;
    const std::string caption = replaced(panel.caption, '*', std::to_string(amount));
    ui.button(
          Kit::buttonOrange, buttonAt, panel.feed,
          {.size = buttonSize, .caption = caption, .icon = money.icon(), .captionSize = 38, .name = "feed"})
        .setUsable(isAffordable(feeding.helping));
}
