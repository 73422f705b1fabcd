#pragma once
#include "engine/object.h"

#include <functional>

// For what shows something of the day and may stay open over midnight, or while the machine sleeps. `begun`
// runs each time the profile has begun another day, as soon as nothing lies or plays over the screen:
//
//     onNewDay(object(), [this] { refresh(); });
//
// A popup that may as well open anew says so in its row instead: `.changesDaily = true`.
void onNewDay(Object& screen, std::function<void()> begun);
