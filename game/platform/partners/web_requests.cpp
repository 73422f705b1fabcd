#include "game/platform/partners/web_requests.h"

#include "game/platform/json/JsonFields.h"
#include "game/platform/settings.h"

namespace {
// A setting as a field of a query. Whatever could end the field is left out.
std::string queryField(const std::string& name, std::string_view settingName)
{
    std::string value = setting(settingName);
    std::erase_if(
        value, [](unsigned char letter) { return !std::isalnum(letter) && letter != '-' && letter != '_'; });
    return name + '=' + value;
}
}

std::shared_ptr<Transfer> RequestWebManager::requestServer()
{
    const std::string query =
        queryField("app_id", "contest_app_id") + '&' + queryField("app_key", "contest_app_key");
    const std::shared_ptr<Transfer> transfer =
        askPartner(setting("contest_address"), "/api/v1/challenge_runnings?" + query, std::nullopt);
    run(&RequestWebManager::awaitStatus, transfer);
    return transfer;
}

Routine RequestWebManager::awaitStatus(std::shared_ptr<Transfer> transfer)
{
    constexpr int running = 4;
    while (!transfer->hasEnded()) co_await nextFrame();
    const std::string body = transfer->body().value_or("");
    isOnPlanetContest = decimalNumber(body.substr(0, body.find_last_not_of(" \r\n") + 1)) == running;
}

Routine NstationWebRequest::StartGetData()
{
    const std::string form =
        queryField("mkey", "offerwall_mkey") + '&' + queryField("mckey", "offerwall_mckey");
    const std::unique_ptr<Transfer> transfer =
        askPartner(setting("offerwall_address"), "/v1/maxreward", form);
    while (!transfer->hasEnded()) co_await nextFrame();
    logNote(transfer->body().value_or("error"));
}
