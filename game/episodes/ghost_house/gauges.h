#pragma once
#include "game/kit/widgets.h"

namespace ghost_house {

// The present ghost's face and the HP that it has left.
class EventGhosthouseGuageManager : public Component
{
public:
    static constexpr float width = 400;

    void layout(Layout& ui) override;
    void updateGuage(bool isEffect);

private:
    Ref<CountGauge> bar;
    Ref<Object> icon, guageEffect;
};
EventGhosthouseGuageManager& ghostGauge(const Layout& ui, Vec2 at);

// How many ghosts are left in the house, or the badge of the finished episode.
void ghostCountPanel(const Layout& ui, Vec2 at);

}
