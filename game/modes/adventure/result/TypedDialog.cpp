#include "game/modes/adventure/result/TypedDialog.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {

constexpr float secondsPerLetter = 0.05f;
constexpr Vec2 dialogSize{660, 236}, writingRoom{610, 190};

bool continuesLetter(char byte) { return (static_cast<unsigned char>(byte) & 0xc0) == 0x80; }

}

void TypedDialog::layout(Layout& ui)
{
    const std::string map(enumName(hub().adventureInfo.adventureID));
    ui.sprite("ui_adventure_" + map + "_event_text_bg", {}, dialogSize);
    ui.label(eventTypeText, "", {},
             {.size = isKorean() ? 30.0f : 25.0f, .color = rgb(0x40282c), .room = writingRoom});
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
    isActionText = false;
    eventTypeText->setText("");
    textSkipButton->object().setActive(false);
}

void TypedDialog::setDialog(std::string dialog, Callback<> whenTold)
{
    stringEventText = std::move(dialog);
    told = std::move(whenTold);
    isActionText = true;
    showUpTo(0);
    showSkipButton();
}

void TypedDialog::showUpTo(std::size_t end)
{
    nowIndex = end;
    nowtime = 0;
    eventTypeText->setText(std::string_view(stringEventText).substr(0, end));
}

void TypedDialog::frame()
{
    if (!isActionText) return;
    if (nowtime > secondsPerLetter) {
        if (nowIndex == stringEventText.size()) return onSelectSkipText();
        std::size_t end = nowIndex + 1;
        while (end < stringEventText.size() && continuesLetter(stringEventText[end])) ++end;
        showUpTo(end);
        playSound("adventure/sound_adventure_event_text");
    }
    nowtime += world().time.delta;
}

void TypedDialog::onSelectSkipText()
{
    if (!isActionText) return;
    isActionText = false;
    showUpTo(stringEventText.size());
    textSkipButton->object().setActive(false);
    told.answer();
}

}
