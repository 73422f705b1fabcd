#pragma once
#include "engine/layout.h"
#include "game/modes/world/balance.h"

namespace world {

// Shows how a stage has ended, after `bookStage`; its one play button retries it or goes on.
class WorldStageResultUIManager : public Component
{
public:
    void initWorldStageResultUI(const Tour& played, int stage, bool isCleared);

private:
    void layoutScene(const Layout& ui, bool isCleared);
    void onSelectHomeButton();

    Tour tour;
};

void showWorldResult(Object& parent);

}
