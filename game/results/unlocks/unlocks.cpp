/*
 * Lists the unlock popups as templates, so that each can be opened by name, and hands that list to
 * the feature record together with the pictures and sounds. A row has a path with an open
 * function, a preview that fills the popup with sample values, or both. The previews call the
 * popups' own init functions, mostly with an empty closing callback, so what they show is built by
 * the popups' own code.
 */
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/unlock_animation.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/unlocks/AchievementUnlockManager.h"
#include "game/results/unlocks/BestRecordManager.h"
#include "game/results/unlocks/MedalEffectPopupManager.h"
#include "game/results/unlocks/UnlockDragonManager.h"
#include "game/results/unlocks/UnlockRewardPopupManager.h"
#include "game/results/unlocks/art.h"
#include "game/results/unlocks/notices.h"
#include "game/screens/UISpriteMgr.h"

namespace unlocks {
namespace {

// The popups themselves only show: opened by name, they grant nothing.
template <class T> T& opened() { return instantiate<T>("unlockPreview"); }

// Type and id are template arguments, so each use is a plain function without captures that can
// stand in the constant table. The auto lets the id be a PET_ID, a MAP_ID, a MODE_ID or a bare 0;
// the popup receives it as an int.
template <UNLOCK_REWARD_TYPE type, auto id> void previewReward()
{
    opened<UnlockRewardPopupManager>().initCharacterRewardPopup(type, static_cast<int>(id), 0, {});
}

// Their openers know more; opened by their path, both show the character whose id they are given.
void openReward(Object& object, const Opening& with)
{
    // Adds the popup to the object it is given, where opened would create one, and passes the
    // caller's closing callback on.
    object.add<UnlockRewardPopupManager>().initCharacterRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER, with.id, 0,
                                                                    with.closed);
}

void openAchievement(Object& object, const Opening& with)
{
    object.add<AchievementUnlockManager>().initAchievementUnlock(UNLOCK_REWARD_TYPE::CHARACTER, with.id, 0,
                                                                 with.closed);
}

void previewAchievement()
{
    // Uses the same path as the achievement row, with an id filled in, instead of calling the init
    // function itself.
    openTemplate("UI/achievementUnlockUIPrefab", {.id = number(CHAR_ID::CHAR_SHERIFF)});
}

void previewMedal()
{
    // The sample record fits the medal it rises to: 520 is past the 500 of diamond and short of
    // the 700 of rainbow.
    opened<MedalEffectPopupManager>().initMedalEffectPopup(hub().SelectCharacter, MEDAL_TYPE::GOLD,
                                                           MEDAL_TYPE::DIAMOND, 520, {});
}

void previewBestRecord()
{
    // Set before the popup is filled, and it stays set in the hub after the preview.
    hub().spriteMgr->OverUI->climber = hub().SelectCharacter; // there was no run
    opened<BestRecordManager>().initBestRecord(user().BestScore, {});
}

using Prize = UNLOCK_REWARD_TYPE;

// Fields that a row leaves out keep their defaults. Those it names must follow the order in which
// TemplateRow declares them, or the row does not compile.
constexpr TemplateRow templates[] = {
    {.name = "achievement",
     .path = "UI/achievementUnlockUIPrefab",
     .open = openAchievement,
     .preview = previewAchievement,
     .staysOnBack = true},
    {.name = "pet-level-up",
     .preview = [] { opened<AchievementUnlockManager>().initPetLevelUp(PET_ID::PET_DOG, 1, 2, {}); },
     .staysOnBack = true},
    {.name = "new-character", .path = "UI/unlockRewardPopupUIPrefab", .open = openReward},
    {.name = "new-pet", .preview = previewReward<Prize::PET, PET_ID::PET_UNICORN>},
    {.name = "new-map", .preview = previewReward<Prize::MAP, MAP_ID::MAP_JUNGLE>},
    {.name = "new-mode", .preview = previewReward<Prize::MODE, MODE_ID::TEAM>},
    {.name = "new-mission", .preview = previewReward<Prize::MISSION, 0>},
    {.name = "dragon-hatching",
     .preview = [] { opened<UnlockDragonManager>().initUnlockDragonPopup(CHAR_ID::CHAR_REDDRAGON); },
     .staysOnBack = true},
    {.name = "mode-locked",
     .path = "UI/unlockPopupUIPrefab",
     .open = [](Object& object,
                const Opening& with) { object.add<UnlockPopupManager>().initUnlockPopup(with.closed); }},
    {.name = "title-banner",
     .preview =
         [] {
             // Calls the banner directly and not showUnlockCharacterTitlePopup, so no title is
             // noted as told and the preview works in both languages.
             showTitleMessage(text("[계단의 달인]", "[Stair Master]"),
                              text("칭호 잠금해제!", "Title unlocked!"), false);
         }},
    {.name = "purchase-animation", .preview = [] { showUnlockAnimation(UNLOCK_ANIMATION_TYPE::GEM, {}); }},
    {.name = "best-record", .preview = previewBestRecord, .staysOnBack = true},
    {.name = "medal-won", .preview = previewMedal},
    {.name = "medal-info", .path = "UI/medalInfoPrefab", .open = addTemplate<MedalInfoPopupManager>},
    {.name = "achieve-popup",
     .preview = [] { opened<AchievePopupManager>().initAchievePopup(ACHIEVE_TYPE::TOTAL); }},
};

}

// A const at namespace scope is private to its file unless it is declared extern, so the word is
// needed for other files to refer to the record. constinit makes the compiler insist on constant
// initialisation, so the record is ready before any dynamic initialiser runs.
extern constinit const Feature record{
    .name = "unlocks", .templates = templates, .art = &pictures, .sounds = &sounds};

}
