#include "game/art/figures/figures.h"

#include "engine/log.h"
#include "game/art/figures/pet_rows.h"
#include "game/art/palette.h"
#include "game/core/geometry.h"
#include "game/core/ids/catalogue.h"

#include <gtest/gtest.h>

using namespace art;

namespace {
// The place of the lowest painted pixel's row and the middle of that row, counted from where the picture is
// hung up.
Vec2 feetOf(std::string_view sprite)
{
    Picture picture;
    EXPECT_TRUE(paintCharacter(sprite, picture)) << sprite;
    const Image& image = picture.image;
    const float left = picture.pivot.x * static_cast<float>(image.width());
    const float top = (1 - picture.pivot.y) * static_cast<float>(image.height());
    for (int y = image.height() - 1; y >= 0; --y) {
        int sum = 0, count = 0;
        for (int x = 0; x < image.width(); ++x)
            if (image.at(x, y).a) sum += x, ++count;
        if (count)
            return {static_cast<float>(sum) / static_cast<float>(count) - left, static_cast<float>(y) - top};
    }
    return {};
}

// A hat, a blade or a hem that ends at the edge of its picture looks cut; whole ones have an outline there.
int cutPixels(const Image& image)
{
    int cut = 0;
    for (int y = 0; y < image.height(); ++y)
        for (int x = 0; x < image.width(); ++x)
            if (x == 0 || y == 0 || x == image.width() - 1 || y == image.height() - 1)
                cut += image.at(x, y).a && image.at(x, y) != ink;
    return cut;
}
}

// The climber waits beside and above the point that its steps lead to; the art makes up for it.
TEST(CharacterArt, NothingJumpsBetweenStandingAndTheFirstStep)
{
    const Vec2 standing = feetOf("character_salesman_idle_1"), climbing = feetOf("character_salesman_3");
    EXPECT_NEAR((climbing.x - standing.x) * unitsPerPixel, stair::standingRight * 100, 0.01);
    EXPECT_NEAR((climbing.y - standing.y) * unitsPerPixel, -stair::height * 100, 0.01);
}

TEST(CharacterArt, ClipsNameOnlyPicturesThatExist)
{
    for (const std::string_view move : {"_idle", "_left", "_right", "_drop", "_drop_hp", "_attack", "_ready",
                                        "_dash_left", "_dash_right"}) {
        Clip clip;
        ASSERT_TRUE(clipCharacter("salesman" + std::string(move), clip)) << move;
        EXPECT_FALSE(clip.frames.empty());
        for (const std::string& frame : clip.frames) {
            Picture picture;
            EXPECT_TRUE(paintCharacter(frame, picture)) << frame;
        }
    }
}

TEST(CharacterArt, NothingIsCutAtTheEdgeOfAPicture)
{
    for (const std::string_view name : {"salesman", "wizard", "swordmaster", "abaddon", "queen", "santa2"})
        for (const std::string_view move : {"_idle", "_left", "_right", "_drop", "_drop_hp", "_ready"}) {
            Clip clip;
            ASSERT_TRUE(clipCharacter(std::string(name).append(move), clip));
            for (const std::string& frame : clip.frames) {
                Picture picture;
                ASSERT_TRUE(paintCharacter(frame, picture)) << frame;
                EXPECT_EQ(cutPixels(picture.image), 0) << frame;
            }
        }
}

// A hem or a hoof that moved along would sink into the stair.
TEST(CharacterArt, BreathingMovesNothingThatStandsOnTheGround)
{
    for (const std::string name : {"emperor", "princess", "sultan", "santa2"}) {
        Picture in, out;
        ASSERT_TRUE(paintCharacter("character_" + name + "_idle_1", in));
        ASSERT_TRUE(paintCharacter("character_" + name + "_idle_3", out));
        int moved = 0;
        for (int y = in.image.height() - 5; y < in.image.height(); ++y)
            for (int x = 0; x < in.image.width(); ++x) moved += in.image.at(x, y) != out.image.at(x, y);
        EXPECT_EQ(moved, 0) << name;
    }
}

// Names of parts and colours are text; a wrong one would leave somebody without a hat.
TEST(CharacterArt, EverybodyIsPaintedWithPartsThatExist)
{
    forgetLoggedErrors();
    Picture picture;
    for (const CHAR_ID id : enumValues<CHAR_ID>())
        if (id != CHAR_ID::CHAR_END) {
            EXPECT_TRUE(paintCharacter("character_" + assetKey(id) + "_idle_1", picture)) << enumName(id);
        }
    for (const std::string_view skin : skinKeys())
        EXPECT_TRUE(paintCharacter("character_" + std::string(skin) + "_idle_1", picture)) << skin;
    for (const PET_ID id : enumValues<PET_ID>())
        if (id != PET_ID::PET_EMPTY && id != PET_ID::PET_NON && id != PET_ID::PET_MAX) {
            EXPECT_TRUE(paintPet("pet_" + assetKey(id) + "_idle_1", picture)) << enumName(id);
        }
    EXPECT_EQ(loggedErrors(), 0);
}

TEST(PetArt, NothingIsCutAndIconsFitTheirLists)
{
    for (const PetRow& pet : petRows())
        for (const std::string_view level : {"", "2", "3"}) {
            const std::string name = std::string(pet.name).append(level);
            for (const std::string_view step : {"_idle_1", "_idle_2", "_left_1"}) {
                Picture picture;
                ASSERT_TRUE(paintPet("pet_" + std::string(name).append(step), picture)) << name;
                EXPECT_EQ(cutPixels(picture.image), 0) << name << step;
            }
            Picture icon;
            ASSERT_TRUE(paintPet("ui_icon_pet_" + name, icon)) << name;
            EXPECT_EQ(cutPixels(icon.image), 0) << name;
            EXPECT_EQ(icon.image.height(), 34) << name; // others would lose their even pixels in a list
        }
}

TEST(PetArt, EachLevelHasALookOfItsOwn)
{
    const auto firstPicture = [](std::string_view name) {
        Clip clip;
        Picture picture;
        EXPECT_TRUE(clipPet(name, clip)) << name;
        EXPECT_TRUE(paintPet(clip.frames.at(0), picture)) << name;
        return std::vector<Color>(picture.image.data(),
                                  picture.image.data() + picture.image.width() * picture.image.height());
    };
    const auto young = firstPicture("Pet_dog_idle"), grown = firstPicture("Pet_dog_idle2");
    EXPECT_NE(young, grown);
    EXPECT_NE(grown, firstPicture("Pet_dog_idle3"));

    // The dwarfs have seven levels, and the chameleon as many colours.
    for (const std::string name : {"Pet_dwarfs_idle", "Pet_chameleon_left"})
        for (int one = 1; one <= 7; ++one)
            for (int other = one + 1; other <= 7; ++other)
                EXPECT_NE(firstPicture(name + std::to_string(one)),
                          firstPicture(name + std::to_string(other)))
                    << name << one << other;
}

TEST(CharacterArt, TitlesTransformationsAndRidersHaveClipsToo)
{
    for (const std::string_view name :
         {"junglesalesman_left", "unheardofsalesman_drop", "druid_transform_right", "monk_transform_on",
          "santa_left2", "custom[0=6,1=3]_idle"}) {
        Clip clip;
        Picture picture;
        ASSERT_TRUE(clipCharacter(name, clip)) << name;
        EXPECT_TRUE(paintCharacter(clip.frames.at(0), picture)) << clip.frames.at(0);
    }
    Clip clip;
    EXPECT_FALSE(clipCharacter("grasshopper_left", clip)); // not a "grass" "hopper"
}
