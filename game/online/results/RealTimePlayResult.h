#pragma once
#include "game/online/results/OnlineResult.h"

namespace online {

// The result of a one-on-one race. In the world, wins in a row pay more; among friends only the totals count.
class RealTimePlayResult : public OnlineResult
{
public:
    enum class PVP_RESULT_TYPE { win, lose, draw };

private:
    struct Side
    {
        Racer racer;
        PVP_RESULT_TYPE result{};
        bool hasLeft = false;
        int reward = 0;
    };

    void fill(const Layout& ui, const RaceEnd& end) override;
    bool showsCutOff() const override { return false; }

    static void count(Side& winner, Side& loser, bool isWorld);
    static void book(const Side& player, const Side& enemy, bool isWorld);
    static void layoutFigure(const Layout& ui, const Side& side, float x, bool isWorld);
    static void layoutSide(const Layout& ui, const Side& side, bool isPlayer, bool isWorld);
};

}
