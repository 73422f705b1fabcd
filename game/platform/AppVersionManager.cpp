/*
 * Decides at the start scene whether the installed version may play. After a short delay
 * ReceiveDate checks the network, adds its listeners and asks the server; the answer runs through
 * HandleOnHttpRequestGameInfo to CompleteReceiveData, which notifies `passed` or `outdated`. A
 * failure shows a message and notifies neither, so the gate stays shut until ReceiveDate runs
 * again.
 */
#include "game/platform/AppVersionManager.h"

#include "engine/log.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/device_locale.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/RequestServer.h"

#include "game/platform/json/JsonFields.h"

namespace {
void showMessage(const char* korean, const char* english)
{
    LanguageMgr::Instance()->AppLanguageType(deviceLocale()); // the game scene does so later
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(text(korean, english));
}
}

void askToCheckNetwork()
{
    showMessage("네트워크 연결을\n확인해주세요.", "Please check your\nnetwork connection.");
}

void askToConnectAgain() { showMessage("다시 연결을\n시도해 주세요.", "Please try\nto connect again."); }

int AppVersionManager::GetNowDay(const Date& nowDate)
{
    // 735840 is 2016 * 365, so the count starts with 2016: dayOfYear 1 of 2017 gives 365 + 1 =
    // 366.
    return nowDate.year * 365 + nowDate.dayOfYear - 735840;
}

// The start scene is seen before anything is loaded.
void AppVersionManager::started()
{
    after(0.05f, {this, [this] { ReceiveDate(); }});
}

void AppVersionManager::ReceiveDate()
{
    if (!AndroidPluginManager::GetInstance()->isNetworkReachable()) return askToCheckNetwork();
    RequestServer& server = *RequestServer::Instance();
    // Added anew for each request and before it is sent: deliverGameInfo empties both events, so
    // listeners added once in `started` would miss the second try.
    server.OnHttpRequestGameInfo.add(
        {this, [this](int, const std::string& resData) { HandleOnHttpRequestGameInfo(resData); }});
    server.OnHttpRequestFailedGameInfo.add({this, [this] { ErrorReceiveData(); }});
    server.requestGameInfo();
}

// Numbers may come as numbers or as texts.
void AppVersionManager::HandleOnHttpRequestGameInfo(const std::string& resData)
{
    const JsonFields answer(resData);
    if (answer.integer("error") != 0) return askToCheckNetwork();
    CompleteReceiveData(answer.text("versioncode"));
}

void AppVersionManager::ErrorReceiveData() { askToConnectAgain(); }

void AppVersionManager::CompleteReceiveData(const std::string& severBundleVersion)
{
    logNote("CompleteReceiveData");
    const std::string installed = std::to_string(AndroidPluginManager::GetInstance()->GetVersionCode());
    // Compared as texts, so only an exact match passes; "7" and "07" would differ.
    if (severBundleVersion == installed) {
        logNote("Same Version : " + severBundleVersion);
        return passed.notify();
    }
    logNote("Sever Version : " + severBundleVersion + " / AppVersion : " + installed);
    outdated.notify();
}
