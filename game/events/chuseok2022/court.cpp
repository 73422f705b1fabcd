#include "game/events/chuseok2022/court.h"

#include "game/kit/widgets.h"

namespace chuseok2022 {

Object& showCourt(const Layout& scene, const StoryFigure& accused)
{
    clipSprite(scene, "ui_event_chuseok2022_court", {});
    clipSprite(scene, "ui_event_chuseok2022_judge", {120, -42});
    const Layout mat = scene.group("accused", {-140, -195});
    mat.root().scale.x = -1; // towards the judge
    accused.show(mat, {}, 2);
    return mat.root();
}

}
