/*
 * Declares the words the analytics events are made of and the manager that sends them. Callers
 * pass enum values, which end up as event names, parameter names or parameter values, so renaming
 * one breaks the link with what was logged before. The typed methods of the shared manager build
 * an AnalyticsEvent, and send gives it to client. The ids of episodes, characters, pets and parts
 * come from the included headers.
 */
#pragma once
#include "game/core/ids/adventure.h"
#include "game/core/ids/analytics.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/custom_parts.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/rewards.h"
#include "game/core/named_enum.h"

#include <functional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

// The names of these are what is sent.
NAMED_ENUM(ANALYTICS_EVENT_TOUCH_ID, episode, status, submenu, mission, mode, pvp, coin_shop, cash_shop,
           characters_shop, pet_shop, map_shop, setting, weekly_dungeon, home, rizudo_shop, button_shop,
           random_mission, item_gacha, episode_island, episode_dragontower, episode_dancingking,
           episode_zombie, episode_fight, pvp_emoticon, pvp_match, pvp_match_friend);
// Starts at 1 because the number times 100 is sent, and the name only shows that the value is
// known. A step added in the middle would change what the later ones report.
NAMED_ENUM(ANALYTICS_EVENT_SCORE_DUZAZIDE_ID, score_100 = 1, score_200, score_300, score_400, score_500,
           score_600, score_700, score_800);
// These are parameter names of "buy_count"; the "buy" events use words written out in their own
// methods.
NAMED_ENUM(ANALYTICS_BUY_TYPE, character, pet, map, character_skin, rizudo_skin, button_skin, emoticon,
           furniture);
NAMED_ENUM(ANALYTICS_EVENT_PROMOTION_ID, varuzevurered, marrowfield);
NAMED_ENUM(ANALYTICS_COLLECTION_TYPE, character, pet, skin, charactertitle, rizudo, button, background,
           emoticon, furniture);
NAMED_ENUM(ANALYTICS_TUTORIAL_FIRST_TYPE, firstrun, playcount, failed, complete);
NAMED_ENUM(ANALYTICS_ADVENTURE_TYPE, update_popup, main_menu);
NAMED_ENUM(ANALYTICS_CONVERSION_EVENT_TOUCH_ID, event_comicbook, event_shinbi_toy, event_shinbi_ghosthunter,
           event_googleplay_games);
// These become the event's name, while the types below are sent as its placement.
NAMED_ENUM(REWARDED_VIDEO_STATE, rewarded_available, rewarded_opt_in, rewarded_completed, rewarded_failed);
NAMED_ENUM(REWARDED_VIDEO_TYPE, revive, rechallenge, bonus_double, dungeon_charge_life, random_reward_slot,
           attendance_double, random_mission_double, elevator, dragon_egg_double, episode_island_charge,
           episode_island_item_double, episode_dragontower_charge, episode_dancingking_charge,
           episode_dancingking_item_double, episode_zombie_charge, episode_zombie_item_double,
           episode_fight_charge, episode_fight_item_double, episode_ghost_charge, episode_ghost_item_double,
           custom_box, custom_point_double, petcustom_box, timeattack_revive, wave_revive, battle_revive,
           hard_revive, night_revive, team_revive, glass_revive, dribble_revive, darkforest_revive,
           magic_revive, episode_starwar_charge, episode_starwar_item_double,
           episode_starwar_upgrade_item_double);
// The currency events send a name, menu, placement and source side by side. Nothing checks that
// they fit together, so the caller has to pass a menu and a placement that match.
NAMED_ENUM(VIRTUAL_CURRENCY_NAME, coin, gem, crystal, custompoint);
NAMED_ENUM(VIRTUAL_CURRENCY_MENU, attendance_reward, attendance_reward_double, dungeon_reward_box,
           character_title_popup, coin_shop_button, episode_dancingking_reward);
NAMED_ENUM(VIRTUAL_CURRENCY_PLACEMENT, attendance, dungeon, character_title, coin_shop, episode_dancingking);
NAMED_ENUM(VIRTUAL_CURRENCY_SOURCE, iap, ad, free, gem);

// The parameters keep the order in which they were added, which is also their order in the log,
// and nothing stops a name from occurring twice.
struct AnalyticsEvent
{
    std::string name;
    std::vector<std::pair<std::string, std::string>> parameters;
};

// Turns what happens in the game into named events. They never leave this machine: with the setting
// "analytics_log" they are written to the file of that name, otherwise they are dropped.
class AnalyticsEventManager
{
public:
    // Never null. The manager stays the owner of itself.
    static AnalyticsEventManager* getInstance();

    void sendTouch(ANALYTICS_EVENT_TOUCH_ID touchID);
    void sendScoreBest(ANALYTICS_EVENT_SCORE_DUZAZIDE_ID eventDataID);
    void sendBuyCharacter(CHAR_ID charID);
    // Silent when the character has no skin with that index.
    void sendBuyCharacterSkin(CHAR_ID charID, int skinIndex);
    void sendBuyPet(PET_ID petID);
    // customValue is read as a value of the enum that belongs to customID, so the two have to
    // match.
    void sendBuySpecialCustom(CUSTOM_ID customID, int customValue);
    void sendBuyRizudoSkin(RIZUDO_ID rizudoID);
    void sendBuyButtonSkin(BUTTON_SKIN_ID buttonSkinID);
    void sendBuyCustom(bool isTicket);
    void sendBuyCount(ANALYTICS_BUY_TYPE buyType);
    void sendEpisodeAchievement(EPISODE_ID episodeID,
                                ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID achievementDataID);
    // Can be sent any number of times, since it goes past the record that sendConversionEvent
    // keeps.
    void sendInterstitial();
    void sendVideo(VIDEO_TYPE videoDataID);
    void sendPromotionBanner(ANALYTICS_EVENT_PROMOTION_ID promotionID);
    void sendCollection(ANALYTICS_COLLECTION_TYPE collectionType, int count);
    void sendTutorial(ANALYTICS_TUTORIAL_FIRST_TYPE tutorialFirstType);
    void sendCustomTotal(int total);
    void sendPveTeamFirstPlay();
    void sendPveTeamPlay();
    void sendPveTeamLevelUp(int level);
    void sendPveTeamSkillUp(int skillTier);
    void sendPveTeamRewardCount(int rewardCount);
    void sendMatchCardFirstPlay();
    void sendMatchCardTotalPlay();
    void sendMatchCardRewardCount(int rewardCount);
    void sendAdventureTouch(ANALYTICS_ADVENTURE_TYPE touchID);
    void sendAdventurePlay(adventure::ADVENTURE_TYPE adventureID, adventure::ADVENTURE_DIFFICULT difficultID);
    void sendAdventureComplete(adventure::ADVENTURE_TYPE adventureID,
                               adventure::ADVENTURE_DIFFICULT difficultID);
    // Once in a player's life, whether anybody listens or not.
    void sendConversionEvent(ANALYTICS_CONVERSION_EVENT_ID conversionEventID, bool isUpdateSaveData);
    // Leaves no mark in the profile, so an event that may count only once has to go through
    // sendConversionEvent instead.
    void _sendFirebaseConversionEvent(std::string_view eventName);
    void sendRewardedVideoData(REWARDED_VIDEO_STATE rewardedVideoState,
                               REWARDED_VIDEO_TYPE rewardedVideoType);
    // The direction lies in the event's name and not in the sign of value.
    void earnVirtualCurrencyData(VIRTUAL_CURRENCY_NAME name, VIRTUAL_CURRENCY_MENU menu,
                                 VIRTUAL_CURRENCY_PLACEMENT placement, VIRTUAL_CURRENCY_SOURCE source,
                                 int value);
    void spendVirtualCurrencyData(VIRTUAL_CURRENCY_NAME name, VIRTUAL_CURRENCY_MENU menu,
                                  VIRTUAL_CURRENCY_PLACEMENT placement, VIRTUAL_CURRENCY_SOURCE source,
                                  int value);

    // Open to callers for events whose shape no typed method offers. It takes the event by value,
    // so a caller can move its strings in.
    void send(AnalyticsEvent event) const;
    // Assigning another replaces the log, and an empty one makes send drop everything. It runs
    // inside send, so a slow client holds up the game code that reported the event.
    std::function<void(const AnalyticsEvent&)> client; // gets every event that is sent

private:
    // Private, so that callers go through getInstance and share one client.
    AnalyticsEventManager();
    // Nothing is sent before the client was found fit at the start.
    void _sendFirebaseAnalyticsEvent(std::string_view name, std::string_view parameter,
                                     std::string_view value);
    // Turns the number into text for the overload above. A string literal picks that one, a count
    // picks this one.
    void _sendFirebaseAnalyticsEvent(std::string_view name, std::string_view parameter, int value);
};
