/*
 * Stores the player's money, scores and incentives, and keeps the marks and counters of featured
 * and conversion events. The plain update methods change no value: the caller sets the field
 * first, then calls the method to store its section. The others change their dictionary themselves
 * and flush.
 */
#include "game/profile/UserData.h"
#include "game/profile/flush.h"

void UserData::updateCoinCount(bool isUpdateSaveData) { store(SAVE_DATA::COIN_COUNT, isUpdateSaveData); }
void UserData::updateGemCount(bool isUpdateSaveData) { store(SAVE_DATA::GEM_COUNT, isUpdateSaveData); }
void UserData::updateCrystalCount(bool isUpdateSaveData)
{
    store(SAVE_DATA::CRYSTAL_COUNT, isUpdateSaveData);
}
void UserData::updateTotalScore() { store(SAVE_DATA::TOTAL_SCORE, true); }
void UserData::updateBestScore() { store(SAVE_DATA::BEST_SCORE, true); }
void UserData::updateCoinIncentive() { store(SAVE_DATA::COIN_INCENTIVE, true); }
void UserData::updateTapjoyIncentive() { store(SAVE_DATA::TAPJOY_INCENTIVE, true); }
void UserData::updateValuePotionIncentive() { store(SAVE_DATA::VALUEPOTION_INCENTIVE, true); }

bool UserData::getConversionEventData(ANALYTICS_CONVERSION_EVENT_ID conversionEventID) const
{
    return conversionEventDic.get(conversionEventID);
}

void UserData::setConversionEventData(ANALYTICS_CONVERSION_EVENT_ID conversionEventID, bool isUpdateSaveData)
{
    // The mark is only ever set here, so repeating an event changes nothing.
    conversionEventDic.set(conversionEventID, true);
    flushIf(isUpdateSaveData);
}

void UserData::updateIsShowFeatured(FEATURED_TYPE type)
{
    // A count despite its name: two calls leave 2.
    isShowFeaturedDictionary.add(type, 1);
    flushIf(true);
}

void UserData::updateInitIsShowFeatured()
{
    // Sets each type back to 0 but leaves featuredCountDictionary alone, so that count runs on.
    for (const FEATURED_TYPE type : enumValues<FEATURED_TYPE>()) isShowFeaturedDictionary.set(type, 0);
    flushIf(true);
}

void UserData::updateFeaturedCount(FEATURED_TYPE type)
{
    featuredCountDictionary.add(type, 1);
    flushIf(true);
}
