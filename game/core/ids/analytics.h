/*
 * Lists the words of analytics events as enumerations, so that code picks a member and not a loose
 * string. Through the tables of enum_names.h a member's name in code is also its text unless it is
 * listed as renamed, so its spelling and capitals are data. The members are scoped by their type,
 * which lets words such as pet and coin appear in several lists.
 */
#pragma once
#include "game/core/named_enum.h"

// Words that analytics events are made of.

NAMED_ENUM(ANALYTICS_SHOP_OPEN, main, character, pet, map, mode, gacha, pvp, play);

NAMED_ENUM(ANALYTICS_REVIEW, first_best, second_best, mysterybox_daily);

// Written in capitals, unlike most lists here, and the text keeps them.
NAMED_ENUM(ANALYTICS_REVIVE_SECTION, HIGH, MIDDLE, LOW, REVIVE);

// One flat list for several kinds of purchase, told apart by the prefix. The six map_ words are
// the first six maps of firstMaps(), in the same order.
NAMED_ENUM(ANALYTICS_USE_COIN, char_plumber, char_rapper, char_saleswoman, char_nutcracker, char_delivery,
           char_elf, char_zeus, char_bear, char_runner, char_space, char_skeleton, char_explorer,
           char_ballerina, char_kungfu, char_special, char_magician, char_princess, char_hunter, char_cyborg,
           char_witch, char_wolfgirl, char_football, char_muaythai, char_rhythmic, char_knight, char_alien,
           char_troubado, char_tomboy, char_cupid, char_sorcerer, char_spacecop, char_wizard, char_swordman,
           char_santa, char_surfer, char_volleyball, char_secretagent, char_frankenstein, char_mummy,
           char_zombie, char_billionaire, char_bgirl, char_gladiator, char_madscientist, char_hula,
           char_pizza, char_firefighter, char_capoeira, char_chef, char_painter, char_rocker, char_nurse,
           char_bodybuilder, char_yoga, char_racingdriver, char_mountaineer, char_lumberjack, char_wrestlers,
           char_animal, char_conducting, char_snowman, char_miner, char_eskimo, char_kendo, pet_dog, pet_cat,
           pet_pig, pet_penguin, pet_flower, pet_gorilla, pet_snail, pet_parrot, pet_tuna, pet_rabbit,
           pet_dinosaur, pet_robot, pet_chameleon, pet_tree, pet_kangaroo, pet_scarecrow, pet_frog, pet_mole,
           pet_seal, pet_crocodile, pet_flyingsquirrel, pet_blowfish, pet_genie, pet_fox, pet_rudolph,
           pet_wolf, pet_donkey, pet_polarbear, map_jungle, map_spacecity, map_tower, map_tree, map_candy,
           map_cemetery, elevator_400f, elevator_500f);

// The same four rewards that isAllSoldOutVacationEvent checks.
NAMED_ENUM(ANALYTICS_VACATION_EVENT, coin, gem, pet, character);

NAMED_ENUM(ANALYTICS_SALE, specialbox);

NAMED_ENUM(ANALYTICS_ERROR, file_open, save_error, load_error);

NAMED_ENUM(ANALYTICS_SHARE, share_status_title, share_status_total, share_status_best, share_bestscore,
           share_status_home);

NAMED_ENUM(ANALYTICS_PROMOTION, main_open, main_download, exit_download);

NAMED_ENUM(ANALYTICS_FIRST_BUY, character, pet, skin, elevator, map, coin, animal, goldpig, gacha_character,
           gacha_item, hardmode_upgrade, dragon, furniture);

NAMED_ENUM(ANALYTICS_TOUCH_TYPE, gacha);

// Gives the kind of purchase, where ANALYTICS_USE_COIN names the single thing bought.
NAMED_ENUM(ANALYTICS_USE_COIN_TYPE, coin_character, coin_pet, coin_map, coin_elevator, coin_hardmode,
           coin_gacha, coin_character_gacha, coin_dragon_mode);

NAMED_ENUM(ANALYTICS_REVIVE_TYPE, OPEN_POPUP, USE_GEM, WATCH_VIDEO, USE_COIN);

NAMED_ENUM(ANALYTICS_OPEN_POPUP, COIN_SHOP, GEM_SHOP);

// Skins carry their number at the end, as in skin_knight2 and skin_knight3. The words don't follow
// ANALYTICS_USE_COIN letter by letter: char_swordman and char_frankenstein there are
// skin_swordsmen2 and skin_franken2 here, so a name can't be made by swapping the prefix.
NAMED_ENUM(ANALYTICS_USE_GEM, coin_1500, coin_3700, coin_9900, skin_business2, skin_business3, skin_boxer2,
           skin_boxer3, skin_suffer2, skin_secret2, skin_franken2, skin_pizza2, skin_rapper2, skin_zeus2,
           skin_bear2, skin_ballerina2, skin_special2, skin_alien2, skin_knight2, skin_knight3, shop_animal,
           feature_animal, shop_goldpig, feature_goldpig, skin_wolfgirl2, skin_swordsmen2, skin_rapper3);

// Starts at 1 so that a member's number times five is its percentage: 13 is achievement_65 and 20
// is achievement_100. The episode methods of GameData cast plain numbers from 1 to 20 to this
// type, so neither the order nor the start may change, and no step may be left out.
NAMED_ENUM(ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID, achievement_5 = 1, achievement_10, achievement_15,
           achievement_20, achievement_25, achievement_30, achievement_35, achievement_40, achievement_45,
           achievement_50, achievement_55, achievement_60, achievement_65, achievement_70, achievement_75,
           achievement_80, achievement_85, achievement_90, achievement_95, achievement_100);

// The number at the end of a name is the mark that was reached. The custom_total_ members go up by
// tens without a gap from number 24, so custom_total_N is 23 + N / 10: 120 gives 35 and 300 gives
// 53. A member added before them would shift that, and so would a missing ten. The marks of the
// other groups are uneven, such as 10, 50 and 100 for play_infinitemode_, and can't be worked out
// this way.
NAMED_ENUM(ANALYTICS_CONVERSION_EVENT_ID, best_infinitemode_100, best_infinitemode_200, best_infinitemode_300,
           best_infinitemode_400, best_infinitemode_500, total_10000, total_50000, total_100000, buy_pet,
           buy_character, buy_map, buy_specialbox, play_infinitemode_10, play_infinitemode_50,
           play_infinitemode_100, play_pvp, play_pvp_10, play_pvp_100, play_episode, play_episode_10,
           play_episode_100, play_mode, play_mode_10, play_mode_100, custom_total_10, custom_total_20,
           custom_total_30, custom_total_40, custom_total_50, custom_total_60, custom_total_70,
           custom_total_80, custom_total_90, custom_total_100, custom_total_110, custom_total_120,
           custom_total_130, custom_total_140, custom_total_150, custom_total_160, custom_total_170,
           custom_total_180, custom_total_190, custom_total_200, custom_total_210, custom_total_220,
           custom_total_230, custom_total_240, custom_total_250, custom_total_260, custom_total_270,
           custom_total_280, custom_total_290, custom_total_300);
