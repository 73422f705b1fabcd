#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/CameraMove.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/ScrollingMap.h"

namespace {
// Tall windows see more of the staircase. A row holds from its height : width on.
struct WindowShape
{
    double ratio;
    float backdropY, zoom;
};
constexpr WindowShape tallShapes[] = {{2.16, 3.85f, 0.82f}, {2.11, 3.7f, 0.84f}, {2.05, 3.5f, 0.86f},
                                      {2.0, 3.32f, 0.88f},  {1.95, 3.14f, 0.9f}, {1.9, 3.01f, 0.92f},
                                      {1.85, 2.88f, 0.94f}, {1.8, 2.65f, 0.98f}};
constexpr WindowShape ordinary{0, 2.5f, 1};
}

void UISpriteMgr::raiseWorld(float units)
{
    raised = units;
    _updateMainCamera();
}

// Fits cameras and backdrop to the window.
void UISpriteMgr::_updateMainCamera()
{
    fittedScreen = world().screenSize();
    const float ratio = fittedScreen.y / fittedScreen.x;
    const auto* tall = std::ranges::find_if(tallShapes, [&](const auto& row) { return ratio >= row.ratio; });
    hub().isIphoneX = tall != std::end(tallShapes);
    const WindowShape& shape = hub().isIphoneX ? *tall : ordinary;

    hub().screenWidthHeightRate = ratio;
    hub().bgScaleX = ratio >= 1.77 ? 5.0f : ratio <= 1.25 ? 6.4f : 6.0f;
    hub().bgPositionX = std::trunc(3.6f / shape.zoom * 100) / 100;
    hub().bgPositionY = shape.backdropY;
    world().camera.zoom = world().backdropCamera.zoom = shape.zoom;

    // Whatever the window's height, the climber starts on the ground that the backdrop shows.
    constexpr float feet = 3.9f; // above the window's lower edge
    const float middle = fittedScreen.y / 200 / shape.zoom;
    if (!hub().GameManager) return;
    if (hub().GameManager->cameraMove) {
        float& above = hub().GameManager->cameraMove->cameraPositionY;
        const float former =
            std::exchange(above, middle - feet - (shape.backdropY - ordinary.backdropY) - raised);
        world().camera.position.y += above - former; // where the camera rests, too
    }
    if (hub().GameManager->scrollingMap)
        hub().GameManager->scrollingMap->fitWindow({hub().bgPositionX, hub().bgPositionY + raised},
                                                   hub().GamePlay);
}
