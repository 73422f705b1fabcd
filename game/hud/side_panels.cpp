#include "engine/visuals.h"
#include "engine/world.h"
#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/hud/BuffIconManager.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/TransformGauge.h"
#include "game/profile/UserData.h"
#include "game/run/GameLevelData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

namespace {
std::string timesText(float factor)
{
    const int tenths = static_cast<int>(std::lround(factor * 10));
    return "x" + std::to_string(tenths / 10) + "." + std::to_string(tenths % 10);
}
}

// What multiplies coins and the pet's experience from the start of this run.
void GameUIManager::_updateGameSideUI()
{
    UserData& user = *UserData::Instance();
    hub().isActiveCoinBuff = true;
    const bool hasGoldenPig =
        user.selectedPetID == PET_ID::PET_GOLDENPIG || user.selectedSubPetID == PET_ID::PET_GOLDENPIG;
    const auto bonusOf = [](int percent) { return static_cast<float>(percent) / 100; };
    user.multipleCoin =
        (hasGoldenPig ? 2 : 1) + bonusOf(GameLevelData::getItemCoinBuff(GameLevelData::getItemLevel().level));
    user.multiplePet = (hub().SelectCharacter == CHAR_ID::CHAR_ANIMAL ? 2 : 1) +
                       bonusOf(GameLevelData::getPetExpBuff(GameLevelData::getPetExpLevel().level));
    _checkBuff();
    updateTransformCharacter();
}

// Buffs that are still running come on top.
void GameUIManager::_checkBuff()
{
    UserData& user = *UserData::Instance();
    const auto show = [this](BuffIconManager& panel, BuffInfo& buff, float& factor,
                             std::string_view picture) {
        panel.object().setActive(false);
        if (hub().SelectMode == MODE_ID::REALTIME) return; // everybody races alike
        if (buff.isOn && static_cast<float>(world().time.now) - buff.startTime >= buff.maxTime)
            buff.initBuffInfo();
        if (buff.isOn) panel.initBuffIcon(buff, factor, picture);
    };
    show(*coinBuffPanel, hub().buffCoin, user.multipleCoin, Kit::coin);
    show(*petBuffPanel, hub().buffPet, user.multiplePet, Kit::pet);
}

void GameUIManager::updateTransformCharacter()
{
    const CharacterAniInfo& character = hub().CharacterPath.at(hub().SelectCharacter);
    const bool characterChanges = character.specialType == CHAR_SPECIAL_TYPE::TRANSFORM;
    transformPanel->object().setActive(characterChanges);
    if (characterChanges) {
        hub().updateTransformCharacter(hub().SelectCharacter,
                                       false); // the clips and effects of the first shape,
        hub().GameManager->playerMove->transformAnimationName.clear(); // without the show of turning back
        transformPanel->initTransform(
            "ui_icon_" + character.aniName.name + "_transform",
            {this, [](bool isOn) { hub().updateTransformCharacter(hub().SelectCharacter, isOn); }});
    }

    constexpr MODE_ID withoutPet[] = {MODE_ID::REALTIME, MODE_ID::TEAM, MODE_ID::PETAWAKEN_MODE};
    const PetAniInfo* pet = hub().PetPath.find(hub().SelectPet);
    const bool petChanges = pet && pet->unlockType == PET_UNLOCK_TYPE::TRANSFORM &&
                            std::ranges::find(withoutPet, hub().SelectMode) == std::end(withoutPet);
    petTransformPanel->object().setActive(petChanges);
    if (petChanges) {
        hub().updateTransformPet(hub().SelectPet, false); // it may have ended the last run in its other shape
        petTransformPanel->initTransform(
            "ui_icon_pet_" + pet->name + "_transform",
            {this, [](bool isOn) { hub().updateTransformPet(hub().SelectPet, isOn); }});
    }
    updateCoinBuffUI();
}

// The panels close up from below the pause button.
void GameUIManager::updateCoinBuffUI()
{
    const UserData& user = *UserData::Instance();
    multipleCoinLabel->setText(timesText(user.multipleCoin));
    multiplePetExpLabel->setText(timesText(user.multiplePet));
    // Not during a ride, where coins pay their face value, and not in an episode.
    const bool showsFactors = hub().isActiveCoinBuff && hub().SelectMode != MODE_ID::LIMITED_MODE;
    MultipleCoin->setActive(showsFactors && user.multipleCoin > 1);
    MultiplePetExp->setActive(showsFactors && user.multiplePet > 1);
    float y = -174;
    for (Object* panel : {MultipleCoin.get(), MultiplePetExp.get(), &coinBuffPanel->object(),
                          &petBuffPanel->object(), &transformPanel->object(), &petTransformPanel->object()}) {
        if (!panel->isActive()) continue;
        panel->position = {-72, y};
        y -= 58;
    }
}
