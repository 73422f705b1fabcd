#pragma once
#include "engine/input.h"
#include "engine/letters.h"
#include "engine/object.h"

#include <string>
#include <string_view>

// One line that the player types. It shows nothing by itself. Enter, Escape and a touch elsewhere close it.
class TextEntry : public Component
{
public:
    int mostLetters = 100;
    Callback<> onChange; // of its text, or of whether it is open
    Callback<> onDone;   // Enter
    Callback<> onCancel; // Escape

    void open();
    void close(); // a syllable that isn't finished stays as it is
    bool isOpen() const;
    void setText(std::string_view text);
    const std::string& text() const { return typed; }
    std::string composed() const; // what the input method hasn't finished; stands behind the text
    void hidden() override { close(); }

private:
    friend class Input;
    void type(std::string_view text);
    void insert(std::string_view text);
    void compose(std::string_view text);
    void press(Key key);
    void keepSyllable();
    void append(std::string_view text);
    void changed();

    std::string typed, unfinished;
    std::string behind; // was inserted while a syllable was unfinished
};
