#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/feature.h"
#include "game/kit/named_screens.h"
#include "game/localisation/LanguageMgr.h"
#include "game/platform/Setup.h"
#include "game/platform/settings.h"
#include "game/profile/InitData_android.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/profile/profile_number.h"

// Once a day everything that may be done a few times a day starts again. The pass runs when the phone tells
// its language: at the start, and again on a new day while the game stays open.

namespace {

// A shared day is written once all that it counts for is reset.
void resetDailyCounters(int today)
{
    std::vector<ProfileNumber> begun;
    for (const Feature* feature : features())
        for (const auto& [day, counter] : feature->daily) {
            if (day.get() == today) continue;
            counter.set(0);
            begun.push_back(day);
        }
    for (const ProfileNumber& day : begun) day.set(today);
}

// What every player starts with, and what other languages don't have.
void startProfile(UserData& user, int today)
{
    for (const CHAR_ID charID : {CHAR_ID::CHAR_ALCHEMIST, CHAR_ID::CHAR_DRAGONHUNTER})
        hub().CharacterPath.at(charID).isActive = hub().isKorean();
    if (user.emoticonSlotDictionary.empty()) {
        user.updateEmoticonSlot(EMOTICON_SLOT_ID::slot1, EMOTICON_ID::basicsmile, false);
        user.updateEmoticonSlot(EMOTICON_SLOT_ID::slot2, EMOTICON_ID::basicsad, false);
        user.updateUnlockEmoticon(EMOTICON_ID::basicangry, false);
        user.updateUnlockEmoticon(EMOTICON_ID::basictease, false);
    }
    if (!user.getOnOff(ONOFF_ID::IS_NEW_ISLAND)) {
        user.setEventData(EVENT_ID::LIMITED_CHALLENGE_COUNT, 0);
        user.setEventData(EVENT_ID::LIMITED_UPDATE_DATE, today);
        user.setEventData(EVENT_ID::LIMITED_ITEM_COUNT, 0);
        user.updateOnOff(ONOFF_ID::IS_NEW_ISLAND, true, false);
        user.updateOnOff(ONOFF_ID::IS_NEW_ISLAND_INFO, false, false);
    }
}

// The next of the fourteen gifts is ready on another day than the one before, once that has been collected.
void readyCustomGift(UserData& user, int today)
{
    const int collected = user.getEventByteData(EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY_GET);
    if (collected >= GameData::CUSTOM_BOX_GIFT_DAY ||
        user.getIntegerCount(INTEGER_ID::CUSTOM_REWARD_UPDATE_DATE) == today)
        return;
    if (user.getEventByteData(EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY) != collected) return;
    user.addEventByteData(EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY, 1);
    user.setIntegerCount(INTEGER_ID::CUSTOM_REWARD_UPDATE_DATE, today, false);
}

void readyEventSale(UserData& user, int today)
{
    if (user.getEventByteData(EVENT_BYTE_ID::EVENT_SALE_POPUP_SHOW_COUNT) > 2) return;
    if (user.getEventData(EVENT_ID::EVENT_SALE_POPUP_UPDATE_DATE) == today) return;
    user.updateOnOff(ONOFF_ID::IS_NEW_EVENT_SALE, false, false);
    user.setEventData(EVENT_ID::EVENT_SALE_POPUP_UPDATE_DATE, today);
}

// The search for a match is neither a screen of its own nor a popup: it hides the lobby. A finger that is
// down may be about to leave it.
bool isLobbyInFront()
{
    if (World::current().input().isTouched()) return false;
    if (hub().UIScene != UI_SCENE::UI_START || hub().ChangeUI || !hub().popupUIList.empty()) return false;
    const Object* lobby = hub().UIMgr ? hub().UIMgr->child("MainUI") : nullptr;
    return lobby && lobby->isActive();
}
}

void Setup::DeviceLanguages(const std::string& language)
{
    UserData& user = *UserData::Instance();
    LanguageMgr& languages = *LanguageMgr::Instance();
    languages.AppLanguageType(language);
    languages.LanguageMainTitleString(languages.LanguageType);

    const int today = hub().getNowWeeklyMissionDay();
    // Hub and profile have begun the day of the start themselves; a later one begins here.
    hub().startDay();
    InitData_android::Instance()->countDay();
    hub().nowServerDay = 0;
    _checkCharacterMission(today);
    SaveData::Instance()->setData(SAVE_DATA::LANGUAGE, std::to_string(languages.getLanguageIndex()));
    startProfile(user, today);
    hub().isActiveSpecialBox = user.getIntegerCount(INTEGER_ID::SPECIALBOX_DATE) != today;
    resetDailyCounters(today);
    readyCustomGift(user, today);
    readyEventSale(user, today);
    runHooks(Moment::NewDay);
    refreshMenus();
    if (!user.getOnOff(ONOFF_ID::IS_FIRST_EXECUTE)) {
        user.updateOnOff(ONOFF_ID::IS_FIRST_EXECUTE, true, false);
        hub().sendAdjustEvent(setting("first_run_token"));
    }
    SaveData::Instance()->updateSaveData();
}

void Setup::_checkCharacterMission(int nowDay)
{
    UserData& user = *UserData::Instance();
    if (!user.getOnOff(ONOFF_ID::IS_OPEN_CHARMISSION) || !user.getOnOff(ONOFF_ID::IS_CLEAR_CHARMISSION))
        return;
    if (nowDay - user.getIntegerCount(INTEGER_ID::CHARMISSION_COMPLETE_DAY) <
        user.getIntegerCount(INTEGER_ID::CHARMISSION_NEXT_DAY))
        return;
    user.setIntegerCount(INTEGER_ID::CHARMISSION_REWARD_CHARACTER, 0, false);
    user.setIntegerCount(INTEGER_ID::CHARMISSION_ITEM_COUNT, 0, false);
    user.updateOnOff(ONOFF_ID::IS_CLEAR_CHARMISSION, false, true);
}

bool Setup::isConsentDue() { return user().getOnOff(ONOFF_ID::IS_ACTIVE_AGREEMENT); }

void Setup::_showAgreementPopup()
{
    isConsentWaiting = isPreviewing();
    if (isConsentWaiting) return;
    openTemplate("UI/AgreementPopupPrefab", {.closed = {this, [this] { _completeCloseAgreementPopup(); }}});
}

void Setup::_completeCloseAgreementPopup() { areStartUpPopupsDue = true; }

// Somebody new climbs through the tutorial first.
void Setup::frame()
{
    if (!areStartUpPopupsDue && !isConsentWaiting) return;
    if (!isLobbyInFront() || isPreviewing() || hub().SelectMode == MODE_ID::TUTORIAL) return;
    if (isConsentWaiting) return _showAgreementPopup();
    areStartUpPopupsDue = false;
    showStartUpPopups();
}
