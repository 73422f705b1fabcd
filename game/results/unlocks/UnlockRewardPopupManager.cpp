#include "game/results/unlocks/UnlockRewardPopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/buttons.h"
#include "game/kit/figures.h"
#include "game/kit/goods_preview.h"
#include "game/kit/rewards.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/results/unlocks/celebration.h"

#include <algorithm>

namespace {

struct Kind
{
    UNLOCK_REWARD_TYPE type;
    const char *korean, *english;
};
constexpr Kind kinds[] = {{UNLOCK_REWARD_TYPE::MODE, "새 모드!", "New Mode!"},
                          {UNLOCK_REWARD_TYPE::CHARACTER, "새 캐릭터!", "New Character!"},
                          {UNLOCK_REWARD_TYPE::PET, "새 펫!", "New Pet!"},
                          {UNLOCK_REWARD_TYPE::SKIN, "새 스킨!", "New Skin!"},
                          {UNLOCK_REWARD_TYPE::MISSION, "새 미션!", "New Mission!"},
                          {UNLOCK_REWARD_TYPE::MAP, "새 배경!", "New Map!"},
                          {UNLOCK_REWARD_TYPE::RIZUDO, "새 계단!", "New Stairs!"},
                          {UNLOCK_REWARD_TYPE::BUTTON, "새 버튼!", "New Buttons!"}};

Reward rewardOf(UNLOCK_REWARD_TYPE type, int id)
{
    if (type == UNLOCK_REWARD_TYPE::MAP) return {.type = MYSTERY_ITEM_TYPE::MAP, .mapID = MAP_ID{id}};
    if (type == UNLOCK_REWARD_TYPE::RIZUDO) return {.type = MYSTERY_ITEM_TYPE::RIZUDO_SKIN, .count = id};
    return {.type = MYSTERY_ITEM_TYPE::BUTTON_SKIN, .count = id};
}

std::string nameOf(UNLOCK_REWARD_TYPE type, int id, int skinIndex)
{
    const LanguageMgr& language = *LanguageMgr::Instance();
    switch (type) {
    case UNLOCK_REWARD_TYPE::CHARACTER:
    case UNLOCK_REWARD_TYPE::SKIN:
        return language.getCharacterName(CHAR_ID{id}, skinIndex);
    case UNLOCK_REWARD_TYPE::PET:
        return language.getPetName(PET_ID{id});
    case UNLOCK_REWARD_TYPE::MODE:
        return language.getModeName(MODE_ID{id});
    case UNLOCK_REWARD_TYPE::MISSION:
        return language.getCharacterMissionName();
    default:
        return rewardText(rewardOf(type, id));
    }
}

// Empty for a mode without one, and for a map, which takes the theatre's place.
std::string pictureOf(UNLOCK_REWARD_TYPE type, int id)
{
    if (type == UNLOCK_REWARD_TYPE::MAP) return {};
    if (type == UNLOCK_REWARD_TYPE::MISSION) return "ui_charactermission_unlock_icon";
    if (type != UNLOCK_REWARD_TYPE::MODE) return rewardPicture(rewardOf(type, id));
    constexpr std::pair<MODE_ID, const char*> emblems[] = {{MODE_ID::WAVE, "ui_lock_wave"},
                                                           {MODE_ID::THIEF, "ui_lock_thief"},
                                                           {MODE_ID::MEGAVOLT, "ui_lock_volt"},
                                                           {MODE_ID::HARD, "ui_lock_hard"},
                                                           {MODE_ID::DRAGON, "ui_dragon_unlock_icon"},
                                                           {MODE_ID::TEAM, "ui_team_unlock_icon"}};
    for (const auto& [mode, emblem] : emblems)
        if (mode == MODE_ID{id}) return emblem;
    return {};
}
}

bool UnlockRewardPopupManager::isCharacter() const
{
    return unlockRewardType == UNLOCK_REWARD_TYPE::CHARACTER || unlockRewardType == UNLOCK_REWARD_TYPE::SKIN;
}

Layout UnlockRewardPopupManager::layoutWindow(const char* title, const std::string& name)
{
    const Layout ui(*this);
    const Layout window =
        titledWindow(ui, {590, 760}, title, {.band = Kit::titleBandYellow, .at = {0, 40}, .closes = false});
    const bool isMap = unlockRewardType == UNLOCK_REWARD_TYPE::MAP;
    if (isMap) window.sprite(mapViewPicture(MAP_ID{unlockID}), {0, 120});
    const Layout stage = isMap ? window.group("podium") : layoutTheatre(window, {0, 120});
    window.label(name, {0, -145}, nameOfPrize);
    if (isCharacter()) {
        window.button(selectButton, Kit::buttonBlue, {-133, -275}, [this] { onSelectUnlockCharacter(); },
                      {.size = {250, 104}, .caption = text("바로 사용", "Use now"), .name = "select"});
        confirmButton(
            window, {133, -275}, {250, 104}, [this] { onSelectClose(); }, "close");
    } else
        okButton(window, {0, -275}, [this] { onSelectClose(); });
    clipSprite(stage, "effect_popup_reward", {0, 120});
    throwConfetti(ui, {0, 160}, 60);
    unlockOpenSound();
    return stage;
}

void UnlockRewardPopupManager::initCharacterRewardPopup(UNLOCK_REWARD_TYPE type, int id, int condition,
                                                        Callback<> completeClosePopup)
{
    unlockRewardType = type;
    unlockID = id;
    unlockCondition = type == UNLOCK_REWARD_TYPE::SKIN ? condition : 0;
    closed = std::move(completeClosePopup);
    const Kind& kind = *std::ranges::find(kinds, type, &Kind::type);
    const Layout stage = layoutWindow(text(kind.korean, kind.english), nameOf(type, id, unlockCondition));
    if (isCharacter()) {
        ClipPlayer& figure = characterFigure(stage, CHAR_ID{id}, unlockCondition, {});
        const bool isElevatorGirl =
            type == UNLOCK_REWARD_TYPE::CHARACTER && CHAR_ID{id} == CHAR_ID::CHAR_ELEVATORGIRL;
        if (isElevatorGirl) figure.play(figure.clipName() + "2");
    } else if (type == UNLOCK_REWARD_TYPE::PET)
        petFigure(stage, PET_ID{id}, {});
    else if (const std::string picture = pictureOf(type, id); !picture.empty()) {
        Object& prize = fittedSprite(stage, picture, {0, 108}, {300, 210}).object();
        world().tweens().move(prize, {0, 122}, 0.9f, {.ease = Ease::InOut, .real = true, .repeats = -1});
    }
}

// Whoever is new says hello.
void UnlockRewardPopupManager::completeOpenPopup()
{
    if (unlockRewardType == UNLOCK_REWARD_TYPE::PET) hub().playPetSound(PET_ID{unlockID}, true);
    if (isCharacter()) hub().playCharacterSound(CHAR_ID{unlockID}, unlockCondition, true);
}

void UnlockRewardPopupManager::onSelectUnlockCharacter()
{
    if (unlockRewardType == UNLOCK_REWARD_TYPE::SKIN)
        hub().changeSelectSkin(CHAR_ID{unlockID}, unlockCondition);
    else
        hub().changeSelectCharacter(CHAR_ID{unlockID});
    selectButton->object().getBelow<Label>()->setText(text("사용 중", "In use"));
    selectButton->setUsable(false);
}

void UnlockRewardPopupManager::onSelectClose()
{
    if (isOpened()) Popup::onSelectClose();
}
