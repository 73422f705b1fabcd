#pragma once
#include "engine/layout.h"

#include <string>

namespace adventure {

// The box in which the story is typed out, letter by letter.
class TypedDialog : public Component
{
public:
    void layout(Layout& ui) override;
    void frame() override;

    void setDialog(std::string dialog, Callback<> told);
    void onSelectSkipText();
    void clear(); // until the next text; its button may be shown before that
    void showSkipButton() { textSkipButton->object().setActive(true); }

private:
    void showUpTo(std::size_t end);

    std::string stringEventText;
    std::size_t nowIndex = 0; // in bytes
    float nowtime = 0;
    bool isActionText = false;
    Callback<> told;
    Ref<Label> eventTypeText;
    Ref<Button> textSkipButton;
};

}
