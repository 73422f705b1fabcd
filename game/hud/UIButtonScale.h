#pragma once
#include "engine/object.h"

#include <string>
#include <string_view>

// The look of one of the run's two buttons under a finger or a key: it grows a little and shows its pressed
// picture. Once the climber falls it no longer reacts.
class UIButtonScale : public Component
{
public:
    void setPictures(std::string_view plain, std::string_view whenPressed);
    void OnPress(bool isPressed);
    void OnPCPress(); // a key, which lets go by itself after a moment
    void hidden() override;

private:
    std::string picture, pressedPicture;
    Running release;
};
