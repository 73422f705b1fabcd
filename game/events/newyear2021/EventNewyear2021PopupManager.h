#pragma once
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"

namespace newyear2021 {

// The goblin, and below him the gong while he sleeps or his question when he is awake. It is busy while he
// stirs and while an answer is judged.
class EventNewyear2021PopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventNewyear2021Popup();

private:
    void showPanel();
    void _activeWakePanel(const Layout& ui);
    void _activeQuestionPanel(const Layout& ui);
    void layAnswerCells(const Layout& ui);
    void say(std::string_view words);

    void onSelectWakeButton();
    void _onSelectCell(int index);
    void onSelectCheckResultButton();
    void _runSuccessAnimation();
    void _runFailedAnimation();
    void playResultEffect(std::string_view name, Callback<> ended);

    struct AnswerCell
    {
        Ref<Button> button;
        bool isAnswer;
    };
    Ref<AnimationManager> goblin;
    Ref<Object> window, panel, speech;
    Ref<Button> selectButton;
    std::vector<AnswerCell> _cellList;
    bool isChoiceRight = false;
};

}
