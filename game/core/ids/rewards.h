#pragma once
#include "game/core/named_enum.h"

// Currencies, rewards, products, video offers and messages.

NAMED_ENUM(MONEY_TYPE, GOLD, GEM, CRYSTAL);

NAMED_ENUM(MYSTERY_ITEM_TYPE, CHARACTER, PET, SKIN, GOLD, GEM, ITEM, MAP, HIDDEN, PET_EXP_ITEM,
           PET_EXP_HIDDEN, CRYSTAL, COIN_BUFF, PET_BUFF, SKIN_TICKET, EVENT_PIECE, RIZUDO_TICKET,
           BUTTON_TICKET, EMOTICON_TICKET, EVENT_ITEM, RIZUDO_SKIN, CUSTOM_CHARACTER, CUSTOM_TICKET,
           CUSTOM_POINT, EVENT_SET, EVENT_CHUSEOK_ITEM, EMOTICON, VIDEOPASS_TICKET, BUTTON_SKIN,
           ADVENTURE_DIAMOND, PET_CUSTOM);

NAMED_ENUM(ITEM_REWARD_TYPE, CHARACTER, MAP, SKIN);

NAMED_ENUM(NEXT_POPUP_REWARD, TIP, KIDDING, COIN, GEM, COINx2, PETx2, BONUS, ELEVATOR, WEEKLY_ITEM);

NAMED_ENUM(INAPP_ID, GEM_01, GEM_02, GEM_03, GEM_04, GEM_05, GOLDEN_PIG, ARCADE_TOWER, INIT_MISSION, GEM_DUCK,
           ADD_PET, CUSTOM_PACKAGE_ANIMAL, CUSTOM_PACKAGE_HORROR, PACKAGE_STARTER, PACKAGE_ANDROIDROBOT,
           PACKAGE_CRYSTAL, PACKAGE_CUSTOMPOINT, DUZAZIDE_PASS, PACKAGE_SPECIAL1, PACKAGE_CHILDREN_01,
           PACKAGE_CHUSEOK2023_SPECIAL, PACKAGE_CHUSEOK2023_MEDIUM, PACKAGE_CHUSEOK2023_ADVANCED);

NAMED_ENUM(PACKAGE_SHOP_ID, starter, crystal, custompoint, free, special, children, chuseok2023);

NAMED_ENUM(ADVENTURE_SHOP_TYPE, character, skin, pet, petcustom, rizudo, button, custom, emoticon,
           background);

NAMED_ENUM(SETCOLLECTION_PRODUCT_TYPE, character, skin, pet, background, button, custom, rizudo, emoticon);

NAMED_ENUM(VIDEO_TYPE, revive, rechallenge, result_popup, bonus, coin_shop, check_revive_popup,
           dungeon_charge_life, reward_slot, attendance, event_ricecake, random_reward,
           charactermission_getitem, elevator, limited_item, limited_charge, dragon_egg, island_charge,
           island_item, dragontower_charge, dancingking_item, dancingking_charge, zombie_item, zombie_charge,
           event_newyear_onemore, fight_item, fight_charge, event_children2020, custom_box, gem_shop,
           custom_point, event_chuseok2020, ghosthouse_item, ghosthouse_charge, event_christmas2020_charge,
           event_christmas2020_revive, event_newschool2021_charge, event_newschool2021_double,
           event_newschool2021_reset, event_children2021_make, petawaken_double, petawaken_charge,
           veryhigh_elevetor, event_summer2021_charge, event_summer2021_double, buff,
           event_chuseok2021_double, world_charge, event_redlight2021_charge, event_winter2021_charge,
           event_winter2021_retry, crystal_slot, event_newyear2022_retry, event_school2022_charge,
           hiddencatch_charge, hiddencatch_retry, event_children2022_charge, matchingcard_charge,
           matchingcard_charge_reward_double, pve_team_token_double, event_stoneage2022_charge,
           event_stoneage2022_double, event_chuseok2022_charge, event_chuseok2022_double,
           event_catchmind2022_charge, event_catchmind2022_hint, event_result_item_double, char_title_buff,
           setcollection_charge, setcollection_double, event_winter2022_charge, event_winter2022_retry,
           event_christmas2022_charge, event_christmas2022_multiple, event_newschool2023_charge,
           event_newschool2023_multiple, event_children2023_charge, event_children2023_multiple,
           adventure_charge, pet_custom_box, timeattack_revive, wave_revive, battle_revive, hard_revive,
           night_revive, team_revive, glass_revive, dribble_revive, darkforest_revive, magic_revive,
           event_boardgame2023_dice, event_summer2023_charge, event_summer2023_multiple,
           adventure_fairy_multiple, event_shinbi2023_retry, event_shinbi2023_multiple,
           event_shinbi2023_charge, event_google2023_charge, event_google2023_multiple,
           event_google2023_retry, event_halloween2023_charge, event_halloween2023_multiple,
           starwar_upgrade_item, starwar_item, starwar_charge);

NAMED_ENUM(OFFERWALL_TYPE, TNK, TAPJOY, VALUEPOTION);

NAMED_ENUM(PROMOTION_PROJECT_ID, tollendo, frendsshot, brasklet);

NAMED_ENUM(MESSAGE_TYPE, NETWORK_ERROR, COUPON_USED, COUPON_NOT_USE, COUPON_COMPLETE, INAPP_ERROR,
           INAPP_COMPLETE, INVITE_ERROR, INVITE_ERROR_CODE_LENGTH, INVITE_ERROR_CODE, INVITE_ERROR_MY_CODE,
           INVITE_ERROR_USE_CODE, INVITE_SUCCESS, EVENT_ITEM_EMPTY, EVENT_OUT_OF_DATE);

NAMED_ENUM(TRANSLATE_MESSAGE_TYPE, NETWORK_ERROR, EXIT_USER, DISCONNECT, INPUT_ERROR, PURCHASE_COMPLETE,
           PURCHASE_FAILED, SAVE_COMPLETE, SAVE_FAILED, EMPTY_DATA, LOAD_FAILED, RESTORE_FAILED,
           RESTORE_COMPLETE);

NAMED_ENUM(PROMOTION_PROJECT, TRAIN, TEMPLE, OTHER);

NAMED_ENUM(CASH_SHOP_TYPE, gem, package, custom, free);
