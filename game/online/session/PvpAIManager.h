#pragma once
#include "game/core/records/player_info.h"
#include "game/core/singleton.h"

namespace online {

// The opponent of a one-on-one race while the relay is crowded. It is about as good as the player, keeps
// close to him, and falls on a stair that was drawn before. Its number is 0.
class PvpAIManager : public Singleton<PvpAIManager>
{
public:
    PlayerInfo MakeAI(const PlayerInfo& player);
    void StartCorAI(); // it enters, is shown, and climbs
    void StopCorGameAI() { stop(m_CorPlayGame); }
    void StartCorReadyRematch(); // the race is over: it leaves, at once or after a while
    void Rematch();
    void stopAll();

    static int GetTargetStair();
    static std::string CreateRandomID();

private:
    void StartCorGameAI();
    Routine join();
    Routine climb();

    int m_nTartgetStair = 0;
    int streak = 0; // goes on from one bot to the next
    Running joining, m_CorPlayGame, m_CorReadyRematch;
};

}
