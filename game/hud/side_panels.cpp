#include "engine/visuals.h"
#include "engine/world.h"
#include "game/art/interface/names.h"
#include "game/hud/BuffIconManager.h"
#include "game/hud/GameUIManager.h"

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
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    hub.isActiveCoinBuff = true;
    const bool hasGoldenPig =
        user.selectedPetID == PET_ID::PET_GOLDENPIG || user.selectedSubPetID == PET_ID::PET_GOLDENPIG;
    user.multipleCoin = hasGoldenPig ? 2 : 1;
    user.multiplePet = hub.SelectCharacter == CHAR_ID::CHAR_ANIMAL ? 2 : 1;
    _checkBuff();
    updateCoinBuffUI();
}

// Buffs that are still running come on top.
void GameUIManager::_checkBuff()
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    const auto show = [this](BuffIconManager& panel, BuffInfo& buff, float& factor,
                             std::string_view picture) {
        panel.object().setActive(false);
        if (buff.isOn && static_cast<float>(world().time.now) - buff.startTime >= buff.maxTime)
            buff.initBuffInfo();
        if (buff.isOn) panel.initBuffIcon(buff, factor, picture);
    };
    show(*coinBuffPanel, hub.buffCoin, user.multipleCoin, Kit::coin);
    show(*petBuffPanel, hub.buffPet, user.multiplePet, Kit::pet);
}

// The panels close up from below the pause button.
void GameUIManager::updateCoinBuffUI()
{
    const UserData& user = *UserData::Instance();
    multipleCoinLabel->setText(timesText(user.multipleCoin));
    multiplePetExpLabel->setText(timesText(user.multiplePet));
    MultipleCoin->setActive(user.multipleCoin > 1);
    MultiplePetExp->setActive(user.multiplePet > 1);
    float y = -164;
    for (Object* panel :
         {MultipleCoin.get(), MultiplePetExp.get(), &coinBuffPanel->object(), &petBuffPanel->object()}) {
        if (!panel->isActive()) continue;
        panel->position = {-72, y};
        y -= 58;
    }
}
