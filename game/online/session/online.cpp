#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/online/race/RealTimeModeUIManager.h"
#include "game/online/results/RealTimePlayFourResult.h"
#include "game/online/results/RealTimePlayResult.h"
#include "game/online/results/result_screen.h"
#include "game/online/session/GPGSProcess.h"
#include "game/online/session/race_art.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/StageMgr.h"

// Races against other players, and their results.
namespace online {
namespace {
constexpr SpeedTier raceTiers[] = {{501, 100, 0.02f}, {320, 20, 0.02f}};

std::string blockOfRace()
{
    if (match().onlineMode != ONLINE_MODE::PVE_MONSTER) return {};
    return "Staircase_skin_team_" + std::string(enumName(match().mapID));
}

constexpr RunRules raceRules[] = {
    {.mode = MODE_ID::REALTIME,
     .pairs = false,
     .block = blockOfRace,
     .commonItems = false,
     .fallMarker = true,
     .buffs = false,
     .startDrain = 0.32f,
     .addDrain = 0.03f,
     .tiers = raceTiers,
     .hud = makeHud<RealTimeModeUIManager>,
     .pauses = false,
     .coinCount = false,
     .counter = Counter::None,
     .guide = {.buttons = "online,duel,start",
               .mustWait = [] { return !match().isPlayGame; },
               .isWon = [] { return match().requestState > REQUEST_STATE::PLAY_GAME && !hub().Failed; }}}};

// Without a match: the others climb a few stairs and fall.
template <ONLINE_MODE kind> void previewRace()
{
    if (match().isStartQuickMatch) return;
    match().chooseMode(kind);
    match().enemyInfoDic.clear();
    for (const Racer& rival : sampleRace(kind).rivals)
        match().enemyInfoDic.push_back({rival.senderId, rival.info});
    match().initGPGS();
    setUpRace();
    for (const Ref<PlayerEnemyMove>& rival : RealTimeModeUIManager::current()->playerEnemies())
        rival->updateRizudoCount(CONTINUE_TYPE::DROP_TURN, 4 * rival->senderId);
}

// Races cost no tickets, so no staircase has one and taking it earns nothing.
constexpr StairItemKind pvpTicket[] = {{.name = "pvp", .offset = {0, -0.2f}}};
constexpr StairItemRow ticketItems[] = {{.kinds = pvpTicket}};

void previewTicket()
{
    previewRun(MODE_ID::NORMAL);
    hub().GameManager->stageManager->putItem(ticketItems[0], 0, 2);
}

void previewStreak()
{
    RaceEnd end = sampleRace(ONLINE_MODE::PVP_TWO);
    end.player.info.successiveCount = end.player.info.nowWinCount = 2;
    previewResult<RealTimePlayResult>(end);
}

void previewLeftFriend()
{
    RaceEnd end = sampleRace(ONLINE_MODE::PVP_TWO);
    end.isWorld = false;
    end.isDisconnectGame = true;
    previewResult<RealTimePlayResult>(end);
}

void previewCutOff()
{
    RaceEnd end = sampleRace(ONLINE_MODE::PVP_FOUR);
    end.isDisconnectGame = true;
    previewResult<RealTimePlayFourResult>(end);
}

constexpr TemplateRow raceTemplates[] = {
    {.path = "RealTimeResultUI", .scene = UI_SCENE::UI_OVER_REALTIME, .open = showRealTimeResultUI},
    {.name = "race-duel", .preview = previewRace<ONLINE_MODE::PVP_TWO>, .staysOnBack = true},
    {.name = "race-four", .preview = previewRace<ONLINE_MODE::PVP_FOUR>, .staysOnBack = true},
    {.name = "race-team", .preview = previewRace<ONLINE_MODE::PVE_MONSTER>, .staysOnBack = true},
    {.name = "race-ticket", .preview = previewTicket},
    {.name = "duel-result",
     .path = "UI/realTimeUIPrefab",
     .open = openResult<RealTimePlayResult>,
     .preview = previewStreak,
     .staysOnBack = true},
    {.name = "duel-result-left", .preview = previewLeftFriend, .staysOnBack = true},
    {.name = "four-result",
     .path = "UI/realTimeFourUIPrefab",
     .open = openResult<RealTimePlayFourResult>,
     .preview = [] { previewResult<RealTimePlayFourResult>(sampleRace(ONLINE_MODE::PVP_FOUR)); },
     .staysOnBack = true},
    {.name = "race-cut-off", .preview = previewCutOff, .staysOnBack = true},
};

// An error leads to the lobby, past the result's exit.
void leaveForgottenMatch()
{
    if (match().requestState >= REQUEST_STATE::PLAY_GAME) match().leaveMatch();
}

constexpr HookRow raceHooks[] = {{.moment = Moment::Start, .run = GPGSProcess::listenToPhone},
                                 {.moment = Moment::LobbyShown, .run = leaveForgottenMatch}};
}

extern constinit const Feature record{.name = "online",
                                      .templates = raceTemplates,
                                      .runs = raceRules,
                                      .hooks = raceHooks,
                                      .art = &racePictures,
                                      .sounds = &raceSounds};

}
