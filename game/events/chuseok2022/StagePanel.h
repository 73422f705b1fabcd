#pragma once
#include "game/events/chuseok2022/event.h"
#include "game/kit/Popup.h"
#include "game/kit/story/TypedText.h"

namespace chuseok2022 {

// One story: the judge's line is typed, then come the two answers, or the way on. The back key waits while he
// speaks.
class StagePanel : public Popup
{
public:
    void InitStagePopup();
    void onSelectClose() override { left.answer(); }
    void hidden() override;

    Callback<> left; // the back key leaves the whole event; the close button only this panel

private:
    void _setDialog();
    void _setDialogText(const Line& line, std::string_view voice, void (StagePanel::*typed)());
    void _completeQuestionDialog();
    void _completeFeedBackDialog();
    void _completeEndDialog();
    void answerButton(const Layout& ui, Vec2 at, bool isRight);
    Layout showVerdict(std::string_view effect, std::string_view sound);

    void onSelectButton(bool isRight);
    void CompleteButton();
    void closeStageButton() { Popup::onSelectClose(); }

    Ref<TypedText> question;
    Ref<Object> window, choices, accused;
};

}
