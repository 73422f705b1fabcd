#pragma once
#include "engine/layout.h"

// Small things that the scenes of several episodes have.

// The yellow, throbbing button of something that is due.
Button& completeButton(const Layout& ui, Vec2 at, std::string_view caption, std::function<void()> clicked,
                       std::string_view name);

// Plays a clip once and goes.
void showEffect(const Layout& ui, std::string_view clip, Vec2 at, Callback<> ended = {});

// Something that is given flies to whoever stands at `to`, and goes.
void throwGift(const Layout& ui, std::string_view picture, Vec2 from, Vec2 to, float size = 1);
