#include "game/screens/MainUIManager.h"

#include "engine/input.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/feature.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/sounds.h"

void MainUIManager::layout(Layout& ui)
{
    const Layout top = ui.edge({0, 1}, "lobbyTop");
    Sprite& logo = top.sprite(Kit::logo, {0, -250});
    world().tweens().move(logo.object(), {0, -238}, 1.6f, {.ease = Ease::InOut, .repeats = -1});
    const Layout record = top.group(best, "best", {0, -385});
    record.sprite(Kit::panelNumber, {}, {300, 56});
    record.sprite(Kit::trophy, {-148, 4});
    record.label(bestLabel, "", {14, 0}, within(Type::onPicture, {240, 44}));

    const Layout corner = ui.edge({1, 1}, "lobbyCorner");
    currencyBar(corner, {-110, -56});
    corner.button(Kit::roundDark, {-54, -56}, [] { GameData::Instance()->spriteMgr->showSettingUI(); },
                  {.size = {84, 88}, .icon = Kit::settings, .name = "settings"});

    const Layout bottom = ui.edge({0, -1}, "lobbyBottom", {0, 150});
    const Layout breathing = bottom.group("breathing");
    Button& play =
        breathing.button(Kit::buttonGreen, {}, [] { GameData::Instance()->GameManager->onPlayButtonTouch(); },
                         {.size = {310, 150}, .name = "play", .main = true});
    const Layout words(*this, play.object());
    words.sprite(Kit::play, {-88, 8}, {66, 72});
    words.label(text("오르기", "PLAY"), {40, 8},
                {.size = 60, .outline = Type::ink, .outlineWidth = 6, .room = {180, 90}});
    world().tweens().scale(breathing.root(), {1.06f, 1.06f}, 0.7f, {.ease = Ease::InOut, .repeats = -1});
    placeFeatures(bottom);
}

// The first two stand beside the play button, the others above them at both sides.
void MainUIManager::placeFeatures(const Layout& ui)
{
    for (const MenuRow* row : menuRows(Menu::Lobby)) {
        const auto place = static_cast<float>(featureButtons.size() / 2);
        const float side = featureButtons.size() % 2 ? 1.0f : -1.0f;
        Button& button = roundButton(ui, Kit::roundBlue, row->picture, {side * 265, 12 + place * 170},
                                     row->open, text(row->korean.data(), row->english.data()), row->name);
        featureButtons.push_back({row, button.object(), badge(Layout(*this, button.object()), {40, 44})});
    }
}

void MainUIManager::updateFeatures()
{
    for (const FeatureButton& feature : featureButtons) {
        feature.button->setActive(!feature.row->isShown || feature.row->isShown());
        const bool isNew = feature.row->isNew && feature.row->isNew();
        isNew ? feature.badge->showNewAnimation() : feature.badge->hideAnimation();
    }
}

void MainUIManager::initMainUI()
{
    GameData& hub = *GameData::Instance();
    const UserData& user = *UserData::Instance();
    hub.nowPlace = ANALYTICS_SHOP_OPEN::main;
    world().input().multiTouch = false;
    best->setActive(user.BestScore > 0);
    bestLabel->setText(text("최고 기록 ", "Best ") + grouped(user.BestScore));
    updateFeatures();
    hub.GameManager->updateGameManager();
    hub.spriteMgr->showDamagedSaveMessage();
    runHooks(Moment::LobbyShown);

    // The voice of whoever was chosen in a shop.
    if (!hub.soundName.empty()) after(0.2f, {this, [&hub] { playSound(std::exchange(hub.soundName, {})); }});
    if (hub.SelectMode == MODE_ID::TUTORIAL) hub.GameManager->onPlayButtonTouch(); // learning by climbing
}
