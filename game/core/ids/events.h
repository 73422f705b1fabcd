#pragma once
#include "game/core/named_enum.h"

// Identifiers of single events that the profile or a run remembers.

NAMED_ENUM(EVENT_NEWSCHOOL2021_DIALOG_ID, empty, c0, c1, c2, c3, c4, c5, c6, c7, c8, c9, c10, c11, c12, c13,
           c14, c15, c16, c17, c18, c19, c20, c21, c22, c23, c24, c25, c26, s0, s1, s2, s3, s4, s5, s6, s7,
           s8, s9, s10, s11, s12, s13, s14, s15, s16, s17, s18, s19, s20, s21, s22, s23, s24, s25, s26, s27,
           s28, s29, s30, s31, s32, s33, s34, s35, s36, s37, s38, s39, s40, b0, b1, b2, b3, b4, b5, b6, b7,
           b8, b9, b10, b11, b12, b13, b14, b15, b16, b17, b18, b19, b20, r0, r1, r2, r3, r4, r5, r6, r7, r8,
           r9, r10, r11, r12, r13, r14, r15, r16, r17, r18, r19, r20);

NAMED_ENUM(EVENT_NEWSCHOOL2021_CHARACTER_ID, science, bread, reading, cleaning);

NAMED_ENUM(EVENT_SUMMER_SHOP_REWARD_ID, custom_hair, custom_top, custom_accessory, custom_accessory2,
           custom_wing, coin, gem, crystal, custompoint, rizudo, pet, character);

NAMED_ENUM(EVENT_CHRISTMAS2020_REWARD_BOX_ID, red, blue, yellow, christmas, beach, cemetery, desert, giftbag,
           rudolph, salesman, gold);

NAMED_ENUM(EVENT_CHRISTMAS2020_REWARD_ID, hairsanta, topsanta, bottomsanta, shoessanta, effectsnow, snowglobe,
           mummy, sandman, bodyghost, santasalesman, rudolph, christmaself, coin, gem, crystal, custompoint);

NAMED_ENUM(EVENT_ZOMBIE_ROOM_ID, MAIN, LEFT, RIGHT);

NAMED_ENUM(EVENT_KAKAOWEBTOON_LEVEL_ID, best100, best200, best300);

NAMED_ENUM(EVENT_ISLAND_ITEM_ID, bluefruit, redfruit, yellowfruit, greenfruit);

NAMED_ENUM(EVENT_CHRISTMAS_ITEM_ID, bead, sock, snow, bell, star);

NAMED_ENUM(EVENT_CHUSEOK2020_PIG_REWARD_TYPE, gem, crystal, custompoint, pet, customhair, customtop,
           customshoes, customwing, customface);

NAMED_ENUM(EVENT_GHOSTHOUSE_ROOM_ITEM_ID, mirror = 1, radio, jug, teddybear, stand, shirt, ball, frame, shoes,
           book, mitt);

NAMED_ENUM(DRAGONTOWER_WEAPON_ID, KNIGHT, HEALER, THIEF, BUFF_SPIRIT);

NAMED_ENUM(DANCINGKING_BONUS_ID, d, a, n, c, e); // the letters of a bonus run
