/*
 * Turns calls from the game into events made of a name and text parameters, and hands them to a
 * replaceable client. The typed methods choose the names and turn enum values, counts and flags
 * into text; they all end in send, which drops the event unless analytics are active and a client
 * is set. The client set at the start appends lines to a log file. Apart from the conversion
 * events, which are remembered in the profile, nothing here holds back repeats, so callers decide
 * how often an event goes out.
 */
#include "game/platform/AnalyticsEventManager.h"

#include "game/core/GameData.h"
#include "game/core/enum_names.h"
#include "game/core/records/characters.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

#include <fstream>

ENUM_NAMES(ANALYTICS_EVENT_TOUCH_ID)
ENUM_NAMES(ANALYTICS_EVENT_SCORE_DUZAZIDE_ID)
ENUM_NAMES(ANALYTICS_BUY_TYPE)
ENUM_NAMES(ANALYTICS_EVENT_PROMOTION_ID)
ENUM_NAMES(ANALYTICS_COLLECTION_TYPE)
ENUM_NAMES(ANALYTICS_TUTORIAL_FIRST_TYPE)
ENUM_NAMES(ANALYTICS_ADVENTURE_TYPE)
ENUM_NAMES(ANALYTICS_CONVERSION_EVENT_TOUCH_ID)
ENUM_NAMES(REWARDED_VIDEO_STATE)
ENUM_NAMES(REWARDED_VIDEO_TYPE)
ENUM_NAMES(VIRTUAL_CURRENCY_NAME)
ENUM_NAMES(VIRTUAL_CURRENCY_MENU)
ENUM_NAMES(VIRTUAL_CURRENCY_PLACEMENT)
ENUM_NAMES(VIRTUAL_CURRENCY_SOURCE)

namespace {
using Parameters = std::vector<std::pair<std::string, std::string>>;

// The client in use until another is assigned. It reads the setting and opens the file anew for
// each event, so the file is closed again between two events.
void writeDown(const AnalyticsEvent& event)
{
    const std::string file = setting("analytics_log");
    if (file.empty()) return;
    std::string line = event.name;
    for (const auto& [name, value] : event.parameters) line += ' ' + name + '=' + value;
    std::ranges::replace(line, '\n', ' '); // each event is one line, whatever it holds
    // The line break is added after the replacement, or it would become a space as well. Appending
    // keeps the events of earlier runs.
    std::ofstream(file, std::ios::app) << line << '\n';
}

// A worn part is named by its kind and its own name, without anything between them.
std::string _getCustomName(CUSTOM_ID customID, int customValue)
{
    // The argument is there only for its type: it picks the enum in which the bare number is
    // looked up, since the same customValue means a different part in each kind.
    const auto part = [&]<class Id>(Id) { return std::string(enumName(static_cast<Id>(customValue))); };
    // At most one of the tests below holds, so the dragon hair becomes "hairdragon".
    std::string name(enumName(customID));
    if (customID == CUSTOM_ID::hair) name += part(CUSTOM_HAIR_ID{});
    if (customID == CUSTOM_ID::face) name += part(CUSTOM_FACE_ID{});
    if (customID == CUSTOM_ID::top) name += part(CUSTOM_TOP_ID{});
    if (customID == CUSTOM_ID::pants) name += part(CUSTOM_PANTS_ID{});
    if (customID == CUSTOM_ID::shoes) name += part(CUSTOM_SHOES_ID{});
    return name;
}

// Shared by the play and complete events, so that the two can be matched by the same value.
std::string adventureName(adventure::ADVENTURE_TYPE adventureID, adventure::ADVENTURE_DIFFICULT difficultID)
{
    return std::string(enumName(adventureID)) + '_' + std::string(enumName(difficultID));
}

// Earning and spending share this shape and differ only in the event's name. The amount is written
// as it comes, without a sign being added for spending.
Parameters currencyParameters(VIRTUAL_CURRENCY_NAME name, VIRTUAL_CURRENCY_MENU menu,
                              VIRTUAL_CURRENCY_PLACEMENT placement, VIRTUAL_CURRENCY_SOURCE source, int value)
{
    return {{"virtual_currency_name", std::string(enumName(name))},
            {"menu", std::string(enumName(menu))},
            {"placement", std::string(enumName(placement))},
            {"source", std::string(enumName(source))},
            {"value", std::to_string(value)}};
}
}

// The manager is built on the first call and lives until the program ends; callers must not delete
// it.
AnalyticsEventManager* AnalyticsEventManager::getInstance()
{
    static AnalyticsEventManager manager;
    return &manager;
}

AnalyticsEventManager::AnalyticsEventManager() : client(writeDown) {}

void AnalyticsEventManager::send(AnalyticsEvent event) const
{
    // Calling an empty std::function would throw, hence the second test. An event that fails
    // either test is lost, not kept for later.
    if (hub().isActiveFirebaseAnalytics && client) client(event);
}

void AnalyticsEventManager::_sendFirebaseAnalyticsEvent(std::string_view name, std::string_view parameter,
                                                        std::string_view value)
{
    // The views are copied into strings here, so callers may pass temporaries, as the overload for
    // numbers does.
    send({std::string(name), {{std::string(parameter), std::string(value)}}});
}

void AnalyticsEventManager::_sendFirebaseAnalyticsEvent(std::string_view name, std::string_view parameter,
                                                        int value)
{
    _sendFirebaseAnalyticsEvent(name, parameter, std::to_string(value));
}

// Sends a bare name and keeps no record of it; the rule of sending once lives in
// sendConversionEvent.
void AnalyticsEventManager::_sendFirebaseConversionEvent(std::string_view eventName)
{
    send({std::string(eventName), {}});
}

void AnalyticsEventManager::sendTouch(ANALYTICS_EVENT_TOUCH_ID touchID)
{
    // The touched place is the parameter's name and 1 its value, so a touch on home is logged as
    // "touch home=1".
    _sendFirebaseAnalyticsEvent("touch", enumName(touchID), 1);
}

void AnalyticsEventManager::sendScoreBest(ANALYTICS_EVENT_SCORE_DUZAZIDE_ID eventDataID)
{
    // A number outside the enum has an empty name and is reported as 0. score_300 has the number 3
    // and is sent as 300.
    const bool isKnown = !enumName(eventDataID).empty();
    _sendFirebaseAnalyticsEvent("score", "duzazide", isKnown ? number(eventDataID) * 100 : 0);
}

void AnalyticsEventManager::sendEpisodeAchievement(EPISODE_ID episodeID,
                                                   ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID achievementDataID)
{
    // The same test as for the score, but with steps of 5: an achievement with the number 4 is
    // sent as 20.
    const bool isKnown = !enumName(achievementDataID).empty();
    _sendFirebaseAnalyticsEvent("episode", enumName(episodeID), isKnown ? number(achievementDataID) * 5 : 0);
}

// --- Purchases with the game's own money

void AnalyticsEventManager::sendBuyCharacter(CHAR_ID charID)
{
    // Characters and their skins are reported by the name in their aniName, not by the enum's, so
    // changing it in the game data changes what is reported.
    _sendFirebaseAnalyticsEvent("buy", "character", hub().CharacterPath.at(charID).aniName.name);
}

void AnalyticsEventManager::sendBuyCharacterSkin(CHAR_ID charID, int skinIndex)
{
    const auto& skins = hub().CharacterPath.at(charID).skinList;
    // An index outside the list sends nothing, and the cast below never meets a negative number.
    if (skinIndex < 0 || skinIndex >= std::ssize(skins)) return;
    _sendFirebaseAnalyticsEvent("buy", "character_skin",
                                skins[static_cast<std::size_t>(skinIndex)].aniName.name);
}

void AnalyticsEventManager::sendBuyPet(PET_ID petID)
{
    _sendFirebaseAnalyticsEvent("buy", "pet", enumName(petID));
}

void AnalyticsEventManager::sendBuySpecialCustom(CUSTOM_ID customID, int customValue)
{
    _sendFirebaseAnalyticsEvent("buy", "custom_special", _getCustomName(customID, customValue));
}

void AnalyticsEventManager::sendBuyRizudoSkin(RIZUDO_ID rizudoID)
{
    _sendFirebaseAnalyticsEvent("buy", "rizudo_skin", enumName(rizudoID));
}

void AnalyticsEventManager::sendBuyButtonSkin(BUTTON_SKIN_ID buttonSkinID)
{
    _sendFirebaseAnalyticsEvent("buy", "button_skin", enumName(buttonSkinID));
}

void AnalyticsEventManager::sendBuyCustom(bool isTicket)
{
    // Tells what was paid with, not which part was bought.
    _sendFirebaseAnalyticsEvent("buy", "custom", isTicket ? "ticket" : "gem");
}

void AnalyticsEventManager::sendBuyCount(ANALYTICS_BUY_TYPE buyType)
{
    // Separate from the "buy" events: the kind is the parameter's name and the value is 1 each
    // time, so the values add up to a count per kind.
    _sendFirebaseAnalyticsEvent("buy_count", enumName(buyType), 1);
}

// --- Adverts and promotions

void AnalyticsEventManager::sendInterstitial() { _sendFirebaseConversionEvent("show_interstitial"); }

void AnalyticsEventManager::sendVideo(VIDEO_TYPE videoDataID)
{
    _sendFirebaseAnalyticsEvent("ad", "video", enumName(videoDataID));
}

void AnalyticsEventManager::sendRewardedVideoData(REWARDED_VIDEO_STATE rewardedVideoState,
                                                  REWARDED_VIDEO_TYPE rewardedVideoType)
{
    // The state is the event's own name here, so a completed revive video is logged as
    // "rewarded_completed placement=revive".
    _sendFirebaseAnalyticsEvent(enumName(rewardedVideoState), "placement", enumName(rewardedVideoType));
}

void AnalyticsEventManager::sendPromotionBanner(ANALYTICS_EVENT_PROMOTION_ID promotionID)
{
    _sendFirebaseAnalyticsEvent("promotion", "house", enumName(promotionID));
}

// --- What the player has and does

void AnalyticsEventManager::sendCollection(ANALYTICS_COLLECTION_TYPE collectionType, int count)
{
    _sendFirebaseAnalyticsEvent("collection", enumName(collectionType), count);
}

void AnalyticsEventManager::sendTutorial(ANALYTICS_TUTORIAL_FIRST_TYPE tutorialFirstType)
{
    _sendFirebaseAnalyticsEvent("tutorial", "tutorial_first", enumName(tutorialFirstType));
}

void AnalyticsEventManager::sendCustomTotal(int total)
{
    _sendFirebaseAnalyticsEvent("custom", "total", total);
}

// Doesn't test whether this is the first play; the caller has to know. It doesn't send total_play
// either, so a first play that should count in both needs both calls.
void AnalyticsEventManager::sendPveTeamFirstPlay()
{
    _sendFirebaseAnalyticsEvent("pve_team_mode", "play", "first_play");
}

void AnalyticsEventManager::sendPveTeamPlay()
{
    _sendFirebaseAnalyticsEvent("pve_team_mode", "play", "total_play");
}

void AnalyticsEventManager::sendPveTeamLevelUp(int level)
{
    _sendFirebaseAnalyticsEvent("pve_team_mode", "level", level);
}

void AnalyticsEventManager::sendPveTeamSkillUp(int skillTier)
{
    _sendFirebaseAnalyticsEvent("pve_team_mode", "skill_level", skillTier);
}

void AnalyticsEventManager::sendPveTeamRewardCount(int rewardCount)
{
    _sendFirebaseAnalyticsEvent("pve_team_mode", "reward_count", rewardCount);
}

// Works like its team fight counterpart: the caller tells the first play from the others.
void AnalyticsEventManager::sendMatchCardFirstPlay()
{
    _sendFirebaseAnalyticsEvent("match_card", "play", "first_play");
}

void AnalyticsEventManager::sendMatchCardTotalPlay()
{
    _sendFirebaseAnalyticsEvent("match_card", "play", "total_play");
}

void AnalyticsEventManager::sendMatchCardRewardCount(int rewardCount)
{
    _sendFirebaseAnalyticsEvent("match_card", "reward_count", rewardCount);
}

void AnalyticsEventManager::sendAdventureTouch(ANALYTICS_ADVENTURE_TYPE touchID)
{
    _sendFirebaseAnalyticsEvent("adventure", "into", enumName(touchID));
}

void AnalyticsEventManager::sendAdventurePlay(adventure::ADVENTURE_TYPE adventureID,
                                              adventure::ADVENTURE_DIFFICULT difficultID)
{
    _sendFirebaseAnalyticsEvent("adventure", "play", adventureName(adventureID, difficultID));
}

void AnalyticsEventManager::sendAdventureComplete(adventure::ADVENTURE_TYPE adventureID,
                                                  adventure::ADVENTURE_DIFFICULT difficultID)
{
    _sendFirebaseAnalyticsEvent("adventure", "complete", adventureName(adventureID, difficultID));
}

void AnalyticsEventManager::earnVirtualCurrencyData(VIRTUAL_CURRENCY_NAME name, VIRTUAL_CURRENCY_MENU menu,
                                                    VIRTUAL_CURRENCY_PLACEMENT placement,
                                                    VIRTUAL_CURRENCY_SOURCE source, int value)
{
    // Goes straight to send, as the helpers above carry one parameter at most.
    send({"earn_virtual_currency", currencyParameters(name, menu, placement, source, value)});
}

void AnalyticsEventManager::spendVirtualCurrencyData(VIRTUAL_CURRENCY_NAME name, VIRTUAL_CURRENCY_MENU menu,
                                                     VIRTUAL_CURRENCY_PLACEMENT placement,
                                                     VIRTUAL_CURRENCY_SOURCE source, int value)
{
    send({"spend_virtual_currency", currencyParameters(name, menu, placement, source, value)});
}

void AnalyticsEventManager::sendConversionEvent(ANALYTICS_CONVERSION_EVENT_ID conversionEventID,
                                                bool isUpdateSaveData)
{
    UserData& user = *UserData::Instance();
    // Asked before anything is sent, so a second call neither sends nor writes.
    if (user.getConversionEventData(conversionEventID)) return;
    _sendFirebaseConversionEvent(enumName(conversionEventID));
    // Set even if send dropped the event, so one that happens while analytics are off is not made
    // up for later.
    user.setConversionEventData(conversionEventID, isUpdateSaveData);
}
