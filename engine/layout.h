#pragma once
#include "engine/button.h"
#include "engine/visuals.h"

#include <functional>
#include <string_view>

struct LabelLook
{
    float size = 30;
    Color color = rgb(0xffffff);
    Color outline = {0, 0, 0, 0};
    float outlineWidth = 3; // only with an outline colour
    Align align = Align::Center;
    Vec2 room{}; // the text breaks at its width and shrinks to its height
};

struct ButtonLook
{
    Vec2 size{};              // 0: the picture's own
    std::string_view caption; // words on the button
    std::string_view icon;    // a sprite on it
    float captionSize = 32;
    std::string_view sound = "button";
    std::string_view name; // of its object, by which a test or the robot finds it
    bool main = false;     // the button that its screen is about: Space and Enter press it
};

// Builds what a component shows. Places are relative to the centre of the object it builds under, in screen
// units, y up.
//
//     void PauseManager::layout(Layout& ui)
//     {
//         ui.window("ui_pause_bg", {540, 620});
//         ui.button(ButtonMusicOn, "ui_pause_music_on", {-140, 80}, [this] { onMusicButtonTouch(); });
//     }
//
// A member given first keeps a reference to what is made. Handlers belong to the component and end with it.
class Layout
{
public:
    explicit Layout(Component& owner) : owner(owner), under(owner.object()) {}
    Layout(Component& owner, Object& under) : owner(owner), under(under) {}

    Object& root() const { return under; }

    // A group: what the returned layout builds lies below an object of its own.
    Layout group(std::string_view name, Vec2 at = {}) const;
    Layout group(Ref<Object>& kept, std::string_view name, Vec2 at = {}) const;
    // The same at an edge or corner of the window, whatever its shape: {0, 1} is the middle of the top.
    Layout edge(Vec2 anchor, std::string_view name, Vec2 at = {}) const;

    // Darkens everything behind and keeps touches from it.
    Object& shade(float alpha = 0.65f) const;
    // A panel that stretches without blur and keeps touches from what lies behind it.
    Sprite& window(std::string_view picture, Vec2 size, Vec2 at = {}) const;

    Sprite& sprite(std::string_view picture, Vec2 at, Vec2 size = {}) const;
    Sprite& sprite(Ref<Sprite>& kept, std::string_view picture, Vec2 at, Vec2 size = {}) const;
    Plate& plate(Color color, Vec2 at, Vec2 size) const;
    Label& label(std::string_view text, Vec2 at, LabelLook look = {}) const;
    Label& label(Ref<Label>& kept, std::string_view text, Vec2 at, LabelLook look = {}) const;
    Button& button(std::string_view picture, Vec2 at, std::function<void()> clicked,
                   ButtonLook look = {}) const;
    Button& button(Ref<Button>& kept, std::string_view picture, Vec2 at, std::function<void()> clicked,
                   ButtonLook look = {}) const;
    // Returns the layout of the content, whose places go down (or right) from the start of the strip.
    Layout scroll(Ref<ScrollView>& kept, Vec2 at, Vec2 view, bool vertical = true) const;

private:
    Component& owner;
    Object& under;
};

// The place of a cell in a grid whose middle column is centred: rows go down from `first`.
constexpr Vec2 gridCell(int index, int columns, Vec2 spacing, Vec2 first = {})
{
    const auto column = static_cast<float>(index % columns), row = static_cast<float>(index / columns);
    return {first.x + (column - static_cast<float>(columns - 1) / 2) * spacing.x, first.y - row * spacing.y};
}
