#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"

#include <string>
#include <string_view>
#include <vector>

// The frames of one of the run's two buttons, for characters that bring their own: a held button shows the
// last, and one that is let go steps back to the first.
class ButtonAnimationManager : public Component
{
public:
    enum class ButtonType { UP, TURN };
    ButtonType buttonType{}; // what it does unless the player has swapped the two

    static bool hasOwnButtons(CHAR_SPECIAL_TYPE type);

    void initButton(); // for the selected character
    void initButton(std::string_view name, CHAR_SPECIAL_TYPE type);
    void touchButtonAnimation() { _isTouchButton = true; }
    void releaseButtonAnimation() { _isTouchButton = false; }
    void frame() override;
    void hidden() override { _isTouchButton = false; }

protected:
    const char* role() const;
    void setFrames(std::vector<std::string> frames);

private:
    std::vector<std::string> _aniList;
    float _buttonAniTime = 0;
    bool _isTouchButton = false;
};

// The same with the frames of a button skin; the default has only one.
class ButtonSkinAnimationManager : public ButtonAnimationManager
{
public:
    void initButtonSkin(BUTTON_SKIN_ID buttonSkinID);
};

// Splinters over a button, which go by themselves.
class ButtonEffectManager : public Component
{
public:
    void runButtonEffect();
    void hideButtonEffect() { object().setActive(false); }
};
