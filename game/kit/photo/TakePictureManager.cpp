/*
 * Plays the photographer's act as one timed routine: up, flash with shutter sound and clip, down,
 * gone. initTakePicture picks the figure and side and places him out of sight before takeShot
 * starts, since the routine reads his position.
 */
#include "game/kit/photo/TakePictureManager.h"

#include "engine/clip_player.h"
#include "engine/layout.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/visuals/sounds.h"

namespace {
constexpr float hiddenY = -500, riseSeconds = 0.18f, shotSeconds = 0.5f;
// Indexed by PHOTOGRAPHER_ID, so the order must match: EPISODE_ISLAND is 1 and gives
// "ui_share_photographer_island".
constexpr const char* looks[] = {"",       "_island",    "_dragontower", "_dancingking", "_zombiecity",
                                 "_fight", "_ghosthouse"};
}

void TakePictureManager::initTakePicture(PHOTOGRAPHER_ID photographerID, Callback<> completeTakePicture,
                                         bool isLeft)
{
    const std::string clip = std::string("ui_share_photographer") + looks[static_cast<int>(photographerID)];
    const float side = isLeft ? -1 : 1;
    photographer = Layout(*this).edge({0, -1}, "bottom").sprite(clip, {side * 170, hiddenY}).object();
    photographer->scale = {side * 2, 2}; // figures face left
    run(&TakePictureManager::takeShot, clip, std::move(completeTakePicture));
}

Routine TakePictureManager::takeShot(std::string clip, Callback<> completeTakePicture)
{
    const float x = photographer->position.x;
    world().tweens().move(*photographer, {x, 0}, riseSeconds);
    co_await seconds(riseSeconds);

    Object& flash = Layout(*this).plate(rgb(0xffffff), {}, {3000, 3000}).object();
    flash.alpha = 0.8f;
    world().tweens().fade(flash, 0, shotSeconds);
    playSound("sound_shutter");
    photographer->add<ClipPlayer>().play(clip);
    co_await seconds(shotSeconds);

    world().tweens().move(*photographer, {x, hiddenY}, riseSeconds);
    // Answered as he starts to sink, 0.68 s after the start; the object lasts another 0.5 s,
    // longer than the 0.18 s he needs to leave.
    completeTakePicture.answer();
    co_await seconds(shotSeconds);
    object().destroy();
}
