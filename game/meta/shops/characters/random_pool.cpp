#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/menus/entries.h"
#include "game/kit/rays.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/shops/characters/CharacterShopManager.h"
#include "game/profile/UserData.h"

// The random character is somebody from a pool, which climbing fills with the owned characters one by one.

namespace {
constexpr Vec2 rewardPlace{250, 10};

int poolSize() { return static_cast<int>(user().randomCharacterList.size()); }
bool isPoolFull() { return poolSize() >= user().getHaveCharacterAmount(); }
}

void CharacterShopManager::showRandomPanel(const Layout& details)
{
    if (!isPoolFull() && !user().randomNextCharacter) {
        user().updateNextRandomCharacter();
        flushSave();
    }
    const bool isFull = isPoolFull() || !user().randomNextCharacter;
    const int goal = hub().getRandomTotal(isFull ? poolSize() - 1 : poolSize());
    const Layout ui = details.group("randomPanel");
    fittedSprite(ui, character().aniName.iconName(), {-262, 10}, {84, 84});
    ui.label(isFull
                 ? text("모든 캐릭터가 함께해요!", "Everybody has joined!")
                 : text("", "Climb ") + grouped(goal) + text("계단 오르면 합류!", " stairs for the next one"),
             {-10, 40}, within(Type::words, {390, 40}));
    countGauge(ui, {-10, -10}, 390).set(isFull ? goal : user().randomTotalCount, goal);
    if (isFull) {
        ui.sprite(Kit::windowCellOff, rewardPlace, {104, 106});
        ui.label("MAX", rewardPlace, Type::onPicture);
        return;
    }

    const std::string next = hub().CharacterPath.at(*user().randomNextCharacter).aniName.iconName();
    if (!hasRandomCharacterReward()) {
        ui.sprite(Kit::windowCell, rewardPlace, {104, 106});
        fittedSprite(ui, next, rewardPlace + Vec2{0, 5}, {76, 76});
        return;
    }
    world().tweens().rotate(addRays(ui, rewardPlace, 190), 40, 2, {.repeats = -1});
    Button& claim = ui.button(Kit::buttonYellow, rewardPlace, [this] { getRandomRawardTouch(); },
                              {.size = {104, 106}, .name = "claim"});
    const Layout face(*this, claim.object());
    fittedSprite(face, next, {0, 8}, {72, 72});
    face.sprite(Kit::badgeNotice, {44, 46});
}

void CharacterShopManager::getRandomRawardTouch()
{
    if (!hasRandomCharacterReward()) return;
    const CHAR_ID joined = *std::exchange(user().randomNextCharacter, std::nullopt);
    if (!std::ranges::count(user().randomCharacterList, joined)) user().randomCharacterList.push_back(joined);
    user().randomTotalCount = 0;
    user().updateNextRandomCharacter();
    user().store(
        {SAVE_DATA::RANDOM_CHARACTER_LIST, SAVE_DATA::RANDOM_TOTAL_COUNT, SAVE_DATA::RANDOM_NEXT_CHARACTER},
        true);
    refreshMenus();
    showCharacter();
    flyRandomReward(Layout(*this, *stage), hub().CharacterPath.at(joined).aniName.iconName(),
                    {rewardPlace.x, -100}, {0, 150}, {});
}
