/*
 * Takes an older per-key save over into the profile, or hands the start to InitData_android where
 * there is nothing to take. The import lays the older values over those of a new player, counts
 * the day, marks what has to be stored and flushes. Some of what the older save lacked is also put
 * into it, which reaches its file with the final write().
 */
#include "game/profile/InitData_ios.h"

#include "engine/preferences.h"
#include "game/core/GameData.h"
#include "game/localisation/device_locale.h"
#include "game/profile/InitData_android.h"
#include "game/profile/LegacyStore.h"
#include "game/profile/UserData.h"

namespace {
// Only the presence of this key is asked; the value under it isn't looked at.
constexpr char importedMark[] = "updateNewData";

// What the older save lacks keeps the value of a new player.
template <class T> void takeOver(const LegacyStore& older, const char* key, T& value, SAVE_DATA saveKey)
{
    if (older.load(key, value)) user().store(saveKey);
}

template <class Store> void addMissingIds(Store& store, typename Store::mapped_type absent = {})
{
    // try_emplace leaves what the save brought. A missing entry gets `absent`, which is false for
    // a bool and 0 for a number if the caller names none.
    for (const auto id : enumValues<typename Store::key_type>()) store.try_emplace(id, absent);
}
}

// The older save is marked only once the new one is on the disk, so that a kill in between loses nothing.
void InitData_ios::initData()
{
    InitData_android& load = *InitData_android::Instance();
    Preferences& preferences = world().preferences();
    // Any text in the new store bars the import, even one that can't be read, so older values
    // don't replace a newer profile.
    const bool mayImport =
        !SaveData::Instance()->hasStoredText() && preferences.barred() == Preferences::Barred::no;
    auto older = mayImport ? LegacyStore::foundIn(preferences.location()) : std::nullopt;
    if (!older || older->exists(importedMark)) return load.initData();

    // Has to come before the takes: a load that fails leaves its value untouched, and this is what
    // it then falls back on.
    load.initSaveData();
    load.setNewPlayerMarks();
    user().iconDictionary[ICON_ID::IS_SHOW_SAVE_NOTICE] = true;
    user().updateOnOff(ONOFF_ID::IS_ACTIVE_AGREEMENT, true, false); // this game asks for itself
    logNote("IOS SAVE INIT");
    takeMarks(*older);
    takeValues(*older);
    takeCollections(*older);
    takeDays(*older);

    if (!deviceLocale().starts_with("ko")) user().updateOnOff(ONOFF_ID::IS_NEW_GLOBAL_VERSION, true, false);
    hub().isNewGlobalVersion = user().getOnOff(ONOFF_ID::IS_NEW_GLOBAL_VERSION);
    load.updateAllSaveData();
    flushSave();
    // Without a finished write the older save stays unmarked, and its file is left as it was.
    if (!preferences.finish()) return;
    older->save(importedMark, true);
    older->write();
}

// Whoever played before modes and maps had locks keeps them open.
void InitData_ios::takeMarks(LegacyStore& older)
{
    using enum ICON_ID;
    auto& marks = user().iconDictionary;
    const bool isStored = older.load("IconNew", marks);
    // A save that knows UNLOCK_FIRST dates from after the locks, so its marks are taken as they
    // are, open or not.
    if (isStored && marks.contains(UNLOCK_FIRST)) return;
    if (isStored)
        for (const ICON_ID mark :
             {UNLOCK_MODE, UNLOCK_MAP, UNLOCK_MODE_THIEF, UNLOCK_MODE_VOLT, UNLOCK_MODE_WAVE, UNLOCK_FIRST})
            marks[mark] = true;
    older.saveDictionary("IconNew", marks);
}

void InitData_ios::takeValues(LegacyStore& older)
{
    using enum SAVE_DATA;
    UserData& profile = user();
    takeOver(older, "character", profile.selectedCharID, SELECTED_CHARACTER);
    takeOver(older, "totalScore", profile.TotalScore, TOTAL_SCORE);
    takeOver(older, "bestScore", profile.BestScore, BEST_SCORE);
    if (!older.load("selectedpet", profile.selectedPetID)) {
        // TotalScore has to be loaded by now: 5000 gives the dog, 4999 leaves PET_EMPTY.
        const bool hasDog = profile.TotalScore >= 5000;
        profile.selectedPetID = hasDog ? PET_ID::PET_DOG : PET_ID::PET_EMPTY;
        if (!hasDog) profile.updateIconNew(ICON_ID::ICON_PET_SHOP, false);
    }
    takeOver(older, "playCount", profile.PlayCount, PLAY_COUNT);
    takeOver(older, "music", profile.bMusic, IS_ON_BGM);
    takeOver(older, "sound", profile.bSound, IS_ON_EFFECT);
    takeOver(older, "vibration", profile.bVibration, IS_ON_VIBRATOR);
    takeOver(older, "swap", profile.bSwap, IS_ON_SWAP);
    if (!older.load("coinCount", profile.coinCount)) older.save("coinCount", profile.coinCount);
    profile.coinCount = std::max(profile.coinCount, 0);
    takeOver(older, "coinIncentive", profile.coinIncentive, COIN_INCENTIVE);
    takeOver(older, "selectedMapID", profile.selectedMapID, SELECTED_MAP);
    takeOver(older, "selectedModeID", profile.selectedModeID, SELECTED_MODE);
    takeOver(older, "timeScore", profile.TimeScore, TIME_SCORE);
    takeOver(older, "waveScore", profile.WaveScore, WAVE_SCORE);
    takeOver(older, "thiefScore", profile.ThiefScore, THIEF_SCORE);
    takeOver(older, "inviteCode", profile.inviteCode, INVITE_CODE);
    takeOver(older, "voltScore", profile.VoltScore, VOLT_SCORE);
    older.load("bestCharacterID", profile.bestCharID);
}

// Each gets the entries of what is younger than the save.
void InitData_ios::takeCollections(LegacyStore& older)
{
    UserData& profile = user();
    const auto takeOrSave = [&](const char* key, auto& dictionary) {
        if (!older.load(key, dictionary)) older.saveDictionary(key, dictionary);
    };
    takeOrSave("UserCharacter", profile.charDictionary);
    addMissingIds(profile.charDictionary);
    takeOrSave("PetInfo", profile.petDictionary);
    addMissingIds(profile.petDictionary, "0/0");
    addMissingIds(profile.iconDictionary);
    // Not written back at this point: countDay() may still raise these counts, so takeDays() saves
    // them afterwards.
    older.load("ConditionInfo", profile.conditionDictionary);
    addMissingIds(profile.conditionDictionary);
    takeOver(older, "MapInfo", profile.mapDictionary, SAVE_DATA::USER_MAP);
    // Comes before addMissingIds(), which would otherwise enter the city as false, and this line
    // would then find an entry and change nothing.
    profile.mapDictionary.try_emplace(MAP_ID::MAP_CITY, true);
    addMissingIds(profile.mapDictionary);
    takeOrSave("bonusItem", profile.bonusDictionary);
    profile.store(SAVE_DATA::BONUS_ITEM);
}

void InitData_ios::takeDays(LegacyStore& older)
{
    UserData& profile = user();
    older.load("LateWeek", profile.lateWeek);
    older.load("LateDay", profile.lateDay);
    older.load("LateYear", profile.lateYear);
    // Compares today with the last day of the older save, so the three loads come first. The
    // counted result then goes back into the older values.
    InitData_android::Instance()->countDay();
    older.save("LateWeek", profile.lateWeek);
    older.save("LateDay", profile.lateDay);
    older.save("LateYear", profile.lateYear);
    older.saveDictionary("ConditionInfo", profile.conditionDictionary);
}

void InitData_ios::updateBonusItemList()
{
    // Reads the file anew at each call. Without a file or a readable entry the letters in the
    // profile stay as they are.
    if (const auto older = LegacyStore::foundIn(world().preferences().location()))
        older->load("bonusItem", user().bonusDictionary);
}
