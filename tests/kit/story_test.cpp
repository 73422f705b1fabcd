/*
 * Plays short scripts through the dialogue box and the cut scene, and checks what ends them and
 * how often. Time is advanced in small waits, so the expectations depend on typing speed and
 * reading time. A counter, raised by the callback handed to each scene, shows that the end is
 * reported exactly once.
 */
#include "engine/audio.h"
#include "game/kit/story/CutScene.h"
#include "game/kit/story/DialogueBox.h"
#include "tests/support/game_test.h"

namespace {

class Stories : public GameTest
{
protected:
    // The texts the tests look for are the Korean ones of each line.
    Stories() : GameTest({.language = "ko"}) {}
    int ends = 0;
    Callback<> ended()
    {
        return {&uiRoot(), [this] { ++ends; }};
    }
};

TEST_F(Stories, ATapEndsTheTypingAndOnlyALaterOneGoesOn)
{
    static constexpr Speaker hero{"비지니스맨", "Businessman", CHAR_ID::CHAR_SALESMAN};
    static constexpr Speaker guide{"라라", "Lala", PET_ID::PET_LALA};
    static constexpr DialogueLine script[] = {{hero, "계단이 끝이 없네.\n어디까지 가야 해?", ""},
                                              {guide, "거의 다 왔어요!", "", otherSide}};
    showDialogue(uiRoot(), script, ended());
    wait(0.25f);
    EXPECT_TRUE(shows("계단") && !shows("어디까지"));
    EXPECT_FALSE(canTap("play"));
    // Two taps in a row: the first completes the text, and the second comes too soon to go on, so
    // the end of the first line must still be there.
    ASSERT_TRUE(tap("dialogue") && tap("dialogue"));
    EXPECT_TRUE(shows("가야 해?"));
    wait(0.6f);
    tap("dialogue");
    wait(1);
    EXPECT_TRUE(shows("라라") && shows("거의 다 왔어요!") && isShown("left/speaker") &&
                isShown("right/speaker"));
    // However these two taps are used, finishing a line or closing the box, the callback may run
    // just once.
    tap("dialogue");
    tap("dialogue");
    EXPECT_EQ(ends, 1);
    EXPECT_FALSE(hub().isShowGameUI);
}

TEST_F(Stories, OnlyOkAfterTheLastCutEndsACutScene)
{
    static constexpr Cut cuts[] = {
        {.backdrop = "ui_todaycontents_episode_island", .korean = "하나", .effect = Cut::Shake},
        {.backdrop = "ui_todaycontents_episode_island",
         .korean = "둘",
         .actors = {{.figure = CHAR_ID::CHAR_SALESMAN, .at = {400, -200}, .by = {-300, 0}, .delay = 0.5f}}}};
    // An own copy, as the name is compared again after the scene has changed the music and put it
    // back.
    const std::string music(world().audio().music());
    showCutScene(uiRoot(), cuts, ONOFF_ID::IS_NEW_ZOMBIE_INFO, ended());
    // Going back must not skip the scene: the first cut stays and no button appears.
    back();
    EXPECT_TRUE(shows("하나") && !isShown("ok"));
    EXPECT_NE(world().audio().music(), music);
    ASSERT_TRUE(waitFor([this] { return isShown("ok"); }));
    EXPECT_TRUE(shows("둘") && isShown("actor"));
    // Reaching the last cut doesn't count as seen; the flag is set by the button, and the restart
    // below shows that it was stored.
    EXPECT_FALSE(user().getOnOff(ONOFF_ID::IS_NEW_ZOMBIE_INFO));
    ASSERT_TRUE(open("ok"));
    EXPECT_EQ(ends, 1);
    EXPECT_EQ(world().audio().music(), music);
    ASSERT_TRUE(restart());
    EXPECT_TRUE(user().getOnOff(ONOFF_ID::IS_NEW_ZOMBIE_INFO));
}

TEST_F(Stories, ALongLineStaysUntilItIsRead)
{
    static constexpr Cut cuts[] = {{.korean = "하나 둘 셋 넷\n다섯 여섯 일곱 여덟", .seconds = 1},
                                   {.korean = "끝"}};
    showCutScene(uiRoot(), cuts, {});
    // The line asks for 1 second but has too much to read for that: it is still there after 2.6
    // seconds and has given way by 3.0.
    wait(2.6f);
    EXPECT_TRUE(shows("하나"));
    wait(0.4f);
    EXPECT_TRUE(shows("끝"));
}

}
