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

TEST_F(Keyboard, WhatIsPastedIsCutToOneLineOfWholeLetters)
{
    entry.mostLetters = 4;
    entry.open();
    setClipboard("a\n\xea\xb0"
                 "b\x80가나다");
    press(SDL_SCANCODE_V, KMOD_LCTRL);
    EXPECT_EQ(entry.text(), "ab가나");
}
