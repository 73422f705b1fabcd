/*
 * Describes the missions feature to the rest of the game through constant tables of templates,
 * menu entries, stair items, hooks and start-up popups, gathered in one record at the end. The
 * functions above the tables are what the rows point to: some open a screen, while the sample
 * functions fill the profile with made-up progress so that a screen can be shown in a certain
 * state. Samples write to the current profile directly, and several rows share one opener and
 * differ only in their sample.
 */
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/meta/missions/CharacterMissionUIManager.h"
#include "game/meta/missions/MissionManager.h"
#include "game/meta/missions/art.h"
#include "game/meta/missions/mending.h"
#include "game/meta/missions/sets.h"
#include "game/meta/missions/tabs/tabs.h"
#include "game/meta/missions/weekly.h"
#include "game/profile/UserData.h"
#include "game/profile/weekly_records.h"

namespace missions {
namespace {

constexpr std::string_view weeklySelectPath = "UI/weeklySelectUIPrefab";

void openMissions(Object& object, const Opening& with)
{
    // The closed callback is in place before the page is built, and the opening's id is read as
    // the tab to show.
    auto& popup = object.add<MissionManager>();
    popup.closed = with.closed;
    popup.updateMissionPopup(MAIN_MISSION_TYPE{with.id});
}

// Turns a call with an argument into a plain function for each tab, which a table row can point
// to.
template <MAIN_MISSION_TYPE type> void previewTab() { showMissionUI(type); }

void previewCharacterTab()
{
    const Opening noTab{.id = number(MAIN_MISSION_TYPE::CHARACTER)};
    // The character page is selected on the popup just opened, so the object behind missionPath
    // must carry a MissionManager, which openMissions adds.
    openTemplate(missionPath, noTab)->get<MissionManager>()->onSelectMissionCharacter();
}

// Wraps a member function in the form that the open column takes.
constexpr auto openTrack = openBy<&CharacterMissionUIManager::initCharacterMissionUI>;

template <int first, int second, bool isTaken = false> void sampleDaily()
{
    // Cleared first, or the two samples would join the missions already there, and mendDaily
    // accepts no more than two. With 1500 and 700 the first mission has reached its 1500 and the
    // second hasn't.
    user().dailyMissionDataList.clear();
    user().addDailyMissionData(DAILY_MISSION_TYPE::TOTAL, CHAR_ID::CHAR_SHERIFF, 0, first, 1500);
    user().addDailyMissionData(DAILY_MISSION_TYPE::TOTAL, CHAR_ID::CHAR_CHEERLEADER, 0, second, 1500);
    user().isGetDailyMissionReward = isTaken;
}

void sampleWeekly()
{
    // The week is set up first, so that the item count and the taken mark below are applied on top
    // of it.
    _updateWeeklyMission(WEEKLY_REWARD_CHARACTER_TYPE::CHAR_POSEIDON);
    user().weeklyItemCount = 84;
    markWeeklyTaken(0);
}

void sampleAllWeeks()
{
    // Both loops walk their whole enum, so a new weekly character or set is covered without a
    // change here.
    for (const auto type : enumValues<WEEKLY_REWARD_CHARACTER_TYPE>())
        user().updateCharUnlock(hub().getWeeklyCharacterID(type), false);
    for (const auto set : enumValues<WEEKLY_MISSION_SET>()) user().isCompleteWeeklySet.set(set, true);
}

void sampleLevels()
{
    // The numbers are levels claimed and progress since the last claim: TOTAL has 11 levels behind
    // it and 16,400 towards the twelfth.
    user().setMissionData(MISSION_TYPE::BEST, 15, 0);
    user().setMissionData(MISSION_TYPE::TOTAL, 11, 16'400);
    user().setMissionData(MISSION_TYPE::PVP_WIN, 1, 12);
    user().setMissionData(MISSION_TYPE::MODE, 3, 1);
    user().updateIconNew(ICON_ID::UNLOCK_MODE, false);
}

void sampleSets()
{
    // collectPiece takes only pieces that are due, so members the profile hasn't unlocked stay
    // unpainted too.
    for (const CHAR_ID member : getMissionSetList(MISSION_SET_ID::rizudo))
        if (member != CHAR_ID::CHAR_BOXER) collectPiece(MISSION_SET_ID::rizudo, member);
}

template <int claimed> void sampleCustom()
{
    // The argument is the number of levels taken: 3 shows level 4 in progress, and 40 equals
    // MISSION_CUSTOM_MAX_LEVEL and shows the finished page, where the two counters aren't drawn.
    user().setIntegerCount(INTEGER_ID::MISSION_CUSTOM_LEVEL, claimed, false);
    user().setIntegerCount(INTEGER_ID::MISSION_CUSTOM_COUNT1, 4, false);
    user().setIntegerCount(INTEGER_ID::MISSION_CUSTOM_COUNT2, 1, false);
}

void sampleCharacters()
{
    using enum CHAR_ID;
    // Copies the hub's mission for each character, which must exist, before the calls below change
    // single entries. The salesman goes to the page of finished missions, and the other four can
    // fill the rows of those in progress.
    for (const CHAR_ID charID : {CHAR_SALESMAN, CHAR_SHERIFF, CHAR_HUNTER, CHAR_VIKING, CHAR_ROCKER})
        user().characterMissionDictionary[charID] = *hub().getCharacterMissionInfo(charID);
    user().setCharacterMissionDataIsComplete(CHAR_SALESMAN, true);
    user().setCharacterMissionDataNowCount(CHAR_SHERIFF, 1);
    user().setCharacterMissionDataNowCount(CHAR_HUNTER, 640);
}

void sampleTrack()
{
    // Has to be a mask, since mendRecords resets anything else to zero.
    user().setIntegerCount(INTEGER_ID::CHARMISSION_REWARD_CHARACTER, number(CHAR_ID::CHAR_REDMASK), false);
    user().setIntegerCount(INTEGER_ID::CHARMISSION_ITEM_COUNT, 9, false);
}

void sampleAllMasks()
{
    // With each mask unlocked, the track has none left to offer.
    for (const CHAR_ID charID : enumValues<CHAR_ID>())
        if (isMask(charID)) user().updateCharUnlock(charID, false);
}

using Page = MAIN_MISSION_TYPE;
// A row without a path shows a screen that another row declares, in a different state:
// missions-daily-taken uses the same opener as missions, but both its goals are reached and the
// box is gone.
constexpr TemplateRow templates[] = {
    // Its id is the tab.
    {.name = "missions", .path = missionPath, .open = openMissions, .sample = sampleDaily<1500, 700>},
    {.name = "missions-daily-taken", .open = openMissions, .sample = sampleDaily<1500, 1500, true>},
    {.name = "missions-weekly", .preview = previewTab<Page::WEEKLY>, .sample = sampleWeekly},
    {.name = "missions-weekly-complete", .preview = previewTab<Page::WEEKLY>, .sample = sampleAllWeeks},
    {.name = "missions-level", .preview = previewTab<Page::LEVEL>, .sample = sampleLevels},
    {.name = "missions-set", .preview = previewTab<Page::SET>, .sample = sampleSets},
    {.name = "missions-custom", .preview = previewTab<Page::CUSTOM>, .sample = sampleCustom<3>},
    {.name = "missions-custom-complete", .preview = previewTab<Page::CUSTOM>, .sample = sampleCustom<40>},
    {.name = "missions-character", .preview = previewCharacterTab, .sample = sampleCharacters},
    {.name = "missions-custom-info", .path = customInfoPath, .open = openCustomInfo, .staysOnBack = true},
    {.name = "weekly-roulette",
     .path = weeklySelectPath,
     .open = openWeeklySelect,
     .preview = previewWeeklySelect,
     .staysOnBack = true},
    {.name = "mask-roulette",
     .path = dashSelectPath,
     .open = initSelectDash,
     .preview = previewSelectDash,
     .staysOnBack = true},
    {.name = "mask-mission", .path = characterMissionPath, .open = openTrack, .sample = sampleTrack},
    {.name = "mask-mission-complete", .open = openTrack, .sample = sampleAllMasks},
};

constexpr MenuRow menus[] = {{.entry = Entry::missions, .open = onMissionButtonTouch},
                             {.entry = Entry::characterMissions, .open = onShowCharacterMissionPopup}};

constexpr StairItemKind weeklyKinds[] = {{"weekly", "", "sound_bonus", {0, -0.35f}}};
constexpr StairItemRow weeklyItems[] = {{.order = 50,
                                         .from = 20,
                                         .firstDraw = 100,
                                         .lastDraw = 110,
                                         .atMost = 1,
                                         .choose = chooseWeeklyItem,
                                         .kinds = weeklyKinds,
                                         .reward = takeWeeklyItem,
                                         .clip = weeklyItemClip}};

// The day check hangs on NewDay because it compares the stored day with the current one.
constexpr HookRow hooks[] = {{Moment::Start, 0, mendRecords}, {Moment::NewDay, 0, mendTrackDay}};

// The condition is a function, so it is asked when the popup's turn comes and not when the table
// is built.
constexpr StartUpPopupRow startUpPopups[] = {
    {30, [] { return hub().isActiveWeeklyMission(); }, weeklySelectPath}};

}

// A const at namespace scope is local to its file unless it is extern, and the record must be
// reachable from outside. constinit has it ready before any code runs at start-up.
extern constinit const Feature record{.name = "missions",
                                      .templates = templates,
                                      .menus = menus,
                                      .items = weeklyItems,
                                      .hooks = hooks,
                                      .startUpPopups = startUpPopups,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
