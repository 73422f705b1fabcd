#include "game/kit/story/TypedText.h"

#include "engine/world.h"
#include "game/visuals/sounds.h"

#include <algorithm>

void TypedText::type(std::string_view words, Callback<> typed)
{
    whole = words;
    whenTyped = std::move(typed);
    waited = 0;
    showLetters(0);
}

void TypedText::finish() { showLetters(whole.size()); }

void TypedText::frame()
{
    if (!isTyping()) return;
    if (letterSeconds <= 0) return finish();
    waited += world().time.realDelta;
    if (waited < letterSeconds) return;
    waited = 0;
    std::size_t next = length + 1;
    while (next < whole.size() && (whole[next] & 0xc0) == 0x80) ++next; // the rest of a letter's bytes
    const bool isHurried = letterSeconds < 0.03f; // would buzz, so about every fifth letter is heard
    if (!sound.empty() && (!isHurried || length % 5 == 0)) playSound(sound);
    showLetters(next);
}

// Lines that are still to come hold their room, or the first would move up as they begin.
void TypedText::showLetters(std::size_t bytes)
{
    length = bytes;
    std::string seen = whole.substr(0, length);
    for (const char letter : std::string_view(whole).substr(length))
        if (letter == '\n') seen += "\n ";
    get<Label>()->setText(seen);
    if (!isTyping()) whenTyped.answer();
}

TypedText& typedText(const Layout& ui, Vec2 at, LabelLook look)
{
    return ui.label("", at, look).object().add<TypedText>();
}
