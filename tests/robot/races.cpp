#include "tests/robot/races.h"

#include "game/online/results/OnlineResult.h"

#include <chrono>
#include <thread>

namespace {
class Pace : public Component
{
public:
    void frame() override
    {
        due = std::max(due + std::chrono::microseconds(1'000'000 / 60), std::chrono::steady_clock::now());
        std::this_thread::sleep_until(due);
    }

private:
    std::chrono::steady_clock::time_point due;
};
}

std::string buttonsToMatch(const Orders& orders)
{
    const std::string room = orders.friendCode.empty() ? "" : ",friendTab,code=" + orders.friendCode;
    return "online," + orders.match + room + ",start";
}

void keepPaceWithClock(World& world) { world.kept().addChild("pace").add<Pace>(); }

std::string describeRace()
{
    const auto* result = uiRoot().getBelow<online::OnlineResult>();
    if (!result) return {};
    const online::RaceEnd& end = result->raceEnd();
    std::string rivals;
    for (const online::Racer& rival : end.rivals)
        rivals += (rivals.empty() ? "" : ",") + std::to_string(rival.stairs);
    return " place=" + std::to_string(online::rankOf(end) + 1) + " rivals=" + rivals;
}
