#include "engine/text_entry.h"

#include "engine/world.h"

#include <algorithm>
#include <bit>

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
    type(std::string(unfinished));
}

void TextEntry::setText(std::string_view text)
{
    const std::string wanted(text);
    typed.clear();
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
    unfinished.clear();
    changed();
}

void TextEntry::compose(std::string_view text)
{
    unfinished = letterCount(typed) < mostLetters ? text : "";
    changed();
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
    } else if (key == Key::Backspace && unfinished.empty() && !typed.empty()) {
        // The input method takes an unfinished syllable apart by itself.
        while (goesOn(typed.back())) typed.pop_back();
        typed.pop_back();
        changed();
    }
}
