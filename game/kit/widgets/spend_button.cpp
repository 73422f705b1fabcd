#include "game/kit/spend_button.h"

#include "game/kit/widgets.h"

Button& spendButton(const Layout& ui, std::string_view picture, Vec2 at, const Price& price,
                    std::function<void()> clicked, const ButtonLook& look)
{
    constexpr float margin = 20, iconRoom = 56, letterWidth = 19;
    Button& made = ui.button(picture, at, std::move(clicked), {.size = look.size, .name = look.name});
    const Layout face(made, made.object());
    const std::string cost = grouped(-price.amount);
    const float costWidth = iconRoom + 8 + letterWidth * static_cast<float>(cost.size());
    const float left = -look.size.x / 2 + margin, divide = look.size.x / 2 - margin - costWidth;

    face.label(look.caption, {(left + divide) / 2 - 4, 6}, within(Type::title, {divide - left - 8, 56}));
    face.sprite(Kit::panelNumber, {divide + costWidth / 2 + 8, 5}, {costWidth - 16, 52});
    fittedSprite(face, moneyIcon(price), {divide + iconRoom / 2 - 4, 6}, {iconRoom, iconRoom});
    face.label(cost, {divide + (iconRoom + costWidth) / 2 - 6, 6}, {.size = 30, .outline = Type::ink});
    return made;
}
