#pragma once
#include "game/hud/counted_items.h"
#include "game/kit/stair_items.h"
#include "game/profile/profile_number.h"

// The comic-book mission: three friends have each lost something on the stairs. What a run finds counts on in
// the next. The common result offers it.
namespace board_game {

constexpr std::string_view comicResultPath = "MissionComicBook/missionComicBookResultUIPrefab";

constexpr int missionLevels = 3;
constexpr ProfileNumber missionLevel = EVENT_BYTE_ID::EVENT_COMICBOOKMISSION_LEVEL_INDEX; // 3: all are done
constexpr ProfileNumber itemsFound = EVENT_ID::COMICBOOK_MISSION_ITEM_COUNT; // in the level's earlier runs
constexpr ProfileNumber wasRequestTold = ONOFF_ID::IS_COMICBOOK_MISSION_DIALOG;

extern const StairItemRow lostThings[1];

void offerComicBookMission(const Layout& place);

class MissionComicBookGameUIManager : public CountedItemHud
{
public:
    void layout(Layout& ui) override;
    void ready() override;
    void begun() override;
    void itemFound(); // the last one ends the run

private:
    Ref<Object> missionPanel;
};

class MissionComicBookResultUIManager : public Component
{
public:
    void initComicBookMissionResult();

private:
    void layoutPanel(int found);
    void completeLevel();
    Routine _updateGauge();
    void onSelectPlayButton();
    void onSelectHomeButton();

    int level = 0, previousCount = 0, nowCount = 0;
    bool isControl = true; // the buttons answer
    Ref<Sprite> GaugeBar;
};

}
