#pragma once
#include "engine/layout.h"
#include "engine/text_entry.h"

#include <functional>
#include <string>

// Text that the player types. Ctrl+V pastes; setClipboard of engine/device.h copies for a button.

struct FieldLook
{
    std::string_view hint; // seen while it is empty
    int mostLetters = 20;
    std::string_view name = "field"; // of its button
};

// A line of 76 units' height that takes typing once it is touched or opened. `entry` has its text and its
// callbacks for Enter and Escape; `onChange` is the field's own.
class TextField : public Component
{
public:
    void initTextField(float width, const FieldLook& look);
    void frame() override;
    TextEntry& entry() const { return *line; }
    const std::string& text() const { return line->text(); }
    Callback<> onChange;

private:
    void refresh();

    Ref<TextEntry> line;
    Ref<Label> words, hint;
    Ref<Object> caret;
    double changedAt = 0;
};
TextField& textField(const Layout& ui, Vec2 at, float width, const FieldLook& look = {});

// What a phone's keyboard is on a desk: a popup that asks for one line. `done` gets it after "ok" or Enter;
// `cancelled` hears when the popup is closed instead. A test types with world().input().type("…").
void askForText(std::string_view title, const FieldLook& look, Callback<std::string> done,
                Callback<> cancelled = {});
