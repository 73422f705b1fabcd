#pragma once
#include "engine/image.h"

// What stands behind the podium of a shop. Each fills the widest and the tallest window.
namespace art::showroom {
constexpr int width = 324, height = 540;
constexpr int podium = 338; // the row of its top

Image theatre(int frame);
Image garden(int frame);
Image arcade(int frame);
}
