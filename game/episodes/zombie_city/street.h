#pragma once
#include "engine/layout.h"

namespace zombie_city {

// Above the shelter: three zombies wander off, and the businessman keeps watch on the roof of a bus.
void layoutStreet(const Layout& scene);

}
