#pragma once
#include "engine/image.h"
#include "game/kit/Popup.h"

// Shows the picture of a record. Only its two buttons close it.
class SharePopupManager : public RunPopup
{
public:
    void initSharePopup(Image texture, Callback<> showResult);
    void onShareButton();
    void onClose();
    void onSelectClose() override {}

private:
    void _runNewRecordAnimation();
    Routine closeWhenRead();

    Image _texture;
    Callback<> _showResult;
    Ref<Object> shareNewRecord;
};
