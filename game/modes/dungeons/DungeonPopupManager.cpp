/*
 * Runs the popup in which a player picks a dungeon and a level, then starts the run or refills the
 * lives. layout() builds the lasting widgets, and initDungeonPopup() must follow it because it
 * uses the references set there. A new tab or level goes through updateDungeonPopup(), which
 * rebuilds the page and decides anew whether the start button is usable. Pressing start without
 * lives leads to an offer, paid by video or gems, and both ways end in showRefill(). The lives
 * themselves are kept outside the popup, so the label and icon must be refreshed after each
 * change.
 */
#include "game/modes/dungeons/DungeonPopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/claims.h"
#include "game/kit/menus.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/modes/dungeons/dungeon.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/FileNameMgr.h"

namespace dungeons {
namespace {

// In the order of their days.
constexpr DUNGEON_ID tabOrder[] = {DUNGEON_ID::SOILEDCITY, DUNGEON_ID::SPACECITY, DUNGEON_ID::HELLCITY};
// The same constant labels the gem button, is paid, and names the money for the shop, so the price
// shown and the price taken can't drift apart.
constexpr Price refillPrice{MONEY_TYPE::GEM, GameData::DUNGEON_LIFE_CHARGE_PRICE};
// Both share one line. The 150 wide lives panel ends at -120 and the 400 wide button begins at
// -110, which leaves a gap of 10.
constexpr Vec2 lifePlace{-215, -420}, startPlace{90, -420};

// The inverse of tabOrder[index]. The id has to be in tabOrder, since any other gives 3, one past
// the last tab.
int tabOf(DUNGEON_ID dungeonID)
{
    return static_cast<int>(std::ranges::find(tabOrder, dungeonID) - std::begin(tabOrder));
}

const char* dayOf(DUNGEON_ID dungeonID)
{
    // Must keep the order of tabOrder. The array is filled on every call, so the names follow the
    // language in use.
    const char* days[] = {text("화요일", "Tuesday"), text("수요일", "Wednesday"), text("목요일", "Thursday")};
    return days[tabOf(dungeonID)];
}

// Level number 2 sits in the middle and its neighbours 122 apart, so number 0 lands at -244. The
// cells are 114 wide, which leaves 8 between them. The marker uses the same places.
Vec2 levelPlace(DUNGEON_LEVEL level) { return {static_cast<float>(number(level) - 2) * 122, -235}; }

void reportVideo(REWARDED_VIDEO_STATE state)
{
    AnalyticsEventManager::getInstance()->sendRewardedVideoData(state,
                                                                REWARDED_VIDEO_TYPE::dungeon_charge_life);
}

// A free function, so that it can run without a popup. It sets the lives to the maximum instead of
// adding to them, and saves at once so that a paid refill does not wait for a later save.
void _setMaxLife()
{
    lives.set(GameData::DUNGEON_MAX_LIFE);
    flushSave();
}

}

void DungeonPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {670, 1040}, text("보스 던전", "Boss Dungeon"),
                                       {.band = Kit::titleBandRed, .paper = Kit::windowDark});
    // The tabs are made in the order of tabOrder, so the index handed to the callback can be
    // looked up there again.
    std::vector<Tab> days;
    for (const DUNGEON_ID dungeonID : tabOrder) days.push_back({dayOf(dungeonID), dungeonOf(dungeonID).boss});
    tabBar(window, {0, 408}, 600, days, tabOf(firstShownDungeon()),
           [this](int index) { updateDungeonPopup(tabOrder[index]); });
    // Just an empty holder: updateDungeonPopup() replaces the page inside it, while the levels and
    // the start button beside it stay.
    window.group(pageHolder, "dungeon");
    layoutLevels(window);
    layoutStart(window);
}

void DungeonPopupManager::layoutLevels(const Layout& ui)
{
    ui.label(levelText, text("난이도를 선택하세요", "Choose a level"), {0, -108},
             within(Type::number, {560, 48}));
    for (const DUNGEON_LEVEL level : enumValues<DUNGEON_LEVEL>()) {
        const std::string name = "level" + std::to_string(number(level));
        // The level is captured by value, because the click comes long after the loop variable is
        // gone.
        Button& button =
            ui.button(Kit::windowCell, levelPlace(level), [this, level] { _selectDungeonLevel(level); },
                      {.size = {114, 168}, .name = name});
        const Layout face(*this, button.object());
        face.sprite(FileNameMgr::getDungeonLevel(level), {0, 32});
        face.label(LanguageMgr::Instance()->getDungeonLevelName(level), {0, -49},
                   {.size = 22, .color = Type::ink, .room = {100, 56}});
    }
    // Gets its real place in _selectDungeonLevel(); until then initDungeonPopup() keeps it hidden.
    levelSelect = clipSprite(ui, "ui_dungeon_level_marker", {}).object();
}

void DungeonPopupManager::layoutStart(const Layout& ui)
{
    const Layout stock = ui.group("lives", lifePlace);
    stock.sprite(Kit::panelNumber, {20, 0}, {150, 60});
    stock.sprite(dungeonLifeOn, "ui_dungeon_button_life", {-42, 0});
    stock.label(dungeonLifeLabel, "", {42, 1}, within(Type::number, {70, 46}));
    // Lies exactly over the life icon at -42, so the refill clip plays on top of it.
    chargeAnimation = stock.group("chargeAnimation", {-42, 0}).root().add<ClipPlayer>();
    ui.button(startLifeButton, Kit::buttonGreen, startPlace, [this] { onSelectStart(); },
              {.size = {400, 120},
               .caption = text("도전!", "START"),
               .icon = Kit::play,
               .captionSize = 42,
               .name = "play",
               .main = true});
}

// Puts the popup into its state before any choice: no marker, a pulsing prompt and, as no level is
// set, a start button that can't be used.
void DungeonPopupManager::initDungeonPopup()
{
    levelSelect->setActive(false);
    chargeAnimation->object().setActive(false);
    levelText->tint = rgb(0xffe36b); // until a level is chosen
    world().tweens().scale(levelText->object(), {1.08f, 1.08f}, 0.5f, {.ease = Ease::InOut, .repeats = -1});
    // Cleared before refreshMenus(), so that the menus are refreshed with the new value.
    hub().isNewDungeon = false;
    refreshMenus();
    updateDungeonPopup(firstShownDungeon());
    _updateDungeonLife();
}

void DungeonPopupManager::updateDungeonPopup(DUNGEON_ID dungeonID)
{
    _selectedDungeonID = dungeonID;
    const Layout ui = renewedGroup(Layout(*this, *pageHolder), page, "page");
    // The flag is true only for a dungeon that is open today and has no clears left; a closed one
    // passes false.
    layoutBanner(ui.group("banner", {0, 208}), dungeonID,
                 isOpenToday(dungeonID) && !hasClearsLeft(dungeonID));
    layoutDay(ui.group("today", {0, -6}));
    startLifeButton->setUsable(canStart());
}

// How often the dungeon was cleared today, or why it can't be entered.
void DungeonPopupManager::layoutDay(const Layout& ui)
{
    const DUNGEON_ID dungeonID = _selectedDungeonID;
    const auto strip = [&](std::string_view name, std::string_view icon, std::string_view words, float room) {
        const Layout panel = ui.group(name);
        panel.sprite(Kit::windowList, {}, {600, 102});
        panel.sprite(icon, {-244, 0});
        // Keeps the left edge of the text at -196 for any width: 470 centres it at 39, and 340 at
        // -26, where it ends at 144 and leaves room for the count at 220.
        panel.label(words, {room / 2 - 196, 0}, within(Type::words, {room, 76}, Align::Left));
        return panel;
    };
    // Closed comes first, so a dungeon that is shut today names its day whatever its clears are.
    // The star gives way to that day, as in "Open on Tuesdays and weekends".
    if (!isOpenToday(dungeonID)) {
        const char* notice = text("*과 주말에 열려요", "Open on *s and weekends");
        strip("lockPanel", Kit::lock, replaced(notice, '*', dayOf(dungeonID)), 470);
    } else if (!hasClearsLeft(dungeonID)) {
        strip("completionLock", Kit::trophy, text("오늘은 모두 클리어했어요!", "All cleared for today!"),
              470);
    } else {
        const std::string count =
            std::to_string(user().getDungeonCompletion(dungeonID)) + "/" + std::to_string(mostClearsToday());
        strip("completionPanel", Kit::trophy, text("오늘의 클리어", "Cleared today"), 340)
            .label(count, {220, 0}, Type::heading);
    }
}

void DungeonPopupManager::_selectDungeonLevel(DUNGEON_LEVEL level)
{
    levelSelect->position = levelPlace(level);
    levelSelect->setActive(true);
    // The endless pulse has to stop before the scale is reset, or it would go on changing it.
    world().tweens().stop(levelText->object());
    levelText->object().scale = {1, 1};
    levelText->tint = rgb(0xffffff);
    // The hub's copy is for the run, while the popup's optional also tells whether a level was
    // chosen at all.
    _selectedDungeonLevel = hub().dungeonInfo.dungeonLevel = level;
    updateDungeonPopup(_selectedDungeonID);
}

bool DungeonPopupManager::canStart() const
{
    // Lives are left out on purpose: the button stays usable without them, because pressing it
    // then brings the offer.
    return _selectedDungeonLevel && isOpenToday(_selectedDungeonID) && hasClearsLeft(_selectedDungeonID);
}

// The day may have changed since the button was lit.
void DungeonPopupManager::onSelectStart()
{
    if (!canStart()) return updateDungeonPopup(_selectedDungeonID);
    if (lives.get() <= 0) return _activeChargeButton();
    // The popup goes only when the run really starts; otherwise it stays open as it was.
    if (startDungeon(_selectedDungeonID)) object().destroy();
}

void DungeonPopupManager::_updateDungeonLife()
{
    _hideChargeLife();
    dungeonLifeLabel->setText(lives.get());
    dungeonLifeOn->setSprite(lives.get() > 0 ? "ui_dungeon_button_life" : "ui_dungeon_button_life_off");
}

void DungeonPopupManager::_activeChargeButton()
{
    AdManager::getInstance()->isLoadedVideoAd(VIDEO_TYPE::dungeon_charge_life,
                                              {this, [this](bool isLoaded) { _showChargeLife(isLoaded); }});
}

// A touch beside the offer puts it away.
void DungeonPopupManager::_showChargeLife(bool hasVideo)
{
    // The offer covers the place of the start button, which _hideChargeLife() brings back.
    startLifeButton->object().setActive(false);
    const Layout ui = renewedGroup(Layout(*this), chargeLifePanel, "chargeLifePanel");
    ui.shade(0.55f);
    Button& beside = ui.group("chargeLifeBg").root().add<Button>();
    beside.area = {4000, 4000};
    beside.scales = false;
    beside.onClick = {this, [this] { _hideChargeLife(); }};

    const Layout offer = ui.group("offer", {0, -320});
    offer.window(Kit::window, {560, 330});
    offer.sprite("ui_dungeon_life", {-180, 62});
    offer.label(text("하트를 모두 썼어요.\n10개로 채울까요?", "No lives left.\nRefill all 10?"), {66, 64},
                within(Type::heading, {340, 110}));
    constexpr Vec2 place{0, -80}, size{400, 100};
    if (hasVideo) {
        offer.button(Kit::buttonYellow, place, [this] { onSelectChargeVideoButton(); },
                     {.size = size,
                      .caption = text("하트 충전", "Refill"),
                      .icon = Kit::video,
                      .name = "chargeVideo"});
        reportVideo(REWARDED_VIDEO_STATE::rewarded_available);
    } else {
        priceButton(
            offer, refillPrice, place, [this] { onSelectChargeGemButton(); }, "chargeGems", size);
    }
}

void DungeonPopupManager::_hideChargeLife()
{
    // Comes before the check, so the button returns even when no offer was open, as on the first
    // call from initDungeonPopup().
    startLifeButton->object().setActive(true);
    if (!chargeLifePanel) return;
    chargeLifePanel->setActive(false);
    chargeLifePanel->destroy();
}

// The profile owns the answer: the lives come even when the popup has gone in the meantime.
void DungeonPopupManager::onSelectChargeVideoButton()
{
    const auto _completeShowVideo = [popup = Ref<DungeonPopupManager>(*this)](bool isWatched) {
        if (isWatched) _setMaxLife();
        // The reference is tested because the popup may have closed during the video. After a
        // failure the offer is asked for anew, and may then be for gems.
        if (popup) isWatched ? popup->showRefill() : popup->_activeChargeButton();
        reportVideo(isWatched ? REWARDED_VIDEO_STATE::rewarded_completed
                              : REWARDED_VIDEO_STATE::rewarded_failed);
    };
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::dungeon_charge_life, {&user(), _completeShowVideo});
    reportVideo(REWARDED_VIDEO_STATE::rewarded_opt_in);
}

void DungeonPopupManager::onSelectChargeGemButton()
{
    if (lives.get() > 0) return _updateDungeonLife(); // a new day has brought them
    // A failed payment opens the shop and leaves both the lives and the offer as they are.
    if (!pay(refillPrice)) return showShopFor(refillPrice.money);
    _setMaxLife();
    showRefill();
}

void DungeonPopupManager::showRefill()
{
    chargeAnimation->object().setActive(true);
    chargeAnimation->play("ui_dungeon_button_life_charge",
                          {this, [this] { chargeAnimation->object().setActive(false); }});
    hub().GameManager->playBuySound();
    _updateDungeonLife();
}

}
