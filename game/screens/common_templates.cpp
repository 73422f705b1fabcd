#include "game/core/GameData.h"
#include "game/kit/templates.h"

#include <algorithm>

namespace {
struct CommonTemplate
{
    UI_TYPE type;
    std::string_view name; // below "UI/"
};
constexpr CommonTemplate commonTemplates[] = {
    {UI_TYPE::REVIEW, "ReviewPopupPrefab"},
    {UI_TYPE::WEEKLY_SELECT, "weeklySelectUIPrefab"},
    {UI_TYPE::INFO, "infoUIPrefab"},
    {UI_TYPE::NOTIFICATION, "noticeUIPrefab"},
    {UI_TYPE::VIDEO_REWARD, "videoRewardPopupUIPrefab"},
    {UI_TYPE::UNLOCK_REWARD, "unlockRewardPopupUIPrefab"},
    {UI_TYPE::UNLOCK, "unlockPopupUIPrefab"},
    {UI_TYPE::SETTING, "settingUIPrefab"},
    {UI_TYPE::STATUS, "statusUIPrefab"},
    {UI_TYPE::EXIT, "exitUIPrefab"},
    {UI_TYPE::PAUSE, "pauseUIPrefab"},
    {UI_TYPE::RESTORE_COMPLETE, "restoreCompletePopupUIPrefab"},
    {UI_TYPE::SAVE, "savePopupUIPrefab"},
    {UI_TYPE::LOAD, "loadPopupUIPrefab"},
    {UI_TYPE::EXIT_PROMOTION, "exitPromotionUIPrefab"},
    {UI_TYPE::LOCK_MODE, "PopupLock_Prefab"},
    {UI_TYPE::PET_LEVELUP, "petLevelUpUIPrefab"},
    {UI_TYPE::COLLECTION, "CollectionUIPrefab"},
    {UI_TYPE::MISSION, "missionUIPrefab"},
    {UI_TYPE::SHARE, "shareUIPrefab"},
    {UI_TYPE::REVIVE, "reviveUIPrefab"},
    {UI_TYPE::DUNGEON, "dungeonUIPrefab"},
    {UI_TYPE::GIFT, "GiftPopupPrefab"},
    {UI_TYPE::RIZUDO, "rizudoSkinUIPrefab"},
    {UI_TYPE::STATUS_HOME, "statusHomePrefab"},
    {UI_TYPE::STATUS_HOME_CHARACTER, "statusCharacterUIPrefab"},
    {UI_TYPE::STATUS_HOME_SHARE, "statusHomeShareUIPrefab"},
    {UI_TYPE::COIN_SHOP, "coinShopUIPrefab"},
    {UI_TYPE::GEM_SHOP, "gemShopUIPrefab"},
    {UI_TYPE::DAILY_SLOT, "dailySlotUIPrefab"},
    {UI_TYPE::EVENT, "EventPopupPrefab"},
    {UI_TYPE::REWARD_SLOT, "rewardSlotUIPrefab"},
    {UI_TYPE::ACHIEVEMENT_UNLOCK, "achievementUnlockUIPrefab"},
    {UI_TYPE::EVENT_EGG, "EventEggPopupPrefab"},
    {UI_TYPE::EMOTICON_SHOP, "emoticonShopPrefab"},
    {UI_TYPE::PLAYGAMES_UPDATE, "PlayGamesUpdatePrefab"},
};
}

// The new object below the given one.
Ref<Object> GameData::showUI(UI_TYPE type, Object& parentUI)
{
    const auto* row = std::ranges::find(commonTemplates, type, &CommonTemplate::type);
    if (row == std::end(commonTemplates)) return nullptr;
    return openTemplate("UI/" + std::string(row->name), {}, parentUI);
}
