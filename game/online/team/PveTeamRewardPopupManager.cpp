#include "game/online/team/PveTeamRewardPopupManager.h"

#include "game/kit/scroll_grid.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/online/team/team_data.h"
#include "game/visuals/sounds.h"

namespace online {

void PveTeamRewardPopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {660, 1060}, text("보상 상점", "Reward shop"), {.band = Kit::titleBandPurple});
    const Layout scene = window.group("scene", {0, 304});
    scene.sprite("ui_arena_vault", {});
    scene.sprite(Kit::shine, {0, -10}, {270, 270});
    clipSprite(scene, "ui_pve_team_reward_box", {0, -24});
    scene.sprite(heapPicture(Reward::gems(100), 2), {-200, -84});
    scene.sprite(heapPicture(Reward::crystals(50), 2), {200, -84});
    currencyBar(scene, {290, 112}, {tokens});
    window.group(content, "content");
    refresh();
}

void PveTeamRewardPopupManager::refresh()
{
    const Layout ui = renewedGroup(Layout(*this, *content), track, "track");
    const int count = static_cast<int>(pveSpecialRewardList().size()), taken = specialsTaken.get();
    ui.label(text("스페셜 보상", "Special prizes"), {-110, 116},
             within(Type::heading, {370, 46}, Align::Left));
    ui.group("rewardSpecialLabel")
        .label(std::to_string(taken) + "/" + std::to_string(count), {215, 116},
               within(Type::heading, {160, 46}, Align::Right));
    const auto buildCell = [taken](const Layout& cell, int index) {
        const RewardState state = index < taken    ? RewardState::Taken
                                  : index == taken ? RewardState::Due
                                                   : RewardState::Waiting;
        rewardCell(cell, pveSpecialRewardList()[static_cast<std::size_t>(index)].front(), {}, state);
    };
    scrollGrid(ui, {0, -124}, {.view = {600, 400}, .spacing = {142, 142}, .columns = 4}, count, buildCell)
        .scrollTo(std::clamp(taken, 0, count - 1));
    ui.label(taken < count
                 ? text("상자마다 젬, 크리스탈, 실타래 또는 다음 스페셜 보상!",
                        "Each box: gems, crystals, skeins or the next special prize!")
                 : text("상자마다 젬, 크리스탈 또는 실타래!", "Each box: gems, crystals or skeins!"),
             {0, -348}, within(Type::small, {590, 32}));
    priceButton(ui, boxPrice, {0, -434}, [this] { RewardButton(); }, "openBox", {380, 120});
}

void PveTeamRewardPopupManager::RewardButton()
{
    if (isBusy()) return;
    const std::vector<Reward> prizes = buyRewardBox();
    if (prizes.empty()) return;

    setBusy(true);
    const Layout overlay = Layout(*this).group("objRewardPanel");
    overlay.shade(0.8f);
    overlay.sprite(Kit::shine, {}, {560, 560});
    const auto opened = [this, prizes, &panel = overlay.root()] {
        panel.destroy();
        setBusy(false);
        refresh();
        showRewards(prizes);
    };
    clipSprite(overlay, "ui_pve_team_box", {}).play("ui_pve_team_box", {this, opened});
    playSound("sound_pve_team_reward");
}

}
