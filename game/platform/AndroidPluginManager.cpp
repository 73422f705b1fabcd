/*
 * Passes the game's requests to the platform by method name through call, and those for
 * achievements and leaderboards to GPGSAccount. What an answer will need is put down before the
 * request goes out: the purchase state in hub() and the PurchaseDesk, the advert callbacks in the
 * manager itself. The end of the file defines members of GameData that keep a flag for each
 * product being bought.
 */
#include "game/platform/AndroidPluginManager.h"

#include "game/core/GameData.h"
#include "game/platform/desktop/DesktopActivity.h"
#include "game/platform/purchases/PurchaseDesk.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/profile/UserData.h"

AndroidPluginManager* AndroidPluginManager::GetInstance()
{
    static Ref<AndroidPluginManager> _instance;
    // Tested on each call, so a new object is made whenever the Ref is empty, not just the first
    // time.
    if (!_instance)
        _instance = World::current().kept().addChild("AndroidPluginManager").add<AndroidPluginManager>();
    return _instance.get();
}

void AndroidPluginManager::created() { _activity = object().add<DesktopActivity>(); }

void AndroidPluginManager::AndroidMessageBox(MESSAGE_TYPE messageType)
{
    // The number travels as text here, while the purchase calls pass theirs as it is.
    call("AndroidMessageBox", {std::to_string(number(messageType))});
}

void AndroidPluginManager::AndroidMessageBoxWithLanguage(LANGUAGE_TYPE languageType,
                                                         TRANSLATE_MESSAGE_TYPE messageType)
{
    call("AndroidMessageBoxWithLanguage",
         {std::to_string(number(languageType)), std::to_string(number(messageType))});
}

void AndroidPluginManager::AndroidPluginBuyItem(INAPP_ID itemID)
{
    hub().selectedInAppID = itemID;
    hub().isRestoreItem = false;
    // The desk learns what to wait for before the store is asked; otherwise an answer given within
    // the call would find it unprepared.
    PurchaseDesk::Instance()->awaitStore(itemID);
    call("AndroidBuyItem", {number(itemID)});
}

void AndroidPluginManager::AndroidPluginRestoreItem(INAPP_ID inappID)
{
    hub().isRestoreItem = true;
    PurchaseDesk::Instance()->awaitStore(inappID);
    call("AndroidRestoreItem", {number(inappID)});
}

void AndroidPluginManager::AndroidPluginRestore()
{
    hub().isRestoreItem = true;
    // No single product is named when everything is restored, hence nullopt.
    PurchaseDesk::Instance()->awaitStore(std::nullopt);
    call("AndroidRestore");
}

void AndroidPluginManager::AndroidIsLoadAdColony(Callback<bool> isLoaded)
{
    // Stored before the call for the same reason as in a purchase. A new request replaces the
    // callback of the one before.
    completeLoadAdColony = std::move(isLoaded);
    call("AndroidIsLoadAdColony");
}

void AndroidPluginManager::AndroidShowAdColony(Callback<bool> isWatched)
{
    completeAdColony = std::move(isWatched);
    call("AndroidShowAdColony");
}

void AndroidPluginManager::AndroidMessageBoxWithEvent(LANGUAGE_TYPE languageType,
                                                      EVENT_MESSAGE_TYPE messageType)
{
    call("AndroidMessageBoxWithEvent",
         {std::to_string(number(languageType)), std::to_string(number(messageType))});
}

void AndroidPluginManager::AndroidPluginShowAchievements() { GPGSAccount::Instance()->showAchievementUI(); }
void AndroidPluginManager::AndroidPluginShowLeaderboard() { GPGSAccount::Instance()->showLeaderboardUI(); }
void AndroidPluginManager::AndroidPluginSetLeaderboard(int score)
{
    AndroidPluginSetLeaderboard(score, hub().SelectMode);
}
void AndroidPluginManager::AndroidPluginSetAchievement(const std::string& achID)
{
    GPGSAccount::Instance()->setAchievement(achID);
}

void AndroidPluginManager::AndroidPluginSetLeaderboard(int score, MODE_ID modeID)
{
    constexpr int lastThief = 99;
    if (modeID == MODE_ID::DRAGON) return;
    // The score comes in hundredths of a second, so 1234 becomes 12340.
    if (modeID == MODE_ID::TIME_ATTACK) score *= 10; // its board counts milliseconds
    if (modeID == MODE_ID::THIEF) score = std::min(score, lastThief);
    // Relies on the order of MODE_ID: modes after DRIBBLE share the board of NORMAL, so the place
    // where a new mode is inserted decides its board.
    GPGSAccount::Instance()->setScore(modeID > MODE_ID::DRIBBLE ? MODE_ID::NORMAL : modeID, score);
}

// Without a code of one's own there is nothing to invite with.
void AndroidPluginManager::AndroidInviteUser()
{
    const std::string& code = UserData::Instance()->inviteCode;
    if (code != "-1") call("AndroidInviteUser", {code});
}

void GameData::showMessageBox(MESSAGE_TYPE messageType)
{
    AndroidPluginManager::GetInstance()->AndroidMessageBox(messageType);
}

// --- Which products are being bought: only what was asked for is delivered

void GameData::setIsBuyItem(int itemIndex, bool isBuy) { isBuyItemDic[itemIndex] = isBuy; }

bool GameData::getIsBuyItem(int itemIndex) const
{
    // Uses find because [] would add an entry and isn't allowed in a const method. A product
    // without an entry counts as not being bought.
    const auto item = isBuyItemDic.find(itemIndex);
    return item != isBuyItemDic.end() && item->second;
}

void GameData::initIsBuyItem()
{
    // Clears the flags but keeps the entries, so getIsBuyItem answers false for each product until
    // setIsBuyItem marks it again.
    for (auto& [itemIndex, isBuy] : isBuyItemDic) isBuy = false;
}
