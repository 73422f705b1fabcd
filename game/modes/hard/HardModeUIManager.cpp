#include "game/modes/hard/HardModeUIManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"

namespace hard {
namespace {
constexpr int lastUpgrade = GameData::MAX_HARDMODE_UPGRADE - 1;

int upgrades() { return std::clamp(user().upgradeDictionary.get(UPGRADE_TYPE::HARD_MODE), 0, lastUpgrade); }
int barCount() { return static_cast<int>(std::ceil(gaugeCapacity())); }
Price getUpgradePrice() { return {MONEY_TYPE::GOLD, GameData::upgradePrice(upgrades())}; }
}

float gaugeCapacity() { return GameData::abillityList[static_cast<std::size_t>(upgrades())]; }

void HardModeUIManager::ready()
{
    createModeEffect(ModeEffect::Hard).setActive(true);
    initHardMode();
}

// The bars are full, and share the width of the common gauge.
void HardModeUIManager::initHardMode()
{
    constexpr std::string_view fills[] = {Kit::gaugeFillRed, Kit::gaugeFill, Kit::gaugeFillGreen,
                                          Kit::gaugeFillBlue};
    constexpr float whole = 490;
    const Layout ui = renewedGroup(Layout(*this), bars, "bars", {-274, -62});
    const Vec2 size{whole / static_cast<float>(barCount()), 60};
    GuageBarList.clear();
    for (int index = 0; index < barCount(); ++index) {
        const Vec2 at{(static_cast<float>(index) + 0.5f) * size.x, 0};
        const Layout bar = ui.group("bar" + std::to_string(index), at);
        bar.sprite(Kit::gaugeFrame, {}, size);
        GuageBarList.push_back(
            {bar.sprite(fills[index], {}, size), bar.sprite(Kit::gaugeFillFlash, {}, size)});
    }
    ui.sprite("ui_selectmode_icon_hard", {-30, 6});
    _updateHardModeUpgradePanel();
    runMgr().capacity = gaugeCapacity();
    addHardModeGaugeBar(gaugeCapacity());
}

void HardModeUIManager::addHardModeGaugeBar(float add)
{
    runMgr().addGauge(add);
    _updateHardModeGuage();
}

int HardModeUIManager::_getNowHardGuageIndex() const
{
    return std::max(0, static_cast<int>(std::ceil(runMgr().gauge)) - 1);
}

// A step flashes on the highest bar that holds anything.
void HardModeUIManager::_updateHardModeGuage()
{
    const GameMgr& run = runMgr();
    for (int index = 0; const GuageBarInfo& bar : GuageBarList) {
        bar.guageBar->setFill(run.bar(index));
        bar.effect->setFill(run.bar(index));
        bar.effect->setEnabled(run.isActiveGaugeEffect && index == _getNowHardGuageIndex());
        ++index;
    }
}

void HardModeUIManager::_updateHardModeUpgradePanel()
{
    const Layout panel = renewedGroup(overButtons(), HardModeUpgradePanel, "upgradePanel", {0, 36});
    const bool isComplete = upgrades() == lastUpgrade;
    panel.window(Kit::window, {620, 180});
    const std::string flask = "ui_hardmode_icon" + std::to_string(barCount());
    panel.sprite("hard_flask", {-232, 6});
    Sprite& modeIcon = panel.sprite(flask, {-232, -9});
    modeIcon.fillFrom = Sprite::FillFrom::Bottom;
    modeIcon.setFill(gaugeCapacity() - static_cast<float>(barCount() - 1));

    const auto percent = std::lround(gaugeCapacity() * 100) - 100;
    panel.label(text("게이지 강화", "GAUGE UPGRADE"), {-50, 48}, within(Type::words, {230, 38}, Align::Left));
    panel.label("LV." + std::to_string(upgrades() + 1), {-110, 2},
                within(Type::heading, {110, 44}, Align::Left));
    panel.label("+" + std::to_string(percent) + "%", {6, 2}, within(Type::number, {120, 46}, Align::Right));
    progressBar(panel, {-50, -42}, 230, static_cast<float>(upgrades()) / lastUpgrade);
    if (isComplete)
        panel.label("MAX", {186, 6}, Type::title);
    else
        priceButton(panel, getUpgradePrice(), {186, 4}, [this] { onSelectUpgradeTouch(); }, "upgrade",
                    {200, 104});
}

void HardModeUIManager::onSelectUpgradeTouch()
{
    if (upgrades() == lastUpgrade || !runMgr().isActiveTutorial) return;
    if (!pay(getUpgradePrice())) return showShopFor(MONEY_TYPE::GOLD);
    user().upgradeDictionary.set(UPGRADE_TYPE::HARD_MODE, upgrades() + 1);
    user().store(SAVE_DATA::UPGRADE_COUNT, true);

    runMgr().playBuySound();
    initHardMode();
    bars->scale = {1, 1.4f};
    world().tweens().scale(*bars, {1, 1}, 0.5f, {.ease = Ease::ElasticOut});
}

void HardModeUIManager::begun() { HardModeUpgradePanel->setActive(false); }

}
