#include "game/screens/lobby/MainUIManager.h"

#include "engine/input.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/look.h"
#include "game/kit/menus/MenuButton.h"
#include "game/kit/menus/button_locks.h"
#include "game/kit/menus/purse_button.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/Setup.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/random_selection.h"
#include "game/screens/screen_effects.h"
#include "game/visuals/sounds.h"

namespace {
// Above the lower edge.
constexpr float barY = 76, playY = 232;
// The rails begin above the heads of the pets, which stand at the climber's sides, and end below the purse.
constexpr float railFoot = -104, railTop = 160, railStep = 116, longestRail = 6 * railStep;

struct ButtonUnlock
{
    BUTTON_UNLOCK_TYPE type;
    ONOFF_ID flag;
    int total;
};
// The first that is due comes first.
constexpr ButtonUnlock buttonUnlocks[] = {
    {BUTTON_UNLOCK_TYPE::giftevent, ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_GIFTEVENT, 20'000},
    {BUTTON_UNLOCK_TYPE::special, ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL, 10'000},
    {BUTTON_UNLOCK_TYPE::setcollection, ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SETCOLLECTION, 15'000},
};
constexpr MODE_ID modesWithoutUnlocks[] = {MODE_ID::EVENT_MODE, MODE_ID::ADVENTURE_MODE,
                                           MODE_ID::EVENT_GOOGLE2023, MODE_ID::COMICBOOK_MISSION,
                                           MODE_ID::EVENT_SHINBI2023};
}

void MainUIManager::layout(Layout& ui)
{
    const Layout top = ui.edge({0, 1}, "lobbyTop");
    Sprite& logo = top.group(title, "title", {0, -250}).sprite(Kit::logo, {});
    world().tweens().move(logo.object(), {0, 12}, 1.6f, {.ease = Ease::InOut, .repeats = -1});
    const Layout record = top.group(best, "best", {0, -385});
    record.sprite(Kit::panelNumber, {}, {300, 56});
    record.sprite(Kit::trophy, {-148, 4});
    record.label(bestLabel, "", {14, 0}, within(Type::onPicture, {240, 44}));

    const Layout corner = ui.edge({1, 1}, "lobbyCorner");
    purseButton(corner, {-412, -56}, MONEY_TYPE::GOLD, "coinShop", [] { hub().showCoinShop(); });
    purseButton(corner, {-198, -56}, MONEY_TYPE::GEM, "gemShop", [] { hub().showGemShop(); });
    corner.button(Kit::roundDark, {-54, -56}, [] { openEntry(Entry::settings); },
                  {.size = {84, 88}, .icon = Kit::settings, .name = "settings"});

    placePlayButton(ui.edge({0, -1}, "lobbyBottom", {0, playY}));
    placeMenus(false);
}

void MainUIManager::placePlayButton(const Layout& bottom)
{
    const Layout breathing = bottom.group("breathing");
    Button& play = breathing.button(Kit::buttonGreen, {}, [] { hub().GameManager->onPlayButtonTouch(); },
                                    {.size = {310, 150}, .name = "play", .main = true});
    const Layout words(*this, play.object());
    words.sprite(Kit::play, {-88, 8}, {66, 72});
    words.label(text("오르기", "PLAY"), {40, 8},
                {.size = 60, .outline = Type::ink, .outlineWidth = 6, .room = {180, 90}});
    world().tweens().scale(breathing.root(), {1.06f, 1.06f}, 0.7f, {.ease = Ease::InOut, .repeats = -1});

    playButtonOn = bottom.sprite(Kit::hand, {128, -52}).object();
    world().tweens().move(*playButtonOn, {140, -68}, 0.4f, {.ease = Ease::InOut, .repeats = -1});
}

void MainUIManager::placeMenus(bool showsAll)
{
    const Layout ui = renewedGroup(Layout(*this), menus, "menus");
    const Layout bottom = ui.edge({0, -1}, "bottom");
    menuStrip(bottom, Menu::Lobby, {0, barY},
              {.step = {134, 0}, .room = 536, .bar = "menu_bar", .showsAll = showsAll});
    menuStrip(bottom, Menu::BesidePlay, {-262, playY - 4},
              {.face = MenuFace::Large, .step = {524, 0}, .isCentred = false, .showsAll = showsAll});
    const StripLook rail{.step = {0, railStep},
                         .isCentred = false,
                         .room = longestRail,
                         .bar = "menu_rail",
                         .barMargin = {116, 130},
                         .showsAll = showsAll};
    leftRail = menuStrip(ui.edge({-1, 0}, "left"), Menu::LeftRail, {64, railFoot}, rail);
    rightRail = menuStrip(ui.edge({1, 0}, "right"), Menu::RightRail, {-64, railFoot}, rail);
    menuStrip(ui.edge({-1, 1}, "corner"), Menu::Corner, {36, -56},
              {.face = MenuFace::Small, .step = {61, 0}, .isCentred = false, .showsAll = showsAll});
}

void MainUIManager::_runTitleAnimation()
{
    if (!titleAnimation)
        titleAnimation = loopedSprite(Layout(*this, *title), "ui_main_summer", 4, 0.25f, {}).object();
}

// The title makes room for rails that reach up to it.
void MainUIManager::lateFrame()
{
    constexpr float titleDepth = 350, wideEnough = 860;
    const Vec2 screen = world().screenSize();
    const float room = std::min(longestRail, screen.y / 2 - railTop - railFoot);
    for (const Ref<MenuStrip>& rail : {leftRail, rightRail}) rail->setRoom(room);
    const int longest = std::max(leftRail->shownCount(), rightRail->shownCount());
    const float reach = railFoot + std::min(room, static_cast<float>(longest - 1) * railStep) + railStep / 2;
    const float size = reach > screen.y / 2 - titleDepth && screen.x < wideEnough ? 0.77f : 1.0f;
    title->scale = {size, size};
}

void MainUIManager::initMainUI()
{
    hub().nowPlace = ANALYTICS_SHOP_OPEN::main;
    if (hub().SelectMode == MODE_ID::TUTORIAL || hub().isNewGlobalVersion)
        checkUnlockButtonCondition();
    else
        hub().showUpdatePopup();
    playButtonOn->setActive(hub().isFirstGame);
    hideModeEffects();
    checkSelectRandomCharacter();
    checkSelectRandomPet();
    fitFullEffect();
    removeDashEffect();
    world().input().multiTouch = false;
    showOverObject();
    refreshMenus();
    hub().GameManager->updateGameManager();
    best->setActive(user().BestScore > 0);
    bestLabel->setText(text("최고 기록 ", "Best ") + grouped(user().BestScore));
    hub().spriteMgr->showDamagedSaveMessage();
    runHooks(Moment::LobbyShown);

    // The voice of whoever was chosen in a shop.
    if (!hub().soundName.empty()) after(0.2f, {this, [] { playSound(std::exchange(hub().soundName, {})); }});
    // Learning by climbing.
    if (hub().SelectMode == MODE_ID::TUTORIAL && !Setup::isConsentDue())
        hub().GameManager->onPlayButtonTouch();
}

void MainUIManager::checkUnlockButtonCondition()
{
    if (!hub().isNewGlobalVersion || std::ranges::count(modesWithoutUnlocks, hub().SelectMode)) return;
    for (const ButtonUnlock& unlock : buttonUnlocks) {
        if (user().TotalScore < unlock.total || user().getOnOff(unlock.flag)) continue;
        user().updateOnOff(unlock.flag, true, true);
        return showButtonUnlockEffect(unlock.type, {this, [this] { checkUnlockButtonCondition(); }});
    }
}
