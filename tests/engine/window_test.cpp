#include "engine/app.h"
#include "engine/input.h"
#include "engine/layout.h"
#include "engine/world.h"
#include "tests/support/Setting.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <cmath>

namespace {
// Its player looks away, comes back with a click, and clicks once more at once. Then he does it again where a
// click brings no focus.
struct PausedGame : Component
{
    int presses = 0;

    void layout(Layout& ui) override
    {
        ui.button("plain", {}, [this] { ++presses; }, {.size = {400, 400}});
    }

    void frame() override
    {
        switch (world().time.frame) {
        case 15:
            turn(SDL_WINDOWEVENT_FOCUS_LOST);
            click(); // some desktops tell of the press first
            turn(SDL_WINDOWEVENT_FOCUS_GAINED);
            break;
        case 18:
            EXPECT_EQ(presses, 0);
            click();
            break;
        case 55:
            turn(SDL_WINDOWEVENT_FOCUS_LOST);
            break;
        case 60:
            EXPECT_TRUE(world().input().isAway);
            click();
            break;
        case 65:
            EXPECT_FALSE(world().input().isAway);
            quit();
            break;
        }
    }

    static void turn(Uint8 change)
    {
        SDL_Event event{.window = {.type = SDL_WINDOWEVENT, .event = change}};
        SDL_PushEvent(&event);
    }

    static void click()
    {
        for (const Uint32 type : {SDL_MOUSEBUTTONDOWN, SDL_MOUSEBUTTONUP}) {
            SDL_Event event{.button = {.type = type, .button = SDL_BUTTON_LEFT, .x = 200, .y = 200}};
            SDL_PushEvent(&event);
        }
    }
};
}

TEST(Window, AClickThatOnlyBringsAPausedGameBackPressesNothing)
{
    World world;
    world.time.scale = 0;
    const PausedGame& game = world.screen().addChild("game").add<PausedGame>();
    const Setting noDisplay("SDL_VIDEODRIVER", "dummy");
    EXPECT_EQ(runWindow(world, {.width = 400, .height = 400, .muted = true}), 0);
    EXPECT_EQ(game.presses, 1);
    EXPECT_EQ(screenWidth(world), std::lround(world.screenSize().x)) << "what comes next has no window";
}
