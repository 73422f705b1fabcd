/*
 * Passes GameData's questions about custom parts on to the part functions, and adds the shop's new
 * mark, the handing out of packages and the report of milestones. The two functions that write
 * collect their changes in the profile and save once at the end.
 */
#include "game/core/GameData.h"
#include "game/kit/parts.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/UserData.h"

CharacterOutfit GameData::getPlayerCustomDic() const { return wornOutfit<CUSTOM_ID>(); }
PetOutfit GameData::getPetCustomDic() const { return wornOutfit<PET_CUSTOM_ID>(); }

CharacterOutfit GameData::getFavoriteCustomDic(std::uint8_t index) const
{
    return favoriteOutfit<CUSTOM_ID>(index);
}

PetOutfit GameData::getfavoritePetCustom(std::uint8_t index) const
{
    return favoriteOutfit<PET_CUSTOM_ID>(index);
}

std::string GameData::getCustomIconName(CUSTOM_ID customID, std::uint8_t customValue) const
{
    return partIcon(customID, customValue);
}

bool GameData::getIsNewCustomShop() const
{
    // Either mark still unset makes the shop new. After that it takes an uncollected gift: with 2
    // collected and the day count at 3 it is new, with both at 3 it isn't.
    if (!user().getOnOff(ONOFF_ID::IS_NEW_CUSTOM_DISMANTLE) ||
        !user().getOnOff(ONOFF_ID::IS_NEW_CUSTOM_SPECIAL))
        return true;
    const int collected = user().getEventByteData(EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY_GET);
    return collected < CUSTOM_BOX_GIFT_DAY &&
           user().getEventByteData(EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY) != collected;
}

void GameData::provideCustomPackage(CUSTOM_PACKAGE_ID packageID, bool isRestored)
{
    for (const CustomPackageInfo& row : customPackageDic.at(packageID)) {
        if (row.ticketCount > 0) {
            // Restoring brings back parts but no tickets, so repeating it can't add more of them.
            if (!isRestored) user().addTicketCount(TICKET_ID::CUSTOM, row.ticketCount);
            continue;
        }
        // A part that is already there gets neither another copy nor a new mark on restoring.
        if (isRestored && user().existCustomCharacter(row.customID, row.customValue)) continue;
        user().setUnlockCustomCharacter(row.customID, row.customValue, 1, false);
        setNewCustom(row.customID, row.customValue);
    }
    flushSave();
}

void reportPartMilestones()
{
    constexpr int step = 10, last = 300;
    const int owned = std::min(countAllOwned<CUSTOM_ID>(), last);
    bool isReported = false;
    for (int parts = step; parts <= owned; parts += step) {
        // With 27 parts the loop visits 10 and 20, which are custom_total_10 plus 0 and plus 1.
        // The cap of 300 ends the row at plus 29.
        const ANALYTICS_CONVERSION_EVENT_ID event{number(ANALYTICS_CONVERSION_EVENT_ID::custom_total_10) +
                                                  parts / step - 1};
        // The mark in the profile keeps a step from being sent twice, while several steps reached
        // at once are each sent.
        if (user().getConversionEventData(event)) continue;
        AnalyticsEventManager::getInstance()->sendCustomTotal(parts);
        user().setConversionEventData(event, false);
        isReported = true;
    }
    if (isReported) flushSave();
}
