/*
 * Shows a story text in a box over the current map's background and tells the caller when it has
 * been typed to its end. layout() must have run before the other methods, as they use the text and
 * the button it makes.
 */
#include "game/modes/adventure/result/TypedDialog.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/story/TypedText.h"
#include "game/localisation/text.h"

namespace adventure {
namespace {

constexpr Vec2 dialogSize{660, 236}, writingRoom{610, 190};

}

void TypedDialog::layout(Layout& ui)
{
    const std::string map(enumName(hub().adventureInfo.adventureID));
    ui.sprite("ui_adventure_" + map + "_event_text_bg", {}, dialogSize);
    ui.sprite("ui_adventure_route", {}).object().alpha = 0.12f;
    eventTypeText =
        typedText(ui, {}, {.size = isKorean() ? 30.0f : 25.0f, .color = rgb(0x40282c), .room = writingRoom});
    eventTypeText->sound = "adventure/sound_adventure_event_text";
    ui.button(textSkipButton, Kit::buttonDark, {256, -136}, [this] { onSelectSkipText(); },
              {.size = {140, 72},
               .caption = text("넘기기", "Skip"),
               .captionSize = 26,
               .name = "skip",
               .main = true});
    clear();
}

void TypedDialog::clear()
{
    eventTypeText->type("");
    textSkipButton->object().setActive(false);
}

void TypedDialog::setDialog(std::string_view dialog, Callback<> whenTold)
{
    told = std::move(whenTold);
    showSkipButton();
    // The button is hidden before told is answered: if the listener starts another text at once,
    // the button shown for that one stays.
    eventTypeText->type(dialog, {this, [this] {
                                     textSkipButton->object().setActive(false);
                                     told.answer();
                                 }});
}

// Neither hides the button nor answers told; both are left to the callback given in setDialog().
void TypedDialog::onSelectSkipText() { eventTypeText->finish(); }

}
