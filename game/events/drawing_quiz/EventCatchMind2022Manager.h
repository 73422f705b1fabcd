/*
 * Each panel takes the place of the one before through showPanel(), and frame() keeps the answer
 * button and the hints up to date while a quiz is on.
 */
#pragma once
#include "game/events/drawing_quiz/event.h"
#include "game/kit/Popup.h"
#include "game/kit/text_field.h"

namespace drawing_quiz {

// Three panels in turn: the studio with the rewards, the quiz, and its result.
class EventCatchMind2022Manager : public Popup
{
public:
    void InitEventCatchMind2022Popup();
    void frame() override;

    void showGamePanel(bool isDrawnAnew);

private:
    Layout showPanel(std::string_view name, std::string_view title, std::function<void()> closed = {});
    Layout showEasel(const Layout& window);
    void UpdateEventCatchMind2022Popup();
    void startQuiz(bool isDrawnAnew);
    void _updateQuizHint();
    void onSelectResultButton();
    void showResultPanel(bool isSuccess, std::vector<Reward> earned);
    void offerNextPlay(bool isSuccess);

    // The quiz on show, taken from solved when its panel opens, and the hint count that was last
    // drawn.
    int currentQuiz = 0, shownHints = 0;
    Ref<Object> panel, hintPanel, hint, resultButtons;
    Ref<TextField> field;
    Ref<Button> resultButton;
};

}
