#pragma once
#include "game/core/singleton.h"
#include "game/modes/adventure/rules/records.h"

#include <map>

namespace adventure {

// The rule book of the adventure: events, their outcomes, and missions. It shows nothing.
class AdventureModeMgr : public Singleton<AdventureModeMgr>
{
public:
    // When the lobby or a stage's result opens: wagers take the totals of this moment, missions are loaded.
    void StartEvent();
    void _updateEventSetting(); // the wagers alone

    EVENT_TYPE SelectEventType(ADVENTURE_TYPE adventureID, ADVENTURE_DIFFICULT difficultID,
                               EVENT_TYPE banEvent) const;
    // Up to three different ones, in any order.
    std::vector<const eventInfo*> drawChoices(EVENT_TYPE typeID, ADVENTURE_DIFFICULT difficultID) const;

    // Empty for what isn't in the tables.
    const char* _checkEvent(ADVENTURE_TYPE adventureID, EVENT_TYPE typeID) const; // the introduction
    const char* selectText(EVENT_TYPE typeID, int SelectNum) const;

    // Fills resultItem, and adds it to the running adventure.
    void SucceseReward(ADVENTURE_TYPE adventureID, EVENT_TYPE eventID, int SelectNum, bool isSuccese);
    int fairyPresentCount(ADVENTURE_TYPE adventureID, FAIRY_PRESENT fairyType) const;

    void dailyMissionLoad();
    void saveDailyMissionData(bool isSave);
    // Counts for the running map's daily mission if that is of this kind, "monster" or "pet", and saves.
    void _upateDailyMission(std::string_view kind, int count);

    std::vector<eventEffectInfo> eventEffectDic;
    std::map<ADVENTURE_TYPE, dailyMissionSaveInfo> dailyMissionSaveDic;
    ResultItem resultItem;
};

inline AdventureModeMgr& ruleBook() { return *AdventureModeMgr::Instance(); }

}
