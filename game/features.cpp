/*
 * Gathers the records of the listed features into one array. FEATURES applies whatever macro it is
 * given to each namespace name: DECLARE announces that namespace's `record`, and LIST takes its
 * address for the array that features() returns. A new feature needs its line in FEATURES and a
 * `record` with external linkage in its namespace; without the definition the program doesn't
 * link.
 */
#include "game/kit/feature.h"

// One line for each folder that has a `record`, by its namespace.
// clang-format off
#define FEATURES(each) \
    each(time_attack) \
    each(time_second) \
    each(spurt) \
    each(world) \
    each(battle) \
    each(relay_mode) \
    each(stage_mode) \
    each(dragon) \
    each(dribble) \
    each(mode_list) \
    each(wave) \
    each(megavolt) \
    each(thief) \
    each(torch) \
    each(glass) \
    each(hard) \
    each(team_mode) \
    each(sets) \
    each(dungeons) \
    each(drafts) \
    each(adventure) \
    each(tales) \
    each(pets) \
    each(arena) \
    each(episodes) \
    each(episode_list) \
    each(dancing_king) \
    each(fight) \
    each(zombie_city) \
    each(star_war) \
    each(ghost_house) \
    each(early_limited) \
    each(island) \
    each(dragon_tower) \
    each(halloween2023) \
    each(summer2020) \
    each(summer2023) \
    each(halloween2022) \
    each(chuseok2020) \
    each(chuseok2021) \
    each(chuseok2022) \
    each(vacation) \
    each(melons) \
    each(five_days) \
    each(board_game) \
    each(ghost_hunt) \
    each(store_event) \
    each(christmas2019) \
    each(christmas2020) \
    each(christmas2021) \
    each(christmas2022) \
    each(calendars) \
    each(summer2021) \
    each(spring2023) \
    each(event_menu) \
    each(newyear2020) \
    each(newyear2021) \
    each(newyear2022) \
    each(newyear2023) \
    each(resting) \
    each(event_mode) \
    each(event_items) \
    each(webtoon) \
    each(goods) \
    each(stone_age) \
    each(hidden_catch) \
    each(drawing_quiz) \
    each(comic_coupon) \
    each(link_gifts) \
    each(store_page) \
    each(school_race) \
    each(hide_and_seek) \
    each(card_matching) \
    each(red_light) \
    each(rice_cake) \
    each(lobby) \
    each(platform) \
    each(popups) \
    each(rewards) \
    each(boxes) \
    each(slot_machine) \
    each(slots) \
    each(gacha) \
    each(attendance) \
    each(star_slot) \
    each(pass) \
    each(previews) \
    each(play_screen) \
    each(notices) \
    each(overlays) \
    each(special_box) \
    each(today) \
    each(settings) \
    each(share) \
    each(promotion) \
    each(screens) \
    each(results) \
    each(cash_shop) \
    each(emoticons) \
    each(unlocks) \
    each(next_game) \
    each(random_mission) \
    each(revive) \
    each(custom) \
    each(missions) \
    each(online) \
    each(shops) \
    each(collection) \
    each(status) \
    /* the end */
// clang-format on

#define DECLARE(folder)                                                                                      \
    namespace folder {                                                                                       \
    extern const Feature record;                                                                             \
    }
// For `vacation` this gives `&vacation::record,`. The comma left after the last entry is allowed
// in an initialiser list.
#define LIST(folder) &folder::record,

// Has to come before features(), because LIST can only name records that are already declared.
FEATURES(DECLARE)

std::span<const Feature* const> features()
{
    // Only addresses are stored, so the array can be constexpr although the records are defined in
    // other files. Being static, it outlives the call, and the returned span stays valid. The
    // entries keep the order of FEATURES.
    static constexpr const Feature* all[] = {FEATURES(LIST)};
    return all;
}
