#include "game/results/DungeonResultBottomManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"

namespace {

// In modes with stages a success leads on.
bool leadsOn()
{
    switch (hub().SelectMode) {
    case MODE_ID::THIEF:
        return hub().isCatchThief;
    case MODE_ID::BATTLE:
        return hub().isWinBattleMode;
    case MODE_ID::SPURT:
        return hub().isClearStage;
    default:
        return false;
    }
}

bool hasAllLetters()
{
    const auto& letters = UserData::Instance()->bonusDictionary;
    return std::ranges::all_of(enumValues<BONUS_TYPE>(),
                               [&](BONUS_TYPE letter) { return letters.get(letter); });
}
}

// Under the thumb lies what most players want now.
void DungeonResultBottomManager::layout(Layout& ui)
{
    const Layout breathing = ui.group("breathing");
    world().tweens().scale(breathing.root(), {1.05f, 1.05f}, 0.7f, {.ease = Ease::InOut, .repeats = -1});
    breathing.button(retryButton, Kit::buttonGreen, {}, [this] { onSelectRetry(); },
                     {.size = {330, 160},
                      .caption = leadsOn() ? text("다음", "NEXT") : text("다시 하기", "PLAY"),
                      .icon = Kit::retry,
                      .captionSize = 42,
                      .name = "play",
                      .main = true});
    constexpr Vec2 beside{255, -22};
    roundButton(
        ui, Kit::roundBlue, Kit::home, {-beside.x, beside.y}, [this] { onSelectHome(); }, {}, "home");
    if (hub().SelectMode != MODE_ID::NORMAL) return;
    if (hasAllLetters())
        roundButton(
            ui, Kit::roundYellow, Kit::gift, beside, [this] { onSelectBonus(); }, text("보너스", "BONUS"),
            "bonus");
    else
        roundButton(
            ui, Kit::roundBlue, Kit::character, beside, [this] { onSelectCharacter(); }, {}, "characters");
}

void DungeonResultBottomManager::onSelectBonus()
{
    if (!hub().isLoading) hub().GameManager->onBonusButtonTouch();
}

void DungeonResultBottomManager::onSelectCharacter()
{
    if (!hub().isLoading) changeScreen(UI_SCENE::UI_SHOP);
}

void DungeonResultBottomManager::activeRetryButton(bool isActive)
{
    _isActiveRetryButton = isActive;
    retryButton->setUsable(isActive);
}

void DungeonResultBottomManager::onSelectRetry()
{
    if (_isActiveRetryButton && !hub().isLoading) hub().GameManager->onPlayButtonResultPopup();
}

// From any mode the way home leads to the infinite one.
void DungeonResultBottomManager::onSelectHome()
{
    if (hub().isLoading) return;
    BorrowedSelection::Instance()->giveBack();
    if (hub().SelectMode != MODE_ID::NORMAL) hub().setSelectMode(MODE_ID::NORMAL);
    hub().GameManager->onHomeButtonTouch(false);
}
