/*
 * Fills the profile in memory at the start. The rows of the save table are decoded from the save
 * or, where there is none, given their values for an absent entry. The day is then counted, values
 * without a key of their own are copied into members, and conversions for older profiles run
 * behind on/off flags. A new player gets the marks and the accessory flag in advance and so skips
 * what older profiles need. What is stored here is only marked and goes to the disk with a later
 * flush.
 */
#include "game/profile/InitData_android.h"
#include "engine/clock.h"
#include "game/core/GameData.h"
#include "game/localisation/device_locale.h"
#include "game/profile/UserData.h"
#include "game/profile/moved_accessories.h"
#include "game/profile/save_table.h"

void InitData_android::initData()
{
    if (!loadProfile()) startNewPlayer();
    // Compares with the last day that the save or the first values have put into the profile, so
    // it comes after both ways of filling it.
    countDay();

    UserData& profile = user();
    profile.selectedModeID = MODE_ID::NORMAL;
    if (!std::ranges::count(profile.randomPetList, PET_ID::PET_DOG))
        profile.randomPetList.push_back(PET_ID::PET_DOG);

    // Younger values have no keys of their own.
    profile.randomPetTotalCount = profile.getIntegerCount(INTEGER_ID::RANDOM_PET_TOTAL_COUNT);
    const auto nextPet = static_cast<PET_ID>(profile.getIntegerCount(INTEGER_ID::RANDOM_NEXT_PET));
    profile.randomNextPet = nextPet == PET_ID::PET_EMPTY ? std::nullopt : std::optional(nextPet);
    profile.TimeSecondScore = profile.getIntegerCount(INTEGER_ID::TIME_SECOND_SCORE);
    profile.DribbleScore = profile.getIntegerCount(INTEGER_ID::DRIBBLE_SCORE);
    profile.selectedSubPetID = static_cast<PET_ID>(profile.getIntegerCount(INTEGER_ID::SUB_PET_ID));
    hub().isGlobalVersion = profile.getOnOff(ONOFF_ID::IS_GLOBAL_VERSION);
    hub().isNewGlobalVersion = profile.getOnOff(ONOFF_ID::IS_NEW_GLOBAL_VERSION);

    // What older versions left otherwise.
    if (!profile.getOnOff(ONOFF_ID::IS_SET_SALESMAN_SKIN)) {
        // Runs once: the flag keeps later starts from putting a skin that the player has chosen
        // since back to 0.
        profile.updateSkinSelect(CHAR_ID::CHAR_SALESMAN, 0, false);
        profile.updateOnOff(ONOFF_ID::IS_SET_SALESMAN_SKIN, true, false);
    }
    if (!profile.getOnOff(ONOFF_ID::IS_SET_CUSTOM_ACCESSORY)) moveAccessories();

    updateAllSaveData();
    logNote("INIT SAVE DATA");
}

// False only when the save holds no values, which makes initData() start a new player. A single
// value that can't be read doesn't lead there: it is replaced as if it were absent, and the others
// are still loaded.
bool InitData_android::loadProfile()
{
    SaveData& save = *SaveData::Instance();
    if (!save.existSaveData()) return false;

    bool isReadable = true;
    for (const SaveRow& row : saveTable()) {
        if (!row.load) continue;
        const std::string& text = save.getData(row.key);
        if (text.empty() || !row.read(user(), text)) {
            if (row.setAbsent) row.setAbsent(user());
            if (!text.empty()) {
                logNote("The save has an unreadable value: " + std::string(enumName(row.key)));
                isReadable = false;
                // The mark is encoded at the next getData() at the earliest, and by then setAbsent
                // and complete have put the replacement into the profile.
                save.mark(row.key);
            }
        }
        if (row.complete) row.complete(user());
    }
    // After the loop, so that one copy serves however many values failed. The stored text is still
    // the one that was loaded, because marks don't touch it before a flush.
    if (!isReadable) save.keepCopy();
    setFirstRunMarks();
    logNote("LOAD DATA COMPLETE !");
    return true;
}

// For profiles from before the marks existed.
void InitData_android::setFirstRunMarks()
{
    using enum ICON_ID;
    auto& marks = user().iconDictionary;
    // UNLOCK_FIRST is the guard and also the last one set, so a profile that has it skips this.
    // Asking with [] creates a missing mark as false.
    if (!marks[UNLOCK_FIRST])
        for (const ICON_ID mark :
             {UNLOCK_MODE, UNLOCK_MAP, UNLOCK_MODE_THIEF, UNLOCK_MODE_VOLT, UNLOCK_MODE_WAVE, UNLOCK_FIRST})
            marks[mark] = true;
    if (!marks[UNLOCK_MAP_FIRST]) marks[UNLOCK_MAP_CHARACTER] = marks[UNLOCK_MAP_FIRST] = true;
    if (!marks[COIN_BONUS]) {
        // A profile with 1200 coins leaves with 6200; the mark set below bars a second payment.
        user().coinCount += 5000;
        marks[COIN_BONUS] = true;
    }
    if (!marks[IS_FIRST_EXIT_PROMOTION]) marks[IS_SHOW_EXIT_PROMOTION] = true;
}

// Also the ground for the import in InitData_ios, which lays the older values over these. For each
// row complete follows setAbsent, the same order as in loadProfile().
void InitData_android::initSaveData()
{
    UserData& profile = user();
    for (const SaveRow& row : saveTable()) {
        if (row.setAbsent) row.setAbsent(profile);
        if (row.complete) row.complete(profile);
    }
    // Here a new player differs from an old one whose save lacks the value.
    profile.bVibration = profile.bSwap = false;
    profile.minScoreCount = profile.tutorialCount = 0;
    profile.charDictionary.erase(CHAR_ID::CHAR_NON);
    profile.charDictionary.erase(CHAR_ID::CHAR_END);
}

// With these, what older profiles get once never applies.
void InitData_android::setNewPlayerMarks()
{
    using enum ICON_ID;
    // Sets the guards but not what they guard: UNLOCK_MODE and the others that setFirstRunMarks()
    // would open keep their first values.
    for (const ICON_ID mark : {UNLOCK_FIRST, COIN_BONUS, UNLOCK_MAP_FIRST, IS_ACCESS_DATE_AFTER,
                               IS_UPDATE_LOCK_GACHA, IS_FIRST_EXIT_PROMOTION})
        user().iconDictionary[mark] = true;
}

void InitData_android::startNewPlayer()
{
    initSaveData();
    setNewPlayerMarks();
    // "ko_KR" leaves both flags as they are, "en_US" turns them on. initData() copies them into
    // the hub afterwards.
    if (!deviceLocale().starts_with("ko")) {
        user().updateOnOff(ONOFF_ID::IS_GLOBAL_VERSION, true, false);
        user().updateOnOff(ONOFF_ID::IS_NEW_GLOBAL_VERSION, true, false);
    }
    user().updateOnOff(ONOFF_ID::IS_NEW_FAVORATE_CUSTOM_CHARACTER, true, false);
    user().updateOnOff(ONOFF_ID::IS_SET_CUSTOM_ACCESSORY, true, false);
    user().updateOnOff(ONOFF_ID::IS_ACTIVE_AGREEMENT, true, false);
    hub().isFirstGame = true;
}

// Some characters are won by starting the game on many days, or on Saturdays.
void InitData_android::countDay()
{
    static constexpr const char* dayNames[] = {"Sunday",   "Monday", "Tuesday", "Wednesday",
                                               "Thursday", "Friday", "Saturday"};
    UserData& profile = user();
    const Date today = World::current().clock().local();
    // With day 364 stored, day 0 of the next year is new by its year alone. The same day again
    // isn't new, nor is an earlier one; a negative lateDay counts as new whatever the year.
    const bool isNewDay = profile.lateDay < 0 || today.year > profile.lateYear ||
                          (today.year == profile.lateYear && today.dayOfYear > profile.lateDay);
    if (isNewDay) ++profile.conditionDictionary[CHAR_CONDITION::CONDITION_KUNGFU];
    if (isNewDay && today.dayOfWeek == 6) ++profile.conditionDictionary[CHAR_CONDITION::CONDITION_MAGICAN];
    profile.lateDay = today.dayOfYear;
    // dayOfWeek counts from 0 for Sunday, in the order of the table, so the 6 above is Saturday.
    profile.lateWeek = dayNames[today.dayOfWeek];
    profile.lateYear = today.year;
    profile.store({SAVE_DATA::CONDITION, SAVE_DATA::LATE_WEEK, SAVE_DATA::LATE_DAY, SAVE_DATA::LATE_YEAR});
}

std::span<const CUSTOM_ACCESSORY_ID> movedAccessories()
{
    using enum CUSTOM_ACCESSORY_ID;
    static constexpr CUSTOM_ACCESSORY_ID moved[] = {
        beardwhite, angelring, cloud,       dwarf,      rabbitmouth, whiskers, rudolph,
        gentle,     corolla,   silvercrown, goldcrown,  wukong,      bump,     friedegg,
        neckline,   mustache,  richbeard,   shortbeard, red,         blue,     goldwreath};
    return moved;
}

bool isMovedAccessory(CUSTOM_ACCESSORY_ID accessoryID)
{
    return std::ranges::count(movedAccessories(), accessoryID) > 0;
}

CUSTOM_ACCESSORY2_ID InitData_android::_getCustomAccessory2ID(CUSTOM_ACCESSORY_ID accessoryID) const
{
    // The two enumerations are matched by name, so their numbers needn't agree. beardwhite is also
    // the answer for an accessory that isn't moved, so getting it doesn't prove a match.
    const auto other = CUSTOM_ACCESSORY2_ID::beardwhite;
    return isMovedAccessory(accessoryID) ? enumFromName(enumName(accessoryID), other) : other;
}

// Nothing stays on in the first slot; what the player owned there is owned in the second.
void InitData_android::moveAccessories()
{
    UserData& profile = user();
    for (std::uint8_t index = 0; index < 4; ++index) {
        auto outfit = profile.getCustomFavorite(index);
        const auto accessory = outfit.find(CUSTOM_ID::accessory);
        if (accessory == outfit.end()) continue;
        accessory->second = 0;
        profile.setCustomFavorite(index, outfit, false);
    }
    if (profile.getCustomCharacter(CUSTOM_ID::accessory) != 0)
        profile.setCustomCharacter(CUSTOM_ID::accessory, 0, false);
    for (const CUSTOM_ACCESSORY_ID id : movedAccessories())
        if (profile.existCustomCharacter(CUSTOM_ID::accessory, static_cast<std::uint8_t>(id)))
            profile.setUnlockCustomCharacter(CUSTOM_ID::accessory2,
                                             static_cast<std::uint8_t>(_getCustomAccessory2ID(id)), 1, false);
    // Set last and without a flush in between, so the moved parts and the flag go out in the same
    // write.
    profile.updateOnOff(ONOFF_ID::IS_SET_CUSTOM_ACCESSORY, true, false);
}

void InitData_android::updateAllSaveData()
{
    for (const SaveRow& row : saveTable())
        if (row.writeBack) user().store(row.key);
}

void InitData_android::updateBonusItemList()
{
    // getData() encodes pending marks first, so a bonus change that was already marked is in the
    // text read back here.
    saveRow(SAVE_DATA::BONUS_ITEM)->read(user(), SaveData::Instance()->getData(SAVE_DATA::BONUS_ITEM));
}
