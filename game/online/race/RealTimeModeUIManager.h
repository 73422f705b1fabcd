#pragma once
#include "game/hud/ModeHud.h"
#include "game/online/match/GPGSManager.h"
#include "game/online/match/ladders.h"
#include "game/online/race/PlayerEnemyMove.h"

class CountGauge;

namespace online {

class PveTeamMonsterManager;
class PvpEmoticonManager;
class RealTimeGamePopup;

void setUpRace(); // for the players of the match; the play screen follows

// A race as this player sees it: everybody's card, the opponents on his stairs, and when it is over.
class RealTimeModeUIManager : public ModeHud
{
public:
    static RealTimeModeUIManager* current(); // nothing outside a race

    // --- race/RealTimeModeUIManager.cpp: cards and count-down
    void placeActors() override;
    void ready() override;
    void runFrame(float seconds) override;
    const std::vector<Ref<PlayerEnemyMove>>& playerEnemies() const { return PlayerEnemyDic; } // by slot
    PlayerEnemyMove* playerEnemy(int senderId) const;
    void showEnemyScore(int slot, int score);
    void showEnemyDrop(int slot);
    void showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId);

    // --- race/race_end.cpp
    void step(bool turn) override;
    void fallen() override;
    bool ended() override;
    void _checkIsOpenResult(PlayerEnemyMove& rival); // after each stair that he counts
    void _completeDropAction(PlayerEnemyMove& rival);
    void showOutcome();
    void stopRace();

    // --- race/monsters.cpp: the team fight
    static void chooseMonsters();
    void blockAdded(int number) override;
    void frame() override;
    int damage() const { return _damage; }
    void updateEnemyDamageUI(); // the player has reached an attack item
    void updateMonsterDamageUI(SKILL_TYPE skill);

private:
    struct Card
    {
        Ref<Sprite> icon;
        Ref<Label> score;
        Ref<Object> dropMark;
    };

    static bool isTeamFight() { return match().onlineMode == ONLINE_MODE::PVE_MONSTER; }
    static Vec2 cardPlace(int index);     // the player's is the first
    static Vec2 emoticonPlace(int index); // below his card
    void layoutCards();
    Card layoutCard(const PlayerInfo& player, int index);
    static void chooseFullEffect();
    void _completeReadyAnimation();
    // Shows a picture and words for a moment, in place of the last.
    void announce(std::string_view name, std::string_view picture, std::string_view words,
                  Callback<> ended = {});

    int countClimbing() const; // the player too
    int bestOfFallen() const;
    bool hasRivalWon() const;
    void showResultPanel();
    void _showResultPanel();
    void ActiveDeathMathAnimation();
    void startFollowing();
    Routine IE_FollowFirst();
    static void updateFollow(int stair);

    void placeMonster();
    void layoutMonsterPanel();
    void showMonster();
    std::int64_t monsterHpLeft() const;
    void checkRound();
    void offAttackItem();
    void PlayPowerUpAnimation();

    std::vector<Ref<PlayerEnemyMove>> PlayerEnemyDic;
    Card playerCard;
    std::array<Card, 3> enemyCards;
    Ref<PvpEmoticonManager> emoticonUI;
    Ref<RealTimeGamePopup> readyPanel;
    Ref<Object> announcement;
    bool isDrop = false; // the player is out of the race
    bool _isDeatMatch = false;
    Running corFollowFirst;

    Ref<PveTeamMonsterManager> monster;
    Ref<Object> PveMonsterInfoPanel;
    Ref<CountGauge> PveMonsterGaugeBar;
    int _damage = 0, powerUp = 1;
};

}
