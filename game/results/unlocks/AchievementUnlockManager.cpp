#include "game/results/unlocks/AchievementUnlockManager.h"

#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/results/unlocks/UnlockRewardPopupManager.h"
#include "game/results/unlocks/celebration.h"
#include "game/visuals/sounds.h"

Layout AchievementUnlockManager::layoutWindow(const char* title, const std::string& condition,
                                              const char* unlockText)
{
    const Layout window = titledWindow(Layout(*this), {590, 760}, title,
                                       {.band = Kit::titleBandPurple, .at = {0, 40}, .closes = false});
    const Layout stage = layoutTheatre(window, {0, 120});
    podium = stage.root();
    conditionLabel = window.label(condition, {0, -145}, within(Type::heading, {510, 90})).object();
    conditionLabel->setActive(false);
    window.group(unlockButton, "unlockButton", {0, -275})
        .button(
            Kit::buttonYellow, {}, [this] { onSelectUnlockButton(); },
            {.size = {380, 116}, .caption = unlockText, .captionSize = 38, .name = "unlock", .main = true});
    unlockButton->setActive(false);
    return stage;
}

// The button comes once the words have been read.
Routine AchievementUnlockManager::showInTurn(float reading)
{
    constexpr float titleSeconds = 0.6f;
    playSound("sound_popup"); // the result behind it is silent when it shows a new best
    co_await seconds(titleSeconds);
    popIn(*conditionLabel);
    co_await seconds(reading);
    if (unlockAnimation) popIn(unlockAnimation->object());
    popIn(*unlockButton);
}

void AchievementUnlockManager::initAchievementUnlock(UNLOCK_REWARD_TYPE unlockType, int unlockID,
                                                     int unlockCondition, Callback<> completeClosePopup)
{
    _unlockType = unlockType;
    _unlockID = unlockID;
    _unlockCondition = unlockCondition;
    closed = std::move(completeClosePopup);
    const bool isPet = unlockType == UNLOCK_REWARD_TYPE::PET, isSkin = unlockType == UNLOCK_REWARD_TYPE::SKIN;
    const std::string condition = isPet    ? petConditionText(PET_ID{unlockID})
                                  : isSkin ? skinConditionText(CHAR_ID{unlockID}, unlockCondition)
                                           : unlockConditionText(CHAR_ID{unlockID});
    const Layout stage =
        layoutWindow(text("목표 달성!", "Achieved!"), condition, text("잠금 해제", "Unlock"));
    figure = isPet ? petFigure(stage, PET_ID{unlockID}, {})
                   : characterFigure(stage, CHAR_ID{unlockID}, isSkin ? unlockCondition : 0, {});
    figure->sprite().grey = true;
    figure->sprite().tint = rgb(0xc4c0d4);
    figure->pause(true);
    unlockAnimation = stage.group("lock", {0, 25}).root().add<ClipPlayer>();
    unlockAnimation->sprite().setSprite("ui_unlock_lock");
    unlockAnimation->object().setActive(false);
    run(&AchievementUnlockManager::showInTurn, 1.0f);
}

void AchievementUnlockManager::initPetLevelUp(PET_ID petID, int nowLevel, int nextLevel,
                                              Callback<> completeClosePopup)
{
    _unlockType = UNLOCK_REWARD_TYPE::PET;
    _unlockID = number(petID);
    _nextLevel = nextLevel;
    closed = std::move(completeClosePopup);
    const Layout stage = layoutWindow(text("펫 레벨 업!", "Pet Level Up!"),
                                      LanguageMgr::Instance()->getPetName(petID), text("진화", "Evolve"));
    figure = petFigure(stage, petID, {});
    figure->play(hub().PetPath.at(petID).getAniIdle(nowLevel));
    run(&AchievementUnlockManager::showInTurn, 0.0f);
}

void AchievementUnlockManager::onSelectUnlockButton()
{
    if (!unlockButton->isActive()) return;
    unlockButton->setActive(false);
    setBusy(true);
    playSound(unlockAnimation ? "sound_unlock" : "sound_unlock_rumble");
    if (!unlockAnimation) return _playUnlockEffectAnimation();
    unlockAnimation->play("ui_unlock_lock", {this, [this] { _playUnlockEffectAnimation(); }});
}

// The lock goes while the flash hides it.
void AchievementUnlockManager::_playUnlockEffectAnimation()
{
    ClipPlayer& unlockEffect = podium->addChild("unlockEffect", {0, 80}).add<ClipPlayer>();
    unlockEffect.onEvent = {this, [this](int) {
                                if (unlockAnimation) unlockAnimation->object().setActive(false);
                                figure->sprite().grey = false;
                                figure->sprite().tint = rgb(0xffffff);
                            }};
    unlockEffect.play(unlockAnimation ? "character_unlock" : "pet_levelup", {this, [this] { openReward(); }});
}

void AchievementUnlockManager::openReward()
{
    object().destroy();
    if (_nextLevel > 0)
        openTemplate("UI/petLevelUpUIPrefab", {.id = _unlockID, .closed = closed});
    else
        instantiate<UnlockRewardPopupManager>("unlockRewardUIPrefab")
            .initCharacterRewardPopup(_unlockType, _unlockID, _unlockCondition, closed);
}
