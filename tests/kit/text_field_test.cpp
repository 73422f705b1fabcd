/*
 * Drives the text prompt by keyboard and clipboard, collecting answers and cancellations in one
 * list so that their order and number can be checked together.
 */
#include "engine/device.h"
#include "game/kit/text_field.h"
#include "tests/support/game_test.h"

namespace {
class AskingForText : public GameTest
{
protected:
    void ask()
    {
        Object& owner = World::current().kept();
        askForText("Code", {.mostLetters = 8},
                   {&owner, [this](std::string typed) { heard.push_back(typed); }},
                   {&owner, [this] { heard.emplace_back("cancelled"); }});
        wait(0.5f);
    }

    std::vector<std::string> heard;
};
}

TEST_F(AskingForText, AnswersOnceAndItsKeysReachNoOtherScreen)
{
    ask();
    World::current().input().type("계단 ab");
    pressKey(Key::Backspace);
    // The key for Space adds nothing to the answer: after Backspace took the "b", Enter sends "계단
    // a".
    pressKey(Key::Space);
    pressKey(Key::Enter);

    ask();
    pressKey(Key::Escape);

    ask();
    // Ten digits against a limit of 8, so the pasted text loses its last two.
    setClipboard("0123456789");
    ASSERT_TRUE(open("paste") && open("ok"));

    EXPECT_EQ(heard, (std::vector<std::string>{"계단 a", "cancelled", "01234567"}));
    EXPECT_TRUE(hub().popupUIList.empty());
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_START);
}
