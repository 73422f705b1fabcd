#include "game/events/ghost_hunt/EventShinbi2023PopupManager.h"

#include "engine/world.h"
#include "game/events/ghost_hunt/EventShinbi2023MiniGameManager.h"
#include "game/events/ghost_hunt/EventShinbi2023ToyCouponPopupManager.h"
#include "game/events/ghost_hunt/story.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace ghost_hunt {
namespace {

void onSelectToyShop() { openTemplate(toyCouponPath, {.id = number(POPUP_LIST::toy)}); }
void onSelectCouponShop() { openTemplate(toyCouponPath, {.id = number(POPUP_LIST::coupon)}); }

// Each lost battle makes the next one slower.
void showRetryPanel(const Layout& ui, int failCount)
{
    const Layout panel = ui.group("retryPanel", {-170, -232});
    const std::string words =
        replaced(text("재도전 *회 · 속도 -#%", "Retry * · Speed -#%"), '*', std::to_string(failCount));
    panel.sprite(Kit::panelNumber, {}, {260, 54});
    panel.label(replaced(words, '#', std::to_string(failCount * 10)), {}, within(Type::onPicture, {236, 36}));
}

}

void EventShinbi2023PopupManager::layout(Layout& ui)
{
    ui.shade();
    const Layout window =
        titledWindow(ui, {650, 940}, text("귀신 마을 퇴마 작전", "Ghost Hunt"),
                     {.band = Kit::titleBandPurple, .paper = Kit::windowDark, .at = {0, 80}});
    window.group(scenePanel, "scenePanel", {0, 150});
    window.group(progressPanel, "progressPanel", {0, -200});

    playBar(
        ui, -490, [this] { onSelectClose(); }, plays, [this] { onSelectPlayButton(); },
        {.caption = text("부적 모으기", "Collect")});
}

void EventShinbi2023PopupManager::showPopup()
{
    enterEventMode(MODE_ID::EVENT_SHINBI2023);
    _updateMonster();
    if (hasMet.get()) return;
    showDialogue(object(), firstMeeting());
    hasMet.set(true);
    flushSave();
}

void EventShinbi2023PopupManager::_updateMonster()
{
    const monsterInfo monster = currentMonster();
    const Layout ui = renewedGroup(Layout(*this, *scenePanel), scene, "scene");
    ui.sprite(picture("scene_").append(enumName(monster.monster_bg)), {});
    clipSprite(ui, picture("circle"), {0, -170});
    monsterObj = ghostFigure(ui, monster.monsterID, {0, -170});
    ghostTitle(ui, monster.monsterID, {0, 214});
    currencyBar(ui, {296, -232}, {talismans});
    if (monster.isFailCheck && monster.failCount != 0) showRetryPanel(ui, monster.failCount);
    roundButton(ui, Kit::roundYellow, Kit::shop, {-238, 110}, onSelectToyShop, {}, "toyShop");
    if (nowStage() >= couponStage)
        roundButton(ui, Kit::roundPurple, Kit::coupon, {238, 110}, onSelectCouponShop, {}, "coupon");
    _updateMonsterGauge();
}

// The gauge with what it leads to, and the one button that it needs now.
void EventShinbi2023PopupManager::_updateMonsterGauge()
{
    const int remaining = attacksLeft();
    const Layout ui = renewedGroup(Layout(*this, *progressPanel), progress, "progress");
    countGauge(ui, {-70, 0}, 460, Kit::progressFillRed).set(remaining, currentMonster().attacksNeeded());
    rewardCell(ui, rewardOf(nowStage()).value_or(Reward{MYSTERY_ITEM_TYPE::HIDDEN}), {240, 0},
               remaining == 0 ? RewardState::Due : RewardState::Waiting);

    const auto button = [&](std::string_view look, std::string_view caption, std::string_view icon,
                            std::string_view name, std::function<void()> clicked) -> Button& {
        return ui.button(
            look, {0, -160}, std::move(clicked),
            {.size = {480, 120}, .caption = caption, .icon = icon, .captionSize = 38, .name = name});
    };
    if (remaining > 0)
        spendButton(ui, Kit::buttonOrange, {0, -160}, attackPrice, [this] { onSelectItemUse(); },
                    {.size = {480, 120}, .caption = text("부적 공격", "Attack"), .name = "attack"})
            .setUsable(isAffordable(attackPrice));
    else if (nowStage() == finalStage)
        button(Kit::buttonYellow, text("보상 받기", "Get reward"), Kit::gift, "finalReward",
               [this] { onRewardButton(); });
    else
        button(Kit::buttonRed, text("퇴마 하기", "Exorcise!"), talismans.icon(), "fight",
               [this] { onAmuletAttackButton(); });
}

void EventShinbi2023PopupManager::onSelectItemUse()
{
    if (!attack()) return;
    soundCilp("talisman");
    Random& random = world().random;
    flash(Layout(*this, *scene), "button_talisman_attack",
          {random.range(-180.0f, 180.0f), random.range(-180.0f, 90.0f)});
    _updateMonsterGauge();
    monsterObj->act("damage");
}

void EventShinbi2023PopupManager::onAmuletAttackButton()
{
    const monsterInfo before = currentMonster();
    if (!beginBattle()) return;
    const int stage = nowStage();
    auto& battle = instantiate<EventShinbi2023MiniGameManager>(battlePath, object());
    battle.closed = {this, [this, stage] { showStageReward(stage); }};
    battle.initShinbi2023MiniGame(
        before, stage, {this, [this](const monsterInfo& outcome) { _onCompleteMinigame(outcome); }});
}

void EventShinbi2023PopupManager::_onCompleteMinigame(const monsterInfo& outcome)
{
    endBattle(outcome);
    if (!outcome.isClear) _updateMonster();
}

void EventShinbi2023PopupManager::showStageReward(int stage)
{
    if (nowStage() > stage) showRewards({*rewardOf(stage)}, {this, [this, stage] { onCloseReward(stage); }});
}

void EventShinbi2023PopupManager::onRewardButton()
{
    claimFinalReward({this, [this] { onCloseReward(finalStage); }});
}

void EventShinbi2023PopupManager::onCloseReward(int clearedStage)
{
    if (const Script script = afterClear(clearedStage); !script.empty())
        showDialogue(object(), script, {this, [clearedStage] {
                                            if (clearedStage + 1 == couponStage) onSelectCouponShop();
                                        }});
    forgetBattles();
    _updateMonster();
}

void EventShinbi2023PopupManager::onSelectPlayButton()
{
    if (!startBorrowedRun(talismanRun)) return;
    setBusy(true);
    object().destroy();
}

void EventShinbi2023PopupManager::onSelectClose()
{
    if (isBusy()) return;
    setBusy(true);
    leaveEventMode();
    PopupUI::onSelectClose();
}

}
