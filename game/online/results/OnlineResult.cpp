/*
 * Builds the frame that the match results share: a shade, a panel for the subclass to fill, and a
 * bottom bar for leaving or asking for a rematch. updateResult has to run first, because it makes
 * the label and buttons that later events change. News of a leaver or of a rematch request then
 * ends up in the description label, and a leaver also switches the rematch button off. Both the
 * exit buttons and the back key end in onExit.
 */
#include "game/online/results/OnlineResult.h"

#include "game/core/GameData.h"
#include "game/kit/buttons.h"
#include "game/kit/look.h"
#include "game/kit/menus/purse_button.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/online/session/PvpAIManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/sounds.h"

namespace online {

void OnlineResult::updateResult(const RaceEnd& end)
{
    // Kept because the button handlers run long after this call and must still know whether the
    // race is a sample.
    shownEnd = end;
    const Layout ui(*this);
    ui.shade(0.6f);
    if (hub().Music) {
        stopBGM();
        playSound("sound_gameover");
    }
    const Layout panel = ui.group(resultPlayerPanel, "resultPlayerPanel");
    layoutBottom(ui);
    fill(panel, end);
    if (!end.isSample) {
        // Set after `fill`. From here on GPGSProcess::showResult updates this screen instead of
        // opening another.
        match().isUpdateResultPanel = true;
        flushSave();
    }
    // Returning here leaves the bottom bar hidden, so the back key does nothing and the button in
    // the notice is the way out.
    if (end.isDisconnectGame && showsCutOff()) return showDisconnectPanel(ui);
    after(end.isSample ? 0 : 1, {this, [this] { bottomUI->setActive(true); }});
    // Somebody may have left before this screen was built, so the rematch button is checked at
    // once.
    if (!end.isSample) updateLeaving();
}

void OnlineResult::layoutBottom(const Layout& ui)
{
    ui.label(descriptionLabel, "", {0, -455}, within(Type::onPicture, {660, 44}));
    const Layout bar = ui.group(bottomUI, "bottomUI");
    bottomUI->setActive(false);
    // Without a rematch the exit button moves from x = -210 to the middle and becomes the main
    // button.
    const bool hasRematch = offersRematch();
    bar.button(Kit::buttonBlue, {hasRematch ? -210.0f : 0, -550}, [this] { onExit(); },
               {.size = {230, 110},
                .caption = text("나가기", "Exit"),
                .icon = Kit::home,
                .name = "home",
                .main = !hasRematch});
    if (!hasRematch) return;
    bar.button(rematchButton, Kit::buttonGreen, {125, -550}, [this] { onReMatch(); },
               {.size = {400, 110},
                .caption = text("재대결", "Rematch"),
                .icon = Kit::retry,
                .captionSize = 40,
                .name = "rematch",
                .main = true});
    purseButton(bar, {230, 590}, MONEY_TYPE::GOLD, "coins", [] { hub().showCoinShop(); });
}

void OnlineResult::showDisconnectPanel(const Layout& ui)
{
    resultPlayerPanel->setActive(false);
    const Layout window =
        titledWindow(ui.group("disconnectPlayerPanel"), {560, 560}, text("연결 끊김", "Disconnected"),
                     {.band = Kit::titleBandRed, .closes = false});
    window.sprite("race_unplugged", {0, 100});
    window.label(LanguageMgr::Instance()->getPlayerLeaveRoom(), {0, -50}, within(Type::words, {480, 90}));
    confirmButton(
        window, {0, -180}, {260, 100}, [this] { onExit(); }, "home");
}

// Switches the rematch off once somebody is gone. The player's own leaving is named if no enemy
// has left; if both have, the enemy's is.
void OnlineResult::updateLeaving()
{
    const GPGSManager& over = match();
    if (!offersRematch()) return;
    // A race against a bot has no full room, so the count is left out there. With maxplayer 4 and
    // three still present, the room is short.
    const bool isRoomShort =
        !over.isAImode && over.photon.GetCurrentRoomPlayerCount() < over.photon.maxplayer;
    if (over.isLeftPlayer && !over.isLeftEnemy)
        switchRematchOff(LanguageMgr::Instance()->getPlayerLeaveRoom());
    else if (over.isLeftEnemy || isRoomShort)
        switchRematchOff(LanguageMgr::Instance()->getEnemyLeaveRoom());
}

void OnlineResult::switchRematchOff(const std::string& reason)
{
    rematchButton->setUsable(false);
    descriptionLabel->setText(reason);
}

void OnlineResult::showRematchRequest(const Enemy& from)
{
    // A button that is off has its reason in the label, which a late request must not overwrite.
    if (!offersRematch() || !rematchButton->isUsable()) return;
    descriptionLabel->setText((isKorean() ? from.info.name : "") +
                              LanguageMgr::Instance()->getResponseRematch());
}

void OnlineResult::showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId)
{
    if (emoticonUI) emoticonUI->showEnemyEmoticon(emoticonID, senderId);
}

// A sample changes the label and sends nothing. Otherwise the request goes to the bot or to the
// other players, depending on isAImode.
void OnlineResult::onReMatch()
{
    // The result stands a moment longer once the rematch is agreed; another request would be one for the race
    // after.
    if (!shownEnd.isSample && match().requestState != REQUEST_STATE::COMPLETE_SHOW_RESULT_PANEL) return;
    if (!shownEnd.isSample && match().isLeftEnemy) return updateLeaving(); // the bot goes without a word
    descriptionLabel->setText(LanguageMgr::Instance()->getRequestRematch());
    if (shownEnd.isSample) return;
    if (match().isAImode)
        PvpAIManager::Instance()->Rematch();
    else
        match().sendRequestRematch();
}

void OnlineResult::onSelectBack()
{
    // The bar is hidden at first, so the key has no effect until the bar appears.
    if (bottomUI->isActive()) onExit();
}

void OnlineResult::onExit()
{
    // A second press that arrives after the scene has changed must not leave the match or show an
    // ad again.
    if (hub().UIScene != UI_SCENE::UI_OVER_REALTIME) return;
    if (!shownEnd.isSample) {
        match().leaveMatch();
        if (hub().nGameCount >= hub().adsMaxCount) {
            hub().spriteMgr->showInterstitialAd();
            hub().spriteMgr->showPopupAd();
        }
        hub().setSelectMode(MODE_ID::NORMAL);
    }
    hub().GameManager->onHomeButtonTouch(false);
}

}
