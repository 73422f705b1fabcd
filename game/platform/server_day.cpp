#include "game/platform/server_day.h"

#include "game/core/GameData.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/AppVersionManager.h"
#include "game/platform/ConnectPanel.h"
#include "game/platform/RequestServer.h"
#include "game/platform/json/JsonFields.h"

#include <chrono>

void askServerDay(Callback<std::optional<int>> answered)
{
    if (hub().nowServerDay != 0) return answered.answer(hub().nowServerDay);
    if (!AndroidPluginManager::GetInstance()->isNetworkReachable()) {
        askToCheckNetwork();
        return answered.answer(std::nullopt);
    }
    RequstServerDate& service = *RequstServerDate::Instance();
    service.listeners.push_back(std::move(answered));
    if (!hub().isRequestGameInfoHandler) service.onSelectReceiveDate();
}

std::optional<int> dayOfDateText(std::string_view date)
{
    using namespace std::chrono;
    if (date.size() < 10 || date[4] != date[7] || (date[4] != '-' && date[4] != '/')) return std::nullopt;
    const int years = decimalNumber(date.substr(0, 4)).value_or(0);
    const int months = decimalNumber(date.substr(5, 2)).value_or(0);
    const int dayOfMonth = decimalNumber(date.substr(8, 2)).value_or(0);
    const year_month_day given = year(years) / months / dayOfMonth;
    if (!given.ok() || years < 2016) return std::nullopt;
    const auto sinceNewYear = sys_days(given) - sys_days(given.year() / January / 1);
    return AppVersionManager::GetNowDay(
        {.year = years, .dayOfYear = static_cast<int>(sinceNewYear.count()) + 1});
}

void RequstServerDate::onSelectReceiveDate()
{
    RequestServer& server = *RequestServer::Instance();
    if (!std::exchange(hub().isRequestGameInfoHandler, true)) {
        server.OnHttpRequestGameInfo.add(
            {this, [this](int, const std::string& resData) { HandleOnHttpRequestGameInfo(resData); }});
        server.OnHttpRequestFailedGameInfo.add({this, [this] {
                                                    askToConnectAgain();
                                                    tellListeners(std::nullopt);
                                                }});
    }
    showConnectPanel();
    server.requestGameInfo();
}

void RequstServerDate::HandleOnHttpRequestGameInfo(const std::string& resData)
{
    const JsonFields answer(resData);
    const std::optional<int> day =
        answer.integer("error") == 0 ? dayOfDateText(answer.text("date")) : std::nullopt;
    if (day)
        hub().nowServerDay = *day;
    else
        askToCheckNetwork();
    tellListeners(day);
}

void RequstServerDate::tellListeners(std::optional<int> day)
{
    hideConnectPanel();
    for (const auto& listener : std::exchange(listeners, {})) listener.answer(day);
}
