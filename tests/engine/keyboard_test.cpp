#include "engine/device.h"
#include "engine/keyboard_sdl.h"
#include "engine/text_entry.h"
#include "engine/world.h"
#include "game/platform/key_codes.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <set>

namespace {
struct Keyboard : testing::Test
{
    void press(SDL_Scancode place, Uint16 modifiers = 0)
    {
        for (const Uint32 type : {SDL_KEYDOWN, SDL_KEYUP})
            readKeyboard({.key = {.type = type, .keysym = {.scancode = place, .mod = modifiers}}}, input);
    }

    // "+ " is a key and its own text, "+" one without any, "^" a shift key, "<" Backspace, "~하" an
    // unfinished syllable; all else is what the input method has finished.
    void replay(const std::vector<std::string>& sent)
    {
        for (const std::string& text : sent) {
            if (text == "<") {
                press(SDL_SCANCODE_BACKSPACE);
                continue;
            }
            const bool isKey = text.starts_with('+'), isUnfinished = text.starts_with('~');
            if (isKey || text == "^")
                readKeyboard({.key = {.type = SDL_KEYDOWN,
                                      .keysym = {.scancode = isKey ? SDL_SCANCODE_F5 : SDL_SCANCODE_LSHIFT}}},
                             input);
            if (text == "+" || text == "^") continue;
            SDL_Event event{};
            event.type = isUnfinished ? SDL_TEXTEDITING : SDL_TEXTINPUT;
            text.copy(isUnfinished ? event.edit.text : event.text.text, 31, isKey || isUnfinished);
            readKeyboard(event, input);
        }
    }

    World world;
    Input& input = world.input();
    TextEntry& entry = world.screen().addChild("entry").add<TextEntry>();
};
}

TEST_F(Keyboard, EveryKeyCanBePressedStoredAndNamed)
{
    for (int place = 0; place < SDL_NUM_SCANCODES; ++place) press(static_cast<SDL_Scancode>(place));
    std::set<std::string> names{"?"};
    for (int key = 1; key < static_cast<int>(Key::End); ++key) {
        EXPECT_TRUE(input.wentDown(static_cast<Key>(key))) << key;
        EXPECT_TRUE(names.insert(keyName(keyCode(static_cast<Key>(key)))).second) << key;
    }
}

TEST_F(Keyboard, EachPressCountsOnceWhateverLetterItsReleaseNames)
{
    int presses = 0;
    input.onKey = {&entry, [&](Key key) { presses += key == Key::A; }};
    const auto turn = [&](Uint32 type, SDL_Keycode printed, Uint8 repeats = 0) {
        readKeyboard({.key = {.type = type, .repeat = repeats, .keysym = {.sym = printed}}}, input);
    };
    turn(SDL_KEYDOWN, SDLK_a);
    turn(SDL_KEYDOWN, SDLK_a, 1);
    turn(SDL_KEYUP, SDLK_q); // the layout has changed
    turn(SDL_KEYDOWN, SDLK_a);
    EXPECT_EQ(presses, 2);
}

TEST_F(Keyboard, HangulIsComposedErasedByLettersAndKeptFromTheGame)
{
    entry.open();
    input.compose("ㄱ");
    input.type("계");
    input.compose("다");
    press(SDL_SCANCODE_BACKSPACE);
    input.type("단을");
    press(SDL_SCANCODE_BACKSPACE);
    press(SDL_SCANCODE_SPACE);
    input.compose("왕");
    press(SDL_SCANCODE_RETURN);
    EXPECT_EQ(entry.text(), "계단왕");
    EXPECT_TRUE(input.pressedNow().empty());

    press(SDL_SCANCODE_SPACE);
    EXPECT_TRUE(input.wentDown(Key::Space));
}

// In the order in which ibus and fcitx5 send them on a desktop with X.
TEST_F(Keyboard, WhatAnInputMethodSendsStandsWhereItWasTyped)
{
    const struct
    {
        std::vector<std::string> sent;
        const char* typed;
    } rows[] = {
        {{"~안", "~", "안", "~ㄴ", "~녕", "+ ", "~", "녕", "~", "~"}, "안녕 "},
        {{"~안", "안", "~ㄴ", "~녕", "+ ", "녕", "~", "~하", "+1", "하", "~"}, "안녕 하1"},
        {{"~가", "가", "~ㄱ", "~가", "+", "가", "~", "+가"}, "가가가"},
        {{"~가", "+ ", "<", "+a", "가", "~"}, "가a"},
        {{"~ni", "+1", "你", "~"}, "你1"},
        {{"~ni", "^", "你", "~", "！", "~"}, "你！"},
        {{"~녀", "+ ", "~녕", "녕", "~", "~ㅎ"}, "녕 ㅎ"}, // two keys in one frame
        {{"~ㄱ", "+1", "~", "~나", "나", "~"}, "1나"},
        {{"~你", "++", "~您", "~你你", "你你", "~"}, "你你+"},
        {{"~か", "~呵呵", "呵呵", "~k", "~か", "か", "~"}, "呵呵か"},
        {{"^", "+é", "+é", "é"}, "ééé"},
    };
    for (const auto& row : rows) {
        entry.setText("");
        entry.open();
        replay(row.sent);
        EXPECT_EQ(entry.text() + entry.composed(), row.typed);
        entry.close();
        EXPECT_EQ(entry.text(), row.typed);
    }
}

TEST_F(Keyboard, AnEntryThatLosesItsSyllableKeepsItOnce)
{
    TextEntry& next = world.screen().addChild("next").add<TextEntry>();
    entry.open();
    replay({"~하"});
    next.open();
    replay({"~", "하", "~", "~하", "하", "~", "~가"});
    EXPECT_EQ(entry.text(), "하");
    input.releaseAll();
    EXPECT_EQ(next.text(), "하가");
    replay({"~", "가", "~", "~가"});
    setClipboard("나");
    press(SDL_SCANCODE_V, KMOD_LCTRL);
    replay({"~", "가", "~"});
    EXPECT_EQ(next.text(), "하가가나");
}

TEST_F(Keyboard, WhatIsPastedIsCutToOneLineOfWholeLetters)
{
    entry.mostLetters = 4;
    entry.open();
    setClipboard("a\n\xea\xb0"
                 "b\x80가나다");
    press(SDL_SCANCODE_V, KMOD_LCTRL);
    EXPECT_EQ(entry.text(), "ab가나");
}
