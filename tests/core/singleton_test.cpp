#include "game/core/singleton.h"
#include <gtest/gtest.h>
#include <optional>

namespace {

struct Keeper : Singleton<Keeper>
{
    Keeper* duringCreation = nullptr;
    void created() override { duringCreation = Instance(); }
};

}

TEST(Singleton, TheFirstCallMakesTheOnlyObjectWhichIsKnownBeforeItsCreationEnds)
{
    World world;
    Keeper* keeper = Keeper::Instance();
    ASSERT_NE(keeper, nullptr);
    EXPECT_EQ(keeper->duringCreation, keeper);
    EXPECT_EQ(Keeper::Instance(), keeper);
    EXPECT_TRUE(keeper->object().name.starts_with("(singleton) ")) << keeper->object().name;
    EXPECT_EQ(world.kept().children().size(), 1u);
}

TEST(Singleton, ItOutlivesTheSceneButOnceDestroyedItIsGoneUntilAnotherGameStarts)
{
    std::optional<World> world(std::in_place);
    Keeper* keeper = Keeper::Instance();
    world->loadScene([](World&) {});
    world->step();
    world->step();
    EXPECT_EQ(Keeper::Instance(), keeper);

    keeper->object().destroy();
    world->step();
    EXPECT_EQ(Keeper::Instance(), nullptr);

    world.reset();
    EXPECT_EQ(Keeper::Instance(), nullptr);
    world.emplace();
    EXPECT_NE(Keeper::Instance(), nullptr);
}
