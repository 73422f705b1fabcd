/*
 * Shows the word over the game screen and lets the newest letter bounce into place. showBonusBg
 * creates the component, whose layout fills letters, and then picks the found one from them. The
 * player's dictionary must hold that letter beforehand, or it is drawn grey like the missing ones.
 */
#include "game/stage/BonusBgManager.h"

#include "engine/layout.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/templates.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

void BonusBgManager::showBonusBg(BONUS_TYPE found)
{
    const Ref<GameUIManager>& screen = hub().GameManager->gameUIManager;
    if (!screen) return;
    // A second letter within two seconds replaces the word, so two never overlap.
    if (const auto* shown = screen->object().getBelow<BonusBgManager>()) shown->object().destroy();
    BonusBgManager& word = instantiate<BonusBgManager>("bonusBg", screen->object());
    Object& letter = *word.letters[static_cast<std::size_t>(number(found))];
    // Starts at three times its size and settles at 1.25, which leaves it a little larger than its
    // neighbours.
    letter.scale = {3, 3};
    word.world().tweens().scale(letter, {1.25f, 1.25f}, 0.35f, {.ease = Ease::BounceOut});
}

void BonusBgManager::layout(Layout& ui)
{
    constexpr std::string_view pictures[] = {"coin_b_turn_1", "coin_o_turn_1", "coin_n_turn_1",
                                             "coin_u_turn_1", "coin_s_turn_1"};
    const Layout row = ui.edge({0, 1}, "word", {0, -410});
    row.sprite(Kit::panelNumber, {}, {420, 84}).object().alpha = 0.45f;
    for (const BONUS_TYPE letter : enumValues<BONUS_TYPE>()) {
        const auto index = static_cast<std::size_t>(number(letter));
        const Layout place = row.group(letters[index], "letter", gridCell(number(letter), 5, {82, 0}));
        // The pictures are those of the stairs, which hang far above their place.
        Sprite& sprite = place.sprite(pictures[index], {0, -148});
        if (UserData::Instance()->bonusDictionary.get(letter)) continue;
        sprite.grey = true;
        sprite.object().alpha = 0.5f;
    }
}

void BonusBgManager::frame()
{
    _nowTime += world().time.delta;
    // Counted in the world's time from the word's creation, so a replacement gets its full two
    // seconds.
    if (_nowTime >= 2) object().destroy();
}

void BonusBgManager::hidden() { object().destroy(); }
