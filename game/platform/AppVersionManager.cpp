#include "game/platform/AppVersionManager.h"

#include "game/localisation/LanguageMgr.h"
#include "game/localisation/device_locale.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/RequestServer.h"

#include <nlohmann/json.hpp>

namespace {
void showMessage(const char* korean, const char* english)
{
    LanguageMgr::Instance()->AppLanguageType(deviceLocale()); // the game scene does so later
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(text(korean, english));
}

void askForNetwork()
{
    showMessage("네트워크 연결을\n확인해주세요.", "Please check your\nnetwork connection.");
}
}

// The start scene is seen before anything is loaded.
void AppVersionManager::started()
{
    after(0.05f, {this, [this] { ReceiveDate(); }});
}

void AppVersionManager::ReceiveDate()
{
    if (!AndroidPluginManager::GetInstance()->isNetworkReachable()) return askForNetwork();
    RequestServer& server = *RequestServer::Instance();
    server.OnHttpRequestGameInfo.add(
        {this, [this](int, const std::string& resData) { HandleOnHttpRequestGameInfo(resData); }});
    server.OnHttpRequestFailedGameInfo.add({this, [this] { HandleOnHttpRequestFailedGameInfo(); }});
    server.requestGameInfo();
}

// Numbers may come as numbers or as texts.
void AppVersionManager::HandleOnHttpRequestGameInfo(const std::string& resData)
{
    const nlohmann::json answer = nlohmann::json::parse(resData, nullptr, false);
    const auto textOf = [&](const char* name) {
        const auto field = answer.is_object() ? answer.find(name) : answer.end();
        if (!answer.is_object() || field == answer.end()) return std::string();
        return field->is_string() ? field->get<std::string>() : field->dump();
    };
    if (textOf("error") != "0") return askForNetwork();
    CompleteReceiveData(textOf("versioncode"));
}

void AppVersionManager::HandleOnHttpRequestFailedGameInfo()
{
    showMessage("다시 연결을\n시도해 주세요.", "Please try\nto connect again.");
}

void AppVersionManager::CompleteReceiveData(const std::string& severBundleVersion)
{
    const std::string installed = std::to_string(AndroidPluginManager::GetInstance()->GetVersionCode());
    if (severBundleVersion == installed) return passed.notify();
    logNote("Sever Version : " + severBundleVersion + " / AppVersion : " + installed);
    outdated.notify();
}
