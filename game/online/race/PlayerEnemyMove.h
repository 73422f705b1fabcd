#pragma once
#include "game/kit/figures.h"
#include "game/run/TimeGauge.h"
#include "game/stage/PlayerMove.h"

#include <array>

class StairWalker;
struct PlayerInfo;

namespace online {

class RealTimeModeUIManager;

// An opponent on the player's own staircase. He reports twice a second how far he is; this spreads that over
// single steps, and replays his fall.
class PlayerEnemyMove : public Component
{
public:
    void initPlayerEnemy(RealTimeModeUIManager& race, const CharacterLook& look, int slot, int sender);
    void frame() override;

    void updateRizudoCount(CONTINUE_TYPE conType, int count);
    // After the stairs of the same report.
    void updateEnemyDamageUI(int reported, const PlayerInfo& fighter);
    void playDropAni(); // as when his gauge is empty
    // The same for one who has left, once he is as far as he had told: he may have won with that.
    void leave() { _continueType = CONTINUE_TYPE::DROP_HP; }

    int rizudoCount() const { return _rizudoCount; } // as far as it has been replayed
    int finalCount() const;                          // for the result
    int damage() const { return _damage; }

    int uiNumber = 0, senderId = 0;
    float playtime = 0;
    bool isDrop = false; // he is out of the race

private:
    struct StepEffects
    {
        std::array<Ref<CharacterEffectManager>, 3> players; // in turn, so that one may still fade
        std::size_t next = 0;
        std::string plain, full;
    };

    void setCharacterID(const CharacterLook& look);
    void advanceCount();
    void upEnemyCharacter();
    void playStepEffect(bool isTurn);
    void stepWrong();
    void fall(const std::string& clip, float length);

    Ref<RealTimeModeUIManager> race;
    Ref<StairWalker> walker;
    StepEffects moveEffects, turnEffects;
    Ref<CharacterEffectManager> speedEffect;
    std::string speedEffectName, _dropAniName, _dropHpAniName;

    CONTINUE_TYPE _continueType = CONTINUE_TYPE::CONTINUE;
    int _updateRizudoCount = 0, _rizudoCount = 0, _damage = 0;
    float _updateTime = 0, _nowTime = 0;
    float _raceTime = 0, _waitTime = 0;
    TimeGauge _gauge;         // as full as his own can be at best
    bool _isPlayDrop = false; // the replay has reached the stair of his fall
};

}
