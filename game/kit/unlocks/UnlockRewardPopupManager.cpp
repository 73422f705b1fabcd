/*
 * Presents something newly won with its title, name and figure or picture, and offers to use it at
 * once if it is a character or a skin. initCharacterRewardPopup or initPetLevel fills the window
 * through the shared layoutWindow and stores what is shown, and completeOpenPopup and the buttons
 * read that later. Both buttons end in onSelectClose, which calls UnLookCharacterShow so that the
 * next pending reward can follow.
 */
#include "game/kit/unlocks/UnlockRewardPopupManager.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/kit/rewards.h"
#include "game/localisation/LanguageMgr.h"
#include "game/visuals/sounds.h"

namespace {

constexpr Vec2 winnerFeet{0, 20};

struct Kind
{
    UNLOCK_REWARD_TYPE type;
    const char *korean, *english;
    // Adds the button "Use it now". Set for CHARACTER and SKIN, the two types that
    // onSelectUnlockCharacter acts on; for another type the button would do no more than close the
    // popup.
    bool canBeChosen = false;
};
// initCharacterRewardPopup uses the row it finds without a check, so each UNLOCK_REWARD_TYPE must
// have one here.
constexpr Kind kinds[] = {{UNLOCK_REWARD_TYPE::MODE, "새 모드!", "New Mode!"},
                          {UNLOCK_REWARD_TYPE::CHARACTER, "새 캐릭터!", "New Character!", true},
                          {UNLOCK_REWARD_TYPE::PET, "새 펫!", "New Pet!"},
                          {UNLOCK_REWARD_TYPE::SKIN, "새 스킨!", "New Skin!", true},
                          {UNLOCK_REWARD_TYPE::MISSION, "새 미션!", "New Mission!"},
                          {UNLOCK_REWARD_TYPE::MAP, "새 배경!", "New Map!"},
                          {UNLOCK_REWARD_TYPE::RIZUDO, "새 계단!", "New Stairs!"},
                          {UNLOCK_REWARD_TYPE::BUTTON, "새 버튼!", "New Buttons!"}};

// Wraps the id as a Reward so that rewardText and rewardPicture can name and draw it. Stairs and
// buttons carry their id in count. Whatever is neither MAP nor RIZUDO is taken for a button, so
// callers deal with the other types before they come here.
Reward rewardOf(UNLOCK_REWARD_TYPE type, int id)
{
    if (type == UNLOCK_REWARD_TYPE::MAP) return {.type = MYSTERY_ITEM_TYPE::MAP, .mapID = MAP_ID{id}};
    if (type == UNLOCK_REWARD_TYPE::RIZUDO) return {.type = MYSTERY_ITEM_TYPE::RIZUDO_SKIN, .count = id};
    return {.type = MYSTERY_ITEM_TYPE::BUTTON_SKIN, .count = id};
}

// skinIndex matters for characters and skins alone, and a mission has one common name whatever its
// id.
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
}

Layout UnlockRewardPopupManager::layoutWindow(const char* title, const std::string& name, bool canBeChosen)
{
    Layout ui(*this);
    const Layout window =
        titledWindow(ui, {580, 760}, title, {.band = Kit::titleBandYellow, .at = {0, 40}, .closes = false});
    Sprite& rays = window.sprite(Kit::shine, {0, 130}, {480, 480});
    // One turn takes 16 seconds, in real time and at an even speed, so that the repeats join
    // without a jerk.
    world().tweens().rotate(rays.object(), 360, 16, {.ease = Ease::Linear, .real = true, .repeats = -1});
    window.label(name, {0, -80}, within({.size = 44, .outline = Type::ink, .outlineWidth = 4}, {500, 60}));
    // Without this choice selectButton is left as it was.
    if (canBeChosen)
        selectButton =
            window
                .button(
                    Kit::buttonGreen, {0, -180}, [this] { onSelectUnlockCharacter(); },
                    {.size = {380, 100}, .caption = text("바로 사용하기", "Use it now"), .name = "select"})
                .object();
    // Green marks the foremost choice: this button is green when it stands alone and blue when
    // "Use it now" is above it.
    window.button(canBeChosen ? Kit::buttonBlue : Kit::buttonGreen, {0, -295}, [this] { onSelectClose(); },
                  {.size = {380, 100}, .caption = text("확인", "OK"), .name = "close", .main = true});
    playSound("sound_reward");
    return window;
}

void UnlockRewardPopupManager::initCharacterRewardPopup(UNLOCK_REWARD_TYPE type, int id, int condition)
{
    unlockRewardType = type;
    unlockID = id;
    // For a character or a skin this is the index of the skin; it picks the name and the figure
    // here, and later the voice and the selection.
    unlockCondition = condition;
    const Kind& kind = *std::ranges::find(kinds, type, &Kind::type);
    const Layout window =
        layoutWindow(text(kind.korean, kind.english), nameOf(type, id, condition), kind.canBeChosen);
    // Characters, skins and pets appear as figures. The rest get a picture: a fixed one for a mode
    // or a mission, and the one of the reward itself for a map, stairs or buttons.
    if (type == UNLOCK_REWARD_TYPE::CHARACTER || type == UNLOCK_REWARD_TYPE::SKIN)
        characterFigure(window, CHAR_ID{id}, condition, winnerFeet, 2.4f);
    else if (type == UNLOCK_REWARD_TYPE::PET)
        petFigure(window, PET_ID{id}, winnerFeet, 2.4f);
    else
        window
            .sprite(type == UNLOCK_REWARD_TYPE::MODE ? Kit::mode
                    : type == UNLOCK_REWARD_TYPE::MISSION
                        ? Kit::mission
                        : std::string_view(rewardPicture(rewardOf(type, id))),
                    {0, 130})
            .object()
            .scale = {2, 2};
}

void UnlockRewardPopupManager::initPetLevel(PET_ID petID, int level)
{
    // Stored as a pet so that completeOpenPopup plays its sound, as it does for a new one.
    unlockRewardType = UNLOCK_REWARD_TYPE::PET;
    unlockID = number(petID);
    const Layout window =
        layoutWindow(text("진화 성공!", "Evolved!"), nameOf(UNLOCK_REWARD_TYPE::PET, unlockID, 0), false);
    // Shows the level just reached, whereas the window before it still played the old one.
    petFigure(window, petID, winnerFeet, 2.4f)
        .play(GameData::Instance()->PetPath.at(petID).getAniIdle(level));
}

// Whoever is new says hello.
void UnlockRewardPopupManager::completeOpenPopup()
{
    GameData& hub = *GameData::Instance();
    // Modes, missions, maps, stairs and buttons match neither condition and stay silent.
    if (unlockRewardType == UNLOCK_REWARD_TYPE::PET) hub.playPetSound(PET_ID{unlockID}, true);
    if (unlockRewardType == UNLOCK_REWARD_TYPE::CHARACTER || unlockRewardType == UNLOCK_REWARD_TYPE::SKIN)
        hub.playCharacterSound(CHAR_ID{unlockID}, unlockCondition, true);
}

void UnlockRewardPopupManager::onSelectUnlockCharacter()
{
    GameData& hub = *GameData::Instance();
    // The selection is made before closing, because closing may already bring up the next reward.
    if (unlockRewardType == UNLOCK_REWARD_TYPE::CHARACTER) hub.changeSelectCharacter(CHAR_ID{unlockID});
    if (unlockRewardType == UNLOCK_REWARD_TYPE::SKIN)
        hub.changeSelectSkin(CHAR_ID{unlockID}, unlockCondition);
    onSelectClose();
}

void UnlockRewardPopupManager::onSelectClose()
{
    // Ignores a press before the popup has opened or after it has begun to go. A second press
    // would otherwise call UnLookCharacterShow twice for one reward.
    if (!isOpened() || object().isDying()) return;
    object().destroy();
    UnLookCharacterShow();
}
