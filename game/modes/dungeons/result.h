#pragma once
#include "engine/layout.h"
#include "game/core/records/run.h"

class ClipPlayer;

namespace dungeons {

// Stores what the run has brought or cost, and shows it: a clear first opens its box.
void showDungeonResult(Object& parent);

// Opens, and shows what was paid, one reward after the other. It can't be closed early.
void showBossRewardBox(std::vector<GameItemInfo> rewards, Callback<> completeCloseRewardBox);

// The boss, the level, and what was won or the life that breaks; below them the way on. It only shows.
class DungeonResultPopupManager : public Component
{
public:
    void initDungeonResultPopup(const DungeonInfo& run, int livesBefore);

private:
    void layoutRewards(const Layout& successPanel, const DungeonInfo& run);
    void layoutLives(const Layout& failedPanel);
    void _playLifeAnimation();
    void _completeBreakAnimation();

    Ref<Sprite> lifeOn;
    Ref<ClipPlayer> lifeAnimation;
    Ref<Label> lifeLabel;
    int _nowDungeonLife = 0; // before this loss
};

}
