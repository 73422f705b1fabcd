/*
 * Connects the run's manager to the world: it registers itself with the hub, takes keys and focus
 * changes, and drives the run each frame. A key goes through turnsWith(), which tells a turn from
 * a plain step, and then through pressButton(), which acts on the matching button on the screen.
 * frame() stops early before the first step and during a pause. Otherwise the flash fades first,
 * even after a fall, and only a run still going advances the mode's interface and the gauge.
 */
#include "game/run/GameMgr.h"

#include "engine/audio.h"
#include "engine/button.h"
#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/ModeHud.h"
#include "game/hud/UIButtonScale.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/key_codes.h"
#include "game/profile/UserData.h"
#include "game/visuals/ScrollingMap.h"

namespace {
// Letters and digits are bound by the player; the arrows always work.
std::optional<bool> turnsWith(Key key)
{
    if (key == Key::Left) return true;
    if (key == Key::Right) return false;
    // The first binding of the key decides: TURN1 and TURN2 turn, another action counts as a press
    // without a turn, and created() ignores a key with no binding.
    for (const auto& [action, bound] : UserData::Instance()->googlePlayKeyDic)
        if (bound == keyCode(key)) return action == PC_KEY_ACTION::TURN1 || action == PC_KEY_ACTION::TURN2;
    return std::nullopt;
}
}

void GameMgr::created()
{
    hub().GameMgr = object();
    hub().GameManager = *this;
    scrollingMap = world().backdrop().getBelow<ScrollingMap>();
    world().input().onKey = {this, [this](Key key) {
                                 if (const auto turn = turnsWith(key)) pressButton(*turn);
                             }};
    world().input().onLeave = world().input().onLookAway = {this, [this] { pauseWhenLeft(); }};
    world().input().onReturn = {this,
                                [] { AndroidPluginManager::GetInstance()->AndroidUpdateProvidedPet(); }};
}

void GameMgr::started()
{
    initGameManager();
    if (!hub().isIphoneX || !scrollingMap) return;
    scrollingMap->bgPosition = {hub().bgPositionX, hub().bgPositionY};
    scrollingMap->Reset();
}

ModeHud* GameMgr::modeHud() const { return gameUIManager ? gameUIManager->modeHud() : nullptr; }

void GameMgr::frame()
{
    if (hub().isGooglePlayPC) user().bSwap = false; // its settings bind keys instead
    if (!bStart || hub().Pause || (hub().GamePlay && hub().isKeyBoardMove)) return;
    fadeGaugeEffect();
    if (hub().Failed || !hub().GamePlay) return;
    hub().characterEffectDelay += world().time.delta;
    if (ModeHud* hud = modeHud()) hud->runFrame(world().time.delta);
    // Failed is read again because the mode's runFrame() comes in between, and a run that has
    // failed must not drain further.
    if (!hub().Failed && runsGauge()) _updateNormalMode();
}

// A key is one more finger on the button that does the same, wherever the player has put that.
void GameMgr::pressButton(bool turn)
{
    if (!hub().GamePlay || hub().Pause || hub().isKeyBoardMove || hub().isShowGameUI) return;
    if (!world().input().enabled || !hub().popupUIList.empty()) return;
    // With bSwap set the two places are exchanged, so a turn key finds UpButton and ends in
    // onRightButtonTouch(). The handler follows the button found, not the key.
    const Ref<Object>& place = currentRules().singleButton           ? bonusUpButton
                               : turn != UserData::Instance()->bSwap ? TurnButton
                                                                     : UpButton;
    const Ref<Button> button = place && place->isShown() ? place->get<Button>() : nullptr;
    if (!button || !button->isUsable()) return;
    UIButtonScale* look = button->get<UIButtonScale>();
    if (!look) return button->click();
    if (!button->sound.empty()) world().audio().play(button->sound);
    look->OnPCPress();
    place == TurnButton ? onLeftButtonTouch() : onRightButtonTouch();
}
