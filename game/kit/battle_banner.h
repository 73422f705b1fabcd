#pragma once
#include "engine/layout.h"
#include "game/core/ids/rewards.h"

#include <functional>

// What the mini-games say before and after a fight.

enum class BannerMood { Ready, Won, Lost };
constexpr float battleBannerSeconds = 1.2f; // in which it is read

// A band that springs open across the whole screen. It stays until its parent goes.
void battleBanner(const Layout& ui, Vec2 at, std::string_view words, BannerMood mood);

// After a loss: "retry" goes on for a video, and "leave" below it doesn't.
void offerContinue(const Layout& ui, Vec2 at, VIDEO_TYPE video, Callback<> watched,
                   std::function<void()> leave);
