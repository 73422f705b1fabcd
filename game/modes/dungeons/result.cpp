#include "game/modes/dungeons/result.h"

#include "game/core/GameData.h"
#include "game/kit/boxes.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/modes/dungeons/dungeon.h"
#include "game/results/DungeonResultBottomManager.h"
#include "game/visuals/FileNameMgr.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace dungeons {
namespace {

void _showDungeonResultPopup(Object& parent, int livesBefore)
{
    instantiate<DungeonResultPopupManager>("dungeonResultPrefab", parent)
        .initDungeonResultPopup(hub().dungeonInfo, livesBefore);
    UnLookCharacterShow();
}

void reportGain(const GameItemInfo& item)
{
    using Name = VIRTUAL_CURRENCY_NAME;
    const Name name = item.moneyType == MONEY_TYPE::GOLD  ? Name::coin
                      : item.moneyType == MONEY_TYPE::GEM ? Name::gem
                                                          : Name::crystal;
    AnalyticsEventManager::getInstance()->earnVirtualCurrencyData(
        name, VIRTUAL_CURRENCY_MENU::dungeon_reward_box, VIRTUAL_CURRENCY_PLACEMENT::dungeon,
        VIRTUAL_CURRENCY_SOURCE::free, item.price);
}

void showNextReward(std::vector<GameItemInfo> rewards, Callback<> done)
{
    if (rewards.empty()) return done.answer();
    const GameItemInfo item = rewards.front();
    rewards.erase(rewards.begin());
    reportGain(item);
    showRewards({Reward::money(item.moneyType, item.price)},
                {&uiRoot(), [rewards, done] { showNextReward(rewards, done); }});
}

}

void showDungeonResult(Object& parent)
{
    const int livesBefore = lives.get();
    if (!hub().dungeonInfo.isSuccess) {
        spendLife();
        playSound("sound_gameover");
        return _showDungeonResultPopup(parent, livesBefore);
    }
    countClear();
    playSound("sound_finish");
    showBossRewardBox(hub().dungeonInfo.rewardList,
                      {&parent, [&parent, livesBefore] { _showDungeonResultPopup(parent, livesBefore); }});
}

void showBossRewardBox(std::vector<GameItemInfo> rewards, Callback<> completeCloseRewardBox)
{
    showBox({"box_boss"}, {&uiRoot(), [=] { showNextReward(rewards, completeCloseRewardBox); }});
}

void DungeonResultPopupManager::initDungeonResultPopup(const DungeonInfo& run, int livesBefore)
{
    const Layout ui(*this);
    const Layout window = titledWindow(
        ui, {670, 740}, run.isSuccess ? text("클리어!", "CLEAR!") : text("게임 오버", "GAME OVER"),
        {.band = run.isSuccess ? Kit::titleBandYellow : Kit::titleBandRed, .at = {0, 96}, .closes = false});
    layoutBanner(window.group("banner", {0, 146}), run.dungeonID, run.isSuccess);
    window.sprite(FileNameMgr::getDungeonLevel(run.dungeonLevel), {-120, -70});
    window.label(LanguageMgr::Instance()->getDungeonLevelName(run.dungeonLevel), {70, -70},
                 within(Type::heading, {240, 50}, Align::Left));

    _nowDungeonLife = livesBefore;
    window.sprite(Kit::windowList, {0, -230}, {600, 196});
    if (run.isSuccess)
        layoutRewards(window.group("successPanel", {0, -230}), run);
    else
        layoutLives(window.group("failedPanel", {0, -230}));

    const bool mayRetry = run.isSuccess ? hasClearsLeft(run.dungeonID) : livesBefore > 1;
    Object& bottom = ui.edge({0, -1}, "dungeonBottomPanel", {0, 140}).root();
    bottom.add<DungeonResultBottomManager>().showButtons(false, mayRetry);
    bottom.setActive(false);
    after(resultButtonsSeconds, {this, [&bottom] { bottom.setActive(true); }});
    if (mayRetry) return;
    Layout(*this, bottom)
        .label(run.isSuccess ? text("오늘은 모두 클리어했어요!", "All cleared for today!")
                             : text("하트를 모두 썼어요", "No lives left"),
               {0, 116}, within(Type::onPicture, {460, 44}));
}

void DungeonResultPopupManager::layoutRewards(const Layout& successPanel, const DungeonInfo& run)
{
    float x = -190;
    for (const MONEY_TYPE money : {MONEY_TYPE::GOLD, MONEY_TYPE::GEM, MONEY_TYPE::CRYSTAL}) {
        const auto item = std::ranges::find(run.rewardList, money, &GameItemInfo::moneyType);
        const int won = item == run.rewardList.end() ? 0 : item->price;
        successPanel.sprite(Currency(money).icon(), {x, 28}).object().scale = {2, 2};
        successPanel.label(grouped(won), {x, -58}, Type::heading);
        x += 190;
    }
}

void DungeonResultPopupManager::layoutLives(const Layout& failedPanel)
{
    failedPanel.sprite("ui_dungeon_life_off", {-110, 0});
    failedPanel.sprite(lifeOn, "ui_dungeon_life", {-110, 0});
    lifeOn->object().name = "lifeOn";
    lifeAnimation = failedPanel.group("lifeAnimation", {-110, 0}).root().add<ClipPlayer>();
    lifeAnimation->object().setActive(false);
    failedPanel.label(text("남은 하트", "Lives left"), {90, 54}, within(Type::words, {220, 40}));
    failedPanel.group("lifeCount", {90, -20})
        .label(lifeLabel, std::to_string(_nowDungeonLife), {},
               {.size = 88, .outline = Type::ink, .outlineWidth = 7});
    if (_nowDungeonLife > 0) after(0.25f, {this, [this] { _playLifeAnimation(); }});
}

void DungeonResultPopupManager::_playLifeAnimation()
{
    lifeLabel->setText(_nowDungeonLife - 1);
    lifeAnimation->object().setActive(true);
    lifeAnimation->play("ui_dungeon_life_ani", {this, [this] { _completeBreakAnimation(); }});
}

void DungeonResultPopupManager::_completeBreakAnimation()
{
    if (_nowDungeonLife == 1) lifeOn->object().setActive(false);
    lifeAnimation->object().setActive(false);
}

}
