/*
 * Runs the track towards a reward character, with its progress in the profile and none of it in
 * the popup. The roulette writes the chosen character and empties the track; a finished random
 * mission can then be traded for one item, and a full track for the character. The gauge and the
 * buttons are drawn from the same numbers that the claims test, so the track has to be drawn again
 * after a change.
 */
#include "game/meta/missions/CharacterMissionUIManager.h"

#include "engine/clock.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/CharacterRoulette.h"
#include "game/kit/claims.h"
#include "game/kit/figures.h"
#include "game/kit/menus.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/random_mission/random_mission.h"

namespace missions {
namespace {

constexpr ProfileNumber maskItems = INTEGER_ID::CHARMISSION_ITEM_COUNT;
constexpr ProfileNumber randomMission = INTEGER_ID::CHARMISSION_RANDOM;
constexpr ProfileNumber rewardMask = INTEGER_ID::CHARMISSION_REWARD_CHARACTER;
constexpr ProfileNumber isTrackCleared = ONOFF_ID::IS_CLEAR_CHARMISSION;

std::array<std::vector<CHAR_ID>, 4> maskSets()
{
    return {user().getDashCharacterListSet1(), user().getDashCharacterListSet2(),
            user().getDashCharacterListSet3(), user().getDashCharacterListSet4()};
}

// Picks the first set with a character still to win: with set 1 all owned and one missing in set
// 2, set 2 comes back. An empty set counts as owned, since all_of is true on it. When nothing is
// missing, the last set is returned.
std::vector<CHAR_ID> nextMaskSet()
{
    const auto isOwned = [](CHAR_ID charID) { return hub().getIsUnlockCharacter(charID); };
    for (const std::vector<CHAR_ID>& set : maskSets())
        if (!std::ranges::all_of(set, isOwned)) return set;
    return maskSets().back();
}

const char* maskTitle() { return text("보상 캐릭터 선택", "Choose a Character"); }

// Zero stands for no character picked, and then no number of items fills the track. The test is
// >=, so items beyond the maximum still count as full.
bool isTrackFull()
{
    return rewardMask.get() != 0 && maskItems.get() >= hub().getCharacterMissionMaxItemCount();
}

// The next track opens on Monday.
void markTrackCleared()
{
    // dayOfWeek is the index, with Sunday as 0: Sunday gives 1, Saturday 2, and Monday 7 rather
    // than 0, so a track cleared on a Monday waits a whole week.
    constexpr int daysToMonday[] = {1, 7, 6, 5, 4, 3, 2}; // from Sunday on
    user().setIntegerCount(INTEGER_ID::CHARMISSION_NEXT_DAY,
                           daysToMonday[World::current().clock().local().dayOfWeek], false);
    user().setIntegerCount(INTEGER_ID::CHARMISSION_COMPLETE_DAY, hub().getNowWeeklyMissionDay(), false);
    // rewardMask stays as it is, because onSelectComplete() still needs it for the reward popup.
    maskItems.set(0);
    randomMission.set(0);
    isTrackCleared.set(true);
}

}

bool isMask(CHAR_ID charID)
{
    return std::ranges::any_of(maskSets(),
                               [=](const auto& set) { return std::ranges::count(set, charID) > 0; });
}

void initSelectDash(Object& object, const Opening& with)
{
    auto& roulette = object.add<CharacterRoulette>();
    roulette.closed = with.closed;
    roulette.initRoulette(maskTitle(), nextMaskSet(), [](CHAR_ID chosen) {
        rewardMask.set(number(chosen));
        maskItems.set(0);
        isTrackCleared.set(false);
        flushSave();
    });
}

void previewSelectDash()
{
    // The pick is thrown away, so a preview leaves the stored track alone.
    instantiate<CharacterRoulette>(dashSelectPath).initRoulette(maskTitle(), nextMaskSet(), [](CHAR_ID) {});
}

void onShowCharacterMissionPopup()
{
    const auto showTrack = [] { openTemplate(characterMissionPath); };
    if (user().getIsDashCharacterAllClear() || rewardMask.get() != 0) return showTrack();
    // The track opens from the roulette's closed callback and not right now, as layoutReward()
    // reads the pick just once, while the popup is built. The callback is given uiRoot(), not the
    // roulette, which is closing by then.
    openTemplate(dashSelectPath, {.closed = {&uiRoot(), showTrack}});
}

void CharacterMissionUIManager::initCharacterMissionUI()
{
    const Layout window =
        titledWindow(Layout(*this), {660, 1060}, LanguageMgr::Instance()->getCharacterMissionName(),
                     {.band = Kit::titleBandPurple, .at = {0, -10}});
    layoutReward(window);
    // The panel has to exist before updateTrack(), which draws into it. A claim redraws this panel
    // alone and leaves the scene above as it is.
    window.group(trackPanel, "trackPanel", {0, -160});
    updateTrack();
    refreshMenus();
}

void CharacterMissionUIManager::layoutReward(const Layout& window)
{
    const Layout scene = window.group("scene", {0, 170});
    scene.sprite("mission_rooftop", {});
    if (user().getIsDashCharacterAllClear()) {
        clipSprite(scene, "mission_trophy", {0, -20});
        window.label(text("모든 미션을 완료했습니다.\n다음 업데이트를 기다려주세요.",
                          "You have completed all missions.\nPlease wait for the next update."),
                     {0, 425}, within(Type::words, {580, 76}));
        return;
    }
    window.label(
        text("아이템을 모아\n대시 캐릭터를 얻으세요!", "Collect the items\nand win a dash character!"),
        {0, 425}, within(Type::words, {580, 76}));
    if (rewardMask.get() == 0) return;
    const CHAR_ID charID{rewardMask.get()};
    characterFigure(scene, charID, 0, {0, -140}, 2);
    window.label(hub().CharacterPath.at(charID).aniName.getNameText(), {0, -68},
                 within(Type::heading, {560, 50}));
    if (hub().getIsUnlockCharacter(charID))
        scene.sprite("mission_stamp", {200, -110}).object().name = "complete";
}

void CharacterMissionUIManager::updateTrack()
{
    // Replaces the last drawing of the track, or each claim would stack another one on top of it.
    const Layout ui = renewedGroup(Layout(*this, *trackPanel), track, "track");
    countGauge(ui, {-30, 15}, 300, Kit::progressFill)
        .set(maskItems.get(), hub().getCharacterMissionMaxItemCount());
    fittedSprite(ui, "randommission_item", {-240, 15}, {116, 80});
    // Usable by the same test that onSelectComplete() passes to claimBy(), so the button and the
    // claim must change together.
    ui.button(Kit::buttonYellow, {218, 15}, [this] { onSelectComplete(); },
              {.size = {164, 90}, .caption = text("받기", "Get"), .name = "claim"})
        .setUsable(isTrackFull());

    const Layout row = ui.group("randomMission", {0, -190});
    row.sprite(Kit::windowCell, {}, {596, 260});
    row.label(text("무한모드에서 랜덤미션 성공 시 획득",
                   "COMPLETE A RANDOM MISSION IN\nDUZAZIDE MODE AND GET THE ITEM"),
              {0, 65}, within(Type::words, {550, 76}));
    row.sprite("randommission_target", {-220, -45});
    row.sprite(Kit::arrowRight, {-135, -45}).tint = rgb(0xf0a040);
    fittedSprite(row, "randommission_item", {-35, -45}, {116, 80});
    row.button(Kit::buttonGreen, {165, -45}, [this] { onSelectGetMission(); },
               {.size = {220, 90},
                .caption = text("미션 완료", "Complete"),
                .captionSize = 30,
                .name = "getItem"})
        .setUsable(randomMission.get() == randomMissionDone);
}

// One item, as after the run.
void CharacterMissionUIManager::onSelectGetMission()
{
    // Setting randomMission to 0 pays for the item, so one finished mission turns 2 items into 3
    // and no more. updateTrack() then reads both new values for the gauge and the button.
    claimBy(
        randomMission.get() == randomMissionDone, [] { randomMission.set(0); },
        [] {
            maskItems.add(1);
            flushSave();
        });
    updateTrack();
    refreshMenus();
}

void CharacterMissionUIManager::onSelectComplete()
{
    // The popup closes before the reward shows; the last call reads the profile alone and nothing
    // of this closed popup.
    claimBy(isTrackFull(), markTrackCleared, [this] {
        onSelectClose();
        showUnlockRewardPopup(UNLOCK_REWARD_TYPE::CHARACTER, rewardMask.get());
    });
}

}
