#include "engine/visuals.h"
#include "engine/world.h"
#include "game/visuals/AnimationManager.h"
#include "game/visuals/FileNameMgr.h"

#include <gtest/gtest.h>

namespace {

// A sprite whose pictures are written down as they change, one letter and number each.
class Frames : public ::testing::Test
{
protected:
    Frames() : animation(world.screen().addChild("sprite").add<AnimationManager>()) {}

    std::string playFor(float seconds)
    {
        std::string shown;
        for (int frames = static_cast<int>(std::lround(seconds / frameSeconds)); frames > 0; --frames) {
            world.step();
            const Sprite* sprite = animation.get<Sprite>();
            const std::string now = sprite && sprite->enabled() ? sprite->spriteName() : "-";
            if (now != last) shown += (shown.empty() ? "" : " ") + now;
            last = now;
        }
        return shown;
    }

    World world{{.seed = 1}};
    AnimationManager& animation;
    std::string last;
};

TEST_F(Frames, ACyclePlaysWhatWasRegisteredInItsOrder)
{
    struct Case
    {
        std::function<void(AnimationManager&)> prepare;
        std::string shown;
    };
    const Case cases[] = {
        {[](auto& a) { a.setAnimation("a", 3, 0.1f, false); }, "a1 a2 a3"},
        {[](auto& a) { a.setAnimation("a", 3, 0.1f); }, "a1 a2 a3 a1"},
        {[](auto& a) { a.setReversAnimation("a", 3, 0.1f, false); }, "a3 a2 a1"},
        {[](auto& a) {
             a.setAnimation("a", 2, 0.1f, false);
             a.addAnimation("a", "b", 3, 0.1f, false);
         },
         "b1 b2 b3 a1 a2"},
    };
    for (const Case& row : cases) {
        animation.clearAnimation();
        row.prepare(animation);
        int ended = 0;
        animation.playAnimation("a", false, {&animation, [&] { ++ended; }});
        last.clear();
        EXPECT_EQ(playFor(1), row.shown);
        EXPECT_EQ(ended, 1);
    }
}

TEST_F(Frames, ALoopPausesAndGoesOn)
{
    animation.setAnimation("a", 2, 0.1f, false);
    animation.playAnimationLoopDelay("a", 1);
    EXPECT_EQ(playFor(1.15f), "a1 a2");
    EXPECT_EQ(playFor(0.3f), "a1 a2");
}

TEST_F(Frames, ASpriteThatWaitsForItsStartIsNotLostWhenItsScreenCloses)
{
    animation.setAnimation("a", 2, 0.1f, false);
    animation.playAnimationStartDelay("a", 0.5f);
    EXPECT_EQ(playFor(0.4f), "-");
    animation.object().setActive(false);
    animation.object().setActive(true);
    EXPECT_TRUE(animation.get<Sprite>()->enabled());
}

TEST(EffectNames, AreTheCharactersOwnWhereItHasSome)
{
    struct Case
    {
        CHAR_ID character;
        std::string turn, speed;
    };
    const Case cases[] = {{CHAR_ID::CHAR_SALESMAN, "effect_full_turn", "effect_base_speed"},
                          {CHAR_ID::CHAR_EXPLORER, "effect_full_turn", "effect_base_speed"},
                          {CHAR_ID::CHAR_SKELETON, "effect_skeleton_turn", "effect_skeleton_speed"},
                          {CHAR_ID::CHAR_IDOL, "effect_teenidol_turn", "effect_teenidol_speed"},
                          {CHAR_ID::CHAR_ELF, "effect_full_turn", "effect_elf_speed"},
                          {CHAR_ID::CHAR_RHYTHMIC, "effect_rhythmic_turn", "effect_rhythmic_speed1"}};
    for (const Case& row : cases) {
        EXPECT_EQ(FileNameMgr::getCharTurnEffect(row.character), row.turn);
        EXPECT_EQ(FileNameMgr::getCharSppedEffect(row.character), row.speed);
    }
}

}
