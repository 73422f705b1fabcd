#include "game/core/GameData.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/platform/settings.h"

#include <algorithm>

// First milestones of a player. A count reports the highest mark that it has reached; each mark is reported
// once.

using enum ANALYTICS_CONVERSION_EVENT_ID;

namespace {
struct Mark
{
    int count;
    ANALYTICS_CONVERSION_EVENT_ID event;
};

void report(int count, std::initializer_list<Mark> marks) // the highest one first
{
    const auto reached =
        std::ranges::find_if(marks, [count](const Mark& mark) { return count >= mark.count; });
    if (reached != marks.end())
        AnalyticsEventManager::getInstance()->sendConversionEvent(reached->event, false);
}
constexpr int always = std::numeric_limits<int>::min();
}

void GameData::checkConversionEventTotalScore(int totalScore)
{
    report(totalScore, {{100'000, total_100000}, {50'000, total_50000}, {10'000, total_10000}});
}

void GameData::checkConversionEventDuzazideMode(int playCount)
{
    report(playCount, {{100, play_infinitemode_100}, {50, play_infinitemode_50}, {10, play_infinitemode_10}});
}

void GameData::checkConversionEventPvp(int playCount)
{
    report(playCount, {{100, play_pvp_100}, {50, play_pvp_10}, {always, play_pvp}});
}

void GameData::checkConversionEventPlayEpisode(int playCount)
{
    report(playCount, {{100, play_episode_100}, {50, play_episode_10}, {always, play_episode}});
}

void GameData::checkConversionEventMode(int playCount)
{
    report(playCount, {{100, play_mode_100}, {50, play_mode_10}, {always, play_mode}});
}

void GameData::checkConversionEventBuyPet(int) { report(0, {{always, buy_pet}}); }
void GameData::checkConversionEventBuyCharacter(int) { report(0, {{always, buy_character}}); }
void GameData::checkConversionEventBuyMap(int) { report(0, {{always, buy_map}}); }
void GameData::checkConversionEventBuySpecialbox(int) { report(0, {{always, buy_specialbox}}); }

// --- Attribution: which advert has brought a player. The tokens are settings; without one nothing is sent.

void GameData::sendAdjustEvent(const std::string& tokenName)
{
    if (!tokenName.empty())
        AnalyticsEventManager::getInstance()->send({"attribution", {{"token", tokenName}}});
}

void GameData::sendAdjustPurchaseEvent(double price)
{
    const std::string token = setting("purchase_token");
    if (token.empty()) return;
    AnalyticsEventManager::getInstance()->send(
        {"attribution",
         {{"token", token}, {"revenue", std::to_string(std::lround(price))}, {"currency", "KRW"}}});
}
