#include "engine/layout.h"

#include "engine/world.h"

namespace {
// The icon stands right before the words, and the two are centred as one.
void inscribe(const Layout& face, Vec2 size, const ButtonLook& look)
{
    constexpr float gap = 10;
    Sprite* icon = look.icon.empty() ? nullptr : &face.sprite(look.icon, {0, 4});
    if (look.caption.empty()) return;
    const float iconWidth = icon ? icon->area().x : 0;
    Label& words = face.label(
        look.caption, {0, 5},
        {.size = look.captionSize, .outline = rgb(0x2a1b2e), .room = {size.x - 30 - iconWidth, size.y - 16}});
    if (!icon) return;
    icon->object().position.x = -(gap + words.area().x) / 2;
    words.object().position.x = (iconWidth + gap) / 2;
}
}

Layout Layout::group(std::string_view name, Vec2 at) const
{
    return Layout(owner, under.addChild(std::string(name), at));
}

Layout Layout::group(Ref<Object>& kept, std::string_view name, Vec2 at) const
{
    const Layout made = group(name, at);
    kept = made.under;
    return made;
}

Layout Layout::edge(Vec2 anchor, std::string_view name, Vec2 at) const
{
    const Layout made = group(name, at);
    made.under.anchor = anchor;
    return made;
}

Object& Layout::shade(float alpha) const
{
    constexpr Vec2 everything{3000, 3000};
    Object& object = under.addChild("shade");
    object.alpha = alpha;
    Plate& plate = object.add<Plate>();
    plate.size = everything;
    plate.tint = rgb(0x120a1c);
    object.add<Button>().blocksOnly = true;
    return object;
}

Sprite& Layout::window(std::string_view picture, Vec2 size, Vec2 at) const
{
    Sprite& made = sprite(picture, at, size);
    made.object().add<Button>().blocksOnly = true;
    return made;
}

Sprite& Layout::sprite(std::string_view picture, Vec2 at, Vec2 size) const
{
    Sprite& made = under.addChild(std::string(picture), at).add<Sprite>();
    made.setSprite(picture);
    made.size = size;
    return made;
}

Sprite& Layout::sprite(Ref<Sprite>& kept, std::string_view picture, Vec2 at, Vec2 size) const
{
    Sprite& made = sprite(picture, at, size);
    kept = made;
    return made;
}

Plate& Layout::plate(Color color, Vec2 at, Vec2 size) const
{
    Plate& made = under.addChild("plate", at).add<Plate>();
    made.tint = color;
    made.size = size;
    return made;
}

Label& Layout::label(std::string_view text, Vec2 at, LabelLook look) const
{
    Label& made = under.addChild("label", at).add<Label>();
    made.style = {.size = look.size,
                  .color = look.color,
                  .outline = look.outline,
                  .outlineWidth = look.outline.a ? look.outlineWidth : 0,
                  .align = look.align,
                  .width = look.room.x};
    made.size = look.room;
    made.setText(text);
    return made;
}

Label& Layout::label(Ref<Label>& kept, std::string_view text, Vec2 at, LabelLook look) const
{
    Label& made = label(text, at, look);
    kept = made;
    return made;
}

Button& Layout::button(std::string_view picture, Vec2 at, std::function<void()> clicked,
                       ButtonLook look) const
{
    Sprite& face = sprite(picture, at, look.size);
    Button& made = face.object().add<Button>();
    made.onClick = {&owner, std::move(clicked)};
    made.sound = look.sound;
    made.isMain = look.main;
    if (!look.name.empty()) face.object().name = look.name;
    inscribe(Layout(owner, face.object()), face.area(), look);
    return made;
}

Button& Layout::button(Ref<Button>& kept, std::string_view picture, Vec2 at, std::function<void()> clicked,
                       ButtonLook look) const
{
    Button& made = button(picture, at, std::move(clicked), look);
    kept = made;
    return made;
}

Layout Layout::scroll(Ref<ScrollView>& kept, Vec2 at, Vec2 view, bool vertical) const
{
    ScrollView& made = under.addChild("scroll", at).add<ScrollView>();
    made.initScroll(view, vertical);
    kept = made;
    return Layout(owner, made.content());
}
