/*
 * Registers the drawing quiz as a feature: one record gathers its templates, its menu entry, its
 * art and its sounds. Opening goes through the manager's popup initialiser, while the samples put
 * solved and hints, the profile numbers that the event's rules read, into a chosen state.
 */
#include "game/events/drawing_quiz/EventCatchMind2022Manager.h"
#include "game/events/drawing_quiz/art.h"
#include "game/kit/feature.h"
#include "game/localisation/text.h"

// All that the event adds to the game. Its words are Korean, and so is its button.
namespace drawing_quiz {
namespace {

constexpr auto openPopup = openBy<&EventCatchMind2022Manager::InitEventCatchMind2022Popup>;

void openQuiz(Object& object, const Opening& with)
{
    openPopup(object, with);
    // With all 40 solved there is no quiz left to guess, so the popup opens without this call.
    if (!isComplete()) object.get<EventCatchMind2022Manager>()->showGamePanel(false);
}

// Template arguments turn each state into a function without parameters: <34, 4> makes index 34,
// "acorn", the current quiz with four hints open.
template <int level, int hintCount> void sampleQuiz()
{
    solved.set(level);
    hints.set(hintCount);
}

constexpr TemplateRow templates[] = {
    {.name = "drawing-quiz", .path = popupPath, .open = openPopup, .sample = sampleQuiz<16, 0>},
    {.name = "drawing-quiz-game", .open = openQuiz, .sample = sampleQuiz<34, 4>},
    {.name = "drawing-quiz-complete", .open = openPopup, .sample = sampleQuiz<40, 0>},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 10),
                              .name = "drawingQuiz",
                              .picture = "menu_drawing_quiz",
                              .korean = "그림 퀴즈",
                              .english = "Drawing Quiz",
                              .isShown = isKorean,
                              .isNew = [] { return !wasOpened.get(); },
                              .path = popupPath}};

}

// A namespace-scope const would stay private to this file, so extern gives it external linkage.
extern constinit const Feature record{
    .name = "drawing_quiz", .templates = templates, .menus = menus, .art = &pictures, .sounds = &sounds};

}
