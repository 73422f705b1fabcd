#include "engine/text_entry.h"

#include "engine/world.h"

#include <algorithm>
#include <bit>
#include <utility>

namespace {
bool goesOn(char byte) { return (byte & 0xc0) == 0x80; }

// In bytes; 0 when the text doesn't begin with a whole letter that can be printed.
std::size_t firstLetter(std::string_view text)
{
    const auto first = static_cast<unsigned char>(text.front());
    if (first < 0x80) return first >= ' ' && first != 0x7f;
    const auto size = static_cast<std::size_t>(std::countl_one(first));
    const bool isWhole = size >= 2 && size <= std::min<std::size_t>(4, text.size()) &&
                         std::ranges::all_of(text.substr(1, size - 1), goesOn);
    return isWhole ? size : 0;
}
}

int letterCount(std::string_view text)
{
    return static_cast<int>(std::ranges::count_if(text, [](char byte) { return !goesOn(byte); }));
}

bool TextEntry::isOpen() const { return world().input().entry() == this; }

void TextEntry::open()
{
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
        while (goesOn(last.back())) last.pop_back();
        last.pop_back();
        changed();
    }
}
