#pragma once
#include "engine/object.h"

enum class PHOTOGRAPHER_ID {
    NORMAL,
    EPISODE_ISLAND,
    EPISODE_DRAGONTOWER,
    EPISODE_DANCINGKING,
    EPISODE_ZOMBIE,
    EPISODE_FIGHT,
    EPISODE_GHOSTHOUSE,
};

// A photographer rises from below the screen, takes his shot, and goes. He only acts: the picture itself is
// `drawWorld`'s. An episode paints its own as a clip of five frames, such as "ui_share_photographer_island".
//
//     instantiate<TakePictureManager>("takePicturePrefab")
//         .initTakePicture(PHOTOGRAPHER_ID::NORMAL, {}, true);
class TakePictureManager : public Component
{
public:
    void initTakePicture(PHOTOGRAPHER_ID photographerID, Callback<> completeTakePicture, bool isLeft);

private:
    Routine takeShot(std::string clip, Callback<> completeTakePicture);
    Ref<Object> photographer;
};
