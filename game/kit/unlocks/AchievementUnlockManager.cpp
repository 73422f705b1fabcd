/*
 * Shows the window that comes before a reward: what was achieved, with the prize as a dark shape
 * behind a lock, or a pet about to evolve. One of the two init methods fills it, and both call
 * layoutWindow first because it creates the lock and the button that the later steps use. Pressing
 * the button plays a clip, and its end leads to openReward, which replaces this window with an
 * UnlockRewardPopupManager. _nextLevel tells the two cases apart along the way.
 */
#include "game/kit/unlocks/AchievementUnlockManager.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks/UnlockRewardPopupManager.h"
#include "game/localisation/LanguageMgr.h"
#include "game/visuals/sounds.h"

namespace {
constexpr Vec2 feet{0, -20};
}

// The button comes once the words have been read.
Layout AchievementUnlockManager::layoutWindow(const char* title, const std::string& condition,
                                              const char* unlockText)
{
    Layout ui(*this);
    const Layout window =
        titledWindow(ui, {560, 680}, title, {.band = Kit::titleBandPurple, .at = {0, 40}, .closes = false});
    window.sprite(Kit::windowList, {0, 90}, {320, 300});
    // The lock is created here but the figure is added later by the init method, hence the
    // explicit order below.
    unlockAnimation = window.group("lock", {0, 90}).root().add<ClipPlayer>();
    unlockAnimation->sprite().setSprite(Kit::lock);
    unlockAnimation->object().scale = {2, 2};
    unlockAnimation->object().setOrder(1); // in front of what it hides
    // Starts hidden because a pet that evolves has nothing to conceal; initAchievementUnlock
    // switches it on at its end.
    unlockAnimation->object().setActive(false);
    window.label(condition, {0, -115}, within(Type::heading, {480, 80}));
    unlockButton = window
                       .button(Kit::buttonYellow, {0, -230}, [this] { onSelectUnlockButton(); },
                               {.size = {360, 116},
                                .caption = unlockText,
                                .captionSize = 38,
                                .name = "unlock",
                                .main = true})
                       .object();
    // While the button is inactive, onSelectUnlockButton also ignores any call.
    unlockButton->setActive(false);
    // Appears after 0.8 seconds and grows from 0.6 to full size in another 0.2, both in real time.
    afterReal(0.8f,
              {this, [this] {
                   unlockButton->setActive(true);
                   unlockButton->scale = {0.6f, 0.6f};
                   world().tweens().scale(*unlockButton, {1, 1}, 0.2f, {.ease = Ease::BackOut, .real = true});
               }});
    return window;
}

void AchievementUnlockManager::initAchievementUnlock(UNLOCK_REWARD_TYPE unlockType, int unlockID,
                                                     int unlockCondition)
{
    // Kept for openReward, which runs after the clip and passes them on unchanged.
    _unlockType = unlockType;
    _unlockID = unlockID;
    _unlockCondition = unlockCondition;
    const bool isPet = unlockType == UNLOCK_REWARD_TYPE::PET, isSkin = unlockType == UNLOCK_REWARD_TYPE::SKIN;
    // The type decides how the plain numbers are read: unlockID is a pet for PET and a character
    // otherwise, and unlockCondition is the index of a skin.
    const std::string condition = isPet    ? petConditionText(PET_ID{unlockID})
                                  : isSkin ? skinConditionText(CHAR_ID{unlockID}, unlockCondition)
                                           : unlockConditionText(CHAR_ID{unlockID});
    const Layout window =
        layoutWindow(text("목표 달성!", "Achieved!"), condition, text("잠금 해제", "Unlock"));
    ClipPlayer& figure = isPet ? petFigure(window, PET_ID{unlockID}, feet, 2)
                               : characterFigure(window, CHAR_ID{unlockID}, unlockCondition, feet, 2);
    figure.sprite().tint = rgb(0x1c1228); // only the shape is seen
    figure.pause(true);
    unlockAnimation->object().setActive(true);
}

void AchievementUnlockManager::initPetLevelUp(PET_ID petID, int nowLevel, int nextLevel)
{
    _unlockType = UNLOCK_REWARD_TYPE::PET;
    _unlockID = number(petID);
    // A value above 0 marks a level-up. With 0, the button would play the lock's clip and
    // openReward would announce a new pet.
    _nextLevel = nextLevel;
    const Layout window = layoutWindow(text("펫 레벨 업!", "Pet Level Up!"),
                                       LanguageMgr::Instance()->getPetName(petID), text("진화", "Evolve"));
    // Still shows the present level; the next one is revealed by the reward popup.
    petFigure(window, petID, feet, 2).play(GameData::Instance()->PetPath.at(petID).getAniIdle(nowLevel));
}

// The lock gives way to what it hid.
void AchievementUnlockManager::onSelectUnlockButton()
{
    // Together with the next line this lets one press through, so the clip can't be started twice
    // and open two rewards.
    if (!unlockButton->isActive()) return;
    unlockButton->setActive(false);
    playSound("sound_unlock");
    // Needed for a level-up, where the lock's object has been hidden until now; for an achievement
    // it is already visible.
    unlockAnimation->object().setActive(true);
    unlockAnimation->object().scale = {1, 1};
    unlockAnimation->play(_nextLevel > 0 ? "pet_levelup" : "unlock_shop", {this, [this] { openReward(); }});
}

void AchievementUnlockManager::openReward()
{
    // The members are still read below, so this component has to outlive the call to destroy()
    // until the method returns.
    object().destroy();
    auto& reward = instantiate<UnlockRewardPopupManager>("unlockRewardUIPrefab");
    if (_nextLevel > 0)
        reward.initPetLevel(PET_ID{_unlockID}, _nextLevel);
    else
        reward.initCharacterRewardPopup(_unlockType, _unlockID, _unlockCondition);
}
