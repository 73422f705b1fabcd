#include "game/events/store_event/screen_change.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/store_event/event.h"

namespace store_event {

void changeMap(Popup& popup, MAP_CHANGE change, Callback<> ended)
{
    constexpr int lines = 30;
    constexpr float lineHeight = 84, lineSeconds = 0.25f, lag = 0.01f;
    const bool closes = change == MAP_CHANGE::on;
    const Layout ui = Layout(popup).group("bg_change");
    ui.root().setOrder(Popup::aboveBusyCover);
    for (int i = 0; i < lines; ++i) {
        Object& line =
            ui.plate(rgb(0x141838), {0, lineHeight * (lines / 2 - i)}, {4000, lineHeight + 2}).object();
        line.scale.y = closes ? 0 : 1;
        popup.world().tweens().scale(line, {1, closes ? 1.0f : 0.0f}, lineSeconds,
                                     {.ease = Ease::Linear, .delay = lag * i});
    }
    if (closes) soundCilp("map_change");
    popup.setBusy(true);
    popup.after(lineSeconds + lag * lines, {&popup, [&popup, &curtain = ui.root(), ended]() mutable {
                                                curtain.destroy();
                                                popup.setBusy(false);
                                                ended.answer();
                                            }});
}

}
