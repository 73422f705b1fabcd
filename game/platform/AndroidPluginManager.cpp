#include "game/platform/AndroidPluginManager.h"

#include "game/core/GameData.h"
#include "game/platform/DesktopActivity.h"
#include "game/profile/UserData.h"

AndroidPluginManager* AndroidPluginManager::GetInstance()
{
    static Ref<AndroidPluginManager> _instance;
    if (!_instance)
        _instance = World::current().kept().addChild("AndroidPluginManager").add<AndroidPluginManager>();
    return _instance.get();
}

void AndroidPluginManager::created() { _activity = object().add<DesktopActivity>(); }

void AndroidPluginManager::AndroidMessageBox(MESSAGE_TYPE messageType)
{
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
    GameData& hub = *GameData::Instance();
    hub.selectedInAppID = itemID;
    hub.isRestoreItem = false;
    call("AndroidBuyItem", {number(itemID)});
}

void AndroidPluginManager::AndroidPluginRestoreItem(INAPP_ID inappID)
{
    GameData::Instance()->isRestoreItem = true;
    call("AndroidRestoreItem", {number(inappID)});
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
    const auto item = isBuyItemDic.find(itemIndex);
    return item != isBuyItemDic.end() && item->second;
}

void GameData::initIsBuyItem()
{
    for (auto& [itemIndex, isBuy] : isBuyItemDic) isBuy = false;
}
