#include "game/events/drawing_quiz/EventCatchMind2022Manager.h"
#include "game/events/drawing_quiz/art.h"
#include "game/kit/feature.h"

// No button leads to this event; `--open` shows it.
namespace drawing_quiz {
namespace {

constexpr auto openPopup = openBy<&EventCatchMind2022Manager::InitEventCatchMind2022Popup>;

void openQuiz(Object& object, const Opening& with)
{
    openPopup(object, with);
    if (!isComplete()) object.get<EventCatchMind2022Manager>()->showGamePanel(false);
}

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

}

extern constinit const Feature record{
    .name = "drawing_quiz", .templates = templates, .art = pictures, .sounds = sounds};

}
