/*
 * Reads and changes the player's counters, switches and event data, mostly by handing an ID to the
 * dictionary that holds the value. The methods differ in what follows a change: some end in
 * flushIf with the caller's flag, the status ones touch nothing but statusDictionary, and the
 * ticket, event, episode and adventure ones leave the flush to the caller. The Dancingking bonuses
 * are single bits packed into one episode byte, and they go through the same byte methods as the
 * plain values.
 */
#include "game/profile/UserData.h"
#include "game/profile/bits.h"
#include "game/profile/flush.h"

// --- flushed when asked

bool UserData::getOnOff(ONOFF_ID onOffID) const { return onOffDictionary.get(onOffID); }

void UserData::updateOnOff(ONOFF_ID onOffID, bool isOn, bool isUpdateSaveData)
{
    onOffDictionary.set(onOffID, isOn);
    flushIf(isUpdateSaveData);
}

int UserData::getIntegerCount(INTEGER_ID integerID) const { return integerDictionary.get(integerID); }
// The number from getIntegerCount does not say whether an entry exists; this does.
bool UserData::checkIntegerContain(INTEGER_ID integerID) const
{
    return integerDictionary.contains(integerID);
}

void UserData::setIntegerCount(INTEGER_ID integerID, int count, bool isUpdateSaveData)
{
    integerDictionary.set(integerID, count);
    flushIf(isUpdateSaveData);
}

// A second name for setIntegerCount, so a change made there reaches the callers of both.
void UserData::updateInteger(INTEGER_ID integerID, int integerNum, bool isUpdateSaveData)
{
    setIntegerCount(integerID, integerNum, isUpdateSaveData);
}

void UserData::addIntegerCount(INTEGER_ID integerID, int addCount, bool isUpdateSaveData)
{
    integerDictionary.add(integerID, addCount);
    flushIf(isUpdateSaveData);
}

// Can only set the mark; no method here takes it back.
void UserData::updateIconNew(ICON_ID iconID, bool isUpdateSaveData)
{
    iconDictionary.set(iconID, true);
    flushIf(isUpdateSaveData);
}

// The letters are set on the dictionary as they are picked up.
void UserData::updateBonusItemList() { store(SAVE_DATA::BONUS_ITEM, true); }

// --- in memory; the result of a run stores them

int UserData::getStatus(STATUS_ID statusID) const { return statusDictionary.get(statusID); }
// Neither store nor flushIf follows, so a status changed here is not saved by this call.
void UserData::setStatus(STATUS_ID statusID, int data) { statusDictionary[statusID] = data; }
// Statuses have no sub method; a negative data lowers the value.
void UserData::addStatus(STATUS_ID statusID, int data) { statusDictionary[statusID] += data; }

// --- stored, and flushed by the caller

int UserData::getTicketCount(TICKET_ID ticketID) const { return ticketDic.get(ticketID); }
void UserData::setTicketCount(TICKET_ID ticketID, int setCount) { ticketDic.set(ticketID, setCount); }
void UserData::addTicketCount(TICKET_ID ticketID, int addCount) { ticketDic.add(ticketID, addCount); }

int UserData::getEventData(EVENT_ID eventID) const { return eventItemDic.get(eventID); }
void UserData::setEventData(EVENT_ID eventID, int setCount) { eventItemDic.set(eventID, setCount); }
void UserData::addEventData(EVENT_ID eventID, int addCount) { eventItemDic.add(eventID, addCount); }
// The amount is handed on as it is, without a comparison with the present count.
void UserData::subEventData(EVENT_ID eventID, int subCount) { eventItemDic.sub(eventID, subCount); }

std::uint8_t UserData::getEventByteData(EVENT_BYTE_ID eventByteID) const
{
    return eventByteItemDic.get(eventByteID);
}
// The argument is narrowed to 0 to 255 at the call, before the dictionary sees it: 300 arrives as
// 44.
void UserData::setEventByteData(EVENT_BYTE_ID eventByteID, std::uint8_t setCount)
{
    eventByteItemDic.set(eventByteID, setCount);
}
// addCount is unsigned, so -1 would arrive as 255. Lowering a value goes through subEventByteData.
void UserData::addEventByteData(EVENT_BYTE_ID eventByteID, std::uint8_t addCount)
{
    eventByteItemDic.add(eventByteID, addCount);
}
void UserData::subEventByteData(EVENT_BYTE_ID eventByteID, std::uint8_t subCount)
{
    eventByteItemDic.sub(eventByteID, subCount);
}

int UserData::getEpisodeData(EPISODE_DATA_ID episodeDataID) const
{
    return episodeDataDic.get(episodeDataID);
}
void UserData::setEpisodeData(EPISODE_DATA_ID episodeDataID, int setCount)
{
    episodeDataDic.set(episodeDataID, setCount);
}
void UserData::addEpisodeData(EPISODE_DATA_ID episodeDataID, int addCount)
{
    episodeDataDic.add(episodeDataID, addCount);
}
void UserData::subEpisodeData(EPISODE_DATA_ID episodeDataID, int subCount)
{
    episodeDataDic.sub(episodeDataID, subCount);
}

// Episode bytes have a dictionary and an ID type apart from the int values of getEpisodeData, so
// the two cannot be mixed up by ID.
std::uint8_t UserData::getEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID) const
{
    return episodeByteDataDic.get(episodeByteDataID);
}
// Replaces the whole byte. For an ID whose byte holds flags, as DANCINGKING_BONUS does, that
// overwrites all eight bits at once.
void UserData::setEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID, std::uint8_t setCount)
{
    episodeByteDataDic.set(episodeByteDataID, setCount);
}
// Meant for counts and not for flag bytes, as a sum carries into the next bit: 1 plus 1 is 2,
// which clears bit 0 and sets bit 1.
void UserData::addEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID, std::uint8_t addCount)
{
    episodeByteDataDic.add(episodeByteDataID, addCount);
}
void UserData::subEpisodeByteData(EPISODE_BYTE_DATA_ID episodeByteDataID, std::uint8_t subCount)
{
    episodeByteDataDic.sub(episodeByteDataID, subCount);
}

// Island values have their own dictionary and share no entries with getEventData.
int UserData::getEventIslandData(EVENT_ISLAND_ID eventIslandID) const
{
    return eventIslandDic.get(eventIslandID);
}
void UserData::setEventIslandData(EVENT_ISLAND_ID eventIslandID, int setCount)
{
    eventIslandDic.set(eventIslandID, setCount);
}
void UserData::addEventIslandData(EVENT_ISLAND_ID eventIslandID, int addCount)
{
    eventIslandDic.add(eventIslandID, addCount);
}
void UserData::subEventIslandData(EVENT_ISLAND_ID eventIslandID, int subCount)
{
    eventIslandDic.sub(eventIslandID, subCount);
}

int UserData::getAdventureData(ADVENTURE_DATA_ID adventureDataID) const
{
    return adventureDataDic.get(adventureDataID);
}
void UserData::setAdventureData(ADVENTURE_DATA_ID adventureDataID, int setCount)
{
    adventureDataDic.set(adventureDataID, setCount);
}
void UserData::addAdventureData(ADVENTURE_DATA_ID adventureDataID, int addCount)
{
    adventureDataDic.add(adventureDataID, addCount);
}
void UserData::subAdventureData(ADVENTURE_DATA_ID adventureDataID, int subCount)
{
    adventureDataDic.sub(adventureDataID, subCount);
}

std::uint8_t UserData::getAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID) const
{
    return adventureByteDataDic.get(adventureByteDataID);
}
// Takes 0 to 255; a larger number needs an ID of setAdventureData, which takes an int.
void UserData::setAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID, std::uint8_t setCount)
{
    adventureByteDataDic.set(adventureByteDataID, setCount);
}
void UserData::addAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID, std::uint8_t addCount)
{
    adventureByteDataDic.add(adventureByteDataID, addCount);
}
void UserData::subAdventureByteData(ADVENTURE_BYTE_DATA_ID adventureByteDataID, std::uint8_t subCount)
{
    adventureByteDataDic.sub(adventureByteDataID, subCount);
}

std::string UserData::getEventStringData(EVENT_STRING_ID eventStringID) const
{
    return eventStringDic.get(eventStringID);
}

void UserData::setEventStringData(EVENT_STRING_ID eventStringID, const std::string& setStringData)
{
    eventStringDic.set(eventStringID, setStringData);
}

std::uint8_t UserData::getEventChildrenCellLevel(std::uint8_t cellIndex) const
{
    return eventChildrenCellDic.get(cellIndex);
}

// The index is a byte as well as the level, so an index of 256 would arrive as cell 0.
void UserData::setEventChildrenCellLevel(std::uint8_t cellIndex, std::uint8_t cellLevel)
{
    eventChildrenCellDic.set(cellIndex, cellLevel);
}

bool UserData::existEventNewschoolDialog(EVENT_NEWSCHOOL2021_DIALOG_ID dialogID) const
{
    return std::ranges::count(eventNewschoolDialogList, dialogID) > 0;
}

void UserData::setEventNewschoolDialog(EVENT_NEWSCHOOL2021_DIALOG_ID dialogID)
{
    // The check keeps a dialog from being added twice. The store follows in both cases, and there
    // is no flag to pass on.
    if (!existEventNewschoolDialog(dialogID)) eventNewschoolDialogList.push_back(dialogID);
    store(SAVE_DATA::EVENT_NEWSCHOOL_DIALOG_DATA);
}

KEY_CODE UserData::getgooglePlayKeyStringData(PC_KEY_ACTION keyStringID) const
{
    return googlePlayKeyDic.get(keyStringID, KEY_CODE::A);
}

void UserData::setgooglePlayKeyStringData(PC_KEY_ACTION keyStringID, KEY_CODE setKeyCodeData)
{
    googlePlayKeyDic.set(keyStringID, setKeyCodeData);
}

bool UserData::getDancingkingIsBonus(DANCINGKING_BONUS_ID bonusID) const
{
    // If the byte is 5, bits 0 and 2 are set, so bonus 2 gives true and bonus 1 gives false.
    return testBit(getEpisodeByteData(EPISODE_BYTE_DATA_ID::DANCINGKING_BONUS), number(bonusID));
}

void UserData::setDancingkingIsBonus(DANCINGKING_BONUS_ID bonusID, bool isGet, bool isUpdateSaveData)
{
    const auto letters = EPISODE_BYTE_DATA_ID::DANCINGKING_BONUS;
    // Reads the byte, changes one bit and writes it back, so the other bonuses stay: 5 with bonus
    // 1 set becomes 7, and clearing bonus 0 then gives 6. Bonus numbers have to lie in 0 to 7; for
    // 8 the mask is cut to 0 by the cast to a byte, and nothing changes.
    setEpisodeByteData(letters, withBit(getEpisodeByteData(letters), number(bonusID), isGet));
    // setEpisodeByteData takes no flag, so the caller's wish for a flush is met here.
    flushIf(isUpdateSaveData);
}
