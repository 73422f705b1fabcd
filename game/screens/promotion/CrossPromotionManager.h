#pragma once
#include "game/kit/Popup.h"

// A figure of another game of ours crosses the lobby's title once: below it to the left, above it to the
// right.
class CrossPromotionManager : public Component
{
public:
    void created() override;
    void frame() override;
    void onSelectPromotionCharacter();

private:
    void step();

    Ref<Object> templeTop, templeBottom;
    float _animationTime = 0;
    int _nowPositionX = 30; // in steps from the middle
    bool _isNextFloor = false;
};

// Presents the maker's shooting game. It stays for a second at least.
class CrossPromotionPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectPlayButton();
    void onSelectClose() override;

private:
    bool _isOpen = false;
};
