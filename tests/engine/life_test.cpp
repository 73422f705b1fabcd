#include "engine/log.h"
#include "engine/tween.h"
#include "engine/world.h"

#include <gtest/gtest.h>

namespace {
struct SceneLife : testing::Test
{
    World world;
    void frames(int count)
    {
        while (count-- > 0) world.step();
    }
    void TearDown() override { forgetLoggedErrors(); }
};

struct Diary : Component
{
    std::string text;
    static inline std::string last; // outlives the component
    void note(const char* word) { last = text += word; }
    void layout(Layout&) override { note("layout "); }
    void created() override { note("created "); }
    void shown() override { note("shown "); }
    void started() override { note("started "); }
    void frame() override { note("frame "); }
    void hidden() override { note("hidden "); }
    void destroyed() override { note("destroyed "); }
};
}

TEST_F(SceneLife, AComponentIsLaidOutCreatedAndShownBeforeItsOpenerGoesOn)
{
    Object& object = world.screen().addChild("popup");
    object.add<Diary>().note("init ");
    frames(1);
    object.destroy();
    object.destroy();
    EXPECT_EQ(Diary::last, "layout created shown init started frame ");
    frames(1);
    EXPECT_EQ(Diary::last, "layout created shown init started frame frame hidden destroyed ");
    EXPECT_TRUE(world.screen().children().empty());
}

TEST_F(SceneLife, HidingAParentHidesWhatLiesBelow)
{
    Object& parent = world.screen().addChild("parent");
    Diary& diary = parent.addChild("child").add<Diary>();
    parent.setActive(false);
    frames(2);
    parent.setActive(true);
    frames(1);
    EXPECT_EQ(diary.text, "layout created shown hidden shown started frame ");
}

namespace {
struct Worker : Component
{
    int count = 0;
    float paid = 0;
    Routine tick(Wait between)
    {
        while (true) {
            ++count;
            co_await between;
        }
    }
    Routine hideMyself()
    {
        object().setActive(false);
        ++count;
        co_await nextFrame();
        ++count;
    }
    Routine fail()
    {
        co_await nextFrame();
        throw std::runtime_error("broken");
    }
};
}

TEST_F(SceneLife, RoutinesWaitInGameTimeAndEndWhenTheirObjectIsHidden)
{
    Worker& worker = world.screen().addChild("worker").add<Worker>();
    worker.run(&Worker::tick, seconds(0.1f));
    EXPECT_EQ(worker.count, 1);
    frames(12);
    EXPECT_EQ(worker.count, 3);
    world.time.scale = 0;
    worker.run(&Worker::tick, nextFrame());
    frames(60);
    EXPECT_EQ(worker.count, 4) << "a pause holds up whoever waits for a frame, too";
    world.time.scale = 1;
    worker.object().setActive(false);
    worker.object().setActive(true);
    frames(60);
    EXPECT_EQ(worker.count, 4);
}

TEST_F(SceneLife, ARoutineThatHidesItsOwnObjectRunsOnToItsNextWait)
{
    Worker& worker = world.screen().addChild("worker").add<Worker>();
    worker.run(&Worker::hideMyself);
    frames(3);
    EXPECT_EQ(worker.count, 1);
}

TEST_F(SceneLife, AnErrorIsLoggedAndTheNextComponentGoesOn)
{
    Worker& broken = world.screen().addChild("broken").add<Worker>();
    Worker& sound = world.screen().addChild("sound").add<Worker>();
    broken.run(&Worker::fail);
    sound.run(&Worker::tick, seconds(0.01f));
    frames(3);
    EXPECT_EQ(loggedErrors(), 1);
    EXPECT_EQ(sound.count, 4);
}

TEST_F(SceneLife, AnAnswerIsGivenOnceAndNeverToSomebodyGone)
{
    Object& object = world.screen().addChild("shop");
    int paid = 0;
    const Callback<int> pay(&object, [&](int coins) { paid += coins; });
    const Callback<int> copy = pay;
    pay.answer(5);
    copy.answer(5);
    EXPECT_EQ(paid, 5);

    const Callback<int> late(&object, [&](int coins) { paid += coins; });
    object.destroy();
    frames(1);
    late.answer(100);
    EXPECT_EQ(paid, 5);
}

TEST_F(SceneLife, AReferenceToSomethingGoneReadsAsEmpty)
{
    Ref<Object> object = world.screen().addChild("short");
    object->destroy();
    EXPECT_TRUE(object);
    frames(1);
    world.screen().addChild("next"); // may take the same memory
    EXPECT_FALSE(object);
    EXPECT_THROW(object->destroy(), EmptyRef);
}

TEST_F(SceneLife, DelaysGoOnWhileHiddenAndRealOnesWhilePaused)
{
    Object& object = world.screen().addChild("timer");
    Worker& worker = object.add<Worker>();
    worker.after(0.5f, {&worker, [&] { worker.paid += 1; }});
    worker.afterReal(0.5f, {&worker, [&] { worker.paid += 10; }});
    object.setActive(false);
    frames(15);
    world.time.scale = 0;
    frames(30);
    EXPECT_EQ(worker.paid, 10);
    world.time.scale = 1;
    frames(15);
    EXPECT_EQ(worker.paid, 11);
}

TEST_F(SceneLife, TheNewestMovementOfAnObjectWins)
{
    Object& object = world.stage().addChild("camera");
    world.tweens().move(object, {100, 0}, 0.4f);
    frames(6);
    world.tweens().move(object, {0, 50}, 0.4f);
    frames(24);
    EXPECT_EQ(object.position, (Vec2{0, 50}));
    EXPECT_FALSE(world.tweens().isMoving(object));
}

TEST_F(SceneLife, AnObjectGoesToItsPlaceInTheWorldWhateverItsParentsDo)
{
    Object& card = world.stage().addChild("card", {10, 20});
    card.rotation = 90;
    card.scale = {-2, 1};
    Object& hand = card.addChild("hand", {3, 0});
    hand.rotation = 30;
    Object& ring = hand.addChild("ring", {1, 1});
    ring.setWorldPosition({7, -4});
    EXPECT_NEAR(length(ring.worldPosition() - Vec2{7, -4}), 0, 1e-4f);
}

TEST_F(SceneLife, ASceneGoesButWhatIsKeptStays)
{
    world.kept().addChild("hub");
    world.screen().addChild("old");
    world.loadScene([](World& now) { now.screen().addChild("new"); });
    frames(1);
    EXPECT_TRUE(world.findObject("hub"));
    EXPECT_FALSE(world.findObject("old"));
    EXPECT_TRUE(world.findObject("new"));
}
