#include "game/kit/rewards/RewardManager.h"

#include "engine/audio.h"
#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace {
using enum MYSTERY_ITEM_TYPE;

const char* titleOf(MYSTERY_ITEM_TYPE type)
{
    switch (type) {
    case CHARACTER:
        return text("새 캐릭터!", "New Character!");
    case PET:
        return text("새 펫!", "New Pet!");
    case SKIN:
        return text("새 스킨!", "New Skin!");
    case MAP:
        return text("새 배경!", "New Map!");
    case COIN_BUFF:
    case PET_BUFF:
        return text("버프 시작!", "Boost!");
    default:
        return text("보상 획득!", "Reward!");
    }
}

// These can be put on at once. Two maps belong to sets of their own, and the custom pet to its workshop.
bool canBeChosen(const Reward& reward)
{
    if (reward.type == MAP) return reward.mapID != MAP_ID::MAP_PIRATE && reward.mapID != MAP_ID::MAP_COOKING;
    if (reward.type == PET) return reward.petID != PET_ID::PET_CUSTOM;
    return reward.type == CHARACTER || reward.type == SKIN;
}
}

void RewardManager::showRewardPopup(const Reward& shown, Callback<> closePanel)
{
    reward = shown;
    _closePanel = std::move(closePanel);
    UserData& user = *UserData::Instance();
    if (!user.iconDictionary.get(ICON_ID::WEEKLY_MISSION_REWARD))
        user.updateIconNew(ICON_ID::WEEKLY_MISSION_REWARD, true);
    if (GameData::Instance()->Music) world().audio().play("sound_popup");

    Layout ui(*this);
    const bool isChoice = canBeChosen(reward);
    const float lower = isChoice ? -60.0f : 0.0f;
    const Layout window = titledWindow(ui, {560, isChoice ? 760.0f : 620.0f}, titleOf(reward.type),
                                       {.band = Kit::titleBandYellow, .closes = false});
    Sprite& rays = window.sprite(Kit::shine, {0, 100 - lower / 2}, {430, 430});
    world().tweens().rotate(rays.object(), 360, 16, {.ease = Ease::Linear, .real = true, .repeats = -1});
    if (reward.type == CHARACTER || reward.type == SKIN)
        characterFigure(window, reward.charID, reward.type == SKIN ? reward.skinIndex : 0, {0, -lower / 2},
                        2);
    else if (reward.type == PET)
        petFigure(window, reward.petID, {0, -lower / 2}, 2);
    else
        window.sprite(rewardPicture(reward), {0, 100 - lower / 2}).object().scale = {2, 2};
    window.label(rewardText(reward), {0, -95 - lower / 2}, within(Type::heading, {460, 60}));
    if (isChoice)
        window.button(Kit::buttonBlue, {0, -190}, [this] { onSelectButton(); },
                      {.size = {340, 96}, .caption = text("바로 사용하기", "Use it now"), .name = "select"});
    window.button(Kit::buttonGreen, {0, isChoice ? -300.0f : -210.0f}, [this] { onSelectClose(); },
                  {.size = {340, 96}, .caption = text("확인", "OK"), .name = "close", .main = true});
}

// The voice of somebody new is heard once the popup stands.
void RewardManager::completeOpenPopup()
{
    GameData& hub = *GameData::Instance();
    if (reward.type == CHARACTER || reward.type == SKIN)
        hub.playCharacterSound(reward.charID, reward.type == SKIN ? reward.skinIndex : 0, true);
    if (reward.type == PET) hub.playPetSound(reward.petID, true);
}

void RewardManager::onSelectButton()
{
    GameData& hub = *GameData::Instance();
    if (reward.type == CHARACTER) hub.changeSelectCharacter(reward.charID);
    if (reward.type == PET) hub.changeSelectPet(reward.petID);
    if (reward.type == SKIN) hub.changeSelectSkin(reward.charID, reward.skinIndex);
    if (reward.type == MAP) hub.changeSelectMap(reward.mapID);
    onSelectClose();
}

void RewardManager::onSelectClose()
{
    if (!isOpened()) return;
    object().destroy();
    _closePanel.answer();
}
