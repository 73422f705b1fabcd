#include "tests/support/sample_game.h"

#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/platform/version.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

#include <chrono>

namespace {
void fillPurse()
{
    user().coinCount = SampleGame::coins;
    user().gemCount = SampleGame::gems;
    user().crystalCount = SampleGame::crystals;
    user().store({SAVE_DATA::COIN_COUNT, SAVE_DATA::GEM_COUNT, SAVE_DATA::CRYSTAL_COUNT}, true);
}

// On the way to the lobby the calendar would pay its reward into every test's purse.
void skipCheckIn() { user().attendDate = hub().getNowDay(); }
}

std::int64_t noonOf(int year, unsigned month, unsigned day)
{
    const std::chrono::sys_days date = std::chrono::year(year) / month / day;
    return date.time_since_epoch().count() * 86'400LL + 12 * 3'600;
}

void makeWellToDo()
{
    UserData& profile = user();
    profile.BestScore = std::max(profile.BestScore, SampleGame::bestScore);
    profile.TotalScore = std::max(profile.TotalScore, 12'000);
    profile.PlayCount = std::max(profile.PlayCount, 60);
    profile.store({SAVE_DATA::BEST_SCORE, SAVE_DATA::TOTAL_SCORE, SAVE_DATA::PLAY_COUNT});
    for (const ONOFF_ID done :
         {ONOFF_ID::IS_OPEN_CHARMISSION, ONOFF_ID::IS_RUN_FIRST_TUTORIAL, ONOFF_ID::IS_LEARN_TUTORIAL_GUIDE})
        profile.updateOnOff(done, true, false);
    for (const ONOFF_ID opened :
         {ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_MODE, ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_MISSION,
          ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_PVP, ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL,
          ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_GIFTEVENT, ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SETCOLLECTION})
        profile.updateOnOff(opened, true, false);
    profile.setIntegerCount(INTEGER_ID::UPDATE_VERSION, patchNumber, false);
    profile.setIntegerCount(INTEGER_ID::NOTICE_UPDATE_DATE, hub().getNowDay(), false);
    profile.updateOnOff(ONOFF_ID::IS_ACTIVE_AGREEMENT, false, false);
    // The weekly roulette waits for the next Friday.
    profile.weeklyMissionUpdateDate = hub().getNowDay();
    profile.store(SAVE_DATA::MISSION_WEEKLY_UPDATE_DATE);
    // What such scores have won is owned, or the first result would announce it all.
    for (const auto& [charID, character] : hub().CharacterPath) {
        const bool byBest =
            character.unlockType == UNLOCK_TYPE::BEST && character.BestCount <= profile.BestScore;
        const bool byTotal =
            character.unlockType == UNLOCK_TYPE::TOTAL && character.TotalCount <= profile.TotalScore;
        if (byBest || byTotal) profile.updateCharUnlock(charID, false);
    }
    profile.charBestDictionary.set(hub().SelectCharacter, profile.BestScore); // with its medal
    hub().setSelectMode(MODE_ID::NORMAL);
    fillPurse();
}

void equipFully()
{
    UserData& profile = user();
    profile.coinCount = profile.gemCount = profile.crystalCount = 9'999'999;
    for (const ITEM_ID id : enumValues<ITEM_ID>()) profile.itemDictionary.set(id, 1);
    for (const PET_EXP_ITEM_ID id : enumValues<PET_EXP_ITEM_ID>()) profile.petExpItemDictionary.set(id, 1);
    for (const ONOFF_ID buff :
         {ONOFF_ID::IS_ON_BUFF_COIN, ONOFF_ID::IS_ON_BUFF_GEM, ONOFF_ID::IS_ON_BUFF_CRYSTAL})
        profile.updateOnOff(buff, true, false);
    hub().buffCoin.setBuff(3000, 2);
    hub().buffPet.setBuff(3000, 3);
    constexpr CHAR_ID team[] = {CHAR_ID::CHAR_WEREWOLF, CHAR_ID::CHAR_ELF, CHAR_ID::CHAR_BOXER};
    for (int slot = 0; const CHAR_ID member : team) {
        profile.updateCharUnlock(member, false);
        profile.updateTeamSlot(TEAM_SLOT_ID{slot++}, member, false);
    }
    profile.BestScore = 1200;
    profile.charBestDictionary.set(CHAR_ID::CHAR_WEREWOLF, profile.BestScore);
    hub().changeSelectCharacter(CHAR_ID::CHAR_WEREWOLF);
    hub().changeSelectPet(PET_ID::PET_GRIFFIN);
}

SampleDevice::SampleDevice(SampleOptions given)
    : options(std::move(given)), clock(std::make_shared<SetClock>(options.time))
{
    if (options.profile.empty()) options.profile = folder.path;
    switchOn();
}

void SampleDevice::switchOn()
{
    running.emplace(GameOptions{.profile = options.profile,
                                .language = options.language,
                                .seed = options.seed,
                                .sound = options.sound,
                                .clock = clock});
    running->world().setWindowShape(options.width, options.height);
    if (options.seed != 0) ++options.seed; // the next start draws other numbers
}

SampleGame::SampleGame(SampleOptions given) : SampleDevice(std::move(given)), Player(*running)
{
    if (options.isSettled) makeWellToDo();
    skipCheckIn();
    if (!reachLobby()) logError("the lobby didn't come");
    if (options.isSettled) fillPurse(); // whatever the day's gifts were
    wait(0.3f);                         // the curtain has gone
}

bool SampleGame::restart()
{
    switchOn();
    skipCheckIn();
    return reachLobby();
}

void SampleGame::restartToPopups()
{
    switchOn();
    waitFor([] { return hub().GameManager && hub().GameManager->Player; });
    wait(0.6f);
}

bool SampleGame::nextDay(int days)
{
    clock->advanceDays(days);
    return restart();
}

bool SampleGame::setDate(int year, unsigned month, unsigned day)
{
    clock->set(noonOf(year, month, day));
    return restart();
}
