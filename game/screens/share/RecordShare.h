#pragma once
#include "engine/image.h"
#include "engine/object.h"

// The card that lies over a fall while it is photographed: the stairs climbed and the game's title.
class ShareUIManager : public Component
{
public:
    void updateShareUI();
};

// A notable record is photographed at its fall, and the picture is offered for sharing before the result.
class RecordShare : public Component
{
public:
    static RecordShare& ofRun();

    void _checkShareImage(); // the climber has just seen what is coming
    void openSharePopup();   // its close leads to the result

    void showCard();
    void showPhotographer(); // the fall goes on after his shot

private:
    Routine _sharePicture();
    Routine ShareScreenshot();
    void _completeTakePictureAction();

    Ref<Object> sharePanel;
    Image _screenShot;
    bool isProcessing = false;
};

// The square in the middle of the screen, as wide as that, in the window's own pixels.
Image captureSquare();
