#include "game/events/hidden_catch/EventHiddenCatchGameManager.h"
#include "game/events/hidden_catch/EventHiddenCatchMenuManager.h"
#include "game/events/hidden_catch/art.h"
#include "game/kit/feature.h"

namespace hidden_catch {
namespace {

// `id` is the difficulty.
void openGame(Object& object, const Opening& with)
{
    auto& game = object.add<EventHiddenCatchGameManager>();
    game.closed = with.closed;
    game.SetHiddenCatchQuestion(HIDDEN_CATCH_MODE{std::clamp(with.id, 1, 5)});
}

void sampleMenu()
{
    infoOf(HIDDEN_CATCH_MODE::veryeasy).completed.set(true);
    plays.counter.set(2);
}

constexpr TemplateRow templates[] = {
    {.name = "hidden-catch",
     .path = menuPath,
     .open = openBy<&EventHiddenCatchMenuManager::InitHiddenCatchMenu>,
     .sample = sampleMenu},
    {.name = "hidden-catch-game", .path = gamePath, .open = openGame, .staysOnBack = true},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 11),
                              .name = "hiddenCatch",
                              .picture = "menu_hidden_catch",
                              .korean = "틀린 그림",
                              .english = "Differences",
                              .isNew = [] { return !wasOpened.get(); },
                              .path = menuPath}};

}

extern constinit const Feature record{
    .name = "hidden_catch", .templates = templates, .menus = menus, .art = &pictures, .sounds = &sounds};

}
