#pragma once
#include "game/kit/Popup.h"

class Button;
class Layout;
class TextField;

namespace comic_coupon {

// Advertises the game's comic book, and takes the code that is printed in it for an emoticon.
class ComicBookPopupManager : public Popup
{
public:
    void initComicBookPopup();

private:
    void codeChanged();
    void onSelectResultButton();

    Ref<TextField> field;
    Ref<Button> resultButton;
    bool _isOpenKeyboard = false;
};

// The emoticons that the codes bring.
class ImoticonGuide : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
