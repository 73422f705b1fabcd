#include "game/meta/collection/altar/mission.h"

#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/menus.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/mode_choice.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/pets.h"

#include "engine/world.h"

namespace collection {
namespace {

bool givesMissions(const CharacterAniInfo& character)
{
    using Special = CHAR_SPECIAL_TYPE;
    constexpr Special specials[] = {Special::DOUBLE_PET, Special::FULLEFFECT, Special::TRANSFORM,
                                    Special::DASH};
    constexpr UNLOCK_TYPE unlocks[] = {UNLOCK_TYPE::WEEKLY_MISSION, UNLOCK_TYPE::PETAWAKEN,
                                       UNLOCK_TYPE::EVENT, UNLOCK_TYPE::LIMITED};
    return !hub().getIsInvisibleCharacter(character.charID) && hub().getIsUnlockCharacter(character.charID) &&
           std::ranges::count(specials, character.specialType) == 0 &&
           std::ranges::count(unlocks, character.unlockType) == 0;
}

bool isCandidate(const Title& title)
{
    return title.record().type == CHARACTER_TITLE_TYPE::SPECIAL &&
           isAboutOneRun(title.record().conditionType) && !title.isEarned() && !title.isComplete();
}

// Each character is as likely as the others, however many titles it has.
Title pickAnother(const std::vector<std::vector<Title>>& candidates, const Title& current)
{
    const auto below = [](std::size_t count) {
        return static_cast<std::size_t>(World::current().random.range(0, static_cast<int>(count)));
    };
    const std::size_t character = below(candidates.size()), key = below(candidates[character].size());
    if (candidates[character][key] != current) return candidates[character][key];
    const std::vector<Title>& next = candidates[(character + 1) % candidates.size()];
    return next[(key + 1) % next.size()];
}

void choosePet(PET_ID petID)
{
    if (petID == user().selectedSubPetID) return;
    hub().isSelectRandomPet = false;
    hub().SelectPet = user().selectedPetID = petID;
    user().store({SAVE_DATA::SELECTED_PET});
    hub().GameManager->petMove->initPet(petID);
}

void chooseMap(MAP_ID mapID)
{
    hub().SelectMap = user().selectedMapID = mapID;
    user().store({SAVE_DATA::SELECTED_MAP});
}

}

bool isOpenMission(const Title& mission) { return mission.exists() && !mission.isEarned(); }

bool hasAltarNotice()
{
    const Title mission = currentMission();
    return !wasAltarOpened.get() || (mission.exists() && mission.isReady());
}

bool hasFreeChange() { return hub().getNowWeeklyMissionDay() != freeChangeDay.get(); }

std::vector<std::vector<Title>> missionCandidates()
{
    std::vector<std::vector<Title>> candidates;
    for (const auto& [charID, character] : hub().CharacterPath) {
        if (!hub().existCharacterTitle(charID) || !givesMissions(character)) continue;
        std::vector<Title> titles = titlesOf(charID);
        std::erase_if(titles, std::not_fn(isCandidate));
        if (!titles.empty()) candidates.push_back(std::move(titles));
    }
    return candidates;
}

bool hasChoiceOfMissions()
{
    const auto candidates = missionCandidates();
    return candidates.size() > 1 || (candidates.size() == 1 && candidates[0].size() > 1);
}

void drawMission()
{
    const auto candidates = missionCandidates();
    const Title current = currentMission();
    const Title next = candidates.empty() ? Title{current.charID, ""} : pickAnother(candidates, current);
    missionCharacter.set(number(next.charID));
    blessings.set(0);
    user().setCharTitleMission(next.charID, next.key, true);
}

bool changeMissionForFree()
{
    if (!hasFreeChange()) return false;
    freeChangeDay.set(hub().getNowWeeklyMissionDay());
    drawMission();
    return true;
}

void addBlessing()
{
    restartBlessingTime();
    blessings.set(std::min(blessingCount() + 1, mostBlessings));
    flushSave();
}

void endBlessing()
{
    blessings.set(0);
    flushSave();
}

std::optional<ModeLock> lockOf(MODE_ID mode)
{
    constexpr int bestForHard = 400;
    if (user().TotalScore < GameData::MODE_UNLOCK_COUNT)
        return ModeLock{false, user().TotalScore, GameData::MODE_UNLOCK_COUNT};
    if (mode == MODE_ID::HARD && user().BestScore < bestForHard)
        return ModeLock{true, user().BestScore, bestForHard};
    return {};
}

bool canPlayFor(const Title& mission)
{
    const int id = mission.record().condition1;
    const Subject subject = subjectOf(mission.record().conditionType);
    if (subject == Subject::Map) return hub().getIsUnlockMap(static_cast<MAP_ID>(id));
    if (subject == Subject::Pet) return hub().getIsUnlockPet(static_cast<PET_ID>(id));
    return !lockOf(static_cast<MODE_ID>(id));
}

// Nobody stands in for the random character any more, or the run would count for somebody else.
void chooseCharacter(CHAR_ID charID)
{
    hub().isSelectRandomCharacter = false;
    hub().SelectCharacter = user().selectedCharID = charID;
    hub().CharacterPath.at(charID).selectedSkinIndex = 0;
    user().updateSkinSelect(charID, 0, false);
    user().store({SAVE_DATA::SELECTED_CHARACTER});
    hub().GameManager->updateCharacterAniName(charID, 0);
    hub().GameManager->playerMove->runStandardAnimation();
}

void playFor(const Title& mission)
{
    const int id = mission.record().condition1;
    const Subject subject = subjectOf(mission.record().conditionType);
    GameMgr& run = *hub().GameManager;
    chooseCharacter(mission.charID);
    if (subject == Subject::Map) chooseMap(static_cast<MAP_ID>(id));
    if (subject == Subject::Pet) choosePet(static_cast<PET_ID>(id));
    flushSave();
    if (subject == Subject::Mode) return onSelectMode(static_cast<MODE_ID>(id));

    run.updateGameManager();
    if (run.gameUIManager) run.gameUIManager->updateCoinBuffUI();
    run.onPlayButtonTouch();
}

void openShopFor(const Title& mission)
{
    const int id = mission.record().condition1;
    chooseCharacter(mission.charID);
    if (subjectOf(mission.record().conditionType) == Subject::Map) {
        hub().SelectMap = static_cast<MAP_ID>(id);
        openEntry(Entry::maps);
    } else {
        hub().isSelectRandomPet = false;
        hub().SelectPet = static_cast<PET_ID>(id);
        openEntry(Entry::pets);
    }
}

}
