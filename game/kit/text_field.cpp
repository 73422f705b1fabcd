#include "game/kit/text_field.h"

#include "engine/device.h"
#include "engine/world.h"
#include "game/kit/Popup.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"

#include <cmath>

void TextField::initTextField(float width, const FieldLook& look)
{
    const Layout ui(*this);
    line = &object().add<TextEntry>();
    line->mostLetters = look.mostLetters;
    ui.button(Kit::windowList, {}, [this] { line->open(); }, {.size = {width, 76}, .name = look.name})
        .scales = false;
    ui.label(hint, look.hint, {}, within(Type::small, {width - 48, 44}));
    ui.label(words, "", {}, within(Type::heading, {width - 48, 48}));
    caret = &ui.plate(Type::ink, {}, {3, 40}).object();
    line->onChange = {this, [this] {
                          refresh();
                          onChange.notify();
                      }};
    refresh();
}

void TextField::refresh()
{
    const std::string unfinished = line->composed().empty() ? "" : "[2f8ae6]" + line->composed() + "[-]";
    words->setText(line->text() + unfinished);
    const bool isEmpty = words->text().empty();
    hint->object().setActive(isEmpty);
    caret->position.x = isEmpty ? -hint->area().x / 2 - 6 : words->area().x / 2 + 4;
    caret->setActive(line->isOpen());
    changedAt = world().time.realNow;
}

void TextField::frame()
{
    if (line) caret->setActive(line->isOpen() && std::fmod(world().time.realNow - changedAt, 1.0) < 0.55);
}

TextField& textField(const Layout& ui, Vec2 at, float width, const FieldLook& look)
{
    TextField& field = ui.group("textField", at).root().add<TextField>();
    field.initTextField(width, look);
    return field;
}

namespace {
class TextPopup : public Popup
{
public:
    void initTextPopup(std::string_view title, const FieldLook& look, Callback<std::string> done,
                       Callback<> cancelled)
    {
        onDone = std::move(done);
        onCancelled = std::move(cancelled);
        const Layout window = titledWindow(Layout(*this), {600, 360}, title, {.at = {0, 140}});
        field = &textField(window, {0, 44}, 500, look);
        buttonRow(
            window, {0, -84}, 500,
            {{.caption = text("붙여넣기", "Paste"),
              .clicked = [this] { paste(); },
              .picture = Kit::buttonBlue,
              .name = "paste"},
             {.caption = text("확인", "OK"), .clicked = [this] { accept(); }, .name = "ok", .main = true}});
        field->entry().onDone = {this, [this] { accept(); }};
        field->entry().onCancel = {this, [this] { onSelectClose(); }};
        field->entry().open();
    }

    void onSelectClose() override
    {
        onDone = {};
        Popup::onSelectClose();
        onCancelled.answer();
    }

private:
    void paste()
    {
        field->entry().setText(clipboard());
        field->entry().open();
    }

    void accept()
    {
        onCancelled = {};
        Popup::onSelectClose();
        onDone.answer(field->text());
    }

    Ref<TextField> field;
    Callback<std::string> onDone;
    Callback<> onCancelled;
};
}

void askForText(std::string_view title, const FieldLook& look, Callback<std::string> done,
                Callback<> cancelled)
{
    instantiate<TextPopup>("UI/textPopup").initTextPopup(title, look, std::move(done), std::move(cancelled));
}
