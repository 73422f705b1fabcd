#include "game/kit/buttons.h"

#include "game/art/interface/names.h"
#include "game/localisation/text.h"

Button& confirmButton(const Layout& ui, Vec2 at, Vec2 size, std::function<void()> clicked,
                      std::string_view name)
{
    return ui.button(Kit::buttonGreen, at, std::move(clicked),
                     {.size = size, .caption = text("확인", "OK"), .name = name, .main = true});
}

Button& houseButton(const Layout& ui, Vec2 at, std::function<void()> clicked, std::string_view name)
{
    return ui.button(Kit::roundBlue, at, std::move(clicked), {.icon = Kit::home, .name = name});
}
