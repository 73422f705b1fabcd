#pragma once
#include "engine/image.h"
#include "game/kit/Popup.h"
#include "game/kit/photo/TakePictureManager.h"

enum class SHARE_TYPE { HOME, STATUS, TOTAL, BEST, EPISODE };

// Shows a picture of a screen and offers to share it.
class StatusHomeSharePopupManager : public Popup
{
public:
    void initSharePopup(SHARE_TYPE shareType, Image texture, Callback<> showResult);

private:
    void _runMyRoomAnimation(SHARE_TYPE shareType);

    Ref<Object> shareMyRoom;
    Image _texture;
};

struct Photograph
{
    SHARE_TYPE type{};
    PHOTOGRAPHER_ID photographer = PHOTOGRAPHER_ID::NORMAL;
    Callback<> taken;  // the picture is taken; the popup is about to open
    Callback<> closed; // of the popup
};

// All that a share button does once its screen has hidden its controls: the photographer comes, the picture
// is taken, and the share popup opens. The screen is busy until then.
void photograph(Popup& screen, Photograph wish);

// The part of a screen of this size that is in the picture: its lower edge, from the middle, and its height.
struct PhotoBand
{
    float bottom = 0, height = 0;
};
PhotoBand photoBand(SHARE_TYPE type, Vec2 screen);
Image photoOfScreen(SHARE_TYPE type); // as it stands now
