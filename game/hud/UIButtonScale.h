#pragma once
#include "engine/object.h"

#include <string>
#include <string_view>

// The look of one of the run's two buttons under the mouse, a finger or a key: it grows a little and shows
// its pressed picture. Once the climber falls it no longer reacts to a press.
class UIButtonScale : public Component
{
public:
    void created() override;
    void shown() override;
    void hidden() override;

    void setPictures(std::string_view plain, std::string_view whenPressed);
    void OnHover(bool isOver);
    void OnPress(bool isPressed);
    void OnSelect(bool isSelected); // only a game controller would select it
    void OnPCPress();               // a key; from then on every press lets go by itself after a moment

private:
    void showPressed(bool isPressed); // by its animator, while that is on
    void tweenTo(Vec2 scale);
    void OnClosePress();

    std::string picture, pressedPicture;
    bool isPcTouch = false;
};
