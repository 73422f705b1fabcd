#include "engine/text_entry.h"

#include "engine/world.h"

#include <algorithm>
#include <utility>

bool TextEntry::isOpen() const { return world().input().entry() == this; }

void TextEntry::open()
{
    if (isOpen()) return;
    Input& input = world().input();
    if (input.typing) input.typing->close();
    input.typing = this;
    changed();
}

void TextEntry::close()
{
    if (!isOpen()) return;
    world().input().typing = {};
    keepSyllable();
}

// As it is, whatever the input method would still make of it.
void TextEntry::keepSyllable()
{
    Input& input = world().input();
    if (!unfinished.empty()) {
        input.kept = unfinished;
        input.leavesSyllable = true;
    }
    type(std::string(unfinished));
}

void TextEntry::setText(std::string_view text)
{
    const std::string wanted(text);
    typed.clear();
    behind.clear();
    type(wanted);
}

void TextEntry::append(std::string_view text)
{
    for (int room = mostLetters - letterCount(typed); room > 0 && !text.empty();) {
        const std::size_t size = firstLetter(text);
        typed += text.substr(0, size);
        if (size > 0) --room;
        text.remove_prefix(std::max<std::size_t>(size, 1));
    }
}

void TextEntry::type(std::string_view text)
{
    append(text);
    append(behind);
    unfinished.clear();
    behind.clear();
    changed();
}

// The space that ends a syllable arrives before the input method has sent that.
void TextEntry::insert(std::string_view text)
{
    if (text == unfinished) return type(text); // was sent as soon as an arrow key was pressed
    behind += text;
    if (unfinished.empty()) return type({});
    changed();
}

void TextEntry::compose(std::string_view text)
{
    // What follows a syllable that came to nothing stands before the next one.
    if (unfinished.empty() && !text.empty()) append(std::exchange(behind, {}));
    unfinished = text;
    changed();
}

std::string TextEntry::composed() const
{
    return letterCount(typed) < mostLetters ? unfinished + behind : "";
}

void TextEntry::changed()
{
    world().guard(*this, "onChange", [this] { onChange.notify(); });
}

void TextEntry::press(Key key)
{
    if (key == Key::Enter || key == Key::Escape) {
        close();
        world().guard(*this, "onDone", [&] { (key == Key::Enter ? onDone : onCancel).notify(); });
    } else if (key == Key::Backspace) {
        std::string& last = behind.empty() ? typed : behind;
        // The input method takes an unfinished syllable apart by itself.
        if (last.empty() || (behind.empty() && !unfinished.empty())) return;
        while (continuesLetter(last.back())) last.pop_back();
        last.pop_back();
        changed();
    }
}
