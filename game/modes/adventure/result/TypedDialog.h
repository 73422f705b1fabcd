#pragma once
#include "engine/layout.h"

class TypedText;

namespace adventure {

// The box in which the story is typed out, letter by letter.
class TypedDialog : public Component
{
public:
    void layout(Layout& ui) override;

    void setDialog(std::string_view dialog, Callback<> told);
    void onSelectSkipText();
    void clear(); // until the next text; its button may be shown before that
    void showSkipButton() { textSkipButton->object().setActive(true); }

private:
    Callback<> told;
    Ref<TypedText> eventTypeText;
    Ref<Button> textSkipButton;
};

}
