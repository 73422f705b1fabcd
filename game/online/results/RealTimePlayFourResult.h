#pragma once
#include "game/online/results/OnlineResult.h"

#include <map>

namespace online {

// The result of a race of four: a podium, and what each place wins or loses in the world.
class RealTimePlayFourResult : public OnlineResult
{
public:
    void showRematchRequest(const Enemy& from) override;

private:
    void fill(const Layout& ui, const RaceEnd& end) override;
    void onReMatch() override;

    static void book(int rank);
    // Returns the mark that he is ready for a rematch.
    static Object& layoutRow(const Layout& ui, const Racer& racer, int rank, bool isPlayer, bool isWorld);

    Ref<Object> playerReadySprite;
    std::map<int, Ref<Object>> enemyReadySprite; // by sender
};

}
