#include "game/kit/story/DialogueBox.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace {
constexpr float speakerX = 190, boxTop = 130;
constexpr float restAfterSkip = 0.5f; // so that a double tap doesn't take a line away unread
}

void DialogueBox::initDialogue(std::span<const DialogueLine> script)
{
    lines = script;
    world().tweens().stop(object()); // it fills the screen, and doesn't jump
    object().scale = {1, 1};

    const Layout ui(*this);
    ui.shade(0.45f);
    Button& tap = ui.group("dialogue").root().add<Button>();
    tap.area = {3000, 3000};
    tap.scales = false;
    tap.isMain = true;
    tap.sound.clear();
    tap.onClick = {this, [this] { onSelectText(); }};

    const Layout box = ui.edge({0, -1}, "box", {0, 200});
    box.group(left.place, "left", {-speakerX, boxTop + 16}).root().scale = {-1, 1};
    box.group(right.place, "right", {speakerX, boxTop + 16});
    box.sprite(Kit::window, {}, {690, 2 * boxTop});
    const Layout plate = box.group(namePlate, "name", {0, boxTop});
    plate.sprite(Kit::buttonPurple, {}, {280, 66});
    plate.label(characterName, "", {0, 5}, within(Type::onPicture, {250, 44}));
    words = typedText(box, {0, -10}, within({.size = 31, .color = Type::ink}, {610, 160}, Align::Left));
    arrow = box.sprite(Kit::arrowDown, {296, -92}, {36, 36}).object();
    arrow->get<Sprite>()->tint = rgb(0xf0a030);
    world().tweens().move(*arrow, {296, -102}, 0.35f, {.ease = Ease::InOut, .real = true, .repeats = -1});
    dialogSet();
}

void DialogueBox::onSelectText()
{
    if (isWaitTime || object().isDying()) return;
    if (words->isTyping()) {
        words->finish();
        isWaitTime = true;
        afterReal(restAfterSkip, {this, [this] { isWaitTime = false; }});
        return;
    }
    ++dialogNumber;
    dialogSet();
}

void DialogueBox::dialogSet()
{
    if (dialogNumber >= lines.size()) {
        object().setActive(false); // before whatever follows takes the run's buttons in its turn
        return Popup::onSelectClose();
    }
    const DialogueLine& line = lines[dialogNumber];
    if (line.positionChange) isRight = !isRight;
    if (dialogNumber == 0 || line.positionChange || &line.speaker != &lines[dialogNumber - 1].speaker)
        showSpeaker(line.speaker);
    arrow->setActive(false);
    words->type(text(line.korean, line.english), {this, [this] { arrow->setActive(true); }});
}

// Who speaks moves and stands in the light; who listens stands still in the shade.
void DialogueBox::showSpeaker(const Speaker& speaker)
{
    Side& speaking = isRight ? right : left;
    if (const Side& listening = isRight ? left : right; listening.player) {
        listening.player->pause(true);
        listening.player->sprite().tint = rgb(0x807890);
    }
    const Layout place = renewedGroup(Layout(*this, *speaking.place), speaking.figure, "speaker", {0, -24});
    speaking.player = nullptr;
    if (!speaker.figure.isEmpty())
        speaking.player = speaker.figure.show(place, {0, speaker.lift}, speaker.size);
    world().tweens().move(place.root(), {}, 0.2f, {.ease = Ease::BackOut, .real = true});

    namePlate->position.x = isRight ? speakerX : -speakerX;
    characterName->setText(text(speaker.korean, speaker.english));
}

DialogueBox& showDialogue(Object& parent, std::span<const DialogueLine> script, Callback<> ended)
{
    auto& box = instantiate<DialogueBox>("dialogueBox", parent);
    box.object().setOrder(Popup::aboveBusyCover);
    box.closed = std::move(ended);
    box.initDialogue(script);
    return box;
}
