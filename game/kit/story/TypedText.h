#pragma once
#include "engine/layout.h"

// A label whose text appears letter by letter, in real time.
class TypedText : public Component
{
public:
    // `typed` is answered when the whole text stands, however it got there.
    void type(std::string_view words, Callback<> typed = {});
    void finish(); // the rest at once
    bool isTyping() const { return length < whole.size(); }
    void frame() override;

    float letterSeconds = 0.05f;
    std::string sound = "sound_story_letter"; // of each letter; empty: none

private:
    void showLetters(std::size_t bytes);

    std::string whole;
    std::size_t length = 0; // of what is seen, in bytes
    float waited = 0;
    Callback<> whenTyped;
};

// Best aligned to the left, so that the letters stay where they are.
TypedText& typedText(const Layout& ui, Vec2 at, LabelLook look);
