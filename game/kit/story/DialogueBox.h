#pragma once
#include "game/kit/Popup.h"
#include "game/kit/story/StoryFigure.h"
#include "game/kit/story/TypedText.h"

#include <span>

// A talk between figures. Its script is constant rows:
//
//     constexpr Speaker baker{"제빵사", "Baker", StoryFigure::person("baker")};
//     constexpr Speaker hero{"비지니스맨", "Businessman", CHAR_ID::CHAR_SALESMAN};
//     constexpr DialogueLine greeting[] = {{baker, "어서 와!", "Come in!"},
//                                          {hero, "냄새 좋다.", "That smells good.", otherSide}};
//     showDialogue(object(), greeting, {this, [this] { onReady(); }});
struct Speaker
{
    const char *korean, *english; // the name
    StoryFigure figure = {};      // facing left; empty: a voice alone
    float size = 3;               // times that on the stairs
    float lift = 0;               // for a clip whose pivot isn't at its feet
};

constexpr bool otherSide = true;

struct DialogueLine
{
    const Speaker& speaker;
    const char *korean, *english; // up to three lines of some 20 Korean or 38 English letters
    bool positionChange = false;  // the word goes to the other side; the first speaker stands on the right
};

// A tap ("dialogue"), Space or the back key shows the rest of a line that is being typed, and else goes on.
// Nothing behind it answers meanwhile, not even the buttons of a run.
class DialogueBox : public RunPopup
{
public:
    void initDialogue(std::span<const DialogueLine> script);
    void onSelectClose() override { onSelectText(); }

    Ref<TypedText> words; // for another sound or speed

private:
    struct Side
    {
        Ref<Object> place, figure;
        Ref<ClipPlayer> player;
    };

    void onSelectText();
    void dialogSet();
    void showSpeaker(const Speaker& speaker);

    std::span<const DialogueLine> lines;
    std::size_t dialogNumber = 0;
    bool isRight = true, isWaitTime = false;
    Side left, right;
    Ref<Object> namePlate, arrow;
    Ref<Label> characterName;
};

// `ended` is answered after the last line, and at once for an empty script. The box lies over all that its
// parent has, and can be read while that is busy.
DialogueBox& showDialogue(Object& parent, std::span<const DialogueLine> script, Callback<> ended = {});
