#include "game/modes/dragon/DragonModeUIManager.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/counted_items.h"
#include "game/kit/CharacterRoulette.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/claims.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/modes/dragon/dragons.h"
#include "game/profile/UserData.h"
#include "game/run/GameLevelData.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"

namespace dragon {

namespace {
class DragonModeHelpPopupManager : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window =
            titledWindow(ui, {620, 560}, LanguageMgr::Instance()->getModeName(MODE_ID::DRAGON),
                         {.band = Kit::titleBandPurple});
        window.sprite("dragon_lair", {0, 60});
        characterFigure(window, CHAR_ID::CHAR_REDDRAGON, 0, {150, -50}, 1.5f);
        characterFigure(window, CHAR_ID::CHAR_BLUEDRAGON, 0, {-150, -50}, 1.5f).object().scale.x *= -1;
        window.sprite(eggPicture(), {0, -12});
        window.label(text("특수효과 능력을 지닌\n드래곤 캐릭터 획득.",
                          "Get dragon character with\nspecial effects ability."),
                     {0, -165}, within(Type::heading, {540, 110}));
    }
};
}

void showHelp() { instantiate<DragonModeHelpPopupManager>("UI/dragonModeHelpPopupPrefab"); }

void showEggSelect(Callback<> closed)
{
    CharacterRoulette& roulette = instantiate<CharacterRoulette>("UI/dragonEggSelectPrefab");
    roulette.closed = std::move(closed);
    roulette.initRoulette(text("드래곤 선택", "CHOOSE A DRAGON"), candidates(), raise);
}

void layoutEggPanel(const Layout& panel)
{
    panel.sprite(Kit::windowCell, {}, {520, 130});
    if (user().getIsAllClearDragonMode()) {
        panel.label(text("새 드래곤 준비 중", "COMING SOON"), {0, 2}, within(Type::heading, {460, 50}));
        return;
    }
    if (raisedDragon()) panel.sprite(eggPicture(), {-200, 2});
    panel.label(text("알을 모아 부화시키세요", "Collect eggs to hatch it"), {0, 28},
                within(Type::words, {300, 38}));
    countGauge(panel, {0, -22}, 300).set(user().dragonEgg, eggsNeeded());
    panel.button(Kit::buttonBlue, {204, 0}, showHelp, {.size = {78, 84}, .caption = "?", .name = "help"});
}

// Without their bar the two buttons take neither touches nor keys.
void DragonModeUIManager::ready()
{
    hub().dragonModeIndex = hub().dragonModeCount = hub().dragonEggCount = 0;
    stairsToEgg = hub().dragonModeMaxCount = GameLevelData::getDragonEggRizudo(0);
    runMgr().gameUIManager->gameBottom->setActive(false);
    updateDragonModeUI();
    layoutStartPanel();
    if (!raisedDragon() && !user().getIsAllClearDragonMode())
        showEggSelect({this, [this] { _completeCloseDragonEggSelect(); }});
}

void DragonModeUIManager::updateDragonModeUI()
{
    const Layout ui = renewedGroup(Layout(*this), eggCounter, "eggs");
    shownEggs = user().dragonEgg;
    if (!raisedDragon()) return;
    counterSign(ui).sprite(eggPicture(), {});
    countGauge(ui, {0, -296}, 240).set(shownEggs, eggsNeeded());
}

void DragonModeUIManager::layoutStartPanel()
{
    const Layout ui =
        renewedGroup(overButtons(), dragonStartPanel, "dragonStartPanel").edge({0, -1}, "bottom");
    ui.window(Kit::window, {620, 670}, {0, 355});
    const Layout lair = ui.group("lair", {0, 470});
    lair.sprite("dragon_lair", {0, 30});
    if (const std::optional<CHAR_ID> dragon = raisedDragon()) {
        characterFigure(lair, *dragon, 0, {100, -84}, 1.6f);
        lair.sprite(eggPicture(), {-110, -14}).object().scale = {1.6f, 1.6f};
    }
    layoutEggPanel(ui.group("eggPanel", {0, 278}));
    roundButton(
        ui, Kit::roundBlue, Kit::home, {-208, 128}, [this] { onSelectDragonModeHomeButtonTouch(); }, {},
        "leaveDragon");
    hub().DRAGON_MODE_PRICE = entryPrice();
    Button& start = priceButton(ui, {MONEY_TYPE::GOLD, entryPrice()}, {64, 128},
                                [this] { onPlayDragonModeButtonTouch(); }, "startDragon", {390, 114});
    start.setUsable(raisedDragon() && !user().getIsAllClearDragonMode());
    start.isMain = true;
    start.setEnabled(false); // it comes up under a finger that taps on at "Again"
    afterReal(0.5f, {&start, [&start] { start.setEnabled(true); }});
}

void DragonModeUIManager::_completeCloseDragonEggSelect()
{
    updateDragonModeUI();
    staircase().redrawItems(eggs[0]);
    layoutStartPanel();
}

void DragonModeUIManager::onPlayDragonModeButtonTouch()
{
    if (isPaid) return;
    if (!pay({MONEY_TYPE::GOLD, hub().DRAGON_MODE_PRICE})) return showShopFor(MONEY_TYPE::GOLD);
    flushSave();
    isPaid = true;
    runMgr().playBuySound();
    runMgr().gameUIManager->gameBottom->setActive(true);
    dragonStartPanel->setActive(false);
    showWatchingDragon();
}

// He drifts behind the stairs while his eggs are collected.
void DragonModeUIManager::showWatchingDragon()
{
    constexpr Vec2 place{4.45f, 6.95f};
    Object& cloud = addProp("watchingDragon", place);
    const Layout ui(*this, cloud);
    const CharacterAniName& look = hub().CharacterPath.at(*raisedDragon()).aniName;
    clipSprite(ui, look.aniIdle(), {0.5f, 0.2f}).object().scale = {1.5f, 1.5f};
    ui.sprite("dragon_cloud", {});
    world().tweens().move(cloud, cloud.position + Vec2{0, 0.35f}, 1.6f, {.ease = Ease::InOut, .repeats = -1});
}

void DragonModeUIManager::onSelectDragonModeHomeButtonTouch()
{
    BorrowedSelection::Instance()->giveBack();
    hub().setSelectMode(MODE_ID::NORMAL);
    runMgr().onHomeButtonTouch(false);
}

void DragonModeUIManager::step(bool)
{
    stairsToEgg = hub().dragonModeMaxCount - ++hub().dragonModeCount;
    if (shownEggs != user().dragonEgg) updateDragonModeUI();
    if (stairsToEgg > 0) return;
    hub().dragonModeCount = 0;
    hub().dragonModeMaxCount = GameLevelData::getDragonEggRizudo(++hub().dragonModeIndex);
}

}
