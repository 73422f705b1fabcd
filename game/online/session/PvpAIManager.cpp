#include "game/online/session/PvpAIManager.h"

#include "game/core/GameData.h"
#include "game/kit/draws.h"
#include "game/online/match/GPGSManager.h"
#include "game/online/race/RealTimeModeUIManager.h"

namespace online {
namespace {
int drawFrom(int from, int below) { return World::current().random.range(from, below); }

int drawNear(int count, int least)
{
    const std::int64_t near = std::int64_t{count} + drawFrom(-10, 10);
    return static_cast<int>(std::clamp<std::int64_t>(near, least, 1'000'000'000));
}
}

std::string PvpAIManager::CreateRandomID()
{
    constexpr std::string_view starts[] = {"Lee", "lee", "wo", "Wo", "lo", "Lo", "kim", "Kim", "Park", "park",
                                           "Ko",  "ko",  "ba", "Ba", "im", "Im", "Go",  "go",  "A",    "B",
                                           "c",   "d",   "e",  "F",  "g",  "H",  "i",   "J",   "k",    "l",
                                           "M",   "M",   "o",  "p",  "q",  "r",  "s",   "t",   "u",    "v"};
    constexpr std::string_view letters = "abcdefghijklmnopqrstuvxy";
    std::string name(drawAny(starts));
    for (int count = 0; count < 4; ++count) name += drawAny(letters);
    if (drawFrom(0, 3) != 0) name += std::to_string(drawFrom(0, 999));
    return name;
}

int PvpAIManager::GetTargetStair() { return hub().BestScore < 1000 ? drawFrom(50, 350) : drawFrom(250, 650); }

PlayerInfo PvpAIManager::MakeAI(const PlayerInfo& player)
{
    PlayerInfo bot{.charID = CHAR_ID{drawFrom(0, number(CHAR_ID::CHAR_NON))}, .petID = PET_ID::PET_NON};
    bot.winCount = drawNear(player.winCount, 1);
    bot.loseCount = drawNear(player.loseCount, 0);
    bot.name = CreateRandomID();
    bot.successiveCount = streak;
    m_nTartgetStair = GetTargetStair();
    return bot;
}

void PvpAIManager::StartCorAI()
{
    stop(joining);
    joining = run(&PvpAIManager::join);
}

Routine PvpAIManager::join()
{
    match().RoomConnectedEvent();
    co_await seconds(1);
    match().RoomAllConnectedEvent();
    co_await seconds(1);
    match().showMatchPanel();
    StartCorGameAI();
}

void PvpAIManager::StartCorGameAI()
{
    StopCorGameAI();
    m_CorPlayGame = run(&PvpAIManager::climb);
}

Routine PvpAIManager::climb()
{
    co_await seconds(5);
    while (!match().isPlayGame) co_await nextFrame();
    const Ref<PlayerEnemyMove> climber = RealTimeModeUIManager::current()->playerEnemy(0);
    for (int stairs = 0; stairs < m_nTartgetStair;) {
        const int gap = stairs - hub().StaircaseCount;
        co_await seconds(std::max(0.1f, 0.14f + 0.01f * static_cast<float>(gap)));
        if (!climber) co_return;
        ++stairs;
        climber->updateRizudoCount(
            stairs < m_nTartgetStair ? CONTINUE_TYPE::CONTINUE : CONTINUE_TYPE::DROP_TURN, stairs);
    }
}

void PvpAIManager::StartCorReadyRematch()
{
    stop(m_CorReadyRematch);
    if (drawFrom(0, 3) == 2)
        match().isLeftEnemy = true;
    else
        m_CorReadyRematch = after(7, {this, [] { match().isLeftEnemy = true; }});
}

void PvpAIManager::Rematch()
{
    stop(m_CorReadyRematch);
    match().isPlayerRequestRematch = match().isEnemyRequestRematch = true;
    m_nTartgetStair = GetTargetStair();
    StartCorGameAI();
}

// Nothing of it may reach into the next match.
void PvpAIManager::stopAll()
{
    for (Running* routine : {&joining, &m_CorPlayGame, &m_CorReadyRematch}) stop(*routine);
    if (const Enemy* bot = match().enemy(0); bot && match().isAImode) streak = bot->info.successiveCount;
}

}
