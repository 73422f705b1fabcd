#include "tests/support/climb.h"

#include "game/stage/pets.h"

TEST_F(Climb, PetsWalkBehindTheClimber)
{
    hub().SelectPet = PET_ID::PET_DOG;
    user().selectedSubPetID = PET_ID::PET_RABBIT;
    run().initGameManager();
    const Vec2 waiting = run().petMove->object().position;
    std::vector<Vec2> trail;
    for (int step = 1; step <= 30; ++step) {
        climb(1);
        trail.push_back(run().Player->position);
        const auto walked = [&](int behind) { return trail[static_cast<std::size_t>(step - behind - 1)]; };
        EXPECT_EQ(run().petMove->object().position, step <= 2 ? waiting : walked(2));
        if (step > 4) {
            EXPECT_EQ(run().subPetMove->object().position, walked(4));
        }
    }
}

// Some ride on their pet; then the second one has the first place behind them.
TEST_F(Climb, SantaRidesHisReindeer)
{
    hub().SelectCharacter = CHAR_ID::CHAR_SANTA;
    hub().SelectPet = PET_ID::PET_RUDOLPH;
    user().selectedSubPetID = PET_ID::PET_RABBIT;
    run().initGameManager();
    EXPECT_TRUE(run().petMove->object().isShown());
    climb(1);
    const Vec2 first = run().Player->position;
    climb(2);
    EXPECT_EQ(run().playerMove->charName(), "santa2");
    EXPECT_FALSE(run().petMove->object().isShown());
    EXPECT_EQ(run().subPetMove->object().position, first);

    hub().SelectPet = PET_ID::PET_DOG;
    run().initGameManager();
    climb(1);
    EXPECT_EQ(run().playerMove->charName(), "santa");
    EXPECT_TRUE(run().petMove->object().isShown());
}
