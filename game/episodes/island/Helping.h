#pragma once
#include "game/kit/widgets.h"
#include "game/screens/episodes/hub_parts.h"

namespace island {

// A gauge and the button below it ("give"), as castaways and shelter have them: it gives one piece of the
// stock, and turns into the way to the next level ("complete") when the gauge is full. It follows the
// profile.
class Helping : public Component
{
public:
    struct Wish
    {
        std::function<int()> count, need;
        std::function<void()> give, complete;
    };

    void initHelping(Wish wish, int level, std::string_view fill);
    void lateFrame() override;

private:
    Wish wish;
    Ref<CountGauge> gauge;
    Ref<Button> giveButton, levelButton;
};

// A piece of the stock flies from its counter to a place of the scene.
void createFoodIcon(const Layout& scene, Vec2 targetPosition);

}
