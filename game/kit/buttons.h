#pragma once
#include "engine/layout.h"

#include <functional>
#include <string_view>

// The green "OK" that ends a popup. It is the screen's main button.
Button& confirmButton(const Layout& ui, Vec2 at, Vec2 size, std::function<void()> clicked,
                      std::string_view name = "ok");

// The round blue one with a house, which leaves a hub, an event or a result.
Button& houseButton(const Layout& ui, Vec2 at, std::function<void()> clicked, std::string_view name = "home");
