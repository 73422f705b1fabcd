#pragma once
#include "engine/object.h"

#include <string_view>

class Layout;

// The badge on a button: something new, or something to fetch.
class NewEffectManager : public Component
{
public:
    void showNewAnimation();
    void showNoticeAnimation();
    void showNewPopupAnimation() { showNewAnimation(); }
    void runNewAnimation() { showNewAnimation(); }
    void runEventAnimation(); // on goods of an event
    void hideAnimation();
    bool isShowAnimation() const { return _isShowAnimation; }

private:
    void show(std::string_view picture);
    bool _isShowAnimation = false;
};

NewEffectManager& badge(const Layout& ui, Vec2 at); // hidden at first
