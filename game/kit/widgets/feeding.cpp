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

    const bool hasBoth = feeding.isFull() && panel.keepsFeedButton;
    const float aside = hasBoth ? 172 : 0;
    const Vec2 buttonSize{hasBoth ? 332.0f : 440.0f, 120};
    const float captionSize = hasBoth ? 30 : 38;
    if (feeding.isFull()) {
        ui.button(Kit::buttonYellow, {aside, -160}, panel.claim,
                  {.size = buttonSize,
                   .caption = text("보상 받기", "Get reward"),
                   .icon = Kit::gift,
                   .captionSize = captionSize,
                   .name = "levelReward"});
        if (!hasBoth) return;
    }
    const auto& [money, amount] = feeding.helping;
    const std::string caption = replaced(panel.caption, '*', std::to_string(amount));
    ui.button(Kit::buttonOrange, {-aside, -160}, panel.feed,
              {.size = buttonSize,
               .caption = caption,
               .icon = money.icon(),
               .captionSize = captionSize,
               .name = "feed"})
        .setUsable(!feeding.isFull() && isAffordable(feeding.helping));
}
