#include "game/art/interface/names.h"
#include "game/art/painter.h"

#include <algorithm>
#include <gtest/gtest.h>

#include <set>

static Picture pictureOf(std::string_view name)
{
    GamePainter painter;
    Picture result;
    EXPECT_TRUE(painter.sprite(name, result)) << name;
    return result;
}

TEST(Interface, ClipsHaveAllTheirFramesAndDontJump)
{
    GamePainter painter;
    for (const std::string_view name : {"coin_turn",
                                        "coin_get",
                                        "coin_turn2",
                                        "coin_turn3",
                                        "gem_get",
                                        "coin_b_turn",
                                        "goldpig_get",
                                        "egg_ice_turn",
                                        "effect_move",
                                        "effect_turn",
                                        "effect_full_move",
                                        "effect_base_speed",
                                        "effect_elf_turn",
                                        "custom_effect_snow_speed",
                                        "effect_goldstairs",
                                        "item_elevator2_in",
                                        "item_elevator3_out",
                                        "time_finish_idle",
                                        "world_finish_usa",
                                        "mode_timesecond_best",
                                        "tutorial_item_shirt_get"}) {
        Clip clip;
        ASSERT_TRUE(painter.clip(name, clip)) << name;
        EXPECT_GT(clip.frames.size(), 3u) << name;
        const bool effect = name.find("effect_") != name.npos; // these end, so that what shows them can go
        EXPECT_EQ(clip.loops, !effect && (name.find("_turn") != name.npos || name.ends_with("_idle")))
            << name;
        const Picture first = pictureOf(clip.frames.front());
        for (const std::string& frame : clip.frames) {
            const Picture picture = pictureOf(frame);
            EXPECT_EQ(picture.image.width(), first.image.width()) << frame;
            EXPECT_EQ(picture.image.height(), first.image.height()) << frame;
            EXPECT_EQ(picture.pivot, first.pivot) << frame;
        }
    }
}

// Also of who rides on a pet or has changed shape.
TEST(Interface, TheStepsOfOneLookAreOfOneColour)
{
    const auto colours = [](std::string_view frame) {
        std::set<std::tuple<int, int, int>> found;
        const Image image = pictureOf(frame).image;
        for (int y = 0; y < image.height(); ++y)
            for (int x = 0; x < image.width(); ++x)
                if (const Color pixel = image.at(x, y); pixel.a) found.emplace(pixel.r, pixel.g, pixel.b);
        return found;
    };
    for (const auto& [steps, speed] : {std::pair{"effect_officer", "effect_officer"},
                                       {"effect_wolfgirl", "effect_wolfgirl2"},
                                       {"effect_monk", "effect_monk_transform"}})
        for (const char* step : {"_move_1", "_turn_1"})
            EXPECT_TRUE(std::ranges::includes(colours(steps + std::string(step)),
                                              colours(speed + std::string("_speed_1"))))
                << steps << step;
}

TEST(Interface, PanelsStretchWithoutBlur)
{
    for (const std::string_view name :
         {Kit::window, Kit::windowList, Kit::titleBand, Kit::buttonGreen, Kit::roundBlue, Kit::gaugeFrame,
          Kit::gaugeFill, Kit::panelNumber, Kit::speechBubble}) {
        const Picture picture = pictureOf(name);
        const Picture::Borders& edge = picture.borders;
        EXPECT_TRUE(edge.any()) << name;
        // What grows is the same everywhere, so that any size looks drawn for it.
        for (int y = 0; y < picture.image.height(); ++y)
            for (int x = edge.left; x < picture.image.width() - edge.right; ++x)
                EXPECT_EQ(picture.image.at(x, y), picture.image.at(edge.left, y))
                    << name << " at " << x << ", " << y;
    }
}

TEST(Interface, NoPictureIsMadeUpFromTheWordsOfItsName)
{
    Picture result;
    for (const std::string_view name :
         {"ui_nonsense_kr", "ui_slot_icon_nonsense", "ui_nonsense_bg", "ui_item_ticket_nonsense"})
        EXPECT_FALSE(GamePainter().sprite(name, result)) << name;
}
