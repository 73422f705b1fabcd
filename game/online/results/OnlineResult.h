#pragma once
#include "engine/layout.h"
#include "game/kit/templates.h"
#include "game/online/match/GPGSManager.h"
#include "game/online/race/PvpEmoticonManager.h"

namespace online {

// One player at the end of a race.
struct Racer
{
    int senderId = 0;
    PlayerInfo info;
    int stairs = 0;
    float playtime = 0;
    int damage = 0;
};

struct RaceEnd
{
    Racer player;
    std::vector<Racer> rivals; // by slot
    bool isWorld = true;
    bool isLeftEnemy = false, isDisconnectGame = false;
    std::array<int, 4> monsterLevels{}; // of the team fight
    int roundsWon = 0;
    bool isSample = false; // only to be looked at: nothing is booked
};

RaceEnd endOfRace();                  // the one that has just ended
int rankOf(const RaceEnd& end);       // 0 is the first; of equal stairs the shorter time, where that is told
RaceEnd sampleRace(ONLINE_MODE kind); // for a named screen

// The result of a match, which fills the screen. There is one for each kind, with a template row
// ("UI/realTimeUIPrefab", "UI/realTimeFourUIPrefab", "UI/realTimeTeamUIPrefab"):
//
//     {.name = "team-result", .path = "UI/realTimeTeamUIPrefab", .open = openResult<RealTimeTeamResult>,
//      .preview = [] { previewResult<RealTimeTeamResult>(sampleRace(ONLINE_MODE::PVE_MONSTER)); },
//      .staysOnBack = true}
class OnlineResult : public Component
{
public:
    // Stops the music, calls `fill`, marks the race as booked and flushes the save; the bottom bar follows
    // after a second.
    void updateResult(const RaceEnd& end);
    const RaceEnd& raceEnd() const { return shownEnd; }
    void updateLeaving(); // somebody has left since
    void onSelectBack();  // the back key: as "home", once that is there
    virtual void showRematchRequest(const Enemy& from);
    void showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId);

protected:
    // Books the race, unless it is a sample, and builds everything above y = −400; the rest is the bar's.
    virtual void fill(const Layout& ui, const RaceEnd& end) = 0;
    virtual bool offersRematch() const { return true; }
    // For a player who was cut off, a notice takes the place of what `fill` has built.
    virtual bool showsCutOff() const { return true; }
    virtual void onReMatch();
    void onExit();

    Ref<PvpEmoticonManager> emoticonUI; // `fill` may make one
    Ref<Object> bottomUI; // there before `fill`; its buttons ("home", "rematch") stand at y = −550

private:
    void layoutBottom(const Layout& ui);
    void showDisconnectPanel(const Layout& ui);
    void switchRematchOff(const std::string& reason);

    Ref<Object> resultPlayerPanel;
    Ref<Label> descriptionLabel;
    Ref<Button> rematchButton;
    RaceEnd shownEnd;
};

template <class Result> void openResult(Object& object, const Opening&)
{
    object.add<Result>().updateResult(endOfRace());
}

Object& clearScreenForResult(); // hides the lobby; returns what a sample is built on

template <class Result> void previewResult(const RaceEnd& sample)
{
    clearScreenForResult().add<Result>().updateResult(sample);
}

}
