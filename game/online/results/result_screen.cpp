/*
 * Gathers a finished race into a RaceEnd and opens the result that fits the match. Opening the
 * template books the race, then the profile and missions learn of it, and the run is reset last.
 * That order matters, because the earlier steps read the stairs of the run and the win that
 * booking sets. Samples take another way: they clear the screen and use made-up rivals, without
 * teaching the profile anything.
 */
#include "game/online/results/result_screen.h"

#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/kit/feature.h"
#include "game/online/race/RealTimeModeUIManager.h"
#include "game/online/race/looks.h"
#include "game/online/results/OnlineResult.h"
#include "game/profile/UserData.h"
#include "game/results/random_play.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/random_selection.h"
#include "game/screens/screen_effects.h"
#include "game/stage/pets.h"

namespace online {
namespace {
// Takes the player, both pets and the effects of the run off the screen, so that the result stands
// alone.
void hideClimbers()
{
    const GameMgr& run = *hub().GameManager;
    run.Player->setActive(false);
    run.petMove->object().setActive(false);
    run.subPetMove->object().setActive(false);
    hideOverObject();
    hideModeEffects();
}

void learnRace()
{
    // The stairs climbed are the score, and everything below uses this one value.
    const int score = hub().Score = hub().StaircaseCount;
    user().TotalScore += score;
    user().store(SAVE_DATA::TOTAL_SCORE);
    // Counted before the next line reads it, so the event check includes this race.
    user().addIntegerCount(INTEGER_ID::PLAY_COUNT_PVP, 1, false);
    hub().checkConversionEventPvp(user().getIntegerCount(INTEGER_ID::PLAY_COUNT_PVP));
    hub().checkConversionEventTotalScore(user().TotalScore);
    countRandomPlay();
    // isWin is up to date here because the result has already been booked.
    hub().checkMissionCustom(match().isWin);
    hub().gameScore.score = score;
    runHooks(Moment::RunCounted);
    hub().updateCharacterTitleCondition();
    hub().gameScore.initInfo();
    user().updateDailyMissionCount(hub().SelectCharacter, score, false);
    user().updateMissionCount(hub().SelectCharacter, hub().SelectMode, score, false);
    flushSave();
    changeRandomSelection();
}
}

void showRealTimeResultUI(Object& object, const Opening&)
{
    // The order must follow ONLINE_MODE, since the mode's number picks the path.
    constexpr std::string_view paths[] = {"UI/realTimeUIPrefab", "UI/realTimeFourUIPrefab",
                                          "UI/realTimeTeamUIPrefab"};
    object.add<ScreenGuest>();
    // Cleared before the template opens, because booking a won duel sets isWin again. Clearing it
    // later would lose the win.
    hub().GamePlay = match().isWin = false;
    openTemplate(paths[number(match().onlineMode)], {}, object);
    learnRace();
    // Must come after the template and learnRace, which both read the stairs of the run.
    hub().GameManager->onResetButtonTouch(false, true);
    hideClimbers();
}

Object& clearScreenForResult()
{
    // OnlineResult::onExit does nothing in another scene, so a sample needs this one for its home
    // button to work.
    hub().UIScene = UI_SCENE::UI_OVER_REALTIME;
    hub().spriteMgr->MainUI->object().setActive(false);
    hideClimbers();
    Object& screen = uiRoot().addChild("RealTimeResultUI");
    screen.add<ScreenGuest>();
    return screen;
}

RaceEnd endOfRace()
{
    const GPGSManager& over = match();
    // May be null if the match broke off before the race was set up. Damage and rounds are then 0.
    const RealTimeModeUIManager* race = RealTimeModeUIManager::current();
    RaceEnd end{.player = {.info = ownProfile(),
                           .stairs = hub().StaircaseCount,
                           .playtime = hub().timeModeStartTime,
                           .damage = race ? race->damage() : 0},
                .isWorld = over.isActiveWorldPvp,
                .isLeftEnemy = over.isLeftEnemy,
                .isDisconnectGame = over.isDisconnectGame,
                .monsterLevels = over.pveTeamMonsterLevels,
                .roundsWon = race ? over.pveTeamMonsterRound : 0};
    for (const Enemy& enemy : over.enemyInfoDic) {
        // Every enemy gets an entry, even without a climber; his stairs, time and damage then stay
        // 0.
        Racer& rival = end.rivals.emplace_back(Racer{enemy.senderId, enemy.info});
        const PlayerEnemyMove* climber = race ? race->playerEnemy(enemy.senderId) : nullptr;
        if (!climber) continue; // cut off before the race was set up
        rival.stairs = climber->finalCount();
        rival.playtime = climber->playtime;
        rival.damage = climber->damage();
    }
    return end;
}

int rankOf(const RaceEnd& end)
{
    // A rival equal in both stairs and time counts as ahead, so the player takes the lower place.
    // With 187 stairs against 164, 243 and 58, one rival is ahead and the rank is 1.
    const auto isAhead = [&own = end.player](const Racer& rival) {
        return rival.stairs > own.stairs || (rival.stairs == own.stairs && rival.playtime <= own.playtime);
    };
    return static_cast<int>(std::ranges::count_if(end.rivals, isAhead));
}

RaceEnd sampleRace(ONLINE_MODE kind)
{
    // One standing serves as wins, trophies and monster experience, so the same rivals suit each
    // kind of match.
    const auto rival = [](int senderId, const char* name, int charID, int standing, int stairs) {
        return Racer{senderId,
                     {.charID = CHAR_ID{charID},
                      .name = name,
                      .winCount = standing,
                      .pvpFourTrophyCount = standing,
                      .pveTeamMonsterExp = standing},
                     stairs,
                     30,
                     stairs * 3};
    };
    RaceEnd end{.player = {.info = ownProfile(), .stairs = 187, .playtime = 28, .damage = 620},
                .rivals = {rival(2, "Mina", 3, 420, 164), rival(3, "Parkdoru77", 12, 1300, 243),
                           rival(4, "Guest#4be07", 25, 40, 58)},
                .monsterLevels = {1, 2, 5, 8},
                .roundsWon = 4,
                .isSample = true};
    // A profile may have no name yet, and the sample would show an empty label.
    if (end.player.info.name.empty()) end.player.info.name = "Player";
    // A duel keeps just the first rival; the other kinds show all three.
    if (kind == ONLINE_MODE::PVP_TWO) end.rivals.resize(1);
    return end;
}

}
