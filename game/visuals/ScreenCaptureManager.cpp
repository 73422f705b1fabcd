/*
 * Draws the world as a picture a moment after the call and answers the caller's callback.
 */
#include "game/visuals/ScreenCaptureManager.h"

#include "engine/app.h"
#include "engine/world.h"

void ScreenCaptureManager::TakeSnapshot(Component& caller, int width, int height, Callback<Image> snapshot)
{
    const Vec2 size{static_cast<float>(width), static_cast<float>(height)};
    caller.after(0.1f, {&caller, [size, snapshot] {
                            World& world = World::current();
                            // A picture 600 wide on a screen 800 wide gets an offset of -100,
                            // which keeps their left edges together.
                            snapshot.answer(drawWorld(world, (size - world.screenSize()) * 0.5f, size));
                        }});
}
