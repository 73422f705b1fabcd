#include "engine/image.h"
#include <gtest/gtest.h>

TEST(Image, AHalfClearColourMixesWithWhatLiesBelow)
{
    Image image(1, 1, rgb(0x000000));
    image.blend(0, 0, {255, 255, 255, 128});
    EXPECT_EQ(image.at(0, 0), (Color{128, 128, 128, 255}));
}
