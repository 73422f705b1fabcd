/*
 * Lays a currency bar and a plus sign on one clear button, so the whole purse takes the press.
 */
#include "game/kit/menus/purse_button.h"

#include "game/kit/look.h"

void purseButton(const Layout& ui, Vec2 at, MONEY_TYPE money, std::string_view name, void (*open)())
{
    Button& button = ui.button("menu_clear", at, open, {.size = {196, 76}, .name = name});
    const Layout on(button, button.object());
    currencyBar(on, {88, 0}, {money});
    on.sprite("menu_plus", {-60, -16});
}
