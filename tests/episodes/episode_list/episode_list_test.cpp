#include "game/profile/profile_number.h"
#include "tests/support/game_test.h"

namespace {

class EpisodeList : public GameTest
{};

TEST_F(EpisodeList, TheTotalScoreUnlocksAndAStepIsStoredWhenReported)
{
    user().TotalScore = 9999;
    ProfileNumber(EPISODE_DATA_ID::DRAGONTOWER_FLOOR).set(170);
    ASSERT_TRUE(openEpisode("DANCINGKING"));
    EXPECT_TRUE(shows("9,999/10,000")) << "the list stays";
    EXPECT_FALSE(hub().isInEpisode);

    ASSERT_TRUE(restart());
    EXPECT_EQ(ProfileNumber(EPISODE_BYTE_DATA_ID::EPISODE_DRAGONTOWER_LEVEL).get(), 3);
    user().TotalScore = 10'000;
    openScreen("episodes");
    EXPECT_TRUE(shows("Dancing King") && !shows("Zombie City"));
}

}
